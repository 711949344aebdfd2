/*
 * Builds the content nodes of shop pages and fills them with texts in the page's language. There
 * are two ways to a list of offers: offerList has offersOf resolve a choice first, while
 * listOfOffers takes offer nodes that are already made; both end in the same component. There,
 * fields come after the audience and card defaults and can replace them, but offers come last and
 * cannot be replaced. Lists of texts run English, German, Dutch, French, Danish, so a translation
 * in the wrong place appears in the wrong language. planQuestions is built on questions and varies
 * its first answer by country.
 */
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component, container } from '@sandbox/core/pages';
import { words } from '@sandbox/features/site/words';
import { offersOf } from '../offers/offerDetail';

/**
 * The type of offersOf's second argument, borrowed so that offerList can hand its choice on
 * unchanged. listOfOffers does not need it, since its offers are already resolved.
 */
type Choice = Parameters<typeof offersOf>[1];

/** Words on the cards of offers. */
export const cardTexts = ({ say }: Pick<PageContext, 'say'>) => ({
  buttonLabel: say(words.buy),
  showLabel: say(words.details),
  hideLabel: say(['Less', 'Weniger', 'Minder', 'Moins', 'Færre']),
  productInformationButtonLabel: say([
    'Product information',
    'Produktinformationsblatt',
    'Productinformatie',
    'Fiche d’information',
    'Produktinformation',
  ]),
  promotionBgColor: '#49255e',
  addedtoCartLabel: say([
    'In your basket, for {0}',
    'Im Warenkorb, für {0}',
    'In je winkelmand, voor {0}',
    'Dans votre panier, pour {0}',
    'I din kurv, for {0}',
  ]),
  viewCartLabel: say(['Open basket', 'Zum Warenkorb', 'Naar winkelmand', 'Voir le panier', 'Åbn kurven']),
});

/** A list of just these offers. One that names no audience would show to nobody. */
export const listOfOffers = (about: PageContext, offers: ContentNode[], fields: ContentNode = {}) =>
  component('detailedviewplans', {
    showUserType: [''],
    hideUserType: ['no_one'],
    ...cardTexts(about),
    ...fields,
    offers,
  });

/** A list of offers with a heading over it. */
export const offerList = (about: PageContext, choice: Choice, fields: ContentNode = {}) =>
  listOfOffers(about, offersOf(about, choice), fields);

/** Tabs with their components. In Britain and Germany a page with tabs shows only these and questions. */
export const tabs = (
  panels: Record<string, Record<string, ContentNode>>,
  fields: ContentNode = {},
): ContentNode =>
  container(
    'tuvora/components/tabs',
    Object.fromEntries(
      Object.entries(panels).map(([title, items], index) => [
        `item_${index + 1}`,
        container('wcm/foundation/components/responsivegrid', items, { 'cq:panelTitle': title }),
      ]),
    ),
    fields,
  );

/** Questions that open to their answers. */
export const questions = (title: string, entries: [question: string, answer: string][]) =>
  component('brand-refresh/list/faq-list', {
    title: { text: title },
    faqsList: entries.map(([question, answer]) => ({ question, answer: `<p>${answer}</p>` })),
  });

/** Amounts of credit to choose from. */
export const topUpBlock = ({ say }: PageContext) =>
  component('topup', {
    heading: say([
      'Top up your credit',
      'Guthaben aufladen',
      'Beltegoed opwaarderen',
      'Recharger votre crédit',
      'Tank taletid op',
    ]),
    subheading: say([
      'For calls, texts and data outside your plan.',
      'Für Anrufe, SMS und Daten außerhalb Ihres Tarifs.',
      'Voor bellen, sms’en en data buiten je bundel.',
      'Pour les appels, SMS et données hors forfait.',
      'Til opkald, sms og data uden for din pakke.',
    ]),
    rightTitle: say([
      'How much would you like?',
      'Wie viel möchten Sie aufladen?',
      'Hoeveel wil je opwaarderen?',
      'Combien souhaitez-vous ajouter ?',
      'Hvor meget vil du tanke op?',
    ]),
    rightSubTitle: say([
      'It never expires while you use your number.',
      'Es verfällt nicht, solange Sie Ihre Nummer nutzen.',
      'Het vervalt niet zolang je je nummer gebruikt.',
      'Il n’expire pas tant que vous utilisez votre numéro.',
      'Det udløber ikke, så længe du bruger dit nummer.',
    ]),
    buyTopUpLabel: say(words.topUp),
    popUpCartMessage: say([
      '{0} is in your basket',
      '{0} liegen im Warenkorb',
      '{0} zit in je winkelmand',
      '{0} dans votre panier',
      '{0} ligger i din kurv',
    ]),
    popUpCtaLabel: say([
      'Go to basket',
      'Zum Warenkorb',
      'Naar winkelmand',
      'Voir le panier',
      'Gå til kurven',
    ]),
  });

/**
 * Kept as objects keyed by language, where the other texts of these blocks are lists, so a reader
 * picks by key and not by position: noContract.nl is “Zonder contract. Wijzig of stop elke maand.”
 * Nothing is resolved when the module loads, so one object serves pages in all five languages.
 * Renaming a key here breaks its readers at compile time, because as const gives the object its
 * exact type.
 */
