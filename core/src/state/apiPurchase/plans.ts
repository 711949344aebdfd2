import { ApiAggregatorUrls } from '@/common/constants/aggregatorPaths';
import { inTime } from '@/common/inTime';
import { API, type VariablesOf } from '@/gateway/graphql/API';
import { GET_SIMS } from '@/gateway/graphql/documents/cart';
import { ACTIVATE_RETENTION, GET_RETENTION_DETAILS } from '@/gateway/graphql/documents/contracts';
import { CHANGE_PLAN, GET_CHANGE_PLAN_REQUEST, QUEUE_PLAN } from '@/gateway/graphql/documents/plans';
import { phoneOS } from '@/platform/device/os';
import { aggregator, apiPost, localeHeaders, needed, unlessDone, unread } from '../requests/gatewayCalls';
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

type Renewal = VariablesOf<typeof ACTIVATE_RETENTION> & {
  /** The number whose contract it is, by which its state is asked for. */
  msisdn?: string;
};

const activateRetention = apiPost(ACTIVATE_RETENTION);

type ChangeOfPlan = VariablesOf<typeof CHANGE_PLAN>;

/** The change that waits for its day, as the reply to the request for it tells it. */
async function findChange({ msisdn, newPlan }: ChangeOfPlan) {
  const { getPlanChangeRequest } = await API.get(GET_CHANGE_PLAN_REQUEST, { msisdn });
  const change = getPlanChangeRequest.find(
    ({ newOcsOfferingId, effectiveDate }) => newOcsOfferingId === newPlan && !effectiveDate,
  );
  return change ? { changePlan: { ...change, eligible: true } } : false;
}

const sendChange = unlessDone(apiPost(CHANGE_PLAN), findChange);
/** How long a refusal may wait for the question whether it is one. */
const PATIENCE = 5_000;
const noChange = () => false as const;

/** Changing, renewing and queueing plans, and what surrounds an order. */
export const plans = {
  requestSims: row('GET_SIMS', { success: null }, () => API.get(GET_SIMS)),
  changePlan: row('CHANGE_PLAN', { success: null }, async (change: ChangeOfPlan) => {
    const answer = await sendChange(change);
    if (answer?.changePlan?.eligible) return answer;
    // A phone or a browser may have sent it twice by itself: then the second is refused.
    return (await inTime(findChange(change), PATIENCE, noChange).catch(noChange)) || answer;
  }),
  activateRetention: row(
    'FETCH_ACTIVATE_RETENTION',
    {
      initial: {},
      success: 'Activate Retention successfully.',
      failure: 'Failed to fetch Activate Retention.',
    },
    unread(
      unlessDone(
        ({ msisdn, ...renewal }: Renewal) => activateRetention(renewal),
        async ({ msisdn, contractId, offerId }) => {
          const { getRetentionDetails: now } = await API.get(GET_RETENTION_DETAILS, { msisdn });
          const isThisOne = now.contractId === contractId && now.retentionOffer?.offerId === offerId;
          return now.status === 'active' && isThisOne && {};
        },
      ),
    ),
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
