import { View } from 'react-native';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { AppLoader } from '@/components/modal/AppLoader';
import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { AddonConfirmation, PlanChangeOverlay } from './planCard/ConfirmationOverlays';
import { PlanCard } from './planCard/PlanCard';
import { styles } from './planCard/planCardStyles';
import { type PlanListProps, usePlanList } from './planCard/usePlanList';

/** The plans or add-ons of a number, a card each. */
export function ActivePlanVerticalStatsNew(props: PlanListProps) {
  const list = usePlanList(props);
  return (
    <View style={props.style}>
      {props.planType === 'addOns' && !props.plansList?.length && (
        <OutlineInfo
          text="You don't have any active add ons"
          strokeColor={Theme.primaryColors.tuvoraBlue}
          style={styles.noAddOns}
          accessibilityID={TEST_IDS.NOADDONSMESSAGE_LABEL_MESSAGE}
        />
      )}
      {list.plans.map((plan, index) => (
        <PlanCard key={`${plan.offerId}-${index}`} plan={plan} list={list} />
      ))}
      {list.addons.isLoading && <AppLoader />}
      <AddonConfirmation addons={list.addons} />
      {list.planChange.isOverlayOpen && <PlanChangeOverlay list={list} />}
    </View>
  );
}
