/*
 * Describes the pages for ordering a replacement SIM and for switching over to a new eSIM, in five
 * languages. The order page links to the e-mail code; from there one link leads to delivery and on
 * to the thanks for a card, another straight to the thanks for an eSIM. The functions only put
 * together texts, links and settings for named components, and keep no state. What a customer
 * chooses is handled by the components and by the requests that simSwap.ts and sims.ts answer.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { personForm } from '../checkout/personForm';
import { icon, pictureSvg } from '../pictures/pictures';
import { codeForm } from '../registration/codePages';
import { steps } from '../site/journey';
import { sitemap } from '../site/sitemap';
import { words } from '../site/words';

/**
 * The five texts stand in a fixed order: English, German, Dutch, French, Danish. Every list of
 * texts here follows it, and a swapped pair would show the wrong language without any type error.
 * As a constant tuple it can serve as page title, as name of the first step and as heading of the
 * form.
 */
const title = ['A new SIM', 'Neue SIM', 'Nieuwe simkaart', 'Nouvelle SIM', 'Nyt SIM-kort'] as const;
/**
 * Positions matter: the pages pass 0, 1 or 2 as the active step, and progress ties its 'ESim'
 * exception to position 2, the delivery. A step put in before that means changing these numbers
 * too.
 */
const stepNames: Texts[] = [
  title,
  ['Check', 'Prüfung', 'Controle', 'Vérification', 'Tjek'],
  ['Delivery', 'Lieferung', 'Bezorging', 'Livraison', 'Levering'],
];
/** An eSIM is not delivered. */
const progress = (about: PageContext, active: number) => steps(about, stepNames, active, { 2: ['ESim'] });
/**
 * For language 'de' and name 'delivery' this gives '/de/', then the sitemap path, then
 * '/delivery.html'. The name has to be the last part of a key in replacementPages, and the sitemap
 * path has to agree with the start of those keys, or the link finds no page of this feature.
 */
const pathOf = ({ language }: PageContext, name: string) => `/${language}/${sitemap.simSwap[0]}/${name}.html`;

/**
 * The first step, where number, kind of SIM and reason are chosen, all within one component. Texts
 * with {0} are passed on unfilled: in activationSubHeading it stands for the number, in the e-mail
 * dialog for the address. A translation that drops the placeholder loses that detail for its
 * readers.
 */
