import * as types from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';

/** The blocks of the dashboard's content page, by what they are for. */
const blockTypes = {
  aboutTuvora: types.GET_DASHBOARD_ABOUT_TUVORA,
  addonsCard: types.GET_ADDONS_BRF,
  attachSim: types.GET_DASHBOARD_ATTACH_ACTIVATE_SIM,
  balanceCard: types.GET_DASHBOARD_MY_BALANCE_CARD,
  brandCarousel: types.BANNERCAROUSEL_REBRAND,
  contractInfo: types.CONTRACT_INFO,
  dataCap: types.GET_DASHBOARD_DATACAP,
  dunningBanner: types.DUNNING_BANNER,
  dynamicBanner: types.BANNERCAROUSEL,
  freeAddons: types.ADDONS,
  nextBill: types.GET_DASHBOARD_NEXT_BILL,
  notificationMessage: types.GET_APP_NOTIFICATION_MESSAGE,
  outageBanner: types.OUTAGE_BANNER,
  planExtras: types.GET_DASHBOARD_PLAN_EXTRAS,
  plans: types.GET_DASHBOARD_PLANS,
  promoOverlay: types.PROMO_OVERLAY,
  quickActions: types.QUICK_ACTION_MENU,
  referAndEarn: types.RAF,
  renewableAddons: types.GET_DASHBOARD_RENEWABLE_ADDONS,
  retentionBanner: types.RETENTION_BANNER_DE,
  rewardTile: types.IMAGE_TEXT_CTA,
  simBlockExpiry: types.SIM_BLOCK_EXPIRY,
  simRegisterAlert: types.GET_DASHBOARD_SIM_REGISTER_ALERT,
  simSwitch: types.GET_DASHBOARD_SIM_SWITCH,
  transferBalance: types.GET_DASHBOARD_TRANSFER_BALANCE,
  updatePaymentMethod: types.GET_DASHBOARD_UPDATE_PAYMENT_METHOD,
  usageDetails: types.GET_DASHBOARD_USAGE_DETAILS,
} as const;

type BlockName = keyof typeof blockTypes;
export type Blocks = Partial<Record<BlockName, Dynamic>>;

const names = Object.keys(blockTypes) as BlockName[];

export const blocksOf = (page: Record<string, Dynamic> | undefined): Blocks =>
  Object.fromEntries(names.map((name) => [name, page?.[blockTypes[name]]]));

/** The dashboard's page by component type. */
export const pageMap = ({ aemOffers }: RootState): Record<string, Dynamic> | undefined =>
  aemOffers.roVeririDashboard.data;

const NO_BLOCKS: Dynamic[] = [];

/** The dashboard's page in its order, its titles first. */
export const pageList = ({ aemOffers }: RootState): Dynamic[] =>
  aemOffers.roVeririDashboard.dataArray ?? NO_BLOCKS;
