import { CHART_CONFIG } from '@/common/constants/measures';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { centred, type Looks, middleRow, row, type StyleGeneratorInput, s, square, txt } from './generator';

const asWritten = { textTransform: 'none' } as const;
const centredText = { textAlign: 'center', ...asWritten } as const;
const chartHeight = CHART_CONFIG.barAreaHeight + 60;

const emptyPicture = {
  width: 172,
  height: 194,
  marginHorizontal: 0,
  marginBottom: 10,
  resizeMode: 'contain',
  justifyContent: 'center',
} as const;

const nothingToShow = ({ typo, semanticColors }: StyleGeneratorInput) => ({
  fontFamily: typo.fonts['font-family'],
  fontSize: typo.fontSizes.lg,
  fontWeight: typo.fontWeights.semibold,
  color: semanticColors.text['text-weak'],
});

/** The monthly usage on the dashboard: tabs for data, texts and minutes, and a list or a chart. */
export function getUsageDetailChartStyles({
  typo,
  semanticColors,
  spacing,
  textStyles,
}: StyleGeneratorInput) {
  const { bg, border, button, container, text } = semanticColors;

  return {
    containerChart: { alignItems: 'center', padding: 20, backgroundColor: bg['bg-weak'] },
    title: txt(textStyles.H5, text['text-brand'], { fontSize: typo.fontSizes['2xl'], ...centredText }),
    description: txt(textStyles['Small Body'], text['text-body'], { paddingTop: s(15), ...centredText }),
    tabs: { ...row, marginVertical: s(20) },
    tab: { paddingHorizontal: s(16), paddingVertical: s(8), marginHorizontal: s(4), borderRadius: 999 },
    activeTab: { backgroundColor: button['button-group-bg-selected'] },
    tabText: txt(textStyles['Button (Base)'], text['text-body'], asWritten),
    activeTabText: { color: button['button-group-text-selected'] },
    chartCard: {
      width: '100%',
      paddingHorizontal: 20,
      paddingTop: 20,
      paddingBottom: 0,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: border['border-weak'],
      backgroundColor: container['container-bg'],
    },
    surveyMonkeyFeedback: txt(textStyles['Small Body'], text['text-brand'], {
      fontSize: typo.fontSizes.sm,
      textDecorationLine: 'underline',
      marginTop: 20,
      ...centredText,
    }),
    disclaimer: txt(textStyles['Small Body'], text['text-body'], {
      fontSize: typo.fontSizes.sm,
      marginTop: 20,
      marginBottom: 30,
      ...centredText,
    }),
    usageDetailContainerStyle: { marginBottom: 100 },
    usageDetailContainerStyleGB: { marginTop: 20 },
    usageDetailContainerStyleWithListChart: { marginTop: 0 },
    toggleContainerMarginRight: { marginRight: 20 },
    viewToggleContainer: { ...middleRow, justifyContent: 'space-between' },
    viewToggle: {
      ...middleRow,
      width: s(80),
      height: s(42),
      borderRadius: s(40),
      borderWidth: 1,
      borderColor: bg['bg-selected'],
      backgroundColor: button['button-icon'],
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.06,
      shadowRadius: 3,
      elevation: 2,
    },
    viewToggleBtn: { ...centred, ...square(s(34)), alignSelf: 'center', borderRadius: s(18) },
    viewToggleBtnActive: { backgroundColor: bg['bg-selected'] },
    toggleListUsageContainer: { padding: 0, marginTop: 20 },
    toggleChartUsageContainer: { marginTop: spacing['spacing-xl'] },
  } satisfies Looks;
}

/** One month's bar, with its value and its labels. */
export function getUsageHistoryChartBarStyles({ typo, semanticColors, textStyles }: StyleGeneratorInput) {
  const { bg, border, container, text } = semanticColors;
  const { barWidth, barRadius, chipInset, chipRadius } = CHART_CONFIG;

  return {
    container: { width: barWidth, alignItems: 'center' },
    barWrapper: { flex: 1, width: '100%', justifyContent: 'flex-end' },
    bar: {
      width: barWidth,
      alignSelf: 'center',
      justifyContent: 'flex-end',
      overflow: 'hidden',
      borderRadius: barRadius,
    },
    chip: {
      ...row,
      ...centred,
      height: 28,
      margin: chipInset,
      paddingVertical: 5,
      gap: 3,
      borderWidth: 1,
      borderRadius: chipRadius,
      borderColor: border['border-faq'],
      backgroundColor: container['container-bg'],
    },
    value: txt(textStyles['Small Body'], text['text-strong']),
    measure: txt(textStyles['Small Body'], text['text-weak']),
    noUsage: {
      fontFamily: typo.fonts['font-family'],
      fontSize: typo.fontSizes['2xs'],
      fontWeight: typo.fontWeights.medium,
      color: text['text-weak'],
    },
    labelContainer: { alignItems: 'center', marginTop: 10 },
    label: txt(textStyles['Label Default'], text['text-weak']),
    activeLabel: { color: text['text-brand'] },
    labelYear: txt(textStyles['Label Default'], text['text-disabled']),
    activeLabelYear: { color: text['text-weak'] },
    chartBgColor: { backgroundColor: bg['bg-brand'] },
    chartBgTransparent: { backgroundColor: 'transparent' },
  } satisfies Looks;
}

