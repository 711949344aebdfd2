/*
 * Holds the static styles of two cards, the result card and the one that tells how an order went,
 * built from shared pieces so that they match in font, colour and corners. The second set joins a
 * style sheet with plain reskin specs, which stay outside StyleSheet.create because they pair
 * tokens and are no styles. The gap below the status bar is worked out once, when the module
 * loads: 0 on Android, otherwise the bar's height less 15 with a notch or 10 without, so a bar of
 * 44 with a notch gives 29.
 */
import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager, roboto } from '@/common/screen/fonts';
import { isAndroid } from '@/common/screen/platform';
import { device } from '@/platform/device/device';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

/**
 * Read here for the grey ground behind a benefit's row.
 */
const { monochromeColors } = Theme;

/**
 * White suits the navy panel. On a white card the look lays a darker ink over it, so styles built
 * on this must come before the ink in a style list.
 */
const centredText = { textAlign: 'center', color: COLORS.tuvoraWhite } as const;
/**
 * The base of descriptions, link lines and notes. Whoever spreads it can override single values
 * afterwards: a note sets its line height to 24 instead of 20 and aligns to the left.
 */
const bodyText = { ...roboto('500'), ...centredText, fontSize: 14, lineHeight: 20 };
/**
 * Navy is the classic ground of both cards. The result card's look covers it with a brand colour
 * or white, while the rounded corners stay.
 */
const panel = { borderRadius: 8, backgroundColor: COLORS.tuvoraNavy };

/** The result card. */
export const styles = StyleSheet.create({
  panel: { ...panel, paddingHorizontal: 20, paddingVertical: 24 },
  closeBox: { width: 40, height: 30, alignSelf: 'flex-end', marginTop: -10, marginRight: -10 },
  close: { flex: 1, justifyContent: 'center', paddingHorizontal: 0 },
  icon: { alignItems: 'center', marginBottom: 16 },
  /** Behind icons that are white, on a white card. */
  iconGround: { padding: 12, borderRadius: 40 },
  title: { ...roboto('500'), ...centredText, fontSize: 16, lineHeight: 22 },
  text: { ...bodyText, marginTop: 12 },
  link: { ...roboto('700'), textDecorationLine: 'underline' },
  html: { marginTop: 12 },
  note: { marginTop: 16 },
  noteText: { ...bodyText, lineHeight: 24, textAlign: 'left' },
  emailNote: { minHeight: 60, marginTop: 16 },
  password: { marginTop: 16 },
  button: { marginTop: 16 },
  skip: { alignSelf: 'center', marginTop: 20 },
  skipText: {
    ...roboto('500'),
    fontSize: 14,
    lineHeight: 16,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: COLORS.tuvoraFuschia,
  },
});

/** The card of an order's result stands at the top of its layer, below the status bar. */
const belowStatusBar = isAndroid() ? 0 : device.statusBarHeight - (device.hasNotch ? 15 : 10);

/** The card that tells how an order went. */
export const stylesCart = {
  ...StyleSheet.create({
    container: { ...panel, padding: 20 },
    iconViewStyle: { alignItems: 'center', marginBottom: 16 },
    iconStyle: { width: 44, height: 44 },
    titleStyle: { ...roboto('700'), ...centredText, fontSize: 18, lineHeight: 24 },
    descriptionStyle: { ...bodyText, marginTop: 12 },
    descriptionPlanStyle: { fontFamily: FontsManager('700', FontFamily.Chiswick), color: COLORS.tuvoraWhite },
    subDescriptionStyle: { ...bodyText, marginTop: 12 },
    tryagainStyle: { width: 210, height: 35, alignSelf: 'center', marginTop: 20 },
    failureTopCompStyle: { width: '100%', height: 60, marginTop: belowStatusBar },
    imageStyle: { width: 44, height: 44, resizeMode: 'contain' },

    /* The customer's bank has declined. */
    bankPaymentFailureTitle: { ...roboto('700'), ...centredText, fontSize: 18, lineHeight: 24 },
    bankPaymentFailureDesc: { ...bodyText, marginTop: 12 },
    bankPaymentFailureButton: { height: 50, marginTop: 20 },
    benefitsContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: 8,
      padding: 12,
      borderRadius: 8,
      backgroundColor: monochromeColors.grey4,
    },
    benefitLabel: { ...roboto('400'), flex: 1, fontSize: 14, lineHeight: 20, color: COLORS.tuvoraNavy },
    benefitIconWrapper: { width: 32, height: 32, marginRight: 12 },
    benefitIconImage: { width: 32, height: 32, resizeMode: 'contain' },
  }),
  ...({
    reskinTitle: { text: TextStyles.h3, color: SemanticColors.textHighlight },
    reskinPlanDesc: { text: TextStyles.titleScreen, color: SemanticColors.textBody },
    reskinPlanPlain: { text: TextStyles.smallBody, color: SemanticColors.textBody },
    reskinBorder: { color: SemanticColors.borderOnStrong },
    reskinList: { color: SemanticColors.bgHighlight },
  } satisfies Record<string, ReskinSpec>),
};
