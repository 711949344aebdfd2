import { trimMoreSpaces } from '@/common/format/texts';
import { validateHouseNumber, validateStreetName, validateZipCode } from '@/common/validate/addresses';
import { isFieldNonMandatory } from '@/content/contentTexts';
import type { CustomerAddressInput, PersonalDetails } from '@/gateway/graphql/documents/profile';
import type { ProfileContent } from '../page/profileContent';

export type ProfileAddress = ReturnType<typeof storedAddress>;
export type AddressPart = keyof ProfileAddress;

/** What the fields hold until the customer changes it. */
export function storedAddress(record: PersonalDetails | undefined) {
  const address = record?.addresses?.[0];
  return {
    street: address?.street ?? '',
    houseNumber: address?.houseNumber ?? '',
    postCode: address?.postCode ?? '',
    city: address?.city ?? '',
    phoneNo: record?.contact ?? '',
    additionalInformation: address?.additionalInformation ?? '',
  };
}

/** What an address can't do without. */
export function neededParts({ frmFields }: ProfileContent): AddressPart[] {
  const label = frmFields?.houseNumberLabel;
  const houseNumberOptional = label !== undefined && isFieldNonMandatory(frmFields, label);
  return houseNumberOptional ? ['street', 'postCode', 'city'] : ['street', 'houseNumber', 'postCode', 'city'];
}

/** What is wrong with a needed part; empty where it will do. A part that can't be typed sends back to the search. */
export function partFault(part: AddressPart, text: string, content: ProfileContent): string {
  const { validationMessages: says = {}, isDisabledAddress: isRestricted } = content;
  switch (part) {
    case 'street': {
      const missing = isRestricted
        ? says.streetNameAutoSearchErrorDescription
        : says.streetLabelErrorRequired;
      return validateStreetName(text, missing, says.streetLabelErrorPattern);
    }
    case 'houseNumber':
      return validateHouseNumber(text, says.houseNumberErrorRequired, says.houseNumberErrorPattern);
    case 'postCode': {
      const invalid = isRestricted ? says.editAddressErrorMessage : says.zipCodeErrorRequired;
      return validateZipCode(text, says.zipCodeErrorRequired, invalid, says);
    }
    case 'city': {
      const missing = isRestricted ? says.editAddressErrorMessage : says.cityErrorRequired;
      return validateStreetName(text, missing, says.cityErrorMax);
    }
    default:
      return '';
  }
}

export const toAddressInput = (address: ProfileAddress): CustomerAddressInput => ({
  alternativeContactNumber: address.phoneNo,
  streetName: trimMoreSpaces(address.street),
  postCode: trimMoreSpaces(address.postCode),
  houseNumber: trimMoreSpaces(address.houseNumber),
  city: trimMoreSpaces(address.city),
  additionalInformation: trimMoreSpaces(address.additionalInformation),
});
