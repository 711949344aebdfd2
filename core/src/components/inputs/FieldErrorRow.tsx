import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { inputIcons } from '@/components/icons/inputIcons';
import { START_TEST_IDS } from '@/components/startTestIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { styles as shared } from '@/theme/sharedStyles';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface FieldErrorRowProps {
  text?: ReactNode;
  /** For a field that names it as its description. */
  id?: string;
  /** In place of the red triangle; null for none. */
  icon?: ReactNode;
  iconId?: string;
  textId?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  isReskinDisabled?: boolean;
}

/** What is wrong with the field above. A screen reader says it as soon as it is there. */
export function FieldErrorRow({
  text,
  id,
  icon = inputIcons.iconTriangleErrorRed,
  iconId = START_TEST_IDS.ICON_TRIANGLE_ERROR_RED,
  textId,
  style,
  textStyle,
  isReskinDisabled,
}: FieldErrorRowProps) {
  const reskin = useReskinStyle(isReskinDisabled);
  return (
    <View id={id} role="alert" style={[styles.row, style]}>
      {icon && (
        <View {...testIDForContainer(iconId)} importantForAccessibility="no">
          {icon}
        </View>
      )}
      <Text
        testID={textId}
        style={[
          shared.errorTextStyle,
          textStyle,
          reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textError }),
        ]}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
