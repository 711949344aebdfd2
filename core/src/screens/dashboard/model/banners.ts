import { createSelector } from '@reduxjs/toolkit';
import {
  ALLOWANCE_AND_ROAMINGADDONS,
  GET_DASHBOARD_BANNERS_BRF,
  GET_IMAGE_BANNER_TYPE,
  GET_IMAGE_TYPE,
  RETENTION_BANNER_DE,
} from '@/common/constants/contentTypes';
import { POSTPAID_RETETNION_1_MONTH } from '@/common/constants/contentValues';
import { filterBanner } from '@/common/content/audience';
import type { Dynamic } from '@/common/types/dynamic';
import { segments } from './account';
import { pageList } from './contentBlocks';

const NONE: Dynamic[] = [];

/** The blocks of one type that the customer may see, in the order of the page. None for one without segments. */
function selectBlocks(list: Dynamic[], type: string, showfor: string[]): Dynamic[] {
  const blocks = showfor.length ? list.filter((block) => block[':type'] === type) : NONE;
  return blocks.length ? filterBanner(blocks, showfor) : NONE;
}

export const blocksFor = (type: string) =>
  createSelector([pageList, segments], (list, showfor) => selectBlocks(list, type, showfor));

export const dashboardBanner = blocksFor(GET_DASHBOARD_BANNERS_BRF);
export const contentImages = blocksFor(GET_IMAGE_TYPE);
export const imageBanners = blocksFor(GET_IMAGE_BANNER_TYPE);

/** The renewal banner of contracts that run month by month. */
export const retentionBannerDE1M = createSelector([pageList], (list) =>
  list.find(
    (block) =>
      block[':type'] === RETENTION_BANNER_DE && block.showUserType?.includes(POSTPAID_RETETNION_1_MONTH),
  ),
);

/** The block on extra allowances, and on roaming. */
export const allowanceRoamingBlock = createSelector([pageList], (list) => {
  const blocks = list.filter((block) => block[':type'] === ALLOWANCE_AND_ROAMINGADDONS);
  const roaming = blocks.find(({ appJsonId }) => appJsonId === 'roamingaddons');
  return Object.keys(roaming?.roamingaddons ?? {}).length ? roaming : blocks[0];
});
