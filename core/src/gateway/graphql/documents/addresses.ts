import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

/** A hit of the address search. Its `moniker` gives the whole address. */
export interface FoundAddress {
  moniker: string;
  partialAddress: string;
  picklist: string | null;
  postcode: string | null;
}

export interface SplitAddress {
  address1: string | null;
  address2: string | null;
  address3: string | null;
  houseNumber: string | null;
  street: string | null;
  city: string | null;
  county: string | null;
  postcode: string | null;
  country: string | null;
}

export const FIND_ADDRESS: TypedDocumentNode<
  { findAddress: FoundAddress[] },
  { searchStrings: (string | null)[] }
> = gql`
  query findAddress($searchStrings: [String]!) {
    findAddress(searchStrings: $searchStrings) {
      moniker
      partialAddress
      picklist
      postcode
    }
  }
`;

export const SPLIT_ADDRESS: TypedDocumentNode<{ splitAddress: SplitAddress }, { moniker: string }> = gql`
  query splitAddress($moniker: String!) {
    splitAddress(moniker: $moniker) {
      address1
      address2
      address3
      houseNumber
      street
      city
      county
      postcode
      country
    }
  }
`;
