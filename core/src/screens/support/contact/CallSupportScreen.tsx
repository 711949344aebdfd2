import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import {
  CALL_SUPPORT_NUMBER_FOR_OTHER_NETWORK,
  CALL_SUPPORT_NUMBER_FOR_TUVORA_SIM,
} from '@/common/constants/support';
import { callPhoneNumber } from '@/common/links/phone';
import { TextLink } from '@/components/buttons/TextLink';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SupportPage } from './SupportPage';

const lines = [
  { callers: 'Tuvora sim', number: CALL_SUPPORT_NUMBER_FOR_TUVORA_SIM, note: ' (Free Call)' },
  { callers: 'Other Network User', number: CALL_SUPPORT_NUMBER_FOR_OTHER_NETWORK, note: '' },
];

/** The numbers of customer service, and the request form for whoever would rather be called. */
export function CallSupportScreen() {
  const { t } = useTranslation();
  return (
    <SupportPage
      title={t('callSupport')}
      heading={t('callSupport')}
      prompt="Please leave your message here. Our Customer care executive will contact you in next 10-15min."
    >
      <FormPanel style={styles.numbers}>
        <Body testID={TEST_IDS.CALLSUPPORT_LABEL_TEXT}>
          We are here to help from 9am to 9pm, all seven days.
        </Body>
        {lines.map(({ callers, number, note }) => (
          <View key={number} style={styles.line}>
            <Body bold>{callers}</Body>
            <TextLink size={16} onPress={() => callPhoneNumber(number)}>
              {number + note}
            </TextLink>
          </View>
        ))}
      </FormPanel>
      <Body bold testID={TEST_IDS.CALLSUPPORT_LABEL_OR} style={styles.or}>
        or
      </Body>
    </SupportPage>
  );
}

const styles = StyleSheet.create({
  numbers: { gap: 4, paddingBottom: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  or: { textAlign: 'center' },
});
