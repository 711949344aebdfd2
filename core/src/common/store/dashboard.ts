import { NO_NUMBER } from '@/common/constants/markers';
import { getState, type RootState } from './stateAccess';

type Dashboard = NonNullable<RootState['apiUser']['dashboard']['data']['getDashboardData']>;

/** The dashboard of the selected number as it is now; an empty record before it is here. */
export const getDashboard = (): Partial<Dashboard> =>
  getState().apiUser?.dashboard?.data?.getDashboardData ?? {};

/** Whether the dashboard has its data. For an account without a number there are none to wait for. */
export const isDashboardLoaded = ({ apiUser, oldReducer }: RootState): boolean =>
  apiUser.dashboard.status === 'success' || oldReducer.userDetails?.phone === NO_NUMBER;
