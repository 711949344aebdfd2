import { DE } from '@/common/constants/countries';
import { openOutside } from '@/common/links/outside';
import { callPhoneNumber } from '@/common/links/phone';
import { toContentUrl } from '@/common/links/url';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { DunningPopUp, useDunningHeading } from '../banners/DunningPopUp';
import { type DashboardModel, useDashboard, useDashboardModel } from '../model/DashboardModel';

/** Leads to the payment; or, where the bill can't be paid in the app, to those who help. */
function settle({ latest, set, navigation }: DashboardModel) {
  const { country, prepaidFlag, repayAllowed, configJs } = latest();
  const { dunningSecondaryCTAPhone: phone, dunningSecondaryCTALink: link } = configJs.dunning ?? {};
  if (repayAllowed || (country === DE && prepaidFlag)) {
    set({ dunningPopupVisible: false });
    moveTo(navigation, 'navigate', ScreenMap.OrderHistoryScreen);
  } else if (phone) {
    callPhoneNumber(phone);
  } else {
    openOutside(toContentUrl(link));
  }
}

/** Says that a bill is overdue. Nothing but its button closes it. */
export function OverdueBill() {
  const model = useDashboardModel();
  const view = useDashboard(({ overdueBillShown, country, prepaidFlag, repayAllowed }) => ({
    overdueBillShown,
    country,
    prepaidFlag,
    repayAllowed,
  }));
  const heading = useDunningHeading(view.country, view.repayAllowed);
  return (
    <PlanPopup content name={heading} isVisible={view.overdueBillShown}>
      <DunningPopUp
        country={view.country}
        isPrepaid={view.prepaidFlag}
        isRepayAllowed={view.repayAllowed}
        payNowButton={() => settle(model)}
      />
    </PlanPopup>
  );
}
