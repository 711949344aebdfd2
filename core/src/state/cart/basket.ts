import type { EntryPoints } from '@/analytics/cartData';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { DESimSwapProductName } from '@/common/constants/requestValues';
import { FMVNO_FREE_SIM, PlanType } from '@/common/enums/plans';
import { formateSku } from '@/common/format/numbers';
import { removeHtmlTags } from '@/common/html/clean';
import {
  isPurchaseBlocked,
  PURCHASE_BLOCKED_LOSS_MAKING,
  showPurchaseBlockedModal,
} from '@/common/purchase/purchaseBlocked';
import { isPurchaseEligibilityCheckEnabled } from '@/common/remote/contentGates';
import { getCartId } from '@/common/storage/cart';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState } from '@/common/store/stateAccess';
import { customerHasNumber, noteCustomer } from '@/common/user/userState';
import type { AddProductInput, CartItem } from '@/gateway/graphql/documents/cart';
import { addSimSwapProductIdle } from '../apiMinor';
import {
  addToCartRequest,
  addToCartSuccess,
  fetchCartItemsFailure,
  fetchCartItemsRequest,
  removeCouponOnCartRequest,
  removeFromCartRequest,
} from '../apiPurchase';
import { getPurchaseEligibilityRequest } from '../apiUser';
import { ask } from '../requests/ask';
import { cartErrorMessage } from './cartErrorMessage';
import { type CartPlan, generateFreeSimPlanObject, isFreeSim } from './cartPlans';
import { type CartData, cartNow } from './cartRecords';
import { isOf } from './cartRules';
import { inTurn } from './cartTurns';
import { nameNumber } from './followLines';
import { choicesNow, keptChoices } from './lineChoices';
import { inputAgain, inputFor } from './productInput';
import { isDecided, type Refusal, refusalOf } from './refusal';
import {
  hasNewSim,
  linesForNewSim,
  linesReplacedBy,
  outdatedLines,
  type Purpose,
  withCompanions,
} from './replacedLines';

/*
 * The basket as customers mean it: a plan comes in, what it replaces goes, and where that fails, all is as before. The
 * gateway may hold lines that the app hasn't heard of: an answer was lost, or the app began anew for somebody without
 * a number, by which a cart is asked for. So whatever an addition brings to light is judged, too.
 */

export interface BasketOptions extends Purpose {
  xTraceJourneyId?: string;
  xTraceUrl?: string;
  simoPlanDataEntryPoints?: EntryPoints;
}

const selectedNumber = () => (customerHasNumber() ? getState().oldReducer.userDetails?.phone : undefined);
const decimal = (value: unknown) => Number(String(value ?? 0).replace(',', '.'));

// Whose basket it is

const SIGNED_OUT: Refusal = { kind: 'signedOut', message: '' };

/** Notes whose basket it is, and answers whether it still is. Each country has one of its own. */
function noteOwner() {
  const [isStillHere, country] = [noteCustomer(), Config.countryCode];
  return () => isStillHere() && Config.countryCode === country;
}

/** Whether the change that is under way may go on. Changes take turns, so there is one. */
let isStillTheirs = () => true;

/** Follows every request: what a change has left to do for somebody who has gone would befall the next one's basket. */
function stopIfGone() {
  if (!isStillTheirs()) throw SIGNED_OUT;
}

/** Runs a change in its turn, for whoever begins it now. It fails with `SIGNED_OUT` once they have gone. */
const change = <Result>(run: () => Promise<Result>, isTheirs = noteOwner()): Promise<Result> =>
  inTurn(async () => {
    isStillTheirs = isTheirs;
    stopIfGone();
    return run();
  });

// Taking out

const removeItem = ({ id }: Pick<CartItem, 'id'>, plan: CartPlan) =>
  new Promise<CartPlan>((end, fail) => {
    const input = {
      variables: { itemId: id },
      plan,
      onSuccessP: end,
      onFailureP: fail,
    };
    // Without a callback it ends only for somebody who has gone. After an answer this changes nothing.
    void ask(removeFromCartRequest, input).then(fail);
  }).finally(stopIfGone);

