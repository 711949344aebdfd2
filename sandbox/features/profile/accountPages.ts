/*
 * Builds the pages around the account: closing it, its messages, the contract, inviting friends
 * and the choice of language. Each builder takes the page context, turns lists of five wordings
 * into text with `say` or `sayAll`, and returns a `page` with a title and its components. The
 * wordings carry no language key: their order is English, German, Dutch, French, Danish, and a
 * swapped pair would show the wrong language. `accountPages` then ties the builders to their
 * paths, together with the profile page and the cancel forms. Nothing here reads or changes
 * customer data.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { dateFormatOf } from '../configuration/rules';
import { cancelForms } from '../contracts/cancelForms';
import { referTexts } from '../dashboard/page/refer';
import { icon } from '../pictures/pictures';
import { link, linkValue, sitemap } from '../site/sitemap';
import { words } from '../site/words';
import { article } from '../support/help/article';
import { profile } from './profilePage';

/**
 * Gives the texts for closing an account, with one flow for a customer who still has a plan or
 * credit and one for a customer who has neither. The first has a single step, which leads to the
 * team. The second asks for confirmation in `step1` and leads to the team in `step2`. Which flow
 * applies isn't decided here; both are always handed over.
 */
const deleteAccount = (about: PageContext) => {
  const { say, sayAll } = about;
  // Serves as the page title and again as the label of the confirming button, so a new wording
  // changes both.
  const title = say([
    'Delete your account',
    'Konto löschen',
    'Account verwijderen',
    'Supprimer votre compte',
    'Slet din konto',
  ]);
  // Stays a list of wordings instead of going through `say` at once, because it's used in two
  // ways: `say(keep)` makes the label of the outer button, and the three `sayAll` calls for the
  // steps need all five wordings. A finished text wouldn't fit there. `as const` keeps it a tuple
  // of exactly five instead of a plain array of strings.
  const keep = [
    'Keep my account',
    'Konto behalten',
    'Account houden',
    'Garder mon compte',
    'Behold kontoen',
  ] as const;
  // Icons and wordings are joined by a spread, as `sayAll` takes nothing but lists of wordings: an
  // icon put inside it would be treated as text to translate. The paragraph tags of
  // `additionalInfoText` stand outside `say`, so they're written once and not in each language.
  // The 30 days named there come back in `step2` of the inactive flow, and the two have to agree.
  return page(title, [
    component('app/appaccountdeletion', {
      heading: say(['Before you go', 'Bevor Sie gehen', 'Voor je gaat', 'Avant de partir', 'Før du går']),
      additionalInfoTextList: [
        {
          icon: icon('sim'),
          ...sayAll({
            title: [
              'Your numbers stop',
              'Ihre Nummern werden abgeschaltet',
              'Je nummers worden afgesloten',
              'Vos numéros seront désactivés',
              'Dine numre lukkes',
            ],
            description: [
              'Move them to another network first if you’d like to keep them.',
              'Nehmen Sie sie vorher mit, wenn Sie sie behalten möchten.',
              'Neem ze eerst mee naar een andere aanbieder als je ze wilt houden.',
              'Transférez-les d’abord chez un autre opérateur si vous voulez les garder.',
              'Tag dem med først, hvis du vil beholde dem.',
            ],
          }),
        },
        {
          icon: icon('wallet'),
          ...sayAll({
            title: [
              'Credit is paid back',
              'Guthaben zahlen wir aus',
              'Tegoed krijg je terug',
              'Le crédit est remboursé',
              'Saldoen får du igen',
            ],
            description: [
              'Our team will ask you for your bank details.',
              'Unser Team fragt Sie nach Ihrer Bankverbindung.',
              'Ons team vraagt je om je rekeningnummer.',
              'Notre équipe vous demandera vos coordonnées bancaires.',
              'Vores team beder om dine kontooplysninger.',
            ],
          }),
        },
      ],
      additionalInfoText: `<p>${say([
        'We delete your data within 30 days. By law we have to keep bills for longer.',
        'Wir löschen Ihre Daten innerhalb von 30 Tagen. Rechnungen müssen wir gesetzlich länger aufbewahren.',
        'We wissen je gegevens binnen 30 dagen. Facturen moeten we wettelijk langer bewaren.',
        'Nous effaçons vos données sous 30 jours. La loi nous oblige à garder les factures plus longtemps.',
        'Vi sletter dine data inden for 30 dage. Fakturaer skal vi efter loven gemme længere.',
      ])}</p>`,
      cancelButtonLabel: say(keep),
      confirmButtonLabel: title,
      activeSubscriptionFlow: {
        step1: sayAll({
          title: [
            'There’s still a plan or credit',
            'Es gibt noch einen Tarif oder Guthaben',
            'Er is nog een bundel of tegoed',
            'Il reste un forfait ou du crédit',
            'Der er stadig en pakke eller saldo',
          ],
          description: [
            'Our team closes the account with you, so that nothing is lost.',
            'Unser Team schließt das Konto mit Ihnen, damit nichts verloren geht.',
            'Ons team sluit het account samen met jou, zodat er niets verloren gaat.',
            'Notre équipe ferme le compte avec vous, pour que rien ne soit perdu.',
            'Vores team lukker kontoen sammen med dig, så intet går tabt.',
          ],
          confirmButtonLabel: words.contactUs,
          cancelButtonLabel: keep,
        }),
      },
      inactiveSubscriptionFlow: {
        step1: sayAll({
          title: [
            'Are you sure?',
            'Sind Sie sicher?',
            'Weet je het zeker?',
            'Vous êtes sûr ?',
            'Er du sikker?',
          ],
          description: [
            'This can’t be undone.',
            'Das lässt sich nicht rückgängig machen.',
            'Dit kan niet ongedaan worden gemaakt.',
            'C’est définitif.',
            'Det kan ikke fortrydes.',
          ],
          confirmButtonLabel: ['Delete', 'Löschen', 'Verwijderen', 'Supprimer', 'Slet'],
          cancelButtonLabel: keep,
        }),
        step2: sayAll({
          title: [
            'We’re sorry to see you go',
            'Schade, dass Sie gehen',
            'Jammer dat je gaat',
            'Dommage que vous partiez',
            'Ærgerligt, at du stopper',
          ],
          description: [
            'Tell our team, and your account is gone within 30 days.',
            'Sagen Sie unserem Team Bescheid, und Ihr Konto wird innerhalb von 30 Tagen gelöscht.',
            'Laat het ons team weten, en je account is binnen 30 dagen weg.',
            'Prévenez notre équipe : votre compte disparaît sous 30 jours.',
            'Sig det til vores team, så er kontoen væk inden for 30 dage.',
          ],
          confirmButtonLabel: words.contactUs,
          cancelButtonLabel: keep,
        }),
      },
      contactSupportLink: link(about, 'contact'),
    }),
  ]);
};

