import { signOut } from '@/common/slots';
import { getState } from '@/common/store/stateAccess';
import { API } from '@/gateway/graphql/API';
import { GET_USER_SESSION, LOGOUT_USER } from '@/gateway/graphql/documents/session';

/**
 * A reply that comes late may open a session in place of the one of whoever has logged in meanwhile. That one ends, and
 * they log in again: all that they do would befall another account.
 */
export async function endForeignSession(): Promise<void> {
  const { getSessionStatus } = await API.get(GET_USER_SESSION);
  if (getSessionStatus.crmId === getState().oldReducer.userDetails?.crmId) return;
  await API.get(LOGOUT_USER);
  await signOut();
}
