import { useState } from 'react';
import { signOut } from '@/common/slots';
import { customerLeaves } from '@/common/user/userState';
import { useConfigJs } from '@/content/configJs';
import { logoutRequest } from '../apiUser';
import { ask } from '../requests/ask';
import { reportPushToken, withdrawPushToken } from './pushToken';

/** Ends the session at the back end; then `leave` takes the customer off the phone. */
export function useLogout(leave: () => Promise<void>) {
  const keepsMessages = useConfigJs((config) => config.enablePushNotificationForNonLoggedIn);
  const [isLeaving, setLeaving] = useState(false);
  async function endSession() {
    // The phone must not go on showing the messages of who left.
    if (!keepsMessages) await withdrawPushToken().catch(() => undefined);
    const answer = await ask(logoutRequest);
    if (answer?.status === 'success' && answer.data.logout) await leave();
    // It had ended by itself.
    else if (answer?.status === 'failure' && answer.kind === 'signedOut') await signOut();
    // Whoever is still signed in wants their messages back.
    else if (answer && !keepsMessages) reportPushToken().catch(() => undefined);
  }
  const logOut = () => {
    setLeaving(true);
    customerLeaves();
    return endSession().finally(() => {
      customerLeaves(false);
      setLeaving(false);
    });
  };
  return { isLeaving, logOut };
}
