/*
 * Puts the dashboard together and registers it, with the pages for managing plans, under their
 * addresses. A request's context enters through dashboard, which passes it to one builder after
 * another; each returns a block or a list of blocks, and their order in the list is their order on
 * the page. Shared blocks come first, then those the customer's country has in own, then the usage
 * card. The builders here hold no state, and everything that varies comes from the context.
 */
import type { Country } from '@sandbox/core/customers';
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { shopCard } from '@sandbox/features/checkout/emptyCart';
import { changeContractButton, managePlansPage } from '@sandbox/features/plans/managePlansPage';
import { link, linkValue, sitemap } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';
import { promotionAbovePlan } from './abovePlan';
import * as banners from './banners';
import {
  balanceCard,
  nextBillCard,
  openBillBanner,
  paymentMethodCard,
  permissionTexts,
  registrationAlert,
} from './cards';
import { bannerCarousel, textCarousel } from './carousels';
import { contractCard } from './contractCard';
import { contractExtras } from './contractExtras';
import { extraSwitches } from './extraSwitches';
import { attachCards, congratulation, numberTexts } from './numberCards';
import { germanNotes, planButton } from './pageBlocks';
import { planTexts } from './planTexts';
import { addOnBlocks, quickMenu, rewardTile } from './shortcuts';
import { usageCard } from './usageCard';

/** Extras with switches, and a sheet that explains them. */
const explained = (about: PageContext, title: string, text: string) => ({
  ...extraSwitches(about),
  title,
  infoPopupHeading: title,
  infoPopupContent: `<p>${text}</p>`,
  infoPopupCloseLabel: about.say(words.close),
});

/** A number that isn't used loses its service after a year. */
const expiryAlert = (about: PageContext) => {
  // Chosen once and used for both the web address and the app's navigation value, so that the two
  // can't lead to different pages. Only Dutch customers have a top-up page of their own.
  const topUp = about.country === 'NL' ? 'dutchTopUp' : 'topUp';
  return component('brand-refresh/alerts/simblockexpiry', {
    warningDays: 30,
    alert: {
      title: about.say([
        'We miss you',
        'Wir vermissen Sie',
        'We missen je',
        'Vous nous manquez',
        'Vi savner dig',
      ]),
      description: about.say([
        'Use your SIM before {0}, or it will be switched off.',
        'Nutzen Sie Ihre SIM vor dem {0}, sonst wird sie abgeschaltet.',
        'Gebruik je simkaart vóór {0}, anders wordt hij uitgezet.',
        'Utilisez votre SIM avant le {0}, sinon elle sera désactivée.',
        'Brug dit SIM-kort inden {0}, ellers lukkes det.',
      ]),
      variant: 'WARNING',
      ctas: {
        main: {
          label: about.say(words.topUp),
          link: link(about, topUp),
          appNavigationLink: linkValue(topUp),
        },
      },
    },
  });
};

/** What only Dutch numbers have: credit of two kinds, add-ons for free, and a data cap. */
const dutchBlocks = (about: PageContext): ContentNode[] => {
  // The lists below have just two wordings, English and Dutch, because only the NL entry of own
  // calls this. Texts for the switches come from extraSwitches through explained, which spreads
  // them first and then sets its own title and popup texts. It also adds the paragraph tag, so the
  // texts passed to it are plain.
  const { say, sayAll } = about;
  return [
    component('dashboard/transferredbalance', {
      ...sayAll({
        heading: ['A gift from us', 'Een cadeautje van ons'],
        bonusTitle: ['Credit', 'Tegoed'],
        expireDateText: ['Use it before', 'Gebruik het vóór'],
        ctaLabel: ['More', 'Meer'],
      }),
    }),
    component('dashboard/addons', {
      ...sayAll({
        heading: ['On the house', 'Gratis van ons'],
        infoModalCloseLabel: ['Close', 'Sluiten'],
        usageValue: ['{0} of {1} left', 'Nog {0} van {1}'],
        validToLabel: ['Until {0}', 'Tot {0}'],
      }),
      addonsToHideExpiryDate: [],
      showProgressBar: true,
      progressBarColors: [{ progressBarRange: [0, 20], progressBarColor: '#d3183c' }],
    }),
    component(
      'dashboard/planextras',
      explained(
        about,
        say(['Extras', 'Extra’s']),
        say([
          'Switch extras on and off each month. You pay only for the months in which they’re on.',
          'Zet extra’s per maand aan of uit. Je betaalt alleen voor de maanden dat ze aan staan.',
        ]),
      ),
    ),
    component(
      'dashboard/datacap',
      explained(
        about,
        say(['Data cap', 'Datalimiet']),
        say([
          'When your data is used up, it stops. So your bill never surprises you.',
          'Is je data op, dan stopt die. Zo kom je op je factuur nooit voor verrassingen te staan.',
        ]),
      ),
    ),
  ];
};

