import type { Country } from './customers';
import { streetsOf } from './streets';

export interface FoundPlace {
  id: string;
  street: string;
  houseNumber: string;
  city: string;
  postcode: string;
  country: Country;
}

const plain = (text: string) => text.toLowerCase().replace(/[^\p{L}\d]/gu, '');

export const formatPlace = ({ street, houseNumber, postcode, city, country }: Omit<FoundPlace, 'id'>) =>
  country === 'GB'
    ? `${houseNumber} ${street}, ${city}, ${postcode}`
    : country === 'FR'
      ? `${houseNumber} ${street}, ${postcode} ${city}`
      : `${street} ${houseNumber}, ${postcode} ${city}`;

/** Places whose street, city or postcode holds the text; a number in it is the house's. */
export function searchPlaces(country: Country, texts: (string | null)[]): FoundPlace[] {
  const [where = '', house] = texts.filter((text) => text?.trim()) as string[];
  const houseInText = /(?:^|[^\d\p{L}])(\d{1,3}[a-z]?)(?=$|[^\d\p{L}])/iu.exec(where)?.[1];
  const wanted = plain(house ? where : where.replace(houseInText ?? '', ''));
  const houses = house ? [house] : houseInText ? [houseInText] : ['1', '2', '12'];
  return streetsOf[country].flatMap(({ street, city, postcode }, index) => {
    const whole = [street, city, postcode, `${street}${city}${postcode}`];
    if (!wanted || !whole.some((text) => plain(text).includes(wanted))) return [];
    return houses.map((houseNumber) => ({
      id: `${country}|${index}|${houseNumber}`,
      street,
      houseNumber,
      city,
      postcode,
      country,
    }));
  });
}

/** The place behind the id of a found one. */
export function placeById(id: string): FoundPlace | undefined {
  const [country = '', index = '', houseNumber = ''] = id.split('|');
  const { street, city, postcode } = streetsOf[country as Country]?.[Number(index)] ?? {};
  if (!street || !city || !postcode) return undefined;
  return { id, street, houseNumber, city, postcode, country: country as Country };
}
