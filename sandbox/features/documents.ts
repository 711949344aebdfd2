import type { Context } from 'hono';
import { billsOf } from '../core/bills';
import { allowancesOf, type CatalogueOffer, currencyOf, offerById } from '../core/catalogue';
import { type Language, languageOf } from '../core/customers';
import { dayOf } from '../core/dates';
import type { Env, Feature } from '../core/feature';
import { lineOf } from '../core/lines';
import { pdfOf } from '../core/pdf';
import { servicePage } from './servicePage';

const texts: Record<
  Language,
  Record<'bill' | 'perMonth' | 'unlimited' | 'pay' | 'paid' | 'nothingDue', string>
> = {
  en: {
    bill: 'Bill',
    perMonth: 'a month',
    unlimited: 'unlimited',
    pay: 'Pay now',
    paid: 'Thank you, your bill is paid.',
    nothingDue: 'There is nothing to pay.',
  },
  de: {
    bill: 'Rechnung',
    perMonth: 'im Monat',
    unlimited: 'unbegrenzt',
    pay: 'Jetzt bezahlen',
    paid: 'Danke, deine Rechnung ist bezahlt.',
    nothingDue: 'Es ist nichts offen.',
  },
  nl: {
    bill: 'Factuur',
    perMonth: 'per maand',
    unlimited: 'onbeperkt',
    pay: 'Nu betalen',
    paid: 'Bedankt, je factuur is betaald.',
    nothingDue: 'Er staat niets open.',
  },
  fr: {
    bill: 'Facture',
    perMonth: 'par mois',
    unlimited: 'illimité',
    pay: 'Payer',
    paid: 'Merci, votre facture est payée.',
    nothingDue: 'Il n’y a rien à payer.',
  },
  da: {
    bill: 'Regning',
    perMonth: 'om måneden',
    unlimited: 'ubegrænset',
    pay: 'Betal nu',
    paid: 'Tak, din regning er betalt.',
    nothingDue: 'Der er intet at betale.',
  },
};

const pdf = (context: Context<Env>, heading: string, lines: string[]) =>
  context.body(pdfOf(heading, lines), 200, { 'content-type': 'application/pdf' });

const money = ({ country }: Pick<CatalogueOffer, 'country'>, amount: number) =>
  `${currencyOf[country]} ${amount.toFixed(2)}`;

const toLines = (offer: CatalogueOffer, language: Language) => [
  `${money(offer, offer.cost / 100)} ${texts[language].perMonth}`,
  '',
  ...allowancesOf(offer).map(({ allowanceValue, isUnlimited, account }) => {
    const amount = isUnlimited ? texts[language].unlimited : `${allowanceValue} ${account.unit.abbreviation}`;
    return `${account.group?.name}: ${amount}`;
  }),
];

/** Bills, contract summaries and the page behind a bill's payment link. */
export const documents: Feature = {
  rest(app) {
    app.get('/documents/bill/:msisdn/:day{.+\\.pdf}', (context) => {
      const { msisdn, day } = context.req.param();
      const line = lineOf(context.get('world'), msisdn);
      const bill = line && billsOf(line, '').find(({ period }) => `${dayOf(new Date(period))}.pdf` === day);
      if (!bill) return context.notFound();
      const language = languageOf[line.country];
      return pdf(context, `${texts[language].bill} ${day.slice(0, 7)}`, [
        `+${line.number.msisdn}`,
        ...line.plans.map(({ offer }) => offer.name[language]),
        '',
        money(line, bill.totalBillAmount),
      ]);
    });

    app.get('/documents/contract-summary/:id{.+\\.pdf}', (context) => {
      const offer = offerById(context.req.param('id').replace('.pdf', ''));
      if (!offer) return context.notFound();
      const language = languageOf[offer.country];
      return pdf(context, offer.name[language], toLines(offer, language));
    });

    app.get('/documents/pay/:msisdn', (context) => {
      const line = lineOf(context.get('world'), context.req.param('msisdn'));
      const language = line ? languageOf[line.country] : 'en';
      const say = texts[language];
      const bill = line?.contract?.isBillOverdue && billsOf(line, '')[0];
      const body = bill
        ? `<h1>${say.bill}</h1><p>${money(line, bill.totalBillAmount)}</p><form method="post"><button>${say.pay}</button></form>`
        : `<p>${say.nothingDue}</p>`;
      return servicePage(context, { title: say.bill, language, body });
    });
    app.post('/documents/pay/:msisdn', (context) => {
      const line = lineOf(context.get('world'), context.req.param('msisdn'));
      if (line?.contract) line.contract.isBillOverdue = false;
      const language = line ? languageOf[line.country] : 'en';
      const { bill, paid } = texts[language];
      return servicePage(context, { title: bill, language, body: `<p>${paid}</p>` });
    });
  },
};
