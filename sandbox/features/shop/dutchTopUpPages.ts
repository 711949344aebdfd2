/*
 * Builds the Dutch top-up pages: credit, plans and add-ons, extras for contracts, a page on why to
 * choose prepaid, and the small fragments that pop-ups show. The offers are read from the
 * catalogue once, when the module loads, and the lists are shared by all the pages. row turns an
 * offer into a product line, with summaryOf for its description, and points plans and add-ons to a
 * fragment. dutchTopUpPages registers a fragment for the same two lists, so lines and fragments
 * have to stay in step.
 */
import { type CatalogueOffer, DATA_CAP_ID, GB, onSale } from '@sandbox/core/catalogue';
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { icon } from '../pictures/pictures';
import { link, type SiteLink, sitemap } from '../site/sitemap';
import { words } from '../site/words';

// Topping up in the Netherlands: texts in English and Dutch.

const offersOf = (type: CatalogueOffer['type'], billing: CatalogueOffer['billing'] = 'PREPAID') =>
  onSale({ country: 'NL', billing, type });

/**
 * Of the prepaid pay-as-you-go offers, only those whose id has this prefix are shown as credit.
 */
const credit = offersOf('PAY_AS_YOU_GO').filter(({ id }) => id.startsWith('TUVORAONE'));
/**
 * row looks for an offer in bundles and addOns by object identity, not by id. Rows must be made
 * from the objects in these lists; a copy of an offer would lose its path to a fragment.
 */
const bundles = offersOf('BUNDLE');
const addOns = offersOf('BOLTON');
/**
 * These belong to contracts, hence POSTPAID. The offer with DATA_CAP_ID is kept off the list of
 * extras.
 */
const extras = offersOf('BOLTON', 'POSTPAID').filter(({ id }) => id !== DATA_CAP_ID);

/**
 * The name of a fragment's page, without a language. It serves both as the key in dutchTopUpPages
 * and as the middle of fragmentPath, so the two can't drift apart.
 */
const fragment = (name: string) => `mobile-app/top-up-fragments/${name}`;
/**
 * Adds the language in front and the content node behind: "bundles" on a Dutch page gives
 * /nl/mobile-app/top-up-fragments/bundles/jcr:content.
 */
const fragmentPath = ({ language }: PageContext, name: string) =>
  `/${language}/${fragment(name)}/jcr:content`;

/**
 * Descriptions for extras that can't be described by an amount of data, by offer id. The numeric
 * keys are strings at run time, so they match the ids. summaryOf gets here only when an offer has
 * no data.
 */
const extraTexts: Record<string, Texts> = {
  136001: ['To every number in the EU', 'Naar elk nummer in de EU'],
  136002: ['Up to 300 instead of 150 Mbps', 'Tot 300 in plaats van 150 Mbps'],
  136003: ['From the Netherlands to 40 countries', 'Vanuit Nederland naar 40 landen'],
};

/**
 * The order of the tests matters. Type comes first, because a bundle can have data too and must
 * not be described as something on top of a plan. Data comes next, then a text of the offer's own,
 * and minutes last.
 */
function summaryOf({ id, type, data, internationalMinutes: minutes, validity: days }: CatalogueOffer): Texts {
  if (type === 'PAY_AS_YOU_GO')
    return ['Lasts as long as you use your number', 'Blijft zolang je je nummer gebruikt'];
  if (type === 'BUNDLE')
    return [`With calls and texts, for ${days} days`, `Met bellen en sms, ${days} dagen`];
  // data is divided by GB to get a readable number: an add-on of 2 * GB reads "2 GB on top of your
  // plan". Both 0 and a missing value go on to the next line.
  if (data) return [`${data / GB} GB on top of your plan`, `${data / GB} GB boven op je bundel`];
  // An offer without an entry in extraTexts needs internationalMinutes, because the number goes
  // straight into the sentence.
  return extraTexts[id] ?? [`${minutes} minutes to 40 countries`, `${minutes} minuten naar 40 landen`];
}

/**
 * more is spread last, so it can add fields, such as the path to a fragment, or replace the ones
 * set here. picture is ready-made markup that goes after the paragraph, inside the same text.
 */
const heading = ({ say }: PageContext, title: Texts, text: Texts, more: ContentNode = {}, picture = '') =>
  component('text', {
    textalignment: 'center',
    text: `<h2>${say(title)}</h2><p>${say(text)}</p>${picture}`,
    ...more,
  });

/**
 * Takes the context first, so that row(about) can be given to map. Rows for credit and contract
 * extras get no fragment path, since their offers are in neither bundles nor addOns. The labels
 * for a missing plan go out with every row, whatever its type.
 */
const row = (about: PageContext) => (offer: CatalogueOffer) =>
  component('productdetails', {
    offerId: offer.id,
    title: `<h3>${about.say(offer.name)}</h3>`,
    description: `<p>${about.say(summaryOf(offer))}</p>`,
    ...([...bundles, ...addOns].includes(offer) && {
      localizedFragmentVariationPath: fragmentPath(about, offer.id),
    }),
    ...about.sayAll({
      buttonLabel: ['Choose', 'Kiezen'],
      eligibilityPopupHeader: ['A plan first', 'Eerst een bundel'],
      noPlanErrorMessage: [
        'An add-on needs an active plan. Choose one, and then come back for this.',
        'Een extra kan alleen bij een lopende bundel. Kies er een en kom dan hier terug.',
      ],
      popUpButtonLabel: words.toDashboard,
    }),
  });

