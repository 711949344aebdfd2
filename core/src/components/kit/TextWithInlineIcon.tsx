import type { ReactNode } from 'react';
import {
  Image,
  type ImageProps,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { scale } from '@/common/screen/scale';
import { Touchable } from '@/components/buttons/Touchable';
import { DynamicSvg, type DynamicSvgProps, type SvgSource } from './DynamicSvg';
import { Text, type TextProps } from './Text';

interface TextWithInlineIconProps {
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  textProps?: Partial<TextProps>;
  icon?: SvgSource;
  iconSize?: number;
  DynamicSVGProps?: Partial<DynamicSvgProps>;
  /** Shows a picture, which can be pressed, in place of the drawing. */
  isImage?: boolean;
  imageProps?: Partial<ImageProps>;
  imageContainerProps?: Omit<PressableProps, 'children'>;
}

/** A text with an icon right after its last word, however it wraps: the icon is part of the line. */
export function TextWithInlineIcon({
  children,
  textStyle,
  textProps,
  icon,
  iconSize = scale(16),
  DynamicSVGProps,
  isImage,
  imageProps,
  imageContainerProps = {},
}: TextWithInlineIconProps) {
  if (!children) return null;
  const size = { width: iconSize, height: iconSize };
  /** On the line's middle, not on its foot. */
  const lowered = { transform: [{ translateY: iconSize / 6 }] };
  const { style: pressStyle, onPress } = imageContainerProps;
  const ownStyle = (pressed: boolean) =>
    typeof pressStyle === 'function' ? pressStyle({ pressed }) : pressStyle;
  const { textDecorationLine = 'none', ...look } = StyleSheet.flatten(textStyle) ?? {};
  const [words, gap] =
    typeof children === 'string' ? [children.trimEnd(), /\s*$/.exec(children)?.[0]] : [children];

  return (
    <Text style={look} {...textProps}>
      <Text style={{ textDecorationLine }}>{words}</Text>
      {gap}
      {isImage ? (
        <Touchable
          accessible={Boolean(onPress)}
          {...imageContainerProps}
          style={[size, lowered, ownStyle(false)]}
          pressedStyle={[onPress && { opacity: 0.5 }, ownStyle(true)]}
        >
          <Image source={{}} {...imageProps} style={[size, imageProps?.style]} />
        </Touchable>
      ) : (
        icon && (
          <View style={[size, lowered]}>
            <DynamicSvg source={icon} {...size} {...DynamicSVGProps} />
          </View>
        )
      )}
    </Text>
  );
}
