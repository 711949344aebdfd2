import { ApiAggregatorUrls } from '@/common/constants/aggregatorPaths';
import { API } from '@/gateway/graphql/API';
import { GET_SIMS } from '@/gateway/graphql/documents/cart';
import { ACTIVATE_RETENTION } from '@/gateway/graphql/documents/contracts';
import { CHANGE_PLAN, QUEUE_PLAN } from '@/gateway/graphql/documents/plans';
import { phoneOS } from '@/platform/device/os';
import { aggregator, apiPost, localeHeaders, needed, unread } from '../requests/gatewayCalls';
import { row } from '../requests/requestRecords';

interface JourneyData {
  msisdn: string;
  product: {
    name: string;
    /** Months of the promotion. */
    duration?: string;
    price: string;
    uri: string;
    promotion?: string;
    contractDuration: number;
  };
}

/** Changing, renewing and queueing plans, and what surrounds an order. */
export const plans = {
  requestSims: row('GET_SIMS', { success: null }, () => API.get(GET_SIMS)),
  changePlan: row('CHANGE_PLAN', { success: null }, apiPost(CHANGE_PLAN)),
  activateRetention: row(
    'FETCH_ACTIVATE_RETENTION',
    {
      initial: {},
      success: 'Activate Retention successfully.',
      failure: 'Failed to fetch Activate Retention.',
    },
    unread(apiPost(ACTIVATE_RETENTION)),
  ),
  queuePlan: row(
    'SET_QUEUE_PLAN',
    { initial: {}, success: 'Queue Plan set successfully' },
    needed(apiPost(QUEUE_PLAN)),
  ),
  saveJourneyData: row(
    'SAVE_JOURNEY_DATA',
    { initial: {}, success: 'Successfully Saved data.' },
    (journey: JourneyData) => aggregator.post(ApiAggregatorUrls.getSaveJourneyUrl, journey),
  ),
  duplicatePurchase: row(
    'CHECK_DUPLICATE_PURCHASE',
    { initial: {}, success: 'check Duplicate Purchase' },
    (input: { msisdn: string; timeWindowHours: number }) =>
      aggregator.get<{ duplicateFound: boolean }>(ApiAggregatorUrls.checkDuplicatePurchase, input, {
        ...localeHeaders(),
        platform: phoneOS,
      }),
  ),
};