/** A row with a badge leads to the contracts. */
const contractRow = ({ say }: PageContext) =>
  component('productdetails', {
    offerId: '134016',
    title: '<h3>Sim Only 16 GB</h3>',
    badgeText: say(['Sale', 'Actie']),
    cost: '5',
    oldCost: '10',
    description: `<p>${say(['A month, for the first 6 of 24 months', 'Per maand, de eerste 6 van 24 maanden'])}</p>`,
    buttonLabel: say(['View', 'Bekijken']),
  });

const button = (about: PageContext, target: SiteLink, text: Texts) =>
  component('button', { text: about.say(text), link: link(about, target) });

/**
 * Shared by the top-up page, which shows just the first add-on and a button to the rest, and by
 * the page that lists them all.
 */
const addOnHeading = (about: PageContext) =>
  heading(
    about,
    ['Run out?', 'Bundel op?'],
    ['An add-on tides you over until your next plan.', 'Met een extra red je het tot je volgende bundel.'],
  );

/** Credit, bundles and add-ons on one page. */
const topUp = (about: PageContext) =>
  page(about.say(words.topUp), [
    heading(
      about,
      ['Credit', 'Beltegoed'],
      ['It’s there within a minute.', 'Het staat er binnen een minuut op.'],
    ),
    ...credit.map(row(about)),
    // A picture in a text makes the app draw its info icon.
    heading(
      about,
      ['Plans', 'Bundels'],
      ['One price for 30 days, and no contract.', 'Eén prijs voor 30 dagen, zonder contract.'],
      { localizedFragmentVariationPath: fragmentPath(about, 'bundles') },
      `<img src="${icon('info')}" alt="">`,
    ),
    ...bundles.map(row(about)),
    button(about, 'prepaid', ['Compare the plans', 'Bundels vergelijken']),
    addOnHeading(about),
    ...addOns.slice(0, 1).map(row(about)),
    button(about, 'dutchAddOns', ['All add-ons', 'Alle extra’s']),
    heading(
      about,
      ['Never top up again', 'Nooit meer opwaarderen'],
      ['With a contract your plan renews automatically.', 'Met een abonnement komt je bundel vanzelf.'],
    ),
    contractRow(about),
  ]);

/**
 * The extras are asked for with the country NL, and the filter then compares them with the country
 * of the page. Where that differs, the offers drop out and the heading stands alone.
 */
const contractExtras = (about: PageContext) =>
  page(about.say(['Extras', 'Extra’s']), [
    heading(
      about,
      ['More for your contract', 'Meer bij je abonnement'],
      ['On your monthly bill, until you switch it off.', 'Op je maandfactuur, tot je het uitzet.'],
    ),
    ...extras.filter(({ country }) => country === about.country).map(row(about)),
  ]);

/** The blocks of the refreshed shop only mark their places: the app fills them from that shop's pages. */
const whyPrepaid = (about: PageContext) =>
  page(about.say(['Why prepaid?', 'Waarom prepaid?']), [
    component('brand-refresh/banners/text-image-banner'),
    ...bundles.slice(0, 2).map(row(about)),
    component('brand-refresh/list/product-list'),
    component('brand-refresh/cards/testimonials'),
    component('brand-refresh/list/faq-list'),
  ]);

/** What a pop-up tells of an offer before it is bought. */
const offerFragment = (offer: CatalogueOffer) => (about: PageContext) => {
  const { say } = about;
  // Only a bundle gets the sentence about the EU. The other offers with a fragment are add-ons,
  // which get the one that says they don't renew.
  const start: Texts =
    offer.type === 'BUNDLE'
      ? [
          'It starts as soon as you have paid, and works across the EU.',
          'Hij start zodra je hebt betaald en werkt in de hele EU.',
        ]
      : [
          'It starts as soon as you have paid, and doesn’t renew.',
          'Hij start zodra je hebt betaald en wordt niet verlengd.',
        ];
  // summaryOf gives the same line as in the row, so the pop-up agrees with the list behind it. The
  // {0} in the button label is sent as it is; no price is filled in here.
  return page(say(offer.name), [
    component('text', { text: `<h3>${say(summaryOf(offer))}</h3>`, backgroundColorHexCode: '#f5f5fb' }),
    component('text', { text: `<p>${say(start)}</p>` }),
    component('nl/planpurchasebutton', { buttonLabel: say(['Buy for {0}', 'Kopen voor {0}']) }),
  ]);
};

/**
 * The whole markup is in the translations, because each language links to its own help page. A
 * change of that address has to be made in both texts.
 */
const bundleInfo = ({ say }: PageContext) =>
  page(say(['Good to know', 'Goed om te weten']), [
    component('text', {
      text: say([
        '<p>A plan lasts 30 days. When its data is used up, you can carry on with your credit or an add-on.</p><p>More in our <a href="/en/help.html">help pages</a>.</p>',
        '<p>Een bundel is 30 dagen geldig. Is de data op, dan ga je verder met je beltegoed of een extra.</p><p>Meer op onze <a href="/nl/help.html">hulppagina’s</a>.</p>',
      ]),
    }),
  ]);

/**
 * Fixed pages come first, then one fragment for each plan and add-on, with the offer's id in its
 * name. With the language in front and the content node behind, these keys are the paths that row
 * hands out.
 */
export const dutchTopUpPages: Feature = {
  pages: {
    [sitemap.dutchTopUp[0]]: topUp,
    // Uses the same rows as the top-up page, without the cut to one add-on.
    [sitemap.dutchAddOns[0]]: (about) =>
      page(about.say(['Add-ons', 'Extra’s']), [addOnHeading(about), ...addOns.map(row(about))]),
    [sitemap.dutchExtras[0]]: contractExtras,
    [sitemap.dutchPrepaid[0]]: whyPrepaid,
    [fragment('bundles')]: bundleInfo,
    ...Object.fromEntries([...bundles, ...addOns].map((offer) => [fragment(offer.id), offerFragment(offer)])),
  },
};
