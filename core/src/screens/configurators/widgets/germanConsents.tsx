import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConsentRow, ConsentText } from '@/components/inputs/ConsentRow';
import type { SummaryLinks } from '@/components/purchase/summaryLinks';
import { AnimatedCheckbox } from './AnimatedCheckbox';
import { MandatoryMark } from './MandatoryMark';

/* The five boxes with which a German contract is ordered or renewed. The screen holds the ticks. */

/** HTML, but for the heading. */
export type ConsentTexts = Partial<
  Record<
    | 'tncPolicyHeading'
    | `contractSummary${'TncCheckbox' | 'AcceptedCheckbox' | 'Description'}`
    | `${'privacyPolicy' | 'consent'}DeclarationText`
    | `consent${'ToContact' | 'ToUserProfiles' | 'PartnerPromotion'}Checkbox`
    | 'revokeConsentInFutureText',
    string
  >
>;

export const untouched = { terms: false, summary: false, contact: false, profileUse: false, partners: false };

export type Tick = keyof typeof untouched;

export interface BoxesProps {
  texts: ConsentTexts;
  links: SummaryLinks;
  ticks: Record<Tick, boolean>;
  setTick(name: Tick, isTicked: boolean): void;
  testIdOf(name: Tick, isTicked: boolean): string;
}

/**
 * Nobody can agree to a text that the content lacks, so it has no box. The page may have another box for the same tick,
 * so each shows what was done to itself.
 */
function Box({
  name,
  text,
  pulses,
  links,
  ...boxes
}: BoxesProps & { name: Tick; text?: string; pulses?: boolean }) {
  const [isTicked, setTicked] = useState(boxes.ticks[name]);
  if (!text) return null;
  const testID = boxes.testIdOf(name, isTicked);
  const onChange = (next: boolean) => {
    setTicked(next);
    boxes.setTick(name, next);
  };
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

/** The two ticks without which no contract is signed. */
export function TermsBoxes(props: BoxesProps & { pulses?: boolean }) {
  const { texts, links } = props;
  return (
    <>
      <View>
        <Box {...props} name="terms" text={texts.contractSummaryTncCheckbox} />
        <Box {...props} name="summary" text={texts.contractSummaryAcceptedCheckbox?.replace(/[{}]/g, '')} />
      </View>
      <ConsentText text={texts.contractSummaryDescription} links={links} />
    </>
  );
}

/** The three consents to advertising, none of which a contract needs. */
export function ConsentBoxes(props: BoxesProps) {
  const { texts, links } = props;
  return (
    <>
      <ConsentText text={texts.consentDeclarationText} links={links} />
      <View>
        <Box {...props} name="contact" text={texts.consentToContactCheckbox} />
        <Box {...props} name="profileUse" text={texts.consentToUserProfilesCheckbox} />
        <Box {...props} name="partners" text={texts.consentPartnerPromotionCheckbox} />
      </View>
      <ConsentText text={texts.revokeConsentInFutureText} links={links} />
    </>
  );
}

const styles = StyleSheet.create({ marked: { flexDirection: 'row' }, words: { flex: 1 } });
