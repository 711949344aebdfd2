/*
 * Builds the help page, the contact page, the contact cards and the steps for activating a SIM,
 * and registers them by path together with the legal pages. A builder takes the PageContext, has
 * its texts turned into one language by say or sayAll, and returns a page made of components. Full
 * lists of texts run in the order English, German, Dutch, French, Danish, and a text's position is
 * what ties it to its language. Links come from the same context, apart from those written out in
 * the texts of contactCards.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { icon } from '@sandbox/features/pictures/pictures';
import { link, sitemap } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';
import { answers, article } from './article';
import { legalPages } from './legalPages';

/** The journeys that the app takes over from the help site, by their markers. */
const journeyPages = { order_sim_replacement: 'simSwap', esimMigration: 'esim', portIn: 'portIn' } as const;

/**
 * Accepts just the markers in journeyPages, so a mistyped marker fails to compile instead of
 * producing a dead link. britishAnswers gets the function as a parameter because it can't be made
 * without a PageContext.
 */
type JourneyLink = (name: keyof typeof journeyPages, text: string) => string;

/** Journeys that only Britain has. */
const britishAnswers = (journey: JourneyLink): [question: Texts, answer: Texts][] => [
  [
    ['I’d like an eSIM'],
    [`${journey('esimMigration', 'Switch here')}. It takes five minutes, and costs nothing.`],
  ],
  [['Can I bring my number?'], [`Yes. ${journey('portIn', 'Tell us the number')}, and we’ll bring it over.`]],
];

/**
 * The answers hold HTML: answers() wraps them in a paragraph and leaves the tags from journey as
 * they are. The block about the SIM has one question, and two more when the country is 'GB';
 * elsewhere the spread of an empty array adds nothing. Those two are written in English alone, so
 * offering them in another country means translating them first.
 */
const help = (about: PageContext) => {
  // The marker and the page are different names: 'order_sim_replacement' leads to the page
  // 'simSwap', but the query says appRedirection=order_sim_replacement. Adding "?" here relies on
  // link returning an address without a query of its own. The text goes into the anchor as HTML,
  // unescaped.
  const journey: JourneyLink = (name, text) =>
    `<a href="${link(about, journeyPages[name])}?appRedirection=${name}">${text}</a>`;
  // The answer about credit promises three months of usage, and the privacy page states the same
  // period in legalPages. Change both together, in all five languages. In the answer about the
  // SIM, journey runs for all five translations before say picks one, which costs nothing but
  // string building.
  return page(about.say(['Help', 'Hilfe', 'Hulp', 'Aide', 'Hjælp']), [
    component('text', {
      text: `<p>${about.say([
        'Most things are done in a minute, right here.',
        'Das meiste ist hier in einer Minute erledigt.',
        'De meeste dingen regel je hier in een minuut.',
        'Presque tout se règle ici en une minute.',
        'Det meste klarer du her på et minut.',
      ])}</p>`,
    }),
    answers(
      about,
      ['Your SIM', 'Ihre SIM', 'Je simkaart', 'Votre SIM', 'Dit SIM-kort'],
      [
        [
          [
            'My SIM is lost or broken',
            'Meine SIM ist weg oder kaputt',
            'Mijn simkaart is kwijt of stuk',
            'Ma SIM est perdue ou cassée',
            'Mit SIM-kort er væk eller i stykker',
          ],
          [
            `Don’t worry: ${journey('order_sim_replacement', 'get a new one')}, and keep your number and your credit.`,
            `Keine Sorge: ${journey('order_sim_replacement', 'neue SIM bestellen')}, Nummer und Guthaben bleiben.`,
            `Geen zorgen: ${journey('order_sim_replacement', 'vraag een nieuwe aan')}, je nummer en tegoed blijven.`,
            `Pas de souci : ${journey('order_sim_replacement', 'demandez-en une autre')}, vous gardez numéro et crédit.`,
            `Bare rolig: ${journey('order_sim_replacement', 'få et nyt')}, og behold nummer og saldo.`,
          ],
        ],
        ...(about.country === 'GB' ? britishAnswers(journey) : []),
      ],
    ),
    answers(
      about,
      [
        'Credit and bills',
        'Guthaben und Rechnungen',
        'Tegoed en facturen',
        'Crédit et factures',
        'Saldo og regninger',
      ],
      [
        [
          [
            'Where did my credit go?',
            'Wo ist mein Guthaben hin?',
            'Waar is mijn tegoed gebleven?',
            'Où est passé mon crédit ?',
            'Hvor blev min saldo af?',
          ],
          [
            'Your usage in the app shows every call, text and megabyte of the last three months.',
            'Der Verbrauch in der App zeigt jeden Anruf, jede SMS und jedes Megabyte der letzten drei Monate.',
            'Je verbruik in de app toont elk gesprek, elke sms en elke megabyte van de laatste drie maanden.',
            'La consommation, dans l’application, montre chaque appel, SMS et mégaoctet des trois derniers mois.',
            'Forbruget i appen viser hvert opkald, hver sms og hver megabyte de seneste tre måneder.',
          ],
        ],
        [
          [
            'Does my data work abroad?',
            'Habe ich im Ausland Daten?',
            'Werkt mijn data in het buitenland?',
            'Mes données marchent-elles à l’étranger ?',
            'Virker mine data i udlandet?',
          ],
          [
            'In the EU, just as it does at home. For all other countries the app tells you the price before you travel.',
            'In der EU wie zu Hause. Für alle anderen Länder nennt die App den Preis, bevor Sie reisen.',
            'In de EU net als thuis. Voor andere landen zie je de prijs in de app voor je vertrekt.',
            'Dans l’UE, comme à la maison. Ailleurs, l’application indique le prix avant le départ.',
            'I EU som derhjemme. For andre lande viser appen prisen, før du rejser.',
          ],
        ],
      ],
    ),
    component('text', {
      text: `<p><a href="${link(about, 'contact')}">${about.say(words.contactUs)}</a></p>`,
    }),
  ]);
};

