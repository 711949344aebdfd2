import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import type { SessionStatus } from '@/gateway/graphql/documents/session';
import { updateUser } from '@/gateway/store/oldActions';
import type { Navigation } from '@/navigation/moveTo';
import { toast } from '@/platform/screen/toast';
import { getUserSessionIdle, getUserSessionRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';
import { userFromSession } from '@/state/user/userFromSession';
import type { VerifyPhoneRouteParams } from './verifyPhoneParams';
import { goOnWithNumber } from './waysOn';

/** What follows a link: the congratulation, the account with its new number, and the way on. */
export function useCompletion(navigation: Navigation, params: VerifyPhoneRouteParams, country: string) {
  const { t } = useTranslation();
  const store = useStore<RootState>();
  const [stage, setStage] = useState<'congratulating' | 'completing'>();

  async function updateSessionData(session: SessionStatus | null | undefined) {
    if (!session) return showToast(t('somethingWentWrong'));
    store.dispatch(updateUser(userFromSession(session, store.getState().oldReducer.userDetails)));
    if (session.msisdn?.length)
      await goOnWithNumber(navigation, { ...params, crmId: session.crmId, country });
  }

  const ask = useRequestOutcome(({ apiUser }) => apiUser.userSession, {
    onSuccess: ({ data }) => updateSessionData(data.getSessionStatus).finally(() => setStage(undefined)),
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
