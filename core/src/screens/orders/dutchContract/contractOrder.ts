import type { PurchaseSummaryRow } from '@/components/order/PurchaseSummary';
import type { PortIn, SelectedAddress } from '@/gateway/store/oldState';
import type { PricedOffer } from '@/screens/shop/prices/priceRecords';

/** A bundle or an add-on of a contract. */
export interface ContractOffer extends PricedOffer {
  offerId: string;
  name: string;
  /** Set on what was ordered. */
  isEnable?: boolean;
}

/** One length of a contract, as the content offers it. */
export interface ContractDurationOption {
  id?: string;
  /** Months. */
  duration?: number;
  title?: string;
  description?: string;
  promo?: string;
  /** The id of the bundle that most customers take for this long. */
  popularPlan?: string;
  /** The lengths for which a contract of this one can be renewed. */
  rententionDurations?: number[];
}

/** What the configurator hands on, for a new contract or a renewal. No later step changes it. */
export interface OrderedContract {
  /** The number that it is for. Another may be selected by the last step. */
  msisdn: string;
  /** The bundle, as a list of one. */
  offerDetails: ContractOffer[];
  addOnsArray: ContractOffer[];
  orderItems: { bundleId: string; addons: string[] };
  businessSubscription: boolean;
  productList: PurchaseSummaryRow[];
  selectedDuration: number;
  promoDiscountLabel?: string;
}

export interface NewContract extends OrderedContract {
  /** Euros a month, while the promotion lasts. */
  grandTotalAmount: number;
  selectedContract?: ContractDurationOption;
}

export interface TitleOption {
  name?: string;
  value?: string;
}

/** Who signs the contract. */
export interface PersonalData {
  personalDetailsInfo: {
    txtFirstName: string;
    txtLastName: string;
    /** "31/12/1990". */
    txtDOB: string;
    selectedTitleOption: TitleOption | '';
    txtCompanyName: string;
    txtkvkNumber?: string;
    txtvatNumber?: string;
  };
  portIn: PortIn;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    PersonalDetailsScreenNL: { cartData: NewContract };
    AddressScreenNl: { cartData: NewContract; personalData: PersonalData };
    /** The stored address is that of whichever order or checkout came last, so this one brings its own. */
    ConfirmOrderScreenNL: { cartData: NewContract; personalData: PersonalData; address: SelectedAddress };
  }
}

/** The ordered bundle, as analytics takes products. */
export const analyticsItemsOf = (cartData: OrderedContract | undefined) =>
  (cartData?.offerDetails ?? []).slice(0, 1).map(({ offerId, cost, type, name }) => ({
    id: offerId,
    cost,
    offerType: type,
    planName: name,
    price: cost,
    sku: offerId,
  }));
