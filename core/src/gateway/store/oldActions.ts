import type { Dynamic } from '@/common/types/dynamic';
import { legacyAction, set } from './legacyAction';
import * as types from './oldActionTypes';
import {
  type Coupon,
  type GlobalModalError,
  type LegacyCart,
  type OldReducerState,
  oldStateAtStart,
  type SelectedAddress,
  type UserDetails,
} from './oldState';

/* Every change of the legacy record, a row each. */

// The user

/** Replaces the user record. The biometric enrolment outlives it, as it belongs to the device. */
export const updateUser = legacyAction(types.UPDATE_USER, (state, user: UserDetails | undefined) => ({
  ...state,
  userDetails: { ...user, enrollmentStatus: user?.enrollmentStatus || state.userDetails?.enrollmentStatus },
}));
export const updateUserPlanType = legacyAction(types.UPDATE_USER_PLAN_TYPE, (state, planType: string) => ({
  ...state,
  userDetails: { ...state.userDetails, planType },
}));
export const clearAllRedux = legacyAction(
  types.CLEAR_ALL,
  () => ({}),
  () => oldStateAtStart,
);
export const updateGuestLogin = legacyAction(types.UPDATE_GUEST, set('guestLogin'));
export const updateIsLegalRegistered = legacyAction(types.IS_LEGAL_REGISTERED, set('isLegalRegistered'));

// The order being put together

export const updateCurrentFlow = legacyAction(
  types.UPDATE_CURRENT_FLOW,
  (currentFlow?: string) => ({ currentFlow }),
  (state, { currentFlow }) => ({ ...state, currentFlow }),
);
export const portInDetails = legacyAction(types.PORT_IN_DETAILS, set('portIn'));
export const updateAddress = legacyAction(
  types.UPDATE_ADDRESS,
  (state, address: SelectedAddress | null | undefined) => ({
    ...state,
    addresses: address ? [address] : [],
  }),
);

const tempAddress = (address: Dynamic, name: Dynamic, addressUpdated?: boolean, addressEdited?: boolean) => ({
  address,
  name,
  addressUpdated,
  addressEdited,
});
export const updateTempAddressFmvno = legacyAction(
  types.UPDATE_TEMP_ADDRESS_FMVNO,
  tempAddress,
  set('tempAddressFmvno'),
);
export const updateTempAddressOrderNewSim = legacyAction(
  types.UPDATE_TEMP_ADDRESS_ORDERNEWSIM,
  tempAddress,
  set('tempAddressOrderNewSim'),
);
export const updateIsESIMSelected = legacyAction(
  types.UPDATE_IS_ESIM_SELECTED,
  (isESIMSelected: boolean, phoneBrand?: string, phoneModal?: string) => ({
    isESIMSelected,
    phoneBrand,
    phoneModal,
  }),
  set('eSIMConfigs'),
);
export const storePaymentDetailId = legacyAction(types.STORE_PAYMENTDETAILID, set('paymentDetailId'));
export const updateOrderSimReplacementTitle = legacyAction(
  types.Order_SIM_REPLACEMENT_TITLE,
  set('orderSimReplacementTitle'),
);

const withCart = (state: OldReducerState, cart: Partial<LegacyCart>): OldReducerState => ({
  ...state,
  cartNew: { ...state.cartNew, ...cart },
});
export const couponAdded = legacyAction(
  types.COUPON_ADDED,
  (coupon: Coupon) => ({ coupon }),
  (state, { coupon }) => withCart(state, { coupon: { ...coupon } }),
);
export const couponRemoved = legacyAction(
  types.COUPON_REMOVED,
  () => ({}),
  (state) => withCart(state, { coupon: undefined }),
);
export const updateRefreshCart = legacyAction(
  types.UPDATE_REFRESH_CART,
  (state, products: LegacyCart['products']) =>
    withCart(state, { products, coupon: { ...state.cartNew.coupon } }),
);
export const updateCartTrackingProducts = legacyAction(
  types.UPDATE_CART_TRACKING_PRODUCTS,
  (state, products: Dynamic) => ({
    ...state,
    cartTrackingProducts: Array.isArray(products)
      ? products
      : products && typeof products === 'object'
        ? [products]
        : [],
  }),
);
export const clearCartTrackingProducts = legacyAction(
  types.CLEAR_CART_TRACKING_PRODUCTS,
  () => undefined,
  (state) => ({ ...state, cartTrackingProducts: [] }),
);

// Offers and plan changes

export const simOnlyOffers = legacyAction(types.GET_SIM_ONLY_OFFERS, set('simOnlyOffers'));
export const updateChangeRequest = legacyAction(types.UPDATE_CHANGE_PLAN_REQUEST, set('changePlanRequested'));
export const updateBestSimOnlySelectedTabIndexRequest = legacyAction(
  types.BEST_SIM_ONLY_SELECTED_TAB_INDEX,
  set('bestSimOnlyTabIndex'),
);
export const setOfferUrlBottomTab = legacyAction(
  types.OFFER_URL_BOTTOM_TAB,
  (address?: string) => address ?? '',
  set('offerUrlBottomTab'),
);
export const setAdobeTargetExperience = legacyAction(
  types.ADOBE_TARGET_EXPERIENCE,
  set('adobeTargetExperience'),
);

// Pop-ups over every screen

export const updateGlobalModal = legacyAction(
  types.GLOBAL_MODAL,
  (visible: boolean, error: GlobalModalError | null = null) => ({ visible, error }),
  (state, { visible, error }) => ({ ...state, globalModalVisible: visible, globalModalError: error }),
);
export const updateQueuePlanModal = legacyAction(types.QUEUEPLAN_MODAL, set('queuePlanProductDetails'));
export const updateQueuePlanErrorModal = legacyAction(
  types.QUEUEPLAN_ERROR_MODAL,
  set('queuePlanErrorModal'),
);
export const customerNotEligible = legacyAction(types.NEW_CUSTOMER, set('isNewCustomerNotEligibal'));

// Tabs, header and deep links

export const updateSelectedTabIndex = legacyAction(types.SELECTED_TAB_INDEX, set('tabIndex'));
export const showShopModal = legacyAction(types.SHOW_SHOP_MODAL, set('showShopModal'));
export const updateDisableBottomTabHighlight = legacyAction(
  types.UPDATE_BOTTOMTAB_STATE,
  set('disableBottomTabHighlight'),
);
export const enableLoginBellAnimation = legacyAction(types.LOGIN_BELL_ANIMATION, set('loginBellAnimation'));
export const enableBackgroundBellAnimation = legacyAction(
  types.BACKGROUND_BELL_ANIMATION,
  set('backgroundBellAnimation'),
);
export const setIsLoadingDeeplink = legacyAction(
  types.IS_LOADING_DEEPLINK,
  (loading?: boolean) => loading ?? false,
  set('isLoadingDeeplink'),
);
export const setAlreadyOpenedDeeplink = legacyAction(
  types.ALREADY_OPENED_DEEPLINK,
  (opened?: boolean) => opened ?? false,
  set('alreadyOpenedDeeplink'),
);

// What single screens keep

export const getIntialLoadDashboard = legacyAction(types.INITIAL_LOAD_DASHBOARD, set('intialLoad'));
export const updateFaqCacheData = legacyAction(types.FAQ_CACHE_DATA, set('faqCacheData'));