/** The line that shows what a caller means, who may hold an older copy of it. */
const lineOf = ({ id, itemId }: CartPlan) => {
  const { offerDetails } = cartNow();
  return (
    offerDetails.find((line) => itemId && line.itemId === itemId) ??
    offerDetails.find((line) => line.id === id)
  );
};

async function takeOut(line: CartPlan): Promise<CartPlan> {
  const item = cartNow().items.find(({ id }) => id === line.itemId);
  if (!item) throw new Error();
  LogsManager.getInstance().log([line], LogType.REMOVE_FROM_CART, {
    value: decimal(line.cost ?? line.amount),
  });
  return removeItem(item, line);
}

async function hasLeft(line: CartPlan): Promise<boolean> {
  try {
    await takeOut(line);
    return true;
  } catch {
    stopIfGone();
    return false;
  }
}

/** Left at the gateway, a replacement SIM would be ordered with whatever comes next. One that stays will show again. */
async function dropSimReplacement(): Promise<void> {
  const { addSimSwapProduct } = getState().apiMinor.addSimSwapProduct.data;
  const items = [...cartNow().items, ...(addSimSwapProduct?.items ?? [])];
  const item = items.find(({ product }) => product.name === DESimSwapProductName);
  if (item) {
    await removeItem(item, { id: item.product.sku }).catch(() => {
      stopIfGone();
      doubtBasket();
    });
  }
  dispatch(addSimSwapProductIdle());
}

/** Asks what the gateway holds. Without a number it tells when a voucher is taken off, even if there is none. */
async function refresh(): Promise<void> {
  const [cart_id, msisdn] = [await getCartId(), selectedNumber()];
  if (msisdn) await ask(fetchCartItemsRequest, { cart_id, msisdn });
  else await ask(removeCouponOnCartRequest, { variables: { cart_id: cart_id ?? '', msisdn: '' } });
  stopIfGone();
  const { status, data, ...failure } = getState().apiPurchase.cart;
  // Without a number the cart is asked for in a roundabout way. Where the gateway refuses that, what shows counts.
  if (!msisdn && status === 'failure' && isDecided(failure))
    dispatch(addToCartSuccess({ data: { ...data, isUnsure: false } }));
  const [outdated] = outdatedLines(cartNow());
  // Only this answer tells all of the cart. A line that can't leave stays in sight, and in the total.
  if (outdated && (await hasLeft(outdated))) await refresh();
}

/** Finds out what the gateway holds, as far as it answers, for whoever is there by then. */
export const askForCart = (): Promise<void> => change(refresh, () => true);

/** Nobody knows any more what is there: an order, for one, may have taken it along, and its reply was lost. */
export const doubtBasket = () => {
  dispatch(fetchCartItemsFailure());
};

/** Takes out a line, and what was chosen for it. Fails with the gateway's error, or without one. */
export const removeFromBasket = (plan: CartPlan): Promise<CartPlan> =>
  change(async () => {
    const line = lineOf(plan);
    if (!line) throw new Error();
    for (const each of withCompanions(line, cartNow())) await takeOut(each);
    return plan;
  });

/** Gives up the replacement SIM that was about to be ordered, if there is one. It never fails. */
export const removeSimReplacement = (): Promise<void> => change(dropSimReplacement).catch(() => {});

/**
 * A guest has said for which number they buy, or has logged in and means their own: what is for a new SIM leaves, all
 * else is for that number.
 */
export const buyForNumber = (phone?: string): Promise<void> =>
  change(async () => {
    for (const line of linesForNewSim(cartNow())) await hasLeft(line);
    if (phone) nameNumber(phone);
  }).catch(() => {});

// Putting in

function incompatible(): Refusal {
  const texts = getConfigJs().modals?.genericFailureReasonsFlow?.postpaidAndTopupNotAllowed;
  const text = [texts?.title, removeHtmlTags(texts?.description)].filter(Boolean).join(' ');
  return { kind: 'incompatible', message: text || cartErrorMessage.NOT_COMPATIBLE };
}

