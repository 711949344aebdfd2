import type { Dynamic } from '@/common/types/dynamic';

/** The content's word for each band of scores. */
export type RatingCategory = Partial<Record<'excellent' | 'great' | 'average' | 'bad' | 'poor', string>>;

const bands: [from: number, word: keyof RatingCategory][] = [
  [4, 'excellent'],
  [3, 'great'],
  [2, 'average'],
  [1, 'bad'],
  [0, 'poor'],
];

/** What a score is called; empty without a score, and where the content has no word for it. */
export function getReviewText(score: number | undefined, categories?: RatingCategory): string {
  const band = bands.find(([from]) => score !== undefined && score >= from);
  return (band && categories?.[band[1]]) ?? '';
}

export const toHalfStep = (rating: number) => Math.round(rating * 2) / 2;

export type StarFill = 'full' | 'half' | 'empty';

/** How much of each star a rating fills. What is no number fills none. */
export function starFills(rating: number, max: number): StarFill[] {
  const value = toHalfStep(rating);
  return Array.from({ length: max }, (_, before) => {
    if (value >= before + 1) return 'full';
    return value >= before + 0.5 ? 'half' : 'empty';
  });
}

export interface OverallSummary {
  stars?: number | string;
  markDescription?: string;
  /** The mark once more: the service tells no number of reviews. */
  reviewsCount?: number | string;
}

/** The shop's mark at the second review service, out of the record that holds its answer. */
export function processOverallReviews(record?: { data?: Dynamic }): OverallSummary {
  const indicator = record?.data?.response?.data?.shop?.qualityIndicators?.reviewIndicator;
  const period = indicator?.reviewIndicatorPeriodSummary?.reviewIndicatorPeriods?.[0];
  const mark = period?.overallMark;
  return { stars: mark, markDescription: period?.overallMarkDescription, reviewsCount: mark };
}
