import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEXT_LABEL, TOOLTIP_LABEL } from '@/common/constants/testIdParts';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { Text } from '@/components/kit/Text';
import { TextVariants } from '@/theme/designSystemVariants';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useTheme } from '@/theme/ThemeProvider';
import { resolveSemanticColor, useReskinStyle } from '@/theme/useReskinStyle';
import { CustomTooltip } from './CustomTooltip';

const trailingAsterisk = /\s*\*\s*$/;

export const stripTrailingAsterisk = (text = '') => text.replace(trailingAsterisk, '');
export const hasTrailingAsterisk = (text = '') => trailingAsterisk.test(text);

interface FieldLabelProps {
  /** Content marks a required field by a star at the end of its label. */
  label?: string;
  /** Decides in place of the star. */
  isRequired?: boolean;
  /** Explains the field. */
  tooltip?: string;
  variant?: TextVariants;
  style?: StyleProp<ViewStyle>;
  accessibilityID?: string;
}

/** What stands above a field of a form. */
export function FieldLabel({
  label,
  isRequired = hasTrailingAsterisk(label),
  tooltip,
  variant = TextVariants.TitleBody,
  style,
  accessibilityID = '',
}: FieldLabelProps) {
  const reskin = useReskinStyle();
  const { colors } = useTheme();
  const text = stripTrailingAsterisk(label);
  if (!text) return null;
  return (
    <View {...testIDForContainer(accessibilityID)} importantForAccessibility="no" style={[styles.row, style]}>
      <Text {...testIDForText(accessibilityID && accessibilityID + TEXT_LABEL)} variant={variant}>
        {text}
      </Text>
      {isRequired && (
        <Text
          variant={variant}
          style={{ color: resolveSemanticColor(colors.semantic, SemanticColors.textError) }}
        >
          *
        </Text>
      )}
      {tooltip ? (
        <CustomTooltip
          tooltipText={tooltip}
          showDefaultInfoIcon
          defaultIconColor={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })}
          infoButtonStyle={{ marginLeft: 6 }}
          accessibilityID={accessibilityID && accessibilityID + TOOLTIP_LABEL}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
