import { ErrorPayments, returnUrl } from '@/common/constants/payments';
import { ERROR_TYPES } from '@/common/enums/errors';
import { PaymentType } from '@/common/enums/payments';
import type { FailureKind } from '@/common/errors/failureKind';
import type { Failure } from '@/common/errors/failureText';
import { showToast, tellFailure } from '@/common/errors/toasts';
import { readPaymentOutcome } from '@/common/purchase/paymentOutcome';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch } from '@/common/store/stateAccess';
import type { PaymentMethodsReply, StoredMethod } from '@/common/types/paymentMethods';
import type { PaymentResult } from '@/common/types/paymentResult';
import { noteCustomer } from '@/common/user/userState';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { userAgent as readUserAgent } from '@/platform/device/device';
import { crashReports } from '@/platform/vendors/crashReports';
import type { DropInError, DropInHandle, SubmittedData } from '@/platform/vendors/dropIn/types';
import { changeDePaymentAccountRequest } from '@/state/apiPurchase';
import { doubtBasket } from '@/state/cart/basket';
import { endForeignSession } from '@/state/user/foreignSession';
import type { PaymentsScreenParams } from '../paymentsScreenParams';
import { getPaymentMethods, hasChoice } from './offeredMethods';
import {
  buildPaymentRequest,
  dropInDetailsRequest,
  isRepaying,
  type PaidWith,
  redirectDetailsRequest,
  typeOf,
} from './paymentRequests';

/**
 * - `loading`: the methods are asked for
 * - `choosing`: the sheet shows them
 * - `entering`: the sheet leaves, and the form of the chosen method follows
 * - `posted`: a request that may charge the customer is on its way
 * - `atBank`: the bank's page is open
 * - `done`: the caller has its answer
 */
export type Stage = 'loading' | 'choosing' | 'entering' | 'posted' | 'atBank' | 'done';

export interface PaymentState {
  stage: Stage;
  methods?: PaymentMethodsReply;
  /** Of the method in use; empty until there is one. */
  type: string;
}

/** What a payment needs of its screen. */
export interface PaymentHost {
  show(state: PaymentState): void;
  /** False once the customer has left. */
  isOpen(): boolean;
  navigationBack(): void;
  dropIn(): DropInHandle | null;
  showBankPage(url: string): Promise<string | undefined>;
}

export const paymentAtStart: PaymentState = { stage: 'loading', type: '' };

const SAME_IBAN_TOAST = 4000;
const CONFIRMED_ELSEWHERE: string[] = [PaymentType.IDEAL, PaymentType.PAYPAL];

/**
 * One opening of the payment screen, from the list of methods to the caller's answer. Each step is taken only from the
 * stage before it, so nothing is charged twice or after the customer left, and the caller hears exactly once. It
 * outlives its screen: a payment that was posted is answered by its reply.
 */
