/*
 * Plays a maps service with three calls: suggest addresses for typed text, give the parts of a
 * suggested address, and name the place at a position. The first two hang together by place_id,
 * which holds country, index in the street list and house number, so details needs no memory of
 * the search. The third uses the list of towns instead. Bad input is answered with a status in the
 * JSON, not with an error.
 */
import type { Country } from '@sandbox/core/customers';
import type { Feature } from '@sandbox/core/feature';
import { type Street, streetsOf } from '@sandbox/core/streets';
import type { PlaceDetails, PlacePrediction } from '@/platform/vendors/places';
import { nearestPlace } from './countries';

/**
 * Equal to the length of usualNumbers, so a single street shows all its variants, the bare street
 * included.
 */
const MOST_FOUND = 5;
/** The last is the street as a whole, which an order can't be sent to. */
const usualNumbers = ['1', '4', '12', '27', ''];

/**
 * Addresses carry these names, while the answer for a position takes the English ones from the
 * list of towns.
 */
const countryNames: Record<Country, string> = {
  GB: 'UK',
  DE: 'Deutschland',
  NL: 'Nederland',
  FR: 'France',
  DK: 'Danmark',
};

/** "Østerbrogade 7" → "osterbrogade 7", so that a keyboard without the letter finds it too. */
const plain = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('ß', 'ss')
    .replaceAll('ø', 'o')
    .replaceAll('æ', 'ae')
    .replaceAll('str.', 'strasse')
    .normalize('NFD')
    .replace(/[^a-z0-9\s]/g, '');

/** The number stands before the street in English and French. */
const line = (country: Country, street: string, number: string) =>
  (country === 'GB' || country === 'FR' ? `${number} ${street}` : `${street} ${number}`).trim();

const town = (country: Country, { postcode, city }: Street) =>
  country === 'GB' ? `${city} ${postcode}` : `${postcode} ${city}`;

function search(country: Country, input: string): PlacePrediction[] {
  const words = plain(input).split(/\s+/).filter(Boolean);
  // At most three digits and a letter count as a house number, so a postcode such as 10115 stays
  // among the words to search for.
  const number = /\b\d{1,3}[a-z]?\b/i.exec(input)?.[0];
  // The words are in lower case but the number is as typed, so “12B” has to be lowered to be taken
  // out.
  const names = words.filter((word) => word !== number?.toLowerCase());
  // With no words left, every() would be true for each street and a lone number would find them
  // all.
  if (!names.length) return [];
  // The index is the place in the full list, not among the hits, because details looks the street
  // up by it.
  const found = streetsOf[country].flatMap((place, index) => {
    const text = plain(`${place.street} ${place.postcode} ${place.city}`);
    return names.every((word) => text.includes(word)) ? [{ place, index }] : [];
  });
  // A typed number is used alone. Otherwise one matching street gets all the usual numbers, and
  // several get just number 1 each.
  const numbers = number ? [number] : found.length === 1 ? usualNumbers : usualNumbers.slice(0, 1);
  return found
    .flatMap(({ place, index }) =>
      numbers.map((houseNumber) => ({
        place_id: `${country}-${index}-${houseNumber}`,
        description: `${line(country, place.street, houseNumber)}, ${town(country, place)}, ${countryNames[country]}`,
      })),
    )
    .slice(0, MOST_FOUND);
}

const component = (type: string, long_name: string, short_name = long_name) => ({
  long_name,
  short_name,
  types: [type],
});

function details(placeId: string): PlaceDetails | undefined {
  // An id like DK-3- stands for the whole street: its third part is empty, and line() trims the
  // gap.
  const [country, index, houseNumber = ''] = placeId.split('-') as [Country, string, string];
  const place = streetsOf[country]?.[Number(index)];
  if (!place) return undefined;
  return {
    formatted_address: `${line(country, place.street, houseNumber)}, ${town(country, place)}, ${countryNames[country]}`,
    address_components: [
      component('street_number', houseNumber),
      component('route', place.street),
      component(country === 'GB' ? 'postal_town' : 'locality', place.city),
      component('administrative_area_level_1', place.region),
      component('country', countryNames[country], country),
      component('postal_code', place.postcode),
    ],
  };
}

/** The maps service: finds addresses in five countries, and the country of any position. */
export const maps: Feature = {
  services(app) {
    app.get('/maps/api/place/autocomplete/json', (context) => {
      // “country:de” becomes DE. The cast proves nothing; the next line turns away a missing or
      // unknown country.
      const country = context.req.query('components')?.replace('country:', '').toUpperCase() as Country;
      if (!streetsOf[country]) return context.json({ status: 'INVALID_REQUEST', predictions: [] });
      const predictions = search(country, context.req.query('input') ?? '');
      return context.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
    });
    app.get('/maps/api/place/details/json', (context) => {
      const result = details(context.req.query('place_id') ?? '');
      return context.json(result ? { status: 'OK', result } : { status: 'NOT_FOUND' });
    });
    app.get('/maps/geocode/json', (context) => {
      // A missing latlng splits into one empty part, giving latitude 0 and longitude NaN, and so
      // INVALID_REQUEST.
      const [latitude = Number.NaN, longitude = Number.NaN] = (context.req.query('latlng') ?? '')
        .split(',')
        .map(Number);
      const place = nearestPlace(latitude, longitude);
      if (!place) return context.json({ status: 'INVALID_REQUEST', results: [] });
      const { city, country, code } = place;
      return context.json({
        status: 'OK',
        results: [
          {
            formatted_address: `${city}, ${country}`,
            address_components: [component('locality', city), component('country', country, code)],
          },
        ],
      });
    });
  },
};
