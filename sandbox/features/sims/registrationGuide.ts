/*
 * Explains in five languages how to register a SIM, with a page of the site and a smaller page
 * that it embeds. The guide takes its wording from `texts` and shows the steps through an iframe.
 * The browser fetches that frame in a request of its own, so the guide passes its language along
 * in the address. The service behind the address reads it back and builds the numbered list from
 * `steps`.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { type Texts, textIn } from '@sandbox/core/texts';
import { leafletAddress } from '../documents/paper';
import { squarePicture } from '../pictures/pictures';
import { languageOfCall, ownPage } from '../services/servicePage';
import { link, sitemap } from '../site/sitemap';

/**
 * Each list runs English, German, Dutch, French, Danish, and the place alone tells the language,
 * so a new text has to keep that order. `satisfies` checks the lists yet keeps the exact keys,
 * which lets `guide` read them by name.
 */
export const texts = {
  title: [
    'Register your SIM',
    'SIM registrieren',
    'Simkaart registreren',
    'Enregistrer votre SIM',
    'Registrer dit SIM-kort',
  ],
  heading: [
    'Make it yours',
    'Registrieren lohnt sich',
    'Zet hem op je naam',
    'À votre nom',
    'Gør det til dit',
  ],
  why: [
    'With a registered SIM, your number and credit are safe if you lose your phone.',
    'Mit einer registrierten SIM sind Nummer und Guthaben sicher, wenn Sie Ihr Handy verlieren.',
    'Met een geregistreerde simkaart zijn je nummer en tegoed veilig als je je telefoon verliest.',
    'Avec une SIM enregistrée, votre numéro et votre crédit sont protégés en cas de perte.',
    'Med et registreret SIM-kort er dit nummer og din saldo sikret, hvis du mister telefonen.',
  ],
  how: ['In three steps', 'In drei Schritten', 'In drie stappen', 'En trois étapes', 'I tre trin'],
  more: ['Any questions?', 'Noch Fragen?', 'Nog vragen?', 'Des questions ?', 'Spørgsmål?'],
  leaflet: [
    'The guide to keep (PDF)',
    'Die Anleitung zum Aufheben (PDF)',
    'De handleiding om te bewaren (pdf)',
    'Le guide à conserver (PDF)',
    'Vejledningen til at gemme (PDF)',
  ],
  help: [
    'Our help pages',
    'Unsere Hilfeseiten',
    'Onze hulppagina’s',
    'Nos pages d’aide',
    'Vores hjælpesider',
  ],
  write: ['Write to us', 'Schreiben Sie uns', 'Mail ons', 'Écrivez-nous', 'Skriv til os'],
} satisfies Record<string, Texts>;

/**
 * The order here is the order on the page, where the `ol` numbers them. `texts.how` speaks of
 * three steps in each language, so adding or removing one means changing that heading too.
 */
export const steps: Texts[] = [
  [
    'Put the SIM into your phone.',
    'Legen Sie die SIM in Ihr Handy ein.',
    'Doe de simkaart in je telefoon.',
    'Insérez la SIM dans votre téléphone.',
    'Sæt SIM-kortet i telefonen.',
  ],
  [
    'Add its number to your account.',
    'Fügen Sie die Nummer Ihrem Konto hinzu.',
    'Voeg het nummer toe aan je account.',
    'Ajoutez son numéro à votre compte.',
    'Føj nummeret til din konto.',
  ],
  [
    'Enter the code that we text you.',
    'Geben Sie den Code aus unserer SMS ein.',
    'Vul de code uit onze sms in.',
    'Saisissez le code reçu par SMS.',
    'Indtast koden fra vores sms.',
  ],
];

function guide(about: PageContext) {
  // Translates the whole set at once; `how` is not used here, as it heads the frame.
  const said = about.sayAll(texts);
  const links = [
    [leafletAddress('register-your-sim', about), said.leaflet],
    [link(about, 'help'), said.help],
    ['mailto:%20support@tuvora.example', said.write],
  ].map(([address, label]) => `<a href="${address}">${label}</a>`);
  // Must match the `/sim-steps` route registered below, which is reached under `/services`. The
  // frame's height is fixed at 230, so longer steps need a look at whether they still fit.
  const frame = `${about.origin}/services/sim-steps?language=${about.language}`;
  return page(said.title, [
    component('text', { text: `<h1>${said.heading}</h1><p>${said.why}</p>` }),
    component('image', { src: squarePicture('sim') }),
    component('embed', { html: `<iframe src="${frame}" width="100%" height="230"></iframe>` }),
    component('text', { text: `<h2>${said.more}</h2><p>${links.join(' · ')}</p>` }),
  ]);
}

/** The frame has little room, and its heading is one of the guide's. */
const style = 'main{padding-bottom:20px}h1{color:var(--highlight)}';

/** Outside France, registering a SIM is explained: by a page, and a frame in it. */
export const registrationGuide: Feature = {
  pages: { [sitemap.registerSim[0]]: guide },
  services(app) {
    app.get('/sim-steps', (context) => {
      // The language comes from the query that `guide` wrote into the frame's address, since this
      // request has no page context to take it from.
      const language = languageOfCall(context.req.query('language'));
      const title = textIn(language, texts.how);
      // Joined with an empty string, because an array put straight into the template would show
      // commas between the items.
      const list = steps.map((step) => `<li>${textIn(language, step)}</li>`).join('');
      return ownPage(context, { title, language, style, body: `<h1>${title}</h1><ol>${list}</ol>` });
    });
  },
};
