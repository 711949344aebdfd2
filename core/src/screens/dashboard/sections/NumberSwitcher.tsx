import { useEffect, useRef } from 'react';
import { FR } from '@/common/constants/countries';
import { ExpandableSim } from '@/components/sims/ExpandableSim';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { refreshNicknames, switchNumber } from '../actions/account';
import { DunningBanner } from '../banners/DunningBanner';
import { type DashboardModel, useDashboard, useDashboardModel } from '../model/DashboardModel';

/** Offers another number. In France the SIM at hand has to be registered first. */
function addNumber({ latest, set }: DashboardModel) {
  const { country, legalRegistration } = latest();
  if (country === FR && !legalRegistration?.isLegalRegistered) {
    set({ legalRegPopupVisible: true, legalRegBlockedVariant: true });
  } else {
    set({ attachSimVisible: true, legalRegBlockedVariant: false });
  }
}

/** The selected number, and the way to the others. */
export function NumberSwitcher() {
  const model = useDashboardModel();
  const { set, navigation } = model;
  const view = useDashboard((view) => ({
    data: view.simRows,
    dashboardAll: view.dashboardSnapshot,
    toggleExpand: view.switcherExpand,
    isDashboardLoading: !view.sectionsLoading,
    showToolTipAfterPopup: view.tooltipAfterOverlay,
    notificationPopUpVisible: view.notificationPromptVisible,
    showLocationAccessPopup: view.locationInfoVisible,
    addPaymentOverlayVisible: view.paymentOverlayVisible,
  }));
  const hasImages = useDashboard(({ contentImages }) => contentImages.length > 0);
  return (
    <ExpandableSim
      {...view}
      noActive
      fromDashboard
      navigation={navigation}
      screenContainerStyle={hasImages ? { marginTop: 0 } : undefined}
      onNickNameToolTipClosed={(nicknameTooltipClosed) => set({ nicknameTooltipClosed })}
      onPressAddNewNumber={() => addNumber(model)}
      onRefreshMsisdn={({ msisdn }) => switchNumber(model, msisdn)}
      onRefreshNickname={() => refreshNicknames(model)}
    />
  );
}

/** Where the switcher is, from the top of the page. */
const SWITCHER_AT = 300;
const UNTIL_OPEN = 500;

/** Names the numbers whose bill is overdue, and leads to them. */
export function OverdueNumbers() {
  const { set, scrollRef, navigation } = useDashboardModel();
  const { isPostpaidMultiMsisdnEnabled, getMsisdnsInDunningState: numbers } = usePostpaidMultiMsisdn();
  const texts = useDashboard(({ blocks }) => blocks.dunningBanner);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  if (!isPostpaidMultiMsisdnEnabled || !numbers?.length) return null;
  const showNumbers = () => {
    scrollRef.current?.scrollTo({ y: SWITCHER_AT, animated: true });
    set({ switcherExpand: true });
    timer.current = setTimeout(() => set({ switcherExpand: false }), UNTIL_OPEN);
  };
  return (
    <DunningBanner
      aemContent={texts}
      dunningMsisdnList={numbers}
      navigation={navigation}
      onPress={showNumbers}
    />
  );
}
