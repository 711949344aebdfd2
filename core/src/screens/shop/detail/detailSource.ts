import type { OfferDetail } from '@/content/offerDetails';
import type { DetailParams } from './detailParams';

/** The variant that shows: its place in the tab row, and the address of its page. */
export interface Variant {
  index?: number;
  address?: string;
}

/** Where the page has its offer from, and what it asks the content for. */
export interface DetailSource {
  mode: 'roaming' | 'link' | 'tabs' | 'list';
  /** An address or an offer's id. */
  wanted?: string;
  /** The offer as the calling page has it. A page that was opened by address brings its own. */
  offer?: OfferDetail;
}

export function detailSource(params: DetailParams, variant: Variant): DetailSource {
  const { isRoaming, isNotification, planDetailDataObject: tabs, detailedViewPlans, index = -1 } = params;
  const tab = variant.index ?? -1;
  if (isRoaming) {
    const { day8RoamingUrl, day15RoamingUrl, day30RoamingUrl } = params;
    return { mode: 'roaming', wanted: [day8RoamingUrl, day15RoamingUrl, day30RoamingUrl][tab] };
  }
  if (isNotification || !(tabs || detailedViewPlans)) return { mode: 'link', wanted: variant.address };

  const list = tabs
    ? tabs[':items']?.[tabs[':itemsOrder']?.[tab] ?? '']?.[':items']?.detailedviewplans
    : detailedViewPlans;
  const offer = list?.offers?.[index];
  return { mode: tabs ? 'tabs' : 'list', wanted: offer?.id, offer };
}