/** Add-ons that renew with a German contract until they are ended. */
const germanExtras = (about: PageContext): ContentNode[] => {
  // Shared by both blocks, so they carry the same heading. In the second block the title and the
  // cancellation texts must stay below the spread of extraSwitches: placed above it, they would be
  // replaced by any keys of the same name in it. That is how a German customer reads "Es läuft
  // weiter." there.
  const title = about.say(['Your add-ons', 'Ihre Extras']);
  return [
    component('dashboard/renewableAddonComponent', { ...extraSwitches(about), title }),
    component('dashboard/planextras', {
      ...extraSwitches(about),
      title,
      cancellationHeader: about.say(words.done),
      cancellationMessage: about.say(['It will keep renewing.', 'Es läuft weiter.']),
    }),
  ];
};

/** What each country puts between the cards of its customers' numbers. */
const own: Record<Country, (about: PageContext) => ContentNode[]> = {
  // Each entry is a function, so only the blocks of the customer's own country are built. The
  // Record type demands an entry for every Country: a new country doesn't compile until it is
  // listed here, and the lookup in dashboard always finds one.
  GB: (about) => [
    banners.movingBanner(about),
    bannerCarousel(about),
    addOnBlocks(about),
    rewardTile(about),
    banners.communityBanner(about),
    shopCard(about),
    planButton(about),
  ],
  // The renewal banner is added twice, with 1 and with 24, as two separate blocks. germanExtras
  // and germanNotes return lists and have to be spread; the others return a single block.
  DE: (about) => [
    banners.renewalBanner(about, 1),
    banners.renewalBanner(about, 24),
    bannerCarousel(about),
    contractCard(about),
    changeContractButton(about),
    ...germanExtras(about),
    ...germanNotes(about),
    addOnBlocks(about),
  ],
  // The only country with both carousels. Removing the older one because its banners seem to be
  // repeated would also take away the settings mentioned below.
  NL: (about) => [
    // The cards below take its place, but the newest message and the payment reminder follow its settings.
    textCarousel(about),
    bannerCarousel(about),
    banners.dutchRenewalBanner(about),
    banners.dutchContractBanner(about),
    ...dutchBlocks(about),
    contractExtras(about),
    contractCard(about),
  ],
  // The French empty basket shows this page's offers.
  FR: (about) => [registrationAlert(about), addOnBlocks(about), shopCard(about), planButton(about)],
  // The referral card is missing from this carousel, since promotionsIn leaves it out for Denmark
  // as it does for the Netherlands.
  DK: (about) => [bannerCarousel(about), addOnBlocks(about)],
};

/** The search of the app's header. */
const headerSearch = ({ say }: PageContext) =>
  component('header/headernavigation', {
    hideSearch: false,
    search: {
      searchPlaceholder: say([
        'Plans, add-ons, help',
        'Tarife, Extras, Hilfe',
        'Bundels, extra’s, hulp',
        'Forfaits, options, aide',
        'Pakker, tilvalg, hjælp',
      ]),
    },
  });

/**
 * Blocks without a visible place of their own, such as the texts for popups and alerts, stand in
 * the same list as the cards. The result of promotionAbovePlan and the country's blocks are spread
 * because they are lists; without the dots a list would end up nested inside the list.
 */
const dashboard = (about: PageContext) =>
  page(about.say(['My Tuvora', 'Mein Tuvora', 'Mijn Tuvora', 'Mon Tuvora', 'Mit Tuvora']), [
    headerSearch(about),
    banners.outageBanner(about),
    quickMenu(about),
    numberTexts(about),
    attachCards(about),
    congratulation(about),
    openBillBanner(about),
    paymentMethodCard(about),
    permissionTexts(about),
    expiryAlert(about),
    component('dashboard/dashboardplans', planTexts(about)),
    balanceCard(about),
    nextBillCard(about),
    ...promotionAbovePlan(about),
    ...own[about.country](about),
    usageCard(about),
  ]);

/**
 * Maps addresses to functions that build a page from a context, so nothing is built while the
 * module loads. The addresses from the sitemap use the first entry listed for the page; the two
 * written out below lead to one and the same builder.
 */
export const dashboardPages: Feature = {
  pages: {
    [sitemap.dashboard[0]]: dashboard,
    // Holds nothing but the button for changing a contract, unlike the two addresses below, which
    // show the full managePlansPage.
    [sitemap.managePlans[0]]: (about) => page(about.say(words.plans), [changeContractButton(about)]),
    // France and Britain have an address of their own for it.
    'roveriri/auto-renew': managePlansPage,
    'roveriri/plan-management': managePlansPage,
  },
};
