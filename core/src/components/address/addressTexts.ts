/*
 * Turns the content of a page into the words that the address components show, and checks a
 * field's text with the content's own error messages. Content comes in more than one shape, with
 * labels at the top level or inside `frmFields`, and under several names for the same thing;
 * `addressTexts` and `searchTexts` settle which one wins, so that components needn't know.
 * `addressFault` sends each field to its own validator.
 */
import type { TextKey } from '@/common/locales/texts/en';
import {
  validateCity,
  validateHouseNumber,
  validateStreetName,
  validateZipCode,
} from '@/common/validate/addresses';

/**
 * The last line of the union multiplies out to eight names, from `streetLabel` to
 * `cityPlaceholder`. All are optional, as a block may lack any of them.
 */
type Labels = Partial<
  Record<
    | 'shippingLabel'
    | 'keyInAddress'
    | 'addressKeyInText'
    | 'enterAddressManually'
    | 'postalcodePlaceholder'
    | `${'street' | 'houseNumber' | 'zipCode' | 'city'}${'Label' | 'Placeholder'}`,
    string
  >
>;

/** What a page's block says about addresses. Some blocks keep their labels in `frmFields`. */
export interface AddressContent extends Labels {
  frmFields?: Labels;
  labelData?: { billingAddressFreeSimLabel?: string };
  addressLabel?: string;
  postCodeLabel?: string;
  postCodePlaceholder?: string;
  typeAddressLabel?: string;
  changeAddressDesc?: string;
  manualAddressLabel?: string;
  searchAddressLabel?: string;
  changeAddressLabel?: string;
  addressListModalHeading?: string;
  noAddressFoundMessage?: string;
  termsAndConditions?: string;
  /** The lookup by postcode asks the gateway, not the Dutch post. */
  enableExperianSearch?: boolean;

  streetLabelErrorRequired?: string;
  streetLabelErrorPattern?: string;
  houseNumberErrorRequired?: string;
  houseNumberErrorPattern?: string;
  zipCodeErrorRequired?: string;
  zipCodeErrorPattern?: string;
  postCodeMinCharErrorMessage?: string;
  cityEmptyErrorMessage?: string;
  cityCharLimitErrorMessage?: string;
}

/**
 * These names are the keys of the form's values too, so a new one has to be handled in
 * `addressFault` and in the records.
 */
export type AddressField = 'street' | 'houseNumber' | 'postcode' | 'city';

/** Names the fields of a form whose page has no words for them. */
export const ownLabels = (t: (key: TextKey) => string): AddressContent => ({
  streetLabel: t('streetName').trim(),
  houseNumberLabel: t('houseNumber').trim(),
  postCodeLabel: t('postCode').trim(),
  cityLabel: t('city').trim(),
});

/** What the address forms write above and into their fields. */
export function addressTexts(content: AddressContent = {}) {
  const { frmFields } = content;
  // It is one source or the other, not a merge: with `frmFields` present but without a
  // `streetLabel`, the street has no title even if the top level has one. Only the postcode looks
  // further.
  const labels = frmFields ?? content;
  // The top-level `zipCodeLabel` counts only beside `frmFields`. Content with `zipCodeLabel` "A"
  // and `postCodeLabel` "B" gives "B"; add an empty `frmFields` and it gives "A".
  const postcodeTitle = frmFields && (frmFields.zipCodeLabel || content.zipCodeLabel);
  return {
    heading: frmFields ? frmFields.shippingLabel : content.addressLabel,
    keyIn: labels.keyInAddress,
    street: { title: labels.streetLabel, hint: labels.streetPlaceholder },
    houseNumber: { title: labels.houseNumberLabel, hint: labels.houseNumberPlaceholder },
    postcode: {
      title: postcodeTitle || content.postCodeLabel,
      hint: labels.zipCodePlaceholder || content.zipCodePlaceholder || content.postCodePlaceholder,
    },
    city: { title: labels.cityLabel, hint: labels.cityPlaceholder },
  };
}

/** What the search writes. */
export function searchTexts(content: AddressContent = {}, t: (key: TextKey) => string) {
  const { frmFields, typeAddressLabel, addressKeyInText } = content;
  // Joined with `||`, so an empty text is passed over like a missing one. With only
  // `typeAddressLabel` "Type" set, both hints read "Type" and `beforeSearch` stays undefined,
  // which keeps the translated line about results away.
  const hint = content.postalcodePlaceholder || frmFields?.postalcodePlaceholder || typeAddressLabel;
  return {
    description: addressKeyInText || content.changeAddressDesc,
    fieldHint: hint || t('searchForPostcode'),
    searchHint: hint || t('searchHere'),
    beforeSearch:
      addressKeyInText ||
      frmFields?.addressKeyInText ||
      (typeAddressLabel ? undefined : t('addressResultsShowHere')),
    byHand:
      content.manualAddressLabel ||
      content.enterAddressManually ||
      frmFields?.enterAddressManually ||
      t('enterAddressByHand'),
  };
}

/** What is wrong with a field's text, in the block's words; empty where it will do. */
export function addressFault(
  field: AddressField,
  text: string,
  content: AddressContent = {},
  screen?: string,
) {
  // There is no default: a field added to `AddressField` without a case here would come back as
  // undefined.
  switch (field) {
    case 'street':
      return validateStreetName(text, content.streetLabelErrorRequired, content.streetLabelErrorPattern);
    case 'houseNumber':
      return validateHouseNumber(text, content.houseNumberErrorRequired, content.houseNumberErrorPattern);
    case 'postcode': {
      // Two names for the same message; the pattern's text wins where a block has both.
      const invalid = content.zipCodeErrorPattern || content.postCodeMinCharErrorMessage;
      // The postcode is the only field whose check also gets the whole content and the screen.
      return validateZipCode(text, content.zipCodeErrorRequired, invalid, content, screen);
    }
    case 'city':
      return validateCity(text, content.cityEmptyErrorMessage, content.cityCharLimitErrorMessage);
  }
}
