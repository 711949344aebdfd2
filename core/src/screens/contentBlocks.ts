import { registerBlocks } from '@/content/blocks/featureBlocks';
import { DashboardFreeSimBanner } from './dashboard/banners/DashboardFreeSimBanner';

/** The blocks that features bring to content pages. To add one, add it here under its own name. */
registerBlocks({ DashboardFreeSimBanner });

/** For screens that show content pages: taken from here, it knows all blocks. */
export { renderAEMUI } from '@/content/blocks/renderAEMUI';
