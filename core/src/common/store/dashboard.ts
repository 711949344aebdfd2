import { getState, type RootState } from './stateAccess';

type Dashboard = NonNullable<RootState['apiUser']['dashboard']['data']['getDashboardData']>;

/** The dashboard of the selected number as it is now; an empty record before it is here. */
export const getDashboard = (): Partial<Dashboard> =>
  getState().apiUser?.dashboard?.data?.getDashboardData ?? {};
