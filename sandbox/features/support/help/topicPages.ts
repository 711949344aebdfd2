/*
 * Builds two help pages, one on SIM cards and eSIMs and one on bills and payments, and offers them
 * under fixed paths. Each page function takes the visitor's context, picks the title's language
 * with about.say and hands article a list of pairs, the question first and its answer second. The
 * same record of pages serves twice, as the Feature and, exported by itself, for the search, so
 * both work with the same functions.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { article } from './article';

/**
 * Five texts in the order English, German, Dutch, French, Danish. The place stands for the
 * language, so swapping two would show the wrong one. It's exported so that others can name the
 * page just as it names itself.
 */
export const simsTitle: Texts = [
  'SIM cards and eSIMs',
  'SIM-Karte und eSIM',
  'Simkaart en eSIM',
  'Carte SIM et eSIM',
  'SIM-kort og eSIM',
];

/**
 * Nothing here finds out which phone the visitor has, so the second answer tells them where in its
 * settings to look.
 */
const sims = (about: PageContext) =>
  page(about.say(simsTitle), [
    article(about, [
      [
        [
          'What’s the difference?',
          'Was ist der Unterschied?',
          'Wat is het verschil?',
          'Quelle est la différence ?',
          'Hvad er forskellen?',
        ],
        [
          'A SIM card comes by post and goes into your phone. An eSIM is built in already: you only have to activate it.',
          'Die SIM-Karte kommt per Post und wird ins Handy eingelegt. Die eSIM ist schon eingebaut: Sie müssen sie nur noch aktivieren.',
          'Een simkaart krijg je per post en stop je in je telefoon. Een eSIM zit er al in: die hoef je alleen nog te activeren.',
          'La carte SIM arrive par courrier et s’insère dans le téléphone. L’eSIM y est déjà intégrée : il suffit de l’activer.',
          'Et SIM-kort kommer med posten og skal sættes i telefonen. Et eSIM er allerede bygget ind og skal bare aktiveres.',
        ],
      ],
      [
        [
          'Does my phone take an eSIM?',
          'Kann mein Handy eSIM?',
          'Werkt een eSIM in mijn telefoon?',
          'Mon téléphone est-il compatible eSIM ?',
          'Kan min telefon bruge eSIM?',
        ],
        [
          'Most newer phones do. Yours does if you can add an eSIM in its mobile network settings.',
          'Die meisten neueren Handys schon. Ihres auch, wenn Sie in den Mobilfunk-Einstellungen eine eSIM hinzufügen können.',
          'In de meeste nieuwere telefoons wel. Kijk bij de instellingen van je mobiele netwerk of je een eSIM kunt toevoegen.',
          'La plupart des modèles récents le sont. Vérifiez dans les réglages du réseau mobile si vous pouvez ajouter une eSIM.',
          'Det kan de fleste nyere telefoner. Se i indstillingerne for mobilnetværk, om du kan tilføje et eSIM.',
        ],
      ],
    ]),
  ]);

/**
 * The page doesn't look at the customer, so each answer has to name its condition: bills are in
 * the app for those with a contract, and the others pay when they buy or top up. The app's section
 * is quoted in each language, “Bills” or „Rechnungen“, and these names have to follow the app's.
 */
const bills = (about: PageContext) =>
  page(
    about.say([
      'Bills and payments',
      'Rechnungen und Zahlungen',
      'Facturen en betalingen',
      'Factures et paiements',
      'Regninger og betalinger',
    ]),
    [
      article(about, [
        [
          [
            'Where are my bills?',
            'Wo finde ich meine Rechnungen?',
            'Waar vind ik mijn facturen?',
            'Où trouver mes factures ?',
            'Hvor finder jeg mine regninger?',
          ],
          [
            'If you have a contract, they’re in the app under “Bills”.',
            'Wenn Sie einen Vertrag haben, stehen sie in der App unter „Rechnungen“.',
            'Heb je een abonnement? Dan staan ze in de app onder ‘Facturen’.',
            'Si vous avez un contrat, elles sont dans l’application, sous « Factures ».',
            'Har du et abonnement, ligger de i appen under »Regninger«.',
          ],
        ],
        [
          ['How do I pay?', 'Wie bezahle ich?', 'Hoe betaal ik?', 'Comment payer ?', 'Hvordan betaler jeg?'],
          [
            'With a contract, we take the amount from your account every month. Otherwise you pay when you buy a plan or top up.',
            'Beim Vertrag buchen wir den Betrag jeden Monat von Ihrem Konto ab. Sonst bezahlen Sie, wenn Sie einen Tarif kaufen oder Guthaben aufladen.',
            'Bij een abonnement schrijven we het bedrag elke maand van je rekening af. Anders betaal je als je een bundel koopt of opwaardeert.',
            'Avec un contrat, le montant est prélevé chaque mois sur votre compte. Sinon, vous payez en achetant un forfait ou en rechargeant.',
            'Med et abonnement trækker vi beløbet fra din konto hver måned. Ellers betaler du, når du køber en pakke eller tanker op.',
          ],
        ],
      ]),
    ],
  );

/** For the search of the site, which can't open the app's own pages about them. */
export const topicPages = {
  'help/sims': sims,
  'help/bills': bills,
} satisfies Feature['pages'];

/**
 * Takes the record as it is, so a page added to topicPages reaches the site and the search
 * together.
 */
export const topics: Feature = { pages: topicPages };
