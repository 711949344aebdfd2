import {
  ApiAggregatorUrls,
  FETCH_CONTRACT_INFORMATION_URL,
  FETCH_USAGE_HISTORY_SETTINGS_URL,
  VERIFY_CONTRACT_CANCELLATION_URL,
} from '@/common/constants/aggregatorPaths';
import { GET_RETENTION_DETAILS, type RetentionDetails } from '@/gateway/graphql/documents/contracts';
import { aggregator, apiGet, countryHeader, languageHeaders } from '../gatewayCalls';
import { row } from '../requestRecords';

/** Whether a contract's bill is overdue. */
export interface ContractStanding {
  msisdn: string | null;
  isInDunning: boolean | null;
  repaymentAllowed?: boolean | null;
}

/** Whether a contract can be renewed. */
export interface RenewalStanding {
  msisdn: string | null;
  nickname: string | null;
  status: RetentionDetails['status'] | null;
}

/** Contracts, their renewal and their end, and how long usage is kept. */
export const contracts = {
  contractInformation: row(
    'FETCH_CONTRACT_INFORMATION',
    { success: 'Contract information fetched successfully.' },
    (input?: { msisdn?: string }) =>
      aggregator.get(
        FETCH_CONTRACT_INFORMATION_URL,
        { msisdn: input?.msisdn || undefined },
        languageHeaders(),
      ),
  ),
  userCurrentPlan: row(
    'GET_USER_CURRENT_PLAN',
    { success: 'user current plan fetch success.' },
    (input: { msisdn: string }) =>
      aggregator.get(ApiAggregatorUrls.getUserCurrentPlanUrl(input), undefined, languageHeaders()),
  ),
  userPostpaidStatus: row(
    'GET_USER_POSTPAID_STATUS',
    { success: 'user postpaid status fetch success.' },
    () =>
      aggregator.get<{ contracts: ContractStanding[] | null }>(
        ApiAggregatorUrls.getUserPostpaidStatus,
        undefined,
        languageHeaders(),
      ),
  ),
  getRententionDetails: row(
    'GET_RETENTION_DETAILS',
    { creator: 'getRententionDetails', success: 'get Rentention Details successfully.' },
    apiGet(GET_RETENTION_DETAILS),
  ),
  getMultiRetentionDetails: row(
    'GET_MULTI_RETENTION_DETAILS',
    { creator: 'getMultiRententionDetails', success: 'get Multi Retention Details successfully.' },
    () =>
      aggregator.get<RenewalStanding[]>(
        ApiAggregatorUrls.getMultiRetentionDetailsUrl,
        undefined,
        languageHeaders(),
      ),
  ),
  verifyContractCancellation: row(
    'VERIFY_CONTRACT_CANCELLATION',
    { success: 'Contract cancellation verified.' },
    (input: { msisdn: string; portout: boolean }) => aggregator.post(VERIFY_CONTRACT_CANCELLATION_URL, input),
  ),
  submitCancellation: row(
    'SUBMIT_CANCELLATION',
    { success: 'Cancellation request submitted successfully.' },
    /** `url` is one of the three cancellation paths. */
    ({ url, body }: { url: string; body: FormData | Record<string, unknown> }) => aggregator.post(url, body),
  ),

  usageHistorySettings: row(
    'GET_USAGE_HISTORY_SETTINGS',
    {
      success: 'Usage history settings fetched successfully.',
      failure: 'Failed to fetch usage history settings.',
    },
    (input?: { all?: boolean; protect?: boolean }) =>
      aggregator.get(
        FETCH_USAGE_HISTORY_SETTINGS_URL,
        input?.all ? { all: true } : { protect: input?.protect },
        countryHeader(),
      ),
  ),
  updateUsageHistorySettings: row(
    'UPDATE_USAGE_HISTORY_SETTINGS',
    {
      success: 'Usage history settings updated successfully.',
      failure: 'Failed to update usage history settings.',
    },
    (input: { setting: string; msisdn?: string }) => aggregator.post(FETCH_USAGE_HISTORY_SETTINGS_URL, input),
  ),
};
