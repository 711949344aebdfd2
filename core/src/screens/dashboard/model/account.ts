import { createSelector } from '@reduxjs/toolkit';
import { Config } from '@/common/config/config';
import { DE, FR, GB } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import { activationSnapshot, dashboardSnapshot, ofSelectedNumber } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { SavedPaymentMethod } from '@/common/types/paymentMethods';
import { isPrepaidType } from '@/common/user/planType';
import type { DashboardState } from './dashboardState';

/** Reads the app's state and the screen's own. */
export type Read<Value> = (root: RootState, own: DashboardState) => Value;

export const country = (): string => Config.countryCode ?? '';
/** Where friends are referred. */
export const rafCountry = () => [GB, FR, DE].includes(country());

export const userDetails = ({ oldReducer }: RootState) => oldReducer.userDetails;
/** The selected number, "NO NUMBER" when the account has none. */
export const phone = ({ oldReducer }: RootState) => oldReducer.userDetails?.phone;
export const hasNumber = (root: RootState) => Boolean(phone(root)) && phone(root) !== NO_NUMBER;

const NO_SEGMENTS: string[] = [];
export const segments = ({ oldReducer }: RootState) => oldReducer.userDetails?.showfor ?? NO_SEGMENTS;

/** Whether the number is prepaid; null before its first data. */
export function prepaidFlag(root: RootState): boolean | null {
  const data = dashboardSnapshot(root);
  if (!data) return null;
  const type = data.userBillingType || userDetails(root)?.planType;
  return isPrepaidType(type);
}

/** The changes of plan that wait for their day. */
export const planChanges = (root: RootState) =>
  ofSelectedNumber(root, root.apiMinor.changePlanData)?.getPlanChangeRequest;

/** The one row that the number switcher is given. */
export const simRows = createSelector(
  [activationSnapshot, dashboardSnapshot, phone],
  (activated, data, mobileNumber) => [
    {
      id: 1,
      simStatus: activated?.isActive,
      balance: data?.mainBalance ? data.mainBalance[0]?.currentAmount : 0,
      mobileNumber,
      selected: true,
    },
  ],
);

/** Whether the selected number belongs to a partner's brand; undefined while the account's numbers are unknown. */
export const fmvnoFlag = (root: RootState): boolean | undefined =>
  root.apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails?.msisdnDetails?.find(
    ({ msisdn }) => msisdn === phone(root),
  )?.isFmvno;

export const isSimInDunning = (root: RootState): boolean =>
  Boolean(
    root.apiUser.userPostpaidStatus.data?.contracts?.find(({ msisdn }) => msisdn === phone(root))
      ?.isInDunning,
  );

const payments = ({ apiPurchase }: RootState) => apiPurchase.paymentMethods.data?.paymentMethods;

/** The saved payment methods, split by what the app does with them. */
export const methods = createSelector([payments], (saved) => {
  const savedMethods = Array.isArray(saved?.savedPaymentMethods) ? saved.savedPaymentMethods : [];
  const isPayPal = ({ type }: SavedPaymentMethod) => type === 'paypal';
  return {
    paymentMethods: saved,
    savedMethods,
    cardMethods: savedMethods.filter((method) => !isPayPal(method)),
    payPalMethods: savedMethods.filter(isPayPal),
  };
});

export const isWaiting = (status: string) => status === 'loading' || status === 'idle';

/** Whether something that the sections need is still on its way. */
export const sectionsLoading: Read<boolean> = ({ apiUser, apiMinor, aemPurchase }, own) =>
  apiUser.dashboard.status === 'loading' ||
  apiMinor.changePlanData.status === 'loading' ||
  own.busy ||
  isWaiting(aemPurchase.cart.status) ||
  own.pullRefreshing ||
  own.autoRenewSaving;

/** Whether the loader covers the screen. */
export const loaderVisible: Read<boolean> = (root, own) =>
  sectionsLoading(root, own) || own.nicknameRefreshing || root.oldReducer.isLoadingDeeplink;
