import { useChecks } from './useChecks';
import { useContentPages } from './useContentPages';
import { useMessages } from './useMessages';
import { useNewData } from './useNewData';
import { useOverdueBill } from './useOverdueBill';
import { useOverlays } from './useOverlays';
import { useRequests } from './useRequests';

/**
 * Everything that the dashboard does by itself. It draws nothing and stands beside the page, so that what it follows
 * never draws the page again.
 */
export function DashboardSteps() {
  useNewData();
  useOverdueBill();
  useContentPages();
  useChecks();
  useMessages();
  useOverlays();
  useRequests();
  return null;
}
