/*
 * Holds the advertisements as plain data: a picture name, a link name and two texts each, with
 * nothing resolved yet for a country or language. The shared ones sit together under their keys,
 * and the renewal discount stands apart because it is not for everybody. The referral texts take
 * their title and one subtitle from the refer entry, so new wording there changes both places.
 */
import type { Texts } from '@sandbox/core/texts';
import type { PictureName } from '@sandbox/features/pictures/illustrations';
import type { SiteLink } from '@sandbox/features/site/sitemap';

/**
 * The shape is checked without widening the shared entries: "as const satisfies" keeps their exact
 * names as types, while a wrong picture or link name fails to compile.
 */
interface Promotion {
  art: PictureName;
  /**
   * A name from the sitemap, not an address; it has to go through something like link with a page
   * context before it can be opened.
   */
  target: SiteLink;
  /**
   * Languages stand in the same order as in the other texts: English, German, Dutch, French,
   * Danish.
   */
  title: Texts;
  text: Texts;
}

/** What is advertised to everybody, on cards, in texts and over the page. */
export const promotions = {
  travel: {
    art: 'travel',
    target: 'roaming',
    title: ['Off somewhere?', 'Geht’s in den Urlaub?', 'Ga je op reis?', 'Vous partez ?', 'Ud at rejse?'],
    text: [
      'See what your plan does there.',
      'Sehen Sie, was Ihr Tarif dort kann.',
      'Kijk wat je bundel daar doet.',
      'Voyez ce que votre forfait inclut là-bas.',
      'Se, hvad din pakke kan der.',
    ],
  },
  refer: {
    art: 'refer',
    target: 'referFriend',
    title: [
      'Bring a friend',
      'Freunde mitbringen',
      'Neem een vriend mee',
      'Parrainez un ami',
      'Tag en ven med',
    ],
    text: [
      'Credit for you, half price for them.',
      'Guthaben für Sie, halber Preis für Ihre Freunde.',
      'Tegoed voor jou, halve prijs voor je vriend.',
      'Du crédit pour vous, moitié prix pour lui.',
      'Taletid til dig, halv pris til din ven.',
    ],
  },
  family: {
    art: 'family',
    target: 'manageSim',
    title: [
      'All of you in one app',
      'Alle in einer App',
      'Allemaal in één app',
      'Toute la famille ici',
      'Alle i én app',
    ],
    text: [
      'Every number and SIM at a glance.',
      'Alle Nummern und SIMs auf einen Blick.',
      'Elk nummer en elke simkaart op een rij.',
      'Tous vos numéros et SIM d’un coup d’œil.',
      'Alle numre og SIM-kort på ét sted.',
    ],
  },
  anotherSim: {
    art: 'sim',
    target: 'simType',
    title: [
      'Room for one more',
      'Noch eine SIM?',
      'Nog een simkaart?',
      'Une SIM de plus ?',
      'Et SIM-kort mere?',
    ],
    text: [
      'A SIM for your tablet, or for somebody you love. It’s free.',
      'Fürs Tablet oder für jemanden, den Sie mögen. Kostenlos.',
      'Voor je tablet, of voor iemand van wie je houdt. Gratis.',
      'Pour votre tablette ou pour un proche. Elle est gratuite.',
      'Til din tablet eller en, du holder af. Gratis.',
    ],
  },
} as const satisfies Record<string, Promotion>;

/** For those who have a prepaid plan. */
export const renewalDiscount: Promotion = {
  art: 'plans',
  target: 'retentionOffer',
  title: [
    'A gift for you',
    'Ein Geschenk für Sie',
    'Een cadeau voor je',
    'Un cadeau pour vous',
    'En gave til dig',
  ],
  text: [
    'Your next renewals cost less.',
    'Ihre nächsten Verlängerungen kosten weniger.',
    'Je volgende verlengingen kosten minder.',
    'Vos prochains renouvellements coûtent moins cher.',
    'Dine næste fornyelser koster mindre.',
  ],
};
