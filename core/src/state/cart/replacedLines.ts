import { FMVNO_FREE_SIM, PlanType } from '@/common/enums/plans';
import { getState } from '@/common/store/stateAccess';
import { customerHasNumber, isUserLoggedIn } from '@/common/user/userState';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import { type CartPlan, isFreeSim, isReplacementSim } from './cartPlans';
import type { CartData } from './cartRecords';
import { isOf, planCompatibilityCheck } from './cartRules';
import { numberAtHome } from './lineChoices';

/* What a new plan takes the place of. */

/** What an offer is bought for, beside what it is. */
export interface Purpose {
  /** For a further SIM, whose order holds nothing else. */
  isFreeSimOrder?: boolean;
  /** For the SIM of a number that moves over to us. */
  isMigration?: boolean;
  /** In place of another of its kind, though the cart may hold several. */
  replacesKind?: boolean;
}

type Cart = Pick<CartData, 'offerDetails' | 'items'>;

const { PRE_PAID, POST_PAID, TOP_UP, ADD_ON, BOLT_ON, PAY_AS_YOU_GO } = PlanType;
const { SIM_ONLY, FREE_SIM, FREE_SIM_TOP_UP, NL_TopUp_tuvoraone } = PlanType;

/** Of these the cart holds one at a time. */
const singles = [TOP_UP, FREE_SIM_TOP_UP, PRE_PAID, ADD_ON, BOLT_ON, POST_PAID, PAY_AS_YOU_GO];

const isFreeAddOn = (plan: CartPlan) => isOf(plan, BOLT_ON) && `${plan.cost}` === '0';
const isLike = (plan: CartPlan, line: CartPlan) => isOf(line, plan.offerType ?? '');

/** A second plan for one free SIM would be paid for nothing. */
const isSingle = (plan: CartPlan, { isFreeSimOrder, replacesKind }: Purpose) =>
  isFreeSimOrder ? isOf(plan, PRE_PAID) : isOf(plan, ...singles) || replacesKind;

/** Whether a plan takes the place of a line. A number may have several add-ons that renew themselves. */
const succeeds = (plan: CartPlan, line: CartPlan, purpose: Purpose = {}) =>
  isSingle(plan, purpose) && isLike(plan, line) && !plan.boltonSetting?.renewablePurchaseAllowed;

/** Whether a plan is credit for a number that there is. That which begins on a new SIM is of another kind. */
const isTopUp = (plan: CartPlan) => isOf(plan, TOP_UP) || plan.displayType === NL_TopUp_tuvoraone;
const isGuestTopUp = (plan: CartPlan) => !isUserLoggedIn() && isTopUp(plan);

/** When a line gives way to a plan. */
const rules: ((line: CartPlan, plan: CartPlan, purpose: Purpose) => boolean | undefined)[] = [
  (line, plan, purpose) => succeeds(plan, line, purpose),
  // A free add-on is ordered alone.
  (line, plan) => isFreeAddOn(line) || isFreeAddOn(plan),
  // It was given up: whoever wants it comes back to the form that ordered it.
  (line) => isReplacementSim(line),
  (line, plan) => isOf(plan, PRE_PAID) && isOf(line, POST_PAID),
  (line, plan) => isOf(plan, POST_PAID) && isOf(line, FREE_SIM_TOP_UP, PRE_PAID, SIM_ONLY, FREE_SIM),
  (line, plan) => isOf(plan, FREE_SIM, FREE_SIM_TOP_UP) && isGuestTopUp(line),
];

/** Whether a line is the SIM of a further number. That of one that moves over to us is bought by itself. */
const isNewSim = (line: CartPlan, items: CartItem[]) =>
  isFreeSim(line) &&
  !items.some(({ id, product }) => id === line.itemId && product.flow === FMVNO_FREE_SIM.FMVNO_FLOW);

/** Whether the cart holds the SIM of a further number, for which a plan can be bought. */
export const hasNewSim = ({ offerDetails, items }: Cart) =>
  offerDetails.some((line) => isNewSim(line, items));

/** Whoever has no number yet keeps the plan: it is for the next SIM. */
const isOfNoUseWithoutSim = (line: CartPlan) =>
  isOf(line, FREE_SIM_TOP_UP) || (isOf(line, PRE_PAID) && customerHasNumber());

/** A line, and what was chosen for it and leaves with it. */
export const withCompanions = (line: CartPlan, { offerDetails, items }: Cart): CartPlan[] =>
  isNewSim(line, items) ? [line, ...offerDetails.filter(isOfNoUseWithoutSim)] : [line];

/** What a guest has chosen for a new SIM, while the cart holds credit for a number that there is. */
export const linesForNewSim = ({ offerDetails: lines }: Cart): CartPlan[] =>
  lines.some(isFreeSim) && lines.some(isTopUp) ? lines.filter((line) => !isTopUp(line)) : [];

/**
 * The lines that leave the cart for a plan; nothing when it may not join those that would stay. Beside a number that the
 * customer has, a free SIM stays only while its credit changes, or its own order adds a plan. A first SIM stays: what
 * comes later is for it, too, unless a guest tops up another number.
 */
export function linesReplacedBy(plan: CartPlan, cart: Cart, purpose: Purpose): CartPlan[] | undefined {
  const { offerDetails: lines } = cart;
  // The SIM, and what is for it, leave once another number has been named.
  if (isGuestTopUp(plan) && lines.some(isFreeSim)) return lines.filter((line) => succeeds(plan, line));
  const replaced = lines.filter((line) => rules.some((givesWay) => givesWay(line, plan, purpose)));
  const staying = lines.filter((line) => !replaced.includes(line));
  const takesPlace = isSingle(plan, purpose) && lines.some((line) => isLike(plan, line));
  const mayJoin = takesPlace || isFreeSim(plan) || planCompatibilityCheck(plan.offerType, staying);
  if (!mayJoin) return undefined;

  if (isOf(plan, purpose.isFreeSimOrder ? PRE_PAID : FREE_SIM_TOP_UP)) return replaced;
  if (!isFreeSim(plan) && !customerHasNumber()) return replaced;
  if (purpose.isFreeSimOrder) return lines;
  const sim = staying.find(isFreeSim);
  if (!sim) return replaced;
  const keepsPlan = isFreeSim(plan) && !purpose.isMigration;
  const leaving = keepsPlan ? [sim] : withCompanions(sim, { ...cart, offerDetails: staying });
  return [...replaced, ...leaving];
}

/** Whether the number of a line has left the account. Another one would get what is for it. */
function hasLostNumber(line: CartPlan, items: CartItem[]): boolean {
  const state = getState();
  // One that was linked on another phone may be selected before the account's record knows it.
  if (!line.phone || line.phone === state.oldReducer.userDetails?.phone) return false;
  return !isNewSim(line, items) && !numberAtHome(state, line.phone);
}

/**
 * The lines whose number has gone, and those that a later one of their kind, for the same number, has taken the place
 * of. Some are left over: nobody knew of them when the other came, or their removal failed. Whoever has no number buys
 * for one SIM.
 */
export function outdatedLines({ offerDetails, items }: Cart): CartPlan[] {
  const lines = items.flatMap(({ id }) => offerDetails.find(({ itemId }) => itemId === id) ?? []);
  const isForOneSim = !customerHasNumber();
  const isReplaced = (line: CartPlan, place: number) =>
    lines
      .slice(place + 1)
      .some((later) => succeeds(later, line) && (isForOneSim || (line.phone && line.phone === later.phone)));
  return lines.filter((line, place) => hasLostNumber(line, items) || isReplaced(line, place));
}
