import { ERROR_TYPES } from '@/common/enums/errors';
import { PlanType } from '@/common/enums/plans';
import { tellFailure } from '@/common/errors/toasts';
import { explainRefusal } from '@/components/purchase/explainRefusal';
import { addToBasket } from '@/state/cart/basket';
import {
  type CartPlan,
  generateFreeSimTopUpPlanObject,
  generateTopUpPlanObject,
} from '@/state/cart/cartPlans';
import type { Checkout } from '../checkoutModel';
import type { TopUpSelection } from '../lines/topUpChoices';
import { changeCart, syncCart } from './syncCart';

/* Another amount is another line, for the same number, which takes the place of the old one. */

const replaceTopUp = (checkout: Checkout, { phone, isMultiMsisdnPostpaid }: CartPlan, credit: CartPlan) =>
  changeCart(checkout, async () => {
    const line = { ...credit, phone, isMultiMsisdnPostpaid };
    const refusal = await addToBasket(line);
    if (refusal) {
      checkout.tell({ type: 'changeFailed' });
      explainRefusal(refusal, line, {
        other: ({ message }) => tellFailure({ message, code: ERROR_TYPES.CART_ERROR }),
      });
    }
    // The gateway may have added it all the same, and lost its reply.
    await syncCart(checkout);
  });

export const addTopupToCart = (checkout: Checkout, choice: TopUpSelection, line: CartPlan) =>
  replaceTopUp(
    checkout,
    line,
    generateTopUpPlanObject(choice.topUpValue, choice.autoTopUpFlag, choice.topUpCapValue),
  );

/** The credit that comes with a free SIM. Choosing its amount once more takes it off. */
export function startingCreditAfter(choice: TopUpSelection, line: CartPlan): CartPlan {
  const { topUpValue, autoTopUpFlag, topUpCapValue, deSelectData } = choice;
  const amount = Number(line.amount);
  const isSame =
    topUpValue === amount &&
    autoTopUpFlag === Boolean(line.recurring) &&
    (topUpCapValue ?? 0) === (line.topUpCap ?? 0);
  return isSame || deSelectData?.amount === amount
    ? generateFreeSimTopUpPlanObject(0, false, 0)
    : generateFreeSimTopUpPlanObject(topUpValue, autoTopUpFlag, topUpCapValue);
}

export const addStartingCredit = (checkout: Checkout, choice: TopUpSelection, line: CartPlan) =>
  replaceTopUp(checkout, line, startingCreditAfter(choice, line));

/** In the Netherlands each amount is an offer with an id. */
interface DutchCredit {
  id?: string | number;
  name: string;
  amount: string | number;
}

export const addNlTopupToCart = (checkout: Checkout, { id, name, amount }: DutchCredit, line: CartPlan) =>
  replaceTopUp(checkout, line, {
    id: String(id),
    sku: String(id),
    planName: `${PlanType.NL_Free_sim_Topup_Text} | ${name}`,
    price: amount,
    cost: amount,
    topUpCap: Number(amount),
    type: PlanType.PAY_AS_YOU_GO,
    offerType: PlanType.PAY_AS_YOU_GO,
    displayType: line.displayType,
  });
