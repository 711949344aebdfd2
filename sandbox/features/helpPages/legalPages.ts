/*
 * Builds the terms and privacy pages in five languages, and a two-page route for ending a contract
 * in English and German. Each builder takes the page context, lets it choose the wording for the
 * reader, and returns a page made of components, so nothing is translated until a builder runs.
 * The map at the end ties the builders to their paths. Lists of translations are positional:
 * English, German, Dutch, French, Danish, with the cancellation texts stopping after the first
 * two. A text put in the wrong place would show up under another language.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { outcomeCard, steps } from '../journey';
import { sitemap } from '../sitemap';
import { article } from './article';

/**
 * Each section handed to article is a pair: the translations of its heading, then those of its
 * paragraph. The section numbers are typed into the headings, so inserting or moving a section
 * means renumbering it in five languages by hand. The 14 days in section 3 are repeated in the
 * withdrawal option of the cancellation page, and both texts have to change together.
 */
const terms = (about: PageContext) =>
  page(about.say(['Terms', 'AGB', 'Voorwaarden', 'Conditions générales', 'Vilkår']), [
    article(about, [
      [
        [
          '1. What you get',
          '1. Was Sie bekommen',
          '1. Wat je krijgt',
          '1. Ce que vous recevez',
          '1. Det får du',
        ],
        [
          'A SIM, a number, and the calls, texts and data of the plan you choose.',
          'Eine SIM, eine Nummer und die Anrufe, SMS und Daten des Tarifs, den Sie wählen.',
          'Een simkaart, een nummer en de gesprekken, sms’en en data van de bundel die je kiest.',
          'Une SIM, un numéro, et les appels, SMS et données du forfait choisi.',
          'Et SIM-kort, et nummer og opkald, sms og data i den pakke, du vælger.',
        ],
      ],
      [
        [
          '2. What you pay',
          '2. Was Sie zahlen',
          '2. Wat je betaalt',
          '2. Ce que vous payez',
          '2. Det betaler du',
        ],
        [
          'The price you see in your basket, tax included. Prepaid plans stop when they aren’t paid.',
          'Den Preis im Warenkorb, inklusive Steuern. Prepaid-Tarife enden, wenn sie nicht bezahlt werden.',
          'De prijs in je winkelmand, inclusief btw. Prepaid-bundels stoppen als ze niet betaald worden.',
          'Le prix du panier, taxes comprises. Un forfait prépayé non payé s’arrête.',
          'Prisen i kurven, inklusive moms. Taletidspakker stopper, når de ikke betales.',
        ],
      ],
      [
        ['3. Changing your mind', '3. Widerruf', '3. Bedenktijd', '3. Changer d’avis', '3. Fortrydelse'],
        [
          'Within 14 days of your order you can step back, and pay only for what you used.',
          'Innerhalb von 14 Tagen nach der Bestellung können Sie widerrufen und zahlen nur, was Sie genutzt haben.',
          'Binnen 14 dagen na je bestelling kun je ervan afzien. Je betaalt alleen wat je hebt gebruikt.',
          'Vous pouvez vous rétracter sous 14 jours et ne payez que ce que vous avez utilisé.',
          'Du kan fortryde inden for 14 dage og betaler kun for det, du har brugt.',
        ],
      ],
    ]),
  ]);

/**
 * Has the same pairs of heading and paragraph as the terms, but without numbers, so sections can
 * be reordered freely. The promises are plain text that no code here enforces: a change to the
 * three months of usage history, or to the switches in the profile, has to be carried into these
 * sentences in each language.
 */
const privacy = (about: PageContext) =>
  page(about.say(['Privacy', 'Datenschutz', 'Privacy', 'Confidentialité', 'Privatliv']), [
    article(about, [
      [
        ['What we keep', 'Was wir speichern', 'Wat we bewaren', 'Ce que nous conservons', 'Det gemmer vi'],
        [
          'Your name and address, what you ordered, and your usage for three months.',
          'Name und Adresse, Ihre Bestellungen und drei Monate lang Ihre Nutzung.',
          'Je naam en adres, wat je hebt besteld en drie maanden je verbruik.',
          'Vos nom et adresse, vos commandes, et trois mois de consommation.',
          'Dit navn og din adresse, hvad du har bestilt, og dit forbrug i tre måneder.',
        ],
      ],
      [
        ['Who sees it', 'Wer es sieht', 'Wie het ziet', 'Qui les voit', 'Hvem ser det'],
        [
          'You and our team. We don’t sell it.',
          'Sie und unser Team. Wir verkaufen nichts davon.',
          'Jij en ons team. We verkopen het niet.',
          'Vous et notre équipe. Nous ne les vendons pas.',
          'Dig og vores team. Vi sælger det ikke.',
        ],
      ],
      [
        [
          'What you decide',
          'Was Sie entscheiden',
          'Wat jij beslist',
          'Ce que vous décidez',
          'Det bestemmer du',
        ],
        [
          'In your profile you switch the usage history and our news off, and delete your account.',
          'Im Profil schalten Sie Verlauf und Neuigkeiten aus und löschen Ihr Konto.',
          'In je profiel zet je het overzicht en ons nieuws uit en verwijder je je account.',
          'Dans votre profil, désactivez l’historique et nos nouvelles, ou supprimez votre compte.',
          'I din profil slår du oversigten og vores nyheder fra og sletter din konto.',
        ],
      ],
    ]),
  ]);

