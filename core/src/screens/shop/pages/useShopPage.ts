import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useBlockCode } from '@/content/blocks/featureBlocks';
import { ofThisCountry } from '@/content/pageOrigin';
import type { PageOptions } from '@/content/useContentPage';
import { useFreshPage } from '@/content/useFreshPage';
import type { AnyRequest, StoredBy } from '@/state/requests/requestRecords';

/** Goes up whenever a link leads to the open screen once more, even with the same parameters. */
function useOpenings(): number {
  const { params } = useRoute();
  const [last, setLast] = useState({ params, count: 0 });
  if (last.params !== params) setLast({ params, count: last.count + 1 });
  return last.count;
}

/**
 * A page of offers. Prices change, so it is a fresh one; what the customer saw stays meanwhile, with its tab and its
 * place. Hand `needed` to `Screen`, and `record` to the renderer.
 */
export function useShopPage<Request extends AnyRequest>(
  request: Request,
  ...[options]: PageOptions<Request>
) {
  const page = ofThisCountry(useFreshPage(request, ...([options] as PageOptions<Request>)));
  const blocks = useBlockCode('TabsOfferPlansList', 'OfferPlanListComponent', 'Faqs');
  const openings = useOpenings();

  const record = {
    status: page.data ? ('success' as const) : page.status,
    data: page.data as StoredBy<Request>['data'] | undefined,
  };
  return {
    record,
    needed: [{ ...record, retry: page.retry }, blocks],
    /** A key for the blocks: a link starts them afresh, on the tab that it names. */
    opening: `${JSON.stringify(options?.input)} ${openings}`,
  };
}

/** Blocks bring their own margins. */
export const edgeToEdge = { gap: 0, padding: 0 };
