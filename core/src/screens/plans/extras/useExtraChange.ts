import { useState } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { EExtraBoltonsStatusId } from '@/common/enums/plans';
import { useLater } from '@/common/hooks/timers';
import { removeHtmlTags } from '@/common/html/clean';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import type { ExtraBolton } from '@/gateway/graphql/documents/dashboard';
import { changeExtraBoltonsStatusIdle, changeExtraBoltonsStatusRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/useRequestOutcome';
import { isRunning, type ShownExtra } from './shownExtras';

const { ACTIVE, PENDING_END } = EExtraBoltonsStatusId;

/** What became of an extra since the dashboard's data came. */
type Change = Pick<ShownExtra, 'statusId' | 'endDate' | 'error'>;

/** The confirmation has to be gone before the next pop-up comes. */
const BETWEEN_POPUPS = 1000;

/** Switches an extra on or off once the customer has confirmed it, and shows at once what the back end answers. */
export function useExtraChange(given: ExtraBolton[] | null | undefined, texts: Dynamic) {
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone) ?? '';
  const { later } = useLater();
  const [changes, setChanges] = useState<Record<string, Partial<Change>>>({});
  const [selected, setSelected] = useState<ShownExtra>();
  const [step, setStep] = useState<'none' | 'asking' | 'sending' | 'done'>('none');
  // New data of the dashboard know all that changed.
  const [last, setLast] = useState(given);
  if (given !== last) {
    setLast(given);
    setChanges({});
  }

  const turnsOn = selected?.statusId !== ACTIVE;
  const isUndo = Boolean(selected?.endDate);

  const change = (changed: Partial<Change>) => {
    if (selected)
      setChanges({ ...changes, [selected.offerId]: { ...changes[selected.offerId], ...changed } });
  };
  const fail = () => {
    setStep('none');
    change({ error: true });
  };
  const send = useRequestOutcome(({ apiUser }) => apiUser.changeExtraBoltonsStatus, {
    onSuccess({ data }) {
      const { isSuccess, newStatusId, endDate } = data.changeExtraBoltonsStatus ?? {};
      if (!selected || isSuccess === false) return fail();
      const logs = LogsManager.getInstance();
      logs.logAutoRenewADDON(turnsOn);
      logs.logPostPaidExtras(turnsOn, removeHtmlTags(selected.name));
      setStep('none');
      change({ statusId: newStatusId, endDate, error: false });
      if (isRunning({ statusId: newStatusId ?? null })) later(BETWEEN_POPUPS, () => setStep('done'));
    },
    onFailure: fail,
    idle: changeExtraBoltonsStatusIdle,
  });

  return {
    withChanges: (extras: ShownExtra[]): ShownExtra[] =>
      extras.map((extra) => ({ ...extra, ...changes[extra.offerId] })),
    step,
    confirmation: {
      title: turnsOn ? texts?.confirmationOnHeader : texts?.confirmationOffHeader,
      description: turnsOn ? texts?.confirmationOnText : texts?.confirmationOffText,
    },
    success: {
      title: isUndo ? texts?.cancellationHeader : texts?.congratulationHeader,
      info: !turnsOn
        ? texts?.congratulationTurnOffMessage
        : isUndo
          ? texts?.cancellationMessage
          : texts?.congratulationTurnOnMessage,
    },
    ask(extra: ShownExtra) {
      setSelected(extra);
      setStep('asking');
    },
    close: () => setStep('none'),
    /** Closes the question, which says so once more when it has gone. */
    cancel: () => setStep((now) => (now === 'asking' ? 'none' : now)),
    confirm() {
      if (!selected) return;
      setStep('sending');
      send(
        changeExtraBoltonsStatusRequest({
          contractId: null,
          msisdn,
          statusId: turnsOn ? ACTIVE : PENDING_END,
          boltonOfferId: Number(selected.offerId),
        }),
      );
    },
  };
}
