import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { setAEMURL } from '@/common/config/countrySettings';
import { FR } from '@/common/constants/countries';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { enableBackgroundBellAnimation, enableLoginBellAnimation } from '@/gateway/store/oldActions';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { getPaymentMethodsRequest } from '@/state/apiPurchase';
import { getFullUserDetailsRequest, getUserPostpaidStatusRequest } from '@/state/apiUser';
import { selectHasSeveralContracts } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useFetchPurchaseEligibility } from '@/state/purchase/useFetchPurchaseEligibility';
import { sessionRequestFor } from '@/state/user/selectedNumber';
import {
  checkAutoRenewExpiredRequest,
  checkServiceExpiry,
  getActivationStatusRequestAggregator,
  getChangePlanData,
  getMultiMsisdnDetails,
  getRetentionDetailsRequestAggregator,
  offerToAttachNumber,
  requestDashboardData,
  requestDunningState,
  requestMissingContent,
  requestTopUpAmounts,
  requestUsageHistorySettings,
} from '../actions/requests';
import { checkIsAllowedToRegister } from '../checks/legalRegistration';
import { type DashboardModel, useDashboard, useDashboardModel } from '../model/DashboardModel';

/** What the dashboard asks when it opens; the rest follows as it comes into view. */
function requestOnce(model: DashboardModel) {
  const { latest, dispatch } = model;
  const { phone, configJs, userDetails } = latest();
  dispatch(getFullUserDetailsRequest());
  requestTopUpAmounts(model);
  if (phone) getRetentionDetailsRequestAggregator(model);
  // Of several contracts one may have an open bill. Asked only after the plans, its notice would push them down.
  const isAllowed = configJs.applicationConfigs?.multiMsisdnsConfigs?.postpaid?.enabled;
  if (isAllowed && (userDetails?.msisdns?.length ?? 0) > 1) dispatch(getUserPostpaidStatusRequest());
}

/** What it asks each time that it comes into view. */
function requestOnFocus(model: DashboardModel, isReturn: boolean) {
  const { latest, dispatch } = model;
  const { country, hasNumber, phone } = latest();
  if (country === FR && hasNumber) checkIsAllowedToRegister(model);
  getMultiMsisdnDetails(model);
  dispatch(sessionRequestFor(phone));
  // Who has declined a moment ago gets the offer when they come back to this page.
  if (isReturn || !TemporaryMemory.getInstance().isNumberCheckPutOff) offerToAttachNumber(model);
  requestMissingContent(model);
  requestDashboardData(model);
  dispatch(getPaymentMethodsRequest());
}

/** The customer went on before its code had come. Shop, checkout and menus count on what it loads. */
function requestUnseen(model: DashboardModel) {
  if (!model.latest().hasNumber) return;
  getMultiMsisdnDetails(model);
  requestMissingContent(model);
  requestDashboardData(model);
}

/** Sends the requests of the dashboard when they are due; `useAnswers` takes what comes back. */
export function useRequests() {
  const model = useDashboardModel();
  const { set, dispatch } = model;
  const isFocused = useFocusAfterPaint();
  const due = useDashboard(({ phone, prepaidFlag, country, configJs, blocks, activation }) => ({
    phone,
    prepaidFlag,
    country,
    repayment: configJs.dunning?.enableRepayment,
    severalNumbers: configJs.applicationConfigs?.multiMsisdnsConfigs?.postpaid?.enabled,
    expiryWarning: configJs.applicationConfigs?.enableServiceExpiry,
    warningDays: blocks.simBlockExpiry?.warningDays,
    usageSettings: blocks.usageDetails?.settings?.enabled,
    expiryDate: activation?.expiryDate,
  }));

  // Not after the paint, or the page would be seen where it was left.
  const isInView = useIsFocused();
  // A code is asked for far down the page, and what it opens shows there.
  const keepsPlace = useRef(false);
  useEffect(() => {
    if (!isInView)
      keepsPlace.current = navigationRef.getCurrentRoute()?.name === ScreenMap.AddressVerificationScreen;
    else if (!keepsPlace.current) model.scrollToTop({ animated: false });
  }, [isInView]);

  useFetchPurchaseEligibility(isFocused);
  useEffect(() => requestOnce(model), []);
  useEffect(() => getActivationStatusRequestAggregator(model), [due.phone]);

  // Asked before the plans: its warning stands above them, and would push them down if it came later.
  useEffect(() => {
    if (isFocused && due.phone) checkAutoRenewExpiredRequest(model);
  }, [isFocused, due.phone]);

  const wasInView = useRef(false);
  useEffect(() => {
    set({ contractTabOpen: false });
    if (isFocused) {
      requestOnFocus(model, wasInView.current);
      wasInView.current = true;
    } else {
      if (!wasInView.current) requestUnseen(model);
      dispatch(enableBackgroundBellAnimation(false));
      dispatch(enableLoginBellAnimation(false));
    }
  }, [isFocused]);

  useEffect(() => {
    if (isFocused) getChangePlanData(model);
  }, [isFocused, due.phone, due.prepaidFlag]);

  useEffect(() => {
    if (isFocused) requestDunningState(model);
  }, [isFocused, due.phone, due.repayment]);

  const hasSeveralContracts = useSelector(selectHasSeveralContracts);
  useEffect(() => requestUsageHistorySettings(model), [due.usageSettings, hasSeveralContracts]);
  useEffect(() => checkServiceExpiry(model), [due.expiryDate, due.warningDays, due.expiryWarning]);
  useEffect(() => setAEMURL(due.country), [due.severalNumbers]);
}
