/*
 * Describes a catalogue offer for content pages, from price and validity to the list of countries
 * where it works. offersOf selects what is on sale and offerDetail assembles the record, drawing
 * on featuresOf for the lines and on smaller helpers for validity, description and amounts.
 * Whether an offer is meant for trips is asked anew at several of these steps, and the answers
 * must agree, as it changes the feature line, the validity, the description and the countries.
 * Costs are in hundredths, data in megabytes. Translations are lists in the order English, German,
 * Dutch, French, Danish, so their positions matter.
 */
import {
  allowancesOf,
  boltonSettingOf,
  type CatalogueOffer,
  FAVOURITE_RENEWAL,
  GB,
  onSale,
  UNLIMITED,
} from '@sandbox/core/catalogue';
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { reducedBy } from '@sandbox/core/money';
import { type FlagName, flags } from '@sandbox/features/pictures/flags';
import { flag, icon } from '@sandbox/features/pictures/pictures';
import { roadsOf } from './offerRoads';
import { isForTrips } from './tripBundles';

/** "15 GB"; the British write it in one word, the French count in Go. */
export function dataSize(
  megabytes: number,
  { country, language }: Pick<PageContext, 'country' | 'language'>,
) {
  // Anything below GB stays in megabytes; the limit itself is already shown as 1 GB.
  const isSmall = megabytes < GB;
  // At most one decimal survives, written in the manner of the language: 7.25 megabytes more or
  // less never show, and 1.5 GB reads "1,5" in German.
  const amount = (isSmall ? megabytes : megabytes / GB).toLocaleString(language, {
    maximumFractionDigits: 1,
  });
  // French counts in octets, so MB and GB end in o there; elsewhere the replacement changes
  // nothing.
  const unit = (isSmall ? 'MB' : 'GB').replace('B', language === 'fr' ? 'o' : 'B');
  // The country decides here, not the language: an English page for the Netherlands still gets "15
  // GB", with the space.
  return country === 'GB' ? `${amount}${unit}` : `${amount} ${unit}`;
}

/** Money in major units as a text, the way content pages hold it: "5", "7.99". */
export const costText = (hundredths: number) =>
  hundredths % 100 ? (hundredths / 100).toFixed(2) : String(hundredths / 100);

/**
 * A lookup by type, then by billing. Add-ons and pay-as-you-go have one word for both ways of
 * billing, while bundles are told apart. The compiler refuses the table if a pair from the
 * catalogue is left out.
 */
const offerTypes = {
  BUNDLE: { PREPAID: 'prepaid', POSTPAID: 'postpaid' },
  BOLTON: { PREPAID: 'bolton', POSTPAID: 'bolton' },
  PAY_AS_YOU_GO: { PREPAID: 'PAY_AS_YOU_GO', POSTPAID: 'PAY_AS_YOU_GO' },
} as const satisfies Record<CatalogueOffer['type'], Record<CatalogueOffer['billing'], string>>;

/**
 * The name comes in the language of the page, so lists have to be sorted after this call, not by
 * code. A malformed code makes Intl.DisplayNames throw; a well-formed unknown one comes back
 * unchanged.
 */
export const countryName = (language: string, country: string) =>
  new Intl.DisplayNames(language, { type: 'region' }).of(country) ?? country;

/** Everywhere else in the list a plan works just as at home. */
export const farAway: string[] = ['CH', 'GB', 'IN', 'TR', 'US'] satisfies FlagName[];

