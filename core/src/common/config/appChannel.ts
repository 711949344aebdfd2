import type { Dynamic } from '@/common/types/dynamic';

/** Content cards that are meant for the app, or for every channel. */
export const checkAppChannel = <Items extends Dynamic[] | undefined | null>(items: Items): Items =>
  items?.filter(
    (item) => Array.isArray(item?.channels) && (!item.channels.length || item.channels.includes('app')),
  ) as Items;