/**
 * Shared by both cancellation pages so that they show the same progress. The pages point into this
 * list by position, counting from zero: cancellation passes 0 for the wish and cancelled passes 1
 * for the confirmation. A step added in front or between them shifts those numbers.
 */
const cancellationSteps = [
  ['Your wish', 'Ihr Wunsch'],
  ['Confirmed', 'Bestätigt'],
] as const;

/** Ending a contract: at its end, early for a reason, or within its first 14 days. Only Germany asks for it here. */
const cancellation = (about: PageContext) => {
  // With say, one list of translations becomes one text; sayAll does the same for an object of
  // lists and keeps its keys, which is why its result can be spread among other fields. Paragraph
  // tags can be put around what say returns, but for sayAll they have to stand inside each
  // translation, as in the two consent texts about calling and recording.
  const { say, sayAll } = about;
  // Chosen once because it serves three places: the page's own title, the header of the component
  // and its heading.
  const title = say(['End a contract', 'Vertrag kündigen']);
  // Gives the dialogs one common shape from texts that are already translated, not from lists. The
  // text goes into the paragraph as it stands, so any markup in it becomes part of the dialog. A
  // caller with three arguments still gets a secondaryCta, with the default label, so the shape
  // stays the same for one button or two. The date dialog spreads this result first and then adds
  // fields; one named title, description or buttons would replace what was built here.
  const sheet = (heading: string, text: string, primary: string, secondary = '') => ({
    title: { text: heading },
    description: `<p>${text}</p>`,
    buttons: { primaryCta: { label: primary }, secondaryCta: { label: secondary } },
  });
  // The single button of the three dialogs that only inform: unknown number, contract not
  // eligible, and request already made. The other two dialogs ask for a decision and bring their
  // own pair of labels.
  const close = say(['Close', 'Schließen']);
  // Comes first in three option lists: the kind of ending, the release of the number, and the last
  // day. Those lists hold bare labels, while the reasons further down pair a fixed value such as
  // MOVING with a translated label. In the list of kinds, the order is also that of the three
  // forms under journeys: scheduled, extraordinary, withdrawal.
  const atItsEnd = say(['When the contract ends', 'Zum Vertragsende']);
  // The component receives the texts of all three forms and all five dialogs at once, because the
  // page is built before the customer has chosen anything. The limit of 5 photos is only worded
  // here; the number is not passed as a setting, so a different limit needs a new message too.
  return page(title, [
    steps(about, cancellationSteps, 0),
    component('postpaidcontractcancellation', {
      header: { title },
      heading: title,
      subtitle: say(['What would you like?', 'Was möchten Sie tun?']),
      message: `<p>${say(['We’re sorry to see you go.', 'Schade, dass Sie gehen möchten.'])}</p>`,
      chooseType: {
        title: say(['How?', 'Wie?']),
        options: [
          atItsEnd,
          say(['Early, for a good reason', 'Außerordentlich, aus wichtigem Grund']),
          say(['Withdraw within 14 days', 'Widerruf innerhalb von 14 Tagen']),
        ],
      },
      commonFields: {
        phoneNumberToCancelField: sayAll({
          label: ['Number', 'Nummer'],
          tooltip: ['The number whose contract ends', 'Die Nummer, deren Vertrag endet'],
        }),
      },
      portOutTiming: { title: say(['When shall the number be free?', 'Wann soll die Nummer frei sein?']) },
      journeys: {
        scheduledContractEndForm: {
          ...sayAll({
            releaseNumberForPortingTitle: ['Take my number along', 'Nummer mitnehmen'],
            releaseNumberForPortingTooltip: [
              'For moving to another operator',
              'Für den Umzug zu einem anderen Anbieter',
            ],
            releaseNumberForPortingSubtitle: ['Free of charge', 'Kostenlos'],
            thinkingOfLeavingSubtitle: [
              'May we call you? Perhaps there’s a better plan.',
              'Dürfen wir Sie anrufen? Vielleicht gibt es einen besseren Tarif.',
            ],
            termsAndConditionCommunicationText: ['<p>Yes, call me.</p>', '<p>Ja, rufen Sie mich an.</p>'],
            termsAndConditionRecordingAndMonitoringText: [
              '<p>You may record the call.</p>',
              '<p>Sie dürfen das Gespräch aufzeichnen.</p>',
            ],
            continueButtonLabel: ['Continue', 'Weiter'],
          }),
          releaseNumberForPortingDescription: `<p>${say([
            'Your new operator fetches the number from us.',
            'Ihr neuer Anbieter holt die Nummer bei uns ab.',
          ])}</p>`,
          releaseNumberForPortingOptions: [atItsEnd, say(['Right now', 'Sofort'])],
        },
        extraordinaryTerminationForm: {
          cancellationReason: {
            cancellationReasonTitle: say(['Reason', 'Grund']),
            cancellationReasonDescription: `<p>${say([
              'Please add a document that shows it.',
              'Bitte legen Sie einen Nachweis bei.',
            ])}</p>`,
            cancellationReasonPlaceholder: say(['Choose a reason', 'Grund wählen']),
            cancellationReasonOptions: [
              {
                value: 'MOVING',
                label: say(['Moving where we have no network', 'Umzug in ein Gebiet ohne Netz']),
              },
              { value: 'DEATH', label: say(['Death of the customer', 'Tod des Kunden']) },
              { value: 'OTHER', label: say(['Something else', 'Anderer Grund']) },
            ],
          },
          ...sayAll({
            uploadfilesTitle: ['Documents', 'Nachweise'],
            uploadfilesTooltip: ['Photos or scans', 'Fotos oder Scans'],
            uploadfilesButtonLabel: ['Add a photo', 'Foto hinzufügen'],
            maxFilesExceededErrorMessage: ['Up to 5 photos', 'Bis zu 5 Fotos'],
          }),
        },
        withdrawalForm: {
          withdrawTermsContent: say([
            'I know that my number and its credit are gone after this.',
            'Ich weiß, dass Nummer und Guthaben danach weg sind.',
          ]),
        },
      },
      modals: {
        cancellationDateSelectModal: {
          ...sheet(
            say(['When?', 'Wann?']),
            say(['Your contract ends on this day.', 'An diesem Tag endet Ihr Vertrag.']),
            say(['Send', 'Absenden']),
            say(['Back', 'Zurück']),
          ),
          ...sayAll({
            cancellationDateSubTitle: ['Last day', 'Letzter Tag'],
            cancellationDateSubTitleTooltip: [
              'It can’t be before your contract allows it.',
              'Früher als im Vertrag vereinbart geht es nicht.',
            ],
          }),
          cancellationDateOptions: [atItsEnd, say(['On another day', 'An einem anderen Tag'])],
          errors: { invalid: say(['This day is too early.', 'Dieser Tag ist zu früh.']) },
        },
        initiationRequestModal: sheet(
          say(['One moment', 'Einen Moment']),
          say(['Shall we end this contract?', 'Sollen wir diesen Vertrag beenden?']),
          say(['Yes, end it', 'Ja, beenden']),
          say(['No', 'Nein']),
        ),
        matchError: sheet(
          say(['We don’t know this number', 'Diese Nummer kennen wir nicht']),
          say(['Please check it.', 'Bitte prüfen Sie sie.']),
          close,
        ),
        notEligible: sheet(
          say(['Not possible', 'Nicht möglich']),
          say(['This contract can’t be ended this way.', 'Dieser Vertrag lässt sich so nicht beenden.']),
          close,
        ),
        requestAlreadyInProgress: sheet(
          say(['We’re on it', 'Wir sind dran']),
          say(['You’ve already told us.', 'Sie haben uns schon Bescheid gegeben.']),
          close,
        ),
      },
    }),
    component('text', {
      text: `<p>${say(['You get an e-mail at every step.', 'Zu jedem Schritt bekommen Sie eine E-Mail.'])}</p>`,
    }),
  ]);
};