export function createPayment(params: PaymentsScreenParams, host: PaymentHost) {
  const client = PaymentAPIClient.getInstance();
  const preset = params.initiatePaymentMethod;
  const isStillHere = noteCustomer();
  let state = paymentAtStart;
  let userAgent = '';
  let isStored = false;

  function enter(stage: Stage, more?: Partial<PaymentState>) {
    state = { ...state, ...more, stage };
    host.show(state);
  }
  const isAt = (stage: Stage) => state.stage === stage && host.isOpen();

  /**
   * The screen closes first, so that the caller may open the next. The answer is for the customer who paid alone, be it
   * in the account that their order has `opened`.
   */
  function end(answer?: () => void, opened?: string) {
    if (state.stage === 'done') return;
    enter('done');
    host.navigationBack();
    try {
      if (isStillHere(opened)) return answer?.();
      // A guest who has logged in meanwhile has brought along the basket that was paid for.
      doubtBasket();
      if (opened && params.password) endForeignSession().catch(crashReports.recordError);
    } finally {
      params.onEnd?.();
    }
  }
  const proccessError = (message?: string, hasFailed?: true, detail?: PaymentResult | Error | string) =>
    end(() => params.onError?.(message, state.type, hasFailed, detail));
  const proccessFailure = (result: PaymentResult) =>
    proccessError(getConfigJs().paymentMessages?.paymentFailHeader || 'Payment failed', true, result);
  /** The customer gave up. At the bank they may have paid all the same: its page doesn't always lead back. */
  function paymentModalClose() {
    if (state.stage === 'atBank') doubtBasket();
    proccessError(ErrorPayments.Incomplete, undefined, ErrorPayments.Incomplete);
  }
  const proccessErrorOpenPaymentModal = () => (host.isOpen() ? enter('choosing') : paymentModalClose());

  function proccessResult(reply: PaymentResult) {
    const result = params.retryPayment && !isStored ? { ...reply, retryPayment: true } : reply;
    const outcome = readPaymentOutcome(reply);
    if (outcome === 'accepted') end(() => params.onSuccess?.(result), reply.additionalData?.crmId);
    else if (outcome === 'action') askBank(result);
    else if (outcome === 'cancelled' && !preset && !isStored) proccessErrorOpenPaymentModal();
    else proccessFailure(result);
  }

  /** `hasFailed` is what the caller hears when the request itself fails. */
  function post(request: Promise<PaymentResult>, hasFailed: true | undefined) {
    enter('posted');
    request.then(proccessResult, (error: Error) => proccessError(error.message, hasFailed, error));
  }

  function pay(paidWith: PaidWith) {
    isStored = 'stored' in paidWith;
    state = { ...state, type: typeOf(paidWith) };
    const request = buildPaymentRequest(params, paidWith, userAgent);
    if (isRepaying(params)) post(client.fetchRepayment(request), undefined);
    else post(client.fetchPayments(request), true);
  }

  function askBank(result: PaymentResult) {
    const { action = {} } = result;
    // Nothing is charged without the bank's word.
    if (!host.isOpen()) return paymentModalClose();
    if (!action.url) return proccessFailure(result);
    enter('atBank');
    if (isStored) host.showBankPage(action.url).then(hitPaymentDetailsForSaved);
    else host.dropIn()?.handleAction(action);
  }

  function hitPaymentDetailsForSaved(redirectResult?: string) {
    if (!redirectResult || !isAt('atBank')) return paymentModalClose();
    post(client.fetchPaymentDetails(redirectDetailsRequest(params, redirectResult)), true);
  }

  function handleExistingIbanError() {
    showToast(params.sameIbanError, undefined, undefined, undefined, SAME_IBAN_TOAST);
    end();
  }

  /** Nothing is paid: whoever opened the screen watches the store for the outcome. */
  function changeAccount({ paymentMethod }: SubmittedData) {
    const { type, iban } = paymentMethod;
    if (iban && params.existingIbans?.includes(iban.replace(/\s/g, ''))) return handleExistingIbanError();
    const wayBack = CONFIRMED_ELSEWHERE.includes(type) && { redirects: { returnUrlApp: returnUrl } };
    dispatch(changeDePaymentAccountRequest({ paymentDetails: { paymentMethod }, ...wayBack }));
    proccessError();
  }

  return {
    async begin() {
      readUserAgent().then(
        (agent) => {
          userAgent = agent;
        },
        () => undefined,
      );
      let kind: FailureKind | undefined;
      const methods = await getPaymentMethods(params).catch((failure: Failure) => {
        kind = failure.kind;
      });
      if (!isAt('loading')) return;
      if (!methods || (!preset && !hasChoice(methods))) {
        tellFailure({ kind, code: ERROR_TYPES.PAYMENTS_ERROR });
        return paymentModalClose();
      }
      enter(preset ? 'entering' : 'choosing', { methods, type: preset ?? '' });
      if (preset) host.dropIn()?.start(preset);
    },

    /** Hides the sheet. Answers what follows once it has gone, or nothing for a second press. */
    choose(method: { type: string }, stored?: StoredMethod) {
      if (!isAt('choosing')) return undefined;
      enter('entering', { type: method.type });
      return () => {
        if (!isAt('entering')) return;
        if (stored) pay({ stored });
        else host.dropIn()?.start(method.type);
      };
    },

    /** For the sheet's cross. Answers what follows once the sheet has gone, or nothing for a second press. */
    closeSheet() {
      if (!isAt('choosing')) return undefined;
      enter('entering');
      return paymentModalClose;
    },

    didSubmitCallback(entered: SubmittedData) {
      if (!isAt('entering')) return;
      if (params.isChangeAccount) changeAccount(entered);
      else pay({ entered });
    },

    didProvideCallback(data: object) {
      // The customer has agreed at the bank, so a failure must not pass without a word.
      if (isAt('atBank')) post(client.fetchPaymentDetails(dropInDetailsRequest(params, data)), true);
    },

    didFailCallback({ errorCode, message }: DropInError) {
      if (errorCode === 'leftAtBank' || !host.isOpen()) paymentModalClose();
      else if (!preset) proccessErrorOpenPaymentModal();
      else proccessError(message, state.type === PaymentType.APPLE_PAY || undefined);
    },

    /** The screen has gone. */
    leave() {
      if (state.stage !== 'posted') paymentModalClose();
    },
  };
}
