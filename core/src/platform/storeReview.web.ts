/*
 * Asks for a review with a dialog in the page's language. Both buttons lead to the same result:
 * the choice isn't read, and the promise resolves to true once the dialog's own promise has
 * resolved.
 */
import { say } from './browser/say';
import { showSystemDialog } from './browser/systemDialog';
import type * as phone from './storeReview';

export const askForReview: typeof phone.askForReview = async () => {
  const title = say({
    en: 'Enjoying Tuvora?',
    de: 'Gefällt dir Tuvora?',
    nl: 'Bevalt Tuvora je?',
    fr: 'Vous aimez Tuvora ?',
    da: 'Er du glad for Tuvora?',
  });
  const later = say({ en: 'Not now', de: 'Später', nl: 'Niet nu', fr: 'Plus tard', da: 'Ikke nu' });
  const send = say({ en: 'Submit', de: 'Senden', nl: 'Verstuur', fr: 'Envoyer', da: 'Send' });
  await showSystemDialog({
    title,
    message: '★ ★ ★ ★ ★',
    choices: [{ text: later, style: 'cancel' }, { text: send }],
  });
  return true;
};
