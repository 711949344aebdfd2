import type { MixedStyleDeclaration } from '@native-html/render';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { commonTagStylesRemovingMargin } from '@/common/html/build';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { InfoIconSVG } from '@/components/icons/signs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { styles } from './outlineInfoStyles';

interface OutlineInfoLinkAIconProps {
  text?: string;
  /** In place of `text`. */
  htmlText?: string;
  /** In place of the warning. */
  icon?: ReactNode;
  rightIcon?: ReactNode;
  /** Looks like a link; the caller makes the whole box one. */
  linkButton?: string;
  /** Of the texts' column. */
  linkStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityID?: string;
}

const withoutMargins = commonTagStylesRemovingMargin();

/** A warning in a frame that a caller lets lead somewhere. */
export function OutlineInfoLinkAIcon({
  text,
  htmlText,
  icon,
  rightIcon,
  linkButton,
  linkStyle,
  textStyle,
  style,
  accessibilityID,
}: OutlineInfoLinkAIconProps) {
  const reskin = useReskinStyle();
  const warningColor = reskin(ReskinTypes.color, {
    color: SemanticColors.iconWarning,
    old: Theme.secondaryColors.saffron,
  });
  return (
    <View style={[styles.box, style, reskin(ReskinTypes.border, { color: SemanticColors.borderWarning })]}>
      {icon || <InfoIconSVG width={20} height={20} stroke={warningColor} />}
      <View style={[{ flex: 1 }, linkStyle]}>
        {htmlText ? (
          <View style={styles.html}>
            <HTMLTextComponent
              text={htmlText}
              baseStyle={StyleSheet.flatten(textStyle) as MixedStyleDeclaration}
              tagsStyles={withoutMargins}
              reskinTags={withoutMargins}
              accessibilityID={accessibilityID}
            />
          </View>
        ) : (
          <Text
            style={[
              styles.text,
              textStyle,
              reskin(ReskinTypes.font, { text: TextStyles.titleSection, color: SemanticColors.textStrong }),
            ]}
          >
            {text}
          </Text>
        )}
        {linkButton ? (
          <Text style={[styles.linkLabel, reskin(ReskinTypes.font, { text: TextStyles.largeBody })]}>
            {linkButton}
          </Text>
        ) : null}
      </View>
      {rightIcon}
    </View>
  );
}
