import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { picture } from '../pictures/pictures';
import { cardTexts } from '../shop/blocks';
import { offersOf } from '../shop/offerDetail';
import { link, linkValue, sitemap } from '../sitemap';
import { addressTexts } from './addressTexts';
import { orderDetails, orderSteps } from './orderDetailsPage';

const emptyCart = (about: PageContext) => {
  const { country, say } = about;
  const nothing = say({
    en: 'Nothing in here yet',
    de: 'Hier ist noch nichts drin',
    nl: 'Hier zit nog niets in',
    fr: 'Rien ici pour le moment',
    da: 'Her er ikke noget endnu',
  });
  const lookAround = say({
    en: 'These are the ones our customers like most.',
    de: 'Diese hier mögen unsere Kunden am liebsten.',
    nl: 'Deze kiezen onze klanten het liefst.',
    fr: 'Voici celles que nos clients préfèrent.',
    da: 'Dem her er vores kunder gladest for.',
  });
  const plans = say({ en: 'Plans', de: 'Tarife', nl: 'Bundels', fr: 'Forfaits', da: 'Pakker' });
  const prepaid = { type: 'BUNDLE', billing: 'PREPAID' } as const;
  const yearly = country === 'GB' ? offersOf(about, { ...prepaid, months: 12 }) : [];
  return page(
    say({ en: 'Your basket', de: 'Ihr Warenkorb', nl: 'Je winkelmand', fr: 'Votre panier', da: 'Din kurv' }),
    [
      component('colortext', {
        text: `<p><img src="${picture('emptyCart')}" alt=""/></p><h2>${nothing}</h2><p>${lookAround}</p>`,
      }),
      component('emptycart', {
        ...cardTexts(about),
        variant: 'secondary',
        emptyBasketText: nothing,
        goBackText: lookAround,
        shopBuyLabel: say({
          en: 'Find your plan',
          de: 'Finden Sie Ihren Tarif',
          nl: 'Vind je bundel',
          fr: 'Trouvez votre forfait',
          da: 'Find din pakke',
        }),
        cartDescription: lookAround,
        buyPlanLabel: say({ en: 'Buy', de: 'Kaufen', nl: 'Kopen', fr: 'Acheter', da: 'Køb' }),
        addToCartLabel: say({
          en: 'Add to basket',
          de: 'In den Warenkorb',
          nl: 'In winkelmand',
          fr: 'Ajouter au panier',
          da: 'Læg i kurven',
        }),
        showDetailsLabel: say({ en: 'Details', de: 'Details', nl: 'Details', fr: 'Détails', da: 'Detaljer' }),
        addOnTabLabel: say({ en: 'Add-ons', de: 'Extras', nl: 'Extra’s', fr: 'Options', da: 'Tilvalg' }),
        dataTabLabel: country === 'GB' ? '30 days' : plans,
        plansTabLabel:
          country === 'GB'
            ? '12 months'
            : say({
                en: 'Small plans',
                de: 'Kleine Tarife',
                nl: 'Kleine bundels',
                fr: 'Petits forfaits',
                da: 'Små pakker',
              }),
        preSelectedTab: 'data',
        expandableAddOnsCardProps: offersOf(about, { type: 'BOLTON', billing: 'PREPAID' }),
        expandableSimPlanCardProps: offersOf(about, { ...prepaid, months: undefined }),
        expandablePlanCardProps: yearly.length ? yearly : offersOf(about, prepaid).slice(0, 2),
        bottomCtas: [
          {
            text: say({
              en: 'See everything',
              de: 'Alles ansehen',
              nl: 'Bekijk alles',
              fr: 'Tout voir',
              da: 'Se alt',
            }),
            style: 'outline',
            link: link(about, 'prepaid'),
            appNavigationType: 'products',
          },
        ],
      }),
      component('button', {
        text: say({
          en: 'Go to the shop',
          de: 'Zum Shop',
          nl: 'Naar de shop',
          fr: 'Aller à la boutique',
          da: 'Gå til butikken',
        }),
        link: link(about, 'prepaid'),
        appNavigationLink: linkValue('prepaid'),
      }),
    ],
  );
};

