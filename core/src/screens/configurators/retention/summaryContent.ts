import type { SummaryPdfTexts } from '@/screens/orders/dutchContract/useContractSummaryPdf';
import type { SummaryBlock } from '../nl/contractContent';
import type { ConsentTexts } from '../widgets/germanConsents';

export interface DutchSummaryTexts extends SummaryBlock, SummaryPdfTexts {
  discountLabel?: string;
  /** HTML. */
  termsAndConditionsContent?: string;
}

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
    marketingConsent?: ConsentTexts & {
      consentDeclarationTitle?: string;
      /** HTML. */
      contractSummaryTncCheckboxPrepaid?: string;
    };
  };
}
