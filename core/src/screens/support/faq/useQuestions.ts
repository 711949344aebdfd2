import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import type { RootState } from '@/common/store/stateAccess';
import { updateFaqCacheData } from '@/gateway/store/oldActions';
import type { FaqBlock, Feedback, Question } from './faqContent';

const sameIn = (cache: FaqBlock, { question }: Question) =>
  cache.options?.find((cached) => cached.question === question);

/** Takes over what the customer chose and typed. Thanks are not kept: feedback can be given anew. */
const withFeedbackOf = (cache: FaqBlock, questions: Question[]): Question[] =>
  questions.map((entry) => {
    const cached = sameIn(cache, entry);
    if (!cached) return entry;
    const { thumbsSelection, feedbackText } = cached;
    return { ...entry, thumbsSelection, feedbackText, thanksForLetUsKnow: false };
  });

/** The questions as the customer left them, also with the one that was open where only one can be. */
function asLeft({ title, options = [], enableMultipleExpand }: FaqBlock, cache: FaqBlock): Question[] {
  const questions = withFeedbackOf(cache, options);
  if (!enableMultipleExpand || cache.title !== title) return questions;
  return questions.map((entry) => ({
    ...entry,
    expandByDefault: (sameIn(cache, entry) ?? entry).expandByDefault,
  }));
}

const customerIn = ({ oldReducer }: RootState) => oldReducer.userDetails?.emailId;

/** The block's own copy of its questions. The store keeps it while the customer is on other screens. */
export function useQuestions(block: FaqBlock) {
  const store = useStore<RootState>();
  const cache: FaqBlock = useSelector(({ oldReducer }: RootState) => oldReducer.faqCacheData);
  const [own, setOwn] = useState(() => ({ block, cache, questions: asLeft(block, cache) }));
  const { questions } = own;
  if (own.block !== block) setOwn({ block, cache, questions: asLeft(block, cache) });
  else if (own.cache !== cache) setOwn({ block, cache, questions: withFeedbackOf(cache, questions) });

  const save = (options: Question[]) => store.dispatch(updateFaqCacheData({ ...block, options }));
  const saveOnLeaving = useEffectEvent(() => save(questions));
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const customer = customerIn(store.getState());
    // What one customer typed must not outlast their signing out.
    return () => void (customerIn(store.getState()) === customer && saveOnLeaving());
  }, [isFocused]);

  return {
    questions,
    onToggle(index: number, isOpen: boolean) {
      if (isOpen) LogsManager.getInstance().logFaqOpen(questions[index]?.question);
      if (!block.enableMultipleExpand) return;
      const next = questions.map((entry, place) => ({
        ...entry,
        expandByDefault: isOpen && place === index,
      }));
      setOwn({ ...own, questions: next });
      save(next);
    },
    onFeedback: (index: number, feedback: Feedback) =>
      setOwn((now) => ({
        ...now,
        questions: now.questions.map((entry, place) => (place === index ? { ...entry, ...feedback } : entry)),
      })),
  };
}
