import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { lettersOf } from '@/common/content/offers';
import { PlanIds, PlanType } from '@/common/enums/plans';
import { formateSku } from '@/common/format/numbers';
import { isUserHasMultipleSims, isUserLoggedIn } from '@/common/user/userState';
import type { AddProductInput, CartItem } from '@/gateway/graphql/documents/cart';
import type { CartPlan } from './cartPlans';

/* What the gateway is told of a line. */

const isPayAsYouGo = (id = '') => /payg|tuvoraone/.test(lettersOf(id));

/** A guest's cart is told no number, and a Dutch one only where the account has several. */
function toldNumber({ phone, isMultiMsisdnPostpaid }: CartPlan): string | undefined {
  const isTold = Config.countryCode !== NL || isMultiMsisdnPostpaid || isUserHasMultipleSims();
  return (isUserLoggedIn() && isTold && phone) || undefined;
}

function inputForNL(plan: CartPlan): AddProductInput {
  const { id, planName = '', topUpCap } = plan;
  const name = isPayAsYouGo(id) ? `${PlanType.NL_Free_sim_Topup_Text}|${planName}` : planName;
  return {
    product: { sku: id ?? '', name },
    channel: 'App',
    country: NL,
    topUpCap: topUpCap ? Number(topUpCap) : undefined,
    msisdn: toldNumber(plan),
  };
}

const renewingTypes = [PlanType.SIM_ONLY, PlanType.PRE_PAID].map((type) => type.toLowerCase());

function inputElsewhere(plan: CartPlan, flow: string | undefined): AddProductInput {
  const isTopUp = plan.offerType === PlanType.TOP_UP;
  const renews = renewingTypes.includes(plan.offerType?.toLowerCase() ?? '');
  return {
    msisdn: toldNumber(plan),
    product: {
      // A top-up of a free SIM is known by its amount.
      sku:
        plan.id === PlanIds.FREESIMTOPUP_PLANID
          ? String(plan.cost || 0).replace(',', '.')
          : formateSku(plan.id),
      name: (isTopUp ? plan.description : plan.planName) ?? '',
      ...(flow && { flow }),
    },
    channel: 'App',
    country: Config.countryCode,
    recurring: renews || Boolean(plan.recurring),
    topUpCap: plan.topUpCap || undefined,
  };
}

export const inputFor = (plan: CartPlan, flow?: string): AddProductInput =>
  Config.countryCode === NL ? inputForNL(plan) : inputElsewhere(plan, flow);

/** Puts a line back that was taken out, as the gateway had it. */
export const inputAgain = ({ product, recurring, topUpCap }: CartItem, plan: CartPlan): AddProductInput => ({
  msisdn: toldNumber(plan),
  product: { sku: product.sku, name: product.name, ...(product.flow && { flow: product.flow }) },
  channel: 'App',
  country: Config.countryCode,
  recurring: recurring ?? undefined,
  topUpCap: topUpCap ?? undefined,
});
