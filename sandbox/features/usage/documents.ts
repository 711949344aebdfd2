/*
 * Builds PDF answers on request: a sheet for an offer, a bill of a number for one month, and a
 * contract summary, which is the same sheet as the offer's. Requests for files of the content site
 * go through a lookup by file name, the other two through REST routes. Wording and currency follow
 * the country of the offer or line, not a setting of the caller.
 */
import { billsOf } from '@sandbox/core/bills';
import { type CatalogueOffer, currencyOf, offerById } from '@sandbox/core/catalogue';
import { type Country, languageOf } from '@sandbox/core/customers';
import { dayOf } from '@sandbox/core/dates';
import type { Feature } from '@sandbox/core/feature';
import { lineOf } from '@sandbox/core/lines';
import { priceIn } from '@sandbox/core/money';
import { pdfOf } from '@sandbox/core/pdf';
import { type Texts, textIn } from '@sandbox/core/texts';
import { featuresOf } from '../shop/offers/offerDetail';

const texts = {
  bill: ['Bill', 'Rechnung', 'Factuur', 'Facture', 'Regning'],
  total: ['Total:', 'Gesamtbetrag:', 'Totaal:', 'Total :', 'I alt:'],
  perMonth: ['a month', 'im Monat', 'per maand', 'par mois', 'om måneden'],
} satisfies Record<string, Texts>;

/**
 * Without a country the texts fall back to English.
 */
const speaking = (country: Country | undefined) => {
  const language = country ? languageOf[country] : 'en';
  return { language, say: (text: Texts) => textIn(language, text) };
};

const pdf = (heading: string, lines: string[]) =>
  new Response(pdfOf(heading, lines), { headers: { 'content-type': 'application/pdf' } });

const money = (country: Country, amount: number) => priceIn(languageOf[country], amount, currencyOf[country]);

/** What an offer is and costs, on a page. */
function productSheet(offer: CatalogueOffer): Response {
  const { country, cost, billing } = offer;
  const { language, say } = speaking(country);
  // An offer's cost is in hundredths, so 1250 becomes 12.5 here; a bill's total goes to money
  // undivided.
  const price = money(country, cost / 100);
  return pdf(offer.name[language], [
    billing === 'POSTPAID' ? `${price} ${say(texts.perMonth)}` : price,
    '',
    ...featuresOf(offer, { country, language, say }).map(({ text }) => text),
  ]);
}

/** A document of the content site: about the offer whose id is its name, else about all of it. */
function siteDocument(path: string): Response | undefined {
  // Takes the last part of the path, so "a/b/plan-12.pdf" gives "plan-12"; a name with a further
  // dot or a blank, or without ".pdf", gives undefined.
  const [, id] = /(?:^|\/)([\w-]+)\.pdf$/.exec(path) ?? [];
  if (!id) return undefined;
  const offer = offerById(id);
  return offer ? productSheet(offer) : pdf('Tuvora', [id.replaceAll(/[_-]/g, ' ')]);
}

/** Bills and contract summaries. */
export const documents: Feature = {
  files: siteDocument,
  rest(app) {
    app.get('/documents/bill/:msisdn/:day{.+\\.pdf}', (context) => {
      const { msisdn, day } = context.req.param();
      const line = lineOf(context.get('world'), msisdn);
      // The file name must be the bill's day plus ".pdf". An unknown number leaves bill undefined
      // and so ends in the same answer as a day without a bill.
      const bill = line && billsOf(line, '').find(({ period }) => `${dayOf(new Date(period))}.pdf` === day);
      if (!bill) return context.notFound();
      const { language, say } = speaking(line.country);
      // A date without a time is read as midnight UTC, so the month must be formatted in UTC too:
      // west of it, 2025-03-01 would show as February.
      const month = new Intl.DateTimeFormat(language, { month: 'long', year: 'numeric', timeZone: 'UTC' });
      return pdf(`${say(texts.bill)} ${month.format(new Date(day.slice(0, 10)))}`, [
        `+${line.number.msisdn}`,
        ...line.plans.map(({ offer }) => offer.name[language]),
        '',
        `${say(texts.total)} ${money(line.country, bill.totalBillAmount)}`,
      ]);
    });

    app.get('/documents/contract-summary/:id{.+\\.pdf}', (context) => {
      const offer = offerById(context.req.param('id').replace('.pdf', ''));
      return offer ? productSheet(offer) : context.notFound();
    });
  },
};
