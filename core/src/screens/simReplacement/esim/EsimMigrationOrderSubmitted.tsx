import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GET_CONFIRMATION_MESSAGE, MULTI_STEP_INFO_CARD } from '@/common/constants/contentTypes';
import { PORT_IN_DATE_FORMAT } from '@/common/constants/dateFormats';
import { formatUtcDay } from '@/common/dates/formatDates';
import { SurveyFlow } from '@/common/enums/journeys';
import { escapeHtml } from '@/common/html/build';
import { sanitizedHtml } from '@/common/html/clean';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { TickCircleIconSvg } from '@/components/icons/signs';
import { FormPanel } from '@/components/layout/FormPanel';
import { Heading } from '@/components/text/Heading';
import { fetchEsimMigrationOrderSubmittedRequest } from '@/content/aemOffers';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { useConfigJs } from '@/content/configJs';
import { getDynamicValues } from '@/content/contentTexts';
import { useContentPage } from '@/content/useContentPage';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import { useCustomer } from '@/state/user/useCustomer';
import { JourneyPage } from '../journey/JourneyPage';
import { NextSteps } from './NextSteps';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    EsimMigrationOrderSubmitted: {
      offerUrl?: string;
      /** The day on which the number moves, as its midnight UTC. */
      data: { convenientDate: string };
    };
  }
}

interface SubmittedTexts {
  eSimReplacementTitle?: string;
  /** HTML; "{0}" stands for the day, "{1}" for the e-mail address. */
  eSimReplacementDesc?: string;
}

/** Confirms that a number is going to move to an eSIM, and tells what is left to do. */
export function EsimMigrationOrderSubmitted({
  navigation,
  route,
}: ScreenProps<'EsimMigrationOrderSubmitted'>) {
  const { offerUrl, data } = route.params ?? {};
  const { t } = useTranslation();
  const page = useContentPage(fetchEsimMigrationOrderSubmittedRequest, { input: offerUrl });
  const texts: SubmittedTexts = page.data?.[GET_CONFIRMATION_MESSAGE]?.eSimConfigs ?? {};
  const email = useCustomer(({ email }) => email);
  const dateFormat = useConfigJs((config) => config.dateFormats?.UK_FULL_DATE_FORMAT) || PORT_IN_DATE_FORMAT;
  const description = getDynamicValues(sanitizedHtml(texts.eSimReplacementDesc), [
    formatUtcDay(data?.convenientDate, dateFormat),
    escapeHtml(email),
  ]);
  const survey = useSurveyPrompt({ flow: SurveyFlow.AppEsimMigration, navigation });
  return (
    // The order stands also when this page fails to load, so it must not look failed.
    <JourneyPage isEnd page={page.status === 'loading' ? page : undefined} contentStyle={styles.page}>
      <FormPanel style={styles.panel}>
        <View style={styles.icon}>
          <TickCircleIconSvg />
        </View>
        <Heading level={1} style={styles.centred}>
          {texts.eSimReplacementTitle || t('newSimOrdered')}
        </Heading>
        <HTMLTextComponent isFlush text={description} baseStyle={styles.centred} />
      </FormPanel>
      <NextSteps block={page.data?.[MULTI_STEP_INFO_CARD]} />
      {renderAEMUI(
        { status: 'success', data: page.data },
        navigation,
        ScreenMap.EsimMigrationOrderSubmitted,
        undefined,
        undefined,
        undefined,
        undefined,
        true,
      )}
      <Button onPress={() => moveTo(navigation, 'back')} style={styles.inset}>
        {t('journeyDone')}
      </Button>
      <SurveyPromptOverlay {...survey} />
    </JourneyPage>
  );
}

const styles = StyleSheet.create({
  // The blocks of the content bring margins of their own.
  page: { paddingHorizontal: 0 },
  inset: { marginHorizontal: 20 },
  panel: { marginHorizontal: 20, paddingVertical: 24 },
  icon: { alignItems: 'center' },
  centred: { textAlign: 'center' },
});
