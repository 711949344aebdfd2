/*
 * Checks through the real screens when a renewed contract may not change its plan. The tests open
 * "My plans", switch between numbers there and ask `isLocked` whether the card shows the reason or
 * the button. Waiting for the answers after a switch matters, as the lock depends on data loaded
 * for the number.
 */
import type { Fault } from '@sandbox/core/faults';
import { lineOf } from '@sandbox/core/lines';
import { findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { selectNumber } from '@/state/user/selectedNumber';

const { ActivePlansScreen, DashboardScreen } = ScreenMap;
const [RENEWED, OMA] = ['4915510010005', '4915510010006'];

const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name }))[0]!);

/** Opens "My plans" from the dashboard with one of Emil's contracts, whose bills are paid. */
async function openPlansOf(msisdn: string) {
  await openScreen('emil', DashboardScreen, undefined, {
    before() {
      Object.assign(lineOf(world(), OMA)?.contract ?? {}, { isBillOverdue: false });
      return selectNumber(msisdn);
    },
  });
  await press('Manage');
  await findScreen(ActivePlansScreen);
  await untilAnswered();
}

async function pick(msisdn: string) {
  // The button bears the number chosen now, so the pattern fits either one. The radio is looked up
  // without the leading 49.
  await press(/1001000[56]/);
  await fireEvent.press(await screen.findByRole('radio', { name: new RegExp(msisdn.slice(2)) }));
  await untilAnswered();
}

const isLocked = () => {
  const lock = screen.queryByText(/^While your discount runs/);
  const change = screen.queryByRole('button', { name: 'Change plan' });
  // One or the other: nobody is left without a word.
  expect([lock, change].filter(Boolean)).toHaveLength(1);
  return Boolean(lock);
};

test('a renewal keeps the plan of its own contract, whichever one “My plans” was opened with', async () => {
  await openPlansOf(OMA);
  expect(isLocked()).toBe(false);
  await pick(RENEWED);
  expect(isLocked()).toBe(true);
  await pick(OMA);
  expect(isLocked()).toBe(false);
});

test.each<Fault['kind']>(['error', 'null'])(
  'while renewals are answered with %s, what is known stays, and any other plan can be changed',
  async (kind) => {
    await openPlansOf(RENEWED);
    // Given after the page has loaded the renewal of `RENEWED`: what is known by then must outlive
    // the failing answers, and `OMA` must not inherit the lock.
    await giveFault({ match: 'getRetentionDetails', kind });
    await pick(OMA);
    expect(isLocked()).toBe(false);
    await pick(RENEWED);
    expect(isLocked()).toBe(true);
  },
);

test('a menu that opens “My plans” knows of no renewal, and the page tells of it', async () => {
  await openScreen(
    'bram',
    ActivePlansScreen,
    { cantChangePlanMessage: '' },
    {
      before: () => selectNumber('31612345005'),
    },
  );
  await screen.findByText(/^Your renewal starts next month/);
  expect(screen.queryByRole('button', { name: 'Change plan' })).toBeNull();
  // The number changes while the page stays open, so the button has to come back without a new
  // visit.
  await act(() => selectNumber('31612345004'));
  await screen.findByRole('button', { name: 'Change plan' });
});
