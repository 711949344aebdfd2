/*
 * Builds the content nodes that shop pages are put together from: lists of offers, tabs, questions
 * and the choice of top-up amounts. Texts go through the page's say, which takes them keyed by
 * language or as a list in the order English, German, Dutch, French, Danish. In offerList the card
 * texts come first, the caller's fields may replace them, and the offers come last, so fields
 * cannot replace those. tabs numbers its panels from 1, so two titles become item_1 and item_2.
 * The {0} in basket texts is not filled in here, so each translation has to keep it.
 */
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component, container } from '@sandbox/core/pages';
import { offersOf } from './offerDetail';

/**
 * Taken from the second parameter of offersOf, so offerList accepts just what offersOf can resolve
 * and follows when that type changes. It depends on the position: putting another parameter before
 * it would change this type without an error on this line.
 */
type Choice = Parameters<typeof offersOf>[1];

/** Words on the cards of offers. */
export const cardTexts = ({ say }: Pick<PageContext, 'say'>) => ({
  buttonLabel: say({ en: 'Buy', de: 'Kaufen', nl: 'Kopen', fr: 'Acheter', da: 'Køb' }),
  showLabel: say({ en: 'Details', de: 'Details', nl: 'Details', fr: 'Détails', da: 'Detaljer' }),
  hideLabel: say({ en: 'Less', de: 'Weniger', nl: 'Minder', fr: 'Moins', da: 'Færre' }),
  productInformationButtonLabel: say({
    en: 'Product information',
    de: 'Produktinformationsblatt',
    nl: 'Productinformatie',
    fr: 'Fiche d’information',
    da: 'Produktinformation',
  }),
  promotionBgColor: '#bcf034',
  addedtoCartLabel: say([
    'In your basket, for {0}',
    'Im Warenkorb, für {0}',
    'In je winkelmand, voor {0}',
    'Dans votre panier, pour {0}',
    'I din kurv, for {0}',
  ]),
  viewCartLabel: say(['Open basket', 'Zum Warenkorb', 'Naar winkelmand', 'Voir le panier', 'Åbn kurven']),
});

/** A list of offers with a heading over it. */
export const offerList = (about: PageContext, choice: Choice, fields: ContentNode = {}) =>
  component('detailedviewplans', { ...cardTexts(about), ...fields, offers: offersOf(about, choice) });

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
    heading: say({
      en: 'Top up your credit',
      de: 'Guthaben aufladen',
      nl: 'Beltegoed opwaarderen',
      fr: 'Recharger votre crédit',
      da: 'Tank taletid op',
    }),
    subheading: say({
      en: 'For calls, texts and data outside your plan.',
      de: 'Für Anrufe, SMS und Daten außerhalb Ihres Tarifs.',
      nl: 'Voor bellen, sms’en en data buiten je bundel.',
      fr: 'Pour les appels, SMS et données hors forfait.',
      da: 'Til opkald, sms og data uden for din pakke.',
    }),
    rightTitle: say({
      en: 'How much would you like?',
      de: 'Wie viel möchten Sie aufladen?',
      nl: 'Hoeveel wil je opwaarderen?',
      fr: 'Combien souhaitez-vous ajouter ?',
      da: 'Hvor meget vil du tanke op?',
    }),
    rightSubTitle: say({
      en: 'It never expires while you use your number.',
      de: 'Es verfällt nicht, solange Sie Ihre Nummer nutzen.',
      nl: 'Het vervalt niet zolang je je nummer gebruikt.',
      fr: 'Il n’expire pas tant que vous utilisez votre numéro.',
      da: 'Det udløber ikke, så længe du bruger dit nummer.',
    }),
    buyTopUpLabel: say({ en: 'Top up', de: 'Aufladen', nl: 'Opwaarderen', fr: 'Recharger', da: 'Tank op' }),
    popUpCartMessage: say({
      en: '{0} is in your basket',
      de: '{0} liegen im Warenkorb',
      nl: '{0} zit in je winkelmand',
      fr: '{0} dans votre panier',
      da: '{0} ligger i din kurv',
    }),
    popUpCtaLabel: say({
      en: 'Go to basket',
      de: 'Zum Warenkorb',
      nl: 'Naar winkelmand',
      fr: 'Voir le panier',
      da: 'Gå til kurven',
    }),
  });