/** What an offer holds, a line each: the icon, the text and what a tap on it explains. */
export function featuresOf(offer: CatalogueOffer, about: Pick<PageContext, 'country' | 'language' | 'say'>) {
  const { say } = about;
  const { data, minutes, texts, internationalMinutes, roamingData } = offer;
  // Lines keep the order in which they are pushed, and offerDetail repeats that order in its
  // lists. A note is optional; where it is left out, the tooltip text becomes empty.
  const lines: { image: Parameters<typeof icon>[0]; text: string; note?: string }[] = [];
  if (data) {
    const size = dataSize(data, about);
    lines.push({
      image: 'data',
      text:
        data === UNLIMITED
          ? say([
              'Unlimited data at full speed',
              'Unbegrenzte Daten mit voller Geschwindigkeit',
              'Onbeperkt data op volle snelheid',
              'Internet illimité à pleine vitesse',
              'Fri data i fuld fart',
            ])
          : say([
              `${size} of 5G data`,
              `${size} mit 5G`,
              `${size} 5G-data`,
              `${size} d’internet en 5G`,
              `${size} 5G-data`,
            ]),
    });
  }
  // Either both are unlimited or both need a number: 100 minutes and 50 texts give "100 minutes
  // and 50 texts". With one of them at 0 or missing there is no line for calls.
  if (minutes === UNLIMITED && texts === UNLIMITED)
    lines.push({
      image: 'calls',
      text: say([
        'Unlimited calls and texts',
        'Unbegrenzt telefonieren und simsen',
        'Onbeperkt bellen en sms’en',
        'Appels et SMS illimités',
        'Fri tale og sms',
      ]),
    });
  else if (minutes && texts)
    lines.push({
      image: 'calls',
      text: say([
        `${minutes} minutes and ${texts} texts`,
        `${minutes} Minuten und ${texts} SMS`,
        `${minutes} minuten en ${texts} sms’jes`,
        `${minutes} minutes et ${texts} SMS`,
        `${minutes} minutter og ${texts} sms’er`,
      ]),
    });
  if (internationalMinutes) {
    // The value is truthy at this point, so a count of undefined can only mean unlimited.
    const count = internationalMinutes === UNLIMITED ? undefined : internationalMinutes;
    lines.push({
      image: 'international',
      text: count
        ? say([
            `${count} minutes to 40 countries`,
            `${count} Minuten in 40 Länder`,
            `${count} minuten naar 40 landen`,
            `${count} minutes vers 40 pays`,
            `${count} minutter til 40 lande`,
          ])
        : say([
            'Unlimited calls to 40 countries',
            'Unbegrenzt in 40 Länder telefonieren',
            'Onbeperkt bellen naar 40 landen',
            'Appels illimités vers 40 pays',
            'Fri tale til 40 lande',
          ]),
      note: say([
        'To landlines and mobiles, for example in India, Poland and the USA.',
        'Ins Festnetz und auf Handys, zum Beispiel in Indien, Polen und den USA.',
        'Naar vaste en mobiele nummers, bijvoorbeeld in India, Polen en de VS.',
        'Vers les fixes et les mobiles, par exemple en Inde, en Pologne et aux États-Unis.',
        'Til fastnet og mobil, for eksempel i Indien, Polen og USA.',
      ]),
    });
  }
  // This test has to come before the one for roaming data. An offer for trips may carry roaming
  // data as well, and the other order would promise it for Europe. Its line names no size and has
  // no note.
  if (isForTrips(offer))
    lines.push({
      image: 'roaming',
      text: say([
        'For trips outside the EU',
        'Für Reisen außerhalb der EU',
        'Voor reizen buiten de EU',
        'Pour les voyages hors UE',
        'Til rejser uden for EU',
      ]),
    });
  else if (roamingData) {
    // The size is part of the plan's data, which the wording says in each language, and not added
    // to it.
    const size = dataSize(roamingData, about);
    lines.push({
      image: 'roaming',
      text: say([
        `${size} of it in Europe`,
        `Davon ${size} in Europa`,
        `Daarvan ${size} in Europa`,
        `Dont ${size} en Europe`,
        `Heraf ${size} i Europa`,
      ]),
      note: say([
        'You can use it in all countries of the European Union, just as you do at home.',
        'Sie nutzen es in allen Ländern der Europäischen Union wie zu Hause.',
        'Je gebruikt het in alle landen van de Europese Unie, net als thuis.',
        'Vous l’utilisez dans tous les pays de l’Union européenne, comme chez vous.',
        'Du bruger det i alle EU-lande som derhjemme.',
      ]),
    });
  }
  return lines;
}

function validityOf(offer: CatalogueOffer, { say }: PageContext) {
  // Offers for trips end after a number of days whatever their billing, so they are kept out of
  // both early returns below.
  const ends = isForTrips(offer);
  // This comes before the billing test: a one-off offer that is postpaid gets an empty text, not
  // "month".
  if (offer.isOneOff && !ends) return '';
  if (offer.billing === 'POSTPAID' && !ends) return say(['month', 'Monat', 'maand', 'mois', 'måned']);
  // Reached by offers for trips and by prepaid ones that aren't one-off. A validity of 14 reads
  // "14 days".
  const days = offer.validity;
  return say([`${days} days`, `${days} Tage`, `${days} dagen`, `${days} jours`, `${days} dage`]);
}

