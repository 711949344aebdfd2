import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { DE, NL } from '@/common/constants/countries';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import { fetchNLTopupContentRequest } from '@/content/aemMinor';
import {
  fetchAllSimOfferContentRequest,
  fetchFreeSimAEMContentRequest,
  fetchPostPaidAgeValidationRequest,
  fetchRoVeririChangePlaneContentRequest,
  fetchRoVeririDashboardContentRequest,
  fetchUsageDetailContentRequest,
} from '@/content/aemOffers';
import { fetchAutoRenewConfirmationContentRequest, fetchCartContentRequest } from '@/content/aemPurchase';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants as urls } from '@/gateway/urls';
import { refreshSettings } from '@/state/user/place';
import { useDashboard } from '../model/DashboardModel';

/** The content pages that the dashboard reads, and the global configuration, which may have changed. */
export function useContentPages() {
  const dispatch = useDispatch();
  const isFocused = useFocusAfterPaint();
  const country = useDashboard(({ country }) => country);
  const [isNL, isDE] = [country === NL, country === DE];
  const always = { always: true };

  useContentPage(
    ({ aemOffers }) => aemOffers.roVeririDashboard,
    urls.FETCH_ROVERIRI_DASHBOARD_CONTENT_URL,
    () => fetchRoVeririDashboardContentRequest(),
    always,
  );
  useContentPage(
    ({ aemPurchase }) => aemPurchase.cart,
    urls.FETCH_CART_CONTENT_URL,
    () => fetchCartContentRequest(),
  );
  useContentPage(
    ({ aemOffers }) => aemOffers.usageDetail,
    urls.FETCH_USAGE_DETAIL,
    () => fetchUsageDetailContentRequest(),
    always,
  );
  useContentPage(
    ({ aemOffers }) => aemOffers.postpaidAgeValidation,
    urls.POSTPAID_AGE_VALIDATION_CONTENT_URL,
    () => fetchPostPaidAgeValidationRequest(),
    always,
  );
  useContentPage(
    ({ aemPurchase }) => aemPurchase.autoRenewConfirmationContent,
    isNL ? undefined : urls.FETCH_AUTO_RENEW_CONFIRMATION_CONTENT_URL,
    () => fetchAutoRenewConfirmationContentRequest(),
    always,
  );
  useContentPage(
    ({ aemOffers }) => aemOffers.allSimOffers,
    isNL || isDE ? urls.FETCH_ALL_SIM_OFFERS_CONTENT_URL : undefined,
    () => fetchAllSimOfferContentRequest(),
  );
  useContentPage(
    ({ aemOffers }) => aemOffers.changePlanDetails,
    isDE ? urls.FETCH_MANAGE_PLAN_URL : undefined,
    () => fetchRoVeririChangePlaneContentRequest(),
    always,
  );
  useContentPage(
    ({ aemOffers }) => aemOffers.freeSim,
    isDE ? urls.FETCH_FREE_SIM_CONTENT_URL : undefined,
    () => fetchFreeSimAEMContentRequest(),
  );
  useContentPage(
    ({ aemMinor }) => aemMinor.nlTopUp,
    isNL ? urls.FETCH_NL_TOPUP_CONTENT_URL : undefined,
    () => fetchNLTopupContentRequest(urls.FETCH_NL_TOPUP_CONTENT_URL),
  );

  useEffect(refreshSettings, []);

  useEffect(() => {
    if (isFocused) dispatch(fetchCartContentRequest());
  }, [isFocused]);
}
