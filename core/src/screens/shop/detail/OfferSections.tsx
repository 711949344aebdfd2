import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { OfferDetail } from '@/content/offerDetails';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks, offerStyles } from '../offers/offerStyles';
import { DetailHtml } from './DetailHtml';
import { countriesOf } from './detailContent';
import type { OnLink } from './useDetailLinks';

interface SectionsProps {
  offer: OfferDetail;
  onLink: OnLink;
}

export function Line() {
  return <View style={[offerStyles.line, useReskinStyle()(ReskinTypes.bg, offerLooks.line)]} />;
}

/** What comes with an offer, a row each. */
export function Benefits({ offer, onLink }: SectionsProps) {
  const { benefitsLabel, appBenefits = [] } = offer.planInfo ?? {};
  if (!benefitsLabel && appBenefits.length === 0) return null;
  return (
    <>
      <Line />
      <View style={styles.benefits}>
        {benefitsLabel ? <Heading level={3}>{benefitsLabel}</Heading> : null}
        {appBenefits.map(({ icon, text, richText }, index) => (
          <View key={index} style={styles.benefit}>
            {icon ? (
              <ImageSvgUri
                iconUri={icon}
                mainViewStyle={styles.icon}
                imageStyle={styles.icon}
                svgStyle={styles.icon}
              />
            ) : null}
            <View style={styles.benefitText}>
              {richText ? <DetailHtml html={richText} onLink={onLink} /> : <Body size="small">{text}</Body>}
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

/** Countries and conditions, each folded until it is asked for. */
export function FoldedSections({ offer, onLink }: SectionsProps) {
  const info = offer.planInfo ?? {};
  const countries = countriesOf(offer).map(({ countryName }) => countryName);
  if (!info.countryTitle && !info.termsAndConditionsLabel && !info.optinPlanWithTopupDescription) return null;
  return (
    <View>
      <Line />
      {info.countryTitle ? (
        <Section title={info.countryTitle}>
          <Body size="small">{countries.filter(Boolean).join(', ')}</Body>
        </Section>
      ) : null}
      {info.termsAndConditionsLabel ? (
        <Section title={info.termsAndConditionsLabel}>
          <DetailHtml html={info.termsAndConditionsDescription} onLink={onLink} />
        </Section>
      ) : null}
      {info.optinPlanWithTopupDescription ? (
        <Section title={info.optinPlanWithTopupLabel}>
          <DetailHtml html={info.optinPlanWithTopupDescription} onLink={onLink} />
        </Section>
      ) : null}
    </View>
  );
}

function Section({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <>
      <AccordianComponent
        noSeparator
        activeOpacity={0.6}
        headerContainer={offerStyles.section}
        bodyStyle={styles.sectionBody}
        renderHeader={() => (
          <Body bold tone="brand" testID={TEST_IDS.FAQ_TEXT_QUESTION}>
            {title}
          </Body>
        )}
      >
        {children}
      </AccordianComponent>
      <Line />
    </>
  );
}

const styles = StyleSheet.create({
  benefits: { gap: 12 },
  benefit: { flexDirection: 'row', gap: 12 },
  icon: { width: 20, height: 20 },
  benefitText: { flex: 1 },
  sectionBody: { paddingBottom: 16 },
});
