/*
 * Builds the pages a customer lands on after an order, whether confirmed, queued, not confirmed,
 * or a free add-on that was or wasn't added. The feature at the end maps each address to a
 * function that takes the page context, picks texts in the visitor's language and hands a list of
 * components to the page helper. The two free add-on addresses give only their texts and leave the
 * layout to outcomePage. Country and sign-in decide which components appear, and Britain gets
 * extra blocks of its own. The builders keep nothing between calls, so they can run in any order.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { promotions } from '../dashboard/page/promotions';
import { referTexts } from '../dashboard/page/refer';
import { banner } from '../pictures/pictures';
import { orderSteps, outcomePage } from '../site/journey';
import { link, linkValue } from '../site/sitemap';
import { words } from '../site/words';
import { answers } from '../support/help/article';

/** Britain alone has the secondary design. */
const variantIn = ({ country }: PageContext) => (country === 'GB' ? 'secondary' : 'primary');

/**
 * Collects five texts in one flat object, which confirmation passes on as eSimConfigs. The two
 * activation texts carry their own paragraph tags and the other three are plain, so keep that
 * difference when editing them. The last text quotes menu labels, so renaming those in the app
 * means changing it here in each language.
 */
const eSimTexts = ({ say, ...about }: PageContext) => ({
  ...about.sayAll({
    eSimReplacementActivationTitle: [
      '<p>Your eSIM is on</p>',
      '<p>Ihre eSIM ist aktiv</p>',
      '<p>Je eSIM is actief</p>',
      '<p>Votre eSIM est active</p>',
      '<p>Dit eSIM er aktivt</p>',
    ],
    eSimReplacementActivationDesc: [
      '<p>You can throw the old SIM away.</p>',
      '<p>Die alte SIM können Sie wegwerfen.</p>',
      '<p>Je oude simkaart kan weg.</p>',
      '<p>Vous pouvez jeter l’ancienne SIM.</p>',
      '<p>Du kan smide det gamle kort ud.</p>',
    ],
  }),
  eSimJourneyTitle: say([
    'Your eSIM is ready',
    'Ihre eSIM ist bereit',
    'Je eSIM is klaar',
    'Votre eSIM est prête',
    'Dit eSIM er klar',
  ]),
  eSimJourneyDesc: say([
    'We’ve sent you an e-mail that sets it up.',
    'Wir haben Ihnen eine E-Mail geschickt, mit der Sie sie einrichten.',
    'We hebben je een e-mail gestuurd om hem in te stellen.',
    'Un e-mail vous guide pour l’installer.',
    'Vi har sendt dig en e-mail, der sætter det op.',
  ]),
  eSimReplacementDesc: say([
    'To switch to it, choose “Replace my SIM” under “More”.',
    'Zum Wechseln wählen Sie unter „Mehr“ den Punkt „SIM-Karte ersetzen“.',
    'Overschakelen doe je bij ‘Simkaart vervangen’ onder ‘Meer’.',
    'Pour l’activer, choisissez « Remplacer ma carte SIM » sous « Plus ».',
    'Vælg »Erstat mit SIM-kort« under »Mere« for at skifte til det.',
  ]),
});

/**
 * The title of the page for a submitted order. As in the other lists, a text is found by its
 * position: English, German, Dutch, French, Danish. A translation in the wrong place would appear
 * in the wrong language without any error.
 */
const confirmed = ['Order confirmed', 'Bestellt', 'Besteld', 'Commande validée', 'Bestilt'] as const;

/**
 * Two checks on the country have to agree here. For GB, variantIn gives 'secondary' and the block
 * of that name is added; elsewhere the variant is 'primary', and spreading false adds no key at
 * all. The secondary texts are plain English strings that don't pass through say, so they stay
 * English whatever the language. Their {0} and {1} are sent as they are, to be filled in later,
 * and must survive any rewording.
 */
const confirmation = (about: PageContext) =>
  component('confirmationmessage', {
    variant: variantIn(about),
    ...about.sayAll({
      // The order's number follows it.
      orderIdTitle: [
        'Thank you for your order',
        'Vielen Dank für Ihre Bestellung',
        'Bedankt voor je bestelling',
        'Merci pour votre commande',
        'Tak for din bestilling',
      ],
      orderIdSubtitle: [
        'That’s all done. Your receipt is on its way to you by e-mail.',
        'Alles hat geklappt. Die Bestätigung schicken wir Ihnen per E-Mail.',
        'Het is gelukt. Je bevestiging is per e-mail onderweg.',
        'Tout s’est bien passé. Votre confirmation arrive par e-mail.',
        'Det gik godt. Din kvittering er på vej på e-mail.',
      ],
      dashboardButtonLabel: words.toDashboard,
    }),
    ...(about.country === 'GB' && {
      secondary: {
        title: 'Thank you for your order!',
        subTitle: 'You’ve chosen {0}. Your receipt is on its way to you by e-mail.',
        subTitleWithFreeSim: 'Your SIM goes in the post today, and is with you in two working days.',
        subTitleWithPlanAndFreeSim: 'You’ve chosen {0} and {1}. Your SIM is with you in two working days.',
        orderIdText: 'Order number: {0}',
      },
    }),
    eSimConfigs: eSimTexts(about),
    disableAppBottomTabHighlight: false,
  });

