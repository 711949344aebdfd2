import { Children, type ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Config } from '@/common/config/config';
import { toContentUrl } from '@/common/links/url';
import { CTAColor } from '@/common/screen/ctaColor';
import { testIDForTouchables } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { RightArrowSvg } from '@/components/icons/arrows';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { isSvgPath } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Box } from './Box';

interface IconTextProps {
  /** The row's text. */
  children?: ReactNode;
  /** Path of a picture of the content. */
  iconUrl?: string | null;
  /** Of a drawing. */
  iconWidth?: number;
  /** Comes first. */
  renderIcon?(): ReactNode;
  /** Comes after the picture of the content. */
  leftMappingIcon?(): ReactNode;
  /** An arrow at the end, or what `renderRightIcon` draws there. */
  showRightIcon?: boolean;
  renderRightIcon?(): ReactNode;
  /** After the text, on the same line while there is room. */
  additionalChildren?: ReactNode;
  /** Makes the whole row a button. */
  onPress?(): void;
  /** Keeps the pieces together in a row of their own. */
  wrapContainer?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  accessibilityID?: string;
}

/** A row of a menu: an icon, a text, and an arrow. */
export function IconText({
  children,
  iconUrl,
  iconWidth,
  renderIcon,
  leftMappingIcon,
  showRightIcon,
  renderRightIcon,
  additionalChildren,
  onPress,
  wrapContainer,
  containerStyle,
  textStyle,
  accessibilityID = '',
}: IconTextProps) {
  const reskin = useReskinStyle();
  const words = Children.toArray(children).join('').toLowerCase();
  const pieces = (
    <>
      {renderIcon && <Box id={`${accessibilityID}IconTextIcon`}>{renderIcon()}</Box>}
      {iconUrl ? (
        <ContentIcon path={iconUrl} width={iconWidth} height={words === 'community' ? 22 : 20} />
      ) : null}
      {leftMappingIcon && <View>{leftMappingIcon()}</View>}
      <View style={styles.column}>
        <Text
          testID={TEST_IDS.ICONTEXT_LABEL_CHILDREN}
          style={[
            styles.text,
            textStyle,
            reskin(ReskinTypes.font, { text: TextStyles.titleSection, color: SemanticColors.textBrand }),
          ]}
        >
          {children}
        </Text>
        {additionalChildren}
      </View>
      {renderRightIcon?.() ??
        (showRightIcon && (
          <RightArrowSvg
            width={16}
            height={16}
            color={reskin(ReskinTypes.color, { color: SemanticColors.textStrong })}
          />
        ))}
    </>
  );
  const row = wrapContainer ? <View style={[styles.row, containerStyle]}>{pieces}</View> : pieces;
  if (!onPress) return row;
  return (
    <Touchable
      {...testIDForTouchables(accessibilityID)}
      onPress={onPress}
      style={[styles.row, styles.button, containerStyle]}
    >
      {row}
    </Touchable>
  );
}

function ContentIcon({ path, width, height }: { path: string; width?: number; height: number }) {
  const reskin = useReskinStyle();
  const { mainColor } = CTAColor(Config.countryCode);
  const address = toContentUrl(path) ?? undefined;
  if (isSvgPath(path)) {
    return (
      <View style={[styles.picture, { height }]}>
        <CachedSvgUri uri={address} iconColor={mainColor} width={width ?? 25} height={height} />
      </View>
    );
  }
  return (
    <Image
      source={{ uri: address }}
      resizeMode="contain"
      alt=""
      tintColor={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight, old: mainColor })}
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: 30 },
  button: { minHeight: 44 },
  column: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { flexShrink: 1, marginLeft: 10, color: COLORS.tuvoraChambray, fontWeight: '500' },
  picture: { width: 25, height: 20, alignItems: 'center', justifyContent: 'center' },
});
