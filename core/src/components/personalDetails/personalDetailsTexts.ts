import type { AddressContent } from '@/components/address/addressTexts';

/** The block of a page that holds the texts of the form. */
export interface PersonalDetailsTexts extends AddressContent {
  yourPersonalDetailsLabel?: string;
  firstNameLabel?: string;
  firstNamePlaceholder?: string;
  firstNameErrorRequired?: string;
  firstNameErrorPattern?: string;
  lastNameLabel?: string;
  lastNamePlaceholder?: string;
  lastNameErrorRequired?: string;
  lastNameErrorPattern?: string;
  emailAddressLabel?: string;
  emailAddressPlaceholder?: string;
  emailErrorRequired?: string;
  emailErrorPattern?: string;
  existingUserErrorMsg?: string;
  /** Takes the place of `addressLabel` for an eSIM, which is not delivered. */
  billingAddressFreeSimLabel?: string;
  updateDeliveryAddressCheckboxLabel?: string;
  saveAddress?: string;
  simIcon?: string;
  orderDetailsCta?: string;
}
