import { INFORMATIVEBANNER } from '@/common/constants/contentTypes';
import { POSTPAID_1MONTH } from '@/common/constants/contentValues';
import type { RetentionDurations } from '@/common/purchase/retentionPromo';
import type { AEMComponentList } from '@/content/pageReaders';
import type { RewardTexts } from '@/screens/shop/prices/offerRewardUtils';
import type { AlertVariant } from '@/theme/designSystemVariants';
import type { ShortlistContent } from '../german/configuratorContent';
import type { InformationBannerProps } from '../widgets/InformationBanner';

export interface RenewalOrderTexts extends RewardTexts {
  title?: string;
  productInformationLabel?: string;
  /** With "{0}" for the plan's name. */
  selectedPlanLabel?: string;
  monthsLabelDescription?: string;
  productDescription?: string;
  /** With "{0}" for the months of the promotion. */
  initialDiscountHeaderLabel?: string;
  afterDiscountLabel?: string;
  totalLabel?: string;
  activationFeeLabel?: string;
  /** What a renewal is spared, in cents. */
  activationFeeValue?: number | string;
  discountLabel?: string;
  promoLabel?: string;
  buttonLabel?: string;
  pdfCloseLabel?: string;
  pdfDownloadLabel?: string;
}

export interface EmptyOffersAlert {
  title?: string;
  description?: string;
  variant?: AlertVariant;
  ctas?: { main?: { label?: string; variant?: string; link?: string } };
}

export interface RetentionBlock extends ShortlistContent {
  heading?: string;
  contractHeading?: string;
  contractSubHeading?: string;
  planHeading?: string;
  planSubheading?: string;
  durationConfig?: RetentionDurations;
  /** The id of the offer to propose. */
  popularPlan?: string;
  emptyOffersAlert?: EmptyOffersAlert;
  currentPlanSection?: { title?: string; unitsLabels?: string; validityLabel?: string; planDetails?: string };
  monthLabel?: string;
  yourOrderedMinutesValue?: string;
  orderSummary?: RenewalOrderTexts;
}

/** The banner for a contract of this length: one is marked for monthly contracts, and the page's last is for long ones. */
export function bannerFor(months: number | undefined, blocks: AEMComponentList = []) {
  const banners = blocks.filter((block) => block[':type'] === INFORMATIVEBANNER);
  const monthly = banners.find(({ showUserType }) => showUserType?.includes(POSTPAID_1MONTH));
  const banner = months === 1 ? monthly : months === 24 ? banners.at(-1) : undefined;
  if (!banner) return undefined;
  const { title, subTitle, appDescription, backgroundColor, textColor, image } = banner;
  const appDescriptions = Array.isArray(appDescription) ? appDescription : [];
  return {
    title,
    subTitle,
    appDescriptions,
    backgroundColor,
    textColor,
    imagePath: image,
  } satisfies InformationBannerProps;
}
