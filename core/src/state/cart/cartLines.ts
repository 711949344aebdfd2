import { DESimSwapProductName } from '@/common/constants/requestValues';
import { lettersOf } from '@/common/content/offers';
import { PlanIds, PlanType } from '@/common/enums/plans';
import { getState } from '@/common/store/stateAccess';
import { fetchAllOfferDetails, type OfferDetail } from '@/content/offerDetails';
import type { AddedLine, CartItem } from '@/gateway/graphql/documents/cart';
import {
  type CartPlan,
  generateFreeSimPlanObject,
  generateFreeSimTopUpPlanObject,
  generateFreeSimTopUpPlanObjectNl,
  generateReplacementSimPlanObject,
  generateTopUpPlanObject,
  generateUndescribedPlanObject,
} from './cartPlans';
import { keptChoices } from './lineChoices';

/*
 * The gateway's cart says what will be ordered. What the app shows of it are plans, one for each line: offers of
 * the content, and plans that the app makes for lines that no offer describes. A line is known by its id.
 */

/** A line as an operation answers it: each leaves out other fields. */
export type AnsweredLine = Pick<CartItem, 'id' | 'quantity'> &
  Partial<Omit<CartItem, 'product'>> & {
    product: Pick<AddedLine['product'], 'sku' | 'name' | 'price'> & Partial<CartItem['product']>;
  };

/** What was known of a line's promotion goes with it. */
function withoutPromotion(line: CartItem): CartItem {
  const { promotionName, promotionDescription, promotionStartCycleValue, ...rest } = line;
  return rest;
}

/** The lines of an answer. What it doesn't tell of a line stays as an earlier one had it. */
export const mergeLines = (held: CartItem[], answered: AnsweredLine[]): CartItem[] =>
  answered.map((line) => {
    const before = held.find(({ id }) => id === line.id);
    const isOfOther = line.promotionId !== undefined && line.promotionId !== before?.promotionId;
    const known = before && isOfOther ? withoutPromotion(before) : before;
    return {
      recurring: undefined,
      ...known,
      ...line,
      product: { discount: undefined, priceAfterDiscount: undefined, ...known?.product, ...line.product },
    };
  });

export const regularPriceOf = ({ product }: CartItem) => product.price?.regularPrice?.amount?.value ?? 0;

/** Plans for lines without an offer: the first that fits a line shows it. */
const makers: { fits(line: CartItem): boolean; make(line: CartItem): CartPlan }[] = [
  {
    fits: ({ product }) => product.name === DESimSwapProductName,
    make: (line) => generateReplacementSimPlanObject(line.product.sku, regularPriceOf(line)),
  },
  {
    fits: ({ product }) => lettersOf(product.name) === lettersOf(PlanType.TOP_UP),
    make: ({ product, recurring, topUpCap }) =>
      generateTopUpPlanObject(product.sku, recurring ?? undefined, topUpCap),
  },
  {
    fits: ({ product }) => product.sku === PlanIds.FREESIM_PLANID,
    make: ({ product }) => generateFreeSimPlanObject(product.name),
  },
  {
    // Its name is the content's word for it, in the language of that day. But only credit has its price for an id.
    fits: (line) =>
      [PlanIds.FREESIMTOPUP_PLANID, String(regularPriceOf(line))].includes(line.product.sku) ||
      line.product.name === PlanType.FREE_TOPUP_NAME,
    make: (line) => generateFreeSimTopUpPlanObject(regularPriceOf(line), line.recurring, line.topUpCap),
  },
  {
    fits: ({ product }) => product.name.includes(PlanType.NL_Free_sim_Topup_Text),
    make: (line) => {
      const { name, sku } = line.product;
      const kind = lettersOf(sku).includes('tuvoraone')
        ? PlanType.NL_TopUp_tuvoraone
        : PlanType.NL_FreeSim_TopUp;
      return generateFreeSimTopUpPlanObjectNl(regularPriceOf(line), name, sku, kind);
    },
  },
];

