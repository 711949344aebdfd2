/*
 * Builds the shop's pages in the refreshed look: one with cards that open, one with open cards,
 * and one with only reviews and questions. The two pages with plans share their parts: banner
 * draws the picture on top, cheapest works out its price, and groups turns the catalogue's offers
 * into a tab of plans and a tab of add-ons. They differ in the promotion bubble, in whether the
 * cards are collapsed, and in the component that holds the tabs. All texts and prices follow the
 * country and language of the page context.
 */
import { onSale } from '@sandbox/core/catalogue';
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon, picture } from '../pictures/pictures';
import { link, linkValue, sitemap } from '../site/sitemap';
import { words } from '../site/words';
import { cardTexts, planQuestions, planTexts } from './blocks/blocks';
import { reviewSummary, testimonials } from './blocks/reviewBlocks';
import { offersOf } from './offers/offerDetail';

/**
 * Gives the lowest price of a prepaid plan as text, ready to stand after "From". The formatted
 * price then loses a zero fraction and the space after a leading euro sign: "€ 10,00" becomes
 * "€10", while "10,00 €" becomes "10 €".
 */
function cheapest({ country, language }: PageContext) {
  const plans = onSale({ country, type: 'BUNDLE', billing: 'PREPAID' });
  // Only GB and DK have an entry. The cast is there for the type checker; another country finds
  // undefined at run time and falls back to EUR.
  const currency = { GB: 'GBP', DK: 'DKK' }[country as 'GB' | 'DK'] ?? 'EUR';
  // Language and country together choose the notation, so an English page for the Netherlands uses
  // en-NL.
  const format = new Intl.NumberFormat(`${language}-${country}`, { style: 'currency', currency });
  // cost is in hundredths, so 799 becomes 7.99. There must be at least one plan on sale: Math.min
  // without arguments gives Infinity.
  const price = format.format(Math.min(...plans.map(({ cost }) => cost)) / 100);
  // As the app writes the prices below it: "€7,99", "€10".
  return price.replace(/[.,]00\b/, '').replace(/^€\s/, '€');
}

/**
 * landing puts this word and the price in one title, while plansAndAddOns sends it apart, as
 * preTitle.
 */
const from = ['From', 'Ab', 'Vanaf', 'Dès', 'Fra'] as const;

/** A large picture that leads to the plans, with what a promotion calls out on it. */
const banner = (about: PageContext, image: Parameters<typeof picture>[0], promoBubble: ContentNode) =>
  component('brand-refresh/banners/text-image-banner', {
    sections: [
      {
        imageSection: {
          image: {
            mobile: {
              src: picture(image),
              alt: about.say([
                'See all plans',
                'Zu allen Tarifen',
                'Bekijk alle bundels',
                'Voir tous les forfaits',
                'Til alle pakker',
              ]),
            },
          },
          promoBubble,
        },
        textSection: {
          title: { text: about.say(planTexts.chooseTitle) },
          description: about.say(planTexts.noContract),
          ctas: [{ link: link(about, 'prepaid'), appNavigationLink: linkValue('prepaid') }],
        },
      },
    ],
    trustpilot: reviewSummary(about),
  });

/** Plans and add-ons for product cards. The cards have pop-ups, so their offers link to no page. */
function groups(about: PageContext, { areCollapsed = false } = {}) {
  const { buttonLabel, showLabel } = cardTexts(about);
  const button = (label: string, variant: string, styleVariant: string) => ({
    label,
    variant,
    styleVariant,
    platform: { display: ['app'] },
  });
  // Taking detailsLink out of the offer is what keeps the cards from linking to a page. A
  // collapsed card also gets the plan's name as its description; when areCollapsed is false, the
  // spread adds nothing. Every description item gets the same check icon, in place of an iconImage
  // it may have had.
  const group = (label: string, type: 'BUNDLE' | 'BOLTON') => ({
    label,
    offers: offersOf(about, { type, billing: 'PREPAID' }).map(({ detailsLink, ...offer }) => ({
      ...offer,
      ...(areCollapsed && { collapsedConfig: { descriptionForCollapedMode: offer.planName } }),
      descriptionItems: (offer.descriptionItems as ContentNode[]).map((item) => ({
        ...item,
        iconImage: { mobile: { src: icon('check') } },
      })),
    })),
    productCardCtas: [
      { mode: 'popup', button: button(showLabel, 'outline', 'secondary') },
      { mode: 'buy', button: button(buttonLabel, 'solid', 'primary') },
    ],
  });
  // Plans come before add-ons, and both pages keep that order for their tabs.
  return [
    group(about.say(words.plans), 'BUNDLE'),
    group(about.say(['Add-ons', 'Extras', 'Extra’s', 'Options', 'Tilvalg']), 'BOLTON'),
  ];
}

