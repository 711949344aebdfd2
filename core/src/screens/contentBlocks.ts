import { registerBlock } from '@/content/blocks/featureBlocks';

/* The blocks that features bring to content pages, a line each. The app's start imports this list, and none of them. */

registerBlock('DashboardFreeSimBanner', () => import('./dashboard/banners/DashboardFreeSimBanner'));
