import type { Dynamic } from '@/common/types/dynamic';
import type { ContentRecord } from '@/content/blocks/blockPage';
import { ScreenMap } from '@/navigation/routes';
import { renderAEMUI } from '@/screens/contentBlocks';

interface PageBlocksProps {
  page: ContentRecord;
  navigation: Dynamic;
}

/** The blocks of a content page, as the dashboard shows them. */
export const PageBlocks = ({ page, navigation }: PageBlocksProps) =>
  renderAEMUI(page, navigation, ScreenMap.DashboardScreen);
