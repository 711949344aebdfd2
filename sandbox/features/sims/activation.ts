/*
 * Serves one address in two ways: GET draws a form for a mobile number, and POST looks that number
 * up in the world and activates its line. Both answers go through one shared helper, which settles
 * the language before it asks its caller for the body, so title and body speak the same one. The
 * only state that changes is the line that was found.
 */
import { languageOf } from '@sandbox/core/customers';
import type { Env, Feature } from '@sandbox/core/feature';
import { activate, lineOf, linesOf } from '@sandbox/core/lines';
import { type Texts, textIn } from '@sandbox/core/texts';
import type { Context } from 'hono';
import { brandHead, escapeHtml, languageOfCall, ownPage } from '../services/servicePage';
import { words } from '../site/words';

const texts = {
  title: [
    'Wake up your SIM',
    'Wecken Sie Ihre SIM auf',
    'Maak je simkaart wakker',
    'Réveillez votre SIM',
    'Aktivér dit SIM-kort',
  ],
  number: words.mobile,
  button: ['Activate', 'Aktivieren', 'Activeren', 'Activer', 'Aktivér'],
  done: [
    'Your SIM is active. Go back to the app.',
    'Ihre SIM ist aktiv. Gehen Sie zurück zur App.',
    'Je simkaart is actief. Ga terug naar de app.',
    'Votre SIM est active. Revenez à l’application.',
    'Dit SIM-kort er aktivt. Gå tilbage til appen.',
  ],
  unknown: [
    'We don’t know this number.',
    'Diese Nummer kennen wir nicht.',
    'Dit nummer kennen we niet.',
    'Nous ne connaissons pas ce numéro.',
    'Vi kender ikke dette nummer.',
  ],
} satisfies Record<string, Texts>;

/** The page of the website on which new SIM cards are activated. */
export const activation: Feature = {
  services(app) {
    const show = (context: Context<Env>, body: (say: (text: Texts) => string) => string) => {
      const customer = context.get('customer');
      const asked = languageOfCall(context.req.header('accept-language'));
      // A signed-in customer gets the language of their country, even if the browser asks for
      // another. The accept-language header counts only when there is no customer.
      const language = customer ? languageOf[customer.country] : asked;
      const say = (text: Texts) => textIn(language, text);
      const title = say(texts.title);
      return ownPage(context, {
        title,
        language,
        head: brandHead,
        body: `<h1>${title}</h1><div class="card">${body(say)}</div>`,
      });
    };

    app.get('/activate-sim', (context) => {
      const customer = context.get('customer');
      const own = customer ? linesOf(context.get('world'), customer) : [];
      // The first line without an activation date fills the field. With two waiting, the later one
      // has to be typed in; with none waiting, or nobody signed in, the field starts empty.
      const waiting = own.find(({ activatedOn }) => !activatedOn)?.number.msisdn ?? '';
      return show(
        context,
        (say) => `<form method="post"><p><label>${say(texts.number)}<br>
<input name="msisdn" inputmode="tel" required value="${escapeHtml(waiting)}"></label></p>
<button>${say(texts.button)}</button></form>`,
      );
    });
    app.post('/activate-sim', async (context) => {
      const { msisdn } = await context.req.parseBody();
      const line = lineOf(context.get('world'), String(msisdn));
      // A line that is active already isn't activated again but still gets the done text, so
      // sending the form twice gives the same answer.
      if (line && !line.activatedOn) activate(line);
      return show(context, (say) => `<p>${say(line ? texts.done : texts.unknown)}</p>`);
    });
  },
};
