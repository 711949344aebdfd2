import type { Dynamic } from '@/common/types/dynamic';

/** Who uses the app. Each writer sets the fields that it knows. */
export interface UserDetails {
  /** "registeredUser" is signed in; the others buy without a session. */
  type?: 'registeredUser' | 'guest' | 'newUser' | 'Registered';
  emailId?: string;
  /** The selected number, or "NO NUMBER" when the account has none. */
  phone?: string;
  msisdns?: string[];
  crmId?: string;
  /** Biometric sign-in: "enrolled" or "not_enrolled". */
  enrollmentStatus?: string;
  planType?: string;
  /** Segments that audience lists of content blocks name. */
  showfor?: string[];
  firstName?: string;
  lastName?: string;
  dateOfBirth?: string;
  /** Of a buyer whose account opens with the order. Lives in memory only: never log, store or report it. */
  password?: string;
  companyDetails?: { companyName?: string; kvkNumber?: string; vatNumber?: string };
  salutationText?: string;
  dob?: string;
}

/** The number that a buyer brings; an empty record for a new number. */
export interface PortIn {
  msisdn?: string;
  previousProvider?: string;
  dob?: string;
}

export interface SelectedAddress {
  address1?: string;
  address2?: string;
  address3?: string;
  street?: string;
  city?: string;
  addition?: string;
  postcode?: string;
  country?: string;
  fullFormattedAddress?: string;
}

/** An address while it is being entered in an order of a SIM. */
export interface TempAddress {
  address?: Dynamic;
  name?: Dynamic;
  addressUpdated?: boolean;
  addressEdited?: boolean;
}

export interface Coupon {
  code?: string;
  amount?: number | null;
}

/** What a cart line's product name says, taken apart. */
interface PlanSummary {
  type?: string;
  data?: string;
  duration?: string;
  name?: string;
  callMinutes?: string;
  internationalCallMinutes?: string;
  amount?: number;
  sku?: string;
  quantity?: number;
  recurring?: boolean;
  topUpCap?: Dynamic;
}

export interface LegacyCart {
  coupon?: Coupon;
  /** Lines as the gateway's cart has them, each with its summary. */
  products: (Record<string, Dynamic> & { planObj?: PlanSummary })[];
}

export interface ESimConfigs {
  isESIMSelected?: boolean;
  phoneBrand?: string;
  phoneModal?: string;
}

export interface GlobalModalError {
  /** All that the pop-up says, where nothing is wrong with the offer. */
  text?: string;
  message?: string;
  code?: string;
  flow?: string;
}

/** A plan that can only start after the running one. */
export interface QueuePlanProductDetails {
  queueProduct: Dynamic;
  queueAfter?: string;
}

export interface QueuePlanErrorModal {
  visible: boolean;
  code?: string;
}

/** Legal registration of a French SIM. */
export interface LegalRegistration {
  showSuspendedPopover?: boolean;
  daysLeft?: number;
  isLegalRegistered?: boolean;
}

/** The current user, the order being put together, and what the screens around them share. */
export interface OldReducerState {
  userDetails?: UserDetails;
  portIn?: PortIn;
  /** The delivery or contract address of the order: one or none. */
  addresses: SelectedAddress[];
  cartNew: LegacyCart;
  /** Where sign-in, registration or checkout goes on: a `LoginFlowIdentifier`. */
  currentFlow?: string;
  guestLogin?: boolean;
  /** The saved payment method that was picked last. */
  paymentDetailId?: string;
  simOnlyOffers: Dynamic[];
  /** Plan changes of the selected number that wait for their day. */
  changePlanRequested: Dynamic[];
  globalModalVisible: boolean;
  /** What the purchase-failure pop-up explains; without it, that the plan is not for this customer. */
  globalModalError?: GlobalModalError | null;
  queuePlanProductDetails?: QueuePlanProductDetails;
  queuePlanErrorModal?: QueuePlanErrorModal | false;
  isNewCustomerNotEligibal: boolean;
  showShopModal: boolean;
  tabIndex?: number;
  /** 0 shows the 30-day plans, 1 the 12-month plans. */
  bestSimOnlyTabIndex: number;
  /** True until the dashboard has sent its first request. */
  intialLoad: boolean;
  isLegalRegistered?: LegalRegistration;
  faqCacheData: Record<string, Dynamic>;
  tempAddressFmvno: TempAddress;
  tempAddressOrderNewSim: TempAddress;
  eSIMConfigs: ESimConfigs;
  disableBottomTabHighlight: boolean;
  loginBellAnimation: boolean;
  backgroundBellAnimation: boolean;
  passwordValidationsFulfilled: boolean;
  isLoadingDeeplink: boolean;
  alreadyOpenedDeeplink: boolean;
  orderSimReplacementTitle: string;
  /** The cart as analytics reports it; storage holds a copy. */
  cartTrackingProducts: Record<string, Dynamic>[];
  offerUrlBottomTab: string;
  adobeTargetExperience?: Record<string, Dynamic>;
}

export const oldStateAtStart: OldReducerState = {
  userDetails: undefined,
  portIn: undefined,
  addresses: [],
  cartNew: { coupon: undefined, products: [] },
  currentFlow: undefined,
  simOnlyOffers: [],
  changePlanRequested: [],
  globalModalVisible: false,
  globalModalError: undefined,
  queuePlanProductDetails: undefined,
  queuePlanErrorModal: false,
  isNewCustomerNotEligibal: false,
  showShopModal: false,
  tabIndex: undefined,
  bestSimOnlyTabIndex: 0,
  intialLoad: true,
  isLegalRegistered: undefined,
  faqCacheData: {},
  tempAddressFmvno: {},
  tempAddressOrderNewSim: {},
  eSIMConfigs: {},
  disableBottomTabHighlight: false,
  loginBellAnimation: false,
  backgroundBellAnimation: false,
  passwordValidationsFulfilled: false,
  isLoadingDeeplink: false,
  alreadyOpenedDeeplink: false,
  orderSimReplacementTitle: '',
  cartTrackingProducts: [],
  offerUrlBottomTab: '',
  adobeTargetExperience: undefined,
};
