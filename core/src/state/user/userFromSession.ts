import { NO_NUMBER } from '@/common/constants/markers';
import { UserTypeIdentifier } from '@/common/enums/users';
import type { SessionStatus } from '@/gateway/graphql/documents/session';
import type { UserDetails } from '@/gateway/store/oldState';

/** The user record after a session answer. What the answer doesn't tell stays, and so does a selected number that it lists. */
export function userFromSession(session: SessionStatus, current?: UserDetails): UserDetails {
  const msisdns = session.msisdn ?? [];
  return {
    ...current,
    type: UserTypeIdentifier.REGISTERED_USER,
    emailId: session.email,
    crmId: session.crmId || current?.crmId,
    enrollmentStatus: session.enrollmentStatus,
    msisdns,
    phone: msisdns.find((number) => number === current?.phone) ?? msisdns[0] ?? NO_NUMBER,
  };
}
