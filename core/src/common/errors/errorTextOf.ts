import { i18n } from '@/common/locales/i18n';

/** What the content says of a failure. It lists its texts under the codes in capitals. */
export const errorTextOf = (code: unknown, texts: Partial<Record<string, string>> | undefined): string =>
  (code ? texts?.[String(code).trim().toUpperCase()] : undefined) || i18n.t('somethingWentWrong');