/** The row of bars. */
export const getUsageHistoryChartStyles = (input: StyleGeneratorInput) =>
  ({
    contentContainer: { paddingBottom: 24 },
    chartContainer: { ...row, alignItems: 'flex-end', columnGap: CHART_CONFIG.barGap, height: chartHeight },
    chartEmptyContainer: { ...centred, columnGap: CHART_CONFIG.barGap, height: chartHeight },
    imageStyle: emptyPicture,
    textNothingToShow: nothingToShow(input),
  }) satisfies Looks;

export function getUsageDetailsChartInfoStyles({ typo, semanticColors: { text } }: StyleGeneratorInput) {
  return {
    container: { ...middleRow, columnGap: 10 },
    icon: { ...square(20), resizeMode: 'contain' },
    title: {
      fontFamily: FontsManager('700', FontFamily.TuvoraSans),
      fontSize: typo.fontSizes.base,
      color: text['text-highlight'],
    },
  } satisfies Looks;
}

const outlinedPill = (borderColor: string) =>
  ({ ...row, ...centred, height: 48, borderWidth: 2, borderRadius: 1000, borderColor }) as const;

/** The button that downloads the usage history, and its choice of formats. */
export function getUsageDetailsDownloadHistoryStyles({
  typo,
  semanticColors,
  textStyles,
}: StyleGeneratorInput) {
  const { border, button, container } = semanticColors;

  return {
    mainVieweDownloadHistoryStyle: {
      ...outlinedPill(button['button-outline-primary-border']),
      width: '100%',
      marginBottom: 20,
    },
    textDownloadHistoryStyle: txt(textStyles['Button (Base)'], button['button-outline-primary-text'], {
      marginLeft: 20,
    }),
    iconButton: { color: button['button-outline-primary-text'] },
    modalContainer: {
      maxHeight: '70%',
      padding: 20,
      borderRadius: 4,
      backgroundColor: container['container-bg'],
    },
    modalStyle: { justifyContent: 'center' },
    separatorStyle: {
      height: 1,
      marginVertical: 15,
      marginHorizontal: -18,
      backgroundColor: border['border-weak'],
    },
    downloadButton: { justifyContent: 'center', alignSelf: 'stretch' },
    downloadButtonText: {
      fontFamily: typo.fonts['font-family'],
      fontSize: typo.fontSizes.base,
      fontWeight: typo.fontWeights.normal,
    },
    downloadHistoryList: {
      width: 150,
      padding: 20,
      marginBottom: 20,
      borderRadius: 4,
      backgroundColor: container['container-bg'],
    },
  } satisfies Looks;
}

/** The usage history as a list, with its download and filter buttons. */
export function getUsageDetailsTabViewStyles(input: StyleGeneratorInput) {
  const { typo, semanticColors, textStyles } = input;
  const { button, container, text } = semanticColors;

  return {
    mainVieweDownloadHistoryStyle: {
      ...outlinedPill(button['button-outline-primary-border']),
      alignSelf: 'stretch',
      marginHorizontal: 20,
    },
    buttonStyle: {
      ...outlinedPill(button['button-outline-secondary-border']),
      alignSelf: 'stretch',
      marginHorizontal: 20,
      marginBottom: 15,
    },
    buttonTextStyle: {
      color: button['button-outline-secondary-text'],
      fontSize: 16,
      lineHeight: 25,
      paddingHorizontal: 10,
    },
    textDownloadHistoryStyle: txt(textStyles['Button (Base)'], button['button-outline-primary-text'], {
      alignSelf: 'center',
      textAlign: 'center',
      marginStart: 20,
    }),
    chartEmptyContainer: {
      ...centred,
      height: chartHeight,
      columnGap: CHART_CONFIG.barGap,
      padding: 20,
      marginHorizontal: 20,
      marginBottom: 20,
      borderRadius: 12,
      backgroundColor: container['container-bg'],
    },
    textNothingToShow: nothingToShow(input),
    imageStyle: emptyPicture,
    surveyMonkeyFeedback: txt(textStyles['Small Body'], text['text-brand'], {
      fontSize: typo.fontSizes.sm,
      textDecorationLine: 'underline',
      marginBottom: 20,
      ...centredText,
    }),
    usageDetailsListChartTitle: txt(textStyles.H5, text['text-brand'], {
      fontSize: typo.fontSizes['2xl'],
      ...centredText,
    }),
    usageDetailsListChartDescription: txt(textStyles['Small Body'], text['text-body'], {
      paddingTop: s(15),
      ...centredText,
    }),
  } satisfies Looks;
}
