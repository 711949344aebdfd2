import { useEffect, useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { useTargetingConsent } from '@/common/consent/useTargetingConsent';
import { useConfigJs } from '@/content/configJs';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { isSurveyDue, markSurveyDismissedForSession, type SurveyEntry } from './surveyStorage';

interface SurveyPromptInput {
  /** One of `SurveyFlow`, or nothing while the screen has no reason to ask. */
  flow?: string | null;
  navigation?: Navigation;
  skip?: boolean;
}

/** Decides whether a screen invites to a survey. `SurveyPromptOverlay` draws what it answers. */
export function useSurveyPrompt({ flow, navigation, skip = false }: SurveyPromptInput) {
  const aemSurveyContent = useConfigJs((config) => config.surveyConfigs);
  const mayAsk = useTargetingConsent();
  const [prompted, setPrompted] = useState<SurveyEntry>();
  const [showSurveyPrompt, setPromptShown] = useState(false);
  const [showSurveyThankPopup, setShowSurveyThankPopup] = useState(false);

  useEffect(() => {
    if (skip || !flow || !mayAsk || !aemSurveyContent?.enabled) return;
    const entry = aemSurveyContent.enabledFlows?.find((survey) => survey.flow === flow);
    let isCurrent = true;
    isSurveyDue(entry).then((isDue) => {
      if (!isDue || !isCurrent) return;
      setPrompted(entry);
      setPromptShown(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [aemSurveyContent, flow, skip, mayAsk]);

  const decline = () => {
    setPromptShown(false);
    LogsManager.getInstance().logSurveyStatus('survey_closed_without_feedback', prompted?.flow);
  };
  return {
    navigation,
    aemSurveyContent,
    showSurveyPrompt,
    showSurveyThankPopup,
    setShowSurveyThankPopup,
    handleBackPress: decline,
    handleNotNow() {
      decline();
      markSurveyDismissedForSession(prompted?.surveyURL);
    },
    handleTakeSurvey() {
      setPromptShown(false);
      moveTo(navigation ?? navigationRef, 'navigate', ScreenMap.SurveyScreen, {
        surveyURL: prompted?.surveyURL ?? '',
        flow: prompted?.flow,
        onSurveyCompleted: () => setShowSurveyThankPopup(true),
      });
    },
  };
}
