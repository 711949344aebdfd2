export interface ActiveRetentionBannerProps {
  text?: string;
  /** Draws an alert where the content has chosen the refreshed look. */
  showBrfAlert?: boolean;
}

/** Says that the reward for a renewed contract runs. */
export function ActiveRetentionBanner(_: ActiveRetentionBannerProps) {
  return null;
}
