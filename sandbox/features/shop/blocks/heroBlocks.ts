/*
 * Builds three blocks of the shop's front page: a banner for one chosen plan, a strip about
 * ordering and delivery, and a list of plan benefits. The functions take the page context, turn
 * texts into the page's language with say, and hand plain data to component. Only the banner reads
 * the catalogue: it looks up a plan by country and merges the details from offerDetail and
 * featuresOf with its own texts. Lists of translations run English, German, Dutch, French, Danish,
 * and the position alone ties a text to its language.
 */
import { offerById } from '@sandbox/core/catalogue';
import type { Country } from '@sandbox/core/customers';
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import type { IconName } from '@sandbox/features/pictures/icons';
import { heroPicture, icon } from '@sandbox/features/pictures/pictures';
import { paint } from '@sandbox/features/pictures/shapes';
import { dataSize, featuresOf, offerDetail } from '../offers/offerDetail';
import { cardTexts } from './blocks';

/**
 * One catalogue id for each country; a GB page asks for offerById('110030'). The Record type makes
 * the compiler demand an entry for a newly added country, but it can't tell whether an id exists
 * in the catalogue. heroOffer deals with that when it looks the plan up.
 */
const heroOffers: Record<Country, string> = {
  GB: '110030',
  DE: '120030',
  NL: '130020',
  FR: '140150',
  DK: '150100',
};

/**
 * Used in two places: the banner shows it instead of the plan's own calls text, and benefits has
 * it as a heading. A new wording must work both as a short line on a card and as a title.
 */
const freeCalls: Texts = [
  'Unlimited calls and texts',
  'Telefon- und SMS-Flat',
  'Onbeperkt bellen en sms’en',
  'Appels et SMS illimités',
  'Fri tale og sms',
];

/**
 * The percentage goes in as it is, without rounding: 20 gives "20% off" in English and "20 %
 * Rabatt" in German. German, French and Danish have a space before the sign, English and Dutch
 * have none.
 */
const cutBy = (percent: number): Texts => [
  `${percent}% off`,
  `${percent} % Rabatt`,
  `${percent}% korting`,
  `${percent} % de remise`,
  `${percent} % rabat`,
];

/**
 * The sentences are in the plural, so they expect a promotion of two months or more: 3 gives "For
 * your first 3 months, then the regular price."
 */
const thenRegular = (months: number): Texts => [
  `For your first ${months} months, then the regular price.`,
  `In den ersten ${months} Monaten, danach zum normalen Preis.`,
  `De eerste ${months} maanden, daarna de gewone prijs.`,
  `Les ${months} premiers mois, puis au prix habituel.`,
  `De første ${months} måneder, derefter til normal pris.`,
];

/** The plan that a country's front page puts forward. */
export function heroOffer(about: PageContext) {
  // language is needed beside say because the heading picks offer.name by language itself, to
  // shorten the name before it goes out.
  const { country, language, say } = about;
  const offer = offerById(heroOffers[country]);
  // An id that the catalogue doesn't find ends here, with undefined instead of a block. Callers
  // have to accept that; home puts the result straight into its list of blocks, where other
  // entries can be false.
  if (!offer) return undefined;
  // Settles two things below: which label the banner gets, and whether costTooltipInfo is added.
  // Without a promotion the spread of undefined adds no key.
  const { promotion } = offer;
  // An offer without a data figure counts as 0, so that dataSize gets a number. The result shows
  // only when there is no promotion; otherwise cutBy supplies the label.
  const size = dataSize(offer.data ?? 0, about);
  // In product, offerDetail's fields come first, so the fields after it win where names are the
  // same. The short lines are the features except the one with the image 'data', with freeCalls
  // for the calls and an empty tooltip where a note is missing. Two fixed lines follow: features
  // for data, calls and one other thing give four lines. The heading is shortened only where the
  // name begins with the French words: "Forfait prépayé 10 Go" becomes "Prépayé 10 Go".
  return component('heroproductbanner', {
    promotionDeal: {
      text: promotion
        ? say(cutBy(promotion.percent))
        : say([`${size} deal`, `Deal mit ${size}`, `${size}-deal`, `Offre ${size}`, `${size}-tilbud`]),
      textColor: paint.ink,
      bgColor: paint.lime,
    },
    containerIconForMobile: heroPicture,
    containerIconForMobileAltText: say([
      'A phone with full signal, and a SIM',
      'Ein Handy mit vollem Empfang und eine SIM',
      'Een telefoon met vol bereik en een simkaart',
      'Un téléphone qui capte, et une carte SIM',
      'En telefon med fuldt signal og et SIM-kort',
    ]),
    cardBgColor: paint.mist,
    cardHeading: offer.name[language].replace(/^Forfait prépayé/, 'Prépayé'),
    simBgColor: paint.navy,
    previewIcon: icon('check'),
    productInformationFileLabel: cardTexts(about).productInformationButtonLabel,
    cta: {
      text: say(['Get this deal', 'Jetzt sichern', 'Pak deze deal', 'J’en profite', 'Få tilbuddet']),
      textColor: paint.white,
      bgColor: paint.navy,
    },
    enableTrustpilotHeader: true,
    product: {
      ...offerDetail(offer, about),
      // The card has one short line for each.
      additionalOffersWithToolTipInfo: [
        ...featuresOf(offer, about)
          .filter(({ image }) => image !== 'data')
          .map(({ image, text, note = '' }) => ({
            allowance: image === 'calls' ? say(freeCalls) : text,
            tooltipText: note,
          })),
        {
          allowance: say([
            'No contract',
            'Ohne Vertrag',
            'Zonder contract',
            'Sans engagement',
            'Ingen binding',
          ]),
        },
        { allowance: say(['5G included', '5G inklusive', 'Inclusief 5G', '5G incluse', 'Med 5G']) },
      ],
      ...(promotion && {
        costTooltipInfo: say(thenRegular(promotion.months)),
      }),
    },
  });
}

