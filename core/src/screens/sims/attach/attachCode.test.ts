import { giveFault } from '@test/phone';
import { RATE_LIMIT } from '@/common/constants/fallbackTexts';
import { requestAttachCode } from './attachCode';

test.each([
  [{ status: 429 }, RATE_LIMIT],
  [{ message: 'Busy', code: 'PORTIN_IN_PROGRESS' }, 'Still moving'],
  [{ message: 'Unknown number' }, 'Unknown number'],
  [{ kind: 'null' }, 'Something went wrong!'],
] as const)('the refusal %j has words, also without a configuration', async (fault, text) => {
  await giveFault({ match: 'sendSMSOTP', kind: 'error', ...fault });
  const texts = { sendSMSOtpErrorMessages: { PORTIN_IN_PROGRESS: 'Still moving' } };
  expect(await requestAttachCode('07700900555', texts)).toEqual({ outcome: 'refused', text });
});
