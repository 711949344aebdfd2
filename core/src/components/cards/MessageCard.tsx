import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ESIMessageCardType, FontFamily } from '@/common/enums/display';
import { removeHtmlTags } from '@/common/html/clean';
import { openStorePage } from '@/common/remote/updatePrompt';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { iconMapping } from '@/components/icons/iconMapping';
import { WarningIcon } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { type ReskinResolver, useReskinStyle } from '@/theme/useReskinStyle';
import { linksOutside } from './linksOutside';

type CardType = (typeof ESIMessageCardType)[keyof typeof ESIMessageCardType];

interface MessageCardProps {
  cardType?: CardType;
  messageText?: string;
  /** Shown in place of `messageText`. */
  messageHtml?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Milliseconds from the card's appearance to the start of its fading. */
  visibilityTime?: number;
  /** Milliseconds that fading in and fading out take. */
  animatedDuration?: number;
  /** Whether the card fades at all; one that doesn't stays until its screen removes it. */
  stickMessage?: boolean;
  /** The card has faded; its place is still there until the screen removes it. */
  onHideMessageCardCallback?(): void;
  showRightIcon?: boolean;
  /** Of the icon at the right. */
  onPress?(): void;
  /** Makes the text open the app's page in the store. */
  softUpdate?: boolean;
  /* Pictures of the content, in place of the built-in ones. */
  leftIcon?: string;
  rightIcon?: string;
  /** Of the arrow at the right. */
  strokeColor?: ColorValue;
}

interface Look {
  background: string;
  text: string;
  drawIcon?(reskin: ReskinResolver): ReactNode;
}

const onNavy: Look = { background: COLORS.tuvoraNavy, text: COLORS.tuvoraWhite };

const looks = {
  [ESIMessageCardType.SUCCESS]: {
    background: COLORS.tuvoraSuccessGreen,
    text: COLORS.tuvoraWhite,
    drawIcon: () => iconMapping.iconSuccessCheckWhite,
  },
  [ESIMessageCardType.ERROR]: {
    background: COLORS.tuvoraErrorRed,
    text: COLORS.tuvoraWhite,
    drawIcon: () => iconMapping.iconTriangleErrorWhite,
  },
  [ESIMessageCardType.INFO]: {
    background: COLORS.tuvoraWarningYellow,
    text: COLORS.tuvoraBlack,
    drawIcon: (reskin) => (
      <WarningIcon
        fill={reskin(ReskinTypes.color, { color: SemanticColors.borderWarning, old: COLORS.black })}
        backgroundColor={reskin(ReskinTypes.color, {
          color: SemanticColors.bgWarningSubtle,
          old: COLORS.clear,
        })}
      />
    ),
  },
  [ESIMessageCardType.MESSAGE]: onNavy,
} satisfies Record<CardType, Look>;

const isPicture = (path?: string): path is string => (path?.length ?? 0) > 1;

