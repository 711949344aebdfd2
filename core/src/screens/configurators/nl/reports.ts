import { useEffect } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import type { PromotionRecord } from '@/analytics/shopLoggers';
import { RetentionItemListId, RetentionItemListName } from '@/common/constants/analyticsValues';
import { getState } from '@/common/store/stateAccess';
import type { ContractOffer } from '@/screens/orders/dutchContract/contractOrder';
import type { Contract } from './contract';

/** Which of the account's numbers an event is about: the selected one, unless another is named. */
export function numberFields(msisdn?: string) {
  const { phone, msisdns } = getState().oldReducer.userDetails ?? {};
  return { msisdn_index: msisdns?.indexOf(msisdn ?? phone ?? '') ?? -1, msisdn_count: msisdns?.length ?? 0 };
}

/** What the events of a change of plan tell. Outside one there is no plan to change from. */
export const planFields = (from?: ContractOffer, to?: ContractOffer) => ({
  ...numberFields(),
  current_plan_id: from?.offerId,
  current_plan_name: from?.name,
  plan_version: getState().apiUser.dashboard.data?.getDashboardData?.planVersion,
  ...(to && { new_plan_id: to.offerId, new_plan_name: to.name }),
});

/** Tells the promotion that led to a renewal what the customer saw and chose. */
export function usePromotionReports({ isRenewal, bundles, bundle }: Contract, promotion?: PromotionRecord) {
  const logs = LogsManager.getInstance();
  const isWatched = isRenewal && Boolean(promotion);
  const list = { item_list_id: RetentionItemListId, item_list_name: RetentionItemListName, ...promotion };
  const hasBundles = bundles.length > 0;

  useEffect(() => {
    if (isWatched && hasBundles) logs.logConfiguratorViewItemList({ ...list, items: bundles });
  }, [hasBundles]);
  useEffect(() => {
    if (isWatched && bundle) logs.logConfiguratorSelectItem({ ...list, items: [bundle] });
  }, [bundle?.offerId]);
}
