/*
 * Holds the messages that inboxes start with, as templates without a customer, a date or an id.
 * `inboxOf` leaves out those whose country or second-number condition the customer doesn't meet,
 * and `writeTo` makes inbox messages of the rest: ages become dates counted from today, one
 * language is picked from the texts, and `opens` with `path` becomes the action. The order of the
 * array matters twice. The inbox shows it without sorting, so the ages must rise from top to
 * bottom; and a message's id is 9000 minus its position, so the first has 9000 and the second
 * 8999.
 */
import type { Country } from './customers';
import type { Texts } from './texts';

/**
 * Ids count positions in the whole list, not in what one customer sees: with a single number the
 * inbox goes from 9000 to 8998, because the message in between is for a second number. `writeTo`
 * finds the position by object identity, so it must be given the very object of the array; a copy
 * would get 9001, the id of the first message that `sendTo` adds. If both `countries` and
 * `isForSecondNumber` are given, both must be met. Without `opens` the action is null and `path`
 * has no effect; `opens` without `path` gives an action whose link is null.
 */
export interface WrittenMessage {
  /**
   * The texts stand in the order English, German, Dutch, French, Danish. That differs from the
   * tuples in `errorTexts.ts`, which have no English and begin with German, so texts can't be
   * carried over place by place. `inEnglish` fills only the first two places, both with the same
   * text; a message made with it therefore needs `countries: ['GB']`, or customers elsewhere would
   * be given a text that was never translated.
   */
  title: Texts;
  /**
   * Read in the same language as the title, so both need the same order of texts. The text goes
   * out as it is written: "{sandbox}" is replaced in `path` alone, and there only where it first
   * occurs. As the age is counted back from today, a calendar date written into the text would not
   * move along with the message.
   */
  message: Texts;
  /** How long ago it was sent, in days. */
  age: number;
  /** Link value of the page that it leads to. */
  opens?: string;
  /** Content path of that page, without language; "{sandbox}" stands for the address of a site outside. */
  path?: string;
  /**
   * Only the state at the start: left out, the message begins as read, and a mark set through
   * `markMessage` overrides it in either direction. Being unread isn't enough for the count of
   * `unreadMessages`, which also wants an expiry date in the future. The message of age 5 that
   * lasts 3 days ran out two days ago, so it is shown as unread but not counted. Before any marks
   * or sent messages, a customer with two numbers thus has 3 unread messages, and one with a
   * single number has 2.
   */
  isUnread?: boolean;
  /** Days after the sending on which it is over. */
  lasts?: number;
  /** Goes to those with a second number, about that one. */
  isForSecondNumber?: boolean;
  /** Everywhere unless given. */
  countries?: Country[];
}

/** For messages that only Britain gets. */
const inEnglish = (text: string): Texts => [text, text];

