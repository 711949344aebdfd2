import i18next, { type ReadCallback } from 'i18next';
import { initReactI18next } from 'react-i18next';
import type { Language } from '@/common/constants/languages';
import { defaultFallbackLanguageCode } from '@/common/constants/languages';
import { buildValues } from '@/platform/buildValues';
import { keepFrenchSigns } from './frenchBlanks';
import { type Translations, translationsEn } from './texts/en';

const inFrench = (texts: Translations) =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [key, keepFrenchSigns(text)]),
  ) as Translations;

/** English is always here, to fall back to. Another language is read when it is first chosen. */
const otherLanguages = {
  de: () => import('./texts/de').then(({ translationsDe }) => translationsDe),
  nl: () => import('./texts/nl').then(({ translationsNl }) => translationsNl),
  fr: () => import('./texts/fr').then(({ translationsFr }) => inFrench(translationsFr)),
  da: () => import('./texts/da').then(({ translationsDa }) => translationsDa),
} satisfies Record<Exclude<Language, 'en'>, () => Promise<Translations>>;

const textsOnDemand = {
  type: 'backend' as const,
  init: () => {},
  read(language: string, _namespace: string, done: ReadCallback) {
    const read = (otherLanguages as Partial<Record<string, () => Promise<Translations>>>)[language];
    if (!read) return done(null, {});
    read().then(
      (texts) => done(null, texts),
      (error) => done(error, false),
    );
  },
};

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: { translation: typeof translationsEn };
    keySeparator: false;
    nsSeparator: false;
  }
}

/**
 * The texts of the app in its five languages. Components take them through `useTranslation()`, so that they
 * follow a change of the language; other code calls `i18n.t(key)`.
 */
export const i18n = i18next.createInstance();

i18n
  .use(textsOnDemand)
  .use(initReactI18next)
  .init({
    resources: { en: { translation: translationsEn } },
    partialBundledLanguages: true,
    fallbackLng: defaultFallbackLanguageCode,
    // Some keys are sentences, and a text may be HTML.
    keySeparator: false,
    nsSeparator: false,
    // A text may name a build value, such as {{referralPartnerName}}.
    interpolation: { escapeValue: false, defaultVariables: buildValues },
    react: { useSuspense: false },
  });
