import type { EntryPoints } from '@/analytics/cartData';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import { DESimSwapProductName } from '@/common/constants/requestValues';
import { FMVNO_FREE_SIM, PlanIds, PlanType } from '@/common/enums/plans';
import { removeHtmlTags } from '@/common/html/clean';
import {
  isPurchaseBlocked,
  PURCHASE_BLOCKED_LOSS_MAKING,
  showPurchaseBlockedModal,
} from '@/common/purchase/purchaseBlocked';
import { getCartId } from '@/common/storage/cart';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { isUserLoggedIn } from '@/common/user/userState';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import { addSimSwapProductIdle } from '../apiMinor';
import {
  addToCartRequest,
  clearCart,
  evaluateCouponOnCartRequest,
  fetchCartItemsRequest,
  removeCouponOnCartRequest,
  removeFromCartRequest,
} from '../apiPurchase';
import { cartErrorMessage } from './cartErrorMessage';
import type { CartPlan } from './cartPlans';
import { planCompatibilityCheck, plansInCart } from './cartRules';
import { inTurn, untilAnswered } from './cartTurns';

export { cartErrorMessage };

interface AddOptions {
  xTraceJourneyId?: string;
  xTraceUrl?: string;
  simoPlanDataEntryPoints?: EntryPoints;
}

type OnAdded = (plan: CartPlan) => void;
type OnRefused = (message?: string, code?: Dynamic, queueAfter?: Dynamic) => void;

/** Of these the cart holds one at a time. */
const singleTypes: unknown[] = [
  PlanType.TOP_UP,
  PlanType.FREE_SIM_TOP_UP,
  PlanType.PRE_PAID,
  PlanType.ADD_ON,
  PlanType.BOLT_ON,
  PlanType.POST_PAID,
  PlanType.PAY_AS_YOU_GO,
];

/** What gives way to a new contract, in this order. */
const replacedByContract = [
  PlanType.FREE_SIM_TOP_UP,
  PlanType.PRE_PAID,
  PlanType.SIM_ONLY,
  PlanType.FREE_SIM,
];

const digitsOf = (id = '') => id.replace(/\D/g, '');
const decimal = (value: unknown) => Number(String(value ?? 0).replace(',', '.'));

const lineOf = (offerType?: string) => plansInCart().find((plan) => plan.offerType === offerType);
const freeSimLine = () => plansInCart().find(({ id }) => id === PlanIds.FREESIM_PLANID);

const itemsInCart = (): CartItem[] => getState().apiPurchase.cart.data.items ?? [];

/** The top-up of a free SIM has its amount for a product id, so it is found by name. */
function itemOf({ id, offerType, planName }: CartPlan): CartItem | undefined {
  const items = itemsInCart();
  const byId = items.find(({ product }) => product.sku === id);
  if (byId || offerType !== PlanType.FREE_SIM_TOP_UP) return byId;
  return items.find(
    ({ product: { name } }) => name === PlanType.FREE_TOPUP_NAME || (planName && name.includes(planName)),
  );
}

const removeItem = ({ id }: CartItem, plan: CartPlan) =>
  new Promise<CartPlan>((end, fail) => {
    const onFailureP = (message?: string) => fail(new Error(message));
    const request = removeFromCartRequest({ variables: { itemId: id }, plan, onSuccessP: end, onFailureP });
    // An answer has decided by then.
    void untilAnswered(request).then(() => onFailureP());
  });

async function removeLine(plan: CartPlan): Promise<CartPlan> {
  const item = itemOf(plan);
  if (!item) throw new Error();
  const value = decimal(plan.cost ?? plan.amount);
  LogsManager.getInstance().log([plan], LogType.REMOVE_FROM_CART, { value });
  return removeItem(item, plan);
}

/** A replacement SIM has no plan among the lines. Left at the gateway, it would be ordered unseen. */
async function dropSimReplacement(): Promise<void> {
  const { addSimSwapProduct, selectedSimType } = getState().apiMinor.addSimSwapProduct.data;
  if (!addSimSwapProduct && !selectedSimType) return;
  const items = [...(addSimSwapProduct?.items ?? []), ...itemsInCart()];
  const item = items.find(({ product }) => product.name === DESimSwapProductName);
  if (item) await removeItem(item, { id: item.product.sku }).catch(() => {});
  dispatch(addSimSwapProductIdle());
}