const order = (about: PageContext) => {
  // Five texts become one with say. With sayAll a whole object of such lists becomes an object
  // with the same keys and one text each, which is why its result can be spread between other
  // settings. Values that are not lists of texts, such as icons or links, must stay outside
  // sayAll.
  const { say, sayAll } = about;
  // The value is sent as the reason and is not translated. 'lost/stolen' must stay exactly as it
  // is in simSwap.ts, where it decides whether the old SIM is blocked. The categories narrow the
  // list: for 'FMVNO_eSIM' the reasons left are 'lost/stolen' and 'new-phone', for 'FMVNO_SIM' or
  // 'DEFAULT' they are 'lost/stolen' and 'incompatible'.
  const reason = (value: string, name: Texts, category: string[]) => ({ value, name: say(name), category });
  // Prepared apart from the other dialogs because a picture is added to it below, and a picture is
  // not a list of five texts.
  const warning = sayAll({
    heading: [
      'Can your phone take an eSIM?',
      'Kann Ihr Handy eSIM?',
      'Kan je telefoon een eSIM aan?',
      'Votre téléphone est-il compatible ?',
      'Kan din telefon bruge eSIM?',
    ],
    description: [
      '<p>Dial *#06#. If you see an EID, it can.</p>',
      '<p>Wählen Sie *#06#. Erscheint eine EID, ist Ihr Handy dafür geeignet.</p>',
      '<p>Toets *#06#. Zie je een EID, dan kan het.</p>',
      '<p>Composez *#06#. Si un EID s’affiche, oui.</p>',
      '<p>Tast *#06#. Ser du et EID, kan den.</p>',
    ],
    acknowledgeText: ['Yes, it can', 'Ja, es geht', 'Ja, dat kan', 'Oui, il l’est', 'Ja, den kan'],
  });
  // enableSimSwap depends on the country and not on the language, so a German text shown in
  // another country still comes with false. The value 'ESIM' among the kinds of SIM is the one
  // that the submit-order path in simSwap.ts compares with; any other value is ordered there as a
  // card. The keys of errorMessages are error codes: INACTIVE_MSISDN is what requireActive in
  // simSwap.ts throws. The dialog for a plastic card offers contact with the team or cancelling,
  // and no way to order it directly.
  return page(say(title), [
    progress(about, 0),
    component('simswap', {
      // As on the cards of "My SIMs".
      enableSimSwap: about.country === 'DE',
      ...sayAll({
        simReplacementHeading: title,
        esimReplacementHeading: ['A new eSIM', 'Neue eSIM', 'Nieuwe eSIM', 'Nouvelle eSIM', 'Nyt eSIM'],
        simReplacementSubHeading: [
          'Your number, your plan and your credit stay.',
          'Nummer, Tarif und Guthaben bleiben.',
          'Je nummer, bundel en tegoed blijven.',
          'Vous gardez numéro, forfait et crédit.',
          'Du beholder nummer, pakke og saldo.',
        ],
        simNumberSelectionTitle: [
          'For which number?',
          'Für welche Nummer?',
          'Voor welk nummer?',
          'Pour quel numéro ?',
          'Til hvilket nummer?',
        ],
        simNumberSelectionPlaceholder: [
          'Choose a number',
          'Nummer auswählen',
          'Kies een nummer',
          'Choisir un numéro',
          'Vælg et nummer',
        ],
        simTypeSelectionTitle: [
          '<p><b>Which kind?</b></p>',
          '<p><b>Welche Art?</b></p>',
          '<p><b>Welke soort?</b></p>',
          '<p><b>Quel type ?</b></p>',
          '<p><b>Hvilken slags?</b></p>',
        ],
        eSimConfirmationText: [
          '<p>My phone can take an eSIM.</p>',
          '<p>Mein Handy kann eSIM.</p>',
          '<p>Mijn telefoon kan een eSIM aan.</p>',
          '<p>Mon téléphone est compatible eSIM.</p>',
          '<p>Min telefon kan bruge eSIM.</p>',
        ],
        simReplacementReasonTitleText: [
          'What happened?',
          'Was ist passiert?',
          'Wat is er gebeurd?',
          'Que s’est-il passé ?',
          'Hvad er der sket?',
        ],
        simReplacementReasonPlaceholder: [
          'Choose a reason',
          'Grund wählen',
          'Kies een reden',
          'Choisir une raison',
          'Vælg en grund',
        ],
        simReplacementButtonLabel: words.next,
        esimUnsupportedReplacementErrorMessage: [
          'This number can’t have an eSIM yet.',
          'Diese Nummer kann noch keine eSIM bekommen.',
          'Dit nummer kan nog geen eSIM krijgen.',
          'Ce numéro ne peut pas encore passer à l’eSIM.',
          'Nummeret kan ikke få eSIM endnu.',
        ],
        simReplacementAlreadyRequestedErrorMessage: [
          'A new SIM is already on its way.',
          'Eine neue SIM ist schon unterwegs.',
          'Er is al een nieuwe simkaart onderweg.',
          'Une nouvelle SIM est déjà en route.',
          'Et nyt SIM-kort er allerede på vej.',
        ],
        activationHeading: [
          'Switch to your eSIM',
          'eSIM einschalten',
          'Schakel over op je eSIM',
          'Passez à votre eSIM',
          'Skift til dit eSIM',
        ],
        activationSubHeading: [
          'The eSIM for {0} is ready. The old SIM stops once you switch.',
          'Die eSIM für {0} ist bereit. Mit dem Wechsel wird die alte SIM abgeschaltet.',
          'De eSIM voor {0} is klaar. Je oude simkaart stopt zodra je overschakelt.',
          'L’eSIM de {0} est prête. L’ancienne SIM s’arrête au changement.',
          'eSIM til {0} er klar. Det gamle kort stopper, når du skifter.',
        ],
        activationButtonLabel: [
          'Switch now',
          'Jetzt wechseln',
          'Nu overschakelen',
          'Changer maintenant',
          'Skift nu',
        ],
      }),
      manageSim: {
        text: say(['Your SIMs', 'Ihre SIM-Karten', 'Je simkaarten', 'Vos cartes SIM', 'Dine SIM-kort']),
      },
      simIcons: { sim: { icon: icon('sim') }, esim: { icon: icon('esim') } },
      simTypeItems: [
        {
          value: 'ESIM',
          label: say([
            'eSIM, in a minute',
            'eSIM, in einer Minute',
            'eSIM, binnen een minuut',
            'eSIM, en une minute',
            'eSIM, på et minut',
          ]),
        },
        {
          value: 'SIM',
          label: say([
            'SIM card by post',
            'SIM-Karte per Post',
            'Simkaart per post',
            'Carte SIM par courrier',
            'SIM-kort med posten',
          ]),
        },
      ],
      simReplacementReasonsV2: [
        reason(
          'lost/stolen',
          [
            'Lost or stolen',
            'Verloren oder gestohlen',
            'Kwijt of gestolen',
            'Perdue ou volée',
            'Tabt eller stjålet',
          ],
          ['DEFAULT', 'FMVNO_SIM', 'FMVNO_eSIM'],
        ),
        reason(
          'incompatible',
          [
            'Broken, or doesn’t fit',
            'Defekt oder passt nicht',
            'Stuk of past niet',
            'Abîmée ou incompatible',
            'I stykker eller passer ikke',
          ],
          ['DEFAULT', 'FMVNO_SIM'],
        ),
        reason(
          'new-phone',
          ['A new phone', 'Neues Handy', 'Nieuwe telefoon', 'Nouveau téléphone', 'Ny telefon'],
          ['FMVNO_eSIM'],
        ),
      ],
      validateInactiveExpiredMsisdn: true,
      errorMessages: sayAll({
        INACTIVE_MSISDN: [
          'Please activate this number first.',
          'Bitte aktivieren Sie diese Nummer zuerst.',
          'Activeer dit nummer eerst.',
          'Activez d’abord ce numéro.',
          'Aktivér først nummeret.',
        ],
        EXPIRED_MSISDN: [
          'This number has expired.',
          'Diese Nummer ist abgelaufen.',
          'Dit nummer is verlopen.',
          'Ce numéro a expiré.',
          'Nummeret er udløbet.',
        ],
      }),
      otacVerificationPagePath: pathOf(about, 'verify-email'),
      eSimModalConfigs: {
        SUPPORTED_DEVICE_WARNING: { ...warning, eidAppImage: pictureSvg('esim') },
        EMAIL_CONFIRMATION_DIALOG: sayAll({
          heading: [
            'Is this your e-mail?',
            'Ist das Ihre E-Mail?',
            'Is dit je e-mail?',
            'Est-ce votre e-mail ?',
            'Er det din e-mail?',
          ],
          description: [
            '<p>We send the eSIM to {0}.</p>',
            '<p>Wir schicken die eSIM an {0}.</p>',
            '<p>We sturen de eSIM naar {0}.</p>',
            '<p>Nous envoyons l’eSIM à {0}.</p>',
            '<p>Vi sender dit eSIM til {0}.</p>',
          ],
          buttonText: words.yes,
          secondButtonText: words.change,
        }),
        EMAIL_UPDATE_DIALOG: sayAll({
          heading: [
            'Change it first',
            'Erst ändern',
            'Eerst wijzigen',
            'Modifiez-le d’abord',
            'Ret den først',
          ],
          description: [
            '<p>You do that in your profile.</p>',
            '<p>Das geht im Profil.</p>',
            '<p>Dat doe je in je profiel.</p>',
            '<p>Cela se fait dans votre profil.</p>',
            '<p>Det gør du i din profil.</p>',
          ],
          buttonText: [
            'Go to my profile',
            'Zum Profil',
            'Naar mijn profiel',
            'Aller à mon profil',
            'Til min profil',
          ],
          secondButtonText: words.cancel,
        }),
        PLASTIC_SIM_CONFIRMATION_DIALOG: sayAll({
          heading: [
            'A card by post?',
            'Karte per Post?',
            'Een kaart per post?',
            'Une carte par courrier ?',
            'Et kort med posten?',
          ],
          description: [
            '<p>Our team orders it for you. It takes two working days; an eSIM takes a minute.</p>',
            '<p>Die bestellt unser Team für Sie. Das dauert zwei Werktage, eine eSIM nur eine Minute.</p>',
            '<p>Die bestelt ons team voor je. Dat duurt twee werkdagen, een eSIM een minuut.</p>',
            '<p>Notre équipe la commande pour vous. Il faut deux jours ouvrés, contre une minute pour une eSIM.</p>',
            '<p>Vores team bestiller det for dig. Det tager to hverdage, et eSIM kun et minut.</p>',
          ],
          buttonText: words.contactUs,
          secondButtonText: words.cancel,
        }),
      },
    }),
  ]);
};

