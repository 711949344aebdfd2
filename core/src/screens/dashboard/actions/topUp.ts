import { StackActions } from '@react-navigation/native';
import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import {
  logSelectItemExpiredBundleFromAEM,
  logViewItemListGenerateTopUpPlans,
} from '@/analytics/productLists';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { isUserHasMultipleSims } from '@/common/user/userState';
import { explainOutage } from '@/components/purchase/cartOperation';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { CartActions, cartErrorMessage } from '@/state/cart/CartActions';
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
    set({ busy: false });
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

function explainRefusal({ dispatch }: DashboardModel, message: string | undefined) {
  // The pop-up that explains a blocked customer is on its way already.
  if (isPurchaseBlockedError(message) || explainOutage(message)) return;
  if (message?.includes(cartErrorMessage.NOT_ELIGIBLE)) {
    dispatch(updateGlobalModal(true));
    return;
  }
  const text = message ? JSON.stringify(message) : i18n.t('somethingWentWrong');
  showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, ERROR_TYPES.ADD_TOPUP_ERROR);
}

/** Puts a top-up into the cart; where the account has several numbers, one is chosen first. */
export async function addTopUp(model: DashboardModel, amount: string) {
  const { latest, set, navigation } = model;
  // The list takes a moment to go, and a second press would buy twice.
  if (!latest().topUpListVisible) return;
  const plan = generateTopUpPlanObject(amount, false, 0);
  set({ busy: true, topUpListVisible: false });
  logSelectItemExpiredBundleFromAEM([plan], 'Topups', tile, tile);
  if (Config.msisdnCount > 1 && isUserHasMultipleSims()) {
    set({ busy: false });
    moveTo(navigation, 'navigate', ScreenMap.SimListScreen, { plan, simoPlanDataEntryPoints });
    return;
  }
  const goOn = () => {
    set({ busy: false });
    moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen, { simoPlanDataEntryPoints });
  };
  const stop = (message?: string) => {
    set({ busy: false });
    explainRefusal(model, message);
  };
  await CartActions.addProductToCart(plan, goOn, stop, false, ScreenMap.DashboardScreen, false, false, {
    simoPlanDataEntryPoints,
  });
}
