import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { ERROR_CODES } from '@/common/constants/errorCodes';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { dayjs } from '@/common/dates/dayjs';
import { ERROR_TYPES } from '@/common/enums/errors';
import { PaymentError, PaymentMethodType, PaymentType } from '@/common/enums/payments';
import { PENDING_CONTRACT, UserTypeIdentifier } from '@/common/enums/users';
import { showToast, tellFailure } from '@/common/errors/toasts';
import { useLater } from '@/common/hooks/timers';
import { bankDeclineIn, orderIdOf } from '@/common/purchase/paymentOutcome';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { BIRTH_DATE_FORMAT } from '@/components/dates/BirthDateField';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import type { UserDetails } from '@/gateway/store/oldState';
import { goHome, moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { PaymentsScreenParams } from '@/screens/payments/paymentsScreenParams';
import { updatePaymentSuccess } from '@/state/minor';
import { useSubmit } from '@/state/requests/useSubmit';
import { customer } from '@/state/user/customer';
import { sessionRequestFor } from '@/state/user/selectedNumber';
import type { PaymentConfirmationParams } from '../confirmationParams';
import { analyticsItemsOf, type NewContract, type PersonalData } from './contractOrder';

/** The result of a failed payment has gone by then, in milliseconds. */
const BEFORE_RETRY = 1000;

/** The customer as the contract names them. Only its payment may know their company: the next order is private. */
export function signerOf(
  user: UserDetails | undefined,
  { msisdn, businessSubscription }: NewContract,
  { personalDetailsInfo }: PersonalData,
): UserDetails {
  const { txtFirstName, txtLastName, selectedTitleOption, txtDOB } = personalDetailsInfo;
  const { txtCompanyName, txtkvkNumber, txtvatNumber } = personalDetailsInfo;
  return {
    ...user,
    phone: msisdn,
    firstName: txtFirstName,
    lastName: txtLastName,
    salutationText: selectedTitleOption ? selectedTitleOption.value : undefined,
    dob: dayjs(txtDOB, BIRTH_DATE_FORMAT).format('YYYY-MM-DDTHH:mm:ss'),
    ...(businessSubscription && {
      companyDetails: { companyName: txtCompanyName, kvkNumber: txtkvkNumber, vatNumber: txtvatNumber },
    }),
  };
}

/** Signs the contract by a payment of nothing with iDEAL, and shows how that went. */
export function useContractPayment({ navigation, route }: ScreenProps<'ConfirmOrderScreenNL'>) {
  const { cartData, personalData, address } = route.params ?? {};
  const { later, cancelLater } = useLater();
  const logs = LogsManager.getInstance();
  const items = analyticsItemsOf(cartData);

  function navigateToPaymentConfirmation(orderId: string, failure?: PaymentConfirmationParams) {
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      orderId,
      paymentMethodIdentifier: PaymentMethodType.IDEAL,
      guestLogin: false,
      screenName: ScreenMap.ConfirmOrderScreenNL,
      openPaymentMethod: () => later(BEFORE_RETRY, onClickPayments),
      ...failure,
    });
  }

  function onSuccessPayments(result: PaymentResult) {
    const orderId = orderIdOf(result);
    const kind = result.additionalData?.analyticsData ?? result.additionalData?.analyticData;
    logs.log(items, LogType.PURCHASE, {
      transaction_id: orderId,
      affiliation: '',
      value: 0,
      currency: Config.countryCurrency,
      tax: 0,
      shipping: 0,
      transaction_type: kind?.transaction_type,
      payment_type: kind?.payment_type,
      product_group: logs.getCombinedProductGroup(items),
      discount: 0,
    });
    logs.logPreToPostComplete(true);
    const { type, password } = getState().oldReducer.userDetails ?? {};
    navigateToPaymentConfirmation(orderId);
    if (type !== UserTypeIdentifier.NEW_USER || !password) dispatch(updatePaymentSuccess(true));
  }

  const onErrorPayments: PaymentsScreenParams['onError'] = (
    errorText,
    paymentType,
    reportFailure,
    detail,
  ) => {
    if (errorText?.includes('Not eligible')) {
      dispatch(updateGlobalModal(true));
    } else if (errorText?.includes(PaymentError.email_regex_error)) {
      navigateToPaymentConfirmation(PAYMENT_UNSUCCESSFUL, { error: PaymentError.email_regex_error });
    } else if (reportFailure) {
      navigateToPaymentConfirmation(PAYMENT_UNSUCCESSFUL, bankDeclineIn(detail));
      logs.log(items, LogType.PAYMENT_ERROR, {
        error_type: errorText,
        payment_type: paymentType || 'payment type',
      });
    }
    logs.logPreToPostComplete(false);
  };

  function openPayment() {
    if (!cartData || !personalData || !address || !navigation.isFocused()) return;
    const userDetails = signerOf(getState().oldReducer.userDetails, cartData, personalData);
    logs.log(items, LogType.CHECKOUT_PAYMENT, { value: Number(cartData.grandTotalAmount) });
    moveTo(navigation, 'navigate', ScreenMap.PaymentsScreen, {
      amount: 0,
      orderItems: [cartData.orderItems],
      postpaidProductName: cartData.offerDetails[0]?.name,
      method: PaymentType.IDEAL,
      initiatePaymentMethod: PaymentType.IDEAL,
      pre2postMsisdn: userDetails.phone,
      userDetails,
      addresses: [address],
      portIn: personalData.portIn,
      onSuccess: onSuccessPayments,
      onError: onErrorPayments,
    });
  }

  // A payment whose reply was lost may have signed the contract.
  const { submit: askForContract, isSending: isChecking } = useSubmit(sessionRequestFor, {
    onSuccess(session) {
      customer.sessionRenewed(session);
      if (!session.data.getSessionStatus?.showfor?.includes(PENDING_CONTRACT)) return openPayment();
      if (!navigation.isFocused()) return;
      // The dashboard tells when it begins.
      goHome(navigation);
      showToast(undefined, undefined, ERROR_TYPES.USER_ERROR, ERROR_CODES.HAVE_PENDING_CONTRACT);
    },
    onFailure: tellFailure,
  });

  function onClickPayments() {
    cancelLater();
    if (navigation.isFocused()) askForContract(cartData?.msisdn);
  }

  return { onClickPayments, isChecking };
}
