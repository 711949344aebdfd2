import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { iconMapping } from '@/components/icons/iconMapping';
import { InfoIconSVG } from '@/components/icons/signs';
import { ConsentRow, ConsentText } from '@/components/inputs/ConsentRow';
import { ShowMoreText } from '@/components/rows/ShowMoreText';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { AnimatedCheckbox } from './AnimatedCheckbox';
import type { ConsentLinks } from './consentLinks';
import { MandatoryMark } from './DetailRow';
import type { PrefilledBlock } from './prefilledContent';
import type { PrefilledPayment, Tick } from './usePrefilledPayment';

interface BoxesProps {
  block: PrefilledBlock;
  payment: Pick<PrefilledPayment, 'ticks' | 'setTick'>;
  links: ConsentLinks;
}

const testIds: Record<Tick, string> = {
  terms: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWCONTRACT_TCCHECK,
  summary: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWCONTRACTSUMMARY_TCCHECK,
  contact: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWMARKETINGACCEPT_TCCHECK,
  profileUse: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_MARKETING_PROFILE_USAGE_CHECK,
  partners: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_IS_PARTNERS_ACCEPTED_CHECK,
};

function Box({
  name,
  text,
  pulses,
  payment,
  links,
}: BoxesProps & { name: Tick; text?: string; pulses?: boolean }) {
  const isTicked = payment.ticks[name];
  const testID = testIds[name] + isTicked;
  const onChange = (next: boolean) => payment.setTick(name, next);
  if (!pulses) return <ConsentRow {...{ text, links, isTicked, onChange, testID }} />;
  return (
    <AnimatedCheckbox isHtml defaultChecked={isTicked} onCheckChanged={onChange} accessibilityID={testID}>
      <View style={styles.marked}>
        <View style={styles.words}>
          <ConsentText text={text} links={links} />
        </View>
        <MandatoryMark />
      </View>
    </AnimatedCheckbox>
  );
}

/** The two ticks without which no contract is ordered. */
export function TermsBoxes(props: BoxesProps) {
  const { marketingConsent: texts = {}, enableAnimationforMandatoryCheckboxs: pulses } = props.block;
  const summary = texts.contractSummaryAcceptedCheckbox?.replace(/[{}]/g, '');
  const description = texts.contractSummaryDescription?.replace(/<p>(.*?)<\/p>/gs, '<p><b>$1</b></p>');
  return (
    <>
      <View>
        <Box {...props} name="terms" text={texts.contractSummaryTncCheckbox} pulses={pulses} />
        <Box {...props} name="summary" text={summary} pulses={pulses} />
      </View>
      <ConsentText text={description} links={props.links} />
    </>
  );
}

/** The three consents to advertising, none of which the order needs. */
export function ConsentBoxes(props: BoxesProps) {
  const { block, links } = props;
  const texts = block.marketingConsent ?? {};
  const iconColor = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.iconLink });
  return (
    <>
      <ConsentText text={texts.privacyPolicyDeclarationText} links={links} />
      <ConsentText text={texts.consentDeclarationText} links={links} />
      <View>
        <Box {...props} name="contact" text={texts.consentToContactCheckbox} />
        <Box {...props} name="profileUse" text={texts.consentToUserProfilesCheckbox} />
        <Box {...props} name="partners" text={texts.consentPartnerPromotionCheckbox} />
      </View>
      <ConsentText text={texts.revokeConsentInFutureText} links={links} />
      {texts.contractAutoActivationInfo ? (
        <View style={styles.note}>
          <InfoIconSVG width={20} height={20} stroke={iconColor} />
          <View style={styles.words}>
            <ConsentText text={texts.contractAutoActivationInfo} links={links} />
          </View>
        </View>
      ) : null}
    </>
  );
}

/** The older form of the consent. Its box accepts the terms as well. */
export function ProductAndServiceBox({ block, payment }: BoxesProps) {
  const [isTicked, setTicked] = useState(false);
  const description = block.productAndServiceDescription?.replaceAll('<br />', '\n').replace(/<\/?p>/g, ' ');
  const onChange = (next: boolean) => {
    setTicked(next);
    payment.setTick('terms', next);
  };
  return (
    <>
      <View style={styles.note}>
        <View testID={`${TEST_IDS.AUTOFILLEDPERSONAL_LABEL_HEADING}-${TEST_IDS.INFO_BLUE_ICON}`}>
          {iconMapping.infoBlueIcon}
        </View>
        <Body size="small" testID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CUSTOMERSUPPORT} style={styles.words}>
          {block.customerSupportText}
        </Body>
      </View>
      <ConsentRow
        isTicked={isTicked}
        onChange={onChange}
        testID={TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWMARKETING_TCCHECK + isTicked}
      >
        <View testID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CHECKBOX}>
          <ShowMoreText
            numberOfLines={2}
            textTestID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CHECKBOXTEXT}
            toggleTestID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CHECKBOXSHOW}
          >
            {(block.productAndServicePreviewText ?? '') + (description ?? '')}
          </ShowMoreText>
        </View>
      </ConsentRow>
    </>
  );
}

const styles = StyleSheet.create({
  marked: { flexDirection: 'row' },
  note: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingHorizontal: '2.5%' },
  words: { flex: 1 },
});
