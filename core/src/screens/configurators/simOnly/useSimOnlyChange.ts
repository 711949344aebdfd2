import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { API_ERROR, PROCESSING } from '@/common/constants/analyticsValues';
import { CHANGEPLANPOSTPAID } from '@/common/constants/orderResults';
import { PaymentMethodType } from '@/common/enums/payments';
import { quoteFailure } from '@/common/errors/toasts';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import type { RootState } from '@/common/store/stateAccess';
import type { PlanChange } from '@/gateway/graphql/documents/plans';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { changePlanRequest } from '@/state/apiPurchase';
import { useSubmit } from '@/state/requests/useSubmit';
import { numberFields } from '../common/planFields';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** `offerId` is that of the current plan. */
    ChangePlanPostpaidScreen: { offerId: string | number };
  }
}

export interface SimOnlyOffer {
  offerId: string;
  name?: string | null;
  /** In cents. */
  cost?: number | null;
  contractDurationInMonths?: number | null;
  allowances?: Allowance[] | null;
}

interface Allowance {
  allowanceValue?: number | string | null;
  account?: { group?: { name?: string | null } | null } | null;
}

/** The data in MB and the minutes abroad. Allowances that don't say what they are hold them third and fourth. */
export function allowancesOf({ allowances }: SimOnlyOffer) {
  const amountOf = (group: string, place: number) =>
    (allowances?.find(({ account }) => account?.group?.name === group) ?? allowances?.[place])
      ?.allowanceValue ?? undefined;
  return { data: amountOf('Data Allowance', 2), minutes: amountOf('International Allowances', 3) };
}

export type Months = 1 | 24;

const monthsOf = (offer: SimOnlyOffer | undefined): Months =>
  offer?.name?.endsWith('(24M)') || offer?.contractDurationInMonths === 24 ? 24 : 1;

/** A change between the contracts that the store holds: what can be chosen, and the request. */
export function useSimOnlyChange({ navigation, route }: ScreenProps<'ChangePlanPostpaidScreen'>) {
  const dispatch = useDispatch();
  const logs = LogsManager.getInstance();
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone) ?? '';
  const offers: SimOnlyOffer[] = useSelector(({ oldReducer }: RootState) => oldReducer.simOnlyOffers) ?? [];
  const [choice, setChoice] = useState<{ months?: Months; offerId?: string }>({});

  const currentId = String(route.params?.offerId);
  const current = offers.find(({ offerId }) => offerId === currentId);
  const months = choice.months ?? monthsOf(current);
  const plans = offers.filter((offer) => offer !== current && monthsOf(offer) === months);
  const selected = plans.find(({ offerId }) => offerId === choice.offerId) ?? plans[0];

  const aboutChoice = { current_plan_name: current?.name, contract_type: months };
  const aboutAnswer = (answer?: PlanChange | null) => ({
    ...numberFields(answer?.msisdn ?? ''),
    current_plan_id: answer?.oldOcsOfferingId,
    new_plan_id: answer?.newOcsOfferingId,
  });

  const { submit, isSending } = useSubmit(changePlanRequest, {
    onSuccess({ data }) {
      const isAccepted = data?.changePlan?.eligible === true;
      logs.logChangePlanComplete(isAccepted, { ...aboutAnswer(data?.changePlan), ...aboutChoice });
      if (!isAccepted) return void dispatch(updateGlobalModal(true));
      moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
        orderId: CHANGEPLANPOSTPAID,
        paymentMethodIdentifier: PaymentMethodType.CARD,
        cartDetails: { planName: selected?.name ?? undefined },
      });
    },
    onFailure(record) {
      logs.logChangePlanComplete(false, { ...aboutAnswer(), ...aboutChoice });
      logs.logChangePlanError({ ...aboutAnswer(), error_type: PROCESSING, error_step: API_ERROR });
      quoteFailure(record);
    },
  });
  useHeldBackKey(isSending);

  return {
    current,
    /** Two years can't be traded for a month. */
    offersLength: monthsOf(current) === 1,
    months,
    plans,
    selected,
    isSending,
    chooseMonths: (chosen: Months) => setChoice({ months: chosen }),
    choosePlan: ({ offerId }: SimOnlyOffer) => setChoice({ months, offerId }),
    confirm() {
      if (!selected) return;
      const existingPlan = Number(currentId);
      if (submit({ msisdn, existingPlan, newPlan: Number(selected.offerId) })) {
        logs.logChangePlan(true, { ...numberFields(), current_plan_id: existingPlan, ...aboutChoice });
      }
    },
  };
}
