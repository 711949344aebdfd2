/*
 * Decides where a press on an order button leads and goes there. A press passes through
 * `byItsWay`, which has `wayToOrder` name a way for the current order and then runs the handler of
 * that name from `ways`. Handlers either send the customer elsewhere, to a pop-up or a page that
 * asks for more, or hand the order on to be submitted or paid. Payment from call credit stands
 * outside that table and has its own condition.
 */
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { checkCallCreditCondition } from '@/common/purchase/callCredit';
import { changePlanInstead } from '@/components/purchase/changePlanInstead';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { checkDuplicatePurchaseRequest } from '@/state/apiPurchase';
import { checkFreeSimNameAddressDetailsNotAvailable, isOf } from '@/state/cart/cartRules';
import { ask } from '@/state/requests/ask';
import { reportInboxStep } from '../checkoutEvents';
import { payerOf } from '../order/buyer';
import type { Order } from '../order/order';
import { hitPaymentsAPI, navigateToIncompleteScreen, procceedToPayment } from './openPayment';
import { goOn, type WayToPay } from './payOnce';
import { type Way, wayToOrder } from './ways';
import { onClickFreeSim, submitFreeOrder, submitRenewableBoltonOrder } from './withoutPayment';

/* What the presses of the order buttons do. The screen hands each to `payOnce`. */

export const showPaymentModal: WayToPay = (checkout, order) => {
  reportInboxStep(checkout, order);
  return procceedToPayment(checkout, order);
};

/** A check that fails blocks no payment. */
const checkForDuplicate: WayToPay = async (checkout, order) => {
  const { guestLogin, hasNumber, texts } = order;
  const msisdn = hasNumber ? payerOf(order).phone : guestLogin?.msisdn;
  // Nothing has been bought yet for a number that is still to come.
  if (!msisdn) return showPaymentModal(checkout, order);
  // A configured window of 0 is kept, as `??` falls back to 24 only where none is set.
  const answer = await ask(checkDuplicatePurchaseRequest, {
    msisdn,
    timeWindowHours: texts.duplicatePurchaseWarningModel?.timeWindowHours ?? 24,
  });
  // The customer may have left while the check ran; then neither the pop-up nor a payment may
  // follow.
  if (!answer || !checkout.navigation.isFocused()) return;
  // The check took time, so payment goes through `goOn`, which reads the order afresh. If the
  // total rose from 10 to 12 meanwhile, nothing is paid and the customer has to press again.
  if (answer.status === 'success' && answer.data?.duplicateFound) {
    checkout.tell({ type: 'popUpOpened', popUp: 'duplicate' });
  } else await goOn(checkout, order, showPaymentModal);
};

/** Says why, or leads to where the customer gets what they want. */
const refuse: WayToPay = ({ navigation, store }, { offers }) => {
  const contract = offers.find((line) => isOf(line, PlanType.POST_PAID));
  if (contract) changePlanInstead(navigation, contract);
  else store.dispatch(updateGlobalModal(true));
};

/**
 * The `Record` type makes the compiler demand a handler for each `Way`, so a new name in the union
 * has to be added here too.
 */
const ways: Record<Way, WayToPay> = {
  refusal: refuse,
  contractSwitch: ({ tell }) => tell({ type: 'popUpOpened', popUp: 'contractSwitch' }),
  buyerDetails: navigateToIncompleteScreen,
  deliveryDetails: ({ navigation }, { config }) =>
    moveTo(navigation, 'navigate', ScreenMap.FmvnoContactInformationPage, {
      screenIdentifier: ScreenIdentifierEnum.ORDER_DETAILS,
      pageUrl: config.fmvnoSimOrderCta?.personalDetailsCtaLink,
    }),
  freeSim: onClickFreeSim,
  freeBolton: submitFreeOrder,
  renewableBolton: submitRenewableBoltonOrder,
  duplicateCheck: checkForDuplicate,
  payment: showPaymentModal,
};

/**
 * Agreeing skips the contract pop-up and the duplicate check, but not what `wayToOrder` tests
 * earlier: an unfit order is still refused, and a free SIM without delivery details still asks for
 * them.
 */
const byItsWay =
  (hasAgreed: boolean): WayToPay =>
  (checkout, order) => {
    const lacksDelivery = checkFreeSimNameAddressDetailsNotAvailable();
    return ways[wayToOrder(order, { lacksDelivery, hasAgreed })](checkout, order);
  };

export const onPayButtonPress = byItsWay(false);
export const onPressAgree = byItsWay(true);

export const callCreditOf = ({ cart, dashboard, grandTotal, isPrepaid }: Order) =>
  checkCallCreditCondition(cart, dashboard, grandTotal, isPrepaid);

/**
 * One truthy condition is enough to rule call credit out.
 */
export const canPayFromCallCredit = (order: Order) => !Object.values(callCreditOf(order)).some(Boolean);

export const procceedToPaymentCallCredit: WayToPay = (checkout, order) =>
  canPayFromCallCredit(order)
    ? hitPaymentsAPI(checkout, order)
    : checkout.tell({ type: 'popUpOpened', popUp: 'callCredit' });
