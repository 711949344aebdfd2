import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import { DE, NL } from '@/common/constants/countries';
import type { RootState } from '@/common/store/stateAccess';
import type { RetentionDetails } from '@/gateway/graphql/documents/contracts';
import { getRententionDetailsRequest } from '@/state/apiUser';
import { useCustomer } from '@/state/user/useCustomer';
import { planLockOf } from './planLock';
import type { PlanListProps } from './usePlanList';

/**
 * Whether a renewal keeps the plan of the selected number from being changed, and why. Nobody waits for the answer:
 * until it is here, and where it can't be had, the message that the page was opened with holds for its own number, and
 * any other plan can be changed.
 */
export function usePlanLock(
  openingMessage: string | false | undefined,
): Pick<PlanListProps, 'cantChangePlanMessage' | 'cantChangePlanLastMonthRetention'> {
  const dispatch = useDispatch();
  const phone = useCustomer(({ number }) => number);
  const isPrepaid = useCustomer(({ isPrepaid }) => isPrepaid);
  const texts = useSelector(
    ({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_PLANS],
  );
  const { status, payload, data } = useSelector(getRententionDetailsRequest.record);
  const [openedFor] = useState(phone);
  const [last, setLast] = useState<{ phone: typeof phone; renewal: RetentionDetails }>();

  const isOfNumber = payload?.msisdn === phone;
  const isAsked = !isPrepaid && [NL, DE].includes(Config.countryCode ?? '');
  useEffect(() => {
    const isHere = isOfNumber && (status === 'loading' || status === 'success');
    if (isAsked && phone && !isHere) dispatch(getRententionDetailsRequest({ msisdn: phone }));
  }, [isAsked, phone]);

  // Kept beyond the record, which other pages fill anew.
  const answer = isOfNumber && status === 'success' ? data.getRetentionDetails : undefined;
  const renewal = answer?.status ? answer : undefined;
  if (renewal && last?.renewal !== renewal) setLast({ phone, renewal });
  if (!last || last.phone !== phone) {
    return { cantChangePlanMessage: phone === openedFor ? openingMessage : undefined };
  }
  const { planChangeBlockMessage, lastMonthBeforePromo } = planLockOf(last.renewal, texts);
  return {
    cantChangePlanMessage: planChangeBlockMessage,
    cantChangePlanLastMonthRetention: lastMonthBeforePromo,
  };
}
