/** The app's font files, by the name under which the phone knows each. `fonts.ts` loads them. */
export const FONTS = {
  TuvoraSans: 'TuvoraSans-Bold',
  VidododEzezBlack: 'VidododEzez-Black',
  VidododEzezBold: 'VidododEzez-Bold',
  VidododEzezExtraLight: 'VidododEzez-ExtraLight',
  VidododEzezLight: 'VidododEzez-Light',
  VidododEzezMedium: 'VidododEzez-Medium',
  VidododEzezRegular: 'VidododEzez-Regular',
  VidododEzezSemiBold: 'VidododEzez-SemiBold',
  VidododEzezThin: 'VidododEzez-Thin',
  ChiswickBold: 'Chiswick-Bold',
  ChiswickRegular: 'Chiswick-Regular',
  RobotoBlack: 'Roboto-Black',
  RobotoBold: 'Roboto-Bold',
  RobotoRegular: 'Roboto-Regular',
} as const;

export type FontName = (typeof FONTS)[keyof typeof FONTS];
