/* The library behind the other side of this file also works out how numbers are written, which takes a browser long. */

export const preferredLanguages = (): string[] => [...navigator.languages];

export const localeIdentifier = (): string => navigator.language.replace('-', '_');

export function declareLanguage(language: string | undefined): void {
  if (language) document.documentElement.lang = language;
}
