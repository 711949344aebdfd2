import {
  ApiAggregatorUrls,
  CHANGE_SEPA_TO_SEPA_PAYMENT_URL,
  FETCH_PAYMENT_METHOD_UPDATE_URL,
} from '@/common/constants/aggregatorPaths';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import type { SavedPaymentMethods } from '@/common/types/paymentMethods';
import {
  DELETE_PAYMENT_METHOD,
  SET_PAYMENT_METHOD,
  SET_PAYMENT_METHOD_DEFAULT,
} from '@/gateway/graphql/documents/paying';
import {
  aggregator,
  apiPost,
  localeHeaders,
  unlessDone,
  unlessHollow,
  unread,
} from '../requests/gatewayCalls';
import { row } from '../requests/requestRecords';

const fetchList = () =>
  aggregator.get<SavedPaymentMethods>(ApiAggregatorUrls.getUserPaymentMethodsUrl, null, localeHeaders());
const listNow = () => fetchList().then(unlessHollow);

/** For a change of the account that pays the bills, which ends with `done`. */
function unlessMoved<Input, Answer>(call: (input: Input) => Promise<Answer>, done: Partial<Answer>) {
  return (input: Input): Promise<Partial<Answer>> => {
    const before: SavedPaymentMethods | undefined = getState().apiPurchase.paymentMethods.data.paymentMethods;
    return unlessDone(call, async () => {
      const { defaultPaymentMethod, user } = await listNow();
      // The new account may have to be checked before it takes over.
      const isMoved =
        user?.changeBankAccountPending || defaultPaymentMethod?.id !== before?.defaultPaymentMethod?.id;
      return Boolean(before && isMoved) && done;
    })(input);
  };
}

/** Saved payment methods, and paying with the next invoice. */
export const savedMethods = {
  paymentMethods: row(
    'GET_PAYMENT_METHODS',
    { isKept: true, success: 'Successfully fetched payment methods' },
    async () => ({ paymentMethods: await fetchList() }),
  ),
  defaultPaymentMethod: row(
    'SET_PAYMENT_METHOD_DEFAULT',
    {
      initial: {},
      success: 'Default Payment Method set successfully',
      // It was sent with the account's number and its holder.
      on: { IDLE: () => ({ payload: {} }) },
    },
    unread(
      unlessDone(apiPost(SET_PAYMENT_METHOD_DEFAULT), async ({ paymentDetail }) => {
        const { defaultPaymentMethod } = await listNow();
        return defaultPaymentMethod?.id === paymentDetail.recurringReference && {};
      }),
    ),
  ),
  setPaymentMethod: row(
    'SET_PAYMENT_METHODS',
    { initial: {}, success: 'Payment Method set successfully' },
    apiPost(SET_PAYMENT_METHOD),
  ),
  deletePaymentMethod: row(
    'DELETE_PAYMENT_METHOD',
    { success: 'deleted Payment Method successfully' },
    unread(
      unlessDone(apiPost(DELETE_PAYMENT_METHOD), async ({ paymentDetailId, keepInSaved }) => {
        const { defaultPaymentMethod, savedPaymentMethods } = await listNow();
        const left = [defaultPaymentMethod, ...((!keepInSaved && savedPaymentMethods) || [])];
        return !left.some((method) => method?.id === paymentDetailId) && {};
      }),
    ),
  ),
  changeDePaymentAccount: row(
    'CHANGE_DE_PAYMENT_ACCOUNT',
    {
      initial: {},
      success: 'Payment Method change request successful',
      // It holds an account number and its owner.
      on: { IDLE: () => ({ payload: {} }) },
    },
    unlessMoved(
      (input: { paymentDetails: { paymentMethod: Dynamic }; redirects?: { returnUrlApp: string } }) =>
        aggregator.post<{ action?: { url: string }; orderRef?: string }>(
          CHANGE_SEPA_TO_SEPA_PAYMENT_URL,
          input,
        ),
      {},
    ),
  ),
  fetchPaymentMethodUpdate: row(
    'FETCH_PAYMENT_METHOD_UPDATE',
    { initial: {}, success: 'Payment Method update request successful' },
    /** `path` carries the query with which the payment provider sent the customer back, already encoded. */
    unlessMoved(
      async (path: string) => {
        // Part of it came from outside, so it may say what to ask, not whom.
        if (!path.startsWith(`${FETCH_PAYMENT_METHOD_UPDATE_URL}?`))
          throw new Error('No payment method update.');
        return aggregator.get<{ status: 'success' | 'error' }>(path, null, localeHeaders());
      },
      { status: 'success' },
    ),
  ),
  checkPayWithInvoice: row(
    'CHECK_PAY_WITH_INVOICE',
    { initial: {}, success: 'Successfully fetched pay-with-invoice eligibility.' },
    (msisdn?: string) =>
      aggregator.get<{ eligible: boolean }>(
        ApiAggregatorUrls.checkPayWithInvoiceUrl,
        { msisdn: msisdn || undefined },
        localeHeaders(),
      ),
  ),
  payWithInvoice: row(
    'PAY_WITH_INVOICE',
    { initial: {}, success: 'Successfully paid with invoice.' },
    (msisdn?: string) =>
      aggregator.post<{ orderId: string }>(
        ApiAggregatorUrls.payWithInvoiceUrl,
        null,
        { msisdn: msisdn || undefined },
        localeHeaders(),
      ),
  ),
};
