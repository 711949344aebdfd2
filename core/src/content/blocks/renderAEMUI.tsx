import { Fragment, type ReactElement } from 'react';
import { Config } from '@/common/config/config';
import { FAQS, GET_IT_NOW, GET_TABS } from '@/common/constants/contentTypes';
import { DE, GB } from '@/common/constants/countries';
import { filterBanner } from '@/common/content/audience';
import type { Dynamic } from '@/common/types/dynamic';
import { Guard } from '@/components/layout/Guard';
import { useConfigJs } from '@/content/configJs';
import type { Navigation } from '@/navigation/moveTo';
import { useCustomer } from '@/state/user/useCustomer';
import type { BlockPage, BlockParams, ContentRecord, OnBuyPress } from './blockPage';
import { blockTable } from './blockTable';

const nothing = () => {};
const noParams: BlockParams = {};

const hasType =
  (...types: string[]) =>
  (entry: Dynamic) =>
    types.includes(entry[':type'] ?? '');

/** In Britain and Germany a page with tabs shows only these and its questions. */
export const showsTabsAlone = (entries: Dynamic[] = []): boolean =>
  [GB, DE].includes(Config.countryCode ?? '') && entries.some(hasType(GET_TABS));

/**
 * Makes the blocks of a content page, in the page's order, for a screen to put into its scroll view.
 *
 * @param identifier The name of the screen: some blocks show on few, or look different there.
 */
export function renderAEMUI(
  aemContent: ContentRecord | undefined,
  navigation: Navigation,
  identifier = '',
  setLoading: BlockPage['setLoading'] = nothing,
  userSessionResponse?: Dynamic,
  params = noParams,
  planDetailDataObject?: Dynamic,
  isPrepaid = false,
  planType?: string,
  onBuyPress?: OnBuyPress,
): ReactElement[] {
  if (aemContent?.status !== 'success') return [];
  const found = aemContent.data?.array ?? aemContent.data;
  const isList = Array.isArray(found);
  const entries: Dynamic[] = isList ? found : Object.values(found ?? {});
  const isTabsPage = isList && showsTabsAlone(entries);
  const page: BlockPage = {
    aemContent,
    navigation,
    identifier,
    setLoading,
    userSessionResponse,
    params,
    planDetailDataObject,
    isPrepaid,
    planType,
    onBuyPress,
    isTabsPage,
  };
  const slides = isList ? entries.filter(hasType(GET_IT_NOW)) : [];
  const shown = isTabsPage ? entries.filter(hasType(GET_TABS, FAQS)) : entries;
  return shown.map((entry, index) => (
    <Guard what="content block" key={index}>
      <Block entry={entry} page={page} slides={slides} />
    </Guard>
  ));
}

interface BlockProps {
  entry: Dynamic;
  page: BlockPage;
  slides: Dynamic[];
}

function Block({ entry, page, slides }: BlockProps) {
  const segments = useCustomer(({ segments }) => segments);
  const configJs = useConfigJs();
  const [plansObject] = filterBanner([entry], segments);
  const block = { entry, plansObject, page, slides, configJs };
  return blockTable
    .filter(({ type, when }) => type === entry[':type'] && (!when || when(block)))
    .map(({ draw }, index) => <Fragment key={index}>{draw(block)}</Fragment>);
}