const undescribedPlanOf = (line: CartItem) =>
  generateUndescribedPlanObject(line.product, regularPriceOf(line));

/** The plans that show these lines: offers first, then what the app makes itself. */
async function fetchPlans(lines: CartItem[]): Promise<CartPlan[]> {
  const made = new Map(lines.map((line) => [line, makers.find(({ fits }) => fits(line))]));
  const described = lines.filter((line) => !made.get(line));
  const offers = described.length
    ? await fetchAllOfferDetails(described.map(({ product }) => product.sku))
    : [];
  // The message stays empty, so that screens say it in the customer's language.
  if (!offers) throw new Error('');
  const kept = await keptChoices();
  const showing = (plan: CartPlan, { id }: CartItem) => {
    const { phone = plan.phone, isMultiMsisdnPostpaid } = kept[id] ?? {};
    return { ...plan, itemId: id, phone, isMultiMsisdnPostpaid, kept: kept[id] };
  };
  const linesOf = (offer: OfferDetail) => described.filter(({ product }) => product.sku === offer.id);
  const undescribed = described.filter(({ product }) => !offers.some(({ id }) => id === product.sku));
  return [
    ...offers.flatMap((offer) =>
      linesOf(offer).map((line) => showing({ ...offer, id: line.product.sku }, line)),
    ),
    ...makers.flatMap((maker) =>
      lines.filter((line) => made.get(line) === maker).map((line) => showing(maker.make(line), line)),
    ),
    ...undescribed.map((line) => showing(undescribedPlanOf(line), line)),
  ];
}

/** A plan that was just added doesn't know its line yet. Credit goes by its name, since its id is the amount. */
const shows = ({ id, itemId, planName }: CartPlan, line: CartItem) =>
  itemId ? itemId === line.id : id === line.product.sku || planName === line.product.name;

/** Puts the text of each line's promotion on the plan that shows the line. */
export function updateWithPromotionStrip(plans: CartPlan[], lines: CartItem[]): CartPlan[] {
  const { data: promotions } = getState().aemOffers.promotions;
  if (!Array.isArray(promotions)) return plans;
  const texts = new Map<string, string>();
  for (const { promotionId, product } of lines) {
    const promotion = promotionId?.trim() && promotions.find((entry) => entry.promotionId === promotionId);
    if (promotion) texts.set(product.sku, promotion.promotionDetails ?? '');
  }
  return plans.map((plan) => (texts.has(plan.id) ? { ...plan, promotionMessage: texts.get(plan.id) } : plan));
}

/** The plans that show these lines, made and fetched anew. What only the page that sold one has said of it stays. */
export async function plansOf(lines: CartItem[], held: CartPlan[]): Promise<CartPlan[]> {
  const plans = (await fetchPlans(lines)).map((plan) => {
    const known = held.find(({ itemId }) => itemId === plan.itemId);
    if (!known) return plan;
    const { displayType = plan.displayType, phone = plan.phone } = known;
    const { isMultiMsisdnPostpaid = plan.isMultiMsisdnPostpaid } = known;
    return { ...plan, phone, displayType, isMultiMsisdnPostpaid };
  });
  return updateWithPromotionStrip(plans, lines);
}

/**
 * The plans that show these lines, taken from those at hand. A line whose plan isn't among them (another phone added
 * it, or its answer was lost) gets its own, by its bare name while the content can't be reached: nobody may pay for what
 * they don't see.
 */
export async function plansFrom(known: CartPlan[], lines: CartItem[]): Promise<CartPlan[]> {
  const unseen = new Set(lines);
  const kept = known.flatMap((plan) => {
    const line = [...unseen].find((one) => shows(plan, one));
    if (!line) return [];
    unseen.delete(line);
    return { ...plan, itemId: line.id };
  });
  const showBare = () => [...unseen].map((line) => ({ ...undescribedPlanOf(line), itemId: line.id }));
  const added = unseen.size ? await fetchPlans([...unseen]).catch(showBare) : [];
  return updateWithPromotionStrip([...kept, ...added], lines);
}
