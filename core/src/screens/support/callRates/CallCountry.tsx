import { StyleSheet, View } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { HL } from '@/components/images/HL';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { CallCountryEntry, InternationalRates, WhereToCall } from './callRatesContent';

interface CallCountryProps {
  item?: CallCountryEntry;
  data?: WhereToCall;
  /** Of the country that is chosen; none until they have come. */
  internationalRateData?: InternationalRates;
  /** HTML. */
  footerText?: string;
  onItemSelected(country: CallCountryEntry): void;
}

/** What calls and texts to a country cost, and the choice of another one. */
export function CallCountry({
  item,
  data,
  internationalRateData: rates,
  footerText,
  onItemSelected,
}: CallCountryProps) {
  return (
    <>
      <Heading level={1} {...testIDForText(TEST_IDS.CALLCOUNTRY_LABEL_HEADING)}>
        {rates?.selectCountryLabel ?? data?.title}
      </Heading>
      <SimpleDropDown list={data?.countries} placeholderText={item?.name} onItemSelected={onItemSelected} />
      {rates && (
        <>
          <Body {...testIDForText(TEST_IDS.CALLCOUNTRY_LABEL_DESC)}>{rates.description}</Body>
          <FormPanel>
            <Rate label={rates.landlineLabel} rate={rates.landlineCallRate} />
            <Rate label={rates.mobileLabel} rate={rates.mobileCallRate} />
            <Rate label={rates.smsLabel} rate={rates.smsRate} />
          </FormPanel>
        </>
      )}
      {footerText ? <HTMLTextComponent isFlush text={footerText} /> : null}
    </>
  );
}

const Rate = ({ label, rate }: { label?: string; rate?: string }) => (
  <View style={styles.rate}>
    <View style={styles.row}>
      <Body testID={TEST_IDS.CALLCOUNTRY_LABEL_NAME}>{label}</Body>
      <Body bold testID={TEST_IDS.CALLCOUNTRY_LABEL_VALUE} style={styles.value}>
        {rate}
      </Body>
    </View>
    <HL />
  </View>
);

const styles = StyleSheet.create({
  rate: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1, textAlign: 'right' },
});
