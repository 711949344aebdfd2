/** The block of a content page that asks where the customer is going. */
export interface FinderContent {
  title?: string;
  titleColor?: string;
  /** In points, or as "24px". */
  appTitleFontSize?: number | string;
  backgroundColor?: string;
  /** A picture's path on the content host. */
  mobileIcon?: string;
  dropdownLabel?: string;
  continueCtaLabel?: string;
  /** The page of the results. */
  continueCtaLink?: string;
  /** "secondary" shows the whole page; else its screen asks alone. */
  variant?: string;
}

const USUAL_SIZE = 20;

export const titleSize = (size: FinderContent['appTitleFontSize']): number =>
  Number(String(size ?? '').replace('px', '')) || USUAL_SIZE;
