import type { Texts } from '@/common/types/texts';
import type { ContractSwitchContent } from '@/components/order/ContractSwitchPopup';
import type { SelectedAddress } from '@/gateway/store/oldState';
import type { ScreenProps } from '@/navigation/moveTo';
import type { OrderLabels, SelectedProduct } from '@/screens/configurators/totals/purchaseSummary';
import type { ConsentTexts } from '../widgets/germanConsents';

interface PrefilledConsents extends ConsentTexts {
  emailHeading?: string;
  /** HTML. */
  contractAutoActivationInfo?: string;
  /** What a folded section says of its ticks. */
  summaries?: Texts<'marketing' | 'marketingProfile' | 'partner' | 'generalSummary' | 'contractSummary'>;
}

export interface PrefilledBlock
  extends OrderLabels,
    Texts<
      | 'heading'
      | `${'fName' | 'lName' | 'dob' | 'email' | 'ctaContinue'}Label`
      | 'address'
      | `${'address' | 'portingSection'}Heading`
      | 'customerSupportText'
      | `productAndService${'PreviewText' | 'Description'}`
      | 'contractSummaryPdfRootPath'
    > {
  /** Chooses the layout whose sections fold. */
  useExpandCollapseUI?: boolean;
  /** Three consents in place of the one to products and services. */
  showNewMarketingConsent?: boolean;
  showNewContractSummary?: boolean;
  enableAnimationforMandatoryCheckboxs?: boolean;
  marketingConsent?: PrefilledConsents;
  contractSwitch?: ContractSwitchContent;
}

/** A page that asks for ticks, but lacks what is to be ticked, could never be sent. */
export function lacksTerms({ showNewContractSummary, marketingConsent: texts }: PrefilledBlock) {
  const isWhole = texts?.contractSummaryTncCheckbox && texts.contractSummaryAcceptedCheckbox;
  return Boolean(showNewContractSummary && !isWhole);
}

/** Null is what the account lacks. */
export type PersonalDetailsInfo = Record<
  `txt${'FirstName' | 'LastName' | 'EmailAddress' | 'DOB' | 'Number' | 'Address'}`,
  string | null
>;

/** What both layouts are given. */
export interface PrefilledProps {
  /** The number that the contract is for, and whether it is prepaid. */
  msisdn?: string;
  isPrepaid?: boolean;
  personalDetailsInfo: PersonalDetailsInfo;
  /** Where the page says that the customer lives. */
  address?: SelectedAddress;
  /** What the first month costs, in euros. */
  grandTotal: string;
  labelContent: PrefilledBlock;
  navigation: ScreenProps<'FilledPersonalDetailsScreen'>['navigation'];
  selectedProduct?: SelectedProduct;
  showHeading?: boolean;
}
