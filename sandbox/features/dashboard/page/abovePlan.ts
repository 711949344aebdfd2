import type { Country, Customer, Trait } from '@sandbox/core/customers';
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import * as banners from './banners';
import { textCarousel } from './carousels';
import { referTexts } from './refer';

/** Numbers that bring a banner or a notice of their own. */
const withNews: Trait[] = [
  'other-network',
  'unpaid-bill',
  'contract-ending',
  'renewed',
  'contract-coming',
  'not-registered',
  'unused',
];

const hasTrait = (customer: Customer | undefined, traits: Trait[]) =>
  Boolean(customer?.numbers.some((number) => number.traits.some((trait) => traits.includes(trait))));

/** Customers come for their allowance: whoever has news of their own above it is spared those for everybody. */
const hasRoom = ({ customer }: PageContext) => !customer?.cardExpired && !hasTrait(customer, withNews);

const friends = (about: PageContext) => component('raflinkgen', referTexts(about));

const promotions: Record<Country, (about: PageContext) => ContentNode[]> = {
  GB: (about) => [friends(about)],
  DE: (about) => [friends(about)],
  // Prepaid numbers are offered a contract by their segment; contracts get their newest message.
  NL: () => [],
  FR: (about) => [textCarousel(about)],
  DK: (about) => [
    hasTrait(about.customer, ['not-activated']) ? banners.danishOffer(about) : banners.travelPicture(about),
  ],
};

/** The one promotion that stands above the plan. The app filters none of these by segment, so the host chooses. */
export function promotionAbovePlan(about: PageContext): ContentNode[] {
  if (about.customer?.likesOffers) return [banners.germanContractBanner(about), banners.advert(about)];
  return hasRoom(about) ? promotions[about.country](about) : [];
}

export const showsNewestMessage = (about: PageContext) =>
  about.country === 'NL' && hasRoom(about) && about.customer?.numbers[0]?.billing === 'POSTPAID';
