import type { Page } from '@playwright/test';

/* Steps through the payment, in any of the app's languages. Each begins once the pay button of a page was pressed. */

/** What the sandbox makes of a card. */
export const cards = {
  good: '4111111111111111',
  declined: '4000000000000002',
  /** Goes through the bank's page. */
  checked: '4000000000003220',
  /** The payment breaks down, and the bank isn't asked. */
  broken: '4000000000000119',
};

export const ibans = { good: 'DE75512108001245126199', uncreditworthy: 'DE02120300000000202051' };

const methods = {
  card: /^(Card|Kredit- oder Debitkarte|Creditcard of betaalpas|Carte bancaire|Betalingskort)$/,
  directDebit: /^(Direct debit|SEPA-Lastschrift|Automatische incasso|Prélèvement SEPA|SEPA-betaling)$/,
  paypal: /^PayPal$/,
  ideal: /^iDEAL$/,
};

const PAY = /^(Pay|Bezahlen|Betalen|Payer|Betal)$/;
/** The button of a form names the amount, if there is one. */
const SEND =
  /^(Pay|Payer|Betal) .*\d|\d.* (bezahlen|betalen)$|^(Confirm|Bestätigen|Bevestigen|Confirmer|Bekræft)$/;

const sheet = (page: Page) => page.getByRole('dialog');
const form = (page: Page, method: keyof typeof methods) =>
  page.getByRole('dialog', { name: methods[method] });
const field = (page: Page, name: RegExp) => sheet(page).getByRole('textbox', { name });

/** Opens the form of a method; one that the payment began with is open already. */
export async function chooseMethod(page: Page, method: keyof typeof methods) {
  const row = sheet(page).getByRole('button', { name: methods[method] });
  await row.or(form(page, method)).waitFor();
  if (await row.isVisible()) {
    const hasNotes = (await row.getAttribute('aria-expanded')) !== null;
    await row.click();
    if (hasNotes) {
      for (const agreement of await sheet(page).getByRole('checkbox').all()) await agreement.check();
      await sheet(page).getByRole('button', { name: PAY }).click();
    }
  }
  await form(page, method).waitFor();
}

const send = (page: Page) => sheet(page).getByRole('button', { name: SEND }).click();

/** With the card that the sheet has preselected. */
export const payWithStoredCard = (page: Page) =>
  sheet(page).getByRole('button', { name: PAY }).first().click();

export async function payWithNewCard(page: Page, number = cards.good, { store = false } = {}) {
  await chooseMethod(page, 'card');
  await field(page, /^(Card number|Kartennummer|Kaartnummer|Numéro de carte|Kortnummer)$/).fill(number);
  const expiry = `03${(new Date().getFullYear() + 4) % 100}`;
  await field(page, /^(Expiry date|Gültig bis|Vervaldatum|Expiration|Udløbsdato)$/).fill(expiry);
  await field(page, /^(Security code|Prüfnummer|Beveiligingscode|Cryptogramme|Kontrolcifre)$/).fill('737');
  await field(page, /^(Name on|Name auf|Naam op|Nom sur|Navn på)/).fill('Alex Morgan');
  // Only Great Britain asks for it.
  const address = field(page, /^Billing address$/);
  if (await address.isVisible()) {
    await address.fill('High Street');
    await sheet(page)
      .getByRole('button', { name: /Camden High Street/ })
      .first()
      .click();
    await field(page, /^Street$/).waitFor();
  }
  if (store) await sheet(page).getByRole('checkbox').check();
  await send(page);
}

export async function payByDirectDebit(page: Page, iban = ibans.good) {
  await chooseMethod(page, 'directDebit');
  await field(page, /^(Account holder|Kontoinhaber|Rekeninghouder|Titulaire|Kontohaver)/).fill('Alex Morgan');
  await field(page, /^IBAN$/).fill(iban);
  await send(page);
}

const answers = {
  Pay: /^(Pay|Bezahlen|Betalen|Payer|Betal)$/,
  Refuse: /^(Refuse|Ablehnen|Weigeren|Refuser|Afvis)$/,
  Cancel: /^(Cancel|Abbrechen|Annuleren|Annuler|Annuller)$/,
};
type Answer = keyof typeof answers;

export const answerBank = (page: Page, answer: Answer = 'Pay') =>
  page.frameLocator('iframe[src*="/services/bank"]').getByRole('link', { name: answers[answer] }).click();

export async function payWithPayPal(page: Page, answer?: Answer) {
  await chooseMethod(page, 'paypal');
  await send(page);
  await answerBank(page, answer);
}

export async function payWithIdeal(page: Page, answer?: Answer) {
  await chooseMethod(page, 'ideal');
  await sheet(page).getByRole('radio').first().click();
  await send(page);
  await answerBank(page, answer);
}

/** Gives the payment up, by the cross of its sheet. */
export const closePayment = (page: Page) => sheet(page).getByTestId('iconCrossGray').click();
