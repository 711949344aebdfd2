import { formatPlace } from '@sandbox/core/addresses';
import { currencyOf } from '@sandbox/core/catalogue';
import { type Charge, TAX, taxIn, totalOf } from '@sandbox/core/charges';
import { type Country, type Customer, type Language, languageOf } from '@sandbox/core/customers';
import { priceIn } from '@sandbox/core/money';
import { type Paper, type Pen, pdfOf } from '@sandbox/core/pdf';
import { type Texts, textIn } from '@sandbox/core/texts';

/* What our documents have in common. */

/** Who sends them. */
const companies = {
  GB: 'Tuvora UK Ltd, 40 Weavers Yard, London SE1 2QH',
  DE: 'Tuvora Deutschland GmbH, Weberufer 18, 10178 Berlin',
  NL: 'Tuvora Nederland B.V., Weverskade 18, 3511 KA Utrecht',
  FR: 'Tuvora France SAS, 18 quai des Tisserands, 69002 Lyon',
  DK: 'Tuvora Danmark ApS, Væverkajen 18, 8000 Aarhus C',
} as const satisfies Record<Country, string>;

export const labels = {
  date: ['Date', 'Datum', 'Datum', 'Date', 'Dato'],
  number: ['Phone number', 'Rufnummer', 'Telefoonnummer', 'Numéro', 'Telefonnummer'],
  cost: ['Cost', 'Kosten', 'Kosten', 'Coût', 'Pris'],
  total: ['Total', 'Gesamtbetrag', 'Totaal', 'Total', 'I alt'],
  paidWith: ['Paid with:', 'Bezahlt mit:', 'Betaald met:', 'Payé avec\u00a0:', 'Betalt med:'],
} satisfies Record<string, Texts>;

/** "1 December 2026", which stays in one line. Without `timeZone` by the clock of this machine. */
export const longDate = (language: Language, date: Date, options: Intl.DateTimeFormatOptions = {}) =>
  date
    .toLocaleDateString(language === 'en' ? 'en-GB' : language, {
      day: 'numeric',
      month: 'long',
      year: 'numeric',
      ...options,
    })
    .replaceAll(' ', '\u00a0');

/** Prices are written as in the app: by the country, whatever the language. A minus stands first. */
export const moneyOf = (country: Country) => (amount: number) =>
  (amount < 0 ? '-' : '') + priceIn(languageOf[country], Math.abs(amount), currencyOf[country]);

/** Name and address, a line each. */
export const addressOf = ({ firstName, lastName, company, address, country }: Customer) =>
  [company?.companyName, `${firstName} ${lastName}`, ...formatPlace({ ...address, country }).split(', ')]
    .map((line) => line?.trim() ?? '')
    .filter(Boolean);

/** A document of the company of a country. */
export async function answerPdf(
  country: Country,
  { language, heading }: Omit<Paper, 'sender'>,
  write: (pen: Pen) => void,
) {
  const file = await pdfOf({ language, heading, sender: companies[country] }, write);
  return new Response(file, { headers: { 'content-type': 'application/pdf' } });
}

/** A line for each charge, what they add up to, and the tax in it. */
export function writeCharges(pen: Pen, charges: Charge[], language: Language, country: Country) {
  const money = moneyOf(country);
  const total = totalOf(charges);
  pen.table({
    columns: [{}, { width: 90, isNumber: true }],
    rows: charges.map(({ name, amount }) => [textIn(language, name), money(amount / 100)]),
    total: [textIn(language, labels.total), money(total)],
  });
  const tax = money(taxIn(total, country));
  const rate = TAX[country];
  pen.note(
    textIn(language, [
      `Includes ${rate}% VAT: ${tax}`,
      `Darin ${rate} % Mehrwertsteuer: ${tax}`,
      `Inclusief ${rate}% btw: ${tax}`,
      `Dont TVA ${rate} % : ${tax}`,
      `Heraf ${rate} % moms: ${tax}`,
    ]),
  );
}

interface Reader {
  country: Country;
  language: Language;
}

/** A document that is the same for everybody in a country. */
export interface Leaflet {
  heading: Texts;
  write(pen: Pen, reader: Reader): void;
}

/** Where the content host has it. */
export const leafletAddress = (
  name: 'price-list' | 'register-your-sim' | 'network-change',
  { country, language }: Reader,
) => `/content/dam/tuvora/legal-files/${country.toLowerCase()}-${language}/${name}.pdf`;
