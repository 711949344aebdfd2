import { useEffect, useRef } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import { getPlansUsageRemaining } from '@/common/purchase/planLists';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { updateChangeRequest } from '@/gateway/store/oldActions';
import { updateNotificationMessageStatusIdle } from '@/state/apiUser';
import { customer } from '@/state/user/customer';
import { evaluateLegalRegistration } from '../checks/legalRegistration';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** What follows from new data of the selected number, whichever page has asked for them. */
export function useNewData() {
  const model = useDashboardModel();

  const planChanges = useDashboard((view) => view.planChanges);
  useEffect(() => {
    model.dispatch(updateChangeRequest(planChanges ?? []));
  }, [planChanges]);

  const registration = useDashboard(({ registrationCheck, activation, paymentStarted }) => ({
    registrationCheck,
    activation,
    paymentStarted,
  }));
  useEffect(() => {
    evaluateLegalRegistration(model);
  }, [registration]);

  useDashboardData();
  useGracePeriodReport();
}

function useDashboardData() {
  const { latest, set, dispatch, store } = useDashboardModel();
  const data = useDashboard(({ dashboardSnapshot }) => dashboardSnapshot);
  const bundles = data?.purchaseHistory?.bundles;
  const isFocused = useFocusAfterPaint();
  const reported = useRef<unknown>(undefined);

  useEffect(() => {
    if (!data) return;
    // The dashboard's data count the unread messages, so the count that this phone has kept is out of date.
    dispatch(updateNotificationMessageStatusIdle());
    customer.billedAs(data.userBillingType);
    const { payload } = store.getState().apiUser.dashboard;
    // Prepaid data are completed by a second answer to the same request.
    if (latest().hasNumber && isFocused && payload !== reported.current) {
      reported.current = payload;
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
