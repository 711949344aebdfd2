import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { PlanPopup } from '@/components/popups/PlanPopup';
import type { Navigation } from '@/navigation/moveTo';
import { useTheme } from '@/theme/ThemeProvider';
import { SurveyBottomSheet } from './SurveyBottomSheet';
import { SurveyConfirmation } from './SurveyConfirmation';

/** What `useSurveyPrompt` answers. */
export interface SurveyPromptOverlayProps {
  navigation?: Navigation;
  aemSurveyContent?: Dynamic;
  showSurveyPrompt: boolean;
  showSurveyThankPopup: boolean;
  onBackPress(): void;
  onNotNow(): void;
  onTakeSurvey(): void;
  onThankYouClose(): void;
}

/** The invitation to a survey, and the thanks for it. */
export function SurveyPromptOverlay({
  navigation,
  aemSurveyContent,
  showSurveyPrompt,
  showSurveyThankPopup,
  onBackPress,
  onNotNow,
  onTakeSurvey,
  onThankYouClose,
}: SurveyPromptOverlayProps) {
  const { surveyBottomSheet: looks } = useTheme().components;
  const goOn = () => {
    const appNavigationLink = aemSurveyContent?.confirmationCtaAppNavigationType;
    if (appNavigationLink) followLink('', { navigation, appNavigationLink });
    onThankYouClose();
  };
  return (
    <>
      {aemSurveyContent?.enabled && (
        <SurveyBottomSheet
          visible={showSurveyPrompt && !showSurveyThankPopup}
          aemContent={aemSurveyContent}
          onBackPress={onBackPress}
          onNotNow={onNotNow}
          onTakeSurvey={onTakeSurvey}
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
