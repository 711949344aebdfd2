import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';

/** Whether it is a plan in its own right, not something that is added to one. */
export const isMainPlan = ({ offer, isRoaming, isNonBundle }: DashboardPlan): boolean =>
  offer?.type !== 'BOLTON' && !isRoaming && !isNonBundle;