function descriptionOf(offer: CatalogueOffer, { say }: PageContext) {
  // An offer that names no months counts as one month and so never gets the text about a fixed
  // price.
  const { type, months = 1 } = offer;
  // The order of the tests decides. An add-on for trips starts when it is bought and mustn't be
  // described as lasting as long as the plan, which the next test would do.
  if (isForTrips(offer))
    return say([
      'Starts as soon as you buy it.',
      'Beginnt mit dem Kauf.',
      'Begint zodra je het koopt.',
      'Commence dès l’achat.',
      'Begynder, så snart du køber det.',
    ]);
  if (type !== 'BUNDLE')
    return say([
      'Lasts as long as your plan.',
      'Gilt, solange Ihr Tarif läuft.',
      'Geldt zolang je bundel loopt.',
      'Valable pendant votre forfait.',
      'Gælder, så længe din pakke løber.',
    ]);
  // Just bundles get this far. A bundle with 12 months reads "One price for 12 months."; with 1 it
  // falls through to the last text.
  if (months > 1)
    return say([
      `One price for ${months} months.`,
      `Ein Preis für ${months} Monate.`,
      `${months} maanden dezelfde prijs.`,
      `Le même prix pendant ${months} mois.`,
      `Samme pris i ${months} måneder.`,
    ]);
  return say([
    'Ends when you want it to.',
    'Endet, wann Sie möchten.',
    'Stopt wanneer jij wilt.',
    'S’arrête quand vous voulez.',
    'Stopper, når du vil.',
  ]);
}

const formattedUnits: Record<string, string> = { Min: 'Mins' };

/**
 * Pairs of English and Dutch, unlike the lists of five elsewhere, and offerDetail reads them just
 * for the country NL. The keys are the abbreviations of units; a unit that isn't listed falls back
 * to the name of its account.
 */
const dutchNames: Record<string, [string, string]> = {
  MB: ['Data', 'Data'],
  Min: ['Calls', 'Bellen'],
  SMS: ['Texts', 'Sms'],
};

/** The plan that most customers of a country choose wears a tag. */
const favourites = ['110030', '120015', '122025', '130010', '134016', '140080', '150050'];

