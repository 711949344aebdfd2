import { billNumber } from '@sandbox/core/bills';
import { customerOf, type Feature } from '@sandbox/core/feature';
import { lineOf } from '@sandbox/core/lines';
import { MONTHLY_BILL, methodName } from '@sandbox/core/orderNames';
import { type Texts, textIn } from '@sandbox/core/texts';
import { addresseeOf, walletOf } from '@sandbox/core/wallet';
import { languageOfCall } from '../services/servicePage';
import { addressOf, answerPdf, labels, longDate, writeCharges } from './paper';

const texts = {
  invoice: ['Invoice', 'Rechnung', 'Factuur', 'Facture', 'Faktura'],
  invoiceNumber: ['Invoice number', 'Rechnungsnummer', 'Factuurnummer', 'N° de facture', 'Fakturanummer'],
} satisfies Record<string, Texts>;

export const invoice: Feature = {
  rest(app) {
    app.get('/api/orderHistory/:id/downloadVatReport', (context) => {
      const customer = customerOf(context);
      const world = context.get('world');
      const { orders } = walletOf(world, customer);
      const order = orders.find(({ orderId }) => orderId === context.req.param('id'));
      if (!order?.invoiceNumber) return context.json({ code: 'not_found' }, 404);
      const { createdOn, msisdn, charges, paymentMethod } = order;
      const date = new Date(createdOn);
      // A monthly bill is one debt, and keeps its number here.
      const billed = order.productName === MONTHLY_BILL && lineOf(world, msisdn);
      const invoiceNumber = billed ? billNumber(billed, date) : order.invoiceNumber;
      const language = languageOfCall(context.req.header('locale'));
      const say = (text: Texts) => textIn(language, text);
      return answerPdf(customer.country, { language, heading: say(texts.invoice) }, (pen) => {
        pen.text(...addressOf(addresseeOf(world, customer, date)));
        pen.facts([
          [say(texts.invoiceNumber), invoiceNumber],
          [say(labels.date), longDate(language, date)],
          ...(msisdn ? [[say(labels.number), `+${msisdn}`] as [string, string]] : []),
        ]);
        writeCharges(pen, charges, language, customer.country);
        pen.text(`${say(labels.paidWith)} ${methodName(paymentMethod, language)}`);
      });
    });
  },
};
