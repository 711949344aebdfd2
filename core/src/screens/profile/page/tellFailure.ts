import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';

export interface Refusal {
  message?: string | null;
  code?: string | number | null;
}

/** Says why a change didn't work: in the back end's words, where it has any. */
export const tellFailure = ({ message, code }: Refusal = {}) =>
  showToast(message || i18n.t('somethingWentWrong'), undefined, ERROR_TYPES.SYSTEM_ERROR, code ?? undefined);
