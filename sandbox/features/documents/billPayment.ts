import { billsOf } from '@sandbox/core/bills';
import { currencyOf } from '@sandbox/core/catalogue';
import { languageOf } from '@sandbox/core/customers';
import type { Feature } from '@sandbox/core/feature';
import { findNumber, type Line, lineOf } from '@sandbox/core/lines';
import { priceIn } from '@sandbox/core/money';
import { type Texts, textIn } from '@sandbox/core/texts';
import { repay, unpaidOrders } from '@sandbox/core/wallet';
import { brandHead, ownPage } from '../services/servicePage';

const texts = {
  bill: ['Bill', 'Rechnung', 'Factuur', 'Facture', 'Regning'],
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

const speaking = (line: Line | undefined) => {
  const language = line ? languageOf[line.country] : 'en';
  return { language, say: (text: Texts) => textIn(language, text) };
};

/** The page behind a bill's payment link. */
export const billPayment: Feature = {
  rest(app) {
    app.get('/documents/pay/:msisdn', (context) => {
      const line = lineOf(context.get('world'), context.req.param('msisdn'));
      const { language, say } = speaking(line);
      const title = say(texts.bill);
      const bill = line?.contract?.isBillOverdue && billsOf(line, '')[0];
      const body = bill
        ? `<h1>${title}</h1><div class="card"><p class="amount">${priceIn(language, bill.totalBillAmount, currencyOf[line.country])}</p><form method="post"><button>${say(texts.pay)}</button></form></div>`
        : `<div class="card"><p>${say(texts.nothingDue)}</p></div>`;
      return ownPage(context, { title, language, head: brandHead, body });
    });
    app.post('/documents/pay/:msisdn', (context) => {
      const line = lineOf(context.get('world'), context.req.param('msisdn'));
      const world = context.get('world');
      const { customer } = findNumber(world, line?.number.msisdn) ?? {};
      if (customer) {
        const open = unpaidOrders(world, customer).filter(({ msisdn }) => msisdn === line?.number.msisdn);
        repay(world, customer, open, 'scheme');
      }
      const { language, say } = speaking(line);
      return ownPage(context, {
        title: say(texts.bill),
        language,
        head: brandHead,
        body: `<div class="card"><p>${say(texts.paid)}</p></div>`,
      });
    });
  },
};
