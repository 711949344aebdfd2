import { useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { EExtraBoltonsStatusId } from '@/common/enums/plans';
import type { ExtraBolton } from '@/gateway/graphql/documents/dashboard';
import type { BoltonChange } from '@/gateway/graphql/documents/plans';
import { changeExtraBoltonsStatusRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/requests/useSubmit';
import { useCustomer } from '@/state/user/useCustomer';

type Extra = Pick<ExtraBolton, 'offerId' | 'statusId' | 'endDate'> & { name?: string };

interface Outcomes<Item> {
  /** The back end has changed the extra. Answer false when that is nothing to congratulate on. */
  onChanged?(extra: Item, answer: Partial<BoltonChange>): boolean;
  onRefused?(extra: Item): void;
}

const { ACTIVE, PENDING_END } = EExtraBoltonsStatusId;

/** Switches an extra of a contract on or off: asks the customer, sends, and tells that it is done. */
export function useExtraSwitch<Item extends Extra>({ onChanged, onRefused }: Outcomes<Item> = {}) {
  const msisdn = useCustomer(({ number }) => number) ?? '';
  const [extra, setExtra] = useState<Item>();
  const [step, setStep] = useState<'none' | 'asking' | 'sending' | 'done'>('none');
  const turnsOn = extra?.statusId !== ACTIVE;

  const fail = () => {
    setStep('none');
    if (extra) onRefused?.(extra);
  };
  const { submit } = useSubmit(changeExtraBoltonsStatusRequest, {
    onSuccess({ data, payload }) {
      const answer: Partial<BoltonChange> | null | undefined = data.changeExtraBoltonsStatus;
      if (!extra || answer?.isSuccess === false) return fail();
      const logs = LogsManager.getInstance();
      logs.logAutoRenewADDON(turnsOn);
      logs.logPostPaidExtras(turnsOn, extra.name ?? '');
      const isDone =
        onChanged?.(extra, { ...answer, newStatusId: answer?.newStatusId ?? payload.statusId }) ?? true;
      setStep(isDone ? 'done' : 'none');
    },
    onFailure: fail,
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
    /** The question also calls this once it has gone, whatever the answer was. */
    cancel: () => setStep((now) => (now === 'asking' ? 'none' : now)),
    confirm() {
      // The question takes a moment to go, and can be answered twice.
      if (!extra || step !== 'asking') return;
      const isSent = submit({
        contractId: null,
        msisdn,
        statusId: turnsOn ? ACTIVE : PENDING_END,
        boltonOfferId: Number(extra.offerId),
      });
      if (isSent) setStep('sending');
    },
    close: () => setStep('none'),
  };
}
