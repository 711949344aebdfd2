import type { ReactNode } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { capitalizeFirstLetter } from '@/common/format/texts';
import { testIDForContainer } from '@/common/screen/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Touchable } from './Touchable';
import { wordsOf } from './wordsOf';

export interface TextIconButtonProps {
  /** The label. A press on a button without one is not reported. */
  children?: ReactNode;
  onPress?(): void;
  disabled?: boolean;
  /** What a screen reader says where the label is missing or says too little. */
  label?: string;
  image?: ImageSourcePropType;
  iconColor?: ColorValue;
  iconstyle?: StyleProp<ImageStyle>;
  renderLeftIcon?: ReactNode;
  renderRightIcon?: ReactNode;
  textColor?: ColorValue;
  size?: number;
  /** Starts the label with a capital. */
  capitalizeText?: boolean;
  /** Holds over the refreshed look as well. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityID?: string;
  clickEvent?: string;
  isReskinDisabled?: boolean;
}

/** A text and icons in a row that can be pressed, without a frame. */
export function TextIconButton({
  children,
  onPress,
  disabled = false,
  label,
  image,
  iconColor = 'black',
  iconstyle,
  renderLeftIcon,
  renderRightIcon,
  textColor = 'black',
  size = 12,
  capitalizeText = false,
  textStyle,
  style,
  accessibilityID = '',
  clickEvent,
  isReskinDisabled,
}: TextIconButtonProps) {
  const reskin = useReskinStyle(isReskinDisabled);
  const words = wordsOf(children);
  const press = () => {
    onPress?.();
    reportPress({ text: words, element: clickEvent ?? '', clickId: accessibilityID });
  };
  const iconHolder = (id: string) =>
    ({ ...testIDForContainer(accessibilityID + id), importantForAccessibility: 'no' }) as const;

  return (
    <Touchable
      aria-label={(label ?? words) || undefined}
      testID={accessibilityID}
      disabled={disabled}
      onPress={press}
      style={[textIconButtonStyles.buttonContainer, style]}
    >
      {image && <Image source={image} alt="" style={[iconstyle, { tintColor: iconColor }]} />}
      <View {...iconHolder('-render-left-btn-icon')}>{renderLeftIcon}</View>
      {children !== undefined && children !== null && (
        <Text
          testID={accessibilityID}
          style={[
            textIconButtonStyles.textStyle,
            { marginLeft: renderLeftIcon ? 5 : 0, color: textColor, fontSize: size },
            reskin(ReskinTypes.font, { text: TextStyles.titleBody, color: SemanticColors.textStrong }),
            textStyle,
          ]}
        >
          {capitalizeText && words ? capitalizeFirstLetter(words) : children}
        </Text>
      )}
      <View {...iconHolder('-renderRightBtnIcon')}>{renderRightIcon}</View>
    </Touchable>
  );
}

const textIconButtonStyles = StyleSheet.create({
  buttonContainer: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  textStyle: {},
});
