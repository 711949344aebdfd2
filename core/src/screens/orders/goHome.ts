import { moveTo, type Navigation } from '@/navigation/moveTo';
import { TabMapping } from '@/navigation/routes';

/**
 * Leaves an order for the first tab, and forgets its pages. That tab knows whose home it is; in a guest's stack the
 * dashboard's own route would be the page of those who have signed in.
 */
export const goHome = (navigation: Navigation) => moveTo(navigation, 'reset', TabMapping.RoVeririScreen);