/** A coloured banner that tells how something went. It fades in and, unless told to stay, out again. */
export function MessageCard({
  cardType,
  messageText,
  messageHtml,
  textStyle,
  style,
  visibilityTime = 4000,
  animatedDuration = 1000,
  stickMessage = true,
  onHideMessageCardCallback,
  showRightIcon = true,
  onPress,
  softUpdate = false,
  leftIcon,
  rightIcon,
  strokeColor,
}: MessageCardProps) {
  const reskin = useReskinStyle();
  const opacity = useFading({
    visibilityTime,
    animatedDuration,
    staysOn: !stickMessage,
    onFaded: onHideMessageCardCallback,
  });
  const { background, text, drawIcon }: Look = (cardType && looks[cardType]) || onNavy;
  const isInfo = cardType === ESIMessageCardType.INFO;
  const arrowOnNavy = background === COLORS.tuvoraNavy ? COLORS.tuvoraWhite : undefined;
  const arrowColor =
    arrowOnNavy ??
    reskin(ReskinTypes.color, { color: isInfo ? SemanticColors.borderWarning : SemanticColors.iconStrong });
  const links = { a: { color: text, textDecorationColor: text } };
  const message = messageHtml ? removeHtmlTags(messageHtml) : messageText;

  return (
    <Animated.View
      testID={TEST_IDS.MESSAGECARD_MAINVIEW}
      role="alert"
      style={[
        styles.card,
        { opacity, backgroundColor: background },
        isInfo && reskin(ReskinTypes.bg, { color: SemanticColors.bgWarningSubtle }),
        reskin(ReskinTypes.border, { color: SemanticColors.borderWarning, borderWidth: 1 }),
        style,
      ]}
    >
      <View style={styles.row}>
        {isPicture(leftIcon) ? (
          <ImageSvgUri iconUri={leftIcon} mainViewStyle={styles.leftIcon} />
        ) : (
          cardType !== ESIMessageCardType.MESSAGE && (
            <View
              {...testIDForContainer(`msg-card-get-map-${cardType ?? ''}-icon`)}
              importantForAccessibility="no"
              style={styles.leftIcon}
            >
              {drawIcon?.(reskin)}
            </View>
          )
        )}
        {messageHtml ? (
          <View style={styles.message}>
            <AppHtmlRenderer
              source={{ html: messageHtml }}
              isFlush
              baseStyle={{ ...messageFont, color: text }}
              tagsStyles={links}
              renderersProps={linksOutside}
              reskinTags={links}
            />
          </View>
        ) : (
          <Text
            {...testIDForText(TEST_IDS.MESSAGECARD_LABEL_MESSAGE)}
            role={softUpdate ? 'link' : undefined}
            onPress={softUpdate ? openStorePage : undefined}
            style={[
              styles.message,
              messageFont,
              { color: text },
              textStyle,
              reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase }),
            ]}
          >
            {messageText}
          </Text>
        )}
        {showRightIcon && (
          <View {...testIDForContainer(`msg-card-btn-${TEST_IDS.RIGHT_ICON}`)} importantForAccessibility="no">
            <Touchable aria-label={message} onPress={onPress} style={styles.rightIcon}>
              {isPicture(rightIcon) ? (
                <ImageSvgUri iconUri={rightIcon} />
              ) : (
                <RightArrowBoldSvg width={15} height={15} stroke={strokeColor ?? arrowColor} />
              )}
            </Touchable>
          </View>
        )}
      </View>
    </Animated.View>
  );
}

interface Fading {
  visibilityTime: number;
  animatedDuration: number;
  staysOn: boolean;
  onFaded?(): void;
}

/** The opacity of something that comes, stays a while, and goes. A card that is removed tells nobody any more. */
function useFading({ visibilityTime, animatedDuration, staysOn, onFaded }: Fading) {
  const [opacity] = useState(() => new Animated.Value(0));
  const fadeOut = useEffectEvent((fadeTo: (toValue: number, after?: () => void) => void) => {
    if (!staysOn) fadeTo(0, () => onFaded?.());
  });
  useEffect(() => {
    let isThere = true;
    const fadeTo = (toValue: number, after?: () => void) =>
      Animated.timing(opacity, { toValue, duration: animatedDuration, useNativeDriver: true }).start(
        () => isThere && after?.(),
      );
    opacity.setValue(0);
    fadeTo(1);
    const timer = setTimeout(() => fadeOut(fadeTo), visibilityTime);
    return () => {
      isThere = false;
      clearTimeout(timer);
      opacity.stopAnimation();
    };
  }, [visibilityTime, animatedDuration]);
  return opacity;
}

const messageFont = {
  fontFamily: FontsManager('400', FontFamily.Roboto),
  fontSize: 14,
  lineHeight: 20,
  textAlign: 'left',
} as const;

const styles = StyleSheet.create({
  card: { borderRadius: 12, marginHorizontal: 12, marginTop: 12, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  leftIcon: { marginRight: 12 },
  message: { flex: 1 },
  rightIcon: { marginLeft: 12 },
});
