import { usePatience } from '@/common/hooks/usePatience';
import { inTime } from '@/common/inTime';
import type { Answer } from '@/state/requests/useAnswer';

/* Answers that a configurator can do without. */

/** Waits for it all the same, so that nothing jumps when it comes. */
export const ifItComes = <Awaited extends Answer<unknown>>(answer: Awaited) => ({
  ...answer,
  data: answer.data ?? (answer.status === 'failure' ? {} : undefined),
});

/** The same for requests that may take too long: after a moment the page shows, and they come when they come. */
export const useIfSoon = <Awaited extends Answer<unknown>>(answers: Awaited[]) =>
  usePatience(true) ? answers.map(ifItComes) : [];

/** Waits a moment, and no longer, for what the next page can do without. */
export const ifSoon = <Data>(answer: Promise<Data>) => inTime(answer, 3000, () => undefined);
