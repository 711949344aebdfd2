import { languageOf } from './core/customers';
import { daysFromNow, firstOfMonth } from './core/dates';
import { type Line, linesOf } from './core/lines';
import { monthlyUsage, usageOf } from './core/usage';
import { World } from './core/world';

/** What each number that is in use has in its history at a local time. */
function usageAt(time: string) {
  jest.useFakeTimers({ now: new Date(time) });
  const world = new World('usage');
  return world.customers
    .flatMap((customer) => linesOf(world, customer))
    .map((line) => ({ line, usage: usageOf(line, languageOf[line.country]) }))
    .filter(({ usage }) => usage.length);
}

const numbersOf = (found: { line: Line }[]) => found.map(({ line }) => line.number.msisdn);

const megabytesIn = (text: string | null) =>
  Number.parseFloat(text?.replace(',', '.') ?? '0') * (text?.includes('G') ? 1024 : 1);

afterEach(() => jest.useRealTimers());

// Just after midnight, on the days that last 23 and 25 hours in Europe, and as a month ends.
test.each(['2026-01-01T00:01', '2026-03-29T12:00', '2026-10-25T23:59', '2026-11-30T18:30'])(
  'at %s usage begins today, and lasts for three months or since the activation',
  (time) => {
    const odd = usageAt(time).filter(({ line: { activatedOn }, usage }) => {
      const dates = usage.map(({ date }) => new Date(date));
      const isSorted = dates.every((date, index) => !index || date <= dates[index - 1]!);
      const earliest = Math.max(daysFromNow(-90).getTime(), activatedOn?.getTime() ?? 0);
      const sinceEarliest = dates.at(-1)!.getTime() - earliest;
      const isOfToday = dates[0]!.toDateString() === new Date().toDateString();
      return !(isSorted && isOfToday && dates[0]! <= new Date() && sinceEarliest >= 0 && sinceEarliest < 2e8);
    });
    expect(numbersOf(odd)).toEqual([]);
  },
);

test('a day that is over looks the same tomorrow', () => {
  const [today, tomorrow] = ['2026-08-10T09:00', '2026-08-11T21:30'].map((time) =>
    usageAt(time)
      .filter(({ line }) => line.activatedOn! < new Date('2026-05-01'))
      .map(({ usage }) => usage.filter(({ date }) => date > '2026-05-20' && date < '2026-08-09')),
  );
  expect(today?.length).toBeGreaterThan(30);
  expect(tomorrow).toEqual(today);
});

test('the data of single days add up to what was used of the plan, and to the bar of the month', () => {
  const odd = usageAt('2026-08-20T15:00').filter(({ line, usage }) => {
    const usedSince = (start: Date) =>
      usage
        .filter(({ date }) => new Date(date) >= start)
        .reduce((sum, { usedData }) => sum + megabytesIn(usedData), 0);
    const [plan] = line.plans;
    const isWhole = plan?.offer.data && plan.from >= line.activatedOn!;
    const ofPlan = isWhole ? usedSince(plan.from) - plan.used * plan.offer.data! : 0;
    const ofMonth = usedSince(firstOfMonth()) - (monthlyUsage(line).data.at(-1)?.value ?? 0);
    // Plans begin in the middle of a day.
    return Math.abs(ofPlan) > 2 * line.dailyData || Math.abs(ofMonth) > 100;
  });
  expect(numbersOf(odd)).toEqual([]);
});

test('a contract pays for one call in three months, and a plan for none to a friend', () => {
  const paid = usageAt('2026-11-05T12:00').map(({ line, usage }) => ({
    line,
    costs: usage.filter(({ cost }) => cost).map(({ cost, seconds }) => [cost, seconds]),
  }));
  const contracts = paid.filter(({ line }) => line.contract && line.contract.from < new Date('2026-10-01'));
  expect(contracts.length).toBeGreaterThan(5);
  expect(contracts.filter(({ costs }) => String(costs) !== '3.45,828')).toEqual([]);
  expect(numbersOf(paid.filter(({ costs }) => costs.length > 1))).toEqual(['31612345007', '447700900171']);
});