/**
 * The form for the code sent by e-mail, shared by two pages so that both behave alike. It has two
 * ways out: the button leads to the delivery page, for a card, while simSwapFmvnoSuccessLink skips
 * delivery and goes to the thanks for an eSIM. Whoever renames one of these pages has to change
 * the name here as well.
 */
const codeByMail = (about: PageContext) =>
  codeForm(about, {
    simIcons: { sim: { icon: icon('sim') }, esim: { icon: icon('esim') } },
    resendCodePrompt: about.say(['No code?', 'Kein Code?', 'Geen code?', 'Pas de code ?', 'Ingen kode?']),
    sendNewVerifyCodeLabel: about.say(words.resend),
    verifyCta: { text: about.say(words.next), style: 'solid', link: pathOf(about, 'delivery') },
    ...about.sayAll({
      verifyCodePlaceholder: ['6 digits', '6 Ziffern', '6 cijfers', '6 chiffres', '6 cifre'],
      verifyCodeRequiredMsg: words.enterCode,
      otpSentSuccessMessage: words.codeSentByMail,
    }),
    activationErrorMessages: {},
    esimConfigs: { simSwapFmvnoSuccessLink: pathOf(about, 'esim-ordered') },
  });

/**
 * Differs from the page 'verification-email' below only in the progress steps, with the second one
 * active.
 */
