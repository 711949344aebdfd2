import { fetchInboxMessageNotificationsRequest } from '@/state/apiUser';
import type { DashboardModel } from '../model/DashboardModel';

/** Fetches the messages of the inbox, whose newest shows as a banner. */
export async function checkLastPushNotification({ dispatch }: DashboardModel) {
  dispatch(fetchInboxMessageNotificationsRequest(''));
}
