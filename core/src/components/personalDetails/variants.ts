import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import type { TextKey } from '@/common/locales/texts/en';

/** What the form does differently from one order to another. */
export interface Variant {
  heading?: TextKey;
  /** The content's heading comes before the own one. */
  hasContentHeading?: boolean;
  /** The order may open an account. */
  allowsPassword?: boolean;
  /** Names, e-mail and address are those of the stored buyer, also when these change. */
  followsBuyer?: boolean;
  /**
   * The order is for a customer whose delivery details wait in this record. Their e-mail can't be changed, and a
   * found address needs no house number: it goes into the manual form to be checked.
   */
  pendingDelivery?: 'tempAddressFmvno' | 'tempAddressOrderNewSim';
  /** The order replaces a SIM, which is named, and goes to the address of the profile. */
  isSimSwap?: boolean;
  addressTitle?: TextKey;
  /** How the customer says that the address is to be kept. */
  keepAddressControl?: 'checkBox' | 'toggle';
  keepsAddressAtFirst?: boolean;
}

const forBuyer = { allowsPassword: true, followsBuyer: true };

const variants: Partial<Record<string, Variant>> = {
  [ScreenIdentifierEnum.PERSONAL_DETAILS_FORM]: {
    ...forBuyer,
    heading: 'yourPersonalDetails',
    hasContentHeading: true,
  },
  [ScreenIdentifierEnum.FREE_SIM_DETAILS_FORM]: {
    ...forBuyer,
    heading: 'yourDetails',
    addressTitle: 'deliveryAddress',
  },
  [ScreenIdentifierEnum.SHIPPING_DETAILS_FORM]: { ...forBuyer, heading: 'personalDetails' },
  [ScreenIdentifierEnum.UK_FMVNO_FLOW]: {
    pendingDelivery: 'tempAddressFmvno',
    keepAddressControl: 'checkBox',
    keepsAddressAtFirst: true,
  },
  [ScreenIdentifierEnum.ORDER_DETAILS]: {
    pendingDelivery: 'tempAddressOrderNewSim',
    keepsAddressAtFirst: true,
  },
  [ScreenIdentifierEnum.SIM_SWAPE_FORM]: { isSimSwap: true, keepAddressControl: 'toggle' },
};

const plain: Variant = { followsBuyer: true };

export const variantOf = (screenIdentifier = ''): Variant => variants[screenIdentifier] ?? plain;
