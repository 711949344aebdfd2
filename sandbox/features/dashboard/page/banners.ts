import type { PageContext } from '@sandbox/core/feature';
import { linesOf } from '@sandbox/core/lines';
import { component } from '@sandbox/core/pages';
import { banner, icon, picture } from '@sandbox/features/pictures/pictures';
import { link, linkValue } from '@sandbox/features/site/sitemap';
import { communityAddress } from '@sandbox/features/support/web/communitySite';
import { promotions } from './promotions';

/** A picture over the whole width that leads to the community. */
export function communityBanner(about: PageContext) {
  const title = 'Ask the community';
  return component('banners-teasers/imagebanner', {
    alt: title,
    mobileImage: banner('strip', 'friends', title, 'Someone knows.'),
    link: communityAddress(about),
    onClickAction: linkValue('community'),
    showUserType: ['prepaid', 'postpaid'],
    hideUserType: [],
  });
}

const forPrepaid = { showUserType: ['prepaid'], hideUserType: [] };

const contractWords = {
  title: ['More data for less', 'Mehr Daten für weniger', 'Meer data voor minder'],
  text: [
    'With a contract that you can end in any month.',
    'Mit einem Vertrag, der monatlich kündbar ist.',
    'Met een abonnement dat je elke maand kunt opzeggen.',
  ],
} as const;

/** A contract for Dutch customers who still pay in advance. */
export const dutchContractBanner = (about: PageContext) => {
  const [[title, , dutchTitle], [text, , dutchText]] = [contractWords.title, contractWords.text];
  return component('dashboardbanner', {
    mobileImage: banner('strip', 'plans', about.say([title, dutchTitle]), about.say([text, dutchText])),
    alt: about.say([title, dutchTitle]),
    onClickRedirectUrl: link(about, 'contracts'),
    ...forPrepaid,
    hideUserType: ['pending_postpaid'],
    dynamicPostpaidPromoBanner: {
      enable: true,
      defaultTitle: about.say([title, dutchTitle]),
      title: about.say([
        'Contracts:\\n{1}% off for {0}\u00a0months',
        'Abonnement:\\n{0} maanden {1}% korting',
      ]),
      bgImage: { mobile: banner('turned', 'city', '') },
    },
  });
};

/** The same in Germany, as a picture for each promotion that the back end may offer. */
export const germanContractBanner = (about: PageContext) => {
  const opening = { link: link(about, 'contracts'), appNavigationLink: linkValue('contracts') };
  const drawn = (title: string, text: string) => ({
    mobile: { valid: true, src: banner('strip', 'plans', title, text), alt: `${title}. ${text}`, ...opening },
  });
  const [[title, germanTitle], [text, germanText]] = [contractWords.title, contractWords.text];
  return component('brand-refresh/dashboard/dashboardbanner', {
    ...forPrepaid,
    genericBanner: drawn(about.say([title, germanTitle]), about.say([text, germanText])),
    dynamicPromoBanner: {
      enable: true,
      bannerByPromoId: {
        'de-start-6': drawn(
          about.say(['Half price', 'Halber Preis']),
          about.say([
            'For six months, from 25\u00a0GB with a 24-month contract.',
            'Sechs Monate lang, ab 25\u00a0GB mit 24 Monaten Laufzeit.',
          ]),
        ),
      },
    },
  });
};

/** For numbers that still use another network; everybody else never sees what can be closed. */
export const movingBanner = (about: PageContext) =>
  component('dashboardbanner', {
    id: 'moving',
    showCloseButton: true,
    mobileImage: banner('strip', 'network', 'Join our own network', 'Keep your number. It takes a day.'),
    alt: 'Join our own network. Keep your number. It takes a day.',
    onClickRedirectUrl: link(about, 'simMigration'),
    ...forPrepaid,
  });

/** A picture that opens a page of the site. */
export const travelPicture = (about: PageContext) => {
  const title = about.say(['At home in Europe', 'Hjemme i Europa']);
  const text = about.say(['Your data comes with you.', 'Dine data rejser med.']);
  return component('image', {
    src: banner('slim', 'beach', title, text),
    alt: `${title}. ${text}`,
    link: link(about, 'roaming'),
    ...forPrepaid,
  });
};

/** A first plan for a new SIM, put into the basket by its button. */
const firstPlan = (about: PageContext) =>
  component('abouttuvora', {
    imagePath: picture('sim'),
    title: about.say(['A plan for your new SIM', 'En pakke til dit nye SIM-kort']),
    description: `<p>${about.say(['5 GB, and never a bill.', '5 GB og aldrig en regning.'])}</p>`,
    backgroundColor: '#e7ebff',
    bannerFontColor: '#24243d',
    buttonBackgroundColor: '#24243d',
    buttonTextColor: '#ffffff',
    actions: [
      { url: `${link(about, 'prepaid')}?id=150005`, title: about.say(['Add to basket', 'Læg i kurven']) },
    ],
  });

