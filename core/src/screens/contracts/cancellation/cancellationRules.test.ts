import { act, renderHook } from '@testing-library/react-native';
import { reasonRows } from './cancellationContent';
import { type CancellationFormValues, EMPTY_FORM_VALUES } from './cancellationForm';
import { buildSubmitRequest, resolveCancellationErrorModal } from './cancellationRequests';
import { type CancellationForm, useCancellationForm } from './useCancellationForm';

const MB5 = 5_242_880;
const file = (fileName: string, fileSize = 10) => ({ uri: `file:///${fileName}`, fileName, fileSize });

async function formAfter(...steps: ((form: CancellationForm) => void)[]) {
  const { result } = await renderHook(useCancellationForm);
  for (const step of steps) await act(async () => step(result.current));
  return result.current;
}

test.each([
  ['cancellation_already_in_progress', 'requestAlreadyInProgress'],
  ['not_eligible_for_withdrawal', 'notEligible'],
  [500, 'matchError'],
  ['constructor', 'matchError'],
  [undefined, 'matchError'],
])('the code %s shows %s', (code, sheet) => expect(resolveCancellationErrorModal(code)).toBe(sheet));

test('a choice that is taken back takes along what hung on it', async () => {
  const { values } = await formAfter(
    (form) => form.setPortOutRequested(true),
    (form) => form.setPortOutTiming('IMMEDIATELY'),
    (form) => form.setPortOutRequested(false),
    (form) => form.setPortOutRequested(true),
    (form) => form.setRetentionCallRequested(true),
    (form) => form.setCallRecordingConsent(true),
    (form) => form.setRetentionCallRequested(false),
    (form) => form.setRetentionCallRequested(true),
    (form) => form.setDateOption('PREFERRED'),
    (form) => form.setPreferredDate(new Date()),
    (form) => form.setDateOption('CONTRACT_END'),
  );
  expect(values).toMatchObject({
    portOutTiming: 'CONTRACT_END',
    callRecordingConsent: false,
    preferredDate: undefined,
  });
});

test('three files of the right kinds and sizes are kept', async () => {
  const picked = [file('a.heic'), file('b.pdf', MB5 + 1), file('scan'), file('c.PDF', MB5)];
  const nameless = { ...file('attachment'), type: 'application/pdf' };
  const form = await formAfter(
    ({ addAttachments }) => addAttachments([...picked, { ...nameless, type: 'image/heic' }, nameless]),
    ({ addAttachments }) => addAttachments([file('e.png'), file('f.jpg')]),
  );
  expect(form.values.attachments.map(({ fileName }) => fileName)).toEqual(['c.PDF', 'attachment', 'e.png']);
  expect(form.canAddMoreAttachments).toBe(false);
});

test('an early end needs a reason and a file, which last as long as that way is chosen', async () => {
  const early = (form: CancellationForm) => form.setCancellationType('IMMEDIATE');
  const reason = (form: CancellationForm) => form.setCancellationReason('MOVING');
  const proof = (form: CancellationForm) => form.addAttachments([file('a.pdf')]);
  const withdraw = (form: CancellationForm) => form.setCancellationType('WITHDRAWAL');
  expect((await formAfter(early, reason)).isContinueEnabled).toBe(false);
  expect((await formAfter(early, proof)).isContinueEnabled).toBe(false);
  expect((await formAfter(early, reason, proof, early)).isContinueEnabled).toBe(true);
  expect((await formAfter(early, reason, proof, withdraw, early)).values).toEqual(EMPTY_FORM_VALUES);
});

test.each<[Partial<CancellationFormValues>, string | undefined, string | undefined]>([
  [{}, '2030-05-31', '2030-05-31T23:59:59'],
  [{ dateOption: 'PREFERRED', preferredDate: new Date(2031, 0, 2, 9) }, '2030-05-31', '2031-01-02T23:59:59'],
  [{}, undefined, undefined],
  [{}, 'soon', undefined],
])('with %j and the end %s, the last day is %s', (values, possibleEnd, lastDay) => {
  const { body } = buildSubmitRequest(
    'SCHEDULED_END',
    { ...EMPTY_FORM_VALUES, ...values },
    '49',
    possibleEnd,
  );
  expect(body).toEqual({
    msisdn: '49',
    portout: false,
    portoutType: 'CONTRACT_END',
    callback: false,
    recordCall: false,
    preferredContractEndDate: lastDay,
  });
});

test('only a reason with a value is offered', () => {
  expect(reasonRows(['Bare', { label: 'Empty', value: '' }, { name: 'Moving', value: 'M' }])).toEqual([
    { id: 'M', name: 'Moving' },
  ]);
});
