/*
 * Builds the pages on the way to a new SIM: the plans on offer, the choice between card and eSIM,
 * and the questions a cart asks about the number. Each page is a function from the page context to
 * a list of components, and the map at the end gives it its path. The functions don't call one
 * another and share no changing state; what they have in common are the title, the block with the
 * chosen plan and a few lists of texts. The country decides about tabs, networks and one heading.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { supportCard, transferFields } from '../contracts/contractForm';
import { icon, picture, pictureSvg } from '../pictures/pictures';
import { offerList, tabs } from '../shop/blocks/blocks';
import { phoneForm } from '../simReplacement/phones';
import { link, sitemap } from '../site/sitemap';
import { words } from '../site/words';

/**
 * Shared by the plans page and the choice of SIM type. Without as const the list would widen to
 * string[] and lose its fixed length of five, one text for each language.
 */
const title = ['A new SIM', 'Neue SIM', 'Nieuwe simkaart', 'Nouvelle SIM', 'Nyt SIM-kort'] as const;

/** The SIM, and the plans that can come with it. */
const teaser = (about: PageContext) => {
  const { say, country } = about;
  const heading = say([
    'Free, and with you in two working days',
    'Kostenlos und in zwei Werktagen da',
    'Gratis, in twee werkdagen in huis',
    'Gratuite, chez vous en deux jours ouvrés',
    'Gratis, og hos dig om to hverdage',
  ]);
  const text = say([
    'Choose the plan for your new SIM.',
    'Wählen Sie den Tarif für Ihre neue SIM.',
    'Kies de bundel voor je nieuwe simkaart.',
    'Choisissez le forfait de votre nouvelle SIM.',
    'Vælg pakken til dit nye SIM-kort.',
  ]);
  // These plans are shown in every country, either under the first tab or straight on the page.
  // The term is left undefined here, in contrast to the 12 months asked for further down.
  const plans = offerList(about, { type: 'BUNDLE', billing: 'PREPAID', months: undefined });
  // Britain and Germany would draw the text a second time on a page without tabs.
  const hasTabs = country === 'GB' || country === 'DE';
  // This label is also the key of the first tab, so it has to differ from '12 months', or the
  // second list would replace the first. Countries without tabs never show it.
  const monthly =
    country === 'GB'
      ? '30 days'
      : say(['No contract', 'Ohne Vertrag', 'Zonder contract', 'Sans engagement', 'Uden binding']);
  // The list is put together for every country, but only Britain places it. Elsewhere the
  // condition in the spread is false, and spreading false adds no key: Germany ends up with one
  // tab, Britain with two, the monthly one first because keys like these keep the order in which
  // they were added.
  const year = offerList(about, { type: 'BUNDLE', billing: 'PREPAID', months: 12 });
  // The offers come last in either layout. The tabs function takes an object from label to
  // content, whereas a page without tabs gets the list itself as its third block.
  return page(say(title), [
    component('image', { mobileImage: pictureSvg('sim'), src: picture('sim') }),
    component('text', { text: `<h3>${heading}</h3><p>${text}</p>` }),
    hasTabs
      ? tabs({
          [monthly]: { detailedviewplans: plans },
          ...(country === 'GB' && { '12 months': { detailedviewplans: year } }),
        })
      : plans,
  ]);
};

