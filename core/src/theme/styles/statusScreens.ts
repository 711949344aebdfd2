import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';
import { centred, type Looks, row, type StyleGeneratorInput, s, square } from './generator';

const { monochromeColors, primaryColors, secondaryColors } = Theme;

const titleFont = { fontFamily: FontsManager('700', FontFamily.TuvoraSans) };
const bodyFont = (weight: '400' | '500' | '600' | '700') => ({
  fontFamily: FontsManager(weight, FontFamily.VidododEzez),
});

/** The in-app survey: its prompt, its web page and its thanks. */
export function getSurveyBottomSheetStyles({ semanticColors: { container, text } }: StyleGeneratorInput) {
  const centredText = { textAlign: 'center', marginTop: 20 } as const;
  const halfButton = { ...centred, flex: 1, height: 48, borderRadius: 24 } as const;
  const headerSpec: ReskinSpec = { color: SemanticColors.bgBrand };

  return {
    ...({
      container: { flex: 1, backgroundColor: primaryColors.lightBlue },
      webview: { flex: 1 },
      headerBarBg: { backgroundColor: primaryColors.tuvoraBlue },
      bottomSheetContainer: {
        alignItems: 'center',
        paddingTop: 24,
        paddingHorizontal: 24,
        paddingBottom: 40,
      },
      icon: { fontSize: 32, marginBottom: 12 },
      title: { ...titleFont, fontSize: 21, color: text['text-brand'], textAlign: 'center' },
      description: {
        ...bodyFont('500'),
        ...centredText,
        fontSize: 14,
        lineHeight: 22,
        color: text['text-body'],
      },
      buttonContainer: { ...row, marginTop: 20 },
      secondaryButton: { ...halfButton, borderWidth: 1, marginRight: 8 },
      primaryButton: { ...halfButton, marginLeft: 8, backgroundColor: secondaryColors.fuschia },
      secondaryText: bodyFont('600'),
      primaryText: { ...bodyFont('600'), fontSize: 16, color: monochromeColors.white },
      bottomSheetModalBg: { backgroundColor: monochromeColors.white },
      content: { alignItems: 'center', borderRadius: 10, backgroundColor: monochromeColors.white },
      closeIconStyle: { width: 40, height: 30, margin: 10, alignItems: 'flex-end', alignSelf: 'flex-end' },
      iconContainer: { ...centred, marginBottom: 36, borderColor: '#00C10B' },
      iconStyle: { ...square(133), resizeMode: 'contain' },
      surveyConfirmationTitle: { ...titleFont, ...centredText, fontSize: 22, color: text['text-brand'] },
      surveyConfirmationSubtitle: {
        ...bodyFont('400'),
        ...centredText,
        fontSize: 16,
        color: text['text-body'],
      },
      surveyConfirmationButton: {
        ...centred,
        margin: 20,
        borderRadius: 24,
        backgroundColor: container['container-text'],
      },
      surveyConfirmationButtonText: { ...bodyFont('700'), fontSize: 16, color: text['text-on-dark'] },
      modalStyle: { paddingHorizontal: 20, justifyContent: 'center' },
    } satisfies Looks),
    /** For `useReskinStyle`: the header bar in the refreshed look. */
    reskinHeaderBg: headerSpec,
  };
}

/** The screen that says that the server can't be reached. */
export function getServerConnectivity({ semanticColors: { bg, button, text } }: StyleGeneratorInput) {
  return {
    container: { flexGrow: 0, height: '100%', backgroundColor: bg['bg-weak'] },
    header: { paddingTop: s(100), backgroundColor: text['text-highlight'] },
    subContainer: { flex: 1, alignItems: 'center', marginTop: s(100) },
    contentContainer: {
      ...centred,
      borderRadius: 12,
      paddingHorizontal: s(20),
      paddingTop: s(60),
      paddingBottom: s(20),
      marginHorizontal: s(20),
      backgroundColor: monochromeColors.white,
    },
    title: {
      ...titleFont,
      fontSize: s(18),
      color: text['text-highlight'],
      textAlign: 'center',
      marginTop: s(24),
      marginBottom: s(16),
    },
    description: {
      ...bodyFont('500'),
      fontSize: s(16),
      letterSpacing: 0.5,
      lineHeight: 20,
      color: text['text-body'],
      textAlign: 'center',
      marginHorizontal: s(20),
      marginBottom: s(20),
    },
    ctaButton: { marginVertical: s(5), backgroundColor: button['button-primary-bg'] },
    ctaText: { ...bodyFont('600'), color: text['text-on-dark'] },
  } satisfies Looks;
}

/** The line with the app's version. */
export const getVersionCard = ({ semanticColors: { text } }: StyleGeneratorInput) =>
  ({
    versionContainer: { marginBottom: 10 },
    appVersionText: { ...bodyFont('400'), alignSelf: 'center', fontSize: 12 },
    reskinVersion: { color: text['text-body'] },
    reskinLightVersion: { color: text['text-on-dark'] },
  }) satisfies Looks;