const verifyEmail = (about: PageContext) => page(about.say(title), [progress(about, 1), codeByMail(about)]);

/**
 * Only a card needs this step, which is why progress makes its exception for 'ESim' at the same
 * position, 2. The form gets the link to the thanks page, so the journey goes on from there to
 * ordered.
 */
const delivery = (about: PageContext) =>
  page(about.say(title), [
    progress(about, 2),
    personForm(about, { simIcon: icon('sim'), orderDetailsCtaLink: pathOf(about, 'ordered') }),
  ]);

/**
 * Thanks for a card. The instructions depend on the reason and have to agree with what replace in
 * simSwap.ts does: with 'lost/stolen' a card order blocks the line at once, so the text says that
 * {0} is blocked. With another reason the line is left as it is, and the text says that the old
 * SIM keeps working.
 */
const ordered = (about: PageContext) => {
  const { say, sayAll } = about;
  // The two working days are also promised in PLASTIC_SIM_CONFIRMATION_DIALOG on the order page.
  // The texts are not shared, so a new delivery time has to be entered in both places and in all
  // five languages.
  return page(say(words.thanks), [
    component('orderconfirmed', {
      title: say(words.thanks),
      address: {
        title: say(['It goes to', 'Sie geht an', 'Hij gaat naar', 'Elle part à', 'Det sendes til']),
      },
      delivery: sayAll({
        title: [
          'In two working days',
          'In zwei Werktagen',
          'Over twee werkdagen',
          'Sous deux jours ouvrés',
          'Om to hverdage',
        ],
        message: [
          'It fits through the letter box.',
          'Sie passt in den Briefkasten.',
          'Hij past door de brievenbus.',
          'Elle passe dans la boîte aux lettres.',
          'Det går gennem brevsprækken.',
        ],
      }),
      instructions: {
        icon: icon('info'),
        ...sayAll({
          lost: [
            '<p>{0} is blocked until the new SIM is in.</p>',
            '<p>{0} ist gesperrt, bis die neue SIM eingelegt ist.</p>',
            '<p>{0} is geblokkeerd tot de nieuwe simkaart erin zit.</p>',
            '<p>{0} est bloqué jusqu’à l’arrivée de la nouvelle SIM.</p>',
            '<p>{0} er spærret, til det nye SIM-kort er i.</p>',
          ],
          incompatible: [
            '<p>{0} keeps working with the old SIM until then.</p>',
            '<p>{0} läuft bis dahin mit der alten SIM weiter.</p>',
            '<p>{0} blijft tot dan werken met de oude simkaart.</p>',
            '<p>{0} fonctionne avec l’ancienne SIM d’ici là.</p>',
            '<p>{0} virker med det gamle kort indtil da.</p>',
          ],
        }),
      },
    }),
  ]);
};

