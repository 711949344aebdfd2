import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { planNotEligibleURL } from '@/common/constants/contentPaths';
import { GB } from '@/common/constants/countries';
import { ERROR_TYPES } from '@/common/enums/errors';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { openOutside } from '@/common/links/outside';
import { toContentUrl } from '@/common/links/url';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import type { RootState } from '@/common/store/stateAccess';
import { ConfirmationPopUp } from '@/components/purchase/ConfirmationPopUp';
import { FailurePlanPopUp } from '@/components/purchase/FailurePlanPopUp';
import { FailurePlanPopUpFR } from '@/components/purchase/FailurePlanPopUpFR';
import { useConfigJs } from '@/content/configJs';
import {
  customerNotEligible,
  updateCurrentFlow,
  updateGlobalModal,
  updateQueuePlanErrorModal,
  updateQueuePlanModal,
} from '@/gateway/store/oldActions';
import { goHome } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { styles as tabBarStyles } from '@/navigation/tabs/tabBarStyles';
import type { ShownModals } from './GlobalModals';

export function PurchaseModals({ shown }: { shown: ShownModals }) {
  return (
    <>
      {shown.queue && <QueuePlanConfirmation />}
      <PurchaseFailure isVisible={shown.failure} />
      <NewCustomersOnly isVisible={shown.notEligible} />
    </>
  );
}

/** Asks whether a plan may start once the running one has ended. */
function QueuePlanConfirmation() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { heading, description, buttonLabel, contractSummaryPdfRootPath, marketingConsent } =
    useConfigJs((config) => config.queuingPrepaidProducts) ?? {};

  const close = () => {
    dispatch(updateQueuePlanModal(undefined));
    dispatch(updateQueuePlanErrorModal(undefined));
  };
  return (
    <ConfirmationPopUp
      showConfirmation
      isQueue
      navigation={navigationRef}
      headerText={heading || 'Activate new plan'}
      headerViewStyle={tabBarStyles.queuePopupHeaderStyle}
      discription={description}
      positiveButtonText={buttonLabel || 'Confirm'}
      confirmPolicy2={marketingConsent?.contractSummaryTncCheckboxPrepaid}
      confirmContractSummary={marketingConsent?.contractSummaryAcceptedCheckbox}
      contractSummaryPdfRootPath={contractSummaryPdfRootPath || t('contractSummaryRootPath')}
      queueDisclaimer={marketingConsent?.contractSummaryDescription}
      queuePrivacyPolicy={marketingConsent?.privacyPolicyDeclarationText}
      onPressConfirm={close}
      onPressCancel={close}
    />
  );
}

/** Says why the last purchase didn't go through. */
function PurchaseFailure({ isVisible }: { isVisible: boolean }) {
  const dispatch = useDispatch();
  const helpPage = useConfigJs((config) => config.planNotEligibleHelpButtonCta);
  const code = useSelector(({ oldReducer }: RootState) => oldReducer.globalModalError?.code);
  // Closing takes the error away, and the pop-up has to leave in the form it came in.
  const [shownCode, setShownCode] = useState(code);
  if (isVisible && shownCode !== code) setShownCode(code);

  const close = () => {
    dispatch(updateGlobalModal(false));
    dispatch(updateQueuePlanErrorModal(undefined));
  };
  const goOn = () => {
    dispatch(updateGlobalModal(false));
    if (Config.countryCode === GB) {
      openOutside(toContentUrl(helpPage || planNotEligibleURL));
    } else {
      dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      goHome(navigationRef);
    }
  };
  return (
    <FailurePlanPopUp
      isVisible={isVisible}
      isNewDesign={isPurchaseBlockedError(shownCode)}
      isFreeSimFlow={shownCode === ERROR_TYPES.NEW_ATTACHMENT_NOT_ALLOWED}
      onClose={close}
      onPressClose={close}
      onPressNavigationButton={goOn}
    />
  );
}

function NewCustomersOnly({ isVisible }: { isVisible: boolean }) {
  const dispatch = useDispatch();
  return <FailurePlanPopUpFR isVisible={isVisible} onClose={() => dispatch(customerNotEligible(false))} />;
}
