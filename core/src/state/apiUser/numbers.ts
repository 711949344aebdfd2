import { BLOCK_SIM_URL } from '@/common/constants/aggregatorPaths';
import { API, type VariablesOf } from '@/gateway/graphql/API';
import {
  GET_DASHBOARD_POSTPAID_BY_MSISDN,
  GET_DASHBOARD_PREPAID_BY_MSISDN,
} from '@/gateway/graphql/documents/dashboard';
import * as documents from '@/gateway/graphql/documents/numbers';
import { GET_VALIDATE_MSISDN_FOR_FMVNO_MIGRATION } from '@/gateway/graphql/documents/porting';
import {
  aggregator,
  apiGet,
  apiGetOfNumber,
  apiPost,
  needed,
  unlessDone,
  unread,
} from '../requests/gatewayCalls';
import { Ending, row } from '../requests/requestRecords';

interface DashboardInput {
  isPrepaid?: boolean;
  variables: VariablesOf<typeof GET_DASHBOARD_PREPAID_BY_MSISDN>;
}

async function dashboardDataOf({ isPrepaid, variables }: DashboardInput) {
  const document = isPrepaid ? GET_DASHBOARD_PREPAID_BY_MSISDN : GET_DASHBOARD_POSTPAID_BY_MSISDN;
  // Whose data they are, and since when: they outlive a failed request.
  const owner: string | undefined = variables.msisdn;
  return Ending.success({ data: await needed(apiGet(document))(variables), owner, arrivedAt: Date.now() });
}

const extras = { owner: undefined, arrivedAt: 0 };

/** The numbers of the account and what each of them holds. */
export const numbers = {
  dashboard: row(
    'GET_DASHBOARD',
    {
      isKept: true,
      creator: 'getDashboardData',
      success: 'Dashboard data fetched successfully.',
      extras,
    },
    dashboardDataOf,
  ),
  /** The same of the number that is bought for, which needn't be the selected one. */
  dashboardOfOrder: row(
    'GET_DASHBOARD_OF_ORDER',
    { isKept: true, success: 'Dashboard data fetched successfully.', extras },
    dashboardDataOf,
  ),
  activationStatus: row(
    'GET_ACTIVATION',
    {
      creator: 'getActivationStatus',
      isKept: true,
      success: 'activationStatus data fetched successfully.',
      extras: { owner: undefined },
    },
    apiGetOfNumber(documents.GET_MSISDN_ACTIVATION_DATE),
  ),
  multiMsisdnDetails: row(
    'GET_MULTI_MSISDN_DETAILS',
    { isKept: true, success: 'GET MULTI MSISDN DETAILS successfully.' },
    apiGet(documents.GET_MULTI_MSISDN_DETAILS),
  ),
  nicknameData: row(
    'UPDATE_NICKNAME',
    { success: 'Update nickname successfully.' },
    unread(apiPost(documents.UPDATE_NICKNAME)),
  ),
  setMsisdnAsDefault: row(
    'SET_MSISDN_AS_DEFAULT',
    { success: 'set Msisdn As Default successfully.' },
    unread(apiPost(documents.SET_MSISDN_AS_DEFAULT)),
  ),
  delinkMSISDN: row(
    'DELINK_MSISDN',
    { creator: 'delinkMSISDN', success: 'Delink MSISDN successfully.' },
    unread(apiPost(documents.delinkMSISDN)),
  ),
  valideMsisdnsForFmvno: row(
    'VALIDATE_MSISDN_FOR_FMVNO_MIGRATION',
    {
      creator: 'validateMsisdnsForFmvnoMigration',
      success: 'Valide msisdns for fmvno received successfully.',
    },
    apiPost(GET_VALIDATE_MSISDN_FOR_FMVNO_MIGRATION),
  ),
  legalRegDetails: row(
    'LEGAL_REGISTRATION',
    { success: 'legal registration successfully.' },
    unread(
      unlessDone(apiGet(documents.LEGAL_REGISTRATION), async ({ msisdn }) => {
        const sim = { msisdn, iccId: '' };
        const { isSimAllowedToRegister } = await API.post(documents.IS_SIM_ALLOWED_TO_REGISTER, sim);
        return isSimAllowedToRegister.allowed === false && {};
      }),
    ),
  ),
  blockSim: row('BLOCK_SIM', { success: 'SIM blocked successfully.' }, (msisdn?: string) =>
    aggregator.post(BLOCK_SIM_URL, { claimLost: true }, { msisdn: msisdn || undefined }),
  ),
};
