import { GET_MANAGE_PLAN } from '@/common/constants/contentTypes';
import { NO_NUMBER } from '@/common/constants/markers';
import { activationSnapshot, dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { ConfigJs } from '@/common/types/configJs';
import { crashReports } from '@/platform/vendors/crashReports';
import { selectCustomer } from '@/state/user/useCustomer';
import * as account from './account';
import * as banners from './banners';
import { blocksOf, pageList, pageMap } from './contentBlocks';
import type { DashboardState } from './dashboardState';
import * as dunning from './dunning';
import { pendingRetentionText } from './pendingRenewal';
import * as plans from './plans';
import { isRenewalOpen, promotionBanners } from './promotions';
import * as retention from './retention';

/** Whether the dynamic banner may show: not to those whom its block keeps for the payment reminder. */
function dynamicBannerVisible(root: RootState, { noSavedMethods, noDefaultMethod }: DashboardState): boolean {
  const block = blocksOf(pageMap(root)).dynamicBanner;
  const isHidden = block?.hideUserType?.some((segment) => account.segments(root).includes(segment));
  if (isHidden && (noSavedMethods || noDefaultMethod)) return false;
  return Boolean(block?.banners?.length && block.rafProps);
}

/**
 * Everything that the dashboard shows or decides by, worked out from the app's state and the screen's own. Sections
 * read it through `useDashboard`, actions through `latest()`.
 */
export function readView(root: RootState, own: DashboardState) {
  const configJs: ConfigJs = root.aemOffers.configJs.data ?? {};
  const page = pageMap(root);
  const blocks = blocksOf(page);
  const data = dashboardSnapshot(root);
  const sectionsLoading = account.sectionsLoading(root, own);
  const extraBoltons = plans.extraBoltons(root);
  const dataCapBoltons = plans.dataCapBoltons(root);
  const dashboardBanner = banners.dashboardBanner(root);
  const dashboardMissing = !data && root.apiUser.dashboard.status === 'failure' && account.hasNumber(root);
  const contentMissing = plans.contentMissing(root);
  const hasPage = pageList(root).length > 0 || !account.isWaiting(root.aemOffers.roVeririDashboard.status);
  const pageAnswered = hasPage && (Boolean(data) || dashboardMissing || !account.hasNumber(root));
  const hasFields = (block: object | undefined) => Object.keys(block ?? {}).length > 0;
  return {
    ...own,
    ...account.methods(root),
    ...retention.retentionPromotion(root, own),
    /** HTML. */
    pendingRetentionText: pendingRetentionText(own.retentionInfo, blocks.plans, configJs),

    configJs,
    intialLoad: root.oldReducer.intialLoad,
    country: account.country(),
    rafCountry: account.rafCountry(),
    userDetails: account.userDetails(root),
    isSignedIn: selectCustomer(root).isSignedIn,
    /** Where the registration of a French SIM stands. */
    legalRegistration: root.oldReducer.isLegalRegistered,
    /** The selected number, "NO NUMBER" when the account has none. */
    phone: account.phone(root),
    hasNumber: account.hasNumber(root),
    /** Also true while the number is unknown. */
    userHasAttachedMsisd: account.phone(root) !== NO_NUMBER,
    segments: account.segments(root),

    /** The data of the selected number, as soon as they are here. */
    dashboardSnapshot: data,
    dashboardMissing,
    contentMissing,
    /** The content and the number's data are here, or have failed. Loading them anew doesn't take that back. */
    pageAnswered,
    /** The plans may show: nothing that is asked for at the opening pushes them down any more. */
    arePlansReady: pageAnswered && own.areNotesHere,
    /** The page can't show what the number holds, and says so. */
    notLoaded: dashboardMissing || contentMissing,
    prepaidFlag: account.prepaidFlag(root),
    cpaFlag: Boolean(data?.cpaExists),
    fmvnoFlag: account.fmvnoFlag(root),
    dashboardDunning: Boolean(data?.dunning),
    isSimInDunning: account.isSimInDunning(root),
    repaymentAsked: dunning.repaymentAsked(root),
    repaymentAnswered: dunning.repaymentAnswered(root),
    overdueBillShown: dunning.overdueBillShown(root, own),
    activation: activationSnapshot(root),
    planChanges: account.planChanges(root),
    simRows: account.simRows(root),

    blocks,
    pageList: pageList(root),
    /** Texts of the page where plans are managed. */
    managePlanBlock: root.aemOffers.changePlanDetails.data?.[GET_MANAGE_PLAN],
    contentStatus: root.aemOffers.roVeririDashboard.status,
    contentImages: banners.contentImages(root),
    imageBanners: banners.imageBanners(root),
    dashboardBanner,
    allowanceRoamingBlock: banners.allowanceRoamingBlock(root),
    brandCarouselVisible: Boolean(blocks.brandCarousel?.banners?.length) && pageAnswered,
    dashboardBannersVisible: dashboardBanner.length > 0 && pageAnswered,
    dynamicBannerVisible: dynamicBannerVisible(root, own),
    addonsCardVisible: hasFields(blocks.addonsCard) && extraBoltons.length + dataCapBoltons.length > 0,

    visiblePlans: plans.visiblePlans(root),
    freePlans: plans.freePlans(root),
    mainPlans: plans.mainPlans(root),
    nonBundlePlans: plans.nonBundlePlans(root),
    nonBundlesApart: plans.nonBundlesApart(root),
    showExpiredBundles: plans.showExpiredBundles(root),
    contractMonths: plans.contractMonths(root),
    fiveHundredMbPlanHeld: plans.fiveHundredMbPlanHeld(root),
    extraBoltons,
    dataCapBoltons,
    topUpAmounts: plans.topUpAmounts(root),

    retentionSegmentBlock: retention.retentionSegmentBlock(root),
    retentionRenewBanner: retention.retentionRenewBanner(root, own),
    retentionRenewAllowed: retention.retentionRenewAllowed(root, own),
    retentionBannerMismatch: retention.retentionBannerMismatch(root, own),
    retentionOfferPromotion: retention.retentionOfferPromotion(root, own),
    prepaidOfferPromotion: retention.prepaidOfferPromotion(root, own),

    isRenewalOpen: isRenewalOpen(root, own),
    promotionBanners: promotionBanners(root, own),

    sectionsLoading,
    loaderVisible: account.loaderVisible(root, own),
  };
}

export type DashboardView = ReturnType<typeof readView>;

let unreadable: unknown;

/** The same. Data of the number that can't be read count as not loaded, so that the page offers another try. */
export function readSoundView(root: RootState, own: DashboardState): DashboardView {
  try {
    return readView(root, own);
  } catch (error) {
    const { apiUser } = root;
    const { status, data } = apiUser.dashboard;
    if (!data.getDashboardData) throw error;
    if (data !== unreadable) crashReports.recordError(error, 'dashboard data');
    unreadable = data;
    const dashboard = { ...apiUser.dashboard, data: {}, status: status === 'success' ? 'failure' : status };
    return readView({ ...root, apiUser: { ...apiUser, dashboard } }, own);
  }
}