/** Takes a line out, where there is one. The next step may only follow when it has gone. */
const clear = async (line: CartPlan | undefined) => {
  if (line) await removeLine(line);
};

/** Takes out what the new plan replaces. Tells whether the cart holds another of its kind. */
async function makeRoom(plan: CartPlan, replacesType: boolean, isFreeSimOrder: boolean): Promise<boolean> {
  // The order of a free SIM is cleared for anything but a plan. A second plan would be paid for the same SIM.
  const isSingle = isFreeSimOrder
    ? plan.offerType === PlanType.PRE_PAID
    : singleTypes.includes(plan.offerType) || replacesType;
  const sameType = isSingle ? lineOf(plan.offerType) : undefined;
  if (!plan.boltonSetting?.renewablePurchaseAllowed) await clear(sameType);
  await clear(
    plansInCart().find(({ offerType, cost }) => offerType === PlanType.BOLT_ON && `${cost}` === '0'),
  );
  if (plan.offerType === PlanType.PRE_PAID) await clear(lineOf(PlanType.POST_PAID));
  if (plan.offerType === PlanType.POST_PAID) {
    for (const type of replacedByContract) await clear(lineOf(type));
  }
  return sameType !== undefined;
}

/** A free SIM stays only while its credit changes, or its own order adds a plan; that order holds nothing else. */
async function keepFreeSimApart({ offerType }: CartPlan, isFreeSimOrder: boolean) {
  if (offerType === (isFreeSimOrder ? PlanType.PRE_PAID : PlanType.FREE_SIM_TOP_UP)) return;
  await clear(freeSimLine());
  if (!isFreeSimOrder) return;
  for (const line of plansInCart()) await clear(line);
}

function incompatibleText(): string {
  const texts = getConfigJs().modals?.genericFailureReasonsFlow?.postpaidAndTopupNotAllowed;
  const text = [texts?.title, removeHtmlTags(texts?.description)].filter(Boolean).join(' ');
  return text || cartErrorMessage.NOT_COMPATIBLE;
}

const isPayAsYouGo = (id = '') => /payg|tuvoraone/.test(id.replace(/[^a-z]/gi, '').toLowerCase());

function inputForNL({ id, planName = '', topUpCap, phone, isMultiMsisdnPostpaid }: CartPlan) {
  const name = isPayAsYouGo(id) ? `${PlanType.NL_Free_sim_Topup_Text}|${planName}` : planName;
  return {
    product: { sku: id ?? '', name },
    channel: 'App',
    country: NL,
    topUpCap: topUpCap ? Number(topUpCap) : undefined,
    ...(isMultiMsisdnPostpaid && { msisdn: phone }),
  };
}

const renewingTypes = [PlanType.SIM_ONLY, PlanType.PRE_PAID].map((type) => type.toLowerCase());

function inputElsewhere(plan: CartPlan, flow: string | undefined) {
  const isTopUp = plan.offerType === PlanType.TOP_UP;
  const renews = renewingTypes.includes(plan.offerType?.toLowerCase() ?? '');
  return {
    msisdn: plan.phone || undefined,
    product: {
      // A top-up of a free SIM is known by its amount.
      sku:
        plan.id === PlanIds.FREESIMTOPUP_PLANID
          ? String(plan.cost || 0).replace(',', '.')
          : digitsOf(plan.id),
      name: (isTopUp ? plan.description : plan.planName) ?? '',
      ...(flow && { flow }),
    },
    channel: 'App',
    country: Config.countryCode,
    recurring: renews || Boolean(plan.recurring),
    topUpCap: plan.topUpCap || undefined,
  };
}

