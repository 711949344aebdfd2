import type { ComponentType } from 'react';
import { APP_USER } from '@/common/constants/contentValues';
import { DE, GB, NL } from '@/common/constants/countries';
import { PENDING_CONTRACT } from '@/common/enums/users';
import { isBoltonActive } from '../model/plans';
import type { DashboardView } from '../model/view';
import { ActivateNumber, AttachNumber } from './AttachNumber';
import { BrandCarousel, DynamicBanner, FreeSim, Outage, PageBanners, RewardTile } from './Banners';
import { Contract, NextBill } from './Bill';
import { BiometricBanner } from './BiometricBanner';
import {
  Addons,
  AllowanceAddons,
  Balance,
  BritishCredit,
  ContractToCome,
  DutchCredit,
  FreeAddons,
  PastPlans,
  PaymentMethodNote,
  RoamingAddons,
} from './Cards';
import { ContentImages } from './ContentImages';
import { BookedExtras, ContractExtras } from './Extras';
import { GuideIcons } from './GuideIcons';
import { ImageBanners } from './ImageBanners';
import { ExpiryAlert, InboxMessage, RegistrationMessage, UpdateMessage } from './Messages';
import { NotLoaded } from './NotLoaded';
import { NumberSwitcher, OverdueNumbers } from './NumberSwitcher';
import { PageContent } from './PageContent';
import { AddOnPlans, MainPlans, NonBundlePlans } from './PlanCards';
import { PlansHeading } from './PlansHeading';
import { Promotions, RenewalBanner } from './Promotions';
import { ReferAFriend } from './ReferAFriend';
import { RenewalNote } from './RenewalNotes';
import { RewardResult } from './RewardResult';
import { Usage, usageForm } from './Usage';

/** A part of the page, which takes no room while `when` is false. It reads what it shows through `useDashboard`. */
export interface Section {
  id: string;
  when(view: DashboardView): boolean;
  Content: ComponentType;
}

const isOutage = ({ blocks }: DashboardView) => Boolean(blocks.outageBanner?.isAppEnabled);

const hasInboxMessage = (view: DashboardView) =>
  view.dynamicBannerVisible &&
  view.notificationBannerVisible &&
  Boolean(view.blocks.notificationMessage?.showNotificationBanner) &&
  !isOutage(view);

const hasPastPlans = ({ expiredBundleOffers, showExpiredBundles }: DashboardView) =>
  showExpiredBundles && Boolean(expiredBundleOffers?.length);

const hasPlans = ({ dashboardSnapshot, blocks }: DashboardView) =>
  Boolean(dashboardSnapshot?.plans?.length && blocks.plans);

/** Whether it is known by now which plans the number has, and had. */
function arePlansKnown(view: DashboardView): boolean {
  const { hasNumber, notLoaded, dashboardSnapshot: data, expiredBundleOffers } = view;
  if (notLoaded) return false;
  if (!hasNumber) return true;
  const hadPlans = Boolean(data?.purchaseHistory?.bundles?.length);
  return Boolean(data) && (!hadPlans || expiredBundleOffers !== undefined);
}

const hasNoPlansAtAll = (view: DashboardView) =>
  !view.expiredBundleOffers?.length && !view.dashboardSnapshot?.plans?.length && arePlansKnown(view);

const hasContractExtras = (view: DashboardView) =>
  view.userHasAttachedMsisd &&
  !view.prepaidFlag &&
  !view.addonsCardVisible &&
  view.extraBoltons.length > 1 &&
  view.country === NL;

const hasBookedExtras = (view: DashboardView) =>
  !hasContractExtras(view) &&
  !view.addonsCardVisible &&
  view.extraBoltons.length > 1 &&
  view.extraBoltons.some(isBoltonActive);

const hasBill = ({ prepaidFlag, dashboardSnapshot: data, blocks }: DashboardView) =>
  !prepaidFlag &&
  Boolean(data?.currentBill) &&
  data?.bills?.length !== 0 &&
  !blocks.nextBill?.hideUserType?.includes(APP_USER);

