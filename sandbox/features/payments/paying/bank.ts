import { appLanguage } from '@sandbox/core/appLanguage';
import type { Feature } from '@sandbox/core/feature';
import { priceIn } from '@sandbox/core/money';
import { type Texts, textIn } from '@sandbox/core/texts';
import { escapeHtml, servicePage } from '@sandbox/features/services/servicePage';
import { type Asked, countryOf, type Payment } from './request';

const texts = {
  payment: [
    'Tuvora asks for a payment.',
    'Tuvora bittet um eine Zahlung.',
    'Tuvora vraagt om een betaling.',
    'Tuvora demande un paiement.',
    'Tuvora beder om en betaling.',
  ],
  consent: [
    'Tuvora asks for your consent to later payments.',
    'Tuvora bittet um Ihr Einverständnis für spätere Zahlungen.',
    'Tuvora vraagt je toestemming voor latere betalingen.',
    'Tuvora demande votre accord pour les paiements à venir.',
    'Tuvora beder om dit samtykke til senere betalinger.',
  ],
  pay: ['Pay', 'Bezahlen', 'Betalen', 'Payer', 'Betal'],
  refuse: ['Refuse', 'Ablehnen', 'Weigeren', 'Refuser', 'Afvis'],
  cancel: ['Cancel', 'Abbrechen', 'Annuleren', 'Annuler', 'Annuller'],
  back: [
    'Back to Tuvora…',
    'Zurück zu Tuvora …',
    'Terug naar Tuvora…',
    'Retour à Tuvora…',
    'Tilbage til Tuvora …',
  ],
} satisfies Record<string, Texts>;

/** The page opens in the language that the app has. */
function speaking(context: Asked) {
  const language = appLanguage(context.get('world'), countryOf(context));
  return { language, say: (text: Texts) => textIn(language, text) };
}

/** Payments that wait for the customer's word at the bank. */
const waiting = (context: Asked) =>
  context.get('world').part('waiting payments', () => new Map<string, Payment>());

/** The action that sends the customer to the bank, and from there to `returnUrl`. */
export function askBank(context: Asked, payment: Payment) {
  const reference = crypto.randomUUID();
  waiting(context).set(reference, payment);
  const { origin } = new URL(context.req.url);
  const query = new URLSearchParams({ reference, returnUrl: payment.returnUrl ?? '' });
  return { type: 'redirect', method: 'GET', url: `${origin}/services/bank?${query}`, reference };
}

/** Like a real result it has signs that an address must encode, so it is refused when decoded too often or never. */
const resultOf = (reference: string, said: 'paid' | 'refused') => `${reference}!${said}+%3D/=`;

/** The payment that waited, if the customer agreed to it. A result counts once. */
export function takeResult(context: Asked, result = ''): Payment | undefined {
  const [reference = ''] = result.split('!');
  const payment = waiting(context).get(reference);
  waiting(context).delete(reference);
  return result === resultOf(reference, 'paid') ? payment : undefined;
}

const style = `main{max-width:360px;margin:16px auto;text-align:center}
.sum{margin:24px 0 32px;font-size:32px;line-height:40px;font-weight:700}
main a{display:block;margin:12px 0;padding:11px;border:1px solid #0b5fd6;border-radius:24px;font-weight:600;
text-decoration:none}main a:first-of-type{background:#0b5fd6;color:#fff}`;

/** The page of every bank, and of PayPal. */
export const bank: Feature = {
  services(app) {
    app.get('/bank', (context) => {
      const { reference = '', returnUrl = '' } = context.req.query();
      // Only an app's own address is gone back to.
      const base = /^(?!https?:|javascript:)[a-z][a-z-]*:\/\//.test(returnUrl)
        ? returnUrl
        : '/services/bank/return';
      const link = (query: Record<string, string>, label: string) =>
        `<a href="${escapeHtml(`${base}?${new URLSearchParams(query)}`)}">${label}</a>`;
      const { value = 0, currency = 'EUR' } = waiting(context).get(reference)?.amount ?? {};
      const { language, say } = speaking(context);
      const question = value
        ? `${say(texts.payment)}</p><p class="sum">${priceIn(language, value / 100, currency)}`
        : say(texts.consent);
      return servicePage(context, {
        title: 'Sandbox Bank',
        language,
        style,
        body: `<main><h1>Sandbox Bank</h1><p>${question}</p>
${link({ redirectResult: resultOf(reference, 'paid') }, say(texts.pay))}
${link({ redirectResult: resultOf(reference, 'refused') }, say(texts.refuse))}
${link({ resultCode: 'cancelled' }, say(texts.cancel))}</main>`,
      });
    });
    app.get('/bank/return', (context) => {
      const { language, say } = speaking(context);
      return servicePage(context, { title: 'Tuvora', language, body: `<p>${say(texts.back)}</p>` });
    });
  },
};
