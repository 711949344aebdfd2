import { keepFrenchSigns } from '@/common/locales/frenchBlanks';
import type { Language } from './customers';

/**
 * A text in every language that reads it: by name, in the order English, German, Dutch, French, Danish, or, on pages
 * of one country alone, in English and in that country's own language. British pages need only the one.
 */
export type Texts =
  | Readonly<Record<Language, string>>
  | readonly [en: string, de: string, nl: string, fr: string, da: string]
  | readonly [english: string, own: string]
  | readonly [british: string];

const places = { en: 0, de: 1, nl: 2, fr: 3, da: 4 } as const satisfies Record<Language, number>;

const isList = (texts: Texts): texts is Exclude<Texts, Readonly<Record<Language, string>>> =>
  Array.isArray(texts);

const choose = (language: Language, texts: Texts) => {
  if (!isList(texts)) return texts[language];
  const place = texts.length > 2 ? places[language] : language === 'en' ? 0 : texts.length - 1;
  return texts[place] as string;
};

export function textIn(language: Language, texts: Texts): string {
  const text = choose(language, texts);
  return language === 'fr' ? keepFrenchSigns(text) : text;
}
