import type { Dynamic } from '@/common/types/dynamic';

export interface SurveyPromptOverlayProps {
  navigation?: Dynamic;
  aemSurveyContent?: Dynamic;
  showSurveyPrompt: boolean;
  showSurveyThankPopup: boolean;
  onBackPress(): void;
  onNotNow(): void;
  onTakeSurvey(): void;
  onThankYouClose(): void;
}

export function SurveyPromptOverlay(_props: SurveyPromptOverlayProps) {
  return null;
}
