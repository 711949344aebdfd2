/*
 * Makes a page for each offer in the catalogue, under one address for plans, one for add-ons and a
 * third for trip bundles. The function product does the common work: it takes the offer's detail,
 * adds benefits and, for prepaid plans, the texts and prices that apply to them, then closes with
 * selling points and small print. What differs between the addresses is the function for the tabs,
 * variantTabs or tripTabs, through which a page links to its sibling offers. The fair usage page
 * that the small print links to is registered here, too.
 */
import { vouchers } from '@sandbox/core/carts';
import { type CatalogueOffer, catalogue, onSale } from '@sandbox/core/catalogue';
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { reducedBy } from '@sandbox/core/money';
import { component, page } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';
import { words } from '../site/words';
import { article } from '../support/help/article';
import { costText, featuresOf, offerDetail } from './offers/offerDetail';
import { isForTrips, tripPage, tripTabs } from './offers/tripBundles';

/**
 * Serves as both the page's key and the link in smallPrint, which would lead nowhere if the two
 * differed.
 */
const FAIR_USE = 'fair-usage-policy';

/** The British plans of the two lengths. Those at the same place in their lists are variants of each other. */
function variantTabs(offer: CatalogueOffer, { language }: PageContext) {
  // The order of the two lengths is relied on below, where the lists are taken apart as monthly
  // and yearly. Undefined stands for the plans without a yearly term.
  const lengths = ([undefined, 12] as const).map((months) =>
    onSale({ country: 'GB', type: 'BUNDLE', billing: 'PREPAID', months }),
  );
  // In the list that lacks the offer, indexOf gives -1, so the larger number is its place in the
  // other one: -1 and 2 give 2. An offer in neither list, such as an add-on, ends up with -1. The
  // search is by identity, so the lists must hold the catalogue's own objects.
  const place = Math.max(...lengths.map((plans) => plans.indexOf(offer)));
  // The same place in both lists makes a pair, so reordering the plans of one length alone would
  // pair the wrong ones.
  const [monthly, yearly] = lengths.map((plans) => plans[place]);
  // No tabs unless both lengths exist. This covers place -1, where the lookup gives undefined, and
  // also a list that is shorter than the other.
  if (!monthly || !yearly) return [];
  const tab = ({ id }: CatalogueOffer, ctaLabel: string) => ({
    id,
    ctaLabel,
    ctaLink: `/${language}/best-sim-only-deals/p/${id}.html`,
  });
  // Monthly comes first whichever of the two is open, so both pages show the same tabs. The labels
  // are in English only, because the lists hold British plans alone.
  return [tab(monthly, '30 days'), { ...tab(yearly, '12 months'), badgeText: 'More data' }];
}

/** What a plan costs for whoever comes by a link with "?promo=" and one of the codes that the cart takes. */
const pricesWithCodes = ({ cost }: CatalogueOffer) =>
  vouchers.map(({ code, percent = 0, amount = 0 }) => ({
    name: code,
    value: costText(reducedBy(percent, cost) - amount * 100),
  }));

/** What comes with an offer. The line about Europe links to its countries. */
function benefits(offer: CatalogueOffer, about: PageContext) {
  const which = about.say([
    'See the countries',
    'Länder ansehen',
    'Bekijk de landen',
    'Voir les pays',
    'Se landene',
  ]);
  // Ids are the positions in the list, so they are unique within one offer but not stable if its
  // features change. The line about roaming keeps its plain text and gets richText besides, with
  // the link to the countries.
  return {
    benefitsLabel: about.say([
      'What you get',
      'Das ist drin',
      'Dit krijg je',
      'Ce que vous obtenez',
      'Det får du',
    ]),
    appBenefits: featuresOf(offer, about).map(({ image, text }, index) => ({
      id: String(index),
      icon: icon(image),
      text,
      ...(image === 'roaming' && {
        richText: `<p>${text}. <a href="/countryList" target="_popup">${which}</a></p>`,
      }),
    })),
  };
}

/**
 * The keys are spread straight into planInfo, so their names are part of what the page delivers.
 */
const payingByCredit = ({ sayAll }: PageContext) =>
  sayAll({
    optinPlanWithTopupLabel: [
      'Paying with credit',
      'Mit Guthaben bezahlen',
      'Betalen met tegoed',
      'Payer avec votre crédit',
      'Betal med taletid',
    ],
    optinPlanWithTopupDescription: [
      '<p>Top up first, and choose your credit when you pay.</p>',
      '<p>Laden Sie zuerst auf, und wählen Sie beim Bezahlen Ihr Guthaben.</p>',
      '<p>Waardeer eerst op en kies je tegoed bij het betalen.</p>',
      '<p>Rechargez d’abord, puis choisissez votre crédit au paiement.</p>',
      '<p>Tank først op, og vælg din saldo, når du betaler.</p>',
    ],
  });

/**
 * Doesn't depend on the offer: the same two points stand on every product page, so they must hold
 * for plans and add-ons alike.
 */
