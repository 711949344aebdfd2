import { say } from '../browser/say';
import { showSystemDialog } from '../browser/systemDialog';
import type * as phone from './storeReview';

/** Drawn, as not every browser's fonts have a star. */
const star = (fill: string) => {
  const path = 'M12 2.6l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.2-5.9 3.2 1.2-6.5L2.5 9.5l6.6-.9z';
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${path}" fill="${fill}" stroke="#0b5fd6"/></svg>`;
  return `url('data:image/svg+xml,${encodeURIComponent(drawing)}')`;
};

const look = `
.stars{margin-top:8px;display:flex;justify-content:center}
.stars input{appearance:none;width:44px;height:44px;margin:0;cursor:pointer;
  background:${star('none')} center/32px no-repeat}
.stars input:checked,.stars input:has(~:checked){background-image:${star('#0b5fd6')}}`;

/** Five to choose from: the chosen one lights up with those before it. */
function drawStars(): HTMLElement {
  const stars = document.createElement('div');
  stars.className = 'stars';
  stars.role = 'radiogroup';
  stars.ariaLabel = say({ en: 'Stars', de: 'Sterne', nl: 'Sterren', fr: 'Étoiles', da: 'Stjerner' });
  const choices = [1, 2, 3, 4, 5].map((count) => `<input type="radio" name="stars" aria-label="${count}">`);
  stars.innerHTML = `<style>${look}</style>${choices.join('')}`;
  return stars;
}

export const askForReview: typeof phone.askForReview = async () => {
  const title = say({
    en: 'Enjoying Tuvora?',
    de: 'Gefällt Ihnen Tuvora?',
    nl: 'Bevalt Tuvora je?',
    fr: 'Vous aimez Tuvora\u00a0?',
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
