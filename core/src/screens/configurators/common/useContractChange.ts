import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { quoteFailure } from '@/common/errors/toasts';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import type { RootState } from '@/common/store/stateAccess';
import type { PlanChange } from '@/gateway/graphql/documents/plans';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { changePlanRequest } from '@/state/apiPurchase';
import { useSubmit } from '@/state/requests/useSubmit';
import { type NamedPlan, numberFields, planFields } from './planFields';

interface ContractChange {
  from?: NamedPlan;
  to?: NamedPlan;
  /** The length of the contract, for analytics. */
  months: number;
  /** The screen stays covered until it has ended. */
  showResult(from: NamedPlan, to: NamedPlan): Promise<void>;
}

/** Changes the plan of the selected number's contract: the question before it, the request, and its outcomes. */
export function useContractChange({ from, to, months, showResult }: ContractChange) {
  const dispatch = useDispatch();
  const logs = LogsManager.getInstance();
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  /** `round` counts the openings: each starts without a tick. */
  const [question, setQuestion] = useState({ isOpen: false, round: 0 });
  const [isEnding, setEnding] = useState(false);

  const reportEnd = (isAccepted: boolean, answer?: PlanChange | null) =>
    logs.logChangePlanComplete(isAccepted, {
      ...numberFields(answer?.msisdn),
      current_plan_id: answer?.oldOcsOfferingId,
      new_plan_id: answer?.newOcsOfferingId,
      current_plan_name: from?.name,
      new_plan_name: to?.name,
      contract_type: months,
    });

  const { submit, isSending } = useSubmit(changePlanRequest, {
    onSuccess({ data }) {
      const isAccepted = data?.changePlan?.eligible === true;
      reportEnd(isAccepted, data?.changePlan);
      if (!isAccepted) dispatch(updateGlobalModal(true));
      else if (from && to) {
        setEnding(true);
        void showResult(from, to).then(() => setEnding(false));
      }
    },
    onFailure(record) {
      reportEnd(false);
      quoteFailure(record);
    },
  });
  const isChangingPlan = isSending || isEnding;
  useHeldBackKey(isChangingPlan);
  // The last round reports its closing once more as it leaves, which must not close the next.
  const closeQuestion = () =>
    setQuestion((asked) => (asked.round === question.round ? { ...asked, isOpen: false } : asked));

  return {
    question,
    isChangingPlan,
    ask: () => setQuestion({ isOpen: true, round: question.round + 1 }),
    closeQuestion,
    confirm() {
      closeQuestion();
      if (!from || !to || !msisdn) return;
      const change = { msisdn, existingPlan: Number(from.offerId), newPlan: Number(to.offerId) };
      if (submit(change)) {
        logs.logChangePlanConfirm({ ...planFields(from, to), contract_type: months });
      }
    },
  };
}