/**
 * Gives the labels of the message centre; the messages themselves aren't part of the page. The
 * three `filterOptions` are a bare list, number, read, unread, so their position is all that tells
 * them apart, and reordering them changes what each place means. That's also why each goes through
 * `say` alone: `sayAll` works on named fields. The two character limits are passed on as numbers,
 * and no text is shortened here.
 */
const inbox = ({ say, sayAll }: PageContext) => {
  const heading = say(['Messages', 'Nachrichten', 'Berichten', 'Messages', 'Beskeder']);
  return page(heading, [
    component('notificationcenter', {
      heading,
      ...sayAll({
        description: ['New', 'Neu', 'Nieuw', 'Nouveaux', 'Nye'],
        filterLabel: words.filter,
        clearFilterLabel: ['Show all', 'Alle anzeigen', 'Alles tonen', 'Tout afficher', 'Vis alle'],
        emptyNotificationLabel: [
          'Nothing new. Enjoy the quiet.',
          'Nichts Neues. Genießen Sie die Ruhe.',
          'Niets nieuws. Geniet van de rust.',
          'Rien de neuf. Profitez du calme.',
          'Intet nyt. Nyd roen.',
        ],
        filterByMobileTitle: [
          'Which number?',
          'Welche Nummer?',
          'Welk nummer?',
          'Quel numéro ?',
          'Hvilket nummer?',
        ],
        filterByMobileDescription: [
          'Show the messages for these numbers only.',
          'Nur die Nachrichten zu diesen Nummern anzeigen.',
          'Toon alleen de berichten voor deze nummers.',
          'Afficher seulement les messages de ces numéros.',
          'Vis kun beskeder til disse numre.',
        ],
        filterByMobileCtaLabel: words.show,
        notificationActionCtaLabel: ['Take me there', 'Jetzt ansehen', 'Bekijken', 'Voir', 'Vis mig det'],
        loadMoreCtaLabel: [
          'Older messages',
          'Ältere Nachrichten',
          'Oudere berichten',
          'Messages plus anciens',
          'Ældre beskeder',
        ],
      }),
      filterOptions: [
        say(words.number),
        say(['Read', 'Gelesen', 'Gelezen', 'Lus', 'Læst']),
        say(['Unread', 'Ungelesen', 'Ongelezen', 'Non lus', 'Ulæst']),
      ],
      maxCharacterAllowedForMessages: 165,
      maxCharacterAllowedForTitle: 37,
      variant: 'primary',
      showHideLoadMoreCta: true,
      enableStickyHeader: true,
    }),
  ]);
};

