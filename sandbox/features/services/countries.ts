/**
 * Finds the country of a position by picking the closest town from a short list, with no borders
 * involved. A position at 50.9, 4.4 gives Brussels and so BE. There is no greatest distance, so a
 * point far out at sea gets a town too. To correct a country near a border, add a town there.
 */
type Row = [code: string, country: string, city: string, latitude: number, longitude: number];

/** Towns that stand for the land around them. Those near a border keep it about right. */
const towns: Row[] = [
  ['GB', 'United Kingdom', 'London', 51.51, -0.13],
  ['GB', 'United Kingdom', 'Manchester', 53.48, -2.24],
  ['GB', 'United Kingdom', 'Edinburgh', 55.95, -3.19],
  ['IE', 'Ireland', 'Dublin', 53.35, -6.26],
  ['DE', 'Germany', 'Berlin', 52.52, 13.4],
  ['DE', 'Germany', 'Köln', 50.94, 6.96],
  ['DE', 'Germany', 'München', 48.14, 11.58],
  ['DE', 'Germany', 'Hamburg', 53.55, 9.99],
  ['NL', 'Netherlands', 'Utrecht', 52.09, 5.12],
  ['NL', 'Netherlands', 'Groningen', 53.22, 6.57],
  ['BE', 'Belgium', 'Brussels', 50.85, 4.35],
  ['FR', 'France', 'Paris', 48.86, 2.35],
  ['FR', 'France', 'Lyon', 45.76, 4.84],
  ['FR', 'France', 'Bordeaux', 44.84, -0.58],
  ['DK', 'Denmark', 'Aarhus', 56.16, 10.2],
  ['DK', 'Denmark', 'København', 55.68, 12.57],
  ['SE', 'Sweden', 'Stockholm', 59.33, 18.07],
  ['NO', 'Norway', 'Oslo', 59.91, 10.75],
  ['PL', 'Poland', 'Warsaw', 52.23, 21.01],
  ['AT', 'Austria', 'Vienna', 48.21, 16.37],
  ['CH', 'Switzerland', 'Zurich', 47.38, 8.54],
  ['IT', 'Italy', 'Rome', 41.9, 12.5],
  ['ES', 'Spain', 'Madrid', 40.42, -3.7],
  ['ES', 'Spain', 'Palma', 39.57, 2.65],
  ['PT', 'Portugal', 'Lisbon', 38.72, -9.14],
  ['GR', 'Greece', 'Athens', 37.98, 23.73],
  ['TR', 'Türkiye', 'Istanbul', 41.01, 28.98],
  ['MA', 'Morocco', 'Marrakesh', 31.63, -7.99],
  ['US', 'United States', 'New York', 40.71, -74.01],
  ['TH', 'Thailand', 'Bangkok', 13.76, 100.5],
];

/** The town next to a position, by the shortest way over the globe. */
export function nearestPlace(latitude: number, longitude: number) {
  // Without this, NaN would make each comparison below false, and the first row, London, would
  // come out as the answer.
  if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return undefined;
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  // This is the cosine of the angle between two points on the globe: 1 at the same spot, -1 on the
  // opposite side. Larger means nearer, so no arccosine is needed. The cosine also copes with the
  // date line, where 179 and -179 are 2 degrees apart.
  const nearness = ([, , , lat, lng]: Row) =>
    Math.sin(radians(lat)) * Math.sin(radians(latitude)) +
    Math.cos(radians(lat)) * Math.cos(radians(latitude)) * Math.cos(radians(lng - longitude));
  // On a tie the earlier row stays. Having no start value, reduce needs at least one town.
  const [code, country, city] = towns.reduce((best, town) => (nearness(town) > nearness(best) ? town : best));
  return { code, country, city };
}
