import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormPanel } from '@/components/layout/FormPanel';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { isFree, priceOf, rateSections, returnBlockedText } from './paygRates';
import type { PaygRate, ResultsContent, RoamingCountryData } from './resultsContent';

interface PayAsYouGoRateProps {
  paydata?: PaygRate[];
  aemContent: ResultsContent;
  countryData: RoamingCountryData;
  container?: StyleProp<ViewStyle>;
}

/** What surfing, calling and texting cost in a country without a bundle. */
export function PayAsYouGoRate({ paydata, aemContent, countryData, container }: PayAsYouGoRateProps) {
  const { t } = useTranslation();
  const headings = {
    DATA: aemContent.payGRatesDataHeading || t('dataAbroad'),
    CALLS: aemContent.payGRatesCallsHeading || t('callsAbroad'),
    TEXT: aemContent.payGRatesTextsHeading || t('textsAbroad'),
  };
  return (
    <View style={[styles.sections, container]}>
      {rateSections(paydata).map(({ type, rates }) => (
        <FormPanel key={type} style={styles.section}>
          <Heading level={3} style={styles.heading}>
            {headings[type]}
          </Heading>
          {rates.map((rate, index) => (
            <View key={index} style={[styles.row, index > 0 && styles.line]}>
              <Body style={styles.title}>{rate.title}</Body>
              <Price
                rate={rate}
                blockedText={returnBlockedText(rate, countryData, aemContent.payGRatesBlockedLabel)}
              />
            </View>
          ))}
        </FormPanel>
      ))}
    </View>
  );
}

function Price({ rate, blockedText }: { rate: PaygRate; blockedText?: string }) {
  const reskin = useReskinStyle();
  if (!blockedText && isFree(rate)) {
    return (
      <View
        style={[
          styles.badge,
          reskin(ReskinTypes.bg, { color: SemanticColors.bgSuccessSubtle }),
          reskin(ReskinTypes.border, { color: SemanticColors.borderSuccess, borderWidth: 1 }),
        ]}
      >
        <Body bold size="small" tone="success">
          {priceOf(rate)}
        </Body>
      </View>
    );
  }
  return (
    <Body bold style={styles.price}>
      {blockedText || priceOf(rate)}
    </Body>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 16 },
  // The last row brings its own space.
  section: { gap: 0, paddingBottom: 4 },
  heading: { marginBottom: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
  },
  line: { borderTopWidth: 1, borderTopColor: Theme.monochromeColors.grey3 },
  title: { flex: 1 },
  price: { flexShrink: 1, textAlign: 'right' },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: Theme.secondaryColors.newLightGreen,
  },
});
