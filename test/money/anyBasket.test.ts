import { cartOf, toCart } from '@sandbox/core/carts';
import type { Fault } from '@sandbox/core/faults';
import { giveFault, resetPhone, signInAs, world } from '@test/phone';
import { createAppStore } from '@test/store';
import { Config } from '@/common/config/config';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { removeLine } from '@/screens/checkout/basket/removal';
import { setRenewal } from '@/screens/checkout/basket/renewal';
import { syncCart } from '@/screens/checkout/basket/syncCart';
import { addTopupToCart } from '@/screens/checkout/basket/topUps';
import { onRemoveVoucher, onVoucherApplied } from '@/screens/checkout/basket/voucherEntry';
import { type Checkout, createCheckoutModel, orderOf } from '@/screens/checkout/checkoutModel';
import type { Order } from '@/screens/checkout/order/order';
import { payOnce } from '@/screens/checkout/paying/payOnce';
import { addToBasket } from '@/state/cart/basket';
import { CartActions } from '@/state/cart/CartActions';
import { type CartPlan, generateFreeSimPlanObject, generateTopUpPlanObject } from '@/state/cart/cartPlans';
import { forgetCartTurns } from '@/state/cart/cartTurns';
import { customer } from '@/state/user/customer';

/* Whatever was done before, and whatever went wrong: a payment is for what the gateway holds, and the buyer sees it. */

const BASKETS = 20;
const STEPS = 12;

/** Chance that comes out the same in every run. */
function chance(seed: number) {
  let state = seed;
  const below = (limit: number) => {
    state = (state * 1664525 + 1013904223) % 2 ** 32;
    return Math.floor((state / 2 ** 32) * limit);
  };
  return { below, pick: <One>(list: readonly One[]) => list[below(list.length)] as One };
}

const requests = [
  'addProduct',
  'removeProduct',
  'evaluateVoucherCoupon',
  'removeVoucher',
  'setProductAsRecurring',
  'getCart',
];
const troubles: Omit<Fault, 'match'>[] = [
  { kind: 'lost' },
  { kind: 'lost', isDone: true },
  { kind: 'error', status: 500 },
  { kind: 'error', status: 400, message: 'Not now.', code: 'NOT_NOW' },
  { kind: 'broken' },
  { kind: 'null' },
];

/** What is sold: lines with what they cost now and later, a card for each, and the voucher. */
const shownOf = ({ items, offers, grandTotal }: Order, { voucher }: ReturnType<Checkout['state']>) => ({
  lines: items.map(({ id, product, recurring }) => [id, product.sku, Boolean(recurring)]),
  cards: offers.map(({ itemId }) => itemId).sort(),
  total: grandTotal,
  voucher: voucher?.code,
});

const basketOf = (name: string) => cartOf(world(), world().customerByEmail(`${name}@tuvora.example`), 'GB');

function heldBy(name: string) {
  const { items, cartPrice, couponCode } = toCart(basketOf(name));
  return {
    lines: items.map(({ id, product, recurring }) => [id, product.sku, recurring]),
    cards: items.map(({ id }) => id).sort(),
    total: cartPrice,
    voucher: couponCode ?? undefined,
  };
}

/** Starts the app, as far as the basket needs it, and opens a checkout. */
async function start(name: string, numbers: string[]): Promise<Checkout> {
  forgetCartTurns();
  const store = createAppStore();
  if (name !== 'guest') customer.signedIn({ email: name, msisdn: numbers.length ? numbers : null });
  await CartActions.fetchCartItems(numbers[0]);
  const navigation = { isFocused: () => true } as Checkout['navigation'];
  const route = {};
  return { ...createCheckoutModel(orderOf({ store, route })), store, route, navigation };
}

async function shopAndPay(name: string, numbers: string[], seed: number) {
  const { below, pick } = chance(seed);
  const diary: unknown[] = [name, seed];
  resetPhone();
  if (name !== 'guest') await signInAs(name);
  Config.countryCode = 'GB';
  const offers = (await fetchAllOfferDetails('110005', '110015', '110030', '115003')) as CartPlan[];
  let checkout = await start(name, numbers);

  let payments = 0;
  const pay = () =>
    payOnce(checkout, (_, order) => {
      payments += 1;
      expect({ diary, ...shownOf(order, checkout.state()) }).toEqual({ diary, ...heldBy(name) });
    });
  const lines = () => orderOf(checkout).offers;
  const inShop: Record<string, () => unknown> = {
    plan: () => addToBasket({ ...pick(offers), phone: numbers.length ? pick(numbers) : undefined }),
    topUp: () => addToBasket(generateTopUpPlanObject(pick([5, 10]), pick([true, false]), 0)),
    freeSim: () => addToBasket(generateFreeSimPlanObject('Free SIM'), { isFreeSimOrder: true }),
    newSim: () => addToBasket(pick(offers.slice(0, 3)), { isFreeSimOrder: true }),
    async restart() {
      checkout = await start(name, numbers);
    },
  };
  const inCheckout: Record<string, () => unknown> = {
    remove: () => removeLine(checkout, pick(lines())),
    amount: () =>
      addTopupToCart(checkout, { topUpValue: pick([5, 10, 20]), autoTopUpFlag: false }, pick(lines())),
    renewal: () => setRenewal(checkout, pick(orderOf(checkout).items), pick([true, false])),
    voucher: () =>
      checkout.state().voucher
        ? onRemoveVoucher(checkout)
        : onVoucherApplied(checkout, pick(['SAVE10', 'MINUS2', 'NONSENSE'])),
    pay,
  };
  const open = () => checkout.inTurn(() => syncCart(checkout));

  for (let step = 0; step < STEPS; step += 1) {
    if (below(2)) {
      const fault = { match: pick(requests), times: 1 + below(2), ...pick(troubles) };
      diary.push(fault);
      await giveFault(fault);
    }
    const isShopping = below(2) || !lines().length;
    const [what, act] = pick(Object.entries(isShopping ? inShop : inCheckout));
    diary.push(what);
    await act();
    if (isShopping) await open();
  }

  await fetch('http://localhost:4400/sandbox/faults', { method: 'DELETE' });
  await open();
  payments = 0;
  await pay();
  const { lines: held } = basketOf(name);
  const plans = held.filter(({ offer }) => offer?.type === 'BUNDLE');
  const isPaid = payments === Math.min(held.length, 1);
  expect({ diary, isPaid, plans: plans.length }).toEqual({ diary, isPaid: true, plans: plans.length && 1 });
}

test.each([
  ['emma', ['447700900101', '447700900102']],
  ['noah', []],
  ['guest', []],
])('%s pays for what is in the basket, and sees it', async (name, numbers) => {
  for (let seed = 1; seed <= BASKETS; seed += 1) await shopAndPay(name, numbers, seed);
});
