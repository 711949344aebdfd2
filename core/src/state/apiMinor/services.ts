import { ApiAggregatorUrls } from '@/common/constants/aggregatorPaths';
import { sendEmailOTPPUK, sendSMSOTP } from '@/gateway/graphql/documents/codes';
import * as contracts from '@/gateway/graphql/documents/contracts';
import { USER_DUNNING } from '@/gateway/graphql/documents/paying';
import * as plans from '@/gateway/graphql/documents/plans';
import { urlConstants } from '@/gateway/urls';
import { phoneOS } from '@/platform/device/os';
import {
  aggregator,
  apiGet,
  apiGetOfNumber,
  apiPost,
  localeHeaders,
  needed,
  unread,
} from '../requests/gatewayCalls';
import { Ending, row } from '../requests/requestRecords';

/** An address that the Dutch post knows. */
export type PostNlAddress = Partial<
  Record<'id' | 'partialAddress' | 'street' | 'houseNumber' | 'postCode' | 'city' | 'country', string>
>;

/** What the customer does with a running plan, contract or number. */
export const services = {
  changePlanData: row(
    'GET_CHANGE_PLAN_DATA',
    { success: 'Get Change Plan Data fetched successfully.', extras: { owner: undefined } },
    apiGetOfNumber(plans.GET_CHANGE_PLAN_REQUEST),
  ),
  autoPlan: row(
    'SET_AUTO_PLAN_RENEW',
    { creator: 'setAutoPlan', initial: {}, success: 'Set Auto Plan Renewed successfully.' },
    unread(apiGet(plans.setPlanAutoRenew)),
  ),
  callUpdateRecurring: row(
    'CALL_UPDATE_RECURRING_TOPUP',
    { initial: {}, success: 'Call Update Recurring Topup successfully.' },
    unread(apiGet(plans.updateDashboardRecurringTopUp)),
  ),
  smsOTP: row(
    'SEND_SMS_OTP',
    { creator: 'sendSMSOTP', initial: {}, success: 'SMS OTP sent successfully.' },
    unread(apiGet(sendSMSOTP)),
  ),
  sendPinEmailPuk: row(
    'SEND_PIN_TO_EMAIL_PUK',
    { creator: 'sendPinEmailForPuk', initial: {}, success: 'Pin sent successfully to your email.' },
    unread(apiGet(sendEmailOTPPUK)),
  ),
  dunningState: row(
    'GET_NL_DUNNING',
    { initial: {}, extras: { owner: undefined } },
    apiGetOfNumber(USER_DUNNING),
  ),
  contractSummaryPdf: row(
    'GET_GENERATE_CONTRACT_SUMMARY_PDF',
    { initial: {} },
    needed(apiGet(contracts.GENERATE_CONTRACT_SUMMARY_PDF)),
  ),
  contractEndingDate: row(
    'GET_CONTRACT_ENDING_DATE',
    { success: 'Fetched Contract Ending Date Successfully', clearsCode: true },
    apiGet(contracts.GET_CONTRACT_ENDING_DATE),
  ),
  updateBannerClick: row(
    'POST_UPDATE_BANNER_CLICK',
    { success: 'Banner Clicked Successfully', clearsCode: true },
    unread(apiPost(contracts.UPDATE_BANNER_CLICK)),
  ),
  activityHistory: row(
    'GET_ACTIVITY_HISTORY',
    { success: 'get Activity History Successfully', extras: { owner: undefined } },
    async (input: { startDate: string; msisdn: string }) => {
      const headers = { ...localeHeaders(), platform: phoneOS };
      const data = await aggregator.get(ApiAggregatorUrls.getActivityHistory, input, headers);
      // Whose data they are: they outlive a failed request for another number.
      const owner: string | undefined = input.msisdn;
      return Ending.success({ data, owner });
    },
  ),
  postNlAddressSearchResult: row(
    'POSTNL_ADDRESS_SEARCH',
    { creator: 'postNlAddressSearch', success: 'Address Searched Successfully', clearsCode: true },
    (input: { postalCode: string; houseNumber: string }) =>
      aggregator.post<{ addressList?: PostNlAddress[] }>(urlConstants.POSTNL_ADDRESS_SEARCH_URL, input),
  ),
};
