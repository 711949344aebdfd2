import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { checkAdvertOverlayPopup, showAddPaymentOverlay } from '../checks/overlays';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** Finds out whether the reminder of a payment method or an advert is due. */
export function useOverlays() {
  const model = useDashboardModel();
  const numbers = useSelector(({ apiUser }: RootState) => apiUser.multiMsisdnDetails.data);
  const reminder = useDashboard(({ paymentMethods, userDetails, blocks }) => ({
    paymentMethods,
    userDetails,
    texts: blocks.updatePaymentMethod,
  }));
  const advert = useDashboard(({ paymentMethods, userDetails, blocks, configJs, nicknameTooltipClosed }) => ({
    paymentMethods,
    userDetails,
    texts: blocks.dynamicBanner,
    configJs,
    nicknameTooltipClosed,
  }));

  useEffect(() => {
    const { paymentMethods, texts } = reminder;
    if (paymentMethods && (texts?.addPaymentMethodOverlay || texts?.setDefaultPaymentOverlay)) {
      void showAddPaymentOverlay(model);
    }
  }, [reminder]);

  useEffect(() => {
    const isKnown = advert.paymentMethods && advert.userDetails && Object.keys(advert.configJs).length > 0;
    if (isKnown && numbers) void checkAdvertOverlayPopup(model);
  }, [advert, numbers]);
}
