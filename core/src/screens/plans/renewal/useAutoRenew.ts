import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { FR } from '@/common/constants/countries';
import { dayjs } from '@/common/dates/dayjs';
import { SurveyFlow } from '@/common/enums/journeys';
import { PaymentType } from '@/common/enums/payments';
import { RecurringEnum } from '@/common/enums/plans';
import { getCurrentNavigationRoute } from '@/common/nav/routes';
import { isPurchaseBlocked } from '@/common/purchase/purchaseBlocked';
import type { RootState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { setAutoPlanIdle, setAutoPlanRequest } from '@/state/apiMinor';
import { updatePaymentSuccess } from '@/state/minor';
import { useSubmit } from '@/state/requests/useSubmit';
import { dashboardSnapshot } from '@/state/user/selectedNumber';
import type { PlanRow } from '../planCard/planRow';
import { ensureDefaultMethod } from './ensureDefaultMethod';
import { endWaitingRenewal, keepRenewalWaiting, showPaymentsDropIn } from './renewalPayment';

const FIXED_DAYS = 5;

/** In France the renewal of some plans can't be stopped in the last days before it. */
export function isRenewalFixed(
  { isSimoPlus, recurring }: Pick<PlanRow, 'isSimoPlus' | 'recurring'>,
  country: string | undefined,
): boolean {
  if (country !== FR || !isSimoPlus || !recurring?.isAutoRenew || !recurring.expiryDate) return false;
  const days = dayjs(recurring.expiryDate).diff(dayjs(), 'day');
  return days >= 0 && days <= FIXED_DAYS;
}

/**
 * The renewal switches of the page of all plans. It sees its own renewals through, so the dashboard beneath it sends
 * none of them. `onChanged`: the number's data are out of date.
 */
export function useAutoRenew(navigation: Navigation, onChanged: () => void) {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const [dialog, setDialog] = useState<'fixed' | 'question' | 'saved'>();
  const [askedPlan, setAskedPlan] = useState<PlanRow>();
  const [wasSwitchedOn, setSwitchedOn] = useState(false);
  const [blockToggle, setBlockToggle] = useState(false);
  const [isStoringMethod, setStoringMethod] = useState(false);
  const [surveyFlow, setSurveyFlow] = useState('');

  const { submit, isSending } = useSubmit(({ apiMinor }) => apiMinor.autoPlan, {
    onSuccess({ data, payload }) {
      endWaitingRenewal();
      // A customer who has gone there meanwhile hears it from the dashboard.
      if (getCurrentNavigationRoute() === ScreenMap.DashboardScreen) return;
      onChanged();
      if (payload.isAutoRenew && data.setPlanAutoRenew === false) return;
      LogsManager.getInstance().logAutoRenewPlan(Boolean(payload.isAutoRenew));
      setSwitchedOn(Boolean(payload.isAutoRenew));
      if (isFocused) setDialog('saved');
    },
    onFailure: endWaitingRenewal,
    idle: setAutoPlanIdle,
  });

  function setAutoRenewPlan({ offerId: planId }: PlanRow, isAutoRenew: boolean) {
    if (isPurchaseBlocked()) return;
    const state = store.getState();
    const msisdn = state.oldReducer.userDetails?.phone ?? '';
    const setAutoPlanRenewReq = () => submit(setAutoPlanRequest({ planId, isAutoRenew, msisdn }));
    keepRenewalWaiting(RecurringEnum.PLANS_RECURRING, { offerId: planId }, isAutoRenew, msisdn);
    if (!isAutoRenew || dashboardSnapshot(state)?.cpaExists) {
      setAutoPlanRenewReq();
      return;
    }
    const onSuccess = async (result: PaymentResult) => {
      // This kind of payment may take a while to show among the methods; nobody waits for it.
      setStoringMethod(result.paymentMethod?.type !== PaymentType.KLARNA_PAYNOW);
      if (await ensureDefaultMethod(store, result)) setAutoPlanRenewReq();
      else endWaitingRenewal();
      setStoringMethod(false);
    };
    showPaymentsDropIn(navigation, state, { amount: 0, planId, onSuccess });
  }

  const closeDialog = () => setDialog(undefined);
  return {
    isBusy: isSending || isStoringMethod,
    dialog,
    /** Once a switch has met the French rule, none moves any more. */
    blockToggle,
    surveyFlow,
    closeDialog,
    autoRenewSwitchCallback(isOn: boolean, plan: PlanRow) {
      setAskedPlan(plan);
      if (isRenewalFixed(plan, Config.countryCode)) {
        setBlockToggle(true);
        setDialog('fixed');
      } else if (isOn) setAutoRenewPlan(plan, true);
      else setDialog('question');
    },
    confirmSwitchOff() {
      closeDialog();
      if (askedPlan) setAutoRenewPlan(askedPlan, false);
    },
    /** Now there is room to ask for a review, or for the reason. */
    onSavedDialogGone() {
      if (wasSwitchedOn) store.dispatch(updatePaymentSuccess(true));
      else setSurveyFlow(SurveyFlow.AppAutoRenewDisable);
    },
  };
}

export type AutoRenew = ReturnType<typeof useAutoRenew>;
