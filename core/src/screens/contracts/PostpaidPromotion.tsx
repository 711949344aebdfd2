import type { Dynamic } from '@/common/types/dynamic';

export interface PostpaidPromotionProps {
  /** A banner of the dashboard's page. Without a picture nothing is drawn. */
  bannerDetails?: Dynamic;
  retentionEligible?: boolean;
  /** Contracts are on sale with a promotion. */
  isPrepaidDynamicPromo?: boolean;
  onPress?(): void;
  onClosePress?(): void;
}

/** A banner of the content that sells a contract or its renewal. */
export function PostpaidPromotion(_: PostpaidPromotionProps) {
  return null;
}
