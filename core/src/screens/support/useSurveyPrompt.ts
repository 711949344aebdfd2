import { useState } from 'react';
import type { Dynamic } from '@/common/types/dynamic';

interface SurveyPromptInput {
  /** One of `SurveyFlow`, or nothing while the screen has no reason to ask. */
  flow?: string | null;
  navigation?: Dynamic;
  skip?: boolean;
}

export function useSurveyPrompt(_input: SurveyPromptInput) {
  const [showSurveyPrompt, setPromptShown] = useState(false);
  const [showSurveyThankPopup, setShowSurveyThankPopup] = useState(false);
  const hide = () => setPromptShown(false);
  return {
    aemSurveyContent: undefined as Dynamic,
    showSurveyPrompt,
    showSurveyThankPopup,
    setShowSurveyThankPopup,
    handleBackPress: hide,
    handleNotNow: hide,
    handleTakeSurvey: hide,
  };
}
