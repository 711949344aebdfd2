import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { scaleLarge } from '@/common/screen/scale';
import { COLORS, Theme } from '@/theme/palette';

const bold = { fontFamily: FontsManager('700', FontFamily.Roboto), color: COLORS.tuvoraWhite };
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/** The room that a button of the bar takes. Its reach is larger. */
const buttonSize = { width: 30, height: 40 };
const buttonGap = 10;

/** Keeps the title off the buttons at the end, and in the middle although it has a margin at its start. */
export function endRoom(buttons: number, titleMargin: number) {
  const marginLeft = Math.min(titleMargin, 8);
  return {
    minWidth: Math.max(0, buttons * (buttonSize.width + buttonGap) - buttonGap),
    flexBasis: titleMargin - marginLeft,
    marginLeft,
  };
}

export const headerStyles = StyleSheet.create({
  container: {
    ...row,
    width: '100%',
    paddingHorizontal: 10,
    paddingBottom: 21,
    backgroundColor: Theme.primaryColors.tuvoraBlue,
  },
  title: { ...bold, flexShrink: 1, paddingHorizontal: 6, fontSize: 20, textAlign: 'center' },
  Tuvoratitle: { height: buttonSize.height, marginLeft: 10, justifyContent: 'center' },
  besideBack: { marginLeft: 5 },
  /*
   * Both sides take the same room, so that the title stands in the middle unless it needs more. A bar without buttons
   * is as high as any other.
   */
  start: { ...row, flexGrow: 1, flexBasis: 0, minHeight: buttonSize.height },
  end: { ...row, flexGrow: 1, justifyContent: 'flex-end', gap: buttonGap },
  startWithBack: { minWidth: 25 },
  backButton: { marginLeft: -5 },
  paddingStyleBackCart: { ...buttonSize, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  iconStyle: { width: 24, height: 24 },
  iconBellAnimationStyle: { width: 37, height: 37 },
  badge: {
    position: 'absolute',
    right: 2,
    top: 8,
    minWidth: 12,
    height: 12,
    paddingHorizontal: 2,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.secondaryColors.red,
  },
  badgeText: { ...bold, fontSize: 8, lineHeight: 12 },
  // Takes no room: a page that gave way would bring the deal's own banner back into sight, over and over.
  overPage: { zIndex: 1, pointerEvents: 'none' },
  stickyBanner: {
    position: 'absolute',
    width: '100%',
    minHeight: scaleLarge(26),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.secondaryColors.darkFuschia,
  },
  stickyBannerText: { ...bold, fontSize: scaleLarge(14), textAlign: 'center' },
});
