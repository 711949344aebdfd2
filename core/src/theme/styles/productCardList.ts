/*
 * Builds the styles of a list of product cards, with a plain and a dark container and a popup. The
 * popup's height limit comes from the screen's height, the rest from the theme's tokens and fixed
 * numbers.
 */
import { dimension } from '@/common/screen/scale';
import { centred, type Looks, type StyleGeneratorInput, s } from './generator';

export function getProductCardList({ spacing, semanticColors }: StyleGeneratorInput) {
  const { bg, container, surface, text } = semanticColors;
  // Shared by the bare dark background and the padded dark container, so that they stay the same
  // colour.
  const dark = { backgroundColor: bg['bg-brand-strong'] };

  // `expandedCard` changes only a border colour, so it shows only over a style that sets a border
  // width. The popup's content leaves 100 of the screen free: 800 high gives at most 700.
  return {
    container: { backgroundColor: container['container-bg'] },
    secondaryContainerBG: dark,
    secondaryContainer: { ...dark, paddingVertical: s(spacing['spacing-l']) },
    groupButton: { margin: s(20) },
    cardList: {
      width: '100%',
      padding: s(spacing['spacing-xl']),
      gap: s(spacing['spacing-l']),
      backgroundColor: surface['surface-weak'],
    },
    expandedCard: { borderColor: container['container-border-selected'] },
    secondaryTitle: { color: text['text-on-dark'], alignSelf: 'center', textAlign: 'center' },
    secondaryHeader: { ...centred, gap: s(spacing['spacing-xl']) },
    secondaryEndCta: { marginTop: 10, width: '100%' },
    scrollViewPopup: { maxHeight: dimension.height - 100, borderRadius: 10, marginTop: 20 },
    modalStyle: { paddingHorizontal: 20, justifyContent: 'center' },
  } satisfies Looks;
}
