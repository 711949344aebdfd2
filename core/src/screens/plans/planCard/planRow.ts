import { ONE_GB_IN_MB } from '@/common/constants/limits';
import { getOfferDataValue } from '@/common/content/offers';
import { dayjs } from '@/common/dates/dayjs';
import type { Dynamic } from '@/common/types/dynamic';
import type { OfferDetail } from '@/content/offerDetails';
import type { DashboardPlan, GetDashboardData } from '@/gateway/graphql/documents/dashboard';
import { type AllowanceEntry, allowancesOf } from './allowanceEntries';

/** A plan or an add-on as the dashboard's data hold it; an add-on has fewer fields. */
export type PlanEntry = Pick<DashboardPlan, 'offerId' | 'name'> & Partial<DashboardPlan>;

/** A plan as its card shows it. */
export interface PlanRow
  extends Pick<
    PlanEntry,
    | 'offerId'
    | 'name'
    | 'offer'
    | 'recurring'
    | 'queuedPlan'
    | 'effectiveDate'
    | 'expiration'
    | 'isOffline'
    | 'isSimoPlus'
    | 'isNonBundle'
    | 'isRoaming'
  > {
  /** Whether it is of the kind that the number is: a contract's plan, or a prepaid one. */
  isPrimaryPlan: boolean;
  /** In major units; not a number when the number's offers don't tell it. */
  price: number;
  /** How much of it is for home, such as "30 GB". */
  data: string;
  /** What the content tells of the plan in a pop-up. */
  planInfo?: Dynamic;
  queuedPlanName?: string;
  allowances: AllowanceEntry[];
}

/** Makes a row of each plan, in their order. Without `offers` of the content a plan keeps the back end's name. */
export function getFormattedPlans(
  plans: PlanEntry[],
  dashboardData: GetDashboardData,
  content: Dynamic,
  offers: OfferDetail[] | null,
): PlanRow[] {
  const detailOf = (offerId?: string) => offers?.find(({ id }) => offerId && String(id) === offerId);
  return plans.map((plan) => {
    const detail = detailOf(plan.offerId);
    const held = dashboardData.userOffers?.find(({ offerId }) => offerId === plan.offerId);
    const megabytes = getOfferDataValue(held);
    return {
      offerId: plan.offerId,
      name: detail?.planName || plan.name || '',
      offer: plan.offer,
      recurring: plan.recurring,
      queuedPlan: plan.queuedPlan,
      effectiveDate: plan.effectiveDate,
      expiration: plan.expiration,
      isOffline: plan.isOffline,
      isSimoPlus: plan.isSimoPlus,
      isNonBundle: plan.isNonBundle,
      isRoaming: plan.isRoaming,
      isPrimaryPlan: dashboardData.userBillingType === plan.offer?.billingType,
      price: (held?.cost ?? Number.NaN) / 100,
      data: megabytes ? `${megabytes / ONE_GB_IN_MB} GB` : '',
      planInfo: detail?.planInfo,
      queuedPlanName: detailOf(plan.queuedPlan?.offerId)?.planName,
      allowances: allowancesOf(plan, dashboardData, content),
    };
  });
}

const time = (date: string | null | undefined) => (date ? dayjs(date).valueOf() : Number.POSITIVE_INFINITY);

/** The newest first, and of two that began together the dearer one. */
const byStart = (one: PlanRow, other: PlanRow) =>
  one.effectiveDate === other.effectiveDate
    ? other.price - one.price || 0
    : time(other.effectiveDate) - time(one.effectiveDate) || 0;

/** What ends first stands first. */
const byEnd = (one: PlanRow, other: PlanRow) => time(one.expiration) - time(other.expiration) || 0;

export const sortPlans = (rows: PlanRow[], country: string | undefined): PlanRow[] =>
  [...rows].sort(country === 'GB' ? byStart : byEnd);

/** Whether a contract's plan, not an add-on to it. */
export const isPostpaidBundle = ({ offer }: Pick<PlanRow, 'offer'>) =>
  offer?.billingType === 'POSTPAID' && offer.type === 'BUNDLE';
