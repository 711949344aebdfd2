import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { SURVEY_COMPLETED_THANK_YOU } from '@/common/constants/contentMarkers';
import { WebBox } from '@/components/browser/WebBox';
import { Header } from '@/components/header/Header';
import { Statusbar } from '@/components/header/Statusbar';
import { AppLoader } from '@/components/modal/AppLoader';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { useTheme } from '@/theme/ThemeProvider';
import { markSurveyCompleted } from './surveyStorage';

interface SurveyParams {
  surveyURL: string;
  /** One of `SurveyFlow`. */
  flow?: string;
  onSurveyCompleted?(): void;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    SurveyScreen: SurveyParams;
  }
}

/** Until the screen that asked for the survey is back. */
const UNTIL_BACK = 500;

/** The page of a survey. Its last address says that it is completed. */
export function SurveyScreen({ navigation, route }: ScreenProps<'SurveyScreen'>) {
  const { surveyURL = '', flow, onSurveyCompleted } = route.params ?? {};
  const { surveyBottomSheet: looks } = useTheme().components;
  const isLeaving = useRef(false);
  const log = (status: string) => LogsManager.getInstance().logSurveyStatus(status, flow);

  useEffect(() => {
    log('survey_opened');
  }, []);

  const leave = (isCompleted: boolean) => {
    // The last page is reported more than once.
    if (isLeaving.current) return;
    isLeaving.current = true;
    if (isCompleted) {
      markSurveyCompleted(surveyURL);
      log('survey_completed');
      onSurveyCompleted?.();
    }
    moveTo(navigation, 'back');
    setTimeout(() => log(isCompleted ? 'survey_closed' : 'survey_closed_without_feedback'), UNTIL_BACK);
  };
  useHardwareBack(() => {
    leave(false);
    return true;
  });

  return (
    <View style={looks.container}>
      <Statusbar />
      <Header showBack navigation={navigation} onBackPress={() => leave(false)} />
      <WebBox
        address={surveyURL}
        swipesBack
        loading={<AppLoader />}
        onAddress={(address) => {
          if (address.includes(SURVEY_COMPLETED_THANK_YOU)) leave(true);
        }}
        style={looks.webview}
      />
    </View>
  );
}
