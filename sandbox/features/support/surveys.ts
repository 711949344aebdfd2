/*
 * Serves a survey of three questions and the page of thanks that follows it, both in the language
 * of the call. The first route draws a form whose action is the second route's address, and
 * sending it leads there. The answers travel in the query, but the second route reads the language
 * alone and keeps nothing.
 */
import type { Feature } from '@sandbox/core/feature';
import { type Texts, textIn } from '@sandbox/core/texts';
import { escapeHtml, languageOfCall, ownPage } from '../services/servicePage';
import { words } from '../site/words';

const title: Texts = [
  'Three short questions',
  'Drei kurze Fragen',
  'Drie korte vragen',
  'Trois questions',
  'Tre korte spørgsmål',
];
const questions: Texts[] = [
  [
    'Did you find what you were looking for?',
    'Haben Sie gefunden, was Sie gesucht haben?',
    'Heb je gevonden wat je zocht?',
    'Avez-vous trouvé ce que vous cherchiez ?',
    'Fandt du det, du ledte efter?',
  ],
  [
    'Was it easy to understand?',
    'War es leicht zu verstehen?',
    'Was het makkelijk te begrijpen?',
    'Était-ce facile à comprendre ?',
    'Var det let at forstå?',
  ],
  [
    'Would you use it again?',
    'Würden Sie es wieder benutzen?',
    'Zou je het weer gebruiken?',
    'L’utiliseriez-vous à nouveau ?',
    'Ville du bruge det igen?',
  ],
];
const answers: Texts[] = [
  words.yes,
  ['Partly', 'Teilweise', 'Gedeeltelijk', 'En partie', 'Delvist'],
  words.no,
];
const send: Texts = ['Send', 'Absenden', 'Versturen', 'Envoyer', 'Send'];
const thanks: Texts = words.thanks;

/** The survey service: a page of questions, and one that says thank you, by whose address the app knows. */
export const surveys: Feature = {
  services(app) {
    app.get('/survey/:name', (context) => {
      const language = languageOfCall(context.req.query('language'));
      const say = (texts: Texts) => escapeHtml(textIn(language, texts));
      // The place in the list names the group, q0 to q2, so the choices of one question exclude
      // each other and those of the next stay free.
      const fields = questions.map((question, place) => {
        const choices = answers.map(
          (answer) => `<label><input type="radio" name="q${place}">${say(answer)}</label>`,
        );
        return `<fieldset><legend>${say(question)}</legend>${choices.join('')}</fieldset>`;
      });
      // The name arrives decoded and is encoded again to stay one part of the path: “a/b” becomes
      // “a%2Fb”.
      const action = `/services/survey/${encodeURIComponent(context.req.param('name'))}/thank-you`;
      // The form has no method, so it's sent by GET, which replaces any query in the action. The
      // language therefore goes along as a hidden field.
      const body = `<h1>${say(title)}</h1><form action="${action}"><input type="hidden" name="language" value="${language}">
${fields.join('')}<button>${say(send)}</button></form>`;
      return ownPage(context, { title: textIn(language, title), language, body });
    });
    app.get('/survey/:name/thank-you', (context) => {
      const language = languageOfCall(context.req.query('language'));
      const text = textIn(language, thanks);
      return ownPage(context, { title: text, language, body: `<h1>${escapeHtml(text)}</h1>` });
    });
  },
};
