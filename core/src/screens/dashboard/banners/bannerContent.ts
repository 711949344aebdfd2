/** A picture banner of the content. */
export interface BannerImage {
  /** It is made for the app. */
  valid?: boolean;
  /** Its path on the content host. */
  src?: string;
  alt?: string;
  link?: string;
  /** What a press opens in the app; without it the link opens outside. */
  appNavigationLink?: string;
  appSequence?: number | string;
}

/** The segments of customers that a banner is for, and those that it is hidden from. */
export interface Audience {
  showUserType?: string[];
  hideUserType?: string[];
}

type Sequence = number | string | undefined;

/** Banners by their number; those without one come last. Equal ones keep the order of the page. */
export function inSequence<Banner>(banners: Banner[], sequenceOf: (banner: Banner) => Sequence): Banner[] {
  const place = (banner: Banner) => {
    const number = Number.parseFloat(String(sequenceOf(banner)));
    return Number.isNaN(number) ? Number.MAX_VALUE : number;
  };
  return [...banners].sort((one, other) => place(one) - place(other));
}

/** What reports call a banner: by its number, else by its place from 1. */
export const bannerName = (sequence: Sequence, index: number) => `banner${sequence || index + 1}`;