/** A SIM for the post, or an eSIM for phones that can take one. */
const simType = (about: PageContext) => {
  // Both the list of kinds and the phone check belong to one component, so the whole choice is a
  // single block on the page.
  const { say, sayAll } = about;
  // The values SIM and ESIM stay the same in every language; only their labels are translated. The
  // confirm button leads to freeSim, the sitemap entry under which the plans page is listed. The
  // fields of the phone form are spread first, so the two buttons and the feedback modal after
  // them win over fields of the same name; moving the spread to the end would turn that round. The
  // modal offers a SIM card as the way on while the phone is being checked.
  return page(say(title), [
    component('sim-type-selection', {
      title: `<h3>${say(['Which kind?', 'Welche Art?', 'Welke soort?', 'Quel type ?', 'Hvilken slags?'])}</h3>`,
      items: [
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
      ],
      eSimOnlyFlowDescription: `<p>${say(['First, a look at your phone.', 'Erst ein Blick auf Ihr Handy.', 'Eerst even kijken naar je telefoon.', 'D’abord, un coup d’œil à votre téléphone.', 'Først et kig på din telefon.'])}</p>`,
      confirmButtonProps: { text: say(words.next), appLink: link(about, 'freeSim') },
      esimCompatibilityFormProps: {
        ...phoneForm(about),
        submitCta: { style: 'solid' },
        continueCta: { style: 'solid' },
        feedbackModalProps: {
          image: { src: icon('check') },
          ...sayAll({
            title: words.thanks,
            description: [
              'We’ll check your phone. Until then a SIM card does the job.',
              'Wir prüfen Ihr Handy. Bis dahin tut es eine SIM-Karte.',
              'We controleren je telefoon. Tot dan kan het met een simkaart.',
              'Nous vérifions votre téléphone. En attendant, une carte SIM fera l’affaire.',
              'Vi tjekker din telefon. Indtil da klarer et SIM-kort det.',
            ],
          }),
          buttons: {
            continue: {
              label: say([
                'Send me a SIM card',
                'SIM-Karte bestellen',
                'Stuur me een simkaart',
                'Recevoir une carte SIM',
                'Send mig et SIM-kort',
              ]),
            },
          },
        },
      },
    }),
  ]);
};

/** The plan that is being ordered, over each question of the order. */
const chosenPlan = ({ sayAll }: PageContext) =>
  component(
    'dynamiccart',
    sayAll({
      selectedPlanLabel: ['You’ve chosen', 'Ihre Wahl', 'Je koos', 'Votre choix', 'Du har valgt'],
      viewPlanAccordianLabel: words.details,
      hidePlanAccordianLabel: ['Less', 'Weniger', 'Minder', 'Moins', 'Færre'],
    }),
  );

/**
 * Asks whether the plan is for a number the customer has here or for a new one. It uses the same
 * porting component as the next page, with the chosen plan above it in both.
 */
const forWhichNumber = (about: PageContext) =>
  page(about.say(['Your number', 'Ihre Nummer', 'Je nummer', 'Votre numéro', 'Dit nummer']), [
    chosenPlan(about),
    component('porting', {
      ...about.sayAll({
        description: [
          'Which number is the plan for?',
          'Für welche Nummer ist der Tarif?',
          'Voor welk nummer is de bundel?',
          'Pour quel numéro est ce forfait ?',
          'Hvilket nummer er pakken til?',
        ],
        ctaOneLable: [
          'My Tuvora number',
          'Meine Tuvora-Nummer',
          'Mijn Tuvora-nummer',
          'Mon numéro Tuvora',
          'Mit Tuvora-nummer',
        ],
        ctaTwoLable: [
          'A new number',
          'Eine neue Nummer',
          'Een nieuw nummer',
          'Un nouveau numéro',
          'Et nyt nummer',
        ],
      }),
      // Without a link the login goes on to the checkout.
      ctaOneLink: '',
    }),
  ]);

/**
 * Differs from the page before only in its question and its two answers: here the number to keep
 * comes from another network. A change to the layout of one probably belongs in the other as well,
 * since they don't share the code for it.
 */
const keepNumber = (about: PageContext) =>
  page(about.say(['Your number', 'Ihre Nummer', 'Je nummer', 'Votre numéro', 'Dit nummer']), [
    chosenPlan(about),
    component('porting', {
      ...about.sayAll({
        description: [
          'Do you have a number you’d like to keep?',
          'Möchten Sie eine Nummer behalten?',
          'Heb je een nummer dat je wilt houden?',
          'Avez-vous un numéro à garder ?',
          'Har du et nummer, du vil beholde?',
        ],
        ctaOneLable: [
          'Yes, I’ll bring it',
          'Ja, ich bringe sie mit',
          'Ja, ik neem het mee',
          'Oui, je le garde',
          'Ja, jeg tager det med',
        ],
        ctaTwoLable: [
          'No, a new one',
          'Nein, eine neue',
          'Nee, een nieuw nummer',
          'Non, un nouveau',
          'Nej, et nyt',
        ],
      }),
      ctaOneLink: '',
    }),
  ]);

