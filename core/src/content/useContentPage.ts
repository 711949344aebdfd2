import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action, RootState } from '@/common/store/stateAccess';
import type { RequestRecord, RequestStatus } from '@/state/requests/requestRecords';
import { pageName } from './contentAddress';
import { shouldReloadContent, updateScreenContentRecord } from './reload';

/** A record as one screen knows it: without `data` until its own page has come. */
type Known<Stored> = Partial<Stored> & { status: RequestStatus };

export type ContentPage<Stored = RequestRecord> = Known<Stored> & { retry(): void };

/** Many pages share a record; what a request is sent with tells them apart. */
const addressOf = (payload: unknown) => JSON.stringify(payload || {});

const isAbout = (address: string, { status, payload }: RequestRecord) =>
  status !== 'idle' && addressOf(payload) === address;

/** What a record holds of one address. It stays when the record goes on to another screen's page. */
function useKnownPage<Stored extends RequestRecord>(record: Stored, address: string): Known<Stored> {
  const isOwn = isAbout(address, record);
  // The data of a record that loads or has failed are those of an earlier request, whichever page that was for.
  const arrived = isOwn && record.status === 'success' ? record : undefined;
  const atOpening = { address, record, page: arrived ?? ({ status: 'loading' } as Known<Stored>) };
  const [known, setKnown] = useState(atOpening);
  if (known.address === address && known.record === record) return known.page;

  const { status, message, code } = record;
  const page = isOwn ? (arrived ?? { ...known.page, status, message, code }) : known.page;
  const next = known.address === address ? { address, record, page } : atOpening;
  setKnown(next);
  return next.page;
}

/**
 * A content page, requested when it is due: when its screen opens and the record doesn't hold it, and once more after
 * the language or the country changed. Its `data` are never those of another address. Hand it to `Screen`.
 *
 *     const page = useContentPage((state) => state.aemUser.terms, url, () => fetchTermsContentRequest(url));
 *
 * `always` requests it each time the screen opens, and an empty path requests nothing.
 */
export function useContentPage<Stored extends RequestRecord>(
  select: (state: RootState) => Stored,
  path: string | undefined,
  request: () => Action,
  { always = false } = {},
): ContentPage<Stored> {
  const store = useStore<RootState>();
  const record = useSelector(select);
  const reload = useSelector((state: RootState) => state.aemMinor.reload);
  const address = addressOf(request().payload);
  const page = useKnownPage(record, address);
  // Another screen's request took the record before this page had come. That one goes first.
  const isOvertaken = page.status === 'loading' && !isAbout(address, record) && record.status !== 'loading';

  const shown = useRef<string>(undefined);
  useEffect(() => {
    // Another language opens nothing. It has made the page due, and a sibling may have asked for it.
    const name = path && pageName(path) + address;
    const opens = shown.current !== name;
    shown.current = name;
    if (!path) return;
    // Read now: a sibling that shows the same page may have requested it a moment ago.
    const state = store.getState();
    const now = select(state);
    const isReloadDue = shouldReloadContent(path, state.aemMinor.reload);
    if (isReloadDue) store.dispatch(updateScreenContentRecord({ data: path }));
    const isMissing = !isAbout(address, now);
    const isDue = opens ? always || isMissing || now.status === 'failure' : isOvertaken && isMissing;
    if (isReloadDue || isDue) store.dispatch(request());
  }, [path, address, reload, isOvertaken]);

  const retry = () => {
    if (path) store.dispatch(request());
  };
  // Without a path nothing is going to come.
  return path || page.status !== 'loading' ? { ...page, retry } : { ...page, status: 'failure', retry };
}