/**
 * Three ways to get help, as cards of one component. The first two open a call or an e-mail
 * through tel: and mailto: and are marked external; the third leads to the help page of this site
 * through link and is not.
 */
const support = (about: PageContext) => {
  // Both functions are taken off the context and called bare, so they have to work without "this";
  // article and answers expect the same of say. The context itself is still needed for link.
  const { say, sayAll } = about;
  // Heading inside the component. The page's own title is words.contactUs, the same words that the
  // help page uses for its link to contact.
  const title = say(['We’re here', 'Wir sind da', 'We zijn er voor je', 'Nous sommes là', 'Vi er her']);
  // sayAll translates title, body and ctaLinkLabel in one go, and the spread puts them beside the
  // fields that are the same in every language: icon, ctaLink and isExternal. The body texts bring
  // their own paragraph tags, unlike those given to article or answers, which add them. The number
  // 333, the opening hours and the promise to answer within a day appear again in contactCards, so
  // a change to them belongs in both places.
  return page(say(words.contactUs), [
    component('support', {
      heading: title,
      description: say([
        'Seven days a week, 8am to 10pm.',
        'Sieben Tage die Woche, von 8 bis 22 Uhr.',
        'Zeven dagen per week, van 8 tot 22 uur.',
        'Sept jours sur sept, de 8 h à 22 h.',
        'Syv dage om ugen, kl. 8-22.',
      ]),
      supportList: [
        {
          icon: icon('calls'),
          ...sayAll({
            title: ['Call us', 'Anrufen', 'Bel ons', 'Nous appeler', 'Ring til os'],
            body: [
              '<p>Free from your Tuvora number.</p>',
              '<p>Kostenlos von Ihrer Tuvora-Nummer.</p>',
              '<p>Gratis met je Tuvora-nummer.</p>',
              '<p>Gratuit depuis votre numéro Tuvora.</p>',
              '<p>Gratis fra dit Tuvora-nummer.</p>',
            ],
            ctaLinkLabel: ['Call 333', '333 anrufen', 'Bel 333', 'Appeler le 333', 'Ring 333'],
          }),
          ctaLink: 'tel:333',
          isExternal: true,
        },
        {
          icon: icon('mail'),
          ...sayAll({
            title: ['Write to us', 'Schreiben', 'Schrijf ons', 'Nous écrire', 'Skriv til os'],
            body: [
              '<p>We answer within a day.</p>',
              '<p>Wir antworten innerhalb eines Tages.</p>',
              '<p>We antwoorden binnen een dag.</p>',
              '<p>Réponse sous un jour.</p>',
              '<p>Vi svarer inden for en dag.</p>',
            ],
            ctaLinkLabel: [
              'Write an e-mail',
              'E-Mail schreiben',
              'E-mail sturen',
              'Écrire un e-mail',
              'Skriv en e-mail',
            ],
          }),
          ctaLink: 'mailto:support@tuvora.example',
          isExternal: true,
        },
        {
          icon: icon('help'),
          ...sayAll({
            title: [
              'Find it yourself',
              'Selbst nachsehen',
              'Zelf opzoeken',
              'Chercher vous-même',
              'Find det selv',
            ],
            body: [
              '<p>Answers to what people ask most.</p>',
              '<p>Antworten auf die häufigsten Fragen.</p>',
              '<p>Antwoorden op de meestgestelde vragen.</p>',
              '<p>Les réponses aux questions fréquentes.</p>',
              '<p>Svar på det, flest spørger om.</p>',
            ],
            ctaLinkLabel: ['Open help', 'Hilfe öffnen', 'Naar de hulppagina’s', 'Ouvrir l’aide', 'Åbn hjælp'],
          }),
          ctaLink: link(about, 'help'),
          isExternal: false,
        },
      ],
    }),
  ]);
};

