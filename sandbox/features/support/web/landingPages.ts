/*
 * Builds the website's two short pages on the rewards and the community, each a single text
 * component of HTML. The rewards page leads to the plans, since a plan is what opens the rewards,
 * and the community page leads to the community itself.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { picture } from '@sandbox/features/pictures/pictures';
import { link, sitemap } from '@sandbox/features/site/sitemap';
import { communityAddress } from './communitySite';

const rewards = (about: PageContext) =>
  page('Rewards', [
    component('text', {
      text: `<img src="/gb${picture('rewards')}" alt=""><p>Every plan comes with something extra: coffee on Fridays, two for one at the cinema, and more data for
staying with us.</p>
<h2>How it works</h2><p>With any plan, yours are under “Rewards” in the More menu. Points, cards and small print: none.</p>
<p><a href="${link(about, 'prepaid')}">See our plans</a></p>
<h2>Where you can use it</h2><p>In more than 900 cafés and 70 cinemas.
<a href="https://www.openstreetmap.org/search?query=cafe">Find one near you</a></p>`,
    }),
  ]);

/**
 * Needs the whole address with its origin, where the rewards page makes do with link for a page of
 * the site.
 */
const community = (about: PageContext) =>
  page('Community', [
    component('text', {
      text: `<p>Customers help customers, day and night.</p>
<p><a href="${communityAddress(about)}">Ask the community</a></p>`,
    }),
  ]);

/** What the website says of the two clubs. */
export const landingPages: Feature = {
  pages: { [sitemap.community[0]]: community, [sitemap.rewards[0]]: rewards },
};