/**
 * generalLabels comes after the spread, so it replaces a field of that name from cardTexts as a
 * whole. The product information label is a parameter because the pages differ: landing passes the
 * usual button label, and plansAndAddOns passes "No contract".
 */
const listTexts = (about: PageContext, productInfoLabel: string) => ({
  ...cardTexts(about),
  generalLabels: {
    productInfoLabel,
    descriptionItemsTitle: about.say([
      'What you get',
      'Das ist drin',
      'Dit krijg je',
      'Ce que vous obtenez',
      'Det får du',
    ]),
  },
});

/**
 * The label of the dropdown on one page and the title above the cards on the other.
 */
const whatDoYouNeed = [
  'What do you need?',
  'Was brauchen Sie?',
  'Wat heb je nodig?',
  'De quoi avez-vous besoin ?',
  'Hvad har du brug for?',
] as const;

/** A large picture over plans, each in a card that opens. */
const landing = (about: PageContext) => {
  const { say } = about;
  // cheapest and groups both ask for prepaid offers of the page's country, so the price on the
  // banner belongs to the plans below it.
  return page(say(planTexts.chooseTitle), [
    banner(about, 'travel', {
      alignment: 'top-right',
      secondary: {
        title: say(['Free SIM', 'SIM gratis', 'Gratis sim', 'SIM gratuite', 'Gratis SIM']),
        styleVariant: 'secondary',
      },
      main: {
        title: `${say(from)} ${cheapest(about)}`,
        items: [say(['with 5G', 'mit 5G', 'met 5G', 'en 5G', 'med 5G'])],
        version: { mobile: 'expand' },
        styleVariant: 'primary',
      },
    }),
    component('brand-refresh/list/product-list', {
      ...listTexts(about, cardTexts(about).productInformationButtonLabel),
      tabs: { dropdownLabel: say(whatDoYouNeed), items: groups(about, { areCollapsed: true }) },
    }),
  ]);
};

const brand = (about: PageContext) =>
  page('Tuvora', [
    testimonials(about),
    component('brand-refresh/banners/trustpilot-section', { trustpilot: reviewSummary(about) }),
    planQuestions(about),
  ]);

/** The same offers with every card open, on the brand's colour. */
const plansAndAddOns = (about: PageContext) => {
  const { say } = about;
  // One object serves as the extra button of both tabs. link and linkValue get the same target, so
  // change the two together.
  const help = {
    label: say([
      'Help me choose',
      'Hilfe bei der Wahl',
      'Help me kiezen',
      'Aidez-moi à choisir',
      'Hjælp mig med at vælge',
    ]),
    variant: 'outline',
    styleVariant: 'ondark',
    app: { link: link(about, 'help'), appNavigationLink: linkValue('help') },
  };
  // groups leaves the cards open here, as areCollapsed defaults to false. The map adds the help
  // button to the tabs without touching their offers, so landing, which uses the same function,
  // stays without it.
  return page(say(words.plans), [
    banner(about, 'city', {
      secondary: { preTitle: { text: say(from) }, title: cheapest(about), styleVariant: 'secondary' },
    }),
    component('brand-refresh/cards/product-cards', {
      ...listTexts(
        about,
        say(['No contract', 'Ohne Vertrag', 'Zonder contract', 'Sans engagement', 'Ingen binding']),
      ),
      title: { text: say(whatDoYouNeed) },
      tabs: groups(about).map((group) => ({ ...group, ctas: [help] })),
    }),
    planQuestions(about),
  ]);
};

/** The pages of the shop in the refreshed look. */
export const landingPages: Feature = {
  pages: {
    'brand-refresh-page/productlisting-en': landing,
    'brand-refresh-page/en-home': brand,
    [sitemap.productCards[0]]: plansAndAddOns,
  },
};
