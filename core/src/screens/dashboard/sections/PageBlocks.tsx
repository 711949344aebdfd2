import type { ContentRecord } from '@/content/blocks/blockPage';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

interface PageBlocksProps {
  page: ContentRecord;
  navigation: Navigation;
}

/** The blocks of a content page, as the dashboard shows them. They stay while the page is fetched again. */
export const PageBlocks = ({ page: { data }, navigation }: PageBlocksProps) =>
  renderAEMUI({ status: 'success', data }, navigation, ScreenMap.DashboardScreen);
