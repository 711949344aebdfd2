import type { AddProductInput, Cart, CartItem } from '@/gateway/graphql/documents/cart';
import {
  ACTIVATION_FEE,
  boltonSettingOf,
  type CatalogueOffer,
  currencyOf,
  FREE_ADD_ON_ID,
  offerById,
  topUpAmounts,
} from './catalogue';
import { type Charge, discountName, totalOf } from './charges';
import { type Country, type Customer, type Language, languageOf } from './customers';
import { GatewayError } from './feature';
import {
  EXTRA,
  type HeldOffer,
  has,
  type Line,
  lineOf,
  MOST_NUMBERS,
  newExtra,
  startAddOn,
  startOffer,
} from './lines';
import { cents, reducedBy } from './money';
import { CREDIT, CREDIT_NAME, REPLACEMENT_NAME, SIM_ALONE, SIM_NAME } from './orderNames';
import { selectedLine } from './selectedNumber';
import { orderReplacement } from './simOrders';
import { type Texts, textIn } from './texts';
import { newOrder, type PlacedOrder, walletOf } from './wallet';
import type { World } from './world';

/** Products that the app makes itself; the gateway knows them by these numbers and names. */
const FREE_SIM = '99999999';
const REPLACEMENT_SIM = 'SIM Replacement';
const CREDIT_NAMES = ['topup', 'topupyourcredit'];

interface CartLine {
  id: string;
  product: AddProductInput['product'] & { simSwapReason?: string };
  /** In major units. */
  price: number;
  offer?: CatalogueOffer;
  msisdn?: string;
  /** Though the customer has one. */
  isForNewNumber?: boolean;
  recurring: boolean;
  topUpCap: number | null;
}

export interface Voucher {
  code: string;
  promotionId: string;
  name: string;
  description: string;
  /** Per cent off, or an amount off each product, in major units. */
  percent?: number;
  amount?: number;
  months: number;
  /** Whether the activation fee of a contract is cut by the same per cent. */
  cutsFee?: boolean;
}

/** Codes that work. The content's list of promotions tells of the same ones. */
export const vouchers: Voucher[] = [
  {
    code: 'SAVE10',
    promotionId: 'voucher-save-10',
    name: '10% off',
    description: '10% off your order',
    percent: 10,
    months: 1,
  },
  {
    code: 'HALF6',
    promotionId: 'voucher-half-6',
    name: 'Half price for 6 months',
    description: '50% off for the first 6 months',
    percent: 50,
    months: 6,
    cutsFee: true,
  },
  {
    code: 'MINUS2',
    promotionId: 'voucher-minus-2',
    name: '2 off',
    description: '2 off every product',
    amount: 2,
    months: 1,
  },
];

interface CartState {
  id: string;
  country: Country;
  lines: CartLine[];
  voucher?: Voucher;
  /** None while it is a guest's. */
  customer?: Customer;
  /** What its contract costs once at the start, where that isn't the usual fee. */
  startFee?: number;
}

const voucherName = ({ code }: Voucher): Texts => [
  `Voucher ${code}`,
  `Gutschein ${code}`,
  `Vouchercode ${code}`,
  `Code promo ${code}`,
  `Rabatkode ${code}`,
];

/** The cart of a customer, or of a guest. A guest who signs in keeps what was in the cart, in the country that sells it. */
export function cartOf(world: World, customer: Customer | undefined, country: Country): CartState {
  const carts = world.part('carts', () => new Map<string, CartState>());
  const owner = customer?.crmId ?? 'guest';
  const guests = carts.get('guest');
  if (customer && guests?.lines.length && guests.country === country) {
    carts.delete('guest');
    carts.set(owner, guests);
    return Object.assign(guests, { customer });
  }
  const known = carts.get(owner);
  if (known?.country === country) return known;
  const cart: CartState = { id: world.nextId('cart'), country, lines: [], customer };
  carts.set(owner, cart);
  return cart;
}

const letters = (text: string) => text.replace(/[^a-z]/gi, '').toLowerCase();

function priceOf(
  { sku, name }: AddProductInput['product'],
  offer: CatalogueOffer | undefined,
  country: Country,
): number {
  if (offer) return offer.cost / 100;
  if (sku === FREE_SIM || name === REPLACEMENT_SIM) return 0;
  // Credit is sold by its amount: "Top-up 10" has the product number "10".
  if (CREDIT_NAMES.includes(letters(name)) && Number(sku) >= 0) return Number(sku);
  // That of a free SIM bears the content's name for it, in any language.
  if ([0, ...topUpAmounts[country]].map(String).includes(sku)) return Number(sku);
  throw new GatewayError('This product is not available.', { code: 'PRODUCT_NOT_FOUND' });
}

