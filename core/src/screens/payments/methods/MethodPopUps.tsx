import { useTranslation } from 'react-i18next';
import { SurveyFlow } from '@/common/enums/journeys';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import type { Navigation } from '@/navigation/moveTo';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import type { MethodsContent } from './methodsContent';
import type { MethodActions } from './useMethodActions';

/** Asks before the default method goes. Keeping it is the main button. */
export function RemovalAlert({ content, actions }: { content: MethodsContent; actions: MethodActions }) {
  const { t } = useTranslation();
  const texts = content.defaultPaymentRemovalAlert ?? {};
  return (
    <ConfirmCancelPopUpModal
      paymentMethodFlow
      hideIcon
      isVisible={actions.isRemovalAlertVisible}
      title={texts.title || t('defaultPaymentDeleteAlertTitle')}
      description={texts.message || t('defaultPaymentDeleteAlertDesc')}
      confirmTitle={texts.cancelButtonText || t('keepPaymentMethodBtn')}
      onConfirm={actions.keepDefault}
      cancelTitle={texts.confirmButtonText || t('removePaymentMethodBtn')}
      onCancel={actions.giveUpDefault}
      onClose={actions.keepDefault}
    />
  );
}

export function MethodsSurvey({ navigation }: { navigation: Navigation }) {
  const survey = useSurveyPrompt({ flow: SurveyFlow.AppPaymentMethod, navigation });
  return <SurveyPromptOverlay {...survey} />;
}
