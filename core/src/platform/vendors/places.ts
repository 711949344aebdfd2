import { buildValues } from '../buildValues';
import { phoneOS } from '../device/os';

/** A place that was found, as a line to choose. */
export interface PlacePrediction {
  place_id: string;
  description: string;
}

export interface PlaceDetails {
  formatted_address?: string;
  address_components?: { long_name: string; short_name: string; types: string[] }[];
}

async function ask<Answer>(path: string, query: Record<string, string>): Promise<Answer | undefined> {
  const response = await fetch(`${buildValues.mapsUrl}${path}?${new URLSearchParams(query)}`, {
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', 'x-channel': phoneOS },
  });
  return response.ok ? ((await response.json()) as Answer) : undefined;
}

/**
 * Finds addresses. Each call answers undefined when the service refuses, and fails when it doesn't answer or
 * its answer can't be read.
 */
export const places = {
  /** Places of one country, such as "DE", whose address begins like the text. */
  async search(text: string, country: string, key: string): Promise<PlacePrediction[] | undefined> {
    const query = { types: 'geocode', key, components: `country:${country}`, input: text };
    const answer = await ask<{ predictions?: PlacePrediction[] }>('/place/autocomplete/json', query);
    return answer && (answer.predictions ?? []);
  },

  async details(placeId: string, key: string): Promise<PlaceDetails | undefined> {
    const query = { key, fields: 'name,formatted_address,address_components', place_id: placeId };
    return (await ask<{ result?: PlaceDetails }>('/place/details/json', query))?.result;
  },
};
