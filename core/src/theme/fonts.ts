import type { FontFaceDefinition, FontFamilyDefinition } from 'expo-font';
import { FontFamily } from '@/common/enums/display';
import { declareFonts, isFontKnown } from '@/platform/screen/fontFaces';
import { FONTS, type FontName } from './fontTable';

const files = {
  mask: require('../assets/fonts/AsteriskMask.ttf'),
  body: require('../assets/fonts/VidododEzez-Regular.ttf'),
  bodyMedium: require('../assets/fonts/VidododEzez-Medium.ttf'),
  bodySemiBold: require('../assets/fonts/VidododEzez-SemiBold.ttf'),
  bodyBold: require('../assets/fonts/VidododEzez-Bold.ttf'),
  title: require('../assets/fonts/TuvoraSans-Bold.ttf'),
  serif: require('../assets/fonts/Chiswick-Regular.ttf'),
  serifBold: require('../assets/fonts/Chiswick-Bold.ttf'),
  roboto: require('../assets/fonts/Roboto-Regular.ttf'),
  robotoBold: require('../assets/fonts/Roboto-Bold.ttf'),
};

const face = (path: number, weight?: number | string): FontFaceDefinition => ({ path, weight });

const families: Record<(typeof FontFamily)[keyof typeof FontFamily], FontFaceDefinition[]> = {
  [FontFamily.VidododEzez]: [
    face(files.body, 400),
    face(files.bodyMedium, 500),
    face(files.bodySemiBold, 600),
    face(files.bodyBold, 700),
  ],
  [FontFamily.TuvoraSans]: [face(files.title, '1 1000')],
  [FontFamily.Chiswick]: [face(files.serif, 400), face(files.serifBold, 700)],
  [FontFamily.Roboto]: [face(files.roboto, 400), face(files.robotoBold, 700)],
  [FontFamily.AsteriskMask]: [face(files.mask, '1 1000')],
};

/** Styles that name a file have its weight already. The rare weights take the file next to them. */
const named: Record<FontName, number> = {
  [FONTS.TuvoraSans]: files.title,
  [FONTS.VidododEzezThin]: files.body,
  [FONTS.VidododEzezExtraLight]: files.body,
  [FONTS.VidododEzezLight]: files.body,
  [FONTS.VidododEzezRegular]: files.body,
  [FONTS.VidododEzezMedium]: files.bodyMedium,
  [FONTS.VidododEzezSemiBold]: files.bodySemiBold,
  [FONTS.VidododEzezBold]: files.bodyBold,
  [FONTS.VidododEzezBlack]: files.bodyBold,
  [FONTS.ChiswickRegular]: files.serif,
  [FONTS.ChiswickBold]: files.serifBold,
  [FONTS.RobotoRegular]: files.roboto,
  [FONTS.RobotoBold]: files.robotoBold,
  [FONTS.RobotoBlack]: files.robotoBold,
};

const definitions: FontFamilyDefinition[] = [
  ...Object.entries(families).map(([fontFamily, fontDefinitions]) => ({ fontFamily, fontDefinitions })),
  ...Object.entries(named).map(([fontFamily, file]) => ({
    fontFamily,
    fontDefinitions: [face(file, '1 1000')],
  })),
];

/** Makes the app's fonts known. A phone reads them from the app itself, so its first screen waits a few milliseconds. */
export const loadFonts = () => declareFonts(definitions);

export const areFontsKnown = (): boolean => isFontKnown(FontFamily.VidododEzez);