/** The one way in which screens change the cart at the gateway. What it holds is in `apiPurchase.cart`. */
export const CartActions = {
  /** Puts a plan into the cart, after what it replaces has gone. Ends when the request is on its way. */
  async addProductToCart(
    plan: CartPlan,
    onSuccess?: OnAdded,
    onFailure?: OnRefused,
    replaceSameType = false,
    _screenName?: string,
    isFmvnoFlow = false,
    isFreeSimOrderFlow = false,
    { simoPlanDataEntryPoints, ...trace }: AddOptions = {},
  ): Promise<void> {
    if (isPurchaseBlocked()) {
      showPurchaseBlockedModal();
      onFailure?.(PURCHASE_BLOCKED_LOSS_MAKING, getState().apiUser.purchaseEligibility.data?.reason);
      return;
    }
    const orderFlow = isFreeSimOrderFlow ? FMVNO_FREE_SIM.FREE_SIM_ORDER_FLOW : undefined;
    const flow = isFmvnoFlow ? FMVNO_FREE_SIM.FMVNO_FLOW : orderFlow;
    const wasLoggedIn = isUserLoggedIn();

    const add = async (onSent: () => void) => {
      await dropSimReplacement();
      const hasSameType = await makeRoom(plan, replaceSameType, isFreeSimOrderFlow);
      const isFreeSim = plan.id === PlanIds.FREESIM_PLANID;
      if (!hasSameType && !isFreeSim && !planCompatibilityCheck(plan.offerType)) {
        throw new Error(incompatibleText());
      }
      await keepFreeSimApart(plan, isFreeSimOrderFlow);
      // What waited for its turn is not for whoever has the phone next.
      if (wasLoggedIn && !isUserLoggedIn()) throw new Error();
      const answer = untilAnswered(
        addToCartRequest({
          variables:
            Config.countryCode === NL
              ? { productInput: inputForNL(plan) }
              : { productInput: inputElsewhere(plan, flow), ...trace },
          plan: { ...plan, id: digitsOf(plan.id) },
          simoPlanDataEntryPoints,
          onAddProductSuccess: onSuccess,
          onAddProductFailure: onFailure,
        }),
      );
      onSent();
      await answer;
    };
    try {
      await new Promise<void>((onSent, fail) => inTurn(() => add(onSent)).catch(fail));
    } catch (error) {
      onFailure?.((error as Error).message);
    }
  },

  /** Ends with the plan when its line has gone. Fails with the gateway's message, or without one. */
  removeProduct: (plan: CartPlan): Promise<CartPlan> => inTurn(() => removeLine(plan)),

  /** Gives up the replacement SIM that was about to be ordered, if there is one. It never fails. */
  removeSimReplacement: (): Promise<void> => inTurn(dropSimReplacement),

  /** Empties the cart that the app shows; the gateway keeps its own. */
  clearCart: () => {
    dispatch(clearCart());
  },

  async fetchCartItems(msisdn: string | undefined): Promise<void> {
    if (!isUserLoggedIn() || !msisdn || msisdn === NO_NUMBER) return;
    dispatch(fetchCartItemsRequest({ cart_id: await getCartId(), msisdn }));
  },

  applyCouponToCart(
    couponCode: string,
    onAddCouponSuccess?: (couponCode: string, result: Dynamic) => void,
    onAddCouponFailure?: (message?: string) => void,
  ): void {
    const evaluateVoucherCouponInput = {
      channel: 'App',
      country: Config.countryCode ?? '',
      couponCode,
      service: 'Mobile',
    };
    dispatch(
      evaluateCouponOnCartRequest({
        variables: { evaluateVoucherCouponInput },
        couponCode,
        onAddCouponSuccess,
        onAddCouponFailure,
      }),
    );
  },

  async removeCouponToCart(
    msisdn: string,
    removeCouponSuccess?: () => void,
    removeCouponFailure?: (message?: string) => void,
  ): Promise<void> {
    // A cart that was filled on another phone has left no id on this one.
    const shown = getState().apiPurchase.cart.data;
    const variables = { cart_id: (await getCartId()) ?? shown.cartId ?? shown.cartData?.id ?? '', msisdn };
    dispatch(removeCouponOnCartRequest({ variables, removeCouponSuccess, removeCouponFailure }));
  },
};
