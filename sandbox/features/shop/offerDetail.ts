/*
 * Turns a catalogue offer into the record of texts, prices, pictures and switches that describes
 * it on a content page. offersOf picks the offers on sale and hands each to offerDetail, which
 * asks featuresOf for the feature lines once and reuses them for the HTML list, the tooltips and
 * the plan's details. Data sizes go through dataSize and prices through costText, so that amounts
 * look alike in all these places. Costs come in hundredths and data in megabytes, and the page
 * context brings the language, the country and the choice among translations. The functions keep
 * no state between calls.
 */
import {
  allowancesOf,
  boltonSettingOf,
  type CatalogueOffer,
  GB,
  onSale,
  UNLIMITED,
} from '@sandbox/core/catalogue';
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { type FlagName, flags } from '../pictures/flags';
import { flag, icon } from '../pictures/pictures';

/** "15 GB"; the British write it in one word, the French count in Go. */
export function dataSize(
  megabytes: number,
  { country, language }: Pick<PageContext, 'country' | 'language'>,
) {
  // The limit itself counts as large: exactly GB megabytes show as 1 GB, one megabyte less stays
  // in MB. The number and the unit below both hang on this flag and have to change together.
  const isSmall = megabytes < GB;
  // The language sets the decimal mark, and one decimal at most is left: 2.54 becomes "2.5" in
  // English and "2,5" in German.
  const amount = (isSmall ? megabytes : megabytes / GB).toLocaleString(language, {
    maximumFractionDigits: 1,
  });
  // Just the last letter changes for French: MB becomes Mo and GB becomes Go. For the other
  // languages B is replaced by itself.
  const unit = (isSmall ? 'MB' : 'GB').replace('B', language === 'fr' ? 'o' : 'B');
  // The space depends on the country, not on the language: 15 gigabytes are "15GB" for the country
  // GB in whatever language the page is, and "15 GB" for an English page elsewhere.
  return country === 'GB' ? `${amount}${unit}` : `${amount} ${unit}`;
}

/** Money in major units as a text, the way content pages hold it: "5", "7.50". */
export const costText = (hundredths: number) =>
  hundredths % 100 ? (hundredths / 100).toFixed(2) : String(hundredths / 100);

/**
 * The page's word for a pair of type and billing. Billing makes a difference just for bundles; the
 * other types repeat their word so that the lookup in offerDetail needs no special case. The
 * satisfies clause makes the compiler ask for an entry as soon as the catalogue gains a type or a
 * way of billing.
 */
const offerTypes = {
  BUNDLE: { PREPAID: 'prepaid', POSTPAID: 'postpaid' },
  BOLTON: { PREPAID: 'bolton', POSTPAID: 'bolton' },
  PAY_AS_YOU_GO: { PREPAID: 'PAY_AS_YOU_GO', POSTPAID: 'PAY_AS_YOU_GO' },
} as const satisfies Record<CatalogueOffer['type'], Record<CatalogueOffer['billing'], string>>;

/**
 * DE gives "Germany" for en and "Allemagne" for fr. By default Intl.DisplayNames hands back a
 * well-formed code that it doesn't know, but throws a RangeError for a malformed one.
 */
export const countryName = (language: string, country: string) =>
  new Intl.DisplayNames(language, { type: 'region' }).of(country) ?? country;

/** Where an allowance also works: the countries of Europe's roaming zone. */
const roamingCountries = (Object.keys(flags) as FlagName[]).filter(
  (country) => !['CH', 'IN', 'TR', 'US'].includes(country),
);

