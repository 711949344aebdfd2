import { signInAs } from '@test/phone';
import { inCountry } from '@/common/config/fixtures';
import { RESTAPI } from '@/gateway/rest/RESTAPI';
import { aggregator } from '@/state/requests/gatewayCalls';
import { GB } from './core/catalogue';
import { linesOf } from './core/lines';
import { monthlyUsage } from './core/usage';
import { World } from './core/world';

test('no number uses more data in a month than its plan holds', () => {
  const world = new World('plans');
  const beyond = world.customers
    .flatMap((customer) => linesOf(world, customer))
    .filter((line) => {
      const allowed = line.plans[0]?.offer.data ?? 0;
      return allowed >= GB && monthlyUsage(line).data.some(({ value }) => value > allowed);
    });
  expect(beyond.map(({ number }) => number.msisdn)).toEqual([]);
});

test('messages follow the language of the app', async () => {
  inCountry('NL');
  await signInAs('sanne');
  const newestIn = async (language: string) => {
    await RESTAPI.get(`/content/tuvora/nl/${language}/roveriri.globalConfigs.js`);
    return (await aggregator.get('/api/v1/notifications'))[0].title;
  };
  expect([await newestIn('en'), await newestIn('nl')]).toEqual(['Your app got faster', 'Je app is sneller']);
});