/**
 * The networks a number can come from, listed in the order in which the select shows them. Every
 * country needs an entry, because the port-in page maps over operators[country] without a fallback
 * and would throw on a missing one.
 */
const operators = {
  GB: ['EE', 'O2', 'Three', 'Vodafone'],
  DE: ['1&1', 'O2', 'Telekom', 'Vodafone'],
  NL: ['KPN', 'Odido', 'Vodafone'],
  FR: ['Bouygues', 'Free', 'Orange', 'SFR'],
  DK: ['3', 'Norlys', 'TDC', 'Telenor'],
};

/**
 * Heading of the port-in page in Germany; the other countries get the next list in its place.
 */
const whereIsIt = [
  'Where is it now?',
  'Wo ist sie jetzt?',
  'Waar is het nu?',
  'Où est-il actuellement ?',
  'Hvor er det nu?',
] as const;

/**
 * Each language quotes the label of the button that puts the transfer off, word for word as in
 * doitLaterButtonLabel below. Change one and the other has to follow, or the heading names a
 * button that isn't there.
 */
const onlyGermanNumbers = [
  'Only a German number can be moved with the order. For any other, choose “I’ll do it later”.',
  'Nur eine deutsche Nummer kann gleich mit. Für jede andere wählen Sie „Das mache ich später“.',
  'Alleen een Duits nummer kan meteen mee. Kies anders ‘Dat doe ik later’.',
  'Seul un numéro allemand peut être transféré dès la commande. Sinon, choisissez « Je le ferai plus tard ».',
  'Kun et tysk nummer kan følge med ordren. Vælg ellers »Det gør jeg senere«.',
] as const;

/**
 * Asks for everything a transfer needs on one form: birthday, number, old network and consents.
 * The label of the number asks for 4915 and nine digits, thirteen in all, in every country, which
 * is the German format the heading outside Germany speaks of.
 */
const bringNumber = (about: PageContext) => {
  // The country picks the heading and the networks, while the language comes from sayAll. A German
  // page read in English thus has English labels over German networks.
  const { country, sayAll } = about;
  // These texts come from the contract form, so the wording of the consents is the same in both
  // places. They go into the component as they are, outside sayAll, because that group holds lists
  // of texts to choose from.
  const transfer = transferFields(about);
  // Only the consent about usage gets an asterisk after it; the one about advertising has none.
  // Each network is shown by its name and sent on in capitals: Telekom has the value TELEKOM,
  // while 1&1 stays as it is. The support card follows the form as a block of its own.
  return page(
    about.say([
      'Bring your number',
      'Nummer mitbringen',
      'Neem je nummer mee',
      'Gardez votre numéro',
      'Tag dit nummer med',
    ]),
    [
      component('simportin', {
        ...sayAll({
          pretitle: ['Your number', 'Ihre Nummer', 'Je nummer', 'Votre numéro', 'Dit nummer'],
          title: country === 'DE' ? whereIsIt : onlyGermanNumbers,
          dobTitle: ['Date of birth', 'Geburtsdatum', 'Geboortedatum', 'Date de naissance', 'Fødselsdato'],
          dobDesc: [
            'Your old network asks for it.',
            'Ihr alter Anbieter fragt danach.',
            'Je oude aanbieder vraagt erom.',
            'Votre ancien opérateur la demande.',
            'Dit gamle selskab spørger om den.',
          ],
          dayFieldErrorMessage: [
            'Please check the day.',
            'Bitte prüfen Sie den Tag.',
            'Controleer de dag.',
            'Vérifiez le jour.',
            'Tjek dagen.',
          ],
          monthFieldErrorMessage: [
            'Please check the month.',
            'Bitte prüfen Sie den Monat.',
            'Controleer de maand.',
            'Vérifiez le mois.',
            'Tjek måneden.',
          ],
          yearFieldErrorMessage: [
            'Please check the year.',
            'Bitte prüfen Sie das Jahr.',
            'Controleer het jaar.',
            'Vérifiez l’année.',
            'Tjek året.',
          ],
          // It is also what the form says of a wrong number.
          mobileNumberLabel: [
            'Your number: 4915 and nine digits',
            'Ihre Nummer: 4915 und neun Ziffern',
            'Je nummer: 4915 en negen cijfers',
            'Votre numéro : 4915 et neuf chiffres',
            'Dit nummer: 4915 og ni cifre',
          ],
          currentProviderLabel: [
            'Your network',
            'Ihr Anbieter',
            'Je aanbieder',
            'Votre opérateur',
            'Dit selskab',
          ],
          currentProviderDefaultSelectValue: ['Choose', 'Wählen', 'Kies', 'Choisir', 'Vælg'],
          contractInfo: [
            '<p>My contract there has ended, or may be ended.</p>',
            '<p>Mein Vertrag dort ist beendet oder darf beendet werden.</p>',
            '<p>Mijn contract daar is afgelopen of mag worden opgezegd.</p>',
            '<p>Mon contrat chez cet opérateur est terminé ou peut être résilié.</p>',
            '<p>Min aftale med selskabet er slut eller må opsiges.</p>',
          ],
          partnersInfo: [
            '<p>Offers from partners, too.</p>',
            '<p>Auch von Partnern.</p>',
            '<p>Ook van partners.</p>',
            '<p>Celles des partenaires aussi.</p>',
            '<p>Også fra partnere.</p>',
          ],
          moreLabel: words.more,
          continueButtonLabel: words.next,
          cancelbuttonlabel: words.cancel,
          doitLaterButtonLabel: [
            'I’ll do it later',
            'Das mache ich später',
            'Dat doe ik later',
            'Je le ferai plus tard',
            'Det gør jeg senere',
          ],
        }),
        currentProviderDesc: transfer.currentProviderInfoDescription,
        portingInfo: `<p>${transfer.currentProviderUsageAcceptanceLabel}*</p>`,
        advertisingInfo: `<p>${transfer.currentProviderAdvertisingAcceptanceLabel}</p>`,
        currentProvidersOptions: operators[country].map((name) => ({
          key: name,
          name,
          value: name.toUpperCase(),
        })),
      }),
      supportCard(about),
    ],
  );
};