/** The app shows a block to everybody only if it also hides it from somebody: here from nobody who exists. */
const everybody = { showUserType: [''], hideUserType: ['no_one'] };

/** One banner for each order, in turn. */
const banners = (about: PageContext, invitesFriends: boolean) => {
  // Each picture takes its image link and its navigation link from the same target, so both lead
  // to one place. The title is used twice, as the heading and within the banner image, and so
  // needs changing only in the promotion.
  const pictures = [promotions.travel, promotions.family].map(({ art, target, title, text }) => ({
    bannerType: 'imageLink',
    heading: about.say(title),
    bannerImage: banner('strip', art, about.say(title), about.say(text)),
    appBannerImageLink: link(about, target),
    appNavigationLink: linkValue(target),
  }));
  // The invitation goes first when there is one, and the numbering follows the position in this
  // list, starting at 1. With it, the invitation is 1, travel 2 and family 3; without it, travel
  // is 1 and family 2. Adding or moving a banner here therefore renumbers those after it.
  const all = [...(invitesFriends ? [{ bannerType: 'rafLinkGen' }] : []), ...pictures];
  return component('bannercarousel', {
    variant: 'transactional',
    rafProps: referTexts(about),
    banners: all.map((one, index) => ({ ...everybody, ...one, appSequence: index + 1 })),
  });
};

/** The app shows them below a failed payment too, so they fit both. */
const questions = (about: PageContext) =>
  answers(
    about,
    ['Good to know', 'Gut zu wissen', 'Goed om te weten', 'Bon à savoir', 'Godt at vide'],
    [
      [
        [
          'When does an order start?',
          'Ab wann gilt eine Bestellung?',
          'Wanneer gaat een bestelling in?',
          'Quand une commande démarre-t-elle ?',
          'Hvornår starter en bestilling?',
        ],
        [
          'Plans, add-ons and credit within a minute of paying. A new SIM takes two working days.',
          'Tarife, Extras und Guthaben eine Minute nach der Zahlung. Eine neue SIM braucht zwei Werktage.',
          'Bundels, extra’s en tegoed binnen een minuut na het betalen. Een nieuwe simkaart duurt twee werkdagen.',
          'Forfaits, options et crédit une minute après le paiement. Une nouvelle SIM arrive sous deux jours ouvrés.',
          'Pakker, tilvalg og taletid et minut efter betalingen. Et nyt SIM-kort tager to hverdage.',
        ],
      ],
      [
        [
          'Where do I see what I’ve paid?',
          'Wo sehe ich meine Zahlungen?',
          'Waar zie ik wat ik heb betaald?',
          'Où voir mes paiements ?',
          'Hvor ser jeg mine betalinger?',
        ],
        [
          'Under “More”, in “Orders and payments”.',
          'Unter „Mehr“ bei „Bestellungen und Zahlungen“.',
          'Onder ‘Meer’, bij ‘Bestellingen en betalingen’.',
          'Sous « Plus », dans « Commandes et paiements ».',
          'Under »Mere« i »Ordrer og betalinger«.',
        ],
      ],
    ],
  );

/**
 * The block of questions that orderSubmitted uses for GB in place of the general ones. The user
 * type is set after the spread, so it wins over whatever answers may have set, and limits the
 * block to people with an eSIM in their cart.
 */
const eSimQuestions = (about: PageContext) => ({
  ...answers(
    about,
    ['Setting up your eSIM', 'Ihre eSIM einrichten'],
    [
      [
        ['How do I install it?', 'Wie installiere ich sie?'],
        [
          'Open our e-mail on your phone, and tap its link.',
          'Öffnen Sie unsere E-Mail und tippen Sie auf den Link.',
        ],
      ],
    ],
  ),
  showUserType: ['esim_in_cart'],
});

/**
 * Serves both addresses for submitted orders. It reads only the page context and not the order
 * itself, so reloading the page orders nothing again.
 */
const orderSubmitted = (about: PageContext) => {
  const { country, customer } = about;
  // It takes an account to refer friends.
  const invitesFriends = Boolean(customer) && ['GB', 'DE', 'FR'].includes(country);
  // Conditions that fail leave false in the list, so page has to accept such entries. A signed-in
  // GB customer gets the referral block and a carousel that opens with the invitation. In DE and
  // FR there is the referral block but no carousel, in NL and DK a carousel without an invitation,
  // and a guest sees neither. The order of this list is the order of the components handed to
  // page.
  return page(about.say(confirmed), [
    orderSteps(about, 2),
    confirmation(about),
    invitesFriends && component('raflinkgen', referTexts(about)),
    Boolean(customer) && !['DE', 'FR'].includes(country) && banners(about, invitesFriends),
    country === 'GB' ? eSimQuestions(about) : questions(about),
  ]);
};

