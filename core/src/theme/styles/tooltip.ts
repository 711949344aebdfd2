import type { ViewStyle } from 'react-native';
import {
  centred,
  fill,
  type Looks,
  middleRow,
  row,
  type StyleGeneratorInput,
  s,
  square,
  txt,
} from './generator';

/** Where a tooltip's bubble stands in the window, and its pointer within the bubble. */
export interface TooltipPlacement {
  left: number;
  top: number;
  arrowLeft: number;
  /** The bubble stands above what it explains. */
  isTop: boolean;
  arrowSize: number;
}

/** The pointer straddles the edge that faces the anchor. */
const arrowComputed = ({ arrowLeft, isTop, arrowSize }: TooltipPlacement): ViewStyle => ({
  position: 'absolute',
  left: arrowLeft,
  ...(isTop ? { bottom: -arrowSize / 2 } : { top: -arrowSize / 2 }),
  transform: [{ rotate: '45deg' }],
});

const bodyComputed = ({ left, top }: TooltipPlacement, width: number): ViewStyle => ({
  position: 'absolute',
  width,
  left,
  top,
});

/** A speech bubble that opens from an icon. */
export function getTooltip({
  spacing,
  semanticColors,
  borderRadius,
  textStyles,
  buttonColors,
}: StyleGeneratorInput) {
  const { bg, text } = semanticColors;

  return {
    container: {
      ...centred,
      alignSelf: 'center',
      width: s(275),
      padding: spacing['spacing-l'],
      gap: s(spacing['spacing-md']),
      borderRadius: borderRadius['radius-l'],
      backgroundColor: bg['bg-highlight'],
    },
    arrow: { ...square(s(15)), backgroundColor: bg['bg-highlight'] },
    topRow: { ...row, justifyContent: 'space-between', width: '100%' },
    topRowLeft: { ...middleRow, justifyContent: 'flex-start', gap: s(8) },
    topRowIcon: square(s(20)),
    titleText: txt(textStyles['Button (Base)'], text['text-body']),
    descriptionText: txt(textStyles['Default Body (Base)'], text['text-body'], { alignSelf: 'flex-start' }),
    bottomRow: { ...row, justifyContent: 'flex-start', width: '100%', gap: s(8) },
    text: txt(textStyles['Button (brand CTA)'], buttonColors['button-primary-text']),
    triggerIcon: square(s(16)),
    closeOutside: fill,
    arrowComputed,
    bodyComputed,
  } satisfies Looks;
}