/**
 * Describes a contract in general terms: labels, the date format and the wordings for each state
 * it can be in, but no data of a particular customer. `current` and `renewed` name the two
 * contracts that can be shown. Under `currentContract`, `renewable`, `autoRenewable` and
 * `notRenewable` each have a label and a text, and just `renewable` has links, as it's the one
 * with an offer to go to.
 */
const contract = (about: PageContext) => {
  const { say, sayAll } = about;
  // Used for the page and for `contractInformationLabel`, so that both read the same.
  const title = say(['Your contract', 'Ihr Vertrag', 'Je abonnement', 'Votre contrat', 'Din aftale']);
  // The durations are months: 1, 12 and 24 go with the monthly, the one-year and the two-year
  // title. `{0}` and `{1}` leave here unfilled, and the number names the value, not its place in
  // the sentence. In the `renewable` text `{0}` is the months and `{1}` the percentage: with 12
  // and 20, English reads "save 20% for 12 months", while Dutch puts the 12 first. In
  // `notRenewable`, `{0}` is a date instead. The offer is linked twice, by `link` and by
  // `linkValue`, and both must name the same target.
  return page(title, [
    component('dashboard/contractInformation', {
      contractInformationLabel: title,
      title: sayAll({
        current: [
          'Current contract',
          'Aktueller Vertrag',
          'Huidig contract',
          'Contrat actuel',
          'Nuværende aftale',
        ],
        renewed: [
          'Renewed contract',
          'Verlängerter Vertrag',
          'Verlengd contract',
          'Contrat renouvelé',
          'Fornyet aftale',
        ],
      }),
      download: { icon: icon('document'), ...sayAll({ label: words.download, closeLabel: words.close }) },
      dateFormat: dateFormatOf(about),
      postpaidContracts: [
        {
          duration: 1,
          title: say([
            'Monthly contract',
            'Monatsvertrag',
            'Maandcontract',
            'Contrat mensuel',
            'Månedsaftale',
          ]),
        },
        {
          duration: 12,
          title: say([
            '1-year contract',
            '1-Jahres-Vertrag',
            'Jaarcontract',
            'Contrat d’un an',
            '1-årig aftale',
          ]),
        },
        {
          duration: 24,
          title: say([
            '2-year contract',
            '2-Jahres-Vertrag',
            'Tweejarig contract',
            'Contrat de deux ans',
            '2-årig aftale',
          ]),
        },
      ],
      currentContract: {
        startDate: { label: say(['First day', 'Beginn', 'Begindatum', 'Début', 'Start']) },
        endDate: {
          label: say(['Last day', 'Ende', 'Einddatum', 'Fin', 'Slut']),
          text: `<p>${say([
            'After that you can leave at a month’s notice. If you’ve already given notice, it ends that day.',
            'Danach können Sie monatlich kündigen. Haben Sie schon gekündigt, endet der Vertrag an diesem Tag.',
            'Daarna kun je maandelijks opzeggen. Heb je al opgezegd, dan stopt je contract op deze dag.',
            'Ensuite, vous pouvez résilier chaque mois. Si vous l’avez déjà fait, le contrat s’arrête ce jour-là.',
            'Derefter kan du opsige med en måneds varsel. Har du allerede opsagt, slutter aftalen den dag.',
          ])}</p>`,
        },
        renewable: {
          ...sayAll({
            label: [
              'See my offer',
              'Mein Angebot ansehen',
              'Bekijk mijn aanbod',
              'Voir mon offre',
              'Se mit tilbud',
            ],
            text: [
              '<p>Stay with us, and save <b>{1}%</b> for {0} months.</p>',
              '<p>Bleiben Sie bei uns, und sparen Sie {0} Monate lang <b>{1} %</b>.</p>',
              '<p>Blijf bij ons, en bespaar {0} maanden <b>{1}%</b>.</p>',
              '<p>Restez avec nous : <b>{1} %</b> de remise pendant {0} mois.</p>',
              '<p>Bliv hos os, og spar <b>{1} %</b> i {0} måneder.</p>',
            ],
          }),
          link: link(about, 'retention'),
          appNavigationLink: linkValue('retention'),
        },
        autoRenewable: {
          label: say([
            'Continues automatically',
            'Läuft von selbst weiter',
            'Loopt vanzelf door',
            'Se prolonge automatiquement',
            'Fortsætter automatisk',
          ]),
          text: `<p>${say([
            'You needn’t do anything. Leave any month you like.',
            'Sie müssen nichts tun. Gehen können Sie in jedem Monat.',
            'Je hoeft niets te doen. Opzeggen kan elke maand.',
            'Vous n’avez rien à faire. Vous pouvez résilier chaque mois.',
            'Du skal ikke gøre noget. Stop, når du vil.',
          ])}</p>`,
        },
        notRenewable: {
          label: say([
            'Not quite yet',
            'Noch etwas Geduld',
            'Nog even geduld',
            'Un peu de patience',
            'Lidt tålmodighed',
          ]),
          text: `<p>${say([
            'From {0} you can renew, and we’ll make you a new offer.',
            'Ab dem {0} können Sie verlängern, und wir machen Ihnen ein neues Angebot.',
            'Vanaf {0} kun je verlengen, en doen we je een nieuw aanbod.',
            'Dès le {0}, vous pourrez renouveler, et nous vous ferons une nouvelle offre.',
            'Fra {0} kan du forny, og du får et nyt tilbud.',
          ])}</p>`,
        },
      },
    }),
  ]);
};

