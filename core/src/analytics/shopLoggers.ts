import { Config } from '@/common/config/config';
import { LogType } from './logTypes';
import { type Product, processOffersToItems, toAnalyticsItem } from './products';
import { type Fields, getGeneralLogParams, logEventWrapper, logToAnalytics } from './sendEvent';

/** Which list a product was seen in, and where the journey to it began (`ExcommerceEntryPointsNames`). */
export interface ItemListContext {
  first_entry_point?: string;
  entry_point?: string;
  item_list_id?: string;
  item_list_name?: string;
}

/** The banner or button that led to an offer. */
export interface PromotionRecord {
  /** The link value. */
  promotion_id?: string;
  /** What content targeting calls it. */
  promotion_name?: string;
  creative_slot?: string;
  creative_name?: string;
  entry_point?: string;
}

/** An event about products. Completes before the event is sent, and never fails. */
async function log(
  products: unknown,
  event: string,
  extra?: Fields,
  listName?: string | null,
): Promise<void> {
  // Before any wait: an order that went through empties the cart, which tells what its lines are.
  const items = (Array.isArray(products) ? products : [])
    .filter(Boolean)
    .map((product) => toAnalyticsItem(product, listName));
  const general = await getGeneralLogParams();
  logToAnalytics(event, { ...general }, { ...extra, items });
}

const listLogger = (event: string) => (context: ItemListContext, products: Product[], listName?: string) => {
  const { first_entry_point, entry_point, item_list_id, item_list_name } = context;
  const list = { first_entry_point, entry_point, item_list_id, item_list_name, region: Config.countryCode };
  return log(products, event, list, listName);
};

async function logEcommerceEvents(offers: unknown, event: string, extra?: Fields): Promise<void> {
  const general = await getGeneralLogParams();
  logToAnalytics(event, { ...general }, { ...extra, items: processOffersToItems(offers, extra) });
}

const configuratorLogger = (event: string) => (shown: Fields & { items?: unknown }) =>
  logEcommerceEvents(shown.items, event, shown);

/** What customers see, choose and buy, in the form of Google Analytics 4. */
export const shopLoggers = {
  log,
  logViewItemList: listLogger(LogType.VIEW_ITEM_LIST),
  logSelectItem: listLogger(LogType.SELECT_ITEM),
  logViewItem: listLogger(LogType.VIEW_ITEM),
  logEcommerceEvents,
  logConfiguratorViewItemList: configuratorLogger(LogType.VIEW_ITEM_LIST),
  logConfiguratorSelectItem: configuratorLogger(LogType.SELECT_ITEM),
  async logSelectPromotion(promotion?: PromotionRecord): Promise<void> {
    const general = await getGeneralLogParams();
    logEventWrapper(LogType.SELECT_PROMOTION, { ...promotion, ...general });
  },
};
