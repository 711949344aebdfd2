import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { Touchable } from '@/components/buttons/Touchable';
import { PAGE_MARGIN, textLooks } from '@/components/cards/cardStyles';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { TitleDescInfoCard } from '@/components/rows/TitleDescInfoCard';
import { TEST_IDS } from '@/components/testIds';
import type { GetDashboardData } from '@/gateway/graphql/documents/dashboard';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { ChangePlanTexts } from './manageContent';
import { currentPlanOf, losesDiscount } from './planRules';

interface ChangePlanCardProps {
  texts: ChangePlanTexts;
  data: GetDashboardData;
  navigation: Navigation;
  startJourneyTouchPoint?: string;
}

/** Leads a prepaid customer to the other plans; one who would lose a discount is warned first. */
export function ChangePlanCard({ texts, data, navigation, startJourneyTouchPoint }: ChangePlanCardProps) {
  const [isWarning, setWarning] = useState(false);
  const { afterClosing, onDismiss } = useAfterClosing();
  const hide = () => setWarning(false);

  function onClickChangePlan(warnsFirst: boolean) {
    const currentPlan = currentPlanOf(data.plans);
    const screen = ScreenMap.ChangePlanPrepaidScreen;
    LogsManager.getInstance().logLinkClick(texts.title, screen, TEST_IDS.MANAGE_PLANS_CHANGE_PLAN_CLICK);
    if (warnsFirst && losesDiscount(currentPlan)) return setWarning(true);
    const hasYearPlan = data.userOffers?.some((offer) => offer.contractDurationInMonths === 12);
    const planUrl = hasYearPlan ? texts.twelveMonthPlans : texts.thirtyDayPlans;
    moveTo(navigation, 'navigate', screen, { currentPlan, planUrl, startJourneyTouchPoint });
  }

  return (
    <>
      <Touchable
        testID={TEST_IDS.MANAGE_PLANS_CHANGE_PLAN_CLICK}
        onPress={() => onClickChangePlan(true)}
        style={styles.place}
      >
        <TitleDescInfoCard
          titleText={texts.title}
          descriptionText={texts.description}
          isHtmlTextDescription
          descriptionTextStyle={textLooks.text.classic}
          rightIconWithTitle={<RightArrowBoldSvg />}
          style={styles.card}
        />
      </Touchable>
      <ConfirmCancelPopUpModal
        isVisible={isWarning}
        hideIcon
        title={texts.popupConfirmationTitle}
        description={texts.popupConfirmationDescription}
        isHtmlTextDescription
        confirmTitle={texts.continueCtaLabel}
        cancelTitle={texts.cancelCtaLabel}
        onConfirm={() => {
          afterClosing(() => onClickChangePlan(false));
          hide();
        }}
        onCancel={hide}
        onClose={hide}
        onDismiss={onDismiss}
      />
    </>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: PAGE_MARGIN, marginBottom: 16 },
  card: { padding: 16, borderRadius: 12 },
});