/** The number that a product is for. Without one of its own, it is for the selected one. */
const lineFor = (world: World, { customer }: CartState, msisdn: string | undefined) =>
  lineOf(world, msisdn) ?? selectedLine(world, customer);

type WithProduct = Pick<CartLine, 'product'>;

/** The SIM of a number that moves to our own network. */
export const isMigrationSim = ({ product }: WithProduct) =>
  product.sku === FREE_SIM && product.flow === 'FMVNO_FLOW';

/** Any other free SIM brings a new number. */
const isNewSim = (line: WithProduct) => line.product.sku === FREE_SIM && !isMigrationSim(line);

/** What is ordered with a new SIM is for that one, not for a number that the customer has. */
const isForNewSim = ({ lines }: CartState) => lines.some(isNewSim);

export const renews = (offer: CatalogueOffer | undefined) =>
  Boolean(offer && boltonSettingOf(offer)?.renewablePurchaseAllowed);

const isContract = (offer: CatalogueOffer | undefined) =>
  offer?.billing === 'POSTPAID' && offer.type === 'BUNDLE';

const isCredit = ({ offer, product }: Pick<CartLine, 'offer' | 'product'>) =>
  offer ? offer.type === 'PAY_AS_YOU_GO' : product.sku !== FREE_SIM && product.name !== REPLACEMENT_SIM;

/** Prepaid plans and credit do nothing for a contract. */
const isForPrepaid = (line: Pick<CartLine, 'offer' | 'product'>) =>
  isCredit(line) || (line.offer?.type === 'BUNDLE' && line.offer.billing === 'PREPAID');

/** Whether an order holds what its number can't use. What names none is for `target`. */
export const isUnfit = (world: World, cart: CartState, target: Line | undefined) =>
  !isForNewSim(cart) &&
  cart.lines.some((line) => isForPrepaid(line) && (lineOf(world, line.msisdn) ?? target)?.contract);

const notEligible = () =>
  new GatewayError('You are not eligible to purchase this product', { code: 'NOT_ELIGIBLE' });

function refuseUnfit(offer: CatalogueOffer, line: Line) {
  const [running] = line.plans;
  if (offer.isForNewCustomers) throw notEligible();
  if (offer.type === 'BUNDLE' && !isContract(offer) && running && has(line.number, 'plan-queues')) {
    const queueAfter = running.until.toISOString();
    throw running.next
      ? new GatewayError('Another plan is waiting already.', { code: 'NOT_QUEUEABLE' })
      : new GatewayError('Another plan is running.', { code: 'QUEUEABLE', queueAfter });
  }
  if (offer.id === FREE_ADD_ON_ID && line.addOns.some((held) => held.offer === offer))
    throw new GatewayError('This add-on is free once a month.', { code: 'UNLIMITED_LIMIT_EXCEEDED' });
  if (renews(offer) && line.extras.some((extra) => extra.offer === offer && extra.statusId === EXTRA.ACTIVE))
    throw new GatewayError('This add-on is running already.', { code: 'already_subscribed_to_this_addon' });
}

export function addToCart(world: World, cart: CartState, input: AddProductInput) {
  const { product, msisdn, recurring = false, topUpCap = null } = input;
  const offer = offerById(product.sku);
  const line = lineFor(world, cart, msisdn);
  if (line && !isForNewSim(cart)) {
    // A customer's only number isn't told to a Dutch cart. Its payment is, and is refused.
    if (lineOf(world, msisdn)?.contract && isForPrepaid({ offer, product })) throw notEligible();
    if (offer) refuseUnfit(offer, line);
  }
  if (isNewSim(input) && (cart.customer?.numbers.length ?? 0) >= MOST_NUMBERS)
    throw new GatewayError('The account is full.', { code: 'new_attachments_not_allowed' });
  if (cart.lines.some((known) => known.product.sku === product.sku && known.product.name === product.name))
    throw new GatewayError('Item already exists', { code: 'ALREADY_EXISTS' });
  const price = priceOf(product, offer, cart.country);
  cart.lines.push({ id: world.nextId('item'), product, price, offer, msisdn, recurring, topUpCap });
}

const percentOff = (price: number, percent: number) =>
  price - reducedBy(percent, Math.round(price * 100)) / 100;

/** What is taken off a line: the voucher, else the promotion that the plan is sold with. */
function reductionOf({ price, offer }: CartLine, voucher: Voucher | undefined) {
  const { promotion } = offer ?? {};
  const percent = voucher ? voucher.percent : promotion?.percent;
  const amount = percent === undefined ? Math.min(voucher?.amount ?? 0, price) : percentOff(price, percent);
  if (!amount) return undefined;
  return {
    percent,
    amount: cents(amount),
    promotionId: voucher?.promotionId ?? promotion?.id ?? null,
    months: voucher?.months ?? promotion?.months ?? 1,
    name: voucher?.name ?? null,
    description: voucher?.description ?? null,
  };
}