export const planTexts = {
  chooseTitle: {
    en: 'Choose your plan',
    de: 'Wählen Sie Ihren Tarif',
    nl: 'Kies je bundel',
    fr: 'Choisissez votre forfait',
    da: 'Vælg din pakke',
  },
  noContract: {
    en: 'No contract. Change or stop in any month.',
    de: 'Ohne Vertrag. Jeden Monat änderbar und kündbar.',
    nl: 'Zonder contract. Wijzig of stop elke maand.',
    fr: 'Sans engagement. Changez ou arrêtez chaque mois.',
    da: 'Uden binding. Skift eller stop hver måned.',
  },
} as const;

/** Only a German order takes a number along. British customers bring theirs in the app, all others ask for it. */
const broughtNumber = ({ country, say }: Pick<PageContext, 'country' | 'say'>) => {
  // The country decides which answer is true, and say then only picks the language. The two must
  // stay apart: a customer in Germany who reads English still needs the German rule, and gets the
  // first text of this list. There are just two texts here, English and German, so a further
  // language for this country means adding its text in the right place.
  if (country === 'DE')
    return say([
      'Yes. Tell us your number when you order, and we’ll bring it over within a working day.',
      'Ja. Nennen Sie uns Ihre Nummer bei der Bestellung, und wir holen sie innerhalb eines Werktags herüber.',
    ]);
  // A plain string that does not pass through say, so the answer is English whatever language the
  // page has. The button and menu names quoted in it are part of the text and have to follow the
  // app's own labels.
  if (country === 'GB')
    return 'Yes. Your SIM comes with a new number. Then choose “Bring my old number” under “More”, and yours takes its place within a working day.';
  // Reached by each country other than the two above, so a new country gets this answer without a
  // change here. A Dutch page for NL, for example, fails both tests and takes the third text. The
  // answer sends people to the team; a country with another way to move a number needs its own
  // branch before this return, as nothing after it runs.
  return say([
    'Yes. Your SIM comes with a new number. Then tell our team, and yours takes its place within a working day.',
    'Ja. Ihre SIM kommt mit einer neuen Nummer. Sagen Sie dann unserem Team Bescheid, und Ihre alte ersetzt sie innerhalb eines Werktags.',
    'Ja. Je simkaart komt met een nieuw nummer. Meld je daarna bij ons team, dan komt je eigen nummer er binnen een werkdag voor in de plaats.',
    'Oui. Votre carte SIM arrive avec un nouveau numéro. Contactez ensuite notre équipe : le vôtre le remplace en un jour ouvré.',
    'Ja. Dit SIM-kort kommer med et nyt nummer. Kontakt så vores team, og dit eget tager dets plads inden for en hverdag.',
  ]);
};

/** What people ask before they choose a plan. */
export const planQuestions = ({ country, say }: PageContext) =>
  questions(say(['Good questions', 'Häufige Fragen', 'Goede vragen', 'Bonnes questions', 'Gode spørgsmål']), [
    [
      say([
        'Can I keep my number?',
        'Kann ich meine Nummer behalten?',
        'Kan ik mijn nummer houden?',
        'Puis-je garder mon numéro ?',
        'Kan jeg beholde mit nummer?',
      ]),
      broughtNumber({ country, say }),
    ],
    [
      say([
        'What happens when my data is used up?',
        'Was passiert, wenn meine Daten verbraucht sind?',
        'Wat gebeurt er als mijn data op is?',
        'Que se passe-t-il quand mes données sont épuisées ?',
        'Hvad sker der, når mine data er brugt?',
      ]),
      say([
        'Data stops, unless you have credit. Add more data in the app, or renew your plan early.',
        'Das Surfen stoppt, außer Sie haben Guthaben. Buchen Sie in der App Daten nach, oder verlängern Sie früher.',
        'Data stopt, tenzij je beltegoed hebt. Koop in de app data bij, of verleng je bundel eerder.',
        'Internet s’arrête, sauf si vous avez du crédit. Ajoutez des données dans l’application ou renouvelez votre forfait plus tôt.',
        'Data stopper, medmindre du har taletid. Køb mere i appen, eller forny før tid.',
      ]),
    ],
    [
      say([
        'Does my phone work with an eSIM?',
        'Funktioniert mein Handy mit eSIM?',
        'Werkt mijn telefoon met een eSIM?',
        'Mon téléphone est-il compatible eSIM ?',
        'Kan min telefon bruge eSIM?',
      ]),
      say([
        'Most phones since 2019 do. Dial *#06#: if you see an EID, yours does, too.',
        'Die meisten seit 2019 schon. Wählen Sie *#06#: Wenn eine EID erscheint, geht es auch mit Ihrem.',
        'De meeste sinds 2019 wel. Toets *#06#: zie je een EID, dan werkt het ook bij jou.',
        'La plupart depuis 2019. Composez *#06# : si un EID s’affiche, le vôtre l’est aussi.',
        'De fleste siden 2019 kan. Tast *#06#: Ser du et EID, kan din også.',
      ]),
    ],
  ]);