/** What every customer was written lately, newest first. */
export const writtenMessages: WrittenMessage[] = [
  {
    age: 1,
    isUnread: true,
    opens: 'dashboard',
    title: [
      'Your app got faster',
      'Ihre App ist schneller',
      'Je app is sneller',
      'Votre application est plus rapide',
      'Din app er blevet hurtigere',
    ],
    message: [
      'See at a glance how much data is left, and top up in two taps.',
      'Sehen Sie auf einen Blick, wie viele Daten noch da sind, und laden Sie mit zwei Fingertipps auf.',
      'Zie in één oogopslag hoeveel data je nog hebt en waardeer op in twee tikken.',
      'Voyez d’un coup d’œil les données restantes et rechargez en deux gestes.',
      'Se med det samme, hvor meget data du har tilbage, og tank op med to tryk.',
    ],
  },
  {
    age: 3,
    isUnread: true,
    isForSecondNumber: true,
    opens: 'manage_sim',
    title: [
      'Which SIM is which?',
      'Welche SIM ist welche?',
      'Welke sim is welke?',
      'Quelle SIM, quel numéro ?',
      'Hvilket SIM er hvilket?',
    ],
    message: [
      'Give this number a name, and you’ll always top up the right one.',
      'Geben Sie dieser Nummer einen Namen. So laden Sie immer die richtige auf.',
      'Geef dit nummer een naam, dan waardeer je altijd het juiste op.',
      'Donnez un nom à ce numéro : vous rechargerez toujours le bon.',
      'Giv nummeret et navn, så tanker du altid det rigtige op.',
    ],
  },
  {
    age: 5,
    lasts: 3,
    isUnread: true,
    opens: 'dashboard',
    title: [
      'Double data this weekend',
      'Doppelte Daten am Wochenende',
      'Dit weekend dubbele data',
      'Données doublées ce week-end',
      'Dobbelt data i weekenden',
    ],
    message: [
      'Until Sunday every gigabyte counts twice.',
      'Bis Sonntag zählt jedes Gigabyte doppelt.',
      'Tot en met zondag telt elke gigabyte dubbel.',
      'Jusqu’à dimanche, chaque gigaoctet compte double.',
      'Til og med søndag tæller hver gigabyte dobbelt.',
    ],
  },
  {
    age: 6,
    isUnread: true,
    opens: 'roaming_add_ons',
    title: [
      'Travelling soon?',
      'Bald auf Reisen?',
      'Binnenkort op reis?',
      'Vous partez bientôt ?',
      'Skal du snart ud at rejse?',
    ],
    message: [
      'Your data works across the EU. Look up what it costs elsewhere before you go.',
      'Ihr Datenvolumen gilt in der ganzen EU. Sehen Sie vor der Reise nach, was es anderswo kostet.',
      'Je data werkt in de hele EU. Kijk vóór vertrek wat het elders kost.',
      'Vos données fonctionnent dans toute l’UE. Consultez les tarifs ailleurs avant de partir.',
      'Dine data virker i hele EU. Tjek prisen andre steder, før du tager afsted.',
    ],
  },
  {
    age: 9,
    opens: 'products',
    path: '/prepaid.html',
    title: [
      'More data, same price',
      'Mehr Daten, gleicher Preis',
      'Meer data, zelfde prijs',
      'Plus de données, même prix',
      'Mere data, samme pris',
    ],
    message: [
      'We’ve added gigabytes to our plans. Have a look: yours may be among them.',
      'Unsere Tarife haben mehr Gigabyte bekommen. Schauen Sie nach, ob Ihrer dabei ist.',
      'Onze bundels hebben meer gigabytes gekregen. Kijk of die van jou erbij zit.',
      'Nos forfaits ont gagné des gigaoctets. Regardez si le vôtre en fait partie.',
      'Vores pakker har fået flere gigabyte. Se, om din er med.',
    ],
  },
  {
    age: 14,
    opens: 'payment_history',
    title: [
      'Every payment in one place',
      'Alle Zahlungen an einem Ort',
      'Al je betalingen bij elkaar',
      'Tous vos paiements réunis',
      'Alle betalinger samlet ét sted',
    ],
    message: [
      'Look up what you ordered and when, and save the receipt.',
      'Sehen Sie nach, was Sie wann bestellt haben, und speichern Sie den Beleg.',
      'Zoek op wat je wanneer hebt besteld, en bewaar de bon.',
      'Retrouvez vos commandes et leurs dates, et enregistrez le reçu.',
      'Se, hvad du har bestilt og hvornår, og gem kvitteringen.',
    ],
  },
  {
    age: 18,
    opens: 'saved_payments',
    title: [
      'Pay the way you like',
      'Zahlen, wie Sie möchten',
      'Betaal zoals jij wilt',
      'Payez comme vous voulez',
      'Betal, som du vil',
    ],
    message: [
      'Save a card or PayPal once, and the next top-up takes a single tap.',
      'Speichern Sie einmal eine Karte oder PayPal. Dann genügt beim nächsten Aufladen ein Fingertipp.',
      'Bewaar één keer een kaart of PayPal, dan is opwaarderen voortaan één tik.',
      'Enregistrez une carte ou PayPal : la prochaine recharge ne demandera qu’un geste.',
      'Gem et kort eller PayPal én gang, så klarer du næste optankning med ét tryk.',
    ],
  },
  {
    age: 21,
    countries: ['GB', 'DE', 'FR'],
    opens: 'refer_and_earn',
    title: [
      'Bring a friend',
      'Freunde mitbringen',
      'Breng een vriend mee',
      'Invitez un ami',
      'Inviter en ven',
    ],
    message: [
      'You both save when a friend joins Tuvora.',
      'Sie sparen beide, wenn jemand durch Sie zu Tuvora kommt.',
      'Jullie besparen allebei als een vriend naar Tuvora komt.',
      'Vous économisez tous les deux quand un ami rejoint Tuvora.',
      'I sparer begge, når en ven kommer til Tuvora.',
    ],
  },
  {
    age: 23,
    countries: ['GB'],
    opens: 'rewards_page',
    path: '{sandbox}/services/rewards/offers/coffee',
    title: inEnglish('Friday’s coffee is on us'),
    message: inEnglish('Show this reward at the till before noon. It’s yours every week.'),
  },
  {
    age: 26,
    opens: 'help',
    title: [
      'A question at midnight?',
      'Eine Frage um Mitternacht?',
      'Een vraag om middernacht?',
      'Une question à minuit ?',
      'Et spørgsmål ved midnat?',
    ],
    message: [
      'Our help pages are always awake. Most answers take less than a minute to read.',
      'Unsere Hilfe schläft nie. Die meisten Antworten sind in einer Minute gelesen.',
      'Onze hulppagina’s slapen nooit. De meeste antwoorden lees je binnen een minuut.',
      'Notre aide ne dort jamais. La plupart des réponses se lisent en moins d’une minute.',
      'Vores hjælpesider sover aldrig. De fleste svar er læst på under et minut.',
    ],
  },
  {
    age: 33,
    isForSecondNumber: true,
    opens: 'usage',
    title: [
      'Who uses the most data?',
      'Wer verbraucht die meisten Daten?',
      'Wie verbruikt de meeste data?',
      'Qui consomme le plus ?',
      'Hvem bruger mest data?',
    ],
    message: [
      'See month by month what this number has used.',
      'Sehen Sie Monat für Monat, was diese Nummer verbraucht hat.',
      'Bekijk per maand wat dit nummer heeft verbruikt.',
      'Voyez mois par mois ce que ce numéro a consommé.',
      'Se måned for måned, hvad nummeret har brugt.',
    ],
  },
  {
    age: 36,
    countries: ['GB'],
    opens: 'community',
    path: '{sandbox}/services/community/esim',
    title: inEnglish('New phone, same eSIM?'),
    message: inEnglish('Maya moved hers in two minutes. Read in the community how she did it.'),
  },
  {
    age: 40,
    opens: 'profile',
    title: ['Moved house?', 'Umgezogen?', 'Verhuisd?', 'Vous avez déménagé ?', 'Er du flyttet?'],
    message: [
      'Tell us your new address, so that your next SIM finds you.',
      'Sagen Sie uns Ihre neue Adresse, damit die nächste SIM Sie findet.',
      'Geef je nieuwe adres door, dan komt je volgende sim goed aan.',
      'Indiquez-nous votre nouvelle adresse : votre prochaine SIM vous trouvera.',
      'Fortæl os din nye adresse, så finder dit næste SIM-kort frem.',
    ],
  },
  {
    age: 52,
    title: [
      'Good to have you',
      'Schön, dass Sie da sind',
      'Fijn dat je er bent',
      'Ravis de vous compter parmi nous',
      'Godt at have dig med',
    ],
    message: [
      'Here you’ll find what we write to you: offers, tips and news about your numbers.',
      'Hier finden Sie, was wir Ihnen schreiben: Angebote, Tipps und Neues zu Ihren Nummern.',
      'Hier vind je wat we je sturen: aanbiedingen, tips en nieuws over je nummers.',
      'Retrouvez ici nos messages : offres, conseils et nouvelles de vos numéros.',
      'Her finder du det, vi skriver til dig: tilbud, tips og nyt om dine numre.',
    ],
  },
];