const priceAfterDiscount = (line: CartLine, { voucher }: CartState) =>
  cents(line.price - (reductionOf(line, voucher)?.amount ?? 0));

/** The activation fee that is left where a voucher cuts it. */
const reducedFee = ({ country, voucher }: CartState) =>
  voucher?.cutsFee ? cents((ACTIVATION_FEE[country] * (100 - (voucher.percent ?? 0))) / 100) : null;

function toItem(line: CartLine, cart: CartState): CartItem {
  const { country, voucher } = cart;
  const { id, product, price, offer, recurring, topUpCap } = line;
  const reduction = reductionOf(line, voucher);
  return {
    id,
    quantity: 1,
    recurring,
    topUpCap,
    promotionId: reduction?.promotionId ?? null,
    promotionName: reduction?.name ?? null,
    promotionDescription: reduction?.description ?? null,
    promotionStartCycleValue: reduction ? 1 : null,
    // What holds for this order alone has no months to come.
    promotionRemainingCyclesValue: reduction && reduction.months > 1 ? reduction.months : null,
    boltonSetting: offer ? boltonSettingOf(offer) : null,
    product: {
      ...product,
      type: offer?.type ?? null,
      billingType: offer?.billing ?? 'PREPAID',
      isSimOnlyPlan: isContract(offer),
      price: { regularPrice: { amount: { currency: currencyOf[country], value: price } } },
      discount: reduction?.amount ?? null,
      priceAfterDiscount: priceAfterDiscount(line, cart),
      percentageDiscount: reduction?.percent ?? null,
      discountType: reduction && (reduction.percent === undefined ? 1 : 2),
      ppActivationFeeDiscount: isContract(offer) ? reducedFee(cart) : null,
      bundleSetting: offer
        ? {
            isAllowedForNewCustomers: true,
            isAllowedForExistingCustomers: !offer.isForNewCustomers,
            contractDuration: offer.months ?? null,
          }
        : null,
    },
  };
}

/** The cart as the gateway answers it. `cartPrice` is what its products cost. */
export function toCart(cart: CartState): Cart {
  const items = cart.lines.map((line) => toItem(line, cart));
  const sum = (pick: (item: CartItem) => number | null | undefined) =>
    cents(items.reduce((total, item) => total + (pick(item) ?? 0), 0));
  return {
    id: cart.id,
    items,
    cartPrice: sum(({ product }) => product.priceAfterDiscount),
    cartDiscount: sum(({ product }) => product.discount),
    couponCode: cart.voucher?.code ?? null,
    allowNewAttachment: true,
    allowNewSim: true,
  };
}

/** The products by their names. Dutch credit comes under a name that is only meant for the app. */
export const productNames = ({ lines, country }: CartState) =>
  lines.map(({ offer, product }) =>
    offer?.type === 'PAY_AS_YOU_GO' ? offer.name[languageOf[country]] : product.name,
  );

/** A free SIM's credit of 0 is no product. */
const isProduct = (line: CartLine) => Boolean(line.price) || !isCredit(line);

function nameOf(line: CartLine): Texts {
  if (isCredit(line)) return CREDIT_NAME;
  if (line.product.sku === FREE_SIM) return SIM_NAME;
  if (line.product.name === REPLACEMENT_SIM) return REPLACEMENT_NAME;
  return line.offer?.name ?? [line.product.name];
}

/** What the history calls an order of these. */
function orderName(ordered: CartLine[], language: Language): string {
  const lines = ordered.filter(isProduct);
  const [line] = lines;
  if (!line) return CREDIT;
  if (lines.length === 1 && isCredit(line)) return CREDIT;
  if (lines.length === 1 && line.product.sku === FREE_SIM) return SIM_ALONE;
  return lines
    .map((each) => textIn(language, nameOf(each)) + (isCredit(each) ? ` ${each.price}` : ''))
    .join(', ');
}

const activationFee: Texts = [
  'Activation',
  'Anschlusspreis',
  'Aansluitkosten',
  'Frais d’activation',
  'Oprettelse',
];

/** Its months come with the bills. */
const startingLater = (name: Texts): Texts => [
  `${textIn('en', name)} (on your monthly bill)`,
  `${textIn('de', name)} (auf der Monatsrechnung)`,
  `${textIn('nl', name)} (op je maandelijkse factuur)`,
  `${textIn('fr', name)} (sur votre facture mensuelle)`,
  `${textIn('da', name)} (på din månedlige regning)`,
];

