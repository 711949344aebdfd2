import { pdfTexts } from '@test/pdfTexts';
import { signInAs, world } from '@test/phone';
import { strFromU8, unzipSync } from 'fflate';
import { inCountry } from '@/common/config/fixtures';
import { API } from '@/gateway/graphql/API';
import { ADD_TO_CART, EVALUATE_VOUCHER_CODE } from '@/gateway/graphql/documents/cart';
import { GET_DASHBOARD_POSTPAID_BY_MSISDN } from '@/gateway/graphql/documents/dashboard';
import { GET_ORDER_HISTORY } from '@/gateway/graphql/documents/paying';
import { UPDATE_NAME } from '@/gateway/graphql/documents/profile';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { type Customer, seedCustomers } from './core/customers';
import { lineOf } from './core/lines';
import { keptUsesOf } from './core/usage';

async function be(name: string) {
  const customer = await signInAs(name);
  inCountry(customer.country);
  return customer;
}

/** In hundredths: each price has two decimals. */
const amountsIn = (text: string) =>
  text.split('\n').flatMap((line) => {
    const [price] = /-?[€£]?[\d.,]+(\s?(€|kr\.))?$/.exec(line) ?? [];
    return price && /[€£]|kr/.test(price) ? Number(price.replace(/[^\d-]/g, '')) : [];
  });

/** The prices of a document's lines, and what it says that they come to. */
function readCharges(text: string) {
  const [lines = '', total = ''] = text.split(/\n(?=(?:Total|Gesamtbetrag|Totaal|I alt) )/);
  return { sum: amountsIn(lines).reduce((sum, amount) => sum + amount, 0), total: amountsIn(total)[0] };
}

/** What the app shows of a customer's bills and orders, and the document behind each. */
async function chargesOf({ firstName, numbers }: Customer) {
  const shown: { address: string; amount: number }[] = [];
  for (const { msisdn, billing } of numbers) {
    if (billing === 'PREPAID') continue;
    const { getDashboardData } = await API.get(GET_DASHBOARD_POSTPAID_BY_MSISDN, {
      msisdn,
      forceRefresh: true,
    });
    for (const { pdfUrl, totalBillAmount } of getDashboardData?.bills ?? [])
      shown.push({ address: pdfUrl ?? '', amount: totalBillAmount ?? 0 });
  }
  for (const { orderId, amount, invoiceNumber } of (await API.get(GET_ORDER_HISTORY, {})).getOrderHistory)
    if (invoiceNumber)
      shown.push({
        address: `http://localhost:4400/gateway/api/orderHistory/${orderId}/downloadVatReport`,
        amount,
      });
  return Promise.all(
    shown.map(async ({ address, amount }) => ({
      name: firstName,
      amount: Math.round(amount * 100),
      file: await (await fetch(address)).arrayBuffer(),
    })),
  );
}

async function compare(documents: Awaited<ReturnType<typeof chargesOf>>) {
  const texts = await pdfTexts(documents.map(({ file }) => file));
  expect(documents.length).toBeGreaterThan(0);
  const read = texts.map((text, index) => ({ name: documents[index]?.name, ...readCharges(text) }));
  expect(read).toEqual(documents.map(({ name, amount }) => ({ name, sum: amount, total: amount })));
  return texts;
}

test('the lines of each bill and invoice add up to what the app shows', async () => {
  const documents = [];
  for (const { email, numbers } of seedCustomers())
    if (numbers.length) documents.push(...(await chargesOf(await be(email.split('@')[0] ?? ''))));
  await compare(documents);
});

test('an invoice names the voucher, and what a new contract costs at its start', async () => {
  const buy = async (name: string, sku: string, couponCode: string, value: number) => {
    const customer = await be(name);
    await API.post(ADD_TO_CART, { productInput: { product: { sku, name: 'Plan' } } });
    await API.post(EVALUATE_VOUCHER_CODE, {
      evaluateVoucherCouponInput: {
        couponCode,
        channel: 'App',
        country: customer.country,
        service: 'Mobile',
      },
    });
    await PaymentAPIClient.getInstance().fetchPayments({
      paymentMethod: { type: 'scheme', number: '4111111111111111' },
      amount: { value, currency: 'EUR' },
    });
    const [text] = await compare((await chargesOf(customer)).slice(0, 1));
    return text;
  };
  expect(await buy('louis', '140030', 'SAVE10', 900)).toMatch(
    /Prepaid 30 GB 10,00 €\nVoucher SAVE10 -1,00 €/,
  );
  expect(await buy('mia', '122025', 'HALF6', 500)).toMatch(
    /monthly bill\) 0,00 €\nActivation 9,99 €\nVoucher/,
  );
});

