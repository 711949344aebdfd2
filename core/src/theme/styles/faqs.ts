/*
 * Builds the style set of a list of questions with answers that unfold. A row holds the question
 * and a round button; the expanded state is expressed by two small styles, one for the button and
 * one for its icon, to be laid over the resting ones. Answers can be plain text or markup, and
 * both are served.
 */
import { centred, type Looks, middleRow, row, type StyleGeneratorInput, s, square, txt } from './generator';

/** Questions that open to their answers. */
export function getFaqs({ semanticColors, size, spacing, borderRadius, textStyles }: StyleGeneratorInput) {
  const { bg, surface, text } = semanticColors;
  // Used for plain answers and for the `p` tag alike, so a change here reaches both. The `a` tag
  // has the same font and margin but sets no colour.
  const answer = txt(textStyles['Default Body (Base)'], text['text-body'], {
    marginTop: s(spacing['spacing-l']),
  });
  // `as const` keeps '100%' a literal; widened to a plain string it would not pass as a width in
  // `Looks`. The two separators differ only in their margins.
  const line = { height: s(2), width: '100%', backgroundColor: bg['bg-disabled'] } as const;

  return {
    container: {
      width: '100%',
      paddingHorizontal: spacing['spacing-xl'],
      paddingBottom: spacing['spacing-l'],
      backgroundColor: surface['surface-bg'],
    },
    title: txt(textStyles.H3, text['text-highlight'], { textAlign: 'center' }),
    titleContainer: { alignItems: 'center', marginTop: s(48), marginBottom: s(spacing['spacing-3xl']) },
    item: { marginBottom: s(18) },
    row: middleRow,
    question: txt(textStyles['Button (Base)'], text['text-body'], { flex: 1 }),
    iconButton: {
      ...centred,
      ...square(s(38)),
      flexShrink: 0,
      borderRadius: borderRadius['radius-2xl'],
      backgroundColor: bg['bg-highlight'],
    },
    iconButtonExpanded: { backgroundColor: bg['bg-selected'] },
    icon: { width: s(size['size-xs']), height: s(20) },
    /** The plus becomes a cross. */
    iconExpanded: { transform: [{ rotate: '45deg' }] },
    answer,
    htmlTags: {
      p: answer,
      a: { ...textStyles['Default Body (Base)'], marginTop: s(spacing['spacing-l']) },
    },
    bottomBar: { ...line, marginTop: s(spacing['spacing-xl']) },
    topSeparator: { ...line, marginVertical: s(spacing['spacing-xl']) },
    ctasRow: { ...row, width: '100%', justifyContent: 'flex-start', marginTop: s(spacing['spacing-md']) },
  } satisfies Looks;
}
