import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { SectionText } from '../page/SectionText';
import type { ConsentGroup } from './consentLayout';
import type { Consents } from './consentRules';

/** The texts and boxes of the consents. */
export function ConsentManagmentTab({
  groups,
  onChange,
}: {
  groups: ConsentGroup[];
  onChange(change: Consents): void;
}) {
  const { t } = useTranslation();
  return groups.map(({ description, options }, index) => (
    <View key={index} role="group" style={index > 0 && options.length === 0 && styles.note}>
      <SectionText html={description || t('consentDesc')} />
      <View style={styles.row}>
        {options.map(({ title, checked, change, testID }) => (
          <TVCheckBox
            key={title}
            defaultChecked={checked}
            onCheckChanged={() => onChange(change)}
            accessibilityID={testID}
            style={styles.option}
            checkBoxContainer={styles.box}
            textStyle={styles.label}
          >
            {title}
          </TVCheckBox>
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  // A text without boxes explains those above it.
  note: { marginTop: -16 },
  option: { maxWidth: '100%' },
  box: { paddingHorizontal: 0 },
  label: { flex: undefined, flexShrink: 1, marginLeft: 8, fontSize: 14 },
});