/** Sends an addition, and answers why the gateway refused it. */
const send = (productInput: AddProductInput, plan: CartPlan, options: BasketOptions = {}) =>
  new Promise<Refusal | undefined>((end) => {
    const { xTraceJourneyId, xTraceUrl, simoPlanDataEntryPoints } = options;
    const input = {
      variables: { productInput, ...(Config.countryCode !== NL && { xTraceJourneyId, xTraceUrl }) },
      plan,
      simoPlanDataEntryPoints,
      onAddProductSuccess: () => end(undefined),
      onAddProductFailure: end,
    };
    // Without a callback it ends only for somebody who has gone. After an answer this changes nothing.
    void ask(addToCartRequest, input).then(() => end(SIGNED_OUT));
  }).finally(stopIfGone);

/** The line that an addition has brought. The gateway may have a name of its own for it. */
function lineOfAdded({ product }: AddProductInput, before: CartData): CartItem | undefined {
  const added = cartNow().items.filter(
    (item) => item.product.sku === product.sku && !before.items.some(({ id }) => id === item.id),
  );
  return added.find((item) => item.product.name === product.name) ?? added[0];
}

/** Adds what the answer and the content don't say of a line: how it was sold, and for which number. */
function showAsSold({ id }: CartItem, plan: Partial<CartPlan>) {
  const { offerDetails, ...cart } = cartNow();
  const lines = offerDetails.map((line) =>
    line.itemId === id ? { ...line, ...plan, id: line.id, itemId: id } : line,
  );
  dispatch(addToCartSuccess({ data: { ...cart, offerDetails: lines } }));
}

/**
 * Takes out a line of which the gateway only says that it is there, where an earlier start of the app has kept its id.
 * The answer tells the rest of the cart, and the line is told whole once it is back.
 */
async function takeOutUnheard({ product }: AddProductInput): Promise<boolean> {
  const [id] = Object.entries(await keptChoices()).find(([, { sku }]) => sku === product.sku) ?? [];
  if (!id) return false;
  try {
    await removeItem({ id }, { id: product.sku });
    return true;
  } catch {
    stopIfGone();
    return false;
  }
}

/** The gateway says that a line is there, and nothing more: it shows as the customer meant it. */
function showUnheard({ product, recurring, topUpCap }: AddProductInput, plan: CartPlan) {
  const { items, offerDetails } = cartNow();
  const amount = { currency: Config.countryCurrency ?? '', value: decimal(plan.amount ?? plan.cost) };
  const price = { regularPrice: { amount } };
  const known = { ...product, price, discount: undefined, priceAfterDiscount: undefined };
  const item: CartItem = { id: '', quantity: 1, recurring, topUpCap, product: known };
  dispatch(addToCartSuccess({ data: { items: [...items, item], offerDetails: [...offerDetails, plan] } }));
}

/** Judges the lines that an addition has brought to light beside its own, as if they had been known before. */
async function judgeUnknown(plan: CartPlan, own: CartItem, before: CartData, purpose: Purpose) {
  const { items, offerDetails } = cartNow();
  const known = [own, ...before.items].map(({ id }) => id);
  const unknown = offerDetails.filter(({ itemId = '' }) => !known.includes(itemId));
  const replaced = linesReplacedBy(plan, { items, offerDetails: unknown }, purpose);
  for (const line of replaced ?? offerDetails.filter(({ itemId }) => itemId === own.id)) {
    if (!(await hasLeft(line))) doubtBasket();
  }
  return replaced ? undefined : incompatible();
}

/** Lines that leave for a plan. Should that be refused, what was chosen for a SIM comes back with it. */
const withChoices = (lines: CartPlan[]) => lines.map((line) => ({ ...line, kept: choicesNow(line) }));

/** Puts lines back that have left for a plan which didn't come. */
async function putBack(lines: CartPlan[], before: CartData) {
  for (const line of lines) {
    const item = before.items.find(({ id }) => id === line.itemId);
    const isThere = cartNow().items.some(({ id }) => id === line.itemId);
    if (item && !isThere) await send(inputAgain(item, line), { ...line, itemId: undefined });
  }
}

