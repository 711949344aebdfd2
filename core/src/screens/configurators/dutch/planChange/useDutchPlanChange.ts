import { useState } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { CHANGE_PLAN_NL } from '@/common/constants/contentTypes';
import { CHANGEPLANPOSTPAIDNL } from '@/common/constants/orderResults';
import { PaymentMethodType } from '@/common/enums/payments';
import type { RootState } from '@/common/store/stateAccess';
import { fetchPostPaidChangePlanContentNLRequest } from '@/content/aemOffers';
import { useConfigJs } from '@/content/configJs';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { useContentPage } from '@/content/useContentPage';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ifSoon } from '@/screens/configurators/common/answers';
import { type NamedPlan, planFields } from '@/screens/configurators/common/planFields';
import { useContractChange } from '@/screens/configurators/common/useContractChange';
import { useSimOnlyOffers } from '@/screens/configurators/common/useSimOnlyOffers';
import type { ContractOffer } from '@/screens/orders/dutchContract/contractOrder';
import { checkIsFiveHundredMbPLan } from '@/screens/shop/prices/offerPriceUtils';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { useSelectedNumber } from '@/state/user/useSelectedNumber';
import type { ConfiguratorProps } from '../configuratorParams';
import { readContractContent } from '../contractContent';
import { TWO_YEARS } from '../durations';
import { selectCurrentOffer } from '../useCatalogue';
import { useInfoPopup } from '../useInfoPopup';
import {
  currentPlanOf,
  type HeldContract,
  type PlanChangeTexts,
  type PlanKind,
  plansOfKind,
  plansToChangeTo,
} from './planChangeRules';

/** The names that the content has for two plans, else the gateway's. */
async function planNames(from: NamedPlan, to: NamedPlan) {
  const details = await ifSoon(fetchAllOfferDetails(from.offerId, to.offerId));
  const nameOf = ({ offerId, name }: NamedPlan) =>
    details?.find(({ id }) => String(id) === offerId)?.planName || name;
  return { oldPostpaidPlanName: nameOf(from), newPostpaidPlanName: nameOf(to) };
}

/** The dashboard data of the selected number, and the same in the shape of a page, for `Screen` to wait for. */
function useOwnDashboard() {
  const { phone, data, hasFailed, reload } = useSelectedNumber();
  // Without a number there is nothing to wait for.
  const known = phone ? data : {};
  const status: RequestStatus = known ? 'success' : hasFailed ? 'failure' : 'loading';
  return { phone, dashboard: data, needed: { status, data: known, retry: reload } };
}

/** A change of a running contract to another bundle: all that the screen shows, and what it can do. */
export function useDutchPlanChange({ navigation }: ConfiguratorProps) {
  const logs = LogsManager.getInstance();
  const { phone: msisdn, dashboard, needed: contract } = useOwnDashboard();
  const held: HeldContract = {
    offer: useSelector(selectCurrentOffer),
    discount: dashboard?.contractDiscountAmount,
    planVersion: dashboard?.planVersion,
  };
  const smallBundleId = useConfigJs((config) => config.fiveHundredMbBundle?.fiveHundredMbBundleId);
  // Only where an earlier visit to the shop has loaded it.
  const shopPage = useSelector(({ aemOffers }: RootState) => aemOffers.postpaidDetailsNL.data);
  const { configurator } = readContractContent(shopPage);
  const page = useContentPage(fetchPostPaidChangePlanContentNLRequest, { always: true });
  const offers = useSimOnlyOffers();
  const info = useInfoPopup(configurator);
  const [kind, setKind] = useState<PlanKind>('National');
  const [selectedId, setSelectedId] = useState<string>();

  const texts: PlanChangeTexts = page.data?.[CHANGE_PLAN_NL] ?? {};
  const current = currentPlanOf(held, texts.unlimitedLabel);
  const plans = plansToChangeTo(offers.data, held, texts.unlimitedLabel);
  const selected = plans.find(({ offerId }) => offerId === selectedId);

  const { ask, isChangingPlan, ...change } = useContractChange({
    from: current,
    to: selected,
    months: TWO_YEARS,
    async showResult(from, to) {
      moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
        orderId: CHANGEPLANPOSTPAIDNL,
        msisdn,
        paymentMethodIdentifier: PaymentMethodType.CARD,
        ...(await planNames(from, to)),
      });
      setSelectedId(undefined);
    },
  });

  return {
    needed: [page, offers, contract],
    title: page.data?.header?.title as string | undefined,
    texts,
    configurator,
    held,
    current,
    plans: plansOfKind(plans, held, kind),
    selected,
    kind,
    info,
    ...change,
    isBusy: isChangingPlan,

    setKind,
    choosePlan(plan: ContractOffer) {
      logs.logChangePlanSelect(planFields(current, plan));
      setSelectedId(plan.offerId);
      if (checkIsFiveHundredMbPLan(plan) || plan.offerId === smallBundleId) info.warnOfSmallBundle();
    },
    submitOrder() {
      ask();
      logs.logChangePlan(true, planFields(current));
    },
  };
}