/** An offer as a content page describes it. */
export function offerDetail(offer: CatalogueOffer, about: PageContext): ContentNode {
  const { language, say } = about;
  const { id, cost, promotion, data } = offer;
  // Four fields below are made from these lines, so they are worked out once and can't drift
  // apart.
  const lines = featuresOf(offer, about);
  const unlimited = say(['Unlimited', 'Unbegrenzt', 'Onbeperkt', 'Illimité', 'Fri data']);
  // Cost and result are in hundredths, which costText expects; the percentage is the first
  // argument. Without a promotion this is undefined, and the fields that use it aren't added.
  const reduced = promotion && costText(reducedBy(promotion.percent, cost));
  const promotionText =
    promotion &&
    say([
      `${promotion.percent}% off for ${promotion.months} months`,
      `${promotion.months} Monate ${promotion.percent} % günstiger`,
      `${promotion.months} maanden ${promotion.percent}% korting`,
      `${promotion.percent} % de remise pendant ${promotion.months} mois`,
      `${promotion.percent} % rabat i ${promotion.months} måneder`,
    ]);
  // Besides the label for minutes, this settles the renewal field, which just bundles of the
  // country FR receive, as the text "true" and not as a boolean.
  const isPlan = offer.type === 'BUNDLE';
  // Later spreads win over earlier keys, so what roadsOf returns can replace the fields above it,
  // but not boltonSetting, which follows. It is handed offerDetail as an argument, so it can
  // describe offers without importing this module. In the country list, membership of farAway has
  // to equal the answer of isForTrips: US appears for trips, DE for the other offers with roaming
  // data, and the page's own country for neither.
  return {
    id,
    offerType: offerTypes[offer.type][offer.billing],
    planName: offer.name[language],
    cost: costText(cost),
    ...(promotion && {
      appPromotionID: promotion.id,
      appPromotionPrice: reduced,
      appPromotionName: promotionText,
      appPromotionMessage: promotionText,
      promotionPrice: reduced,
      promotionMessage: promotionText,
    }),
    ...(id === FAVOURITE_RENEWAL && {
      retentionPromotionInfo: about.sayAll({
        promotionLabel: ['Our tip: 10 GB more as a gift', 'Unser Tipp: 10 GB geschenkt'],
        infoIconText: [
          'The gift comes each month, for a year.',
          'Das Geschenk gibt es ein Jahr lang jeden Monat.',
        ],
      }),
    }),
    validity: validityOf(offer, about),
    description: descriptionOf(offer, about),
    allowanceList: allowancesOf(offer).flatMap(({ allowanceValue, isUnlimited, account }) => {
      // An allowance without an account is left out whole; reading its unit below would throw.
      if (!account) return [];
      // An account may lack a unit; the empty text then matches none of the cases below.
      const unit = account.unit?.abbreviation ?? '';
      // The minutes of an add-on head its card, with no label beside them.
      const suffix = unit === 'Min' && !isPlan ? ' min' : '';
      // 100 minutes read "100 min" in an add-on and "100" in a bundle, while value holds the bare
      // "100" for both. For unlimited allowances the amount is dropped in favour of the word.
      const amount = unit === 'MB' ? dataSize(allowanceValue, about) : `${allowanceValue}${suffix}`;
      return {
        // Dutch cards show it; elsewhere the app knows allowances by the gateway's names.
        name: about.country === 'NL' ? say(dutchNames[unit] ?? [account.name, account.name]) : account.name,
        unit: formattedUnits[unit] ?? unit,
        value: String(allowanceValue),
        formatedValue: isUnlimited ? unlimited : amount,
      };
    }),
    isUnlimited: data === UNLIMITED,
    isUnlimitedMinutes: false,
    unlimitedLabel: unlimited,
    channels: ['app', 'web'],
    productTags: favourites.includes(id)
      ? [
          {
            productTagLabels: say([
              'Most popular',
              'Am beliebtesten',
              'Meest gekozen',
              'Le plus choisi',
              'Mest populær',
            ]),
            tagLabelColor: '#242ee0',
          },
        ]
      : [],
    detailsTitle: say(['What you get', 'Das ist drin', 'Dit krijg je', 'Ce que vous obtenez', 'Det får du']),
    additionalOffers: `<ul>${lines.map(({ text }) => `<li>${text}</li>`).join('\n')}</ul>`,
    additionalOffersWithToolTipInfo: lines.map(({ image, text, note = '' }) => ({
      allowance: text,
      allowanceIcon: icon(image),
      tooltipText: note,
      tooltipIcon: icon('info'),
    })),
    descriptionItems: lines.map(({ text }) => ({ text })),
    productInformationFile: `/content/dam/tuvora/markets/${about.country.toLowerCase()}/legal-files/product-information/${id}.pdf`,
    planInfo: {
      title: say(['What you get', 'Das ist drin', 'Dit krijg je', 'Ce que vous obtenez', 'Det får du']),
      listPlanItem: lines.map(({ text }) => text),
      ...(offer.roamingData && {
        countryTitle: isForTrips(offer)
          ? say(['Works in', 'Gilt in', 'Werkt in', 'Valable dans ces pays', 'Virker i'])
          : say([
              'Works at no extra cost in',
              'Wie zu Hause in',
              'Werkt als thuis in',
              'Comme chez vous dans ces pays',
              'Virker som hjemme i',
            ]),
        countryList: (Object.keys(flags) as FlagName[])
          .filter((code) => code !== about.country && farAway.includes(code) === isForTrips(offer))
          .map((country) => ({
            countryName: countryName(language, country),
            name: countryName(language, country),
            countryFlag: flag(country),
          }))
          .sort((one, other) => one.name.localeCompare(other.name, language)),
      }),
      termsAndConditionsLabel: say([
        'Good to know',
        'Gut zu wissen',
        'Goed om te weten',
        'Bon à savoir',
        'Godt at vide',
      ]),
      termsAndConditionsDescription: `<p>${
        offer.billing === 'POSTPAID'
          ? say([
              'You pay once a month. Unused allowances end with the month.',
              'Sie zahlen einmal im Monat. Was übrig ist, verfällt mit dem Monat.',
              'Je betaalt één keer per maand. Wat over is, vervalt met de maand.',
              'Vous payez une fois par mois. Ce qui reste expire avec le mois.',
              'Du betaler én gang om måneden. Det, du ikke bruger, udløber med måneden.',
            ])
          : say([
              'Starts as soon as you’ve paid. Renew it by hand, or let it renew automatically.',
              'Beginnt, sobald Sie bezahlt haben. Verlängern Sie selbst oder automatisch.',
              'Begint zodra je hebt betaald. Verleng zelf, of laat het automatisch gaan.',
              'Commence dès le paiement. Renouvelez vous-même ou automatiquement.',
              'Starter, når du har betalt. Forny den selv, eller lad den fornyes automatisk.',
            ])
      }</p>`,
    },
    isAllowedForNewCustomers: true,
    isAllowedForExistingCustomers: !offer.isForNewCustomers,
    ...(isPlan && offer.country === 'FR' && { autoRenew: 'true' }),
    ...roadsOf(offer, about, offerDetail),
    boltonSetting: boltonSettingOf(offer),
  };
}

/** The offers of the page's country that are of the kind asked for. */
export const offersOf = (about: PageContext, choice: Parameters<typeof onSale>[0]): ContentNode[] =>
  onSale({ country: about.country, ...choice }).map((offer) => offerDetail(offer, about));
