import { followLink } from '@/common/slots';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { useTheme } from '@/theme/ThemeProvider';
import { SurveyBottomSheet } from './SurveyBottomSheet';
import { SurveyConfirmation } from './SurveyConfirmation';
import type { useSurveyPrompt } from './useSurveyPrompt';

/** The invitation to a survey, and the thanks for it: `<SurveyPromptOverlay {...useSurveyPrompt(…)} />`. */
export function SurveyPromptOverlay({
  navigation,
  aemSurveyContent,
  showSurveyPrompt,
  showSurveyThankPopup,
  setShowSurveyThankPopup,
  handleBackPress,
  handleNotNow,
  handleTakeSurvey,
}: ReturnType<typeof useSurveyPrompt>) {
  const onThankYouClose = () => setShowSurveyThankPopup(false);
  const { surveyBottomSheet: looks } = useTheme().components;
  const goOn = () => {
    followLink('', {
      navigation,
      appNavigationLink: aemSurveyContent?.confirmationCtaAppNavigationType,
    });
    onThankYouClose();
  };
  return (
    <>
      {aemSurveyContent?.enabled && (
        <SurveyBottomSheet
          visible={showSurveyPrompt && !showSurveyThankPopup}
          aemContent={aemSurveyContent}
          onBackPress={handleBackPress}
          onNotNow={handleNotNow}
          onTakeSurvey={handleTakeSurvey}
        />
      )}
      <PlanPopup
        content
        name={aemSurveyContent?.confirmationTitle}
        isVisible={showSurveyThankPopup}
        onClose={onThankYouClose}
        modalStyle={looks.modalStyle}
      >
        <SurveyConfirmation
          aemContent={aemSurveyContent}
          onPressClose={onThankYouClose}
          onPressContinue={goOn}
        />
      </PlanPopup>
    </>
  );
}
