import { Config } from '@/common/config/config';
import {
  GET_AUTOFILLED_PERSONAL_LABEL,
  GET_ORDER_DETAILS_CONTENT,
  POSTPAID,
} from '@/common/constants/contentTypes';
import { DE } from '@/common/constants/countries';
import type { RootState } from '@/common/store/stateAccess';
import type { ContractSwitchContent } from '@/components/order/ContractSwitchPopup';
import { selectConfigJs } from '@/content/configJs';
import type { UserDetails } from '@/gateway/store/oldState';
import type { CartData } from '@/state/cart/cartRecords';
import type { CheckoutTexts, FeeTexts } from '../checkoutTexts';

const NOBODY: UserDetails = {};
const NO_TEXTS: CheckoutTexts = {};

/** What the store knows that bears on an order. Each field stays the same until it has changed. */
export function selectOrderFacts(state: RootState) {
  const { oldReducer, apiUser, apiPurchase, apiMinor, aemPurchase, aemOffers } = state;
  const country = Config.countryCode ?? '';
  const contractPage = country === DE ? aemOffers.postpaidDetails.data : undefined;
  const texts: CheckoutTexts = aemPurchase.orderDetails.data?.[GET_ORDER_DETAILS_CONTENT] ?? NO_TEXTS;
  const contractTexts: FeeTexts | undefined = contractPage?.[POSTPAID];
  const contractSwitch: ContractSwitchContent | undefined =
    contractPage?.[GET_AUTOFILLED_PERSONAL_LABEL]?.contractSwitch;
  return {
    country,
    config: selectConfigJs(state),
    texts,
    contractTexts,
    contractSwitch,

    cart: apiPurchase.cart.data as CartData,
    simSwap: apiMinor.addSimSwapProduct.data,
    isESIMSelected: Boolean(oldReducer.eSIMConfigs?.isESIMSelected),
    /** The code that a link brought, or that was applied last. */
    keptCode: oldReducer.cartNew.coupon?.code,

    /** With the selected number, which needn't be the one that is bought for. */
    user: oldReducer.userDetails ?? NOBODY,
    contracts: apiUser.userPostpaidStatus.data?.contracts,
    /** Data of the number that was bought for last, and of the selected one. Each says whose they are. */
    dataOfOrder: apiUser.dashboardOfOrder,
    dataOfSelected: apiUser.dashboard,
    addresses: oldReducer.addresses,
    portIn: oldReducer.portIn,
    /** Where a free SIM goes. */
    delivery: oldReducer.tempAddressOrderNewSim,
  };
}

export type OrderFacts = ReturnType<typeof selectOrderFacts>;
