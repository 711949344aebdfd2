import type { Texts } from '@/common/types/texts';
import type { AddressContent } from '@/components/address/addressTexts';

/** Asked before a change that counts for every number of the account. */
export type MultiMsisdnConfirmation = Texts<'title' | 'message' | 'continueLabel' | 'closeLabel'>;

type NameFields = Texts<
  | `${'fName' | 'lName'}${'Label' | 'Placeholder'}`
  | `${'kvkNumber' | 'vatNumber'}${'Label' | 'Info'}`
  | 'dobLabel'
  | 'dayPalceholder'
  | 'monthPlaceholder'
  | 'yearPlaceholder'
  | 'companyNameLabel'
  | 'titleLabel'
  | 'editNameLabel'
> & { showTitle?: boolean };

type AddressFields = Texts<
  | `${'street' | 'houseNumber' | 'zipCode' | 'additionalInfo'}${'Label' | 'Placeholder'}`
  | 'cityLabel'
  | 'alternativeContactLabel'
  | 'alternativeNumberPlaceholder'
> & { nonMandatoryFields?: string[] };

type AddressMessages = Texts<
  | `${'streetLabel' | 'houseNumber'}Error${'Required' | 'Pattern'}`
  | `cityError${'Required' | 'Max'}`
  | `postcodeInvalid${'Char' | 'Format'}ErrorMessage`
  | 'postCodeEmptyErrorMessage'
  | 'zipCodeErrorRequired'
  | 'streetNameAutoSearchErrorDescription'
  | 'editAddressErrorMessage'
>;

/**
 * The block of the profile page, as its frame, the names and the address read it. Another section declares what it
 * reads beside its own code, and takes it by `useProfile<ItsContent>()`.
 */
export interface ProfileContent
  extends Texts<
    | 'heading'
    | 'description'
    | 'informationText'
    | 'missingPersonalDetailsWarningMsg'
    | 'ctaLabelforSuccessPopUp'
    | 'settingsUpdatedLabel'
    | 'sectionUsernameHeading'
    | 'sectionAddressHeading'
    | 'changeAddressButtonLabel'
    | 'deleteAccountLabel'
    | 'deleteAccountLink'
    | 'cancelYourPrePaidContract'
    | 'linkToCancelPrepaidContract'
    | 'cancelYourPospaidContract'
    | 'linkToCancelPostpaidContract'
  > {
  frmFields?: NameFields & AddressFields & Texts<`cta${'Button' | 'Continue' | 'Cancel'}Label`>;
  validationMessages?: AddressMessages & Texts<'yearInValidMsg' | 'yearInvalidAgeMsg'>;
  changeAddressPopup?: AddressContent &
    Texts<'successTitle' | 'successDesc'> & { multiMsisdnConfirmation?: MultiMsisdnConfirmation };
  /** The search asks for postcode and house number. */
  enablePostNLOnApp?: boolean;
  /** Street, postcode and city come only from the search. */
  isDisabledAddress?: boolean;
}
