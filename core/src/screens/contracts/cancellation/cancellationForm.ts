import { MAX_ATTACHMENTS } from '@/common/constants/limits';
import { isAllowedAttachment, isWithinSizeLimit } from '@/common/files/attachments';
import type { PickedAttachment } from '@/components/documents/useFilePicker';

/* The members of these three stand in the order of their labels in the content. */

/** How a contract ends: when it runs out, early for a reason, or by stepping back from it. */
export const CancellationType = {
  SCHEDULED_END: 'SCHEDULED_END',
  IMMEDIATE: 'IMMEDIATE',
  WITHDRAWAL: 'WITHDRAWAL',
} as const;
export type CancellationType = keyof typeof CancellationType;

/** When another operator may fetch the number. */
export const PortOutTiming = { CONTRACT_END: 'CONTRACT_END', IMMEDIATELY: 'IMMEDIATELY' } as const;
export type PortOutTiming = keyof typeof PortOutTiming;

export const CancellationDateOption = { CONTRACT_END: 'CONTRACT_END', PREFERRED: 'PREFERRED' } as const;
export type CancellationDateOption = keyof typeof CancellationDateOption;

export interface CancellationFormValues {
  portOutRequested: boolean;
  portOutTiming?: PortOutTiming;
  /** The customer wants a call before leaving. */
  retentionCallRequested: boolean;
  callRecordingConsent: boolean;
  dateOption: CancellationDateOption;
  /** Only its day counts. */
  preferredDate?: Date;
  cancellationReason?: string;
  attachments: PickedAttachment[];
  withdrawalDisclaimerAccepted: boolean;
}

export const EMPTY_FORM_VALUES: CancellationFormValues = {
  portOutRequested: false,
  retentionCallRequested: false,
  callRecordingConsent: false,
  dateOption: CancellationDateOption.CONTRACT_END,
  attachments: [],
  withdrawalDisclaimerAccepted: false,
};

/** Drops what hangs on a choice that was taken back, and the files that can't be sent. */
export function settled(values: CancellationFormValues): CancellationFormValues {
  const { portOutRequested, portOutTiming, retentionCallRequested, dateOption, attachments } = values;
  return {
    ...values,
    portOutTiming: portOutRequested ? (portOutTiming ?? PortOutTiming.CONTRACT_END) : undefined,
    callRecordingConsent: retentionCallRequested && values.callRecordingConsent,
    preferredDate: dateOption === CancellationDateOption.PREFERRED ? values.preferredDate : undefined,
    attachments: attachments
      .filter((file) => isAllowedAttachment(file) && isWithinSizeLimit(file))
      .slice(0, MAX_ATTACHMENTS),
  };
}

export const isComplete = {
  SCHEDULED_END: () => true,
  IMMEDIATE: ({ cancellationReason, attachments }) => Boolean(cancellationReason) && attachments.length > 0,
  WITHDRAWAL: ({ withdrawalDisclaimerAccepted }) => withdrawalDisclaimerAccepted,
} satisfies Record<CancellationType, (values: CancellationFormValues) => boolean>;
