/*
 * Checks the search from end to end: in each country, every listed word must find something, and
 * every page found must open.
 */
import { languageOf } from '@sandbox/core/customers';
import { createSandbox } from '@sandbox/sandbox';

const ask = createSandbox();

test.each([
  ['GB', ['roaming', 'esim', 'sim', 'bill', 'pay']],
  ['DE', ['Roaming', 'Ausland', 'eSIM', 'SIM-Karte', 'Rechnung', 'bezahlen']],
  ['NL', ['roaming', 'buitenland', 'esim', 'simkaart', 'factuur', 'betalen']],
  ['FR', ['roaming', 'étranger', 'eSIM', 'carte SIM', 'facture', 'payer']],
  ['DK', ['roaming', 'udlandet', 'eSIM', 'SIM-kort', 'regning', 'betale']],
] as const)('the search finds pages for what customers type in %s', async (country, words) => {
  const host = `http://localhost/${country.toLowerCase()}`;
  for (const word of words) {
    const query = `home.globalsearch.json?q=${encodeURIComponent(word)}`;
    const answer = await ask(new Request(`${host}/${languageOf[country]}/${query}`));
    const found: { path: string }[] = await answer.json();
    // The word is part of both sides so that a failure shows which one found nothing.
    expect({ word, found }).not.toEqual({ word, found: [] });
    for (const { path } of found) {
      // Results name the .html page; its content is served under .model.json.
      const page = await ask(new Request(`${host}${path.replace('.html', '.model.json')}`));
      expect([path, page.status]).toEqual([path, 200]);
    }
  }
});
