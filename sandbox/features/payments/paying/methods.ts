/*
 * Answers what a customer can pay with, which methods they have saved, and how the account for a
 * contract's monthly bill is changed. The offer depends on the country, the amount and the device,
 * while saved methods come from the customer's wallet in the world. A change of account takes one
 * of two routes: an IBAN is applied at once, and a redirect first parks the method with askBank
 * until the pm-update address collects it through takeResult. Both routes end in changeAccount.
 */
import type { Country, Customer } from '@sandbox/core/customers';
import { customerOf, type Feature, GatewayError } from '@sandbox/core/feature';
import { linesOf } from '@sandbox/core/lines';
import { keepMethod, offeredMethods, type PaidWith, type SavedMethod, walletOf } from '@sandbox/core/wallet';
import { askBank, takeResult } from './bank';
import { type Asked, countryOf } from './request';

/** What people pay with, by country; the first comes first. */
const methods = {
  GB: ['scheme', 'paypal', 'applepay', 'googlepay'],
  DE: ['sepadirectdebit', 'paypal', 'scheme', 'applepay', 'googlepay'],
  NL: ['ideal', 'scheme', 'paypal', 'applepay', 'googlepay'],
  FR: ['scheme', 'paypal', 'applepay', 'googlepay'],
  DK: ['scheme', 'paypal', 'applepay', 'googlepay'],
} as const satisfies Record<Country, readonly string[]>;

/** Offered only where nothing is charged: to be kept for later. */
const onlyToKeep: Partial<Record<Country, string[]>> = { DE: ['directEbanking', 'klarna_paynow'] };

/**
 * The name for any type that is missing from the names below. Among the offered methods that is
 * only 'scheme', so a new type needs its own name there or it will be listed as a card.
 */
const cards = { GB: 'Card', DE: 'Karte', NL: 'Kaart', FR: 'Carte', DK: 'Kort' } as const satisfies Record<
  Country,
  string
>;

const names: Record<string, string> = {
  paypal: 'PayPal',
  ideal: 'iDEAL',
  sepadirectdebit: 'SEPA',
  applepay: 'Apple Pay',
  googlepay: 'Google Pay',
  blik: 'BLIK',
  directEbanking: 'Sofort',
  klarna_paynow: 'Klarna',
};

/**
 * Sent only with the 'scheme' method, in this order, so FR lists cartebancaire before visa.
 */
const brands = {
  GB: ['visa', 'mc', 'amex'],
  DE: ['visa', 'mc', 'amex'],
  NL: ['mc', 'visa', 'amex', 'maestro'],
  FR: ['cartebancaire', 'visa', 'mc', 'amex'],
  DK: ['mc', 'visa', 'dankort', 'amex', 'maestro'],
} as const satisfies Record<Country, readonly string[]>;

/**
 * The id is the name in lower case, such as 'grachtenbank', so renaming an issuer changes its id
 * too.
 */
const issuers = ['Grachtenbank', 'Polderbank', 'Tulpbank'].map((name) => ({ id: name.toLowerCase(), name }));

/** What the monthly bill of a contract can be moved to. */
const accountTypes: Partial<Record<Country, string[]>> = { DE: ['sepadirectdebit', 'paypal'], NL: ['ideal'] };

/**
 * Saves the method and makes it the default in one step. The assignment needs walletOf to return
 * the wallet itself, as a change to a copy would be lost.
 */
function changeAccount(context: Asked, customer: Customer, paidWith: PaidWith) {
  const world = context.get('world');
  walletOf(world, customer).defaultId = keepMethod(world, customer, paidWith).id;
}

