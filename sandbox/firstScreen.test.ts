/*
 * Checks the made-up customers and what they are shown: that usage stays within plans, that
 * volumes and prices follow the notation of a language, and that messages and the bank page change
 * with the app's language. The first two tests build a World of their own and walk through its
 * customers' lines; the last signs in and asks over the gateway and the web.
 */
import { signInAs } from '@test/phone';
import { inCountry } from '@/common/config/fixtures';
import { RESTAPI } from '@/gateway/rest/RESTAPI';
import { aggregator } from '@/state/requests/gatewayCalls';
import { GB } from './core/catalogue';
import { languageOf } from './core/customers';
import { linesOf } from './core/lines';
import { priceIn } from './core/money';
import { monthlyUsage, usageOf } from './core/usage';
import { World } from './core/world';

test('no number uses more data in a month than its plan holds', () => {
  const world = new World('plans');
  const beyond = world.customers
    .flatMap((customer) => linesOf(world, customer))
    .filter((line) => {
      // A line without a plan counts as 0, and plans below one GB are passed over.
      const allowed = line.plans[0]?.offer.data ?? 0;
      return allowed >= GB && monthlyUsage(line).data.some(({ value }) => value > allowed);
    });
  // Comparing the numbers with an empty list lets a failure name the offenders.
  expect(beyond.map(({ number }) => number.msisdn)).toEqual([]);
});

test('volumes and prices are written as their language does', () => {
  const written = {
    en: /^\d+\.\d+ [GM]B$/,
    de: /^\d+,\d+ [GM]B$/,
    nl: /^\d+,\d+ [GM]B$/,
    fr: /^\d+,\d+ [GM]o$/,
    da: /^\d+,\d+ [GM]B$/,
  };
  const world = new World('amounts');
  // Each line is read in English and in its country's language; entries without a volume are
  // passed over.
  const odd = world.customers
    .flatMap((customer) => linesOf(world, customer))
    .flatMap((line) =>
      (['en', languageOf[line.country]] as const).flatMap((language) =>
        usageOf(line, language).map(({ usedData }) => [language, usedData] as const),
      ),
    )
    .filter(([language, volume]) => volume && !written[language].test(volume));
  expect(odd).toEqual([]);
  const prices = [priceIn('en', 9.5, 'GBP'), priceIn('nl', 9.5, 'EUR'), priceIn('fr', 9.5, 'EUR')];
  expect(prices).toEqual(['£9.50', '€9,50', '9,50\u00a0€']);
});

test('messages and the bank follow the language of the app', async () => {
  inCountry('NL');
  await signInAs('sanne');
  // Fetching the config script of a language must come first: the two calls after it name no
  // language, yet their texts are expected in it.
  const newestIn = async (language: string) => {
    await RESTAPI.get(`/content/tuvora/nl/${language}/roveriri.globalConfigs.js`);
    const [{ title }] = await aggregator.get('/api/v1/notifications');
    const bank = await (await fetch('http://localhost:4400/services/bank')).text();
    return [title, /<a[^>]*>([^<]*)/.exec(bank)?.[1]];
  };
  expect(await newestIn('en')).toEqual(['Your app got faster', 'Pay']);
  expect(await newestIn('nl')).toEqual(['Je app is sneller', 'Betalen']);
});
