import { Config } from '@/common/config/config';
import { ApiAggregatorUrls } from '@/common/constants/aggregatorPaths';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { API, type VariablesOf } from '@/gateway/graphql/API';
import * as documents from '@/gateway/graphql/documents/simReplacement';
import {
  aggregator,
  apiGet,
  apiPost,
  ifList,
  languageHeaders,
  needed,
  unlessDone,
  unread,
} from '../requests/gatewayCalls';
import { row } from '../requests/requestRecords';

export interface ReplacementSimOrder {
  customer: { contactNo: string; contactEmail: string; msisdn: string; firstname: string; lastname: string };
  deliveryAddress: {
    address1?: string;
    address2?: string;
    address3?: string;
    town?: string;
    county?: string;
    country?: string;
    postcode?: string;
    saveAsDefaultAddress: boolean;
  };
  simSwapDetails: { reason: string };
}

/** A replacement that was ordered and has not been put to use yet. */
export interface PendingReplacement {
  msisdn?: string | number | null;
}

interface ReplacementProduct {
  variable: VariablesOf<typeof documents.ADD_SIMSWAP_PRODUCT_REQUEST>;
  selectedSim: { selectedSimType: string; msisdn: string };
}

const addProduct = needed(apiPost(documents.ADD_SIMSWAP_PRODUCT_REQUEST));

const getPending = () =>
  aggregator.get<{ data?: PendingReplacement[] | null } | null>(
    ApiAggregatorUrls.simswapeGetPrfmRequest,
    null,
    languageHeaders(),
  );

/** A number gets one replacement at a time, so the one that is on its way is the one that was ordered. */
async function findOrdered(msisdn: string) {
  const atHome = (number: unknown) => validateCountryCode(String(number), Config.countryCode);
  const pending = (await getPending())?.data ?? [];
  return pending.some((order) => atHome(order.msisdn) === atHome(msisdn)) && {};
}

/** A new SIM for a number that the customer keeps. */
export const simReplacement = {
  submitPrfm: row(
    'SUBMIT_PRFM_SIM_SWAPE',
    { success: 'submit Prfm SimSwape Successfully', clearsCode: true },
    unlessDone(
      (order: ReplacementSimOrder) => aggregator.post(ApiAggregatorUrls.simswapePrfmRequest, order),
      ({ customer }) => findOrdered(customer.msisdn),
    ),
  ),
  getPrfmRequest: row(
    'GET_PRFM_SIM_SWAPE',
    { success: 'get Prfm SimSwape Successfully', clearsCode: true },
    getPending,
  ),
  submitMsisdnValidateSimSwapRequest: row(
    'SUBMIT_MSISDN_VALIDATE_SIM_SWAP',
    {
      creator: 'submitMsisdnValidateForSimSwap',
      success: 'Msisdn Validate SimSwape Successfully',
      clearsCode: true,
    },
    (input: { msisdn: string }) => aggregator.post(ApiAggregatorUrls.simSwapMsisdnValidateRequest, input),
  ),
  simReplacementSubmittedOrder: row(
    'SIM_REPLACEMENT_SUBMITTED_ORDER',
    { success: 'Sim replacement submitted order Successfully', clearsCode: true },
    unlessDone(
      (order: { msisdn: string; productId: string; reason: string }) =>
        aggregator.post(ApiAggregatorUrls.simReplacementSubmitOrder, order),
      ({ msisdn }) => findOrdered(msisdn),
    ),
  ),
  getCurrentSimSwapRequest: row(
    'GET_CURRENT_SIMSWAP',
    { creator: 'getCurrentSimSwapRequest', success: 'Current SimSwap data get Successfully' },
    apiGet(documents.GET_CURRENT_SIMSWAP_REQUEST),
  ),
  addSimSwapProduct: row(
    'ADD_SIMSWAP_PRODUCT',
    { isKept: true, creator: 'addSimSwapProduct', success: 'add SimSwap Product Successfully' },
    // The record also tells which kind of SIM is in the cart, and for which number.
    async ({ variable, selectedSim }: ReplacementProduct) => ({
      ...(await addProduct(variable)),
      ...selectedSim,
    }),
  ),
  activateIdleSimReplacement: row(
    'ACTIVATE_IDLE_SIM_REPLACEMENT',
    { success: 'activate Idle SimReplacement Successfully' },
    unread(
      unlessDone(apiPost(documents.ACTIVATE_IDLE_SIM_REPLACEMENT), async ({ orderId }) => {
        const { getCurrentSimSwapRequest: waiting } = await API.get(documents.GET_CURRENT_SIMSWAP_REQUEST);
        return !ifList(waiting).some((order) => order.orderId === orderId) && {};
      }),
    ),
  ),
};