/**
 * Uses the same component as the thanks for a card, but leaves out address and delivery, since
 * nothing is posted. The placeholder {0} has two meanings here: in the description it is the
 * e-mail address, in the instructions the number that moves. The two texts can't be merged without
 * giving one of them another placeholder.
 */
const eSimOrdered = ({ say }: PageContext) =>
  page(say(words.thanks), [
    component('orderconfirmed', {
      title: say(words.thanks),
      successIcon: icon('check'),
      description: say([
        '<p>We’ve sent the eSIM to {0}.</p>',
        '<p>Die eSIM ist unterwegs zu {0}.</p>',
        '<p>We hebben de eSIM naar {0} gestuurd.</p>',
        '<p>L’eSIM est envoyée à {0}.</p>',
        '<p>Vi har sendt dit eSIM til {0}.</p>',
      ]),
      instructions: {
        icon: icon('info'),
        lost: say([
          '<p>Scan the QR code in the e-mail, and {0} moves to the eSIM.</p>',
          '<p>Scannen Sie den QR-Code in der E-Mail, und {0} wechselt auf die eSIM.</p>',
          '<p>Scan de QR-code in de e-mail, en {0} gaat over naar de eSIM.</p>',
          '<p>Scannez le code QR de l’e-mail, et {0} passe sur l’eSIM.</p>',
          '<p>Scan QR-koden i e-mailen, så flytter {0} til dit eSIM.</p>',
        ]),
      },
    }),
  ]);

