import type { DashboardModel } from '../model/DashboardModel';
import { evaluateLegalRegistration } from './legalRegistration';

afterEach(() => jest.useRealTimers());

// In summer, when the phone's day and the gateway's (UTC) don't begin together.
test.each([
  ['2025-07-10T00:20', 5],
  ['2025-07-09T23:40', 4],
  ['2025-07-06T00:20', 1],
  ['2025-07-05T23:40', 0],
])('on 10 July, a SIM that woke up at %s on the phone has %d days left', (activated, legalRegDaysLeft) => {
  jest.useFakeTimers({ now: new Date('2025-07-10T12:00') });
  const shown = {};
  evaluateLegalRegistration({
    latest: () => ({
      registrationCheck: { allowed: true, reason: 'ACTIVE' },
      activation: { activationDate: new Date(activated).toISOString() },
    }),
    set: (news: object) => Object.assign(shown, news),
    dispatch: () => undefined,
  } as unknown as DashboardModel);
  expect(shown).toMatchObject({ legalRegDaysLeft, legalRegSuspended: legalRegDaysLeft === 0 });
});
