/*
 * Checks the configuration script end to end against a running sandbox on port 4400. A helper
 * fetches the script as text and hands it to the app's own parser, so the server's output and the
 * parser are tested together. The cases cover language against country, a change sent to the
 * configuration service, and input that the parser must refuse.
 */
import { parseConfigScript } from '@/content/configJs';

const fetchConfiguration = async (site: string, language: string) => {
  // The site stands in the path twice and the language once: ('de', 'en') asks for
  // /de/content/tuvora/de/en/.
  const answer = await fetch(
    `http://localhost:4400/${site}/content/tuvora/${site}/${language}/roveriri.globalConfigs.js?appversion=1`,
  );
  return parseConfigScript(await answer.text());
};

it('speaks the language of the page and keeps the rules of the country', async () => {
  // The site stays 'de' and only the language changes, so a difference between the two results
  // comes from the language: the locale and the popup title move, the euro sign doesn't.
  const [german, english] = [await fetchConfiguration('de', 'de'), await fetchConfiguration('de', 'en')];
  expect([german.locale, english.locale]).toEqual(['de-DE', 'en-GB']);
  expect([german.currencySymbol, english.currencySymbol]).toEqual(['€', '€']);
  expect([german.logoutPopup?.title, english.logoutPopup?.title]).toEqual(['Abmelden?', 'Log out?']);
  expect((await fetchConfiguration('gb', 'en')).currencyDenominationSymbol).toBe('p');
});

it('can be told otherwise, for the one who asked', async () => {
  await fetch('http://localhost:4400/services/configuration', {
    method: 'POST',
    body: JSON.stringify({ logoutPopup: { enable: false } }),
  });
  // Only `enable` was sent, so finding the title still there proves that the change is merged into
  // `logoutPopup` and doesn't replace it.
  const { logoutPopup } = await fetchConfiguration('gb', 'en');
  expect(logoutPopup).toMatchObject({ enable: false, title: 'Log out?' });
});

it('is refused in any other form than the script', () => {
  // The call is wrapped in a function because `toThrow` has to make it itself; called directly,
  // the error would end the test before the check.
  expect(() => parseConfigScript('<html>')).toThrow();
  expect(() => parseConfigScript('var tuvoraGlobalConfigs ={"a":1}')).toThrow();
});