/** The page from top to bottom. To add a section, add its file and a line here. */
export const dashboardSections: Section[] = [
  { id: 'outage', when: isOutage, Content: Outage },
  { id: 'inboxMessage', when: hasInboxMessage, Content: InboxMessage },
  { id: 'pageBanners', when: (view) => view.dashboardBannersVisible, Content: PageBanners },
  {
    id: 'dynamicBanner',
    when: (view) => view.dynamicBannerVisible && !view.brandCarouselVisible,
    Content: DynamicBanner,
  },
  { id: 'expiryAlert', when: (view) => view.serviceExpiryAlertVisible, Content: ExpiryAlert },
  { id: 'biometrics', when: (view) => view.biometricBannerVisible, Content: BiometricBanner },
  {
    id: 'update',
    when: (view) => view.softUpdateAvailable && view.softUpdateSheetState === false,
    Content: UpdateMessage,
  },
  { id: 'rewardResult', when: (view) => view.rewardStatus !== '', Content: RewardResult },
  { id: 'registration', when: (view) => view.legalRegWarningVisible, Content: RegistrationMessage },
  {
    id: 'paymentMethodNote',
    when: ({ autoRenewCardExpired, blocks }) => autoRenewCardExpired && Boolean(blocks.updatePaymentMethod),
    Content: PaymentMethodNote,
  },
  {
    id: 'guideIcons',
    when: ({ blocks }) => Boolean(blocks.quickActions?.cards?.length),
    Content: GuideIcons,
  },
  { id: 'attachNumber', when: (view) => view.attachSimVisible, Content: AttachNumber },
  { id: 'activateNumber', when: (view) => view.activateSimVisible, Content: ActivateNumber },
  { id: 'contentImages', when: ({ contentImages }) => contentImages.length > 0, Content: ContentImages },
  { id: 'overdueNumbers', when: (view) => view.prepaidFlag === false, Content: OverdueNumbers },
  { id: 'numberSwitcher', when: ({ phone }) => Boolean(phone), Content: NumberSwitcher },
  { id: 'notLoaded', when: (view) => view.notLoaded, Content: NotLoaded },
  {
    id: 'freeSim',
    when: ({ country, blocks }) => country !== NL && Boolean(blocks.aboutTuvora),
    Content: FreeSim,
  },
  {
    id: 'renewalBanner',
    when: (view) => !view.retentionIneligible && view.retentionRenewAllowed,
    Content: RenewalBanner,
  },
  {
    id: 'promotions',
    when: (view) => view.promotionBanners.length > 0 && !view.dashboardBannersVisible,
    Content: Promotions,
  },
  { id: 'referAFriend', when: ({ blocks }) => Boolean(blocks.referAndEarn), Content: ReferAFriend },
  {
    id: 'dutchRenewal',
    when: ({ country, retentionActive }) => country === NL && retentionActive,
    Content: RenewalNote,
  },
  {
    id: 'dutchCredit',
    when: ({ country, dashboardSnapshot }) =>
      country === NL && Boolean(dashboardSnapshot?.promotionalBalance?.length),
    Content: DutchCredit,
  },
  {
    id: 'plansHeading',
    when: ({ visiblePlans, mainPlans, notLoaded }) =>
      !notLoaded && mainPlans.some((plan) => visiblePlans.includes(plan)),
    Content: PlansHeading,
  },
  {
    id: 'germanRenewal',
    when: ({ country, retentionActive }) => country === DE && retentionActive,
    Content: RenewalNote,
  },
  {
    id: 'contractToCome',
    when: ({ country, prepaidFlag, segments }) =>
      country === NL && Boolean(prepaidFlag) && segments.includes(PENDING_CONTRACT),
    Content: ContractToCome,
  },
  {
    id: 'plans',
    when: ({ visiblePlans, blocks }) => visiblePlans.length > 0 && Boolean(blocks.plans),
    Content: MainPlans,
  },
  {
    id: 'addOnPlans',
    when: ({ country, prepaidFlag, dashboardSnapshot }) =>
      country === GB && Boolean(prepaidFlag && dashboardSnapshot?.addons?.length),
    Content: AddOnPlans,
  },
  {
    id: 'nonBundles',
    when: ({ nonBundlesApart, nonBundlePlans }) => nonBundlesApart && nonBundlePlans.length > 0,
    Content: NonBundlePlans,
  },
  {
    id: 'freeAddons',
    when: ({ country, freeAddonDetails }) => country === NL && Boolean(freeAddonDetails?.length),
    Content: FreeAddons,
  },
  { id: 'pastPlans', when: hasPastPlans, Content: PastPlans },
  {
    id: 'contentAfterPastPlans',
    when: (view) => view.country === GB && hasPastPlans(view),
    Content: PageContent,
  },
  {
    id: 'roamingAfterPastPlans',
    when: (view) => hasPastPlans(view) && !hasPlans(view),
    Content: RoamingAddons,
  },
  { id: 'contractExtras', when: hasContractExtras, Content: ContractExtras },
  { id: 'bookedExtras', when: hasBookedExtras, Content: BookedExtras },
  { id: 'addons', when: (view) => view.addonsCardVisible, Content: Addons },
  { id: 'brandCarousel', when: (view) => view.brandCarouselVisible, Content: BrandCarousel },
  {
    id: 'britishCredit',
    when: ({ country, dashboardSnapshot }) =>
      country === GB && Boolean(dashboardSnapshot?.promotionalBalance?.length),
    Content: BritishCredit,
  },
  { id: 'allowanceAddons', when: hasPlans, Content: AllowanceAddons },
  { id: 'roamingWithPlans', when: hasPlans, Content: RoamingAddons },
  {
    id: 'contentWithoutPlans',
    when: (view) => view.country === GB && hasNoPlansAtAll(view),
    Content: PageContent,
  },
  { id: 'roamingWithoutPlans', when: hasNoPlansAtAll, Content: RoamingAddons },
  {
    id: 'balance',
    when: ({ userHasAttachedMsisd, prepaidFlag }) => userHasAttachedMsisd && Boolean(prepaidFlag),
    Content: Balance,
  },
  {
    id: 'rewardTile',
    when: ({ blocks }) => Object.keys(blocks.rewardTile ?? {}).length > 0,
    Content: RewardTile,
  },
  { id: 'nextBill', when: hasBill, Content: NextBill },
  {
    id: 'contract',
    when: ({ dashboardSnapshot, blocks }) =>
      dashboardSnapshot?.userBillingType?.toUpperCase() === 'POSTPAID' && Boolean(blocks.contractInfo),
    Content: Contract,
  },
  { id: 'imageBanners', when: ({ imageBanners }) => imageBanners.length > 0, Content: ImageBanners },
  {
    id: 'contentElsewhere',
    when: ({ country, notLoaded }) => country !== GB && !notLoaded,
    Content: PageContent,
  },
  { id: 'usage', when: (view) => Boolean(usageForm(view)), Content: Usage },
];
