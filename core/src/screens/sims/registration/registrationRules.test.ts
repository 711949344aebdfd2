import { dayjs } from '@/common/dates/dayjs';
import { birthDateOf, isAdultsBirthDate, stateAfterSending } from './registrationRules';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 5, 15, 12) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['15/06/2007', true],
  ['16/06/2007', false],
  ['16/06/1825', true],
  ['15/06/1825', false],
])('born on %s, one may register: %s', (text, isAdult) => expect(isAdultsBirthDate(text)).toBe(isAdult));

test('a date of birth is sent as the day that was shown', () =>
  expect(birthDateOf('05/01/1990').toISOString()).toBe('1990-01-05T00:00:00.000Z'));

test.each([
  [undefined, false, 5],
  [4, false, 1],
  [5, true, 5],
  [7, true, -2],
])(
  'sent %s days after the activation: suspended %s, %s days left',
  (days, showSuspendedPopover, daysLeft) => {
    const activation = days && dayjs().subtract(days, 'day').toISOString();
    expect(stateAfterSending(activation || undefined)).toEqual({
      showSuspendedPopover,
      daysLeft,
      isLegalRegistered: false,
    });
  },
);