/**
 * Has no wordings of its own beyond the title. The rest comes from `referTexts`, which belongs to
 * the dashboard, so a change there shows up here too.
 */
const referFriend = (about: PageContext) =>
  page(
    about.say([
      'Invite friends',
      'Freunde einladen',
      'Nodig vrienden uit',
      'Inviter des amis',
      'Inviter venner',
    ]),
    [component('raflinkgen', referTexts(about))],
  );

/**
 * The title is turned into text here, but the article gets its heading and body as untouched lists
 * of wordings, together with `about`. Running them through `say` first would hand `article` the
 * wrong shape. Its argument is a list of such pairs, so another section is simply one more pair.
 * Each language keeps its own quotation marks.
 */
const languages = (about: PageContext) =>
  page(about.say(['Language', 'Sprache', 'Taal', 'Langue', 'Sprog']), [
    article(about, [
      [
        ['Two languages', 'Zwei Sprachen', 'Twee talen', 'Deux langues', 'To sprog'],
        [
          'The app speaks English and the language of your country. You choose in the menu under “Language”.',
          'Die App spricht die Sprache Ihres Landes und Englisch. Sie wählen im Menü unter „Sprache“.',
          'De app spreekt de taal van je land en Engels. Kies in het menu bij ‘Taal’.',
          'L’application parle la langue de votre pays et l’anglais. Choisissez dans le menu, sous « Langue ».',
          'Appen taler dit lands sprog og engelsk. Vælg i menuen under »Sprog«.',
        ],
      ],
    ]),
  ]);

/**
 * The first element of a sitemap entry is the path a page is registered under, so moving a page is
 * done in the sitemap and not here. The message centre is the exception, with its path written
 * out. `cancelForms` is spread last: should one of its paths equal one above, its page would
 * silently replace the earlier one, so paths have to stay unique.
 */
export const accountPages: Feature = {
  pages: {
    [sitemap.language[0]]: languages,
    [sitemap.profile[0]]: profile,
    [sitemap.deleteAccount[0]]: deleteAccount,
    [sitemap.contract[0]]: contract,
    [sitemap.referFriend[0]]: referFriend,
    'roveriri/notification-center': inbox,
    ...cancelForms,
  },
};
