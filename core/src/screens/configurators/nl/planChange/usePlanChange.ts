import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { CHANGE_PLAN_NL } from '@/common/constants/contentTypes';
import { CHANGEPLANPOSTPAIDNL } from '@/common/constants/orderResults';
import { PaymentMethodType } from '@/common/enums/payments';
import type { RootState } from '@/common/store/stateAccess';
import { fetchPostPaidChangePlanContentNLRequest } from '@/content/aemOffers';
import { useConfigJs } from '@/content/configJs';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { useContentPage } from '@/content/useContentPage';
import { API } from '@/gateway/graphql/API';
import { GET_SIM_ONLY_OFFERS } from '@/gateway/graphql/documents/offers';
import type { PlanChange } from '@/gateway/graphql/documents/plans';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { urlConstants } from '@/gateway/urls';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { ContractOffer } from '@/screens/orders/dutchContract/contractOrder';
import { checkIsFiveHundredMbPLan } from '@/screens/shop/prices/offerPriceUtils';
import { changePlanIdle, changePlanRequest } from '@/state/apiPurchase';
import type { RequestStatus } from '@/state/requestRecords';
import { useSubmit } from '@/state/useSubmit';
import type { ConfiguratorProps } from '../configuratorParams';
import { readContractContent } from '../contractContent';
import { TWO_YEARS } from '../durations';
import { numberFields, planFields } from '../reports';
import { selectCurrentOffer, tellOfFailure } from '../useCatalogue';
import { useInfoPopup } from '../useInfoPopup';
import {
  currentPlanOf,
  type HeldContract,
  type PlanChangeTexts,
  type PlanKind,
  plansToChangeTo,
} from './planChangeRules';

/** All contracts of the country, also those that are no longer sold, in the shape of a page. */
function useSimOnlyOffers() {
  const [answer, setAnswer] = useState<{ status: RequestStatus; data?: ContractOffer[] }>({ status: 'idle' });
  const retry = () => {
    setAnswer({ status: 'loading' });
    API.get(GET_SIM_ONLY_OFFERS, { channelName: 'All', countryCode: Config.countryCode ?? '' }).then(
      ({ getSimOnlyOffers }) => setAnswer({ status: 'success', data: getSimOnlyOffers ?? [] }),
      () => setAnswer({ status: 'failure' }),
    );
  };
  useEffect(retry, []);
  return { ...answer, retry };
}

/** The names that the content has for two plans, else the gateway's. */
async function planNames(from: ContractOffer, to: ContractOffer) {
  const details = await fetchAllOfferDetails(from.offerId, to.offerId);
  const nameOf = ({ offerId, name }: ContractOffer) =>
    details?.find(({ id }) => String(id) === offerId)?.planName || name;
  return { oldPostpaidPlanName: nameOf(from), newPostpaidPlanName: nameOf(to) };
}

/** A change of a running contract to another bundle: all that the screen shows, and what it can do. */
export function usePlanChange({ navigation }: ConfiguratorProps) {
  const dispatch = useDispatch();
  const logs = LogsManager.getInstance();
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const dashboard = useSelector(({ apiUser }: RootState) => apiUser.dashboard.data?.getDashboardData);
  const held: HeldContract = {
    offer: useSelector(selectCurrentOffer),
    discount: dashboard?.contractDiscountAmount,
    planVersion: dashboard?.planVersion,
  };
  const smallBundleId = useConfigJs((config) => config.fiveHundredMbBundle?.fiveHundredMbBundleId);
  // Only where an earlier visit to the shop has loaded it.
  const shopPage = useSelector(({ aemOffers }: RootState) => aemOffers.postpaidDetailsNL.data);
  const { configurator } = readContractContent(shopPage);
  const page = useContentPage(
    ({ aemOffers }) => aemOffers.changePlanNL,
    urlConstants.FETCH_POSTPAID_CHANGE_PLAN_CONTENT_URL_NL,
    fetchPostPaidChangePlanContentNLRequest,
    { always: true },
  );
  const offers = useSimOnlyOffers();
  const info = useInfoPopup(configurator);
  const [kind, setKind] = useState<PlanKind>('National');
  const [selectedId, setSelectedId] = useState<string>();
  /** `round` counts the openings: each starts without a tick. */
  const [question, setQuestion] = useState({ isOpen: false, round: 0 });
  const [isChanged, setChanged] = useState(false);

  const texts: PlanChangeTexts = page.data?.[CHANGE_PLAN_NL] ?? {};
  const current = currentPlanOf(held, texts.unlimitedLabel);
  const plans = plansToChangeTo(offers.data, held, kind, texts.unlimitedLabel);
  const selected = plans.find(({ offerId }) => offerId === selectedId);

  const reportEnd = (isAccepted: boolean, answer?: PlanChange | null) =>
    logs.logChangePlanComplete(isAccepted, {
      ...numberFields(answer?.msisdn),
      current_plan_id: answer?.oldOcsOfferingId,
      new_plan_id: answer?.newOcsOfferingId,
      current_plan_name: current?.name,
      new_plan_name: selected?.name,
      contract_type: TWO_YEARS,
    });

  async function showResult(from: ContractOffer, to: ContractOffer) {
    setChanged(true);
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      orderId: CHANGEPLANPOSTPAIDNL,
      paymentMethodIdentifier: PaymentMethodType.CARD,
      ...(await planNames(from, to)),
    });
    setChanged(false);
    setSelectedId(undefined);
  }

  const { submit, isSending } = useSubmit(({ apiPurchase }) => apiPurchase.changePlan, {
    onSuccess({ data }) {
      const isAccepted = data?.changePlan?.eligible === true;
      reportEnd(isAccepted, data?.changePlan);
      if (!isAccepted) dispatch(updateGlobalModal(true));
      else if (current && selected) void showResult(current, selected);
    },
    onFailure(record) {
      reportEnd(false);
      tellOfFailure(record);
    },
    idle: changePlanIdle,
  });
  const closeQuestion = () => setQuestion((asked) => ({ ...asked, isOpen: false }));

  return {
    needed: [page, offers],
    title: page.data?.header?.title as string | undefined,
    texts,
    configurator,
    held,
    current,
    plans,
    selected,
    kind,
    info,
    question,
    isBusy: isSending || isChanged,

    setKind,
    choosePlan(plan: ContractOffer) {
      logs.logChangePlanSelect(planFields(current, plan));
      setSelectedId(plan.offerId);
      if (checkIsFiveHundredMbPLan(plan) || plan.offerId === smallBundleId) info.warnOfSmallBundle();
    },
    submitOrder() {
      setQuestion({ isOpen: true, round: question.round + 1 });
      logs.logChangePlan(true, planFields(current));
    },
    closeQuestion,
    confirm() {
      closeQuestion();
      if (!current || !selected || !msisdn) return;
      const change = { msisdn, existingPlan: Number(current.offerId), newPlan: Number(selected.offerId) };
      if (submit(changePlanRequest(change))) {
        logs.logChangePlanConfirm({ ...planFields(current, selected), contract_type: TWO_YEARS });
      }
    },
  };
}
