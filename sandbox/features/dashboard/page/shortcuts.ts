/*
 * Builds three dashboard blocks that lead elsewhere in the app: the quick menu, the add-on buttons
 * with the prices abroad, and the reward tile. Each takes the page context, has its texts chosen
 * by say and its link names resolved by the sitemap, and returns a component. The quick menu is
 * driven by two tables, one saying what an entry is and one which entries a country gets and in
 * what order. A new country won't compile until it has a list.
 */
import type { Country } from '@sandbox/core/customers';
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import type { IconName } from '@sandbox/features/pictures/icons';
import { giftPicture, iconPicture, shortcutPicture } from '@sandbox/features/pictures/pictures';
import { link, linkValue, linkValueIn, type SiteLink } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';

/** An entry that opens a page of the app. */
const shortcuts = {
  topUp: ['topUp', 'topup', words.topUp],
  data: ['addOns', 'data', ['More data', 'Mehr Daten', 'Meer data', 'Internet', 'Mere data']],
  abroad: ['roaming', 'roaming', ['Abroad', 'Ausland', 'Buitenland', 'Étranger', 'Udland']],
  numbers: ['manageSim', 'sim', ['My SIMs', 'Meine SIMs', 'Mijn sims', 'Mes SIM', 'SIM-kort']],
  friends: ['referFriend', 'gift', ['Friends', 'Freunde', 'Vrienden', 'Amis', 'Venner']],
  help: ['help', 'help', ['Help', 'Hilfe', 'Hulp', 'Aide', 'Hjælp']],
} as const satisfies Record<string, readonly [SiteLink, IconName, Texts]>;

/** Where numbers with and without a contract see the same page, both can use them all. */
const quickActions: Record<Country, (keyof typeof shortcuts)[]> = {
  GB: ['topUp', 'data', 'abroad', 'numbers'],
  DE: ['data', 'abroad', 'numbers', 'friends'],
  NL: ['data', 'abroad', 'numbers', 'help'],
  FR: ['topUp', 'data', 'abroad', 'numbers'],
  DK: ['topUp', 'data', 'abroad', 'numbers'],
};

/** What people open the app for, a tap away. */
export const quickMenu = (about: PageContext) =>
  component('quickaction', {
    cards: quickActions[about.country].map((name) => {
      // The order in the table is link, icon, label, and the names needn't agree: "numbers" gives
      // manageSim, the sim icon and "My SIMs". The cards keep the order of the country's list, so
      // for NL help comes last.
      const [target, image, label] = shortcuts[name];
      // Both links come from the same target, so the web address and the app's own navigation
      // can't drift apart.
      return {
        cardImage: shortcutPicture(image),
        heading: about.say(label),
        cardCtaLink: link(about, target),
        appNavigationType: linkValueIn(about, target),
      };
    }),
  });

/** Round buttons to the add-ons, and the way to prices abroad. */
export const addOnBlocks = (about: PageContext) => {
  // Only say is taken out; the context itself is still needed to resolve the links below.
  const { say } = about;
  // The tab goes into the web address only: addOns with "data" gives the link followed by
  // ?activeTab=data, while the travel button names no tab and keeps the plain link. The app's link
  // is the same for data and calls. As the question mark is added by hand, a target used with a
  // tab must not have a query of its own.
  const round = (image: IconName, iconBgColor: string, text: Texts, target: SiteLink, tab?: string) => ({
    icon: iconPicture(image),
    iconBgColor,
    text: say(text),
    redirectionURL: link(about, target) + (tab ? `?activeTab=${tab}` : ''),
    appNavigationLink: linkValueIn(about, target),
  });
  // Two groups in one component: buttons for extras, then a single call to look up a country. The
  // travel button and that call both lead to roaming, so a change of that page touches both.
  return component('dashboard/allowanceandroamingaddons', {
    appJsonId: 'roamingaddons',
    allowanceaddons: {
      titleIcon: iconPicture('addon'),
      title: say(['A little extra', 'Ein bisschen mehr', 'Net iets meer', 'Un petit plus', 'Lidt ekstra']),
      subTitle: say([
        'On top of your plan, whenever you like.',
        'Zusätzlich zu Ihrem Tarif, wann Sie möchten.',
        'Boven op je bundel, wanneer je wilt.',
        'En plus de votre forfait, quand vous voulez.',
        'Oven i din pakke, når du har lyst.',
      ]),
      allowances: [
        round('data', '#bfd3fc', words.data, 'addOns', 'data'),
        round('international', '#e7f9ae', words.calls, 'addOns', 'calls'),
        round('roaming', '#ffcaf5', ['Travel', 'Reise', 'Reizen', 'Voyage', 'Rejse'], 'roaming'),
      ],
    },
    roamingaddons: {
      titleIcon: iconPicture('roaming'),
      title: say([
        'Prices abroad',
        'Preise im Ausland',
        'Prijzen in het buitenland',
        'Tarifs à l’étranger',
        'Priser i udlandet',
      ]),
      subTitle: say([
        'Look up any country.',
        'Für jedes Land der Welt.',
        'Zoek elk land op.',
        'Cherchez votre destination.',
        'Slå ethvert land op.',
      ]),
      ctaLabel: say(['Check a country', 'Land prüfen', 'Bekijk een land', 'Choisir un pays', 'Tjek et land']),
      ctaLink: link(about, 'roaming'),
      appNavigationLink: linkValue('roaming'),
    },
  });
};

/** The tile that leads to the rewards. */
export const rewardTile = (about: PageContext) =>
  component('imagetextcta', {
    backgroundColor: '#ffcaf5',
    title: {
      icon: iconPicture('gift'),
      text: about.say([
        'Something for you',
        'Etwas für Sie',
        'Iets voor jou',
        'Un cadeau pour vous',
        'Noget til dig',
      ]),
      color: '#24243d',
    },
    subTitle: {
      text: about.say([
        'Thank you for being with us. Pick your reward.',
        'Danke, dass Sie bei uns sind. Wählen Sie Ihr Geschenk.',
        'Fijn dat je bij ons bent. Kies je beloning.',
        'Merci d’être avec nous. Choisissez votre récompense.',
        'Tak, fordi du er hos os. Vælg din belønning.',
      ]),
      color: '#24243d',
    },
    cta: {
      text: about.say(['Take a look', 'Ansehen', 'Bekijken', 'Découvrir', 'Se dem']),
      style: 'filled',
      bgColor: '#24243d',
      textColor: '#ffffff',
      appNavigationType: linkValue('rewards'),
      appLink: link(about, 'rewards'),
    },
    image: { mobile: giftPicture, clickable: true },
  });
