import { StackActions } from '@react-navigation/native';
import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import {
  logSelectItemExpiredBundleFromAEM,
  logViewItemListGenerateTopUpPlans,
} from '@/analytics/productLists';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { ERROR_TYPES } from '@/common/enums/errors';
import { isUserHasMultipleSims } from '@/common/user/userState';
import { quote, type Reaction } from '@/components/purchase/explainRefusal';
import { putInBasket } from '@/components/purchase/putInBasket';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { generateTopUpPlanObject } from '@/state/cart/cartPlans';
import type { DashboardModel } from '../model/DashboardModel';
import { requestTopUpAmounts } from './requests';

const tile = ExcommerceEntryPointsNames.DASHBOARD_TOPUP_TILE;
const simoPlanDataEntryPoints = { firstEntryPoint: tile, entryPoint: tile };

/** They are asked for once, when the dashboard opens, which may have failed. */
function requestMissingAmounts(model: DashboardModel) {
  if (!model.latest().topUpAmounts.length) requestTopUpAmounts(model);
}

/** Offers the amounts to top up by; in the Netherlands the shop has them. */
export function openTopUp(model: DashboardModel) {
  const { latest, set, navigation } = model;
  const { country, topUpAmounts } = latest();
  if (country === NL) {
    navigation.dispatch(StackActions.popToTop());
    moveTo(navigation, 'navigate', TabMapping.QuickToolScreen);
    return;
  }
  requestMissingAmounts(model);
  set({ topUpListVisible: true });
  logViewItemListGenerateTopUpPlans(
    topUpAmounts.map(({ value }) => value),
    tile,
    tile,
  );
}

/** Opens the settings of the automatic top-up. */
export function openAutoTopUp(model: DashboardModel) {
  requestMissingAmounts(model);
  model.set({ autoTopUpModalVisible: true });
}

const quoteAsTopUp: Reaction = (refusal) => quote(refusal, ERROR_TYPES.ADD_TOPUP_ERROR);

/** Puts a top-up into the cart; where the account has several numbers, one is chosen first. */
export function addTopUp(model: DashboardModel, amount: string) {
  const { latest, set, navigation } = model;
  // The list takes a moment to go, and a second press would buy twice.
  if (!latest().topUpListVisible) return;
  const plan = generateTopUpPlanObject(amount, false, 0);
  set({ topUpListVisible: false });
  logSelectItemExpiredBundleFromAEM([plan], 'Topups', tile, tile);
  if (Config.msisdnCount > 1 && isUserHasMultipleSims()) {
    moveTo(navigation, 'navigate', ScreenMap.SimListScreen, { plan, simoPlanDataEntryPoints });
    return;
  }
  void putInBasket(plan, {
    navigation,
    simoPlanDataEntryPoints,
    setLoading: (busy) => set({ busy }),
    otherwise: { queue: quoteAsTopUp, other: quoteAsTopUp },
    goOn: () => moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen, { simoPlanDataEntryPoints }),
  });
}
