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

async function ask<Answer>(address: string): Promise<Answer | undefined> {
  const response = await fetch(address, {
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', 'x-channel': phoneOS },
  });
  return response.ok ? ((await response.json()) as Answer) : undefined;
}

/**
 * Finds addresses, with the requests of `common/links/placesAddress.ts`. Each call answers undefined when the service
 * refuses, and fails when it doesn't answer or its answer can't be read.
 */
export const places = {
  async search(request: string): Promise<PlacePrediction[] | undefined> {
    const answer = await ask<{ predictions?: PlacePrediction[] }>(request);
    return answer && (answer.predictions ?? []);
  },

  async details(request: string): Promise<PlaceDetails | undefined> {
    return (await ask<{ result?: PlaceDetails }>(request))?.result;
  },
};