/** The codes on the card that prove who holds it. */
const verifyNewSim = (about: PageContext) => {
  // Asks for the PUK and the end of the ICCID. The lengths in the texts go with the checks in
  // activateIdleSimReplacement in sims.ts: exactly 8 digits for the PUK, at least 10 for the SIM
  // number. With a PUK of 7 digits, for instance, the request is refused there as
  // 'invalid_pukCode', so texts and checks have to change together.
  const { say, sayAll } = about;
  // Shown when the SIM behind the numbers is taken. Trying again with the same numbers can't help,
  // so the text sends the customer to the latest e-mail instead of asking for another look at the
  // input.
  const used = sayAll({
    heading: [
      'This eSIM is already in use',
      'Diese eSIM wird schon benutzt',
      'Deze eSIM is al in gebruik',
      'Cette eSIM est déjà utilisée',
      'Dette eSIM er allerede i brug',
    ],
    description: [
      '<p>Please take the numbers from our latest e-mail.</p>',
      '<p>Bitte nehmen Sie die Nummern aus unserer letzten E-Mail.</p>',
      '<p>Gebruik de nummers uit onze laatste e-mail.</p>',
      '<p>Prenez les numéros de notre dernier e-mail.</p>',
      '<p>Brug numrene fra vores seneste e-mail.</p>',
    ],
    buttonText: words.close,
  });
  // One dialog for a wrong PUK and a wrong SIM number. It doesn't say which of them failed and
  // asks to check both, so the text holds in either case.
  const wrong = {
    ...sayAll({
      heading: [
        'These don’t match',
        'Das passt nicht zusammen',
        'Dit klopt niet',
        'Cela ne correspond pas',
        'Det passer ikke',
      ],
      description: [
        '<p>Please check both numbers.</p>',
        '<p>Bitte prüfen Sie beide Nummern.</p>',
        '<p>Controleer beide nummers.</p>',
        '<p>Vérifiez les deux numéros.</p>',
        '<p>Tjek begge numre.</p>',
      ],
      buttonText: words.close,
    }),
  };
  // The title repeats activationHeading from the order page word for word, so that customers find
  // the same name on both; change them together. In the text component, say runs inside the
  // paragraph tags, so one chosen text is wrapped and the tags need not be repeated in five
  // languages.
  return page(
    say([
      'Switch to your eSIM',
      'eSIM einschalten',
      'Schakel over op je eSIM',
      'Passez à votre eSIM',
      'Skift til dit eSIM',
    ]),
    [
      component('text', {
        text: `<p>${say(['Both numbers are in the e-mail with your eSIM.', 'Beide Nummern stehen in der E-Mail mit Ihrer eSIM.', 'Beide nummers staan in de e-mail met je eSIM.', 'Les deux numéros sont dans l’e-mail de votre eSIM.', 'Begge numre står i e-mailen med dit eSIM.'])}</p>`,
      }),
      component('simdetails', {
        ...sayAll({
          pukCodeLabel: ['PUK', 'PUK', 'Pukcode', 'PUK', 'PUK'],
          pukCodePlaceholder: ['8 digits', '8 Ziffern', '8 cijfers', '8 chiffres', '8 cifre'],
          pukCodeErrorRequired: [
            'Please enter the PUK.',
            'Bitte geben Sie die PUK ein.',
            'Vul de pukcode in.',
            'Saisissez le PUK.',
            'Indtast PUK.',
          ],
          pukCodeErrorPattern: [
            'A PUK has 8 digits.',
            'Eine PUK hat 8 Ziffern.',
            'Een pukcode heeft 8 cijfers.',
            'Un PUK a 8 chiffres.',
            'PUK har 8 cifre.',
          ],
          iccidLabel: ['SIM number', 'SIM-Nummer', 'Simnummer', 'Numéro de SIM', 'SIM-nummer'],
          iccidPlaceholder: ['10 digits', '10 Ziffern', '10 cijfers', '10 chiffres', '10 cifre'],
          iccidDescription: [
            'The last 10 digits of the ICCID.',
            'Die letzten 10 Ziffern der ICCID.',
            'De laatste 10 cijfers van de ICCID.',
            'Les 10 derniers chiffres de l’ICCID.',
            'De sidste 10 cifre i ICCID.',
          ],
          iccidErrorRequired: [
            'Please enter the SIM number.',
            'Bitte geben Sie die SIM-Nummer ein.',
            'Vul het simnummer in.',
            'Saisissez le numéro de SIM.',
            'Indtast SIM-nummeret.',
          ],
          iccidErrorPattern: [
            'Please enter exactly 10 digits.',
            'Bitte geben Sie genau 10 Ziffern ein.',
            'Vul precies 10 cijfers in.',
            'Saisissez exactement 10 chiffres.',
            'Indtast præcis 10 cifre.',
          ],
          description: [
            'The old SIM then stops.',
            'Die alte SIM funktioniert dann nicht mehr.',
            'De oude simkaart stopt dan.',
            'L’ancienne SIM s’arrête alors.',
            'Det gamle kort stopper så.',
          ],
          continueButtonLabel: words.next,
        }),
        modalErrorMessages: { ALREADY_USED_PUK_OR_ICCID: used, INVALID_PUK_AND_ICCID: wrong },
      }),
    ],
  );
};

/**
 * The functions are handed over without being called, so a page is built only when it is given a
 * context, with that visitor's language and country. The links made with pathOf cover
 * 'verify-email', 'delivery', 'ordered' and 'esim-ordered'. 'verification-email' and
 * 'verify-new-sim' are not linked from these pages, so search more widely before renaming those
 * two.
 */
export const replacementPages: NonNullable<Feature['pages']> = {
  [sitemap.simSwap[0]]: order,
  'roveriri/sim-replacement/verification-email': (about) => page(about.say(title), [codeByMail(about)]),
  'roveriri/sim-replacement/verify-email': verifyEmail,
  'roveriri/sim-replacement/delivery': delivery,
  'roveriri/sim-replacement/ordered': ordered,
  'roveriri/sim-replacement/esim-ordered': eSimOrdered,
  'roveriri/sim-replacement/verify-new-sim': verifyNewSim,
};
