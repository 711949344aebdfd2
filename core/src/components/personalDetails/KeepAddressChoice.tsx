import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { COLORS } from '@/theme/palette';
import type { PersonalDetailsTexts } from './personalDetailsTexts';
import type { Variant } from './variants';

interface KeepAddressChoiceProps {
  control: NonNullable<Variant['keepAddressControl']>;
  texts: PersonalDetailsTexts;
  isOn: boolean;
  onChange(isOn: boolean): void;
}

/** Asks whether the address of this order becomes the customer's own. */
export function KeepAddressChoice({ control, texts, isOn, onChange }: KeepAddressChoiceProps) {
  const { t } = useTranslation();
  if (control === 'checkBox') {
    return (
      <TVCheckBox defaultChecked={isOn} onCheckChanged={onChange}>
        {texts.updateDeliveryAddressCheckboxLabel || t('updateWithNewDeliveryAddress')}
      </TVCheckBox>
    );
  }
  const label = texts.saveAddress || t('saveAddressForFuture');
  return (
    <View style={styles.row}>
      <TVToggleSwitch
        switchColor={COLORS.tuvoraWhite}
        accessibilityID={TEST_IDS.TOGGLE_PLANCHECKOUTCARD + ScreenIdentifierEnum.SIM_SWAPE_FORM}
        label={label}
        overrideToggleFlag
        defaultOn={isOn}
        onChangeState={onChange}
      />
      <Body style={styles.label}>{label}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