/** The cards under an app screen that say how to reach us. */
const contactCards = (about: PageContext) =>
  page(about.say(words.contactUs), [
    article(about, [
      [
        ['Call', 'Anrufen', 'Bellen', 'Appeler', 'Ring'],
        [
          'Free from your Tuvora number: <a href="tel:333">333</a>, 8am to 10pm.',
          'Kostenlos von Ihrer Tuvora-Nummer: <a href="tel:333">333</a>, 8 bis 22 Uhr.',
          'Gratis met je Tuvora-nummer: <a href="tel:333">333</a>, van 8 tot 22 uur.',
          'Gratuit depuis votre numéro Tuvora : <a href="tel:333">333</a>, de 8 h à 22 h.',
          'Gratis fra dit Tuvora-nummer: <a href="tel:333">333</a>, kl. 8-22.',
        ],
      ],
      [
        ['Write', 'Schreiben', 'Schrijven', 'Écrire', 'Skriv'],
        [
          'We answer within a day. <a href="/en/help.html">Help pages</a>',
          'Wir antworten innerhalb eines Tages. <a href="/de/help.html">Zur Hilfe</a>',
          'We antwoorden binnen een dag. <a href="/nl/help.html">Naar de hulppagina’s</a>',
          'Réponse sous un jour. <a href="/fr/help.html">Pages d’aide</a>',
          'Vi svarer inden for en dag. <a href="/da/help.html">Gå til Hjælp</a>',
        ],
      ],
    ]),
  ]);

/**
 * Three steps, shown in the order of the array, which article joins into one text with a heading
 * and a paragraph for each. The step numbers are part of the translated headings: putting a step
 * in between means renumbering the later ones in five languages.
 */
const activateSim = (about: PageContext) =>
  page(
    about.say([
      'Activate your SIM',
      'SIM aktivieren',
      'Simkaart activeren',
      'Activer votre SIM',
      'Aktivér dit SIM-kort',
    ]),
    [
      article(about, [
        [
          ['1. Insert it', '1. Einlegen', '1. Plaats hem', '1. Insérez-la', '1. Sæt det i'],
          [
            'Switch your phone off and on again.',
            'Schalten Sie das Handy aus und wieder ein.',
            'Zet je telefoon uit en weer aan.',
            'Éteignez et rallumez le téléphone.',
            'Sluk og tænd din telefon.',
          ],
        ],
        [
          ['2. Link it', '2. Verbinden', '2. Koppel hem', '2. Associez-la', '2. Tilknyt det'],
          [
            'Enter your new number in the app. We send it a code.',
            'Geben Sie Ihre neue Nummer in der App ein. Wir schicken ihr einen Code.',
            'Vul je nieuwe nummer in de app in. We sturen een code.',
            'Saisissez votre nouveau numéro dans l’application. Nous y envoyons un code.',
            'Indtast dit nye nummer i appen. Vi sender en kode.',
          ],
        ],
        [
          [
            '3. Choose a plan',
            '3. Tarif wählen',
            '3. Kies een bundel',
            '3. Choisissez un forfait',
            '3. Vælg en pakke',
          ],
          ['Done.', 'Fertig.', 'Klaar.', 'C’est fait.', 'Færdig.'],
        ],
      ]),
    ],
  );

/**
 * Maps paths to builders. The functions are stored and not called, because their result depends on
 * the PageContext of whoever asks. Help and contact take their path from the first element of
 * their sitemap entry, while the other two paths are fixed here. legalPages is spread last, so a
 * path that appeared in both would go to the legal page.
 */
export const helpPages: Feature = {
  pages: {
    [sitemap.help[0]]: help,
    [sitemap.contact[0]]: support,
    'help/activate-sim': activateSim,
    'rebrand/contact-us/master': contactCards,
    ...legalPages,
  },
};
