import { API } from '@/gateway/graphql/API';
import { FIND_ADDRESS, type FoundAddress } from '@/gateway/graphql/documents/addresses';

/** Searches addresses beside the store, as it runs at every key. It never fails: a refusal has no list. */
export const find_Address = (variables: {
  searchStrings: string[];
}): Promise<{ findAddress?: FoundAddress[] }> => API.post(FIND_ADDRESS, variables).catch((error) => error);
