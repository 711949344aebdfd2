import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { InputField } from '@/components/inputs/InputField';
import type { HistoryNumberOption } from './orderQuery';

interface NumberFieldProps {
  title: string;
  options: HistoryNumberOption[];
  /** None for all numbers. */
  msisdn?: string;
  onChoose(msisdn: string | undefined): void;
  testID: string;
}

/** Whose orders are listed: a choice, where there is one. */
export function NumberField({ title, options, msisdn, onChoose, testID }: NumberFieldProps) {
  if (options.length === 1) {
    return (
      <InputField
        editable={false}
        value={options[0]?.name}
        hint={title}
        accessibilityID={testID}
        onChangeText={() => undefined}
      />
    );
  }
  const position = options.findIndex((option) => option.msisdn === msisdn);
  return (
    <SimpleDropDown
      activeOpacity
      title={title}
      list={options}
      modalPosition="center"
      defaultSelectedIndex={Math.max(position, 0)}
      accessibilityID={testID}
      onItemSelected={(option) => onChoose(option.msisdn)}
    />
  );
}
