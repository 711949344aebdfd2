/*
 * Joins the Dutch, German and renewal pages into one feature; where two sets share a path, the
 * later spread wins.
 */
import type { Feature } from '@sandbox/core/feature';
import { sitemap } from '../site/sitemap';
import { dutchPages, firstCredit, stayLonger } from './dutchPages';
import { germanPages, renewalPage } from './germanPages';
import { renewalOffer } from './renewalOffer';

/** Contracts: choosing, signing, changing and renewing one. */
export const contractPages: Feature = {
  pages: {
    ...dutchPages,
    ...germanPages,
    ...renewalOffer,
    // Both countries use the same path for renewing, so the choice is made per request, from the
    // country of the page.
    [sitemap.retention[0]]: (about) => (about.country === 'NL' ? stayLonger(about) : renewalPage(about)),
  },
  contentData: { 'cart/prepaid-order-details.topups.model.json': firstCredit },
};
