import { billLines, billNumber, billsOf } from '@sandbox/core/bills';
import { languageOf } from '@sandbox/core/customers';
import { dayOf } from '@sandbox/core/dates';
import type { Feature } from '@sandbox/core/feature';
import { findNumber, lineOf } from '@sandbox/core/lines';
import { methodName } from '@sandbox/core/orderNames';
import { type Texts, textIn } from '@sandbox/core/texts';
import { addresseeOf, billPaidWith } from '@sandbox/core/wallet';
import { addressOf, answerPdf, labels, longDate, writeCharges } from './paper';

const texts = {
  bill: ['Bill', 'Rechnung', 'Factuur', 'Facture', 'Regning'],
  billNumber: ['Bill number', 'Rechnungsnummer', 'Factuurnummer', 'N° de facture', 'Regningsnummer'],
  open: [
    'This bill is still open. You can pay it in the app, under “Bills”.',
    'Diese Rechnung ist noch offen. Bezahlen können Sie sie in der App unter „Rechnungen“.',
    'Deze factuur staat nog open. Je betaalt hem in de app, onder ‘Facturen’.',
    'Cette facture reste à payer, dans l’appli, sous « Factures ».',
    'Denne regning er ikke betalt endnu. Betal den i appen under “Regninger”.',
  ],
} satisfies Record<string, Texts>;

export const bill: Feature = {
  rest(app) {
    app.get('/documents/bill/:msisdn/:day{.+\\.pdf}', (context) => {
      const { msisdn, day } = context.req.param();
      const world = context.get('world');
      const line = lineOf(world, msisdn);
      const { customer } = findNumber(world, msisdn) ?? {};
      const found = line && billsOf(line, '').find(({ period }) => `${dayOf(new Date(period))}.pdf` === day);
      if (!found || !customer) return context.notFound();
      const { country, number } = line;
      const language = languageOf[country];
      const say = (text: Texts) => textIn(language, text);
      const date = new Date(found.period);
      const paid = billPaidWith(world, customer, number.msisdn, date);
      const inUtc = { timeZone: 'UTC' } as const;
      const month = longDate(language, date, { day: undefined, ...inUtc });
      return answerPdf(country, { language, heading: `${say(texts.bill)} ${month}` }, (pen) => {
        pen.text(...addressOf(addresseeOf(world, customer, date)));
        pen.facts([
          [say(texts.billNumber), billNumber(line, date)],
          [say(labels.date), longDate(language, date, inUtc)],
          [say(labels.number), `+${number.msisdn}`],
        ]);
        writeCharges(pen, billLines(line, date), language, country);
        pen.text(
          found.status === 'OPEN'
            ? say(texts.open)
            : `${say(labels.paidWith)} ${methodName(paid.method, language)}${paid.number ? ` •••• ${paid.number}` : ''}`,
        );
      });
    });
  },
};
