import {
  CONTRACT_END_CS_EMAIL_URL,
  CONTRACT_WITHDRAWAL_URL,
  SCHEDULE_CONTRACT_CANCELLATION_URL,
} from '@/common/constants/aggregatorPaths';
import { CANCELLATION_PREFERRED_DATE_FORMAT } from '@/common/constants/dateFormats';
import { IMMEDIATE_CANCELLATION_TYPE } from '@/common/constants/requestValues';
import { dayjs } from '@/common/dates/dayjs';
import type { PickedAttachment } from '@/components/documents/useFilePicker';
import { files } from '@/platform/files/files';
import {
  CancellationDateOption,
  type CancellationFormValues,
  CancellationType,
  PortOutTiming,
} from './cancellationForm';

/** The sheets that tell why it didn't work, by their keys in the content. */
export const CancellationErrorModal = {
  MATCH_ERROR: 'matchError',
  NOT_ELIGIBLE: 'notEligible',
  REQUEST_ALREADY_IN_PROGRESS: 'requestAlreadyInProgress',
} as const;
export type CancellationErrorModal = (typeof CancellationErrorModal)[keyof typeof CancellationErrorModal];

const CANCELLATION_ERROR_MODAL_BY_CODE = new Map<unknown, CancellationErrorModal>([
  ['cancellation_already_in_progress', CancellationErrorModal.REQUEST_ALREADY_IN_PROGRESS],
  ['not_eligible_for_withdrawal', CancellationErrorModal.NOT_ELIGIBLE],
]);

export const resolveCancellationErrorModal = (code?: string | number | null): CancellationErrorModal =>
  CANCELLATION_ERROR_MODAL_BY_CODE.get(code) ?? CancellationErrorModal.MATCH_ERROR;

export function buildImmediateFormData(
  msisdn: string,
  reason: string | undefined,
  attachments: PickedAttachment[],
): FormData {
  const form = new FormData();
  form.append('type', IMMEDIATE_CANCELLATION_TYPE);
  form.append('msisdn', msisdn);
  form.append('reason', reason ?? '');
  for (const file of attachments) files.attach(form, 'attachments', file);
  return form;
}

function scheduleBody(values: CancellationFormValues, msisdn: string, possibleEndDate?: string) {
  const isPreferred = values.dateOption === CancellationDateOption.PREFERRED;
  const lastDay = dayjs((isPreferred && values.preferredDate) || possibleEndDate || null);
  return {
    msisdn,
    portout: values.portOutRequested,
    portoutType: values.portOutTiming ?? PortOutTiming.CONTRACT_END,
    callback: values.retentionCallRequested,
    recordCall: values.callRecordingConsent,
    ...(lastDay.isValid() && {
      preferredContractEndDate: lastDay.endOf('day').format(CANCELLATION_PREFERRED_DATE_FORMAT),
    }),
  };
}

/** Each way to end a contract has a path and a body of its own. */
export function buildSubmitRequest(
  type: CancellationType,
  values: CancellationFormValues,
  msisdn: string,
  possibleEndDate?: string,
) {
  switch (type) {
    case CancellationType.SCHEDULED_END:
      return { url: SCHEDULE_CONTRACT_CANCELLATION_URL, body: scheduleBody(values, msisdn, possibleEndDate) };
    case CancellationType.IMMEDIATE:
      return {
        url: CONTRACT_END_CS_EMAIL_URL,
        body: buildImmediateFormData(msisdn, values.cancellationReason, values.attachments),
      };
    case CancellationType.WITHDRAWAL:
      return { url: CONTRACT_WITHDRAWAL_URL, body: { msisdn } };
  }
}