/** Which of several numbers a purchase is for. */
const chooseNumber = (about: PageContext) =>
  page(about.say(['Which number?', 'Welche Nummer?', 'Welk nummer?', 'Quel numéro ?', 'Hvilket nummer?']), [
    component(
      'dashboard/simswitch',
      about.sayAll({
        simSwitchTitle: [
          'Which contract will you renew?',
          'Welchen Vertrag verlängern Sie?',
          'Welk abonnement verleng je?',
          'Quel numéro renouveler ?',
          'Hvilket nummer skal fornyes?',
        ],
        simSwitchSubtitle: [
          'You keep your number.',
          'Ihre Nummer bleibt.',
          'Je houdt je nummer.',
          'Vous gardez votre numéro.',
          'Du beholder dit nummer.',
        ],
        topUpHeading: words.topUp,
        topUpSubTitle: [
          'Which number needs credit?',
          'Welche Nummer braucht Guthaben?',
          'Welk nummer heeft tegoed nodig?',
          'Quel numéro recharger ?',
          'Hvilket nummer vil du tanke op?',
        ],
        updatePlanSubTitle: [
          'Which number is it for?',
          'Für welche Nummer?',
          'Voor welk nummer?',
          'Pour quel numéro ?',
          'Hvilket nummer er det til?',
        ],
        currentBalanceText: words.credit,
        continueCtaLable: words.next,
      }),
    ),
  ]);

/**
 * Two paths lead to the same plans page, one from the sitemap and one written out, so a change to
 * teaser shows on both. The functions are listed without being called and get their context for
 * each page. The last entry serves renewals, top-ups and plan changes alike: its component
 * receives a subtitle for each of them at once.
 */
export const newSimPages: NonNullable<Feature['pages']> = {
  [sitemap.freeSim[0]]: teaser,
  'prepaid/kostenlose-simkarte': teaser,
  [sitemap.simType[0]]: simType,
  'cart/tuvora-sim-choice': forWhichNumber,
  'cart/mobile-number-from-another-operator-choice': keepNumber,
  'cart/sim-port-in': bringNumber,
  'cart/mobile-number-selection': chooseNumber,
};
