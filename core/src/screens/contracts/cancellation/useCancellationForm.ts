import { useState } from 'react';
import { MAX_ATTACHMENTS } from '@/common/constants/limits';
import type { PickedAttachment } from '@/components/documents/useFilePicker';
import {
  type CancellationType,
  EMPTY_FORM_VALUES,
  isComplete,
  settled,
  type CancellationFormValues as Values,
} from './cancellationForm';

export type CancellationForm = ReturnType<typeof useCancellationForm>;

/** What the customer has chosen and filled in. Another way to end the contract begins with an empty form. */
export function useCancellationForm() {
  const [cancellationType, setType] = useState<CancellationType>();
  const [values, setValues] = useState(EMPTY_FORM_VALUES);

  const change = (changes: (now: Values) => Partial<Values>) =>
    setValues((now) => settled({ ...now, ...changes(now) }));
  function setter<Field extends keyof Values>(field: Field) {
    return (value: Values[Field]) => change(() => ({ [field]: value }));
  }

  return {
    cancellationType,
    values,
    canAddMoreAttachments: values.attachments.length < MAX_ATTACHMENTS,
    isContinueEnabled: cancellationType !== undefined && isComplete[cancellationType](values),
    // Nothing can be filled in before a way is chosen.
    hasUnsavedChanges: cancellationType !== undefined,

    setCancellationType(type: CancellationType) {
      if (type === cancellationType) return;
      setType(type);
      setValues(EMPTY_FORM_VALUES);
    },
    setPortOutRequested: setter('portOutRequested'),
    setPortOutTiming: setter('portOutTiming'),
    setRetentionCallRequested: setter('retentionCallRequested'),
    setCallRecordingConsent: setter('callRecordingConsent'),
    setDateOption: setter('dateOption'),
    setPreferredDate: setter('preferredDate'),
    setCancellationReason: setter('cancellationReason'),
    setWithdrawalDisclaimerAccepted: setter('withdrawalDisclaimerAccepted'),
    addAttachments: (picked: PickedAttachment[]) =>
      change(({ attachments }) => ({ attachments: [...attachments, ...picked] })),
    removeAttachment: (position: number) =>
      change(({ attachments }) => ({ attachments: attachments.filter((_, index) => index !== position) })),
  };
}
