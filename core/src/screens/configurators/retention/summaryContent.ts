import type { SummaryPdfTexts } from '@/screens/orders/dutchContract/useContractSummaryPdf';
import type { SummaryBlock } from '../nl/contractContent';

export interface DutchSummaryTexts extends SummaryBlock, SummaryPdfTexts {
  discountLabel?: string;
  /** HTML. */
  termsAndConditionsContent?: string;
}

/** HTML, but for the title and the heading. */
export type ConsentTexts = Partial<
  Record<
    | 'privacyPolicyDeclarationText'
    | 'consentDeclarationTitle'
    | 'consentDeclarationText'
    | 'consentToContactCheckbox'
    | 'consentToUserProfilesCheckbox'
    | 'consentPartnerPromotionCheckbox'
    | 'revokeConsentInFutureText'
    | 'tncPolicyHeading'
    | 'contractSummaryTncCheckboxPrepaid'
    | 'contractSummaryAcceptedCheckbox'
    | 'contractSummaryDescription',
    string
  >
>;

export interface GermanSummaryTexts {
  /** Of the summary document. */
  heading?: string;
  hideMarketingConsentIfAlreadyGiven?: boolean;
  contractStartDateSection?: Partial<
    Record<'icon' | 'text' | 'datetext' | 'accordionOpenIcon' | 'accordionCloseIcon', string>
  >;
  /** HTML. */
  contractSummaryInfo?: string;
  orderSummary?: {
    title?: string;
    buttonLabel?: string;
    contractSummaryPdfRootPath?: string;
    marketingConsent?: ConsentTexts;
  };
}

/** A box to tick. The name is for tests, and tells it from the others. */
export interface Term {
  name: string;
  text: string;
}

export const termsOf = (kind: string, texts: (string | undefined)[]): Term[] =>
  texts.flatMap((text, place) => (text ? [{ name: `${kind}${place}`, text }] : []));
