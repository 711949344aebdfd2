/*
 * Draws a panel that reports a failure: an icon, a title, an HTML description, up to two buttons
 * and a cross in the corner. Each part depends on its own props, so a caller gets only what it
 * asks for, apart from the icon, which falls back to a warning sign. One look, worked out from
 * lightMode, gives the panel, the letters, the links and the default cross their colours. Nothing
 * is closed or opened here: a press just runs the caller's callback.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { FontFamily } from '@/common/enums/display';
import { isStringNotEmpty } from '@/common/format/values';
import { FontsManager, roboto } from '@/common/screen/fonts';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { CardButton } from '@/components/cards/CardButton';
import { linksOutside } from '@/components/cards/linksOutside';
import { useSuccessCardLook } from '@/components/cards/success/successCardLook';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { SimpleCrossSvg, WarningIconSvg } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { COLORS, Theme } from '@/theme/palette';

/**
 * Apart from the icon, a part is left out when its text, its flag or its callback is missing.
 */
export interface PaymentFailedCardProps {
  title?: string;
  /** HTML. Its links open outside the app. */
  description?: string;
  /** In place of the warning sign: a drawing, else a picture of the content. */
  customTopIcon?: ReactNode;
  /**
   * Used only when customTopIcon is null or undefined; an empty string counts as no picture.
   */
  topIcon?: string;
  /**
   * Shown only together with onPressCrossButton; a plain cross stands in when it is missing.
   */
  crossIcon?: ReactNode;
  /**
   * Its presence is what brings the cross. It is called without arguments, so the press event
   * doesn't reach it.
   */
  onPressCrossButton?(): void;

  /** A failed payment shows the button that changes the e-mail address. */
  orderId?: string;
  /**
   * Falls back to a fixed English label when missing or empty, as navigationButtonTitle does.
   */
  changeEmailButtonTitle?: string;
  /**
   * Pass it whenever orderId is PAYMENT_UNSUCCESSFUL, because the button shows for that orderId
   * whether or not there is a callback.
   */
  onPressChangeEmailButton?(): void;
  /** The last button shows with the flag and the callback. */
  showNavigationButton?: boolean;
  navigationButtonTitle?: string;
  onPressNavigationButton?(): void;
  /**
   * Takes away the outline that the last button otherwise has.
   */
  showButtonSolid?: boolean;
  /** A white card, with letters and buttons that can be read on it. */
  lightMode?: boolean;

  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Flattened and spread over the base style, which is one plain object and can't take a list. A
   * colour given here also replaces that of the look, though not for the links.
   */
  descriptionStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the touch area, not on the drawing inside it.
   */
  crossIconStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** Tells that something has failed, and offers ways on. It has the colours of `SuccessCard`. */
export function PaymentFailedCard(card: PaymentFailedCardProps) {
  const { title, description, lightMode, onPressCrossButton, onPressNavigationButton } = card;
  const { t } = useTranslation();
  // The outline and letters of the last button ask this look whether the card is white, instead of
  // reading lightMode again.
  const look = useSuccessCardLook({ lightMode });
  // Links take the colour of the text around them, underline included. The same object serves as
  // the plain and the reskinned tag styles, so the two agree.
  const links = { a: { color: look.textColor, textDecorationColor: look.textColor } };
  return (
    <View style={look.panel(card.style)}>
      <TopIcon {...card} />
      {isStringNotEmpty(title) && (
        <Text role="heading" style={[styles.title, look.ink, look.word('title'), card.titleStyle]}>
          {title}
        </Text>
      )}
      {isStringNotEmpty(description) && (
        <View style={styles.below}>
          <HTMLTextComponent
            isFlush
            text={description}
            baseStyle={{
              ...styles.text,
              color: look.textColor,
              ...StyleSheet.flatten(card.descriptionStyle),
            }}
            tagsStyles={links}
            reskinTags={links}
            renderersProps={linksOutside}
          />
        </View>
      )}
      {card.orderId === PAYMENT_UNSUCCESSFUL && (
        <CardButton
          capitalize
          lightMode={lightMode}
          label={card.changeEmailButtonTitle || 'Change Email'}
          onPress={card.onPressChangeEmailButton}
          accessibilityID={TEST_IDS.PAYMENT_FAILED_CARD_CHANGE_EMAIL}
          clickEvent={ScreenMap.UserProfileScreen}
        />
      )}
      {card.showNavigationButton && onPressNavigationButton && (
        <CardButton
          capitalize
          transparent
          lightMode={lightMode}
          outline={!card.showButtonSolid}
          outlineColor={look.isWhite ? undefined : COLORS.tuvoraWhite}
          textStyle={!look.isWhite && { color: COLORS.tuvoraWhite }}
          label={card.navigationButtonTitle || 'GO TO DASHBOARD'}
          onPress={onPressNavigationButton}
          accessibilityID={TEST_IDS.PAYMENT_FAILED_CARD_CANCEL}
          clickEvent={ScreenMap.DashboardScreen}
          style={card.buttonStyle}
        />
      )}
      {onPressCrossButton && (
        <Touchable
          aria-label={t('close')}
          onPress={() => onPressCrossButton()}
          style={[styles.cross, card.crossIconStyle]}
        >
          {card.crossIcon ?? <SimpleCrossSvg stroke={look.textColor} />}
        </Touchable>
      )}
    </View>
  );
}

/**
 * Picks the first icon that is there: the caller's drawing, the content's picture, the warning
 * sign.
 */
function TopIcon({ customTopIcon, topIcon, iconStyle }: PaymentFailedCardProps) {
  // Must be undefined, not an empty string, when there is no picture, for the ?? below passes over
  // only null and undefined.
  const ofContent = topIcon ? (
    <ImageSvgUri iconUri={topIcon} imageStyle={styles.picture} svgStyle={styles.picture} />
  ) : undefined;
  // A customTopIcon of false counts as given, and leaves the space empty.
  return (
    <View style={[styles.icon, iconStyle]}>
      {customTopIcon ?? ofContent ?? <WarningIconSvg color={Theme.secondaryColors.saffron} />}
    </View>
  );
}

/**
 * The cross is placed absolutely, so it takes no room in the column, and being the last child it
 * lies above the rest. The title's white is only a base that the look's ink is laid over.
 */
const styles = StyleSheet.create({
  cross: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { alignItems: 'center', marginTop: 8, marginBottom: 16 },
  picture: { width: 57, height: 57 },
  title: {
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: COLORS.tuvoraWhite,
  },
  below: { marginTop: 12 },
  text: { ...roboto('400'), fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
