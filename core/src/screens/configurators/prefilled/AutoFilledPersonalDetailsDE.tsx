import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { useCustomer } from '@/state/user/useCustomer';
import { NumberBox } from '../widgets/NumberBox';
import { ContinueButton } from './ContinueButton';
import { ContractTerms, MarketingConsents, ProductAndServiceBox, useBoxes } from './consentBoxes';
import { DetailRow, DetailValue } from './DetailRow';
import type { PrefilledProps } from './prefilledContent';
import { Agreed, FoldingSection, Section } from './sections';
import { usePrefilledPayment } from './usePrefilledPayment';

/**
 * The prefilled order with sections that fold once they are ticked. It names the number only where the customer has
 * several, and turns minors away.
 */
export function AutoFilledPersonalDetailsDE(props: PrefilledProps) {
  const block = props.labelContent;
  const { emailHeading, tncPolicyHeading, summaries = {} } = block.marketingConsent ?? {};
  const payment = usePrefilledPayment(props, { checksAge: true });
  const { ticks } = payment;
  const hasSeveralNumbers = useCustomer(({ numbers }) => numbers.length > 1);
  const boxes = useBoxes(props, payment, { prefersOffersSummary: true });
  const email = <DetailValue name="txtEmailAddress" of={props} />;

  return (
    <>
      {hasSeveralNumbers && <NumberBox msisdn={props.msisdn} />}
      {block.showNewMarketingConsent ? (
        <FoldingSection
          heading={emailHeading}
          subheading={email}
          isSettled={ticks.contact && ticks.profileUse && ticks.partners}
          folded={
            <>
              <Agreed text={summaries.marketing} />
              <Agreed text={summaries.marketingProfile} />
              <Agreed text={summaries.partner} />
            </>
          }
        >
          <MarketingConsents {...boxes} />
        </FoldingSection>
      ) : (
        <Section>
          <ProductAndServiceBox {...boxes} />
        </Section>
      )}
      <Section>
        <Heading level={3} testID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_HEADING}>
          {block.heading}
        </Heading>
        <DetailRow isMandatory name="txtFirstName" of={props} />
        <DetailRow isMandatory name="txtLastName" of={props} />
        <DetailRow isMandatory name="txtDOB" of={props} />
      </Section>
      <Section>
        <Heading level={3}>{block.addressHeading}</Heading>
        <DetailRow isMandatory name="txtAddress" of={props} />
      </Section>
      {block.showNewContractSummary && (
        <FoldingSection
          heading={tncPolicyHeading}
          headingTestID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_TC}
          isSettled={ticks.terms && ticks.summary}
          folded={
            <>
              {email}
              <Agreed isLarge text={summaries.generalSummary} />
              <Agreed text={summaries.contractSummary} />
            </>
          }
        >
          <ContractTerms {...boxes} />
        </FoldingSection>
      )}
      <ContinueButton block={block} payment={payment} />
    </>
  );
}