const sellingPoints = ({ say }: PageContext) =>
  component('uspdetailedlist', {
    uspList: [
      {
        id: '1',
        title: say([
          'No surprises',
          'Keine Überraschungen',
          'Geen verrassingen',
          'Sans surprise',
          'Ingen overraskelser',
        ]),
        description: `<p>${say([
          'You pay the price shown here, and nothing else.',
          'Sie zahlen, was hier steht, und sonst nichts.',
          'Je betaalt wat hier staat, en verder niets.',
          'Vous payez le prix affiché, rien de plus.',
          'Du betaler det, der står her, og ikke andet.',
        ])}</p>`,
      },
      {
        id: '2',
        title: say([
          'Ready in seconds',
          'In Sekunden bereit',
          'Zo geregeld',
          'Prêt en un instant',
          'Klar på sekunder',
        ]),
        description: `<p>${say([
          'No forms, and no waiting for the post.',
          'Keine Formulare, kein Warten auf die Post.',
          'Geen formulieren, niet wachten op de post.',
          'Ni formulaire, ni courrier à attendre.',
          'Ingen formularer og ingen ventetid på posten.',
        ])}</p>`,
      },
    ],
  });

function smallPrint({ say, language }: PageContext) {
  // A helper, because each language links different words at a different place in its sentence.
  const rules = (text: string) => `<a href="/${language}/${FAIR_USE}.html">${text}</a>`;
  return component('text', {
    textalignment: 'center',
    text: `<p>${say([
      `For personal use, within our ${rules('fair usage policy')}.`,
      `Für den privaten Gebrauch, nach unseren ${rules('Regeln zur fairen Nutzung')}.`,
      `Voor eigen gebruik, binnen ons ${rules('beleid voor redelijk gebruik')}.`,
      `Pour un usage personnel, selon nos ${rules('règles d’usage raisonnable')}.`,
      `Til privat brug efter vores ${rules('regler om rimeligt forbrug')}.`,
    ])}</p>`,
  });
}

/** A page for one thing on sale. */
const product = (offer: CatalogueOffer, tabsOf?: typeof variantTabs) => (about: PageContext) => {
  // Runs when the page is asked for, not when productPages is built, since the detail depends on
  // the language and country of the request.
  const detail = offerDetail(offer, about);
  // Decides two things below: whether paying with credit is explained and whether prices with
  // codes are listed. In those prices a code's amount is in whole units and the cost in
  // hundredths, so an amount of 5 takes 500 off.
  const isPrepaidPlan = offer.type === 'BUNDLE' && offer.billing === 'PREPAID';
  // Later spreads win, so a key in benefits or payingByCredit replaces one of the same name from
  // the detail.
  const planInfo = {
    ...(detail.planInfo as ContentNode),
    ...benefits(offer, about),
    ...(isPrepaidPlan && payingByCredit(about)),
  };
  // Without a function for tabs, as on the add-on address, tabList is an empty list rather than
  // missing. The same goes for promoWithDiscount on anything but a prepaid plan.
  return page(offer.name[about.language], [
    component('pdpoffers', {
      offer: { ...detail, planInfo },
      variant: 'primary',
      promotionBgColor: '#49255e',
      promoWithDiscount: isPrepaidPlan ? pricesWithCodes(offer) : [],
      hideValidity: false,
      tabList: tabsOf?.(offer, about) ?? [],
      ctaBuyPlanText: about.say(words.buy),
    }),
    sellingPoints(about),
    smallPrint(about),
  ]);
};

/**
 * Each section is a pair of heading and text, both given in all five languages.
 */
const fairUse = (about: PageContext) =>
  page(
    about.say(['Fair usage', 'Faire Nutzung', 'Redelijk gebruik', 'Usage raisonnable', 'Rimeligt forbrug']),
    [
      article(about, [
        [
          ['At home', 'Zu Hause', 'Thuis', 'Chez vous', 'Hjemme'],
          [
            'Unlimited means as much as one person can use. It isn’t for call centres or machines.',
            'Unbegrenzt heißt: so viel, wie ein Mensch nutzen kann. Für Callcenter und Maschinen gilt es nicht.',
            'Onbeperkt is zoveel als één persoon kan gebruiken. Het is niet voor callcenters of machines.',
            'Illimité, c’est tout ce qu’une personne peut utiliser, hors centres d’appels et machines.',
            'Frit forbrug er så meget, som én person kan bruge. Det gælder ikke callcentre og maskiner.',
          ],
        ],
        [
          ['Abroad', 'Im Ausland', 'In het buitenland', 'À l’étranger', 'I udlandet'],
          [
            'Your plan travels with you for up to 60 days at a time.',
            'Ihr Tarif reist bis zu 60 Tage am Stück mit.',
            'Je bundel reist tot 60 dagen achter elkaar met je mee.',
            'Votre forfait vous suit jusqu’à 60 jours d’affilée.',
            'Din pakke rejser med i op til 60 dage ad gangen.',
          ],
        ],
      ]),
    ],
  );

/**
 * Each offer yields two entries, and a trip bundle three; the inner pair of brackets keeps a path
 * and its page together when flatMap flattens the list. Keys carry neither language nor ".html",
 * which the links add. The list comes from the whole catalogue and not from onSale, so a page
 * doesn't depend on that filter.
 */
export const productPages: NonNullable<Feature['pages']> = {
  [FAIR_USE]: fairUse,
  ...Object.fromEntries(
    catalogue.flatMap((offer) => [
      [`best-sim-only-deals/p/${offer.id}`, product(offer, variantTabs)],
      [`c/bolton/p/${offer.id}`, product(offer)],
      ...(isForTrips(offer) ? [[tripPage(offer), product(offer, tripTabs)]] : []),
    ]),
  ),
};
