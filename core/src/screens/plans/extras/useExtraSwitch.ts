import { useState } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { ONE_SECOND_DELAY } from '@/common/constants/timings';
import { EExtraBoltonsStatusId } from '@/common/enums/plans';
import { useLater } from '@/common/hooks/timers';
import { removeHtmlTags } from '@/common/html/clean';
import type { RootState } from '@/common/store/stateAccess';
import type { ExtraBolton } from '@/gateway/graphql/documents/dashboard';
import type { BoltonChange } from '@/gateway/graphql/documents/plans';
import { changeExtraBoltonsStatusIdle, changeExtraBoltonsStatusRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/useRequestOutcome';

type Extra = Pick<ExtraBolton, 'offerId' | 'statusId' | 'endDate'> & { name?: string };

interface Outcomes<Item> {
  /** The back end has changed the extra. Answer false when that is nothing to congratulate on. */
  onChanged?(extra: Item, answer: Partial<BoltonChange>): boolean;
  onRefused?(extra: Item): void;
}

const { ACTIVE, PENDING_END } = EExtraBoltonsStatusId;

/** Switches an extra of a contract on or off: asks the customer, sends, and tells that it is done. */
export function useExtraSwitch<Item extends Extra>({ onChanged, onRefused }: Outcomes<Item> = {}) {
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone) ?? '';
  const { later } = useLater();
  const [extra, setExtra] = useState<Item>();
  const [step, setStep] = useState<'none' | 'asking' | 'sending' | 'done'>('none');
  const turnsOn = extra?.statusId !== ACTIVE;

  const fail = () => {
    setStep('none');
    if (extra) onRefused?.(extra);
  };
  const send = useRequestOutcome(({ apiUser }) => apiUser.changeExtraBoltonsStatus, {
    onSuccess({ data }) {
      const answer: Partial<BoltonChange> = data.changeExtraBoltonsStatus ?? {};
      if (!extra || answer.isSuccess === false) return fail();
      const logs = LogsManager.getInstance();
      logs.logAutoRenewADDON(turnsOn);
      logs.logPostPaidExtras(turnsOn, removeHtmlTags(extra.name ?? ''));
      setStep('none');
      const isDone = onChanged?.(extra, answer) ?? true;
      // The question has to be gone before the next pop-up comes.
      if (isDone) later(ONE_SECOND_DELAY, () => setStep('done'));
    },
    onFailure: fail,
    idle: changeExtraBoltonsStatusIdle,
  });

  return {
    step,
    /** Whether the customer switches it on, or keeps one that was about to end. */
    turnsOn,
    /** The one that it is about, as it was before. */
    extra,
    ask(item: Item) {
      setExtra(item);
      setStep('asking');
    },
    /** The question says so once more when it has gone. */
    cancel: () => setStep((now) => (now === 'asking' ? 'none' : now)),
    confirm() {
      // The question takes a moment to go, and can be answered twice.
      if (!extra || step !== 'asking') return;
      setStep('sending');
      send(
        changeExtraBoltonsStatusRequest({
          contractId: null,
          msisdn,
          statusId: turnsOn ? ACTIVE : PENDING_END,
          boltonOfferId: Number(extra.offerId),
        }),
      );
    },
    close: () => setStep('none'),
  };
}
