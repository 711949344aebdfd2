/*
 * Builds the style set of an offer card, from the strip on top through the price header and the
 * feature list to the buttons and links at the foot. It is one flat set of named parts with no
 * variants or sizes. Text parts are made by `txt`, which lays a colour and then the extra keys
 * over a text style, so the extras win. Rows start from `row` or `middleRow` and override what
 * they need after the spread.
 */
import { centred, type Looks, middleRow, row, type StyleGeneratorInput, s, square, txt } from './generator';

/** The card of one offer. */
export function getCard({ semanticColors, borderRadius, textStyles }: StyleGeneratorInput) {
  const { badge, container, success, text } = semanticColors;

  // Some parts depend on each other's numbers. The check icon takes 15 + 2 × 2.5 = 20 in height,
  // which equals the line height of a feature word, the height of a chip and the minimum height of
  // their row, so all of them line up. Margins add up in React Native, so the title's -8 before a
  // list with a top margin of 16 leaves a gap of 8. Prices do not shrink; `priceBlock` wraps them
  // instead once they pass 55% of the width. The chip's radius of 999 exceeds half its height,
  // which gives round ends.
  return {
    container: {
      width: '100%',
      backgroundColor: container['container-bg'],
      borderRadius: borderRadius['radius-xl'],
      borderWidth: s(2),
      borderColor: container['container-border'],
    },
    topStrip: {
      ...centred,
      backgroundColor: success['bg-success-strong'],
      borderTopLeftRadius: s(15),
      borderTopRightRadius: s(15),
      paddingVertical: s(7.5),
    },
    topStripText: textStyles['CAPTION Default'],
    bodyTopMargin: { marginTop: s(8) },
    body: { paddingHorizontal: s(16), paddingTop: 18, paddingBottom: 16 },

    headerRow: { ...middleRow, justifyContent: 'space-between' },
    dataLabelRow: { ...middleRow, flex: 1, minWidth: 0, gap: s(2), marginRight: s(8) },
    dataLabel: txt(textStyles.H4, text['text-highlight']),
    dataLabelRight: txt(textStyles.H5, text['text-highlight'], { flexShrink: 0 }),
    priceBlock: {
      ...middleRow,
      flexShrink: 1,
      minWidth: 0,
      maxWidth: '55%',
      justifyContent: 'flex-end',
      alignSelf: 'flex-start',
      flexWrap: 'wrap',
      columnGap: s(4),
      rowGap: s(2),
    },
    oldPrice: txt(textStyles['Default Body (Base)'], text['text-weak'], {
      textDecorationLine: 'line-through',
      flexShrink: 0,
    }),
    newPrice: txt(textStyles['Title Section'], text['text-brand'], { flexShrink: 0 }),
    newPriceSuffix: txt(textStyles['Small Body'], text['text-brand']),
    perDuration: txt(textStyles['Small Body'], text['text-brand'], { flexShrink: 0 }),

    features: { marginTop: s(16), gap: s(12) },
    featureRow: { ...row, alignItems: 'flex-start', gap: s(8) },
    featureText: txt(textStyles['Default Body (Base)'], text['text-body']),
    minifiedRow: { marginTop: s(8), alignItems: 'flex-start', justifyContent: 'flex-start' },
    productInfoLabel: txt(textStyles['Default Body (Base)'], text['text-body']),
    descriptionItemsTitle: txt(textStyles['Title body'], text['text-strong'], {
      marginTop: s(16),
      marginBottom: -s(8),
    }),
    checkIcon: { ...square(s(15)), margin: s(2.5) },
    /** Holds a feature word by word, so that a badge or an icon flows with the words. */
    featureTextRow: {
      ...middleRow,
      flex: 1,
      minHeight: s(20),
      flexWrap: 'wrap',
      columnGap: s(3),
      rowGap: s(4),
    },
    featureTextWord: txt(textStyles['Default Body (Base)'], text['text-body'], { lineHeight: s(20) }),
    chip: {
      ...centred,
      borderRadius: 999,
      height: s(20),
      paddingHorizontal: s(6),
      backgroundColor: badge['badge-bg-highlight'],
    },
    chipText: txt(textStyles['Label Default'], badge['badge-text']),

    productInfoRow: { ...middleRow, gap: s(4), marginVertical: s(16) },
    productInfoText: txt(textStyles['Small Body'], text['text-weak']),
    infoIcon: square(20),
    primaryButtonRow: { alignItems: 'center', paddingTop: 8 },
    buyNowButton: { marginTop: s(20), marginBottom: s(8), width: '100%' },
    buyNowIcon: square(22),
    buyNowText: {},
    viewDetailsText: {},
    bottomLinkRow: { alignItems: 'center', paddingTop: 6 },
    ctaPrimary: { width: '50%' },
    ctaSecondary: { width: '100%' },
    viewDetailsIcon: square(18),
    buttonRowPrimary: { ...row, justifyContent: 'center', marginTop: s(20), gap: s(8) },
    buttonRowSecondary: { marginTop: s(20), gap: s(8) },
    /** The link to the product sheet. */
    primaryTooltipContainer: { ...row, marginTop: 15, gap: 5 },
    primaryTooltipText: { color: text['text-weak'] },
  } satisfies Looks;
}
