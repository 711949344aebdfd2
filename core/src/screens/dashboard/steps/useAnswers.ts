import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { DE } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import { i18n } from '@/common/locales/i18n';
import { getPlansUsageRemaining } from '@/common/purchase/planLists';
import type { RootState } from '@/common/store/stateAccess';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { updateChangeRequest } from '@/gateway/store/oldActions';
import { updateCustomerRafIdle } from '@/state/apiMinor';
import {
  checkAutoRenewCardExpiredIdle,
  getRententionDetailsIdle,
  getUserPostpaidStatusRequest,
  getUserSessionIdle,
} from '@/state/apiUser';
import { usePostpayPromotions } from '@/state/contracts/usePostpayPromotions';
import {
  getCustomerRafCalls,
  navigateVerifyScreen,
  tellPlanType,
  updateSessionData,
} from '../actions/account';
import { isDashboardOpen } from '../actions/isDashboardOpen';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { useOutcome } from './useOutcome';

const NOT_ALLOWED = 'You are not allowed to see this information';

/** What the dashboard does with the answers to its requests. */
export function useAnswers() {
  const model = useDashboardModel();
  const { latest, set, dispatch } = model;
  const isFor = ({ payload }: { payload?: { msisdn?: string } }) => payload?.msisdn === latest().phone;

  useOutcome(({ apiUser }) => apiUser.dashboard, {
    success: () =>
      set({
        busy: false,
        ...(latest().country === DE ? { dunningPopupVisible: latest().dashboardDunning } : {}),
      }),
    failure: ({ message }) => {
      if (latest().phone === NO_NUMBER && String(message).includes(NOT_ALLOWED)) navigateVerifyScreen(model);
      set({ busy: false, dunningPopupVisible: false });
    },
  });

  useOutcome(({ apiUser }) => apiUser.userSession, {
    success: ({ data, payload }) => {
      updateSessionData(model, data.getSessionStatus, payload?.selectedMsisdn);
      dispatch(getUserSessionIdle());
    },
    failure: ({ message, code }) => {
      showToast(message, undefined, ERROR_TYPES.SYSTEM_ERROR, code);
      dispatch(getUserSessionIdle());
    },
  });

  useOutcome(({ apiUser }) => apiUser.getRententionDetails, {
    success: (record) => {
      if (isFor(record)) set({ retentionInfo: record.data.getRetentionDetails ?? {} });
      dispatch(getRententionDetailsIdle());
    },
    failure: () => dispatch(getRententionDetailsIdle()),
  });

  useOutcome(({ apiUser }) => apiUser.checkAutoRenewCardExpired, {
    success: (record) => {
      const isExpired = Boolean(record.data.checkAutoRenewAndCardExpired?.isExpired);
      if (isFor(record)) set({ autoRenewCardExpired: isExpired });
      dispatch(checkAutoRenewCardExpiredIdle());
    },
    failure: () => dispatch(checkAutoRenewCardExpiredIdle()),
  });

  useOutcome(({ apiMinor }) => apiMinor.updateCustomerRaf, {
    success: () => {
      if (!latest().rafCountry || !isDashboardOpen()) return;
      getCustomerRafCalls(model);
      LogsManager.getInstance().logRafEnrollComplet(true);
      dispatch(updateCustomerRafIdle());
    },
    failure: ({ code }) => {
      if (!isDashboardOpen()) return;
      showToast(i18n.t('somethingWentWrongPleaseTryAgain'), undefined, ERROR_TYPES.SYSTEM_ERROR, code);
      dispatch(updateCustomerRafIdle());
      LogsManager.getInstance().logRafEnrollComplet(false);
    },
  });

  const planChanges = useDashboard((view) => view.planChanges);
  useEffect(() => {
    dispatch(updateChangeRequest(planChanges ?? []));
  }, [planChanges]);
  useOutcome(({ apiMinor }) => apiMinor.changePlanData, {
    success: () => set({ busy: false }),
    failure: () => set({ busy: false }),
  });

  const { bestOffers } = usePostpayPromotions();
  useEffect(() => set({ postpaidBestOffers: bestOffers }), [bestOffers]);

  useDashboardData();
  useNumberList();
  useGracePeriodReport();
}

/** What follows from new dashboard data. */
function useDashboardData() {
  const model = useDashboardModel();
  const { latest, set } = model;
  const data = useDashboard(({ dashboardSnapshot }) => dashboardSnapshot);
  const bundles = data?.purchaseHistory?.bundles;
  const isFocused = useFocusAfterPaint();

  useEffect(() => {
    if (!data) return;
    set({ unreadCount: data.unreadNotifications });
    tellPlanType(model, data.userBillingType);
    if (latest().hasNumber && isFocused) {
      LogsManager.getInstance().logDashboardView({
        user_type: data.plans?.map(({ offer }) => offer?.billingType),
        usage_remaining: getPlansUsageRemaining(data.plans),
      });
    }
  }, [data]);

  useEffect(() => {
    if (!bundles?.length) {
      set({ expiredBundleOffers: undefined });
      return;
    }
    const { phone } = latest();
    fetchAllOfferDetails(...bundles.map(({ productId }) => productId)).then((expiredBundleOffers) => {
      if (latest().phone === phone) set({ expiredBundleOffers });
    });
  }, [bundles]);

  const freeAddons = data?.freeAddons;
  useEffect(() => {
    if (!freeAddons?.length) {
      set({ freeAddonDetails: undefined });
      return;
    }
    const { phone } = latest();
    fetchAllOfferDetails(freeAddons.map(({ accountId }) => String(accountId))).then((offers) => {
      if (!offers || latest().phone !== phone) return;
      const offerOf = (id: unknown) => offers.find((offer) => String(offer.id) === String(id));
      set({ freeAddonDetails: freeAddons.map((addon) => ({ ...addon, ...offerOf(addon.accountId) })) });
    });
  }, [freeAddons]);
}

/** Reports once that a customer whose plan ran out saw the free one that follows it. */
function useGracePeriodReport() {
  const isFocused = useFocusAfterPaint();
  const isReported = useRef(false);
  const isShown = useDashboard(
    ({ freePlans, expiredBundleOffers, showExpiredBundles }) =>
      freePlans.length > 0 && showExpiredBundles && Boolean(expiredBundleOffers?.length),
  );
  useEffect(() => {
    if (!isShown || !isFocused || isReported.current) return;
    isReported.current = true;
    LogsManager.getInstance().logGracePeriodNotification();
  }, [isShown, isFocused]);
}

/** Keeps what depends on the list of the account's numbers. */
function useNumberList() {
  const { latest, set, dispatch } = useDashboardModel();
  const status = useSelector(({ apiUser }: RootState) => apiUser.multiMsisdnDetails.status);
  const billingType = useDashboard(({ dashboardSnapshot }) => dashboardSnapshot?.userBillingType);

  useEffect(() => {
    const isSettled = status === 'success' || status === 'failure';
    if (!isSettled) return;
    if (billingType?.toLowerCase() === 'postpaid') dispatch(getUserPostpaidStatusRequest());
    if (latest().nicknameRefreshing) set({ nicknameRefreshing: false });
  }, [status, billingType]);
}