const orderSubmitted = (about: PageContext) => {
  const { say } = about;
  const thanks = say({ en: 'Thank you!', de: 'Vielen Dank!', nl: 'Dank je wel!', fr: 'Merci !', da: 'Tak!' });
  const number = say({
    en: 'Your order number is {0}.',
    de: 'Ihre Bestellnummer ist {0}.',
    nl: 'Je bestelnummer is {0}.',
    fr: 'Votre numéro de commande est {0}.',
    da: 'Dit ordrenummer er {0}.',
  });
  const toDashboard = say({
    en: 'Go to My Tuvora',
    de: 'Zu Mein Tuvora',
    nl: 'Naar Mijn Tuvora',
    fr: 'Aller à Mon Tuvora',
    da: 'Gå til Mit Tuvora',
  });
  return page(thanks, [
    orderSteps(about, 2),
    component('confirmationmessage', {
      title: thanks,
      orderIdTitle: thanks,
      orderIdSubtitle: number,
      planChangeSubtitle: say({
        en: 'Your plan changes from {1} to {2}.',
        de: 'Ihr Tarif wechselt von {1} zu {2}.',
        nl: 'Je bundel wijzigt van {1} naar {2}.',
        fr: 'Votre forfait passe de {1} à {2}.',
        da: 'Din pakke skifter fra {1} til {2}.',
      }),
      dashboardButtonLabel: toDashboard,
      eSimConfigs: {
        eSimJourneyTitle: say({
          en: 'Your eSIM is ready',
          de: 'Ihre eSIM ist bereit',
          nl: 'Je eSIM is klaar',
          fr: 'Votre eSIM est prête',
          da: 'Dit eSIM er klar',
        }),
        eSimJourneyDesc: say({
          en: 'We’ve sent you an e-mail that sets it up.',
          de: 'Wir haben Ihnen eine E-Mail geschickt, mit der Sie sie einrichten.',
          nl: 'We hebben je een e-mail gestuurd om hem in te stellen.',
          fr: 'Un e-mail vous guide pour l’installer.',
          da: 'Vi har sendt dig en e-mail, der sætter det op.',
        }),
        eSimReplacementDesc: say({
          en: 'It replaces your old SIM within the hour.',
          de: 'Sie ersetzt Ihre alte SIM in einer Stunde.',
          nl: 'Hij vervangt je oude simkaart binnen een uur.',
          fr: 'Elle remplace votre ancienne SIM d’ici une heure.',
          da: 'Det erstatter dit gamle SIM-kort inden for en time.',
        }),
      },
      customerServiceCta: {
        label: say({
          en: 'Any questions?',
          de: 'Noch Fragen?',
          nl: 'Nog vragen?',
          fr: 'Des questions ?',
          da: 'Spørgsmål?',
        }),
        link: link(about, 'contact'),
        appNavigationLink: linkValue('contact'),
      },
      disableAppBottomTabHighlight: false,
    }),
  ]);
};