test('a bill of before stays as it was, and keeps its number among the orders', async () => {
  const customer = await be('jonas');
  const read = async () => pdfTexts((await chargesOf(customer)).map(({ file }) => file));
  const before = await read();
  await API.post(UPDATE_NAME, { customerName: { firstName: 'Jonas', lastName: 'Vogt' } });
  expect(await read()).toEqual(before);

  const numbersIn = (heading: string) =>
    before.flatMap((text) => (text.includes(heading) ? (/7000\d-\d{6}/.exec(text) ?? []) : []));
  expect(numbersIn('Invoice')).toHaveLength(6);
  expect(numbersIn('Rechnung')).toEqual(expect.arrayContaining(numbersIn('Invoice')));
});

test('the document of an offer promises what its order does', async () => {
  await be('bram');
  const summaries = 'gateway/documents/contract-summary';
  const files = 'de/content/dam/tuvora/markets/de/legal-files';
  const promises: [address: string, RegExp][] = [
    [`${summaries}/134032.pdf`, /maand 7, per maand €14,00\nAansluitkosten, eenmalig €0,00\nAlle/],
    [
      `${summaries}/134032.pdf?renewal=true`,
      /oordopjes.*\n.*\nPer maand €14,00\n.*na een verlenging,\s+per maand\s+€7,00\nAlle/,
    ],
    [`${summaries}/122025.pdf`, /Anschlusspreis, einmalig 9,99 €\nAlle/],
    [`${summaries}/115003.pdf`, /no longer than your plan/],
    // Read by everybody, by whoever changes a contract, and by whoever orders one, with a SIM and without.
    [`${files}/product-information/122050.pdf`, /ohne Rabatte 17,99 €\n.*neuem Vertrag, einmalig 9,99 €/],
    [
      `${files}/contract-summary/without-sim/122050.pdf`,
      /Im Monat 17,99 €\n.*nach einer\s+Verlängerung, je\s+9,00 €\nAlle/,
    ],
    [`${files}/contract-summary/with-sim/122050.pdf`, /je 17,99 €\nAnschlusspreis, einmalig 9,99 €/],
    [`${files}/order-summary/without-sim/122050.pdf`, /je 17,99 €\nAnschlusspreis, einmalig 9,99 €/],
    // A replaced SIM.
    [`${files}/order-summary/without-sim/incompatible.pdf`, /^Preisliste/],
  ];
  const read = async ([address]: [string, RegExp]) =>
    (await fetch(`http://localhost:4400/${address}`)).arrayBuffer();
  const texts = await pdfTexts(await Promise.all(promises.map(read)));
  for (const [index, [, promise]] of promises.entries()) expect(texts[index]).toMatch(promise);
});

test('a document that nobody wrote is missing, whatever it is called', async () => {
  await be('jonas');
  for (const name of ['unwritten', 'constructor'])
    expect((await fetch(`http://localhost:4400/de/${name}.pdf`)).status).toBe(404);
});

test('the documents of the usage have a row for all that is kept', async () => {
  const msisdn = (await be('sanne')).numbers[0]?.msisdn;
  const used = keptUsesOf(lineOf(world(), msisdn)!);
  const download = async (format: string) =>
    (
      await fetch(`http://localhost:4400/gateway/api/usageHistory?msisdn=${msisdn}&format=${format}`)
    ).arrayBuffer();
  const [text] = await pdfTexts([await download('PDF')]);
  expect(used.length).toBeGreaterThan(100);
  expect(text?.match(/^\d\d\/\d\d \d\d:\d\d /gm)).toHaveLength(used.length);

  const { 'xl/worksheets/sheet1.xml': sheet, 'xl/styles.xml': styles } = unzipSync(
    new Uint8Array(await download('XLXS')),
  );
  const [, ...days] = strFromU8(sheet!).matchAll(/<row r="\d+"><c r="A\d+" s="2"><v>([\d.]+)/g);
  // Days since 1900, by the customer's clock.
  const { date } = used.at(-1)!;
  const local = date.getTime() - date.getTimezoneOffset() * 60_000;
  expect(days).toHaveLength(used.length - 1);
  expect(Number(days.at(-1)?.[1])).toBeCloseTo(local / 86_400_000 + 25_569, 3);
  expect(strFromU8(styles!)).toContain('"dd/mm/yyyy hh:mm"');
});
