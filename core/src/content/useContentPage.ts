import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import type { AnyRequest, RequestRecord, RequestStatus, StoredBy } from '@/state/requests/requestRecords';
import { pageName } from './addressRules';
import { cameFrom } from './pageOrigin';
import { shouldReloadContent, updateScreenContentRecord } from './reload';

/** A record as one screen knows it: without `data` until its own page has come. */
type Known<Stored> = Partial<Stored> & { status: RequestStatus };

export type ContentPage<Stored = RequestRecord> = Known<Stored> & {
  retry(): void;
  /** What shows will do while the page is fetched anew. */
  needsNoLoader?: boolean;
};

/** Many pages share a record; what a request is sent with tells them apart. */
const addressOf = (payload: unknown) => JSON.stringify(payload || {});

const isAbout = (address: string, { status, payload }: RequestRecord) =>
  status !== 'idle' && addressOf(payload) === address;

/**
 * What a record holds of one address. It stays when the record goes on to another screen's page. `holdsPage` says that
 * it holds this page already, though it is being asked for again, or that has failed.
 */
function useKnownPage<Stored extends RequestRecord>(
  record: Stored,
  address: string,
  holdsPage: boolean,
): Known<Stored> {
  const isOwn = isAbout(address, record);
  // The data of a record that loads or has failed are those of an earlier request, whichever page that was for.
  const arrived = isOwn && record.status === 'success' ? record : undefined;
  const atHand = arrived ?? (holdsPage ? record : undefined);
  const atOpening = { address, record, page: atHand ?? ({ status: 'loading' } as Known<Stored>) };
  const [known, setKnown] = useState(atOpening);
  if (known.address === address && known.record === record) return known.page;

  const { status, message, code, kind } = record;
  const page = isOwn ? (arrived ?? { ...known.page, status, message, code, kind }) : known.page;
  const next = known.address === address ? { address, record, page } : atOpening;
  setKnown(next);
  return next.page;
}

interface Timing {
  /** Nothing is requested while it is false. */
  when?: boolean;
  /** Requests the page each time the screen opens. */
  always?: boolean;
  /**
   * For a page that is fetched again because it names prices: what an earlier opening got will do until it has come,
   * and where it doesn't come. So nobody waits for it twice.
   */
  stays?: boolean;
}

/** `input` is what the request is sent with. While it names no page, nothing is requested. */
export type PageOptions<Request extends AnyRequest> = undefined extends Parameters<Request>[0]
  ? [options?: Timing & { input?: Parameters<Request>[0] }]
  : [options: Timing & { input: Parameters<Request>[0] | undefined }];

/**
 * A content page, requested when it is due: when its screen opens and the record doesn't hold it, and once more after
 * the language or the country changed. Its `data` are never those of another address. Hand it to `Screen`.
 *
 *     const page = useContentPage(fetchTermsContentRequest, { input: url });
 */
export function useContentPage<Request extends AnyRequest>(
  request: Request,
  ...[options = {}]: PageOptions<Request>
): ContentPage<StoredBy<Request>> {
  const { input, when = true, always = false, stays } = options;
  const store = useStore<RootState>();
  const record = useSelector(request.record) as StoredBy<Request>;
  const reload = useSelector((state: RootState) => state.aemMinor.reload);
  const isAsked = when && Boolean(request.path?.(input));
  const address = addressOf(input);
  // Found out with each change of the store: the path changes with the language.
  const holdsPage = useSelector(
    (state: RootState) => Boolean(stays) && cameFrom(request.record(state).data, request.path?.(input)),
  );
  const page = useKnownPage(record, address, holdsPage);
  // Another screen's request took the record before this page had come. That one goes first.
  const isOvertaken = page.status === 'loading' && !isAbout(address, record) && record.status !== 'loading';

  const retry = () => {
    if (isAsked) store.dispatch(request(...([input] as never[])));
  };
  const shown = useRef<string>(undefined);
  useEffect(() => {
    // Read now, since it changes with the language.
    const path = isAsked && request.path?.(input);
    // Another language opens nothing. It has made the page due, and a sibling may have asked for it.
    const name = path ? pageName(path) + address : undefined;
    const opens = shown.current !== name;
    shown.current = name;
    if (!path) return;
    // Read now: a sibling that shows the same page may have requested it a moment ago.
    const state = store.getState();
    const now = request.record(state);
    const isReloadDue = shouldReloadContent(path, state.aemMinor.reload);
    if (isReloadDue) store.dispatch(updateScreenContentRecord({ data: path }));
    const isMissing = !isAbout(address, now);
    // By a sibling, since this was drawn: asked for twice at once, it comes later. An older request may hang.
    const isJustAsked = now.status === 'loading' && now !== record;
    const isDue = opens
      ? (always && !isJustAsked) || isMissing || now.status === 'failure'
      : isOvertaken && isMissing;
    if (isReloadDue || isDue) retry();
  }, [isAsked, address, reload, isOvertaken]);

  // Nothing is going to come.
  const status = isAsked || page.status !== 'loading' ? page.status : 'failure';
  return { ...page, status, needsNoLoader: holdsPage, retry };
}
