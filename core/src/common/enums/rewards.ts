import { buildValues } from '@/platform/buildValues';

const { rewardsUrl = '', rewardsTestUrl = '' } = buildValues;

/** Pages of the British rewards site that the app watches for, and the path of its sign-in step. */
export const RewardsUrls = {
  sitUrl: rewardsTestUrl,
  prodUrl: rewardsUrl,
  updateProfileSit: `${rewardsTestUrl}account/update-profile`,
  updateProfileProd: `${rewardsUrl}account/update-profile`,
  authUrl: '/auth/token/',
} as const;
