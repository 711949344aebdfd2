/*
 * Builds one flat list of addresses for each country, once, when the module loads. A small helper
 * stamps region and city on a group of streets, and the spreads join the groups of a country in
 * the order they are written. The lists lie outside any world, so a caller that changed one would
 * change it for all browser profiles.
 */
import type { Country } from './customers';

export interface Street {
  street: string;
  /**
   * Text, because it can hold letters and a space: "SE16 7JQ" or "3511 AE" beside "10969". It need
   * not be unique: both streets in Aarhus have "8000".
   */
  postcode: string;
  city: string;
  region: string;
}

/**
 * Region comes before city, and as both are strings, swapped arguments would still compile. The
 * street is the key because streets can share a postcode, so a name can stand once in a call. For
 * York, `Stonegate: 'YO1 8AS'` becomes street "Stonegate", postcode "YO1 8AS", city "York", region
 * "England".
 */
const streets = (region: string, city: string, list: Record<string, string>): Street[] =>
  Object.entries(list).map(([street, postcode]) => ({ street, postcode, city, region }));

/** Streets that the address searches find: several towns for each country, each street with its postcode. */
export const streetsOf: Record<Country, Street[]> = {
  GB: [
    ...streets('England', 'London', {
      'Albion Street': 'SE16 7JQ',
      'Baker Street': 'NW1 6XE',
      'Camden High Street': 'NW1 7JE',
      'Tooley Street': 'SE1 2TF',
    }),
    ...streets('England', 'York', { Stonegate: 'YO1 8AS', 'Bootham Row': 'YO30 7BP' }),
    ...streets('England', 'Manchester', { Deansgate: 'M3 2BW', 'Oldham Street': 'M1 1JQ' }),
    ...streets('Scotland', 'Edinburgh', {
      'George Street': 'EH2 2PF',
      'Leith Walk': 'EH6 5DT',
      'High Street': 'EH1 1SG',
    }),
  ],
  DE: [
    ...streets('Berlin', 'Berlin', {
      Lindenstraße: '10969',
      Kastanienallee: '10435',
      Torstraße: '10119',
      Bergmannstraße: '10961',
    }),
    ...streets('Nordrhein-Westfalen', 'Köln', {
      'Hohe Straße': '50667',
      'Aachener Straße': '50674',
      Ehrenstraße: '50672',
    }),
    ...streets('Bayern', 'München', { Lindwurmstraße: '80337', Schellingstraße: '80799' }),
    ...streets('Hamburg', 'Hamburg', { 'Lange Reihe': '20099', Osterstraße: '20259' }),
  ],
  NL: [
    ...streets('Utrecht', 'Utrecht', {
      Oudegracht: '3511 AE',
      Biltstraat: '3572 BA',
      Nachtegaalstraat: '3581 AA',
    }),
    ...streets('Noord-Holland', 'Amsterdam', {
      Keizersgracht: '1015 CJ',
      Prinsengracht: '1017 KL',
      'Ferdinand Bolstraat': '1072 LB',
    }),
    ...streets('Zuid-Holland', 'Rotterdam', {
      'Witte de Withstraat': '3012 BL',
      'Nieuwe Binnenweg': '3014 GE',
    }),
    ...streets('Groningen', 'Groningen', { Folkingestraat: '9711 JT', Oosterstraat: '9711 NN' }),
  ],
  FR: [
    ...streets('Auvergne-Rhône-Alpes', 'Lyon', { 'Rue Mercière': '69002', 'Rue de la République': '69001' }),
    ...streets('Île-de-France', 'Paris', {
      'Rue des Martyrs': '75009',
      'Rue de Rivoli': '75004',
      'Boulevard Voltaire': '75011',
    }),
    ...streets('Nouvelle-Aquitaine', 'Bordeaux', {
      'Rue Sainte-Catherine': '33000',
      'Cours Victor Hugo': '33800',
    }),
    ...streets('Bretagne', 'Rennes', { 'Rue Saint-Malo': '35000', 'Rue de Fougères': '35700' }),
  ],
  DK: [
    ...streets('Midtjylland', 'Aarhus', { Vestergade: '8000', Jægergårdsgade: '8000' }),
    ...streets('Hovedstaden', 'København', { Nørrebrogade: '2200', Istedgade: '1650', Østerbrogade: '2100' }),
    ...streets('Syddanmark', 'Odense', { Kongensgade: '5000', Vindegade: '5000' }),
    ...streets('Nordjylland', 'Aalborg', { Boulevarden: '9000', Kastetvej: '9000' }),
  ],
};
