/*
 * Answers three downloads for the customer of the request: the usage of a number as spreadsheet or
 * PDF, the invoice of an order, and a proof of who holds a number. The line and the order are
 * looked up with that customer, not by number or id alone. Usage entries are filtered and turned
 * into rows once, and both formats are built from these rows. Usage and invoice speak the language
 * of the locale header, the proof that of the number's country.
 */
import { currencyOf } from '@sandbox/core/catalogue';
import { type Language, languageOf } from '@sandbox/core/customers';
import { dayOf } from '@sandbox/core/dates';
import { customerOf, type Feature } from '@sandbox/core/feature';
import { type Line, ownLine } from '@sandbox/core/lines';
import { priceIn } from '@sandbox/core/money';
import { pdfOf } from '@sandbox/core/pdf';
import { type Texts, textIn } from '@sandbox/core/texts';
import { usageOf } from '@sandbox/core/usage';
import { walletOf } from '@sandbox/core/wallet';
import { xlsxOf } from '@sandbox/core/xlsx';
import type { UsageEntry } from '@/gateway/graphql/documents/engagement';
import { languageOfCall } from '../services/servicePage';
import { words } from '../site/words';
import { usageTypes } from '../support/engagement';

const kinds: Record<NonNullable<UsageEntry['type']>, Texts> = {
  VOICE: ['Call', 'Anruf', 'Gesprek', 'Appel', 'Opkald'],
  SMS: ['Text', 'SMS', 'Sms', 'SMS', 'Sms'],
  DATA: words.data,
};
const usage: Texts = ['Usage of', 'Verbrauch von', 'Verbruik van', 'Consommation du', 'Forbrug for'];
/**
 * The headings stand in the order of the tuple that rowsOf returns; a column changed in one must
 * change in the other.
 */
const columns: Texts[] = [
  ['Date', 'Datum', 'Datum', 'Date', 'Dato'],
  ['Type', 'Art', 'Soort', 'Type', 'Type'],
  ['How much', 'Wie viel', 'Hoeveel', 'Quantité', 'Hvor meget'],
  ['Cost', 'Kosten', 'Kosten', 'Coût', 'Pris'],
];
const invoice: Texts = ['Invoice', 'Rechnung', 'Factuur', 'Facture', 'Faktura'];
const ownerIs = (name: string): Texts => [
  `This number belongs to ${name}.`,
  `Diese Nummer gehört ${name}.`,
  `Dit nummer staat op naam van ${name}.`,
  `${name} est titulaire de ce numéro.`,
  `Nummeret tilhører ${name}.`,
];

/**
 * Data shows its volume, the other kinds their target after a plus, with the time rounded up to
 * whole minutes: 61 seconds give "2 min". Without seconds, or with 0, the time is left out.
 */
const amountOf = ({ type, usedData, target, seconds }: UsageEntry) =>
  type === 'DATA' ? (usedData ?? '') : `+${target}${seconds ? `, ${Math.ceil(seconds / 60)} min` : ''}`;

/** "2025-03-05 09:30", by the clock of this machine: the app names days by the customer's. */
const localTime = (date: string) => new Date(date).toLocaleString('sv').slice(0, 16);

/**
 * Each filter counts only when its query value is given. Days are compared as text, which works
 * because year, month and day stand in that order with leading zeros. Both ends are included, so a
 * start and end of 2025-03-05 keep that whole day. The cost stays a number, for the caller to
 * format or not.
 */
const rowsOf = (line: Line, language: Language, query: Record<string, string>) =>
  usageOf(line)
    .filter(
      ({ type, date }) =>
        (!query.types || type === usageTypes[query.types]) &&
        (!query.startDate || localTime(date).slice(0, 10) >= query.startDate) &&
        (!query.endDate || localTime(date).slice(0, 10) <= query.endDate),
    )
    .map((entry): [date: string, kind: string, amount: string, cost: number] => [
      localTime(entry.date),
      entry.type ? textIn(language, kinds[entry.type]) : '',
      amountOf(entry),
      entry.cost,
    ]);

const asPdf = { 'content-type': 'application/pdf' };

/** The documents that the app saves on the phone. */
export const downloads: Feature = {
  rest(app) {
    app.get('/api/usageHistory', (context) => {
      // Number and format are taken out here, so that the rest holds the filters alone.
      const { msisdn = '', format, ...query } = context.req.query();
      const line = ownLine({ world: context.get('world'), customer: customerOf(context) }, msisdn);
      const language = languageOfCall(context.req.header('locale'));
      const rows = rowsOf(line, language, query);
      const title = `${textIn(language, usage)} +${line.number.msisdn}`;
      if (format === 'XLXS') {
        return context.body(xlsxOf(title, [columns.map((name) => textIn(language, name)), ...rows]), 200, {
          'content-type': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
        });
      }
      const currency = currencyOf[line.country];
      // The PDF prints the first 36 rows at most, with the cost written as a price; the
      // spreadsheet above gets them all, with the cost as a plain number.
      const lines = rows
        .slice(0, 36)
        .map(([date, kind, amount, cost]) =>
          [date, kind, amount, priceIn(language, cost, currency)].join('   '),
        );
      return context.body(pdfOf(title, lines), 200, asPdf);
    });

    app.get('/api/orderHistory/:id/downloadVatReport', (context) => {
      const { orders } = walletOf(context.get('world'), customerOf(context));
      const order = orders.find(({ orderId }) => orderId === context.req.param('id'));
      // An order that isn't in the customer's wallet and one without an invoice number get the
      // same answer.
      if (!order?.invoiceNumber) return context.json({ code: 'not_found' }, 404);
      const language = languageOfCall(context.req.header('locale'));
      // An order without a date is printed with today's, one without an amount as 0 and one
      // without a currency in euros.
      return context.body(
        pdfOf(`${textIn(language, invoice)} ${order.invoiceNumber}`, [
          dayOf(new Date(order.createdOn ?? Date.now())),
          order.nameIn(language),
          priceIn(language, order.amount ?? 0, order.currency ?? 'EUR'),
        ]),
        200,
        asPdf,
      );
    });

    app.get('/api/msisdn/:msisdn/ownershipProof', (context) => {
      const customer = customerOf(context);
      const { number, country } = ownLine(
        { world: context.get('world'), customer },
        context.req.param('msisdn'),
      );
      return context.body(
        pdfOf(`+${number.msisdn}`, [
          // It is for the offices of the country.
          textIn(languageOf[country], ownerIs(`${customer.firstName} ${customer.lastName}`)),
          `Tuvora ${country}, ${dayOf(new Date())}`,
        ]),
        200,
        asPdf,
      );
    });
  },
};
