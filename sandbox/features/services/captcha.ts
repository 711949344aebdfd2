/*
 * Serves a small page with one box to tick, which hands a made-up token to whatever embeds it. The
 * call’s language picks the texts, and the script in the page then reports three events as JSON:
 * verify with the token, expire, and close. Nothing is kept on the server, so the token exists
 * only in the message.
 */
import type { Language } from '@sandbox/core/customers';
import type { Feature } from '@sandbox/core/feature';
import { languageOfCall, servicePage } from './servicePage';

/**
 * The Record type makes a new language fail to compile until it has texts here.
 */
const texts: Record<Language, { question: string; note: string; close: string }> = {
  en: { question: 'I’m not a robot', note: 'A quick check before we go on.', close: 'Close' },
  de: {
    question: 'Ich bin kein Roboter',
    note: 'Eine kurze Prüfung, dann geht es weiter.',
    close: 'Schließen',
  },
  nl: { question: 'Ik ben geen robot', note: 'Een korte controle voor we verdergaan.', close: 'Sluiten' },
  fr: {
    question: 'Je ne suis pas un robot',
    note: 'Une petite vérification avant de continuer.',
    close: 'Fermer',
  },
  da: { question: 'Jeg er ikke en robot', note: 'Et hurtigt tjek, før vi går videre.', close: 'Luk' },
};

const style = `body{display:flex;flex-direction:column;justify-content:center;height:100vh;box-sizing:border-box;text-align:center}p{margin:0 0 16px}
label{display:flex;align-items:center;gap:12px;min-height:56px;padding:0 16px;border:1px solid #c3c9d5;border-radius:8px;
text-align:left;cursor:pointer}input{width:24px;height:24px;margin:0}
button{background:none;color:#0b5fd6;margin-top:4px}`;

/** After this time a token is void. */
const VALID_FOR = 120_000;

/**
 * In a React Native web view the message goes to the app, elsewhere to the parent window. It’s
 * sent as a string because the web view’s bridge takes nothing else. Both timers start at the
 * tick, so verify comes after 300 ms and expire at 120,000 ms, 119.7 seconds later. The box is
 * disabled at once, which keeps one page load to one token.
 */
const script = `
const tell = (said) => (window.ReactNativeWebView ?? window.parent).postMessage(JSON.stringify(said), '*');
document.querySelector('input').onchange = ({ target }) => {
  target.disabled = true;
  setTimeout(() => tell({ event: 'verify', token: 'captcha.' + Math.random().toString(36).slice(2) }), 300);
  setTimeout(() => tell({ event: 'expire' }), ${VALID_FOR});
};
document.querySelector('button').onclick = () => tell({ event: 'close' });`;

/** The page of the captcha service. Ticking its box gives a token. */
export const captcha: Feature = {
  services(app) {
    app.get('/captcha', (context) => {
      const language = languageOfCall(context.req.query('language'));
      const { question, note, close } = texts[language];
      // The script stands last because it looks up the box and the button as soon as it runs.
      const body = `<p>${note}</p><label><input type="checkbox">${question}</label>
<button type="button">${close}</button><script>${script}</script>`;
      return servicePage(context, { title: question, language, body, style });
    });
  },
};