const personalDetails = (about: PageContext) => {
  const { say } = about;
  return page(
    say({
      en: 'Your details',
      de: 'Ihre Daten',
      nl: 'Jouw gegevens',
      fr: 'Vos coordonnées',
      da: 'Dine oplysninger',
    }),
    [
      orderSteps(about, 0),
      component('personaldetails', {
        ...addressTexts(about),
        yourPersonalDetailsLabel: say({
          en: 'Who is the SIM for?',
          de: 'Für wen ist die SIM-Karte?',
          nl: 'Voor wie is de simkaart?',
          fr: 'Pour qui est la carte SIM ?',
          da: 'Hvem er SIM-kortet til?',
        }),
        firstNameLabel: say({ en: 'First name', de: 'Vorname', nl: 'Voornaam', fr: 'Prénom', da: 'Fornavn' }),
        firstNamePlaceholder: say({ en: 'Emma', de: 'Jonas', nl: 'Sanne', fr: 'Chloé', da: 'Freja' }),
        firstNameErrorRequired: say({
          en: 'Please enter the first name.',
          de: 'Bitte geben Sie den Vornamen ein.',
          nl: 'Vul de voornaam in.',
          fr: 'Indiquez le prénom.',
          da: 'Indtast fornavnet.',
        }),
        firstNameErrorPattern: say({
          en: 'A name has only letters.',
          de: 'Ein Name hat nur Buchstaben.',
          nl: 'Een naam heeft alleen letters.',
          fr: 'Un nom n’a que des lettres.',
          da: 'Et navn har kun bogstaver.',
        }),
        lastNameLabel: say({ en: 'Last name', de: 'Nachname', nl: 'Achternaam', fr: 'Nom', da: 'Efternavn' }),
        lastNamePlaceholder: say({ en: 'Clarke', de: 'Weber', nl: 'de Vries', fr: 'Moreau', da: 'Sørensen' }),
        lastNameErrorRequired: say({
          en: 'Please enter the last name.',
          de: 'Bitte geben Sie den Nachnamen ein.',
          nl: 'Vul de achternaam in.',
          fr: 'Indiquez le nom.',
          da: 'Indtast efternavnet.',
        }),
        lastNameErrorPattern: say({
          en: 'A name has only letters.',
          de: 'Ein Name hat nur Buchstaben.',
          nl: 'Een naam heeft alleen letters.',
          fr: 'Un nom n’a que des lettres.',
          da: 'Et navn har kun bogstaver.',
        }),
        emailAddressLabel: say({
          en: 'E-mail address',
          de: 'E-Mail-Adresse',
          nl: 'E-mailadres',
          fr: 'Adresse e-mail',
          da: 'E-mailadresse',
        }),
        emailAddressPlaceholder: say({
          en: 'name@example.com',
          de: 'name@example.com',
          nl: 'naam@example.com',
          fr: 'nom@example.com',
          da: 'navn@example.com',
        }),
        emailErrorRequired: say({
          en: 'Please enter your e-mail address.',
          de: 'Bitte geben Sie Ihre E-Mail-Adresse ein.',
          nl: 'Vul je e-mailadres in.',
          fr: 'Indiquez votre adresse e-mail.',
          da: 'Indtast din e-mailadresse.',
        }),
        emailErrorPattern: say({
          en: 'This doesn’t look like an e-mail address yet.',
          de: 'Das sieht noch nicht nach einer E-Mail-Adresse aus.',
          nl: 'Dit lijkt nog niet op een e-mailadres.',
          fr: 'Cela ne ressemble pas encore à une adresse e-mail.',
          da: 'Det ligner ikke en e-mailadresse endnu.',
        }),
        existingUserErrorMsg: say({
          en: 'You already have an account with this address. Log in, and we’ll fill in the rest.',
          de: 'Mit dieser Adresse haben Sie schon ein Konto. Melden Sie sich an, dann füllen wir den Rest aus.',
          nl: 'Je hebt al een account met dit adres. Log in, dan vullen wij de rest in.',
          fr: 'Vous avez déjà un compte avec cette adresse. Connectez-vous, nous remplissons le reste.',
          da: 'Du har allerede en konto med denne adresse. Log ind, så udfylder vi resten.',
        }),
        updateDeliveryAddressCheckboxLabel: say({
          en: 'Use this address from now on',
          de: 'Diese Adresse ab jetzt verwenden',
          nl: 'Gebruik dit adres voortaan',
          fr: 'Utiliser cette adresse désormais',
          da: 'Brug denne adresse fremover',
        }),
        saveAddress: say({
          en: 'Save this address',
          de: 'Diese Adresse speichern',
          nl: 'Bewaar dit adres',
          fr: 'Enregistrer cette adresse',
          da: 'Gem adressen',
        }),
        orderDetailsCta: say({ en: 'Continue', de: 'Weiter', nl: 'Verder', fr: 'Continuer', da: 'Fortsæt' }),
      }),
    ],
  );
};

/** From the basket to the thank-you. */
export const checkoutPages: Feature = {
  pages: {
    'cart/empty-cart': emptyCart,
    [sitemap.cart[0]]: orderDetails,
    'cart/personal-details': personalDetails,
    'cart/order-submitted': orderSubmitted,
  },
};