/**
 * These texts stay keyed by language, unlike the functions around them, which resolve theirs at
 * once: a constant has no page and so no say to call. Whoever uses one picks the language, for
 * example fr of chooseTitle for “Choisissez votre forfait”. as const keeps the exact strings and
 * makes the object read-only for the type checker, but does not freeze it at run time. No type for
 * translations is named here, so a language left out would not be reported on this line.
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
    en: 'No contract. Change or stop every month.',
    de: 'Ohne Vertrag. Jeden Monat änderbar und kündbar.',
    nl: 'Zonder contract. Wijzig of stop elke maand.',
    fr: 'Sans engagement. Changez ou arrêtez chaque mois.',
    da: 'Uden binding. Skift eller stop hver måned.',
  },
} as const;

/** What people ask before they choose a plan. */
export const planQuestions = ({ say }: PageContext) =>
  questions(
    say({
      en: 'Good questions',
      de: 'Gute Fragen',
      nl: 'Goede vragen',
      fr: 'Bonnes questions',
      da: 'Gode spørgsmål',
    }),
    [
      [
        say({
          en: 'Can I keep my number?',
          de: 'Kann ich meine Nummer behalten?',
          nl: 'Kan ik mijn nummer houden?',
          fr: 'Puis-je garder mon numéro ?',
          da: 'Kan jeg beholde mit nummer?',
        }),
        say({
          en: 'Yes. Tell us your number when you order, and we’ll bring it over within a working day.',
          de: 'Ja. Nennen Sie uns Ihre Nummer bei der Bestellung, und wir holen sie innerhalb eines Werktags herüber.',
          nl: 'Ja. Geef je nummer door bij je bestelling, dan zetten we het binnen een werkdag over.',
          fr: 'Oui. Indiquez votre numéro à la commande : nous le transférons en un jour ouvré.',
          da: 'Ja. Oplys dit nummer, når du bestiller, så flytter vi det på en hverdag.',
        }),
      ],
      [
        say({
          en: 'What happens when my data is used up?',
          de: 'Was passiert, wenn meine Daten verbraucht sind?',
          nl: 'Wat gebeurt er als mijn data op is?',
          fr: 'Que se passe-t-il quand mes données sont épuisées ?',
          da: 'Hvad sker der, når min data er brugt?',
        }),
        say({
          en: 'Data stops, so you never pay more than you planned. Add more data in the app, or renew your plan early.',
          de: 'Dann ist Pause, und Sie zahlen nie mehr als geplant. Buchen Sie in der App Daten nach, oder verlängern Sie früher.',
          nl: 'Dan stopt je data, zodat je nooit meer betaalt dan gepland. Koop in de app data bij, of verleng eerder.',
          fr: 'La connexion s’arrête : vous ne payez jamais plus que prévu. Ajoutez des données dans l’application ou renouvelez plus tôt.',
          da: 'Så stopper data, og du betaler aldrig mere end planlagt. Køb mere i appen, eller forny før tid.',
        }),
      ],
      [
        say({
          en: 'Does my phone work with an eSIM?',
          de: 'Funktioniert mein Handy mit eSIM?',
          nl: 'Werkt mijn telefoon met een eSIM?',
          fr: 'Mon téléphone est-il compatible eSIM ?',
          da: 'Kan min telefon bruge eSIM?',
        }),
        say({
          en: 'Most phones since 2019 do. Dial *#06#: if you see an EID, yours does, too.',
          de: 'Die meisten seit 2019 schon. Wählen Sie *#06#: Wenn eine EID erscheint, geht es auch mit Ihrem.',
          nl: 'De meeste sinds 2019 wel. Toets *#06#: zie je een EID, dan werkt het ook bij jou.',
          fr: 'La plupart depuis 2019. Composez *#06# : si un EID s’affiche, le vôtre l’est aussi.',
          da: 'De fleste siden 2019 kan. Tast *#06#: Ser du et EID, kan din også.',
        }),
      ],
    ],
  );
