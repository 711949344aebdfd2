import { NOTIFICATIONS_OLDER_DATE } from '@/common/constants/limits';
import { NO_NUMBER } from '@/common/constants/markers';
import { getConfigJs } from '@/common/store/configJs';
import type { RootState } from '@/common/store/stateAccess';
import type { GetDashboardData } from '@/gateway/graphql/documents/dashboard';
import type { UserDetails } from '@/gateway/store/oldState';
import { getDashboardDataRequest, getUserSessionRequest } from '../apiUser';

/**
 * The dashboard data of the selected number. After a switch the store still holds those of the number before, which
 * must not stand under this one.
 */
export function dashboardSnapshot({ apiUser, oldReducer }: RootState): GetDashboardData | undefined {
  const { data, owner } = apiUser.dashboard;
  return owner === oldReducer.userDetails?.phone ? (data.getDashboardData ?? undefined) : undefined;
}

/** Asks for the dashboard data of a number. */
export const numberDataRequest = (msisdn: string, isPrepaid: boolean) =>
  getDashboardDataRequest({
    isPrepaid,
    variables: {
      msisdn,
      forceRefresh: false,
      numberOfDaysToKeepTheNotificationMessage:
        getConfigJs().appDaysToKeepNotification || NOTIFICATIONS_OLDER_DATE,
    },
  });

/** Asks for the session, with the segments of the selected number where there is one. */
export const sessionRequestFor = (phone: string | undefined) =>
  getUserSessionRequest(phone && phone !== NO_NUMBER ? { selectedMsisdn: phone } : undefined);

const keptOnSwitch = [
  'type',
  'emailId',
  'crmId',
  'msisdns',
  'dateOfBirth',
  'firstName',
  'lastName',
  'planType',
] as const satisfies (keyof UserDetails)[];

/** The customer with another number selected, and without what held for the last one only. */
export const withPhone = (user: UserDetails | undefined, phone: string | undefined): UserDetails => ({
  ...Object.fromEntries(keptOnSwitch.map((field) => [field, user?.[field]])),
  phone,
});
