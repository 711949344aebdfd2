import { useState } from 'react';
import type { Dynamic } from '@/common/types/dynamic';
import type { ExtraBolton } from '@/gateway/graphql/documents/dashboard';
import { isRunning, type ShownExtra } from './shownExtras';
import { useExtraSwitch } from './useExtraSwitch';

/** What became of an extra since the dashboard's data came. */
type Change = Partial<Pick<ShownExtra, 'statusId' | 'endDate' | 'error'>>;

/** Shows at once what the back end answers to a switch, and says it in the words of the list. */
export function useExtraChange(given: ExtraBolton[] | null | undefined, texts: Dynamic) {
  const [changes, setChanges] = useState<Record<string, Change>>({});
  // New data of the dashboard know all that changed.
  const [last, setLast] = useState(given);
  if (given !== last) {
    setLast(given);
    setChanges({});
  }
  const change = ({ offerId }: ShownExtra, changed: Change) =>
    setChanges((before) => ({ ...before, [offerId]: { ...before[offerId], ...changed } }));

  const { turnsOn, extra, ...control } = useExtraSwitch<ShownExtra>({
    onChanged(changed, { newStatusId = null, endDate }) {
      change(changed, { statusId: newStatusId, endDate, error: false });
      return isRunning({ statusId: newStatusId });
    },
    onRefused: (refused) => change(refused, { error: true }),
  });
  const wasEnding = Boolean(extra?.endDate);

  return {
    ...control,
    withChanges: (extras: ShownExtra[]): ShownExtra[] =>
      extras.map((shown) => ({ ...shown, ...changes[shown.offerId] })),
    confirmation: {
      title: turnsOn ? texts?.confirmationOnHeader : texts?.confirmationOffHeader,
      description: turnsOn ? texts?.confirmationOnText : texts?.confirmationOffText,
    },
    success: {
      title: wasEnding ? texts?.cancellationHeader : texts?.congratulationHeader,
      info: !turnsOn
        ? texts?.congratulationTurnOffMessage
        : wasEnding
          ? texts?.cancellationMessage
          : texts?.congratulationTurnOnMessage,
    },
  };
}
