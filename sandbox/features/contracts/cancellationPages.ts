/*
 * Supplies two pages for ending a German contract: the request, with its forms and pop-ups, and
 * the confirmation that follows. The request page is one large component whose props hold the
 * texts for three ways to leave, and a small helper gives its pop-ups a common shape. Both pages
 * draw the same two-step bar, at its first and its second step. Texts are pairs of English and
 * German, and nothing here sends or stores a request; the code only describes what is shown.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { icon } from '../pictures/pictures';
import { steps } from '../site/journey';
import { link } from '../site/sitemap';

/**
 * The wording of one pop-up before a language is chosen. secondary may be left out for a pop-up
 * with a single button, as matchError and requestAlreadyInProgress do.
 */
interface Sheet {
  title: Texts;
  text: Texts;
  primary: Texts;
  secondary?: Texts;
}

/**
 * Shared by both pages, which pass 0 and 1 as the active step. Keep the order: swapped entries
 * would show the request as already confirmed.
 */
const cancellationSteps = [
  ['Your request', 'Ihr Anliegen'],
  ['Confirmed', 'Bestätigt'],
] as const;

/** Ending a contract: at its end, early for a reason, or within its first 14 days. Only Germany asks for it here. */
const cancellation = (about: PageContext) => {
  const { say, sayAll } = about;
  const title = say(['End a contract', 'Vertrag kündigen']);
  // Turns a Sheet into the nested props of a pop-up. secondaryCta is there even without a second
  // text, but with '' as its label, so the shape stays the same. sign borrows its type from icon
  // and so accepts just what icon does. cancellationDateSelectModal spreads the result and adds
  // its date fields beside it, which works as long as their names differ from image, title,
  // description and buttons.
  const sheet = (sign: Parameters<typeof icon>[0], texts: Sheet) => ({
    image: { desktop: { src: icon(sign) } },
    title: { text: say(texts.title) },
    description: `<p>${say(texts.text)}</p>`,
    buttons: {
      primaryCta: { label: say(texts.primary) },
      secondaryCta: { label: texts.secondary ? say(texts.secondary) : '' },
    },
  });
  // The same string stands first in three lists: the way to end the contract, the moment the
  // number is released and the choice of last day. Defined once, it can't come to differ between
  // them.
  const atItsEnd = say(['When the contract ends', 'Zum Vertragsende']);
  // The three options are plain texts without a code, so only wording and position tell them
  // apart. They run in the order of the journeys: scheduled end, extraordinary termination,
  // withdrawal; keep both in step. Reasons differ in that they have a value such as 'MOVING',
  // which stays the same in both languages. The limits of 3 files and 5 MB are only words in an
  // error message, and the 14 days appear both in an option and in notEligible. In
  // initiationRequestModal the primary button stays and the secondary one leaves.
  return page(title, [
    steps(about, cancellationSteps, 0),
    component('postpaidcontractcancellation', {
      header: { title },
      heading: say(['Thinking of leaving?', 'Sie möchten gehen?']),
      message: `<p>${say(['We’re sorry to see you go. It takes two minutes, and nothing ends before you confirm.', 'Das finden wir schade. Es dauert zwei Minuten, und nichts endet, bevor Sie bestätigen.'])}</p>`,
      chooseType: {
        title: say(['How would you like to end it? *', 'Wie soll der Vertrag enden? *']),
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
      portOutTiming: {
        title: say(['When should we release your number?', 'Wann soll die Nummer frei sein?']),
      },
      journeys: {
        scheduledContractEndForm: {
          ...sayAll({
            releaseNumberForPortingTitle: ['Take my number with me', 'Nummer mitnehmen'],
            releaseNumberForPortingTooltip: [
              'For moving to another network',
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
            'Your new network will get the number from us.',
            'Ihr neuer Anbieter holt die Nummer bei uns ab.',
          ])}</p>`,
          releaseNumberForPortingOptions: [atItsEnd, say(['Right now', 'Sofort'])],
        },
        extraordinaryTerminationForm: {
          cancellationReason: {
            cancellationReasonTitle: say(['Reason *', 'Grund *']),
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
            uploadfilesTitle: ['Documents *', 'Nachweise *'],
            uploadfilesTooltip: ['Photos or scans', 'Fotos oder Scans'],
            uploadfilesButtonLabel: ['Add files', 'Dateien hinzufügen'],
            maxFilesExceededErrorMessage: [
              'Up to 3 files of 5 MB each: PDF, JPG or PNG.',
              'Bis zu 3 Dateien mit je 5 MB: PDF, JPG oder PNG.',
            ],
          }),
        },
        withdrawalForm: {
          withdrawTermsContent: say([
            'I know that I lose this number when I withdraw.',
            'Ich weiß, dass ich diese Nummer mit dem Widerruf verliere.',
          ]),
        },
      },
      modals: {
        cancellationDateSelectModal: {
          ...sheet('calendar', {
            title: ['When should it end?', 'Wann soll er enden?'],
            text: ['Your contract ends on this day.', 'An diesem Tag endet Ihr Vertrag.'],
            primary: ['End my contract', 'Jetzt kündigen'],
            secondary: ['Back', 'Zurück'],
          }),
          ...sayAll({
            cancellationDateSubTitle: ['Last day', 'Letzter Tag'],
            cancellationDateSubTitleTooltip: [
              'It can’t be before your contract allows it.',
              'Früher als im Vertrag vereinbart geht es nicht.',
            ],
          }),
          cancellationDateOptions: [atItsEnd, say(['On a later day', 'An einem späteren Tag'])],
          errors: {
            invalid: say([
              'Your contract runs beyond this day. Please choose a later one.',
              'Ihr Vertrag läuft über diesen Tag hinaus. Bitte wählen Sie einen späteren.',
            ]),
          },
        },
        initiationRequestModal: sheet('info', {
          title: ['Leave this page?', 'Seite verlassen?'],
          text: [
            'You haven’t sent your request yet. What you entered will be lost.',
            'Sie haben noch nichts abgeschickt. Ihre Eingaben gehen verloren.',
          ],
          primary: ['Stay here', 'Hier bleiben'],
          secondary: ['Leave', 'Verlassen'],
        }),
        matchError: sheet('alert', {
          title: ['That didn’t work', 'Das hat nicht geklappt'],
          text: [
            'We couldn’t take your request. What you entered is still here.',
            'Wir konnten Ihr Anliegen nicht annehmen. Ihre Eingaben sind noch da.',
          ],
          primary: ['Try again', 'Erneut versuchen'],
        }),
        notEligible: sheet('alert', {
          title: ['Too late to withdraw', 'Die Widerrufsfrist ist vorbei'],
          text: [
            'This contract began more than 14 days ago. Talk to us, and we’ll look for another way.',
            'Dieser Vertrag begann vor mehr als 14 Tagen. Sprechen Sie uns an, wir suchen einen anderen Weg.',
          ],
          primary: ['Contact us', 'Kontakt aufnehmen'],
          secondary: ['Close', 'Schließen'],
        }),
        requestAlreadyInProgress: sheet('info', {
          title: ['We’re on it', 'Wir sind dran'],
          text: [
            'A request to end this contract is already in progress.',
            'Für diesen Vertrag liegt uns schon eine Kündigung vor.',
          ],
          primary: ['All right', 'In Ordnung'],
        }),
      },
    }),
    component('text', {
      text: `<p>${say(['You’ll get an e-mail at every step.', 'Zu jedem Schritt bekommen Sie eine E-Mail.'])}</p>`,
    }),
  ]);
};

/**
 * The placeholders are left in the text for later. The plus sign is already written in front of
 * {0}, so the number has to come without one: 49301234 reads as +49301234. {1} is the day and {2}
 * the time, after which the German text adds 'Uhr' itself.
 */
const cancelled = (about: PageContext) => {
  const { say } = about;
  // Passes step 1, the second and last. The two buttons differ in target as well as label:
  // loggedIn goes to the prepaid plans, default to the contact page.
  return page(say(['Confirmed', 'Bestätigt']), [
    steps(about, cancellationSteps, 1),
    component('generic-card-block', {
      image: { src: icon('check') },
      title: say(['We’ve got your request', 'Ihr Anliegen ist angekommen']),
      description: `<p>${say([
        'You asked us to end the contract for <b>+{0}</b>. We noted it on {1} at {2}.',
        'Sie möchten den Vertrag zu <b>+{0}</b> beenden. Wir haben es am {1} um {2} Uhr notiert.',
      ])}</p>`,
      // Both open as pages of the shop.
      buttons: {
        loggedIn: {
          label: say(['See prepaid plans', 'Prepaid-Tarife ansehen']),
          link: link(about, 'prepaid'),
        },
        default: { label: say(['Contact us', 'Kontakt aufnehmen']), link: link(about, 'contact') },
      },
    }),
  ]);
};

/**
 * The confirmation's path is that of the request with /widerruf added, so moving the first means
 * moving the second. The paths are German in both languages; only the texts on the pages change.
 */
export const cancellationPages: NonNullable<Feature['pages']> = {
  'hilfe/anleitung/vertrag-widerrufen': cancellation,
  'hilfe/anleitung/vertrag-widerrufen/widerruf': cancelled,
};
