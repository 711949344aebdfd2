import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { TextInput } from '@/components/inputs/TextInput';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { addVoucherStyles as styles } from './addVoucherStyles';

interface VoucherEntryProps {
  code: string;
  onChangeCode(code: string): void;
  onApply(): void;
  label?: string;
  applyLabel?: string;
  autoFocus?: boolean;
  onFocus?(): void;
  onBlur?(): void;
  style?: StyleProp<ViewStyle>;
}

/** A field for the code of a voucher, with the button that hands it in. */
export function VoucherEntry({
  code,
  onChangeCode,
  onApply,
  label,
  applyLabel,
  style,
  ...field
}: VoucherEntryProps) {
  const reskin = useReskinStyle();
  return (
    <View style={[styles.strip, styles.entry, style]}>
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor={COLORS.tuvoraGrey1}
        value={code}
        onChangeText={onChangeCode}
        onSubmitEditing={() => code && onApply()}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        style={[
          styles.field,
          reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody }),
        ]}
        {...field}
      />
      <Button
        capitalize
        disabled={!code}
        onPress={onApply}
        accessibilityID={TEST_IDS.ADDVOUCHER_BUTTON_ACTIVATE}
        clickEvent={CLICK_EVENTS.ADDVOUCHER_ENABLED}
        reskinViewStyle={styles.apply}
      >
        {applyLabel}
      </Button>
    </View>
  );
}
