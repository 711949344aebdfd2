import { checkAppChannel } from '@/common/config/appChannel';
import type { ButtonProps } from '@/components/kit/Button';
import type { OfferCta } from '@/components/kit/Card';
import type { OfferDetail } from '@/content/offerDetails';
import type { AltPlanConfigs } from '../popups/UpSellCartPopup';

export interface ProductCardCta extends OfferCta {
  button?: OfferCta['button'] & { platform?: { display?: string | string[] } };
}

/** A button below the cards. */
export interface ContentButton {
  label?: string;
  variant?: string;
  styleVariant?: string;
  icon?: ButtonProps['icon'];
  app?: { link?: string; appNavigationLink?: string };
}

export interface ProductGroup {
  label?: string;
  badge?: { children?: string };
  offers?: OfferDetail[];
  /** The buttons of each card. */
  productCardCtas?: ProductCardCta[];
  ctas?: ContentButton[];
}

export interface ProductListContent {
  /** The list with a drop-down has the record, the one with group buttons the bare list. */
  tabs?: { items?: ProductGroup[]; dropdownLabel?: string } | ProductGroup[];
  hideTabs?: boolean;
  title?: { text?: string };
  generalLabels?: { productInfoLabel?: string; descriptionItemsTitle?: string };
  hideValidity?: boolean;
  /** Buys from the pop-up of an offer. */
  buttonLabel?: string;
  altPlanConfigs?: AltPlanConfigs;
}

export interface GroupOption {
  key: string;
  label: string;
  badge?: ProductGroup['badge'];
  index: number;
}

export const groupsOf = ({ tabs }: ProductListContent): ProductGroup[] =>
  (Array.isArray(tabs) ? tabs : tabs?.items) ?? [];

export const optionsOf = (groups: ProductGroup[]): GroupOption[] =>
  groups.map(({ label = '', badge }, index) => ({ key: label, label, badge, index }));

/** The offers of a group that the app sells, with the list's own labels where they have none. */
export const shownOffers = (
  group: ProductGroup | undefined,
  labels: ProductListContent['generalLabels'] = {},
): OfferDetail[] =>
  checkAppChannel(group?.offers ?? []).map((offer) => {
    const summary = offer.collapsedConfig?.descriptionForCollapedMode;
    return {
      ...offer,
      productInfoLabel: offer.productInfoLabel || labels.productInfoLabel,
      descriptionItemsTitle: summary || labels.descriptionItemsTitle,
      collapsedConfig: {
        collapsedForMobile: true,
        descriptionForCollapedMode: summary || labels.productInfoLabel,
      },
    };
  });
