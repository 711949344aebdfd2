/*
 * Builds the leaflet with the prices of use outside a plan: first a short table for use within the
 * country, then one row for every other country that has a flag. Rates come from the same sources
 * as the rest of the app, so no price is typed in here. The reader's country sets prices and
 * currency, and the reader's language sets words and sorting.
 */
import { type Texts, textIn } from '@sandbox/core/texts';
import { hotline, unitPrice } from '@sandbox/core/usage';
import { type FlagName, flags } from '../pictures/flags';
import { ratesTo } from '../roaming/callRatesPages';
import { countryName } from '../shop/offers/offerDetail';
import { type Leaflet, moneyOf } from './paper';

const texts = {
  about: [
    'What you pay for whatever your plan doesn’t include. All prices include VAT.',
    'Das kostet alles, was Ihr Tarif nicht enthält. Alle Preise enthalten die Mehrwertsteuer.',
    'Dit betaal je voor alles buiten je bundel. Alle prijzen zijn inclusief btw.',
    'Les prix de tout ce que votre forfait ne comprend pas, TTC.',
    'Det betaler du for alt det, din pakke ikke dækker. Alle priser er inklusive moms.',
  ],
  atHome: ['Within the country', 'Im Inland', 'Binnen het land', 'Dans le pays', 'Indenlands'],
  minute: ['A minute', 'Eine Minute', 'Een minuut', 'Une minute', 'Et minut'],
  service: [
    'A minute to service numbers',
    'Eine Minute zu Servicenummern',
    'Een minuut naar servicenummers',
    'Une minute vers un numéro spécial',
    'Et minut til servicenumre',
  ],
  message: ['A text', 'Eine SMS', 'Een sms', 'Un SMS', 'En sms'],
  abroad: [
    'From home to other countries',
    'Von zu Hause ins Ausland',
    'Vanuit huis naar het buitenland',
    'De chez vous vers l’étranger',
    'Hjemmefra til udlandet',
  ],
  landline: ['Landline', 'Festnetz', 'Vast', 'Fixe', 'Fastnet'],
  mobile: ['Mobile', 'Handy', 'Mobiel', 'Mobile', 'Mobil'],
  text: ['Text', 'SMS', 'Sms', 'SMS', 'Sms'],
  perMinute: [
    'Calls are priced by the minute.',
    'Anrufe kosten so viel pro Minute.',
    'Bellen kost dit per minuut.',
    'Les appels sont facturés à la minute.',
    'Opkald koster dette pr. minut.',
  ],
} satisfies Record<string, Texts>;

/** What credit pays for. */
export const priceList: Leaflet = {
  heading: ['Price list', 'Preisliste', 'Tarievenlijst', 'Brochure tarifaire', 'Prisliste'],
  write(pen, { country, language }) {
    const say = (text: Texts) => textIn(language, text);
    const money = moneyOf(country);
    const price = { width: 70, isNumber: true };
    // Unit prices are kept in hundredths, so 25 is written as 0.25 in the currency. One price
    // serves both a minute and a text.
    const atHome = money(unitPrice[country] / 100);
    // The three prices of a row are taken in the order in which ratesTo lists its properties,
    // which has to be landline, mobile, text to match the columns below. They go to money
    // undivided, unlike the unit prices. Sorting comes after translation and by the rules of the
    // language: Austria is Østrig in Danish and stands near the end, but Österreich in German
    // stands among the O.
    const countries = (Object.keys(flags) as FlagName[])
      .filter((code) => code !== country)
      .map((code) => [countryName(language, code), ...Object.values(ratesTo(code, country)).map(money)])
      .sort(([one = ''], [other = '']) => one.localeCompare(other, language));
    pen.text(say(texts.about));
    pen.title(say(texts.atHome));
    pen.table({
      columns: [{}, price],
      rows: [
        [say(texts.minute), atHome],
        [say(texts.message), atHome],
        [say(texts.service), money(hotline[country].minute / 100)],
      ],
    });
    pen.title(say(texts.abroad));
    pen.text(say(texts.perMinute));
    // The shared column settings are spread so that each price column can add its own title.
    pen.table({
      columns: [
        {},
        { title: say(texts.landline), ...price },
        { title: say(texts.mobile), ...price },
        { title: say(texts.text), ...price },
      ],
      rows: countries,
    });
  },
};
