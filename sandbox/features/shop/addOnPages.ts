/*
 * Builds two shop pages: the add-ons on sale, sorted into tabs, and the free add-on by itself.
 * Offers are gathered for the country and, in the tabbed page, for the customer's billing; each
 * kind then picks its own with has, and listOf turns the picked offers into cards. Both pages
 * share freeAddOns, which limits the free offer to its own country.
 */
import { type CatalogueOffer, FREE_ADD_ON_ID, offerById, onSale } from '@sandbox/core/catalogue';
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import type { IconName } from '../pictures/icons';
import { icon, whiteIcon } from '../pictures/pictures';
import { words } from '../site/words';
import { listOfOffers, tabs } from './blocks/blocks';
import { offerDetail } from './offers/offerDetail';

interface Kind {
  /** What a link calls the tab. */
  identifier: string;
  image: IconName;
  label: Texts;
  title: Texts;
  /**
   * Read only as true or false, so an amount of 0 or a missing one means no.
   */
  has(offer: CatalogueOffer): unknown;
}

/**
 * The order here is the order of the tabs. Kinds may overlap: an offer with both data and minutes
 * appears under two tabs, and one that fits no kind appears under none.
 */
const kinds: Kind[] = [
  {
    identifier: 'data',
    image: 'data',
    label: words.data,
    title: ['More data', 'Mehr Daten', 'Meer data', 'Plus d’internet', 'Mere data'],
    // The category prefix also lets in offers that carry no data amount of their own.
    has: ({ data, categories }) => data || categories.some((name) => name.startsWith('Data')),
  },
  {
    identifier: 'calls',
    image: 'international',
    label: words.calls,
    title: ['More minutes', 'Mehr Minuten', 'Meer minuten', 'Plus de minutes', 'Flere minutter'],
    has: ({ minutes, internationalMinutes }) => minutes || internationalMinutes,
  },
  {
    identifier: 'travel',
    image: 'roaming',
    label: ['Travel', 'Reise', 'Reizen', 'Voyage', 'Rejse'],
    title: ['For your travels', 'Für unterwegs', 'Voor op reis', 'Pour vos voyages', 'Til rejsen'],
    has: ({ roamingData }) => roamingData,
  },
];

/**
 * The fields go on to listOfOffers, where they replace the usual card texts, such as the button's
 * label.
 */
const listOf = (about: PageContext, offers: CatalogueOffer[], fields: ContentNode = {}) =>
  listOfOffers(
    about,
    offers.map((offer) => offerDetail(offer, about)),
    fields,
  );

/**
 * An unknown id becomes an empty list, and flat turns either case into a plain list of one offer
 * or none.
 */
const freeAddOns = ({ country }: PageContext) =>
  [offerById(FREE_ADD_ON_ID) ?? []].flat().filter((offer) => offer.country === country);

const introduction = (title: string, text: string) =>
  component('text', { text: `<h2>${title}</h2><p>${text}</p>` });

/** The add-ons by kind: those of contracts for somebody who has one, else those of prepaid plans. */
export function addOns(about: PageContext) {
  const { say, country, customer } = about;
  // Only the first number counts. A visitor, or a customer without numbers, is treated as prepaid.
  const billing = customer?.numbers[0]?.billing ?? 'PREPAID';
  const offers = [
    ...onSale({ country, type: 'BOLTON', billing }),
    ...(billing === 'POSTPAID' ? freeAddOns(about) : []),
  ];
  // Kinds without an offer are dropped here, before panels and tab settings are made. Both map
  // over this list, so the first setting belongs to the first panel, and so on.
  const sold = kinds.filter(({ has }) => offers.some(has));
  // The label becomes the key of the panel, so two kinds with the same label in one language would
  // merge into one tab.
  const panels = sold.map(({ label, title, has }) => [
    say(label),
    { detailedviewplans: listOf(about, offers.filter(has), { subTitle: say(title) }) },
  ]);

  return page(say(['Add-ons', 'Extras', 'Extra’s', 'Options', 'Tilvalg']), [
    introduction(
      say(['A little extra', 'Ein bisschen mehr', 'Net iets meer', 'Un petit plus', 'Lidt ekstra']),
      say([
        'Ready in seconds, on top of your plan.',
        'In Sekunden da, zusätzlich zu Ihrem Tarif.',
        'Binnen enkele seconden bij je bundel.',
        'En quelques secondes, en plus de votre forfait.',
        'Klar på få sekunder, oven i din pakke.',
      ]),
    ),
    tabs(Object.fromEntries(panels), {
      tabTheme: 'addOnSelector',
      optionalTabConfigs: sold.map(({ identifier, label, image }) => ({
        identifier,
        mobileTitle: say(label),
        defaultIcon: icon(image),
        activeIcon: whiteIcon(image),
      })),
    }),
  ]);
}

/** Germany's page for data that cost nothing. */
export function freeAddOn(about: PageContext) {
  // The customer's billing is not looked at here; in a country without the free offer the page
  // keeps its introduction over an empty list.
  const { say } = about;
  return page(say(['Free data', 'Gratis-Daten']), [
    introduction(
      say(['Run out? This one’s on us', 'Daten leer? Das geht auf uns']),
      say([
        'With a contract you can get 1&nbsp;GB once a month, for nothing.',
        'Mit einem Vertrag holen Sie sich einmal im Monat 1&nbsp;GB, ganz kostenlos.',
      ]),
    ),
    listOf(about, freeAddOns(about), { buttonLabel: say(['Get it free', 'Gratis holen']) }),
  ]);
}
