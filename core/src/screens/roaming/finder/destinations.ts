import type { RoamingDestination } from '../results/resultParams';

type Destinations = readonly RoamingDestination[] | null | undefined;

/** The countries whose names begin as the customer types. */
export const matchDestinations = (list: Destinations, typed: string): RoamingDestination[] =>
  (list ?? []).filter(({ country }) => country?.toLowerCase().startsWith(typed.toLowerCase()));

/** The country of that name, written out. */
export const findDestination = (list: Destinations, name: string): RoamingDestination | undefined =>
  (list ?? []).find(({ country }) => country?.toLowerCase() === name.toLowerCase());