/** For Danish customers with a new SIM, until it has a plan. */
export const danishOffer = (about: PageContext) => {
  const lines = about.customer ? linesOf(about.world, about.customer) : [];
  return lines.some(({ plans }) => plans.length > 0) ? travelPicture(about) : firstPlan(about);
};

/** For German contracts that end soon: one for each length that can be renewed. */
export const renewalBanner = ({ say }: PageContext, months: 1 | 24) =>
  component('retentionbanner', {
    showUserType: [`postpaid_retention_${months}_month${months === 1 ? '' : 's'}`],
    userType: months === 1 ? 'postpaidOneMonth' : 'postpaidTwentyFourMonths',
    title: say([
      'Stay, and pay half',
      'Bleiben und halb so viel zahlen',
      'Blijf en betaal de helft',
      'Restez à moitié prix',
      'Bliv til halv pris',
    ]),
    appFreeGBTextList: [
      { text: say(['up to', 'bis zu', 'tot', 'jusqu’à', 'op til']) },
      { text: say(['50%', '50 %', '50%', '50 %', '50 %']) },
      { text: say(['off', 'gespart', 'korting', 'de moins', 'rabat']) },
    ],
    description: say([
      'Renew your contract now: half price for the first six months.',
      'Verlängern Sie jetzt: sechs Monate lang zum halben Preis.',
      'Verleng nu: de eerste zes maanden voor de helft.',
      'Renouvelez maintenant : six mois à moitié prix.',
      'Forny nu: de første seks måneder til halv pris.',
    ]),
    ctaLabel: say([
      'See my offer',
      'Mein Angebot ansehen',
      'Bekijk mijn aanbod',
      'Voir mon offre',
      'Se mit tilbud',
    ]),
  });

/** The same for the Netherlands, as a picture with the texts over it. */
export const dutchRenewalBanner = (about: PageContext) => {
  const texts = {
    defaultTitle: about.say(['Stay, and save', 'Blijf en bespaar']),
    title: about.say(['{1}% off\\nfor {0} months', '{0} maanden\\n{1}% korting']),
    subtitle: about.say(['Because you’re with us', 'Omdat je bij ons bent']),
  };
  return component('dashboardbanner', {
    mobileImage: banner('strip', 'city', texts.defaultTitle, texts.subtitle),
    alt: texts.defaultTitle,
    onClickRedirectUrl: link(about, 'retention'),
    showUserType: ['postpaid_retention'],
    hideUserType: [],
    dynamicRetentionPromoBanner: { ...texts, bgImage: { mobile: banner('strip', 'city', '') } },
    promoBannersList: [],
  });
};

/** A card over the dashboard, once a month at most. */
export const advert = (about: PageContext) => {
  const variant = (id: string) => ({
    id,
    backgroundColor: '#e7ebff',
    image: { mobile: picture('travel') },
    title: { text: about.say(promotions.travel.title), color: '#24243d' },
    subTitle: { text: about.say(promotions.travel.text), color: '#24243d' },
    cta: {
      text: about.say(['Check a country', 'Land prüfen']),
      link: link(about, 'roaming'),
      appNavigationType: linkValue('roaming'),
      bgColor: '#24243d',
      borderColor: '#24243d',
      textColor: '#ffffff',
    },
  });
  return component('promooverlay', {
    displayFrequencyDays: 30,
    iOS: variant('travel-ios'),
    android: variant('travel-android'),
  });
};

/** What customers have to know now. Denmark has work ahead; elsewhere the banner waits, switched off. */
export const outageBanner = ({ country, say }: PageContext) => {
  const isPlanned = country === 'DK';
  const [title, description] = isPlanned ? plannedWork : outage;
  return component('banners-teasers/outagebanner', {
    isAppEnabled: isPlanned,
    backgroundColor: '#fadd64',
    app: {
      title: { text: say(title), color: '#24243d', icon: icon('alert') },
      description: { text: say(description), color: '#24243d' },
    },
  });
};

const plannedWork = [
  ['Work on the network tonight', 'Vi arbejder på mobilnettet i nat'],
  ['Between 1am and 3am, data may stop for a moment.', 'Mellem kl. 1 og 3 kan der være korte udfald i data.'],
] as const;

const outage = [
  ['We’re on it', 'Wir kümmern uns', 'We werken eraan', 'Nous nous en occupons', 'Vi arbejder på det'],
  [
    'Calls and data may fail for a while. We’re sorry.',
    'Anrufe und Daten können kurz ausfallen. Das tut uns leid.',
    'Bellen en data kunnen even haperen. Sorry daarvoor.',
    'Appels et internet peuvent être perturbés. Toutes nos excuses.',
    'Opkald og data kan drille lidt. Det beklager vi.',
  ],
] as const;
