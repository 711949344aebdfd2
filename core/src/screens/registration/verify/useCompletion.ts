import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import type { Navigation } from '@/navigation/moveTo';
import { toast } from '@/platform/screen/toast';
import { getUserSessionIdle, getUserSessionRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';
import { customer } from '@/state/user/customer';
import type { VerifyPhoneRouteParams } from './verifyPhoneParams';
import { goOnWithNumber } from './waysOn';

/** What follows a link: the congratulation, the account with its new number, and the way on. */
export function useCompletion(navigation: Navigation, params: VerifyPhoneRouteParams, country: string) {
  const { t } = useTranslation();
  const [stage, setStage] = useState<'congratulating' | 'completing'>();

  async function updateSessionData(record: RootState['apiUser']['userSession']) {
    const session = record.data.getSessionStatus;
    if (!session) return showToast(t('somethingWentWrong'));
    customer.sessionRenewed(record);
    if (session.msisdn?.length)
      await goOnWithNumber(navigation, { ...params, crmId: session.crmId, country });
  }

  const ask = useRequestOutcome(({ apiUser }) => apiUser.userSession, {
    onSuccess: (record) => updateSessionData(record).finally(() => setStage(undefined)),
    onFailure: ({ message, code }) => showToast(message, undefined, ERROR_TYPES.SYSTEM_ERROR, code),
    onEnd(status) {
      if (status !== 'success') setStage(undefined);
    },
    idle: getUserSessionIdle,
  });

  const complete = () => ask(getUserSessionRequest());

  return {
    stage,
    congratulate: () => setStage('congratulating'),
    closeCongratulation: () => setStage('completing'),
    complete,
    tryAgain() {
      if (stage) return;
      toast.hide();
      setStage('completing');
      complete();
    },
  };
}
