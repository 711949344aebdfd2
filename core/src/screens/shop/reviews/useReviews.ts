import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { trustpilotAPIdefaultValues } from '@/common/constants/requestValues';
import type { RootState } from '@/common/store/stateAccess';
import type { ReviewSummary } from '@/gateway/graphql/documents/offers';
import { getTrustedReviewsRequest } from '@/state/apiMinor';
import { type OutcomeHandlers, useRequestOutcome } from '@/state/requests/useRequestOutcome';

/** `OutcomeHandlers` hear of the block's own request alone. */
interface Options extends OutcomeHandlers<{ getTrustPilotReviews: ReviewSummary }, unknown> {
  language?: string;
}

const selectReviews = ({ apiMinor }: RootState) => apiMinor.trustedReviews;

/** Asks once what customers say. All blocks share one record, so each shows the answer to whoever asked last. */
export function useReviews({ language = trustpilotAPIdefaultValues.language, ...handlers }: Options = {}) {
  const { status, data } = useSelector(selectReviews);
  const ask = useRequestOutcome(selectReviews, handlers);
  useEffect(() => ask(getTrustedReviewsRequest({ ...trustpilotAPIdefaultValues, language })), []);

  const answer = data?.getTrustPilotReviews;
  return {
    isLoading: status === 'loading',
    score: answer?.totalReviewsStartsScore?.stars ?? undefined,
    count: answer?.totalReviewsCount ?? undefined,
    reviews: answer?.reviews ?? [],
  };
}
