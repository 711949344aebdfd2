import type { GetDashboardData } from '@/gateway/graphql/documents/dashboard';

/** Months that the bundle of a number's contract was taken for. */
export function contractMonthsOf(data: GetDashboardData | undefined): number | null | undefined {
  const bundle = data?.plans?.find(
    ({ offer }) => offer?.billingType === 'POSTPAID' && offer.type === 'BUNDLE',
  );
  return data?.userOffers?.find(({ offerId }) => offerId === bundle?.offerId)?.contractDurationInMonths;
}
