import type { Navigation } from '@/navigation/moveTo';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import type { ManageContent } from '../manage/manageContent';
import { AutoRenewConfirmationModal } from './AutoRenewConfirmationModal';
import { AutoRenewPopup } from './AutoRenewPopup';
import { RenewSuccessConfirmationModal } from './RenewSuccessConfirmationModal';
import type { AutoRenew } from './useAutoRenew';

interface RenewalDialogsProps {
  renewal: AutoRenew;
  content: ManageContent;
  navigation: Navigation;
}

/** All that a renewal switch asks and tells. */
export function RenewalDialogs({
  renewal,
  content: { plans, dashboardPlans },
  navigation,
}: RenewalDialogsProps) {
  const { dialog, closeDialog } = renewal;
  const survey = useSurveyPrompt({ flow: renewal.surveyFlow, navigation });
  return (
    <>
      <AutoRenewPopup
        isVisible={dialog === 'fixed'}
        headingText={dashboardPlans?.autoRenewErrorDialogTitle}
        subTitle={dashboardPlans?.autoRenewErrorDialogDescription}
        showButtonText={dashboardPlans?.autoRenewErrorDialogButtonLabel}
        onClose={closeDialog}
      />
      <AutoRenewConfirmationModal
        show={dialog === 'question'}
        aemContent={plans}
        onPressCancel={closeDialog}
        onPressConfirm={renewal.confirmSwitchOff}
      />
      <RenewSuccessConfirmationModal
        show={dialog === 'saved'}
        aemContent={plans}
        onPressClose={closeDialog}
        onDismiss={renewal.onSavedDialogGone}
      />
      <SurveyPromptOverlay {...survey} />
    </>
  );
}
