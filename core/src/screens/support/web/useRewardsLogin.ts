import { useEffect, useState } from 'react';
import { getConfigJs } from '@/common/store/configJs';
import { fetchRewardsRedirectUrlIdle, fetchRewardsRedirectUrlRequest } from '@/state/apiUser';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';

/** Signs the customer in on the rewards site. Hand `entrance` to `Screen` as what it waits for. */
export function useRewardsLogin(onAnswer: (loginUrl: string | null, isDenied: boolean) => void) {
  const [status, setStatus] = useState<RequestStatus>('loading');
  const ask = useRequestOutcome(({ apiUser }) => apiUser.redirectRewardsUrl, {
    onEnd: setStatus,
    onSuccess({ data }) {
      const { loginUrl = null, accessDenied = false } = data.redirectToRewards ?? {};
      onAnswer(loginUrl, accessDenied);
    },
    idle: fetchRewardsRedirectUrlIdle,
  });
  const enter = () => {
    setStatus('loading');
    const paymentCheckEnabled = getConfigJs().applicationConfigs?.enableZandroPaymentCheck ?? false;
    ask(fetchRewardsRedirectUrlRequest({ paymentCheckEnabled }));
  };
  useEffect(enter, []);
  return { status, data: status === 'success', retry: enter };
}
