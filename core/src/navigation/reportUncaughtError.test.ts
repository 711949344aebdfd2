import { reported } from '@/analytics/fixtures';
import { reportUncaughtError } from './reportUncaughtError';

test('an error that nobody caught is reported with its screen, whatever was thrown', async () => {
  const whole = new TypeError('No plan');
  reportUncaughtError(whole);
  reportUncaughtError('just a text');
  reportUncaughtError(undefined);
  expect(await reported('crash')).toMatchObject([
    { name: 'TypeError', message: 'No plan', log: ['Handled error on screen Unknown=> No plan'] },
    { name: 'Unknown-error', message: 'just a text\n Error Screen name: Unknown' },
    { name: 'Unknown-error', message: 'undefined\n Error Screen name: Unknown' },
  ]);
});