async function add(plan: CartPlan, options: BasketOptions, tries = 0): Promise<Refusal | undefined> {
  const before = cartNow();
  const replaced = linesReplacedBy(plan, before, options);
  if (!replaced) return incompatible();
  const leaving = withChoices(replaced);

  const orderFlow = options.isFreeSimOrder ? FMVNO_FREE_SIM.FREE_SIM_ORDER_FLOW : undefined;
  const input = inputFor(plan, options.isMigration ? FMVNO_FREE_SIM.FMVNO_FLOW : orderFlow);
  const exchange = async () => {
    for (const line of leaving) await takeOut(line);
    return send(input, { ...plan, id: formateSku(plan.id), itemId: undefined }, options);
  };
  const refusal = await exchange().catch((error) => refusalOf(error ?? {}));
  if (refusal?.kind === 'signedOut') return refusal;

  const isInSight = cartNow().items.some(({ product }) => product.sku === input.product.sku);
  const isUnheard = refusal?.kind === 'inBasket' && !isInSight;
  if (isUnheard || cartNow().isUnsure) await refresh();
  // As long as nobody knows what is there, nothing can be put right.
  if (cartNow().isUnsure) return refusal;
  if (isUnheard && (!tries || (tries === 1 && (await takeOutUnheard(input)))))
    return add(plan, options, tries + 1);

  const own = lineOfAdded(input, before);
  const { phone, isMultiMsisdnPostpaid } = plan;
  if (own) showAsSold(own, refusal ? plan : { phone, isMultiMsisdnPostpaid });
  if (own) return judgeUnknown(plan, own, before, options);
  if (isUnheard) showUnheard(input, plan);
  else if (refusal) await putBack(leaving, before);
  return refusal;
}

/**
 * Adds a plan for a new SIM together with the SIM, unless that is there: alone it would be for a number that the customer
 * has. Both come, or neither.
 */
async function addWithSim(plan: CartPlan, options: BasketOptions): Promise<Refusal | undefined> {
  const before = cartNow();
  const leaving = withChoices(before.offerDetails);
  const simRefusal = await add(generateFreeSimPlanObject(FMVNO_FREE_SIM.FREE_SIM), options);
  if (simRefusal && simRefusal.kind !== 'inBasket') return simRefusal;
  const refusal = await add(plan, options);
  const isOnItsWay = !refusal || ['inBasket', 'signedOut'].includes(refusal.kind) || cartNow().isUnsure;
  const sim = isOnItsWay ? undefined : cartNow().offerDetails.find(isFreeSim);
  if (sim && (await hasLeft(sim))) await putBack(leaving, before);
  return refusal;
}

/** Why nothing may be bought for a number, if so. Pages have asked for the selected one; of another it is asked here. */
async function barOf(phone: string | undefined): Promise<Refusal | undefined> {
  const isSelected = !phone || phone === selectedNumber();
  if (isSelected ? !isPurchaseBlocked() : !isPurchaseEligibilityCheckEnabled()) return undefined;
  const { data } = isSelected
    ? getState().apiUser.purchaseEligibility
    : ((await ask(getPurchaseEligibilityRequest, { msisdn: phone })) ?? {});
  const isBarred = data?.eligible === false;
  return isBarred ? { kind: 'blocked', message: PURCHASE_BLOCKED_LOSS_MAKING, code: data.reason } : undefined;
}

/**
 * Puts a plan into the basket, for the number that is selected where it names none. Answers why it isn't there, or
 * nothing when it is.
 */
export async function addToBasket(plan: CartPlan, options: BasketOptions = {}): Promise<Refusal | undefined> {
  const isForNewSim = options.isFreeSimOrder || options.isMigration;
  const phone = plan.phone ?? (isForNewSim ? undefined : selectedNumber());
  return change(async (): Promise<Refusal | undefined> => {
    const bar = await barOf(isForNewSim ? undefined : phone);
    if (bar) {
      showPurchaseBlockedModal();
      return bar;
    }
    await dropSimReplacement();
    if (cartNow().isUnsure) await refresh();
    if (cartNow().isUnsure)
      return { kind: 'noAnswer', message: '', failure: getState().apiPurchase.cart.kind };
    const lacksSim = options.isFreeSimOrder && isOf(plan, PlanType.PRE_PAID) && !hasNewSim(cartNow());
    return (lacksSim ? addWithSim : add)({ ...plan, phone }, options);
  }).catch((error) => {
    if (error === SIGNED_OUT) return SIGNED_OUT;
    throw error;
  });
}
