import type { OfferDetail } from '@/content/offerDetails';
import type { AltPlanConfigs } from '@/screens/shop/popups/UpSellCartPopup';

/** The block that lists offers. */
export interface OfferListContent {
  heading?: string;
  title?: string;
  subTitle?: string;
  description?: string;
  linkText?: string;
  textAlignment?: string;

  offers?: OfferDetail[];
  /** Places in the list that show before "view all". Offers of other channels take a place too. */
  initialPlanCardsToDisplay?: number;
  viewAllCtaLabel?: string;
  ctaBottomLabel?: string;
  ctaBottomLink?: string;

  buttonLabel?: string;
  showLabel?: string;
  hideLabel?: string;
  productInformationButtonLabel?: string;
  hideDetailsButton?: boolean;
  hideBuyButton?: boolean;
  hideAllowancesSeparator?: boolean;
  hideValidity?: boolean;
  hidePlanName?: boolean;

  variant?: string;
  backgroundColor?: string;
  labelTextColor?: string;
  promotionBgColor?: string;
  buyPlanButtonBackgroundColor?: string;
  showButtonTextColor?: string;
  costTextColor?: string;
  allowanceTextColor?: string;
  altPlanConfigs?: AltPlanConfigs;
}

/** The block that groups others in tabs. */
export interface TabsContent {
  ':itemsOrder'?: string[];
  ':items'?: Partial<Record<string, { 'cq:panelTitle'?: string; ':items'?: Record<string, object> }>>;
  tabTheme?: string;
  /** Of the add-ons' tabs, by their place. Icons are paths on the content host. */
  optionalTabConfigs?: {
    identifier?: string;
    mobileTitle?: string;
    defaultIcon?: string;
    activeIcon?: string;
  }[];
  badgeText?: string;
  activeItem?: string;
  backgroundColor?: string;
}
