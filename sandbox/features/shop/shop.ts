import type { Feature } from '@sandbox/core/feature';
import { sitemap } from '../site/sitemap';
import { addOns, freeAddOn } from './addOnPages';
import { home } from './homePage';
import { offersById, promotions, search } from './offers/offerData';
import { plans, topUp } from './planPages';
import { productPages } from './productPages';

/** What the content site says of the things on sale. */
export const shop: Feature = {
  pages: {
    home,
    ...productPages,
    [sitemap.prepaid[0]]: plans,
    [sitemap.thirtyDayPlans[0]]: plans,
    [sitemap.yearPlans[0]]: plans,
    [sitemap.addOns[0]]: addOns,
    [sitemap.freeAddOn[0]]: freeAddOn,
    [sitemap.topUp[0]]: topUp,
  },
  contentData: {
    'home.offer.json': offersById,
    'roveriri.offer.json': offersById,
    'vertrag.offer.json': offersById,
    'home.promotions.json': promotions,
    'home.globalsearch.json': search,
  },
};
