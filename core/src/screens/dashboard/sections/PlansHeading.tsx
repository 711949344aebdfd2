import { useTranslation } from 'react-i18next';
import { NL } from '@/common/constants/countries';
import { PLANS_STRING } from '@/common/constants/markers';
import { StartJourneyTouchPoint } from '@/common/enums/journeys';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { RightArrowSvg } from '@/components/icons/arrows';
import { TEST_IDS } from '@/components/testIds';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { SectionHeading } from './SectionHeading';

/** Names the plans, and leads to the list of all of them. */
export function PlansHeading() {
  const { latest, navigation } = useDashboardModel();
  const reskin = useReskinStyle();
  const { title, label, hasButton } = useDashboard(({ blocks, country, prepaidFlag }) => ({
    title: blocks.plans?.title,
    label: blocks.plans?.buttonLabel,
    hasButton:
      country !== NL &&
      (prepaidFlag || (prepaidFlag === false && blocks.plans?.enablePostpaidContractOptions)),
  }));
  const openList = () =>
    moveTo(navigation, 'navigate', ScreenMap.ActivePlansScreen, {
      productType: PLANS_STRING,
      cantChangePlanMessage: latest().planChangeBlockMessage,
      hidenewSim: true,
      startJourneyTouchPoint: StartJourneyTouchPoint.Dashboard,
    });
  return (
    <SectionHeading text={title} testId={TEST_IDS.DASHBOARD_LABEL_YOURPLANS1}>
      {hasButton && label ? (
        <TextIconButton
          accessibilityID={TEST_IDS.DASHBOARD_MYPLANS_TEXTBUTTON_MANAGE}
          clickEvent={ScreenMap.ActivePlansScreen}
          onPress={openList}
          size={14}
          textStyle={reskin(ReskinTypes.isEnabled) ? { textDecorationLine: 'underline' } : undefined}
          renderRightIcon={<RightArrowSvg width={14} height={14} />}
        >
          {label}
        </TextIconButton>
      ) : null}
    </SectionHeading>
  );
}

export function NonBundlesHeading() {
  const { t } = useTranslation();
  const title = useDashboard(({ blocks }) => blocks.plans?.nonBundlesSectionTitle);
  return (
    <SectionHeading
      text={title?.trim() ? title : t('nonBundleTitle')}
      testId={TEST_IDS.DASHBOARD_LABEL_YOURPLANS1}
    />
  );
}
