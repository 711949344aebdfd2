import { useAnswers } from './useAnswers';
import { useContentPages } from './useContentPages';
import { useNumberChanges } from './useNumberChanges';
import { useRenewals } from './useRenewals';
import { useRequests } from './useRequests';

/**
 * Everything that the dashboard does by itself. It draws nothing and stands beside the page, so that what it follows
 * never draws the page again.
 */
export function DashboardSteps() {
  useAnswers();
  useNumberChanges();
  useRenewals();
  useContentPages();
  useRequests();
  return null;
}
