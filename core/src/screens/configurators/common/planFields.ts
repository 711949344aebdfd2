import { getDashboard } from '@/common/store/dashboard';
import { getState } from '@/common/store/stateAccess';

export interface NamedPlan {
  offerId: string;
  name?: string;
}

/** Which of the account's numbers an event is about: the selected one, unless another is named. */
export function numberFields(msisdn?: string) {
  const { phone, msisdns } = getState().oldReducer.userDetails ?? {};
  return { msisdn_index: msisdns?.indexOf(msisdn ?? phone ?? '') ?? -1, msisdn_count: msisdns?.length ?? 0 };
}

/** What the events of a change of plan tell. Outside one there is no plan to change from. */
export const planFields = (from?: NamedPlan, to?: NamedPlan) => ({
  ...numberFields(),
  current_plan_id: from?.offerId,
  current_plan_name: from?.name,
  plan_version: getDashboard().planVersion,
  ...(to && { new_plan_id: to.offerId, new_plan_name: to.name }),
});