/**
 * For a plan that was bought while another still runs. It uses the same component as confirmation
 * but sends only three texts: no variant, no secondary block and no eSIM texts, in GB as
 * elsewhere. It also leaves out the order steps, the banners and the questions.
 */
const planWaits = (about: PageContext) =>
  page(about.say(words.thanks), [
    component(
      'confirmationmessage',
      about.sayAll({
        orderIdTitle: [
          'Your next plan is ready',
          'Ihr nächster Tarif steht bereit',
          'Je volgende bundel staat klaar',
          'Votre prochain forfait est prêt',
          'Din næste pakke er klar',
        ],
        orderIdSubtitle: [
          'It starts when the current one ends.',
          'Er beginnt, wenn der jetzige endet.',
          'Hij begint als de huidige stopt.',
          'Il commence à la fin du forfait actuel.',
          'Den starter, når den nuværende slutter.',
        ],
        dashboardButtonLabel: words.toDashboard,
      }),
    ),
  ]);

/**
 * The page for an order without a confirmation. It makes no claim that the payment failed, and any
 * new wording has to keep to that, because the customer may have been charged.
 */
const orderFailed = (about: PageContext) => {
  // The texts are resolved once, before the component is built, because GB needs two of them a
  // second time under other names.
  const texts = about.sayAll({
    errorMessage: [
      'That didn’t work',
      'Das hat nicht geklappt',
      'Dat is niet gelukt',
      'Cela n’a pas fonctionné',
      'Det lykkedes ikke',
    ],
    // Also shown when the reply was lost, and nobody can tell whether the money went.
    errorBody: [
      'We have no confirmation of this order. If money has left your account, please check your e-mail for a receipt before you try again.',
      'Für diese Bestellung fehlt uns die Bestätigung. Falls Geld abgebucht wurde, sehen Sie bitte erst nach, ob Sie per E-Mail einen Beleg erhalten haben.',
      'We hebben geen bevestiging van deze bestelling. Is er toch geld afgeschreven? Kijk dan eerst of je per e-mail een betaalbewijs hebt gekregen.',
      'Nous n’avons pas de confirmation de cette commande. Si votre compte a été débité, cherchez un reçu dans vos e-mails avant de réessayer.',
      'Vi har ingen bekræftelse på denne bestilling. Hvis der er trukket penge, så se efter en kvittering i din e-mail, før du prøver igen.',
    ],
    dashboardButtonLabel: words.toDashboard,
  });
  // In GB errorMessage also becomes the secondary title and errorBody its subtitle, so both
  // designs say the same. Only the message about a refused card is written for GB alone, in
  // English. Elsewhere the secondary block is absent and the variant is 'primary'.
  return page(
    about.say(['Not confirmed', 'Nicht bestätigt', 'Niet bevestigd', 'Non confirmé', 'Ikke bekræftet']),
    [
      component('failedorder', {
        ...texts,
        variant: variantIn(about),
        ...(about.country === 'GB' && {
          secondary: {
            title: texts.errorMessage,
            subTitle: texts.errorBody,
            inCardUsedErrorMessage: 'We can’t take this card. Please pay with one that was issued in the UK.',
          },
        }),
      }),
    ],
  );
};

/** Where an order ends. */
export const resultPages: Feature = {
  pages: {
    'cart/order-submitted': orderSubmitted,
    // The Dutch site has its own address for prepaid orders.
    'cart/prepaid-details/order-submitted': orderSubmitted,
    'cart/queuedOrderSubmitted': planWaits,
    'roveriri/order-failed': orderFailed,
    'cart/free-add-on/added': outcomePage({
      title: ['It’s yours', 'Es gehört Ihnen', 'Hij is van jou', 'C’est à vous', 'Det er dit'],
      text: [
        'Your free add-on is ready on {0}. Enjoy!',
        'Ihr kostenloses Extra steht für {0} bereit. Viel Spaß!',
        'Je gratis extra staat klaar op {0}. Veel plezier!',
        'Votre option gratuite est disponible sur le {0}. Profitez-en !',
        'Dit gratis tilvalg er klar på {0}. God fornøjelse!',
      ],
    }),
    'cart/free-add-on/not-added': outcomePage({
      title: ['Not added', 'Nicht gebucht', 'Niet toegevoegd', 'Option non ajoutée', 'Ikke tilføjet'],
      text: [
        'We couldn’t add it just now. Please try again in a few minutes.',
        'Das hat gerade nicht geklappt. Bitte versuchen Sie es in ein paar Minuten noch einmal.',
        'Het lukte nu even niet. Probeer het over een paar minuten opnieuw.',
        'Nous n’avons pas pu l’ajouter. Réessayez dans quelques minutes.',
        'Det lykkedes ikke lige nu. Prøv igen om et par minutter.',
      ],
      failed: true,
    }),
  },
};
