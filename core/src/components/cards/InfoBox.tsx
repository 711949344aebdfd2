import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { iconMapping } from '@/components/icons/iconMapping';
import { InfoFillIconSVG, InfoIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface InfoBoxProps {
  /** Texts, and spans with a style of their own. */
  children?: ReactNode;
  outlineIcon?: boolean;
  /** On a coloured ground. */
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small note: an "i" and a text. */
export function InfoBox({
  children,
  outlineIcon = false,
  iconColor: givenColor,
  containerStyle,
  iconContainerStyle,
  textContainerStyle,
  textStyle,
}: InfoBoxProps) {
  const reskin = useReskinStyle();
  const iconColor = givenColor ?? reskin(ReskinTypes.color, { color: SemanticColors.iconLink });
  const ownIcon = reskin(ReskinTypes.isGBReskinEnabled) ? (
    <InfoIconSVG stroke={iconColor} />
  ) : (
    <InfoFillIconSVG fill={iconColor} />
  );
  return (
    <View style={[styles.row, containerStyle]}>
      <View
        {...testIDForContainer(TEST_IDS.INFO_LIGHT_BLUE_ICON)}
        importantForAccessibility="no"
        style={[outlineIcon ? styles.largeIcon : styles.icon, iconContainerStyle]}
      >
        {outlineIcon ? iconMapping.infoIconBlue : ownIcon}
      </View>
      <View style={[styles.textBox, textContainerStyle]}>
        <Text
          {...testIDForText(TEST_IDS.INFOBOX_LABEL_DESC)}
          style={[styles.text, textStyle, reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase })]}
        >
          {children}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { marginTop: 5 },
  largeIcon: { marginTop: 2 },
  textBox: { flex: 1 },
  text: { marginLeft: 8, marginRight: 2, lineHeight: 24, color: COLORS.greyText },
});
