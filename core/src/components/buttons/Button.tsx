import type { ReactNode } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { FontFamily } from '@/common/enums/display';
import { capitalizeFirstLetter } from '@/common/format/texts';
import { FontsManager } from '@/common/screen/fonts';
import { SearchIconSvg } from '@/components/icons/controls';
import { growing } from '@/components/kit/growing';
import { START_TEST_IDS } from '@/components/startTestIds';
import { base } from '@/theme/baseStyles';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Touchable } from './Touchable';
import { useCtaColors } from './useCtaColors';
import { wordsOf } from './wordsOf';

export interface ButtonProps {
  /** The label. A press on a button without one is not reported. */
  children?: ReactNode;
  onPress?(): void;
  disabled?: boolean;
  /** A frame in place of a filled shape. */
  outline?: boolean;
  outlineColor?: string;
  /** Lets what is behind an outlined button shine through. */
  transparent?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Of the row that holds the icons and the label. */
  contentStyle?: StyleProp<ViewStyle>;
  /* These two hold over the refreshed look as well. */
  reskinViewStyle?: StyleProp<ViewStyle>;
  reskinTextStyle?: StyleProp<TextStyle>;
  /** Starts the label with a capital. */
  capitalize?: boolean;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  searchIcon?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  accessibilityID?: string;
  clickEvent?: string;
  /** Reports a press as a button's, not as a link's. */
  callButtonClickEvent?: boolean;
  click_screen?: string;
}

/** The main button of screens in the classic look; the refreshed look makes it a pill. */
export function Button({
  children,
  onPress,
  disabled = false,
  outline = false,
  outlineColor,
  transparent,
  style,
  textStyle,
  contentStyle,
  reskinViewStyle,
  reskinTextStyle,
  capitalize,
  numberOfLines,
  adjustsFontSizeToFit,
  searchIcon,
  leftIcon,
  rightIcon,
  accessibilityID,
  clickEvent,
  callButtonClickEvent,
  click_screen,
}: ButtonProps) {
  const reskin = useReskinStyle();
  const { buttonColor, disabledColor } = useCtaColors();
  const { buttonPrimaryBg, buttonPrimaryText, buttonOutlineSecondaryBorder } = SemanticColors;
  const isInMainColor = reskin(ReskinTypes.reskinSecondaryVariant);
  const frameColor = isInMainColor ? buttonPrimaryBg : buttonOutlineSecondaryBorder;
  const words = wordsOf(children);

  const shape = outline
    ? {
        backgroundColor: transparent ? 'rgba(0,0,0,0)' : Theme.monochromeColors.white,
        borderColor: disabled ? disabledColor : outlineColor || buttonColor,
        borderRadius: 8,
        borderWidth: 2,
      }
    : { backgroundColor: disabled ? disabledColor : buttonColor, borderWidth: 0 };

  const press = () => {
    Keyboard.dismiss();
    onPress?.();
    reportPress({
      text: words,
      element: clickEvent,
      clickId: accessibilityID ?? '',
      clickScreen: click_screen,
      asButton: callButtonClickEvent,
    });
  };

  return (
    <Touchable
      aria-label={words || undefined}
      testID={accessibilityID}
      disabled={Boolean(disabled)}
      onPress={press}
      style={[
        growing([
          styles.container,
          shape,
          style,
          !outline && reskin(ReskinTypes.bg, { color: buttonPrimaryBg }),
          reskin(ReskinTypes.border, { borderRadius: 100, color: outline ? frameColor : buttonPrimaryBg }),
          reskinViewStyle,
        ]),
        disabled && reskin(ReskinTypes.disabled),
      ]}
      pressedStyle={styles.pressed}
    >
      <View style={styles.row}>
        <View style={[styles.content, contentStyle]}>
          {searchIcon && (
            <View style={styles.searchIcon}>
              <SearchIconSvg />
            </View>
          )}
          {leftIcon && <View style={styles.leftIcon}>{leftIcon}</View>}
          <Text
            testID={START_TEST_IDS.BUTTON_LABEL_TEXT}
            numberOfLines={numberOfLines}
            adjustsFontSizeToFit={adjustsFontSizeToFit}
            style={[
              styles.label,
              { color: outline ? buttonColor : Theme.monochromeColors.white },
              textStyle,
              reskin(ReskinTypes.font, {
                text: TextStyles.buttonBrandCta,
                color: outline ? frameColor : buttonPrimaryText,
              }),
              reskinTextStyle,
            ]}
          >
            {capitalize && words ? capitalizeFirstLetter(words) : children}
          </Text>
          {rightIcon && <View style={styles.rightIcon}>{rightIcon}</View>}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: {
    height: 45,
    // Between a long label and the edge.
    paddingVertical: 8,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: base.stdBorderRadius,
  },
  pressed: { opacity: 0.7 },
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: base.stdFontSize,
    fontFamily: FontsManager('700', FontFamily.Roboto),
  },
  searchIcon: { marginRight: 10 },
  leftIcon: { marginRight: 8 },
  rightIcon: { marginLeft: 10 },
});