/** A reason to order today. */
export const promoSummary = ({ say }: PageContext) =>
  component('promosummary', {
    icon: { mobileSrc: icon('delivery') },
    title: say([
      'Ordered in five minutes',
      'In fünf Minuten bestellt',
      'In vijf minuten besteld',
      'Commandée en cinq minutes',
      'Bestilt på fem minutter',
    ]),
    promotionDescriptionforMobile: `<p>${say([
      'Your SIM is with you in two working days. <b>Delivery is free.</b>',
      'Ihre SIM ist in zwei Werktagen da. <b>Versand kostenlos.</b>',
      'Je simkaart is binnen twee werkdagen in huis. <b>Gratis bezorgd.</b>',
      'Votre carte SIM arrive en deux jours ouvrés. <b>Livraison gratuite.</b>',
      'Dit SIM-kort er hos dig om to hverdage. <b>Gratis levering.</b>',
    ])}</p>`,
    promoColors: {
      promoContainerBackgroundColor: paint.leaf,
      promoContainerBorderColor: paint.lime,
      promoTitleTextColor: paint.navy,
    },
  });

/**
 * An entry is an icon name, a title and then any number of heading and text pairs, which
 * planBenefits collects with its rest pattern. The first entry has two pairs, so it becomes a
 * category with two details. Order matters: planBenefits sets defaultCategory by index 0, so
 * putting another subject first changes which one starts open. It also wraps each text in a
 * paragraph, so the texts here carry no paragraph tags of their own.
 */
const benefits: [image: IconName, title: Texts, ...lines: [heading: Texts, text: Texts][]][] = [
  [
    'plan',
    ['In every plan', 'In jedem Tarif', 'In elke bundel', 'Dans chaque forfait', 'I alle pakker'],
    [
      freeCalls,
      [
        'To all mobiles and landlines at home.',
        'In alle Handynetze und ins Festnetz im Inland.',
        'Naar alle mobiele en vaste nummers in eigen land.',
        'Vers tous les mobiles et les fixes du pays.',
        'Til alle mobil- og fastnetnumre herhjemme.',
      ],
    ],
    [
      [
        'Hotspot included',
        'Hotspot inklusive',
        'Hotspot inbegrepen',
        'Partage de connexion inclus',
        'Internetdeling inkluderet',
      ],
      [
        'Share your data with your laptop or your friends.',
        'Teilen Sie Ihre Daten mit dem Laptop oder mit Freunden.',
        'Deel je data met je laptop of je vrienden.',
        'Partagez vos données avec votre ordinateur ou vos amis.',
        'Del dine data med din computer eller dine venner.',
      ],
    ],
  ],
  [
    'swap',
    ['Easy to switch', 'Leicht gewechselt', 'Makkelijk overstappen', 'Changer sans effort', 'Nemt at skifte'],
    [
      [
        'Your number comes with you',
        'Ihre Nummer kommt mit',
        'Je nummer gaat mee',
        'Votre numéro vous suit',
        'Dit nummer følger med',
      ],
      [
        'We move it for you, within a working day.',
        'Wir holen sie für Sie herüber, innerhalb eines Werktags.',
        'Wij zetten het voor je over, binnen een werkdag.',
        'Nous le transférons pour vous, en un jour ouvré.',
        'Vi flytter det for dig inden for én hverdag.',
      ],
    ],
    [
      [
        'No credit check',
        'Keine Bonitätsprüfung',
        'Geen kredietcheck',
        'Sans justificatif de revenus',
        'Ingen kreditvurdering',
      ],
      [
        'You pay in advance, so we have nothing to ask.',
        'Sie zahlen im Voraus, also fragen wir nicht nach.',
        'Je betaalt vooraf, dus we hoeven niets te vragen.',
        'Vous payez d’avance : nous n’avons rien à demander.',
        'Du betaler forud, så vi behøver ikke spørge.',
      ],
    ],
  ],
  [
    'wallet',
    ['No surprises', 'Keine Überraschungen', 'Geen verrassingen', 'Sans surprise', 'Ingen overraskelser'],
    [
      [
        'You can’t overspend',
        'Volle Kostenkontrolle',
        'Grip op je kosten',
        'Budget maîtrisé',
        'Intet overforbrug',
      ],
      [
        'When your data is used up, it stops, unless you have credit.',
        'Sind die Daten verbraucht, stoppt das Surfen, außer Sie haben Guthaben.',
        'Is je data op, dan stopt die, tenzij je beltegoed hebt.',
        'Une fois les données épuisées, internet s’arrête, sauf si vous avez du crédit.',
        'Når dine data er brugt, stopper de, medmindre du har taletid.',
      ],
    ],
  ],
];

/** What comes with every plan, by subject; the first one is open. */
export const planBenefits = ({ say }: PageContext) =>
  component('planbenefits', {
    categoryPageBgColor: paint.white,
    categoryDetailsBgColor: paint.mist,
    categoryDetailsBorderColor: paint.sky,
    categoryTitleTextColor: paint.navy,
    categories: benefits.map(([image, title, ...lines], index) => ({
      categoryTitle: say(title),
      mobileCategoryLogo: icon(image),
      categoryOpenIcon: icon('chevronUp'),
      categoryCloseIcon: icon('chevronDown'),
      defaultCategory: index === 0,
      mobileCategoryDetailsTickMark: icon('check'),
      categoryDetails: lines.map(([heading, text]) => ({
        heading: say(heading),
        description: `<p>${say(text)}</p>`,
      })),
    })),
  });
