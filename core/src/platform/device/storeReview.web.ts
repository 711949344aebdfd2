import { say } from '../browser/say';
import { showSystemDialog } from '../browser/systemDialog';
import type * as phone from './storeReview';

const star = 'M12 2.6l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.2-5.9 3.2 1.2-6.5L2.5 9.5l6.6-.9z';

/** Drawn, as not every browser's fonts have a star. */
function drawStars(): HTMLElement {
  const stars = document.createElement('div');
  stars.style.cssText = 'margin-top:14px;display:flex;gap:8px;justify-content:center';
  const drawing = `<svg width="32" height="32" viewBox="0 0 24 24" fill="#0b5fd6"><path d="${star}"/></svg>`;
  stars.innerHTML = drawing.repeat(5);
  return stars;
}

export const askForReview: typeof phone.askForReview = async () => {
  const title = say({
    en: 'Enjoying Tuvora?',
    de: 'Gefällt Ihnen Tuvora?',
    nl: 'Bevalt Tuvora je?',
    fr: 'Vous aimez Tuvora ?',
    da: 'Er du glad for Tuvora?',
  });
  const later = say({ en: 'Not now', de: 'Später', nl: 'Niet nu', fr: 'Plus tard', da: 'Ikke nu' });
  const send = say({ en: 'Submit', de: 'Senden', nl: 'Verstuur', fr: 'Envoyer', da: 'Send' });
  await showSystemDialog({
    title,
    content: drawStars(),
    choices: [{ text: later, style: 'cancel' }, { text: send }],
  });
  return true;
};
