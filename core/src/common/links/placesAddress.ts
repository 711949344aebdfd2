import { Config } from '@/common/config/config';
import { buildValues } from '@/platform/buildValues';
import { toQuery } from './url';

/* Requests to the places service. Their last parameter is left open, for whoever asks. */

const requestFor = (what: 'autocomplete' | 'details', query: Record<string, string>) =>
  `${buildValues.mapsUrl}/maps/api/place/${what}/json?${toQuery(query)}`;

const key = () => Config.googlePlacesAPIKey ?? '';

/** Ends where "country:DE&input=…" follows. */
export const getGoogleAutoCompleteAddressSearchAPIUrl = (): string =>
  `${requestFor('autocomplete', { types: 'geocode', key: key() })}&components=`;

/** Ends where the id of a place follows. */
export const getGooglePlaceDetailsAPIUrl = (): string =>
  `${requestFor('details', { key: key(), fields: 'name,formatted_address,address_components' })}&place_id=`;
