import { logsBuildCartData } from '@/analytics/cartData';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { GB, NL } from '@/common/constants/countries';
import { PLANS_STRING } from '@/common/constants/markers';
import { followLink } from '@/common/slots';
import { getConfigJs } from '@/common/store/configJs';
import { getState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import type { GetDashboardData } from '@/gateway/graphql/documents/dashboard';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { isMainPlan } from '@/state/purchase/mainPlan';
import { usePurchaseBlocked } from '@/state/purchase/usePurchaseBlocked';
import { ActivePlanVerticalStatsNew } from '../ActivePlanVerticalStatsNew';
import type { AutoRenew } from '../renewal/useAutoRenew';
import type { ManageContent } from './manageContent';
import { PlanDetailsPopup, usePlanDetails } from './PlanDetailsPopup';

interface ManagedPlansProps {
  data: GetDashboardData;
  content: ManageContent;
  renewal: AutoRenew;
  productType?: string | 0;
  cantChangePlanMessage?: string | false;
  cantChangePlanLastMonthRetention?: boolean;
  navigation: Navigation;
  onAddonStatusChanged(): void;
}

/** The cards of the number's plans, or of its add-ons. */
export function ManagedPlans({
  data,
  content,
  renewal,
  productType,
  navigation,
  ...more
}: ManagedPlansProps) {
  const { plans: ownTexts, dashboardPlans } = content;
  const isBlocked = usePurchaseBlocked();
  const details = usePlanDetails();
  const isPrepaid = isPrepaidType(data.userBillingType);
  const isDutch = Config.countryCode === NL;
  const plans = ownTexts?.hideBoltonsAndRoamingAddons ? data.plans?.filter(isMainPlan) : data.plans;

  function onButtonPress(offerId?: string, price?: string) {
    if (!isPrepaid && isDutch) {
      moveTo(navigation, 'navigate', ScreenMap.PostPaidScreenNL, { offerId, isPrepaid, isChangePlan: true });
    } else if (!isPrepaid) {
      moveTo(navigation, 'navigate', ScreenMap.PostPaidScreen, { offerId, isPrepaid });
    } else if (getConfigJs().queuingPrepaidProducts?.isQueuingEnabled) {
      const appNavigationLink = dashboardPlans?.appNavigationCTALable;
      followLink(dashboardPlans?.appNavigationCTALink, { appNavigationLink, navigation });
    } else if (price) {
      const { enrichedItems } = logsBuildCartData(getState().apiPurchase.cart.data);
      void LogsManager.getInstance().log(enrichedItems, LogType.CHECKOUT_PAYMENT, {
        value: Number(price) / 100,
      });
    }
  }

  return (
    <>
      <ActivePlanVerticalStatsNew
        {...more}
        planType="plans"
        plansList={(productType || PLANS_STRING) === PLANS_STRING ? plans : data.addons}
        dashboardData={data}
        showAllPlans
        fromDashboard={false}
        aemContent={Config.countryCode === GB ? ownTexts : dashboardPlans}
        aemContentPlanManageScreen={ownTexts}
        hideAllowance={Boolean(ownTexts?.hideAllowances)}
        buttonText={isDutch && !isPrepaid ? dashboardPlans?.manageLabel : content.buttonText}
        blockToggle={renewal.blockToggle}
        disableAutoRenewToggle={isBlocked || renewal.blockToggle}
        autoRenewSwitchCallback={renewal.autoRenewSwitchCallback}
        infoIconPressCallback={details.infoIconPressCallback}
        onButtonPress={onButtonPress}
      />
      <PlanDetailsPopup {...details} />
    </>
  );
}
