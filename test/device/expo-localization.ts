/** A phone set to British English. */
export const getLocales = () => [
  { languageTag: 'en-GB', languageCode: 'en', languageRegionCode: 'GB', regionCode: 'GB' },
];
