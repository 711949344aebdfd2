/*
 * Offers a search sheet over the header, asks the gateway on each change of the text and opens the
 * page that is picked. Typing sets the text, the text starts an effect, and the effect's request
 * fills the results that the list shows. Each request carries a check for whether its text is
 * still the current one, so an outdated answer or failure changes nothing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { reportPress } from '@/analytics/reportPress';
import { Config } from '@/common/config/config';
import { home_search } from '@/common/constants/markers';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { withoutNulls } from '@/common/format/nulls';
import { i18n } from '@/common/locales/i18n';
import { followLink } from '@/common/slots';
import type { RootState } from '@/common/store/stateAccess';
import { DropDownSearchList } from '@/components/dropdowns/DropDownSearchList';
import type { SearchItem } from '@/components/dropdowns/searchItems';
import { TEST_IDS } from '@/components/testIds';
import { RESTAPI } from '@/gateway/rest/RESTAPI';
import { urlConstants } from '@/gateway/urls';
import type { Navigation } from '@/navigation/moveTo';
import { ifList } from '@/state/requests/gatewayCalls';
import { selectHeaderBlock } from './headerFacts';

/** A page of the content site that the search found. */
interface SiteSearchResult {
  path: string;
  title: string;
}

/**
 * For country GB and language "en" the path ends in "gb/en". A failed request rejects, which the
 * caller turns into the failure message.
 */
async function tuvoraSearchByText(text: string): Promise<SiteSearchResult[]> {
  const path = `${urlConstants.HOME_SEARCH_URL}${Config.countryCode?.toLowerCase()}/${i18n.language}`;
  const found = ifList<Partial<SiteSearchResult>>(withoutNulls(await RESTAPI.get(path, { q: text })));
  // A row needs a title and a press on it needs a path, so a page with either one absent or empty
  // is dropped.
  return found.filter((page): page is SiteSearchResult => Boolean(page.path && page.title));
}

interface SiteSearchProps {
  /** Whether the sheet is there. What was found stays for the next time. */
  isOpen: boolean;
  onClose(): void;
  /** Of the screen. */
  navigation?: Navigation;
}

/** Searches the pages of the content site while the customer types. */
export function SiteSearch({ isOpen, onClose, navigation }: SiteSearchProps) {
  const { t } = useTranslation();
  const failure = t('somethingWentWrongPleaseTryAgain');
  const placeholder = useSelector((state: RootState) => selectHeaderBlock(state)?.search?.searchPlaceholder);
  const [text, setText] = useState('');
  const [results, setResults] = useState<SiteSearchResult[]>([]);
  const [progress, setProgress] = useState<'searching' | 'failed'>();

  // As an effect event it reads `isOpen` at the moment of the failure, not when the request began.
  // The state is set even while closed, so the message is there on reopening.
  const fail = useEffectEvent(() => {
    setProgress('failed');
    // Whoever has closed the search doesn't wait for it any more.
    if (isOpen) showToast(failure, undefined, ERROR_TYPES.SYSTEM_ERROR, ERROR_TYPES.SEARCH_RESULTS_ERROR);
  });
  // Takes a function and not a boolean, because the answer to it can change while the request is
  // under way.
  const search = useEffectEvent(async (isLatest: () => boolean) => {
    setProgress('searching');
    try {
      const found = await tuvoraSearchByText(text);
      // By now a newer search owns both the results and the progress, so neither may be touched.
      if (!isLatest()) return;
      setResults(found);
      setProgress(undefined);
    } catch {
      if (isLatest()) fail();
    }
  });
  useEffect(() => {
    if (!text) return;
    // Answers come in any order; one to an older text is of no use any more.
    let isLatest = true;
    search(() => isLatest);
    // Runs before the effect of the next text and on unmount. The request itself goes on; only its
    // answer is ignored.
    return () => {
      isLatest = false;
    };
  }, [text]);

  const change = (next: string) => {
    setText(next);
    // Emptying the text makes a running search outdated, so it would never end its own
    // "searching". Hence the reset here.
    if (next) return;
    setResults([]);
    setProgress(undefined);
  };
  const onItemSelected = ({ full_object: { path, title } }: SearchItem) => {
    onClose();
    followLink(path, { navigation, isHeaderSearch: true, header: title });
    reportPress({ text: title, element: path, clickId: TEST_IDS.DASHBOARD_BUTTON_HEADER_SEARCH });
  };

  // Comes after all hooks and returns null instead of unmounting, which is how text and results
  // survive a closed sheet.
  if (!isOpen) return null;
  return (
    <DropDownSearchList
      identifierString={home_search}
      showSearchBar
      modelPlaceholderText={placeholder || t('searchHere')}
      originalDataListArray={results}
      isLoading={progress === 'searching'}
      noResultText={progress === 'failed' ? failure : undefined}
      onChangeModelInputText={change}
      onItemSelected={onItemSelected}
      onDropDownCancelled={onClose}
    />
  );
}
