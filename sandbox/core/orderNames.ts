import type { Language } from './customers';
import { type Texts, textIn } from './texts';

/* What the history calls products and ways of paying. */

/** The app knows these words, and shows the content's in their place. */
export const CREDIT = 'topUp';
export const MONTHLY_BILL = 'Payments for your contract';
export const SIM_ALONE = 'FMVNO_Sim';

/** Beside other products, and on invoices. */
export const CREDIT_NAME: Texts = ['Top-up', 'Aufladung', 'Opwaardering', 'Recharge', 'Optankning'];
export const SIM_NAME: Texts = ['Free SIM', 'Gratis-SIM', 'Gratis simkaart', 'SIM gratuite', 'Gratis SIM'];
/** As the basket calls it. */
export const REPLACEMENT_NAME: Texts = [
  'Replacement SIM',
  'Ersatz-SIM',
  'Vervangende simkaart',
  'Carte SIM de remplacement',
  'Erstatnings-SIM',
];

/** By the brand of a card, else by the type of the method. */
const methods: Record<string, string | Texts> = {
  visa: 'Visa',
  mc: 'Mastercard',
  amex: 'American Express',
  maestro: 'Maestro',
  dankort: 'Dankort',
  cartebancaire: 'Carte Bancaire',
  paypal: 'PayPal',
  ideal: 'iDEAL',
  applepay: 'Apple Pay',
  googlepay: 'Google Pay',
  MA: 'Call Credit',
  scheme: ['Card', 'Karte', 'Kaart', 'Carte', 'Kort'],
  sepadirectdebit: ['Direct debit', 'Lastschrift', 'Automatische incasso', 'Prélèvement', 'Betalingsservice'],
  invoice: ['Next bill', 'Nächste Rechnung', 'Volgende factuur', 'Prochaine facture', 'Næste regning'],
  free: ['Nothing to pay', 'Kostenlos', 'Gratis', 'Gratuit', 'Gratis'],
};

export function methodName(method: string | null, language: Language) {
  const name = methods[method ?? ''] ?? method;
  return typeof name === 'string' || name === null ? name : textIn(language, name);
}
