import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { isAndroid } from '@/common/screen/platform';
import { fetchInTime } from '@/components/documents/fetchInTime';
import { saveDocument } from '@/platform/files/downloads';
import { showDialog } from '@/platform/screen/dialog';

const tellOfFailure = (text: 'downloadFailed' | 'shareFailed') =>
  showToast(i18n.t(text), undefined, ERROR_TYPES.USER_ERROR);

/** Saves a product sheet where the customer wants it. */
export async function downloadFile(address: string) {
  const document = await fetchInTime(address);
  if (document?.status !== 200) return tellOfFailure('downloadFailed');
  try {
    const isSaved = await saveDocument(`file_${Date.now()}.pdf`, document.base64(), 'application/pdf');
    if (isSaved && isAndroid()) showDialog(i18n.t('success'), i18n.t('fileDownloadedSuccessfully'));
  } catch {
    tellOfFailure(isAndroid() ? 'downloadFailed' : 'shareFailed');
  }
}