/** What an offer holds, a line each: the icon, the text and what a tap on it explains. */
export function featuresOf(offer: CatalogueOffer, about: Pick<PageContext, 'country' | 'language' | 'say'>) {
  const { say } = about;
  const { data, minutes, texts, internationalMinutes, roamingData } = offer;
  // The order of the pushes is the order of the lists that offerDetail builds, so moving a block
  // below moves its line on the page. The type of image follows the parameter of icon, which keeps
  // unknown picture names out.
  const lines: { image: Parameters<typeof icon>[0]; text: string; note?: string }[] = [];
  // An amount of 0 or none at all gives no line. UNLIMITED gets in because it is truthy; a size is
  // worked out for it too, but the text for it names no number.
  if (data) {
    const size = dataSize(data, about);
    lines.push({
      image: 'data',
      text:
        data === UNLIMITED
          ? say({
              en: 'Unlimited data at full speed',
              de: 'Unbegrenzte Daten mit voller Geschwindigkeit',
              nl: 'Onbeperkt data op volle snelheid',
              fr: 'Internet illimité à pleine vitesse',
              da: 'Fri data i fuld fart',
            })
          : say({
              en: `${size} of 5G data`,
              de: `${size} mit 5G`,
              nl: `${size} 5G-data`,
              fr: `${size} d’internet en 5G`,
              da: `${size} 5G-data`,
            }),
    });
  }
  // The joint text needs both to be unlimited. Otherwise the number of minutes speaks for calls
  // and texts together, so 200 gives "200 minutes or texts". Without minutes there is no line.
  if (minutes === UNLIMITED && texts === UNLIMITED)
    lines.push({
      image: 'calls',
      text: say({
        en: 'Unlimited calls and texts',
        de: 'Unbegrenzt telefonieren und SMS schreiben',
        nl: 'Onbeperkt bellen en sms’en',
        fr: 'Appels et SMS illimités',
        da: 'Fri tale og sms',
      }),
    });
  else if (minutes)
    lines.push({
      image: 'calls',
      text: say({
        en: `${minutes} minutes or texts`,
        de: `${minutes} Minuten oder SMS`,
        nl: `${minutes} minuten of sms’jes`,
        fr: `${minutes} minutes ou SMS`,
        da: `${minutes} minutter eller sms’er`,
      }),
    });
  if (internationalMinutes) {
    // Zero can't get this far, so undefined stands for unlimited alone and a plain truth test is
    // enough to choose the text.
    const count = internationalMinutes === UNLIMITED ? undefined : internationalMinutes;
    lines.push({
      image: 'international',
      text: count
        ? say({
            en: `${count} minutes to 40 countries`,
            de: `${count} Minuten in 40 Länder`,
            nl: `${count} minuten naar 40 landen`,
            fr: `${count} minutes vers 40 pays`,
            da: `${count} minutter til 40 lande`,
          })
        : say({
            en: 'Unlimited calls to 40 countries',
            de: 'Unbegrenzt in 40 Länder telefonieren',
            nl: 'Onbeperkt bellen naar 40 landen',
            fr: 'Appels illimités vers 40 pays',
            da: 'Fri tale til 40 lande',
          }),
      note: say({
        en: 'To landlines and mobiles, for example in India, Poland and the USA.',
        de: 'Ins Festnetz und auf Handys, zum Beispiel in Indien, Polen und den USA.',
        nl: 'Naar vaste en mobiele nummers, bijvoorbeeld in India, Polen en de VS.',
        fr: 'Vers les fixes et les mobiles, par exemple en Inde, en Pologne et aux États-Unis.',
        da: 'Til fastnet og mobil, for eksempel i Indien, Polen og USA.',
      }),
    });
  }
  if (roamingData) {
    // Roaming data is a share of the data named in the first line, not an extra. An offer with 20
    // GB, 8 of them for roaming, reads "20 GB of 5G data" and later "8 GB of it in Europe"; the
    // same formatting lets readers compare the two.
    const size = dataSize(roamingData, about);
    lines.push({
      image: 'roaming',
      text: say({
        en: `${size} of it in Europe`,
        de: `Davon ${size} in Europa`,
        nl: `Daarvan ${size} in Europa`,
        fr: `Dont ${size} en Europe`,
        da: `Heraf ${size} i Europa`,
      }),
      note: say({
        en: 'You use it in all countries of the European Union as at home.',
        de: 'Sie nutzen es in allen Ländern der Europäischen Union wie zu Hause.',
        nl: 'Je gebruikt het in alle landen van de Europese Unie, net als thuis.',
        fr: 'Vous l’utilisez dans tous les pays de l’Union européenne, comme chez vous.',
        da: 'Du bruger det i alle EU-lande som derhjemme.',
      }),
    });
  }
  // An offer without these allowances gives an empty array, from which offerDetail makes an HTML
  // list with no items.
  return lines;
}

