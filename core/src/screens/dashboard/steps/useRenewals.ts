import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { FR } from '@/common/constants/countries';
import { pickMethodToDefault } from '@/common/purchase/defaultMethod';
import type { RootState } from '@/common/store/stateAccess';
import { callUpdateRecurringTopupIdle, setAutoPlanIdle } from '@/state/apiMinor';
import { setPaymentMethodDefaultIdle } from '@/state/apiPurchase';
import { isDashboardOpen } from '../actions/isDashboardOpen';
import { actionSetDefault, forgetRenewal, isRenewalDue, sendWaitingRenewal } from '../actions/renewals';
import { checkAutoRenewExpiredRequest, requestDashboardData } from '../actions/requests';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { useOutcome } from './useOutcome';

/** Takes renewals through: the payment method they need, their request, and what became of it. */
export function useRenewals() {
  const model = useDashboardModel();
  const { latest, set, dispatch } = model;
  const isFocused = useIsFocused();

  useOutcome(({ apiMinor }) => apiMinor.autoPlan, {
    success: ({ data, payload }) => {
      set({ busy: false, autoRenewSaving: false });
      forgetRenewal(model);
      requestDashboardData(model);
      const { isAutoRenew } = payload;
      const isRefused = isAutoRenew && data.setPlanAutoRenew === false;
      if (!isDashboardOpen() || isRefused) return;
      LogsManager.getInstance().logAutoRenewPlan(Boolean(isAutoRenew));
      dispatch(setAutoPlanIdle());
      if (isFocused) set({ renewSuccessVisible: true });
    },
    failure: () => {
      set({ busy: false, autoRenewSaving: false });
      forgetRenewal(model);
      requestDashboardData(model);
    },
  });

  useOutcome(({ apiMinor }) => apiMinor.callUpdateRecurring, {
    success: ({ payload }) => {
      requestDashboardData(model);
      LogsManager.getInstance().logAutoRenewTopUp(Boolean(payload.isActive));
      set({ busy: false });
      forgetRenewal(model);
      if (isDashboardOpen() && latest().paymentFlowOpen) set({ autoTopUpSuccessVisible: true });
      dispatch(callUpdateRecurringTopupIdle());
    },
    failure: () => {
      set({ busy: false });
      forgetRenewal(model);
      dispatch(callUpdateRecurringTopupIdle());
    },
  });

  usePaymentMethods();
  useRegistrationAfterPayment();
}

/** Makes the method of the last payment the default, then sends what waited for it. */
function usePaymentMethods() {
  const model = useDashboardModel();
  const { latest, set, dispatch } = model;
  const paymentMethods = useDashboard((view) => view.paymentMethods);
  const lastDetail = useSelector(({ oldReducer }: RootState) => oldReducer.paymentDetailId);

  useEffect(() => {
    set({ busy: false });
    if (!paymentMethods) return;
    const { savedMethods, pendingDefaultType, lastRecurringReference, renewalPaid } = latest();
    if (paymentMethods.defaultPaymentMethod) {
      if (renewalPaid) sendWaitingRenewal(model);
      return;
    }
    const method = pickMethodToDefault(savedMethods, {
      type: pendingDefaultType,
      reference: lastRecurringReference || lastDetail,
    });
    if (!method) return;
    set({ pendingDefaultType: undefined });
    actionSetDefault(model, method);
  }, [paymentMethods]);

  useOutcome(({ apiPurchase }) => apiPurchase.paymentMethods, { failure: () => set({ busy: false }) });

  useOutcome(({ apiPurchase }) => apiPurchase.defaultPaymentMethod, {
    success: () => {
      set({ busy: false });
      dispatch(setPaymentMethodDefaultIdle());
      if (!isRenewalDue(model)) return;
      checkAutoRenewExpiredRequest(model);
      sendWaitingRenewal(model);
    },
    failure: () => {
      set({ busy: false });
      if (isRenewalDue(model)) forgetRenewal(model);
      dispatch(setPaymentMethodDefaultIdle());
    },
  });
}

/** Once a purchase is done, a French customer is reminded to register the SIM. */
function useRegistrationAfterPayment() {
  const { latest, set } = useDashboardModel();
  const isDone = useDashboard(({ paymentStarted, paymentFlowOpen }) => paymentStarted && !paymentFlowOpen);
  useEffect(() => {
    if (!isDone) return;
    const { country, legalRegistration } = latest();
    if (country !== FR || legalRegistration?.isLegalRegistered) return;
    set({ legalRegWarningVisible: true, legalRegPopupVisible: true, paymentStarted: false });
  }, [isDone]);
}
