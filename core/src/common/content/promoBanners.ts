import type { Dynamic } from '@/common/types/dynamic';

/** A promotion that the back end has for contracts of one length. */
export interface DynamicPromotionInfo {
  promoDuration: number;
  promotionDiscount: number;
  promotionId: string;
  isDynamicPromotion: true;
}

export function getDynamicOffersPromotionInfo(offers: Dynamic, months = 24): DynamicPromotionInfo | null {
  if (!Array.isArray(offers)) return null;
  const offer = offers.find(({ contractDurationInMonths }) => contractDurationInMonths === months);
  const { promoDuration, promotionDiscount, promotionId } = offer ?? {};
  return promotionId && promoDuration != null && promotionDiscount != null
    ? { promoDuration, promotionDiscount, promotionId, isDynamicPromotion: true }
    : null;
}

/** A new list, in which the first banner that has the field is changed. */
function patchFirst(banners: Dynamic, field: string, patch: (banner: Dynamic) => Dynamic): Dynamic {
  if (!Array.isArray(banners)) return banners;
  const index = banners.findIndex((banner) => Object.keys(banner?.[field] ?? {}).length > 0);
  if (index < 0) return banners;
  return banners.map((banner, position) => (position === index ? { ...banner, ...patch(banner) } : banner));
}

/* Each shows the banner of a promotion with its values and its picture. */

export const getDynamicPostpaidPromoBanners = (banners: Dynamic, promotion: Dynamic): Dynamic =>
  patchFirst(banners, 'dynamicPostpaidPromoBanner', ({ dynamicPostpaidPromoBanner }) => ({
    ...promotion,
    mobileImage: dynamicPostpaidPromoBanner.bgImage?.mobile,
  }));

export const getDynamicRetentionBanners = (banners: Dynamic, promotion: Dynamic, gift?: Dynamic): Dynamic =>
  patchFirst(banners, 'dynamicRetentionPromoBanner', ({ dynamicRetentionPromoBanner: banner }) => ({
    ...promotion,
    mobileImage: banner.giftPromoBgImageList?.[gift?.id]?.mobile || banner.bgImage?.mobile,
  }));

/** Picks the picture by the customer's plan: "Sim Only 20GB" gets that of "Sim_Only". */
export function replaceRetentionBannerByBundle(banners: Dynamic, bundleName?: string): Dynamic {
  const name = bundleName?.replaceAll(' ', '_');
  if (!name) return banners;
  return patchFirst(banners, 'promoBannersList', ({ promoBannersList, mobileImage }) => {
    const key = Object.keys(promoBannersList).find((start) => name.startsWith(start));
    return { mobileImage: (key && promoBannersList[key]?.mobileImage) || mobileImage };
  });
}