/** What is paid with the order. Of a new contract that is the activation fee. */
function chargesDue(cart: CartState): Charge[] {
  const { lines, country, voucher, startFee = ACTIVATION_FEE[country] } = cart;
  const reduction = (amount: number, percent?: number): Charge[] => {
    const name = voucher ? voucherName(voucher) : discountName(percent ?? 0);
    return amount ? [{ name, amount: -Math.round(amount * 100) }] : [];
  };
  const products = lines.filter(isProduct);
  if (lines.some(({ offer }) => isContract(offer)))
    return [
      ...products.map((line) => ({ name: startingLater(nameOf(line)), amount: 0 })),
      { name: activationFee, amount: Math.round(startFee * 100) },
      ...reduction(startFee - (reducedFee(cart) ?? startFee)),
    ];
  return products.flatMap((line) => {
    const { amount = 0, percent } = reductionOf(line, voucher) ?? {};
    return [{ name: nameOf(line), amount: Math.round(line.price * 100) }, ...reduction(amount, percent)];
  });
}

/** In major units. */
export const amountDue = (cart: CartState) => totalOf(chargesDue(cart));

/** What comes with a SIM that is on its way to a customer without a number. */
const posted = (world: World) => world.part('posted SIMs', () => new Map<string, CartLine[]>());

const post = (world: World, { crmId }: Customer, bought: CartLine) =>
  posted(world).set(crmId, [...(posted(world).get(crmId) ?? []), bought]);

/** What the first number of a customer brings along, once it is linked. */
export function takePosted(world: World, { crmId }: Customer): CartLine[] {
  const lines = posted(world).get(crmId) ?? [];
  posted(world).delete(crmId);
  return lines;
}

/** Plans that end on their day, and with them whatever was to follow. */
const ending = (plans: HeldOffer[]) => plans.map((plan) => ({ ...plan, renews: false, next: undefined }));

/** Gives a number what one line of a cart holds. */
export function deliver(world: World, line: Line, bought: CartLine) {
  const { product, price, offer, recurring, topUpCap } = bought;
  if (product.sku === FREE_SIM) return;
  // Only an eSIM is replaced through the cart.
  if (product.name === REPLACEMENT_SIM) orderReplacement(world, line.number.msisdn, true);
  else if (!offer || offer.type === 'PAY_AS_YOU_GO') {
    line.credit = cents(line.credit + price);
    if (recurring) line.autoTopUp = { amount: price, cap: topUpCap ?? 3 * price };
  } else if (offer.type === 'BOLTON') {
    const known = line.extras.find((extra) => extra.offer === offer);
    if (!line.contract || !renews(offer)) line.addOns.push(startAddOn(line, offer));
    else if (known) Object.assign(known, { statusId: EXTRA.ACTIVE, endDate: null });
    else line.extras.push(...newExtra(offer));
  } else if (isContract(offer)) {
    line.comingContract = offer;
    line.plans = ending(line.plans);
  } else {
    // What is left of the running plan stays, but for the one that bridged the days without any.
    const paid = line.plans.filter((plan) => plan.offer.cost);
    line.plans = [{ ...startOffer(offer), renews: recurring }, ...ending(paid)];
    line.ended = [];
  }
}

/**
 * Turns the cart into an order: the products reach their numbers, the order the history, and the cart is empty.
 * Products without a number go to the selected one.
 */
export function placeOrder(
  world: World,
  customer: Customer | undefined,
  cart: CartState,
  paymentMethod: string,
): PlacedOrder {
  if (!cart.lines.length) throw new GatewayError('Your basket is empty.', { code: 'EMPTY_CART' });
  const charges = chargesDue(cart);
  const msisdnOf = ({ msisdn, isForNewNumber }: CartLine) =>
    isForNewNumber ? undefined : lineFor(world, cart, msisdn)?.number.msisdn;
  // Its history is that of before.
  const wallet = customer && walletOf(world, customer);
  for (const bought of cart.lines) {
    const line = lineOf(world, msisdnOf(bought));
    // A number has one contract: another brings a number of its own.
    const isForNewNumber = isForNewSim(cart) || (line?.contract && isContract(bought.offer));
    if (line && !isForNewNumber) {
      deliver(world, line, bought);
      // One that renews is a part of the monthly price from then on.
      if (paymentMethod === 'invoice' && !renews(bought.offer))
        line.onNextBill = cents(line.onNextBill + priceAfterDiscount(bought, cart));
    } else if (customer) post(world, customer, bought);
  }
  const { lines } = cart;
  const order = newOrder(world, {
    country: cart.country,
    msisdn: lines.map(msisdnOf)[0] ?? null,
    charges,
    productName: (language) => orderName(lines, language),
    paymentMethod,
  });
  order.products = productNames(cart);
  wallet?.orders.unshift(order);
  cart.lines = [];
  cart.voucher = undefined;
  return order;
}
