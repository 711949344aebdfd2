import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { setAEMURL } from '@/common/config/countrySettings';
import { FR, NL } from '@/common/constants/countries';
import { enableBackgroundBellAnimation, enableLoginBellAnimation } from '@/gateway/store/oldActions';
import { useFetchPurchaseEligibility } from '@/screens/orders/useFetchPurchaseEligibility';
import { getTopUpDataRequest } from '@/state/apiMinor';
import { getPaymentMethodsRequest } from '@/state/apiPurchase';
import { getFullUserDetailsRequest, getUserSessionRequest } from '@/state/apiUser';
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
  requestUsageHistorySettings,
} from '../actions/requests';
import { checkIsAllowedToRegister } from '../checks/legalRegistration';
import { type DashboardModel, useDashboard, useDashboardModel } from '../model/DashboardModel';

/** What the dashboard asks when it opens; the rest follows as it comes into view. */
function requestOnce(model: DashboardModel) {
  const { latest, dispatch } = model;
  const { country, phone } = latest();
  dispatch(getFullUserDetailsRequest());
  if (country !== NL) dispatch(getTopUpDataRequest({ channelName: 'App', countryCode: country }));
  if (phone) getRetentionDetailsRequestAggregator(model);
}

/** What it asks each time that it comes into view. */
function requestOnFocus(model: DashboardModel) {
  const { latest, dispatch } = model;
  const { country, hasNumber, phone } = latest();
  model.scrollToTop({ animated: false });
  if (country === FR && hasNumber) checkIsAllowedToRegister(model);
  getMultiMsisdnDetails(model);
  dispatch(getUserSessionRequest(phone ? { selectedMsisdn: phone } : undefined));
  offerToAttachNumber(model);
  requestDashboardData(model);
  dispatch(getPaymentMethodsRequest());
}

/** Sends the requests of the dashboard when they are due; `useAnswers` takes what comes back. */
export function useRequests() {
  const model = useDashboardModel();
  const { set, dispatch } = model;
  const isFocused = useIsFocused();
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

  useFetchPurchaseEligibility(isFocused);
  useEffect(() => requestOnce(model), []);
  useEffect(() => getActivationStatusRequestAggregator(model), [due.phone]);

  useEffect(() => {
    set({ contractTabOpen: false });
    if (isFocused) {
      requestOnFocus(model);
    } else {
      dispatch(enableBackgroundBellAnimation(false));
      dispatch(enableLoginBellAnimation(false));
    }
  }, [isFocused]);

  useEffect(() => {
    if (isFocused && due.phone) checkAutoRenewExpiredRequest(model);
  }, [isFocused, due.phone]);

  useEffect(() => {
    if (isFocused) getChangePlanData(model);
  }, [isFocused, due.phone, due.prepaidFlag]);

  useEffect(() => {
    if (isFocused) requestDunningState(model);
  }, [isFocused, due.phone, due.repayment]);

  useEffect(() => requestUsageHistorySettings(model), [due.usageSettings]);
  useEffect(() => checkServiceExpiry(model), [due.expiryDate, due.warningDays, due.expiryWarning]);
  useEffect(() => setAEMURL(due.country), [due.severalNumbers]);
}
