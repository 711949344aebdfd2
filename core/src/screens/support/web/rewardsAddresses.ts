import { Config } from '@/common/config/config';
import { UK_REWARDS_PAGE_DOMAIN } from '@/common/constants/support';
import { RewardsUrls } from '@/common/enums/rewards';
import { removeBaseUrlIfExist } from '@/common/links/contentAddress';
import { isUnder, toContentUrl } from '@/common/links/url';

const { sitUrl, prodUrl, updateProfileSit, updateProfileProd } = RewardsUrls;

export const isHomePage = (address: string) => address === prodUrl || address === sitUrl;
export const isProfilePage = (address: string) =>
  address === updateProfileProd || address === updateProfileSit;

export const isOnRewardsSite = (address: string) =>
  isUnder(address, UK_REWARDS_PAGE_DOMAIN) || isUnder(address, sitUrl);

/** The web address that a link means. Empty for what is no page. */
const addressOf = (link = '') => (link.trim() && toContentUrl(link)) || '';

/** The page that a message leads to: one of the rewards site or of the content. The customer is sent to no other. */
export function targetOf(link: string | undefined): string | null {
  const address = addressOf(link);
  return isOnRewardsSite(address) || isUnder(address, Config.aemUrl) ? address : null;
}

/** The path of a page of the content, and nothing for one of another site. */
export function contentPathOf(link: string | undefined): string {
  const address = addressOf(link);
  return isUnder(address, Config.aemUrl) ? removeBaseUrlIfExist(address) : '';
}