function validityOf(offer: CatalogueOffer, { say }: PageContext) {
  // Postpaid offers run by the month, so the result is the bare unit and the validity in days
  // isn't read. For the others a validity of 30 becomes "30 days".
  if (offer.billing === 'POSTPAID')
    return say({ en: 'month', de: 'Monat', nl: 'maand', fr: 'mois', da: 'måned' });
  const days = offer.validity;
  return say({
    en: `${days} days`,
    de: `${days} Tage`,
    nl: `${days} dagen`,
    fr: `${days} jours`,
    da: `${days} dage`,
  });
}

/**
 * Units without an entry here keep their own abbreviation: Min turns into Mins, MB stays MB.
 */
const formattedUnits: Record<string, string> = { Min: 'Mins' };

/** The plan that most customers of a country choose wears a tag. */
const favourites = ['110030', '120015', '122025', '130010', '134016', '140080', '150050'];

/** An offer as a content page describes it. */
export function offerDetail(offer: CatalogueOffer, about: PageContext): ContentNode {
  const { language, say } = about;
  const { id, cost, promotion, data } = offer;
  // Worked out once, as four fields of the result repeat these lines in different shapes and must
  // agree with each other.
  const lines = featuresOf(offer, about);
  const unlimited = say({
    en: 'Unlimited',
    de: 'Unbegrenzt',
    nl: 'Onbeperkt',
    fr: 'Illimité',
    da: 'Fri data',
  });
  // A cost of 1999 at 15 percent gives 1999 × 85 / 100 = 1699.15, rounded to 1699 and written
  // "16.99". The rounding has to come before costText, which takes whole hundredths: a leftover
  // fraction such as 1000.4 would read "10.00" rather than "10". Without a promotion the result is
  // undefined.
  const reduced = promotion && costText(Math.round((cost * (100 - promotion.percent)) / 100));
  const promotionText =
    promotion &&
    say({
      en: `${promotion.percent}% off for ${promotion.months} months`,
      de: `${promotion.months} Monate ${promotion.percent} % günstiger`,
      nl: `${promotion.months} maanden ${promotion.percent}% korting`,
      fr: `${promotion.percent} % de remise pendant ${promotion.months} mois`,
      da: `${promotion.percent} % rabat i ${promotion.months} måneder`,
    });
  const isPlan = offer.type === 'BUNDLE';
  // Spreading an undefined promotion adds no keys, so an offer without a price cut lacks those
  // fields rather than holding empty ones; the country fields likewise need roaming data. The
  // country list leaves out the page's own country and is sorted after translation, since the
  // order depends on the language: Germany stands under G in English, but under A, as Allemagne,
  // in French.
  return {
    id,
    offerType: offerTypes[offer.type][offer.billing],
    planName: offer.name[language],
    cost: costText(cost),
    ...(promotion && {
      appPromotionPrice: reduced,
      appPromotionName: promotion.id,
      appPromotionMessage: promotionText,
      promotionPrice: reduced,
      promotionMessage: promotionText,
    }),
    validity: validityOf(offer, about),
    description: isPlan
      ? say({
          en: 'Ends when you want it to.',
          de: 'Endet, wann Sie möchten.',
          nl: 'Stopt wanneer jij wilt.',
          fr: 'S’arrête quand vous voulez.',
          da: 'Stopper, når du vil.',
        })
      : say({
          en: 'Lasts as long as your plan.',
          de: 'Gilt, solange Ihr Tarif läuft.',
          nl: 'Geldt zolang je bundel loopt.',
          fr: 'Valable pendant votre forfait.',
          da: 'Gælder, så længe din pakke løber.',
        }),
    allowanceList: allowancesOf(offer).map(({ allowanceValue, isUnlimited, account }) => {
      // An account without a unit gives an empty text here, which then skips the data formatting
      // and stays empty in the result.
      const unit = account.unit?.abbreviation ?? '';
      // Megabytes are the one unit that gets converted for reading; 200 minutes stay "200". The
      // raw number goes into value in either case, while the formatted field shows the word for
      // unlimited instead when the allowance has no limit.
      const amount = unit === 'MB' ? dataSize(allowanceValue, about) : String(allowanceValue);
      return {
        name: account.name,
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
            productTagLabels: say({
              en: 'Most popular',
              de: 'Am beliebtesten',
              nl: 'Meest gekozen',
              fr: 'Le plus choisi',
              da: 'Mest populær',
            }),
            tagLabelColor: '#242ee0',
          },
        ]
      : [],
    detailsTitle: say({
      en: 'What you get',
      de: 'Das ist drin',
      nl: 'Dit krijg je',
      fr: 'Ce que vous obtenez',
      da: 'Det får du',
    }),
    additionalOffers: `<ul>${lines.map(({ text }) => `<li>${text}</li>`).join('')}</ul>`,
    additionalOffersWithToolTipInfo: lines.map(({ image, text, note = '' }) => ({
      allowance: text,
      allowanceIcon: icon(image),
      tooltipText: note,
      tooltipIcon: icon('info'),
    })),
    descriptionItems: lines.map(({ text }) => ({ text })),
    productInformationFile: `/content/dam/tuvora/markets/${about.country.toLowerCase()}/legal-files/product-information/${id}.pdf`,
    planInfo: {
      title: say({
        en: 'What you get',
        de: 'Das ist drin',
        nl: 'Dit krijg je',
        fr: 'Ce que vous obtenez',
        da: 'Det får du',
      }),
      listPlanItem: lines.map(({ text }) => text),
      ...(offer.roamingData && {
        countryTitle: say({
          en: 'Works like at home in',
          de: 'Wie zu Hause in',
          nl: 'Werkt als thuis in',
          fr: 'Comme chez vous dans ces pays',
          da: 'Virker som hjemme i',
        }),
        countryList: roamingCountries
          .filter((country) => country !== about.country)
          .map((country) => ({
            countryName: countryName(language, country),
            name: countryName(language, country),
            countryFlag: flag(country),
          }))
          .sort((one, other) => one.name.localeCompare(other.name, language)),
      }),
      termsAndConditionsLabel: say({
        en: 'Good to know',
        de: 'Gut zu wissen',
        nl: 'Goed om te weten',
        fr: 'Bon à savoir',
        da: 'Godt at vide',
      }),
      termsAndConditionsDescription: `<p>${
        offer.billing === 'POSTPAID'
          ? say({
              en: 'You pay at the end of each month. Unused allowances end with the month.',
              de: 'Sie zahlen am Ende jedes Monats. Was übrig ist, verfällt mit dem Monat.',
              nl: 'Je betaalt aan het eind van elke maand. Wat over is, vervalt dan.',
              fr: 'Vous payez à la fin du mois. Ce qui reste expire avec le mois.',
              da: 'Du betaler sidst på måneden. Ubrugt forbrug udløber med måneden.',
            })
          : say({
              en: 'Starts as soon as you’ve paid. Renew it by hand, or let it renew itself.',
              de: 'Beginnt, sobald Sie bezahlt haben. Verlängern Sie selbst oder automatisch.',
              nl: 'Begint zodra je hebt betaald. Verleng zelf, of laat het automatisch gaan.',
              fr: 'Commence dès le paiement. Renouvelez vous-même ou automatiquement.',
              da: 'Starter, når du har betalt. Forny selv, eller lad den forny sig selv.',
            })
      }</p>`,
    },
    isAllowedForNewCustomers: true,
    isAllowedForExistingCustomers: true,
    boltonSetting: boltonSettingOf(offer),
  };
}

/** The offers of the page's country that are of the kind asked for. */
export const offersOf = (about: PageContext, choice: Parameters<typeof onSale>[0]): ContentNode[] =>
  onSale({ country: about.country, ...choice }).map((offer) => offerDetail(offer, about));