/** The methods that the provider offers, and those that customers keep. */
export const paymentMethods: Feature = {
  rest(app) {
    app.post('/payments/adyen/paymentMethods', async (context) => {
      const { amount } = await context.req.json<{ amount?: { value?: number } }>();
      const country = countryOf(context);
      const customer = context.get('customer');
      const saved = customer ? offeredMethods(walletOf(context.get('world'), customer)) : [];
      // A request without a channel header counts as not Android, and so is not offered Google
      // Pay.
      const otherWallet = context.req.header('channel') === 'Android' ? 'applepay' : 'googlepay';
      // The extra types need an amount of exactly 0; a missing amount adds none. For DE with 0 on
      // a device other than Android, the list is sepadirectdebit, paypal, scheme, applepay,
      // directEbanking, klarna_paynow.
      return context.json({
        paymentMethods: [...methods[country], ...((amount?.value === 0 && onlyToKeep[country]) || [])]
          .filter((type) => type !== otherWallet)
          .map((type) => ({
            type,
            name: names[type] ?? cards[country],
            ...(type === 'scheme' && { brands: brands[country] }),
            ...(type === 'ideal' && { issuers }),
          })),
        storedPaymentMethods: saved.map(({ ownerName, brand, ...method }) => ({
          ...method,
          ...(method.type === 'scheme' && { brand }),
          name: names[method.type] ?? cards[country],
          holderName: ownerName,
          supportedShopperInteractions: ['Ecommerce'],
        })),
      });
    });

    app.get('/api/v1/user/payment-methods', (context) => {
      const [world, customer] = [context.get('world'), customerOf(context)];
      const { methods: saved, defaultId } = walletOf(world, customer);
      const hasContract = linesOf(world, customer).some(({ contract }) => contract);
      // Empty without a contract, and also in countries without an entry in accountTypes. Either
      // way the reply says that no update is allowed.
      const types = (hasContract && accountTypes[customer.country]) || [];
      // A bank account is listed by its IBAN alone.
      const listed = ({ number: _, ...method }: SavedMethod) => {
        // The default can't be deleted while a contract is billed to it. Without a contract it can
        // be, and any other method can be deleted or made the default.
        const isDefault = method.id === defaultId;
        return { ...method, actions: { deletable: !(isDefault && hasContract), setAsDefault: !isDefault } };
      };
      return context.json({
        user: { changeBankAccountPending: false, isPaymentMethodUpdateAllowed: types.length > 0 },
        paymentMethods: types.map((type) => ({ type })),
        defaultPaymentMethod: saved.map(listed).find(({ id }) => id === defaultId),
        savedPaymentMethods: saved.map(listed).filter(({ id }) => id !== defaultId),
      });
    });

    /** Another account for the monthly bill. Two of the methods ask at the bank first. */
    app.post('/user/postpaid/payment-methods/update', async (context) => {
      const customer = customerOf(context);
      const { paymentDetails, redirects } = await context.req.json<{
        paymentDetails: { paymentMethod: PaidWith & { id?: string } };
        redirects?: { returnUrlApp?: string };
      }>();
      const { paymentMethod } = paymentDetails;
      // With redirects nothing is saved yet. The method waits under the reference until the
      // customer returns from the bank.
      if (redirects) {
        const action = askBank(context, {
          purpose: 'keepMethod',
          paymentMethod,
          returnUrl: redirects.returnUrlApp,
        });
        return context.json({ action, orderRef: action.reference });
      }
      if (!paymentMethod.iban) throw new GatewayError('The IBAN is missing.', { code: 'BAD_REQUEST' });
      const { methods: saved, defaultId } = walletOf(context.get('world'), customer);
      // Say account A is the default and B is saved too. A's IBAN passes again, B's passes only
      // together with B's id, and an unknown IBAN is added as new.
      const known = saved.find(({ iban }) => iban === paymentMethod.iban);
      // Asked again after a lost reply, the change is done already.
      if (known && known.id !== defaultId && known.id !== paymentMethod.id)
        throw new GatewayError('A saved account is chosen by its id.', { code: 'BAD_REQUEST' });
      changeAccount(context, customer, paymentMethod);
      return context.json({});
    });
    app.get('/api/v1/shopper-redirect/pm-update', (context) => {
      // Refusing, cancelling or sending the same result twice yields no payment, so the reply is
      // 'error' and the default stays as it was.
      const paidWith = takeResult(context, context.req.query('redirectResult'))?.paymentMethod;
      if (paidWith) changeAccount(context, customerOf(context), paidWith);
      return context.json({ status: paidWith ? 'success' : 'error' });
    });
  },
};
