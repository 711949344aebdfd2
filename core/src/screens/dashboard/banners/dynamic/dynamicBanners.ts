import { BANNER_TYPE_IMAGE_LINK } from '@/common/constants/contentValues';
import { CHANNEL } from '@/common/constants/countries';
import { filterBanner } from '@/common/content/audience';
import type { RafLinkGenContent } from '@/screens/support/referral/rafContent';
import { type Audience, inSequence } from '../bannerContent';

/** One banner of the block. Icons and pictures are paths on the content host. */
export interface DynamicBannerItem extends Audience {
  /** "textCta", "imageTextCta" or "imageLink". */
  bannerType?: string;
  /** "raf" for the invitation to refer a friend. */
  bannerVariation?: string;
  appSequence?: number | string;
  appNavigationLink?: string;
  /** A reward that the customer claims with the press. */
  rewardType?: string | number;

  heading?: string;
  subHeading?: string;
  ctaLabel?: string;
  ctaLink?: string;
  ctaIcon?: string;
  shareIcon?: string;
  rightSideImage?: string;
  bannerBackgroundColor?: string;
  titleColor?: string;
  subTitleColor?: string;
  buttonBackgroundColor?: string;
  buttonTextColor?: string;

  bannerImage?: string;
  appBannerImageLink?: string;
  bannerImageLink?: string;
}

/** The block of a page. */
export interface DynamicBannerBlock {
  banners?: DynamicBannerItem[];
  rafProps?: RafLinkGenContent;
  /** The channels where each banner tells its place among the others. */
  counterOptions?: { enableFor?: string[] };
  /** "transactional" shows one banner, after an order. */
  variant?: string;
  /** Milliseconds until the next banner; 0 for never. */
  loopTime?: number;
  /** Milliseconds that a turn takes. */
  moveSpeed?: number;
  /** Days until a reward can be claimed again. */
  appNotificationDurationDays?: number | string | null | false;
}

export const bannersFor = ({ banners }: DynamicBannerBlock, segments: string[] | undefined) =>
  inSequence(filterBanner(banners ?? [], segments), ({ appSequence }) => appSequence);

export const hasCounter = ({ counterOptions }: DynamicBannerBlock) =>
  Boolean(counterOptions?.enableFor?.includes(CHANNEL.toLowerCase()));

const TEXT = 'textCta';
const TEXT_AND_PICTURE = 'imageTextCta';
const heights: Partial<Record<string, number>> = { [TEXT]: 100, [TEXT_AND_PICTURE]: 140 };

/** The least height of banners side by side: that of the highest, so that none is cut. */
export const heightOf = (banners: DynamicBannerItem[]) =>
  Math.max(100, ...banners.map(({ bannerType = '' }) => heights[bannerType] ?? 0));

/** What a press on a banner does. */
type BannerAction = 'follow' | 'enrol' | 'openReferral' | 'share';

/** A banner as it is drawn. */
export type ShownBanner =
  | { kind: 'picture'; image?: string; alt?: string; action: BannerAction }
  | {
      kind: 'text';
      title?: string;
      subTitle?: string;
      subTitleLines: number;
      /** HTML under the texts. */
      note?: string;
      button?: string;
      icon?: string;
      /** Next to the texts; undefined where the button stands there. */
      picture?: string;
      isStacked: boolean;
      isReferral: boolean;
      action: BannerAction;
    };

const isReferral = ({ bannerVariation }: DynamicBannerItem) => bannerVariation?.toLowerCase() === 'raf';

const ofReferral = (
  item: DynamicBannerItem,
  texts: RafLinkGenContent,
  isEnrolled: boolean,
): ShownBanner | undefined => {
  const common = { kind: 'text', title: texts.appRafTitle, isReferral: true } as const;
  const invitation = { subTitle: texts.appRafNonRegisteredSubTitle, button: texts.ctaLabel };
  if (item.bannerType === TEXT) {
    return isEnrolled
      ? {
          kind: 'picture',
          image: texts.appRafRegisteredImage,
          alt: texts.appRafTitle,
          action: 'openReferral',
        }
      : {
          ...common,
          ...invitation,
          subTitleLines: 1,
          note: texts.appRafNonRegisteredDescription,
          isStacked: false,
          action: 'enrol',
        };
  }
  const stacked = { ...common, subTitleLines: 2, picture: item.rightSideImage, isStacked: true };
  return isEnrolled
    ? {
        ...stacked,
        subTitle: texts.appRafRegisteredSubTitle,
        button: texts.shareLabel,
        icon: item.shareIcon,
        action: 'share',
      }
    : { ...stacked, ...invitation, icon: item.ctaIcon, action: 'openReferral' };
};

/** How a banner is drawn. An invitation to refer a friend depends on whether the customer takes part. */
export function shownBanner(
  item: DynamicBannerItem,
  texts: RafLinkGenContent,
  isEnrolled: boolean,
): ShownBanner | undefined {
  const { bannerType = '' } = item;
  if (bannerType === BANNER_TYPE_IMAGE_LINK) {
    return { kind: 'picture', image: item.bannerImage, alt: item.heading, action: 'follow' };
  }
  if (!heights[bannerType]) return undefined;
  if (isReferral(item)) return ofReferral(item, texts, isEnrolled);
  const isStacked = bannerType === TEXT_AND_PICTURE;
  return {
    kind: 'text',
    title: item.heading,
    subTitle: item.subHeading,
    subTitleLines: isStacked ? 2 : 3,
    button: item.ctaLabel,
    icon: item.ctaIcon,
    picture: isStacked ? item.rightSideImage : undefined,
    isStacked,
    isReferral: false,
    action: 'follow',
  };
}
