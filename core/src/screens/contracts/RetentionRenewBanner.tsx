import type { Dynamic } from '@/common/types/dynamic';

export interface RetentionRenewBannerProps {
  /** The renewal banner's block: `title`, `appFreeGBTextList`, `description`, `ctaLabel`. */
  aemContent?: Dynamic;
  onPress?(): void;
}

/** Invites to renew a contract. */
export function RetentionRenewBanner(_: RetentionRenewBannerProps) {
  return null;
}