/**
 * The second page of the route. outcomeCard takes the context and the untranslated lists, so say
 * is not called on them here. The placeholders stay in the text: {0} is whose contract it is, {1}
 * the day and {2} the time. A translation may move them around in its sentence, but must keep
 * their numbers, or the values would land in the wrong places.
 */
const cancelled = (about: PageContext) =>
  page(about.say(['Confirmed', 'Bestätigt']), [
    steps(about, cancellationSteps, 1),
    outcomeCard(about, {
      title: ['We’ve got your request', 'Ihr Wunsch ist angekommen'],
      text: [
        'The contract of {0} ends as you asked. We noted it on {1} at {2}.',
        'Der Vertrag zu {0} endet wie gewünscht. Notiert am {1} um {2} Uhr.',
      ],
    }),
  ]);

/**
 * The values are the builders themselves, not finished pages, so one entry can serve different
 * languages. Terms and privacy take their key from the first element of their sitemap entry and
 * move when it changes, while the two cancellation paths are written out. Keys have to differ: if
 * two were equal, the later builder would silently replace the earlier one.
 */
export const legalPages: NonNullable<Feature['pages']> = {
  [sitemap.terms[0]]: terms,
  [sitemap.privacy[0]]: privacy,
  'hilfe/anleitung/vertrag-widerrufen': cancellation,
  'hilfe/anleitung/vertrag-widerrufen/widerruf': cancelled,
};
