import type { Dynamic } from '@/common/types/dynamic';
import { getState } from './stateAccess';

/** The dashboard of the selected number as it is now; an empty record before it is here. */
export const getDashboard = (): Dynamic =>
  (getState() as Dynamic).apiUser?.dashboard?.data?.getDashboardData ?? {};
