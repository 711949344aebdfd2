/*
 * Builds two carousels out of the shared promotions: one of picture banners and an older one that
 * mixes pictures with text banners. A promotion supplies art, target, title and text; the target
 * goes through both link and linkValue, so a banner carries an address and a value for the app's
 * navigation. Every banner also gets the settings in everybody, without which the app wouldn't
 * show it to all customers.
 */
import type { Country } from '@sandbox/core/customers';
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { banner, picture, whiteIcon } from '@sandbox/features/pictures/pictures';
import { link, linkValue, type SiteLink } from '@sandbox/features/site/sitemap';
import { promotions, renewalDiscount } from './promotions';
import { referTexts } from './refer';

/** The app shows a block to everybody only if it also hides it from somebody: here from nobody who exists. */
const everybody = { showUserType: [''], hideUserType: ['no_one'] };

/** Friends can't be referred in the Netherlands and in Denmark. */
const promotionsIn = (country: Country) =>
  Object.values(promotions).filter((one) => one !== promotions.refer || !['NL', 'DK'].includes(country));

/**
 * Both conditions must hold for the same number: a prepaid number without a plan next to a
 * contract number gives false. Without a customer the result is undefined, which the condition in
 * bannerCarousel treats as false, so the renewal discount is left out.
 */
const hasPrepaidPlan = (customer: PageContext['customer']) =>
  customer?.numbers.some(({ billing, traits }) => billing === 'PREPAID' && !traits.includes('no-plan'));

/** Cards to swipe through, for everybody. */
export const bannerCarousel = ({ say, ...about }: PageContext) =>
  component('brand-refresh/dashboard/bannercarousel', {
    title: say(['For you', 'Für Sie', 'Voor jou', 'Pour vous', 'Til dig']),
    banners: [
      ...promotionsIn(about.country),
      ...(hasPrepaidPlan(about.customer) ? [renewalDiscount] : []),
    ].map(({ art, target, title, text }, index) => ({
      ...everybody,
      bannerType: 'imageLink',
      mobile: {
        valid: true,
        src: banner('card', art, say(title), say(text)),
        alt: `${say(title)} ${say(text)}`,
        link: link(about, target),
        appNavigationLink: linkValue(target),
        appSequence: index + 1,
      },
    })),
  });

/**
 * What a text banner needs besides its settings. The three Texts fields are passed on together to
 * be translated; the other two are taken out before that.
 */
interface TextBanner {
  heading: Texts;
  subHeading: Texts;
  ctaLabel: Texts;
  /**
   * Typed as a key of the sitemap, so a misspelt page fails to compile.
   */
  target: SiteLink;
  /**
   * Background colour. The text on it has one fixed dark colour, so this one has to be light to
   * stay readable.
   */
  ground: string;
}

/**
 * Whatever remains after target and ground goes to sayAll, so a new field that isn't a list of
 * translations must be taken out here too. The settings in more are spread last and win over
 * anything set before them.
 */
const textBanner = (
  about: PageContext,
  { target, ground, ...texts }: TextBanner,
  more: ContentNode,
): ContentNode => ({
  ...everybody,
  ...about.sayAll(texts),
  ctaLink: link(about, target),
  appNavigationLink: linkValue(target),
  bannerBackgroundColor: ground,
  titleColor: '#24243d',
  subTitleColor: '#24243d',
  ...more,
});

/** The older kind of carousel. The last banner with a text gives it its height, so the highest comes last. */
export const textCarousel = (about: PageContext) => {
  const { country, say } = about;
  const { travel, refer, family } = promotions;
  // France advertises referring a friend, the other countries the family offer. The choice fills
  // the last banner below.
  const { art, target, title, text } = country === 'FR' ? refer : family;
  // The order of the list and appSequence differ on purpose: the entries carry 2, 3 and 1, so the
  // banner written last, for its height, is the first in the app's sequence. Outside France the
  // condition before bannerVariation gives false, and spreading false adds no keys.
  return component('bannercarousel', {
    counterOptions: { enableFor: ['app'] },
    loopTime: 0,
    moveSpeed: 400,
    appNotificationDurationDays: 30,
    // They are asked to add a payment method instead.
    hideUserType: ['no_payment_method'],
    rafProps: referTexts(about),
    banners: [
      textBanner(
        about,
        {
          heading: [
            'A gift for you',
            'Ein Geschenk für Sie',
            'Een cadeautje voor je',
            'Un cadeau pour vous',
            'En gave til dig',
          ],
          subHeading: [
            'Extra data, once a month.',
            'Extra Daten, einmal im Monat.',
            'Extra data, eens per maand.',
            'Des données en plus, une fois par mois.',
            'Ekstra data, én gang om måneden.',
          ],
          ctaLabel: ['Yes, please', 'Ja, gern', 'Ja, graag', 'Oui, merci', 'Ja tak'],
          target: 'dashboard',
          ground: '#ffcaf5',
        },
        { bannerType: 'textCta', appSequence: 2, ctaIcon: whiteIcon('gift'), rewardType: '1' },
      ),
      {
        ...everybody,
        bannerType: 'imageLink',
        appSequence: 3,
        // Read out in place of the picture.
        heading: `${say(travel.title)} ${say(travel.text)}`,
        bannerImage: banner('strip', travel.art, say(travel.title), say(travel.text)),
        appBannerImageLink: link(about, travel.target),
        appNavigationLink: linkValue(travel.target),
      },
      textBanner(
        about,
        {
          heading: title,
          subHeading: text,
          ctaLabel: ['Show me', 'So geht’s', 'Laat zien', 'Voir', 'Vis mig'],
          target,
          ground: '#e7ebff',
        },
        {
          bannerType: 'imageTextCta',
          appSequence: 1,
          rightSideImage: picture(art),
          ...(country === 'FR' && { bannerVariation: 'raf', shareIcon: whiteIcon('community') }),
        },
      ),
    ],
  });
};
