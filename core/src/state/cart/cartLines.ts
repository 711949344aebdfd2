import { PlanIds, PlanType } from '@/common/enums/plans';
import { getState } from '@/common/store/stateAccess';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import {
  type CartPlan,
  freeSimTopUpName,
  generateFreeSimPlanObject,
  generateFreeSimTopUpPlanObject,
  generateFreeSimTopUpPlanObjectNl,
  generateTopUpPlanObject,
} from './cartPlans';

/*
 * The gateway's cart says what will be ordered. What the app shows of it are plans, one for each line: offers of
 * the content, and plans that the app makes for lines that no offer describes.
 */

const lettersOf = (text: string) => text.replace(/[^a-z]/gi, '').toLowerCase();
const priceOf = ({ product }: CartItem) => product.price.regularPrice.amount.value;

/** Plans for lines without an offer. A top-up's product id is its amount. */
const madePlans: { fits(line: CartItem): boolean; make(line: CartItem): CartPlan }[] = [
  {
    fits: ({ product }) => lettersOf(product.name) === lettersOf(PlanType.TOP_UP),
    make: ({ product, recurring, topUpCap }) => generateTopUpPlanObject(product.sku, recurring, topUpCap),
  },
  {
    fits: ({ product }) => product.sku === PlanIds.FREESIM_PLANID,
    make: ({ product }) => generateFreeSimPlanObject(product.name),
  },
  {
    fits: ({ product }) =>
      product.sku === PlanIds.FREESIMTOPUP_PLANID ||
      [PlanType.FREE_TOPUP_NAME, freeSimTopUpName()].includes(product.name),
    make: (line) => generateFreeSimTopUpPlanObject(priceOf(line), line.recurring, line.topUpCap),
  },
  {
    fits: ({ product }) => product.name.includes(PlanType.NL_Free_sim_Topup_Text),
    make: (line) => {
      const { name, sku } = line.product;
      const kind = lettersOf(sku).includes('tuvoraone')
        ? PlanType.NL_TopUp_tuvoraone
        : PlanType.NL_FreeSim_TopUp;
      return generateFreeSimTopUpPlanObjectNl(priceOf(line), name, sku, kind);
    },
  },
];

/** The plans of lines that the app holds none for yet. */
async function fetchPlans(lines: CartItem[]): Promise<CartPlan[]> {
  const offers = await fetchAllOfferDetails(lines.map(({ product }) => product.sku));
  // The message stays empty, so that screens say it in the customer's language.
  if (!offers) throw new Error('');
  const made = madePlans.flatMap(({ fits, make }) => lines.filter(fits).map(make));
  // Dutch credit is an offer of the content, too. Its line is shown once.
  const described = offers.filter((offer) => !made.some(({ id }) => id === offer.id));
  return [...(described as CartPlan[]), ...made];
}

/** Top-ups of a free SIM are known by name: their product id is the amount. */
const shows = (plan: CartPlan, { product }: CartItem) =>
  plan.id === product.sku || plan.planName === product.name;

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

/** The plans that show these lines, made and fetched anew. */
export const plansOf = async (lines: CartItem[]) => updateWithPromotionStrip(await fetchPlans(lines), lines);

/**
 * The plans that show these lines, taken from those at hand. A line whose plan isn't among them (an addition that
 * was overtaken) gets its own, as far as the content can be reached: nobody may pay for what they don't see.
 */
export async function plansFrom(known: CartPlan[], lines: CartItem[]): Promise<CartPlan[]> {
  const kept = known.filter((plan) => lines.some((line) => shows(plan, line)));
  const unseen = lines.filter((line) => !kept.some((plan) => shows(plan, line)));
  const added = unseen.length ? await fetchPlans(unseen).catch(() => []) : [];
  return updateWithPromotionStrip([...kept, ...added], lines);
}
