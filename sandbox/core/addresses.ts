import type { Country } from './customers';

export interface FoundPlace {
  id: string;
  street: string;
  houseNumber: string;
  city: string;
  postcode: string;
  country: Country;
}

/** Streets that the address searches find, each with any house number. */
const streets: Record<Country, [street: string, city: string, postcode: string][]> = {
  GB: [
    ['Albion Street', 'London', 'SE16 7JQ'],
    ['Baker Street', 'London', 'NW1 6XE'],
    ['Castle Street', 'Edinburgh', 'EH2 3AH'],
    ['Deansgate', 'Manchester', 'M3 2BW'],
    ['Queen Square', 'Bristol', 'BS1 4JE'],
  ],
  DE: [
    ['Lindenstraße', 'Berlin', '10969'],
    ['Hohe Straße', 'Köln', '50667'],
    ['Schillerstraße', 'Frankfurt am Main', '60313'],
    ['Sendlinger Straße', 'München', '80331'],
  ],
  NL: [
    ['Oudegracht', 'Utrecht', '3511 AE'],
    ['Keizersgracht', 'Amsterdam', '1015 CJ'],
    ['Witte de Withstraat', 'Rotterdam', '3012 BM'],
  ],
  FR: [
    ['Rue Mercière', 'Lyon', '69002'],
    ['Rue de Rivoli', 'Paris', '75004'],
    ['Rue Sainte-Catherine', 'Bordeaux', '33000'],
  ],
  DK: [
    ['Vestergade', 'Aarhus', '8000'],
    ['Nørrebrogade', 'København', '2200'],
    ['Kongensgade', 'Odense', '5000'],
  ],
};

const plain = (text: string) => text.toLowerCase().replace(/[^\p{L}\d]/gu, '');

export const formatPlace = ({ street, houseNumber, postcode, city, country }: FoundPlace) =>
  country === 'GB'
    ? `${houseNumber} ${street}, ${city}, ${postcode}`
    : country === 'FR'
      ? `${houseNumber} ${street}, ${postcode} ${city}`
      : `${street} ${houseNumber}, ${postcode} ${city}`;

/** Places whose street, city or postcode begins like the text; a number in it is the house's. */
export function searchPlaces(country: Country, texts: (string | null)[]): FoundPlace[] {
  const [where = '', house] = texts.filter((text) => text?.trim()) as string[];
  const houseInText = /(?:^|[^\d\p{L}])(\d{1,3}[a-z]?)(?=$|[^\d\p{L}])/iu.exec(where)?.[1];
  const wanted = plain(house ? where : where.replace(houseInText ?? '', ''));
  const houses = house ? [house] : houseInText ? [houseInText] : ['1', '2', '12'];
  return streets[country].flatMap(([street, city, postcode], index) => {
    const whole = [street, city, postcode, `${street}${city}${postcode}`];
    if (!wanted || !whole.some((text) => plain(text).startsWith(wanted))) return [];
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
  const [street, city, postcode] = streets[country as Country]?.[Number(index)] ?? [];
  if (!street || !city || !postcode) return undefined;
  return { id, street, houseNumber, city, postcode, country: country as Country };
}
