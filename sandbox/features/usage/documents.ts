import { billsOf } from '@sandbox/core/bills';
import { type CatalogueOffer, currencyOf, offerById } from '@sandbox/core/catalogue';
import { type Country, languageOf } from '@sandbox/core/customers';
import { dayOf } from '@sandbox/core/dates';
import type { Feature } from '@sandbox/core/feature';
import { findNumber, lineOf } from '@sandbox/core/lines';
import { priceIn } from '@sandbox/core/money';
import { pdfOf } from '@sandbox/core/pdf';
import { type Texts, textIn } from '@sandbox/core/texts';
import { repay, unpaidOrders } from '@sandbox/core/wallet';
import { servicePage } from '../services/servicePage';
import { featuresOf } from '../shop/offers/offerDetail';

const texts = {
  bill: ['Bill', 'Rechnung', 'Factuur', 'Facture', 'Regning'],
  total: ['Total:', 'Gesamtbetrag:', 'Totaal:', 'Total :', 'I alt:'],
  perMonth: ['a month', 'im Monat', 'per maand', 'par mois', 'om måneden'],
  pay: ['Pay now', 'Jetzt bezahlen', 'Nu betalen', 'Payer', 'Betal nu'],
  paid: [
    'Thank you, your bill is paid.',
    'Danke, Ihre Rechnung ist bezahlt.',
    'Bedankt, je factuur is betaald.',
    'Merci, votre facture est payée.',
    'Tak, regningen er betalt.',
  ],
  nothingDue: [
    'There is nothing to pay.',
    'Es ist nichts offen.',
    'Er staat niets open.',
    'Il n’y a rien à payer.',
    'Der er intet at betale.',
  ],
} satisfies Record<string, Texts>;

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
  const price = money(country, cost / 100);
  return pdf(offer.name[language], [
    billing === 'POSTPAID' ? `${price} ${say(texts.perMonth)}` : price,
    '',
    ...featuresOf(offer, { country, language, say }).map(({ text }) => text),
  ]);
}

/** A document of the content site: about the offer whose id is its name, else about all of it. */
function siteDocument(path: string): Response | undefined {
  const [, id] = /(?:^|\/)([\w-]+)\.pdf$/.exec(path) ?? [];
  if (!id) return undefined;
  const offer = offerById(id);
  return offer ? productSheet(offer) : pdf('Tuvora', [id.replaceAll(/[_-]/g, ' ')]);
}

/** Bills, contract summaries and the page behind a bill's payment link. */
export const documents: Feature = {
  files: siteDocument,
  rest(app) {
    app.get('/documents/bill/:msisdn/:day{.+\\.pdf}', (context) => {
      const { msisdn, day } = context.req.param();
      const line = lineOf(context.get('world'), msisdn);
      const bill = line && billsOf(line, '').find(({ period }) => `${dayOf(new Date(period))}.pdf` === day);
      if (!bill) return context.notFound();
      const { language, say } = speaking(line.country);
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

    app.get('/documents/pay/:msisdn', (context) => {
      const line = lineOf(context.get('world'), context.req.param('msisdn'));
      const { language, say } = speaking(line?.country);
      const title = say(texts.bill);
      const bill = line?.contract?.isBillOverdue && billsOf(line, '')[0];
      const body = bill
        ? `<h1>${title}</h1><p>${money(line.country, bill.totalBillAmount)}</p><form method="post"><button>${say(texts.pay)}</button></form>`
        : `<p>${say(texts.nothingDue)}</p>`;
      return servicePage(context, { title, language, body });
    });
    app.post('/documents/pay/:msisdn', (context) => {
      const line = lineOf(context.get('world'), context.req.param('msisdn'));
      const world = context.get('world');
      const { customer } = findNumber(world, line?.number.msisdn) ?? {};
      if (customer) {
        const open = unpaidOrders(world, customer).filter(({ msisdn }) => msisdn === line?.number.msisdn);
        repay(world, customer, open, 'scheme');
      }
      const { language, say } = speaking(line?.country);
      return servicePage(context, { title: say(texts.bill), language, body: `<p>${say(texts.paid)}</p>` });
    });
  },
};
