import { NO_NUMBER } from '@/common/constants/markers';
import { getState, type RootState } from './stateAccess';

type Dashboard = NonNullable<RootState['apiUser']['dashboard']['data']['getDashboardData']>;

/** A record that keeps whose data it holds: they outlive a switch, and a failed request for another number. */
interface DataOfNumber<Data> {
  data: Data;
  owner?: string;
}

/** What a record holds of the selected number. Those of the number before must not stand under this one. */
export const ofSelectedNumber = <Data>(
  { oldReducer }: RootState,
  record: DataOfNumber<Data> | undefined,
): Data | undefined => (record?.owner === oldReducer?.userDetails?.phone ? record?.data : undefined);

/** The dashboard data of the selected number. All who read them ask here. */
export const dashboardSnapshot = (state: RootState): Dashboard | undefined =>
  ofSelectedNumber(state, state.apiUser?.dashboard)?.getDashboardData ?? undefined;

/** The same as they are now; an empty record before they are here. */
export const getDashboard = (): Partial<Dashboard> => dashboardSnapshot(getState()) ?? {};

/** Since when the selected number is active, and until when. */
export const activationSnapshot = (state: RootState) =>
  ofSelectedNumber(state, state.apiUser.activationStatus)?.getMsisdnActivationDate ?? undefined;

/** Whether the selected number's first data are on their way: nobody knows yet what it holds. */
export const isNumberAwaited = (state: RootState): boolean =>
  state.apiUser.dashboard.status === 'loading' && !dashboardSnapshot(state);

/**
 * How the selected number is billed; nothing until somebody knows. When another one is picked, the customer's record
 * tells until its data are here, so that tabs and menus stay.
 */
export function knownBillingType(state: RootState): string | undefined {
  const own = dashboardSnapshot(state);
  if (own) return own.userBillingType || undefined;
  const hadData = state.apiUser?.dashboard?.data?.getDashboardData;
  return hadData ? state.oldReducer.userDetails?.planType : undefined;
}

/** Whether the dashboard has its data. For an account without a number there are none to wait for. */
export const isDashboardLoaded = ({ apiUser, oldReducer }: RootState): boolean =>
  apiUser.dashboard.status === 'success' || oldReducer.userDetails?.phone === NO_NUMBER;
