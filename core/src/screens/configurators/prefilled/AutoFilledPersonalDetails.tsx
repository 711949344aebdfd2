import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { MandatoryMark } from '../widgets/MandatoryMark';
import { ContinueButton } from './ContinueButton';
import { ContractTerms, MarketingConsents, ProductAndServiceBox, useBoxes } from './consentBoxes';
import { DetailRow } from './DetailRow';
import type { PrefilledProps } from './prefilledContent';
import { Section } from './sections';
import { usePrefilledPayment } from './usePrefilledPayment';

const details = [
  'txtFirstName',
  'txtLastName',
  'txtEmailAddress',
  'txtDOB',
  'txtNumber',
  'txtAddress',
] as const;

/** The prefilled order in its plain layout: one section under the other. */
export function AutoFilledPersonalDetails(props: PrefilledProps) {
  const block = props.labelContent;
  const payment = usePrefilledPayment(props);
  const boxes = useBoxes(props, payment);

  return (
    <>
      {props.showHeading && (
        <Heading level={1} testID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_HEADING}>
          {block.heading}
        </Heading>
      )}
      <Section>
        {details.map((name) => (
          <DetailRow key={name} name={name} of={props} />
        ))}
      </Section>
      {!block.showNewMarketingConsent && (
        <Section>
          <ProductAndServiceBox {...boxes} />
        </Section>
      )}
      {block.showNewContractSummary && (
        <Section>
          <Heading level={3} testID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_TC}>
            {block.marketingConsent?.tncPolicyHeading}
            <MandatoryMark />
          </Heading>
          <ContractTerms {...boxes} />
        </Section>
      )}
      {block.showNewMarketingConsent && (
        <Section>
          <MarketingConsents {...boxes} />
        </Section>
      )}
      <ContinueButton block={block} payment={payment} />
    </>
  );
}
