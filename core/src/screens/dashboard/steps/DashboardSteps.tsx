import { useAnswers } from './useAnswers';
import { useChecks } from './useChecks';
import { useContentPages } from './useContentPages';
import { useMessages } from './useMessages';
import { useNumberChanges } from './useNumberChanges';
import { useOverdueBill } from './useOverdueBill';
import { useOverlays } from './useOverlays';
import { useRenewals } from './useRenewals';
import { useRequests } from './useRequests';

/**
 * Everything that the dashboard does by itself. It draws nothing and stands beside the page, so that what it follows
 * never draws the page again.
 */
export function DashboardSteps() {
  useAnswers();
  useNumberChanges();
  useOverdueBill();
  useRenewals();
  useContentPages();
  useChecks();
  useMessages();
  useOverlays();
  useRequests();
  return null;
}
