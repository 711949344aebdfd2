import { useState } from 'react';
import { Config } from '@/common/config/config';
import { CHANNEL, DE, NL } from '@/common/constants/countries';
import { ERROR_CODES } from '@/common/constants/errorCodes';
import { mapLanguageCodeToLocale } from '@/common/constants/languages';
import { PDFType } from '@/common/constants/markers';
import { ERROR_TYPES } from '@/common/enums/errors';
import type { Failure } from '@/common/errors/failureText';
import { showToast, tellFailure } from '@/common/errors/toasts';
import { getChosenLanguage } from '@/common/locales/language';
import { noteCustomer } from '@/common/user/userState';
import { device } from '@/platform/device/device';
import { phoneOS } from '@/platform/device/os';
import { type FetchedDocument, saveDocument } from '@/platform/files/downloads';
import { type DownloadFormat, type DownloadKind, documentKinds } from './documentKinds';
import { fetchInTime } from './fetchInTime';

export type { DownloadKind } from './documentKinds';

interface Download {
  format?: DownloadFormat;
  /** Of the saved file. */
  name: string;
  /** Without one a failure is not told. */
  errorCode?: string;
}

const contracts: DownloadKind[] = [PDFType.ContractSummary, PDFType.ContractDownload];

/** Contracts of these countries lie where the app's headers mean nothing. */
const isAskedPlainly = (kind: DownloadKind) =>
  contracts.includes(kind) && (Config.countryCode === NL || Config.countryCode === DE);

const chosenLocale = async () => mapLanguageCodeToLocale[(await getChosenLanguage()) ?? 'en'];

const headersFor = async (kind: DownloadKind): Promise<Record<string, string>> => ({
  country: Config.countryCode ?? '',
  channel: CHANNEL,
  locale: documentKinds[kind].isTranslated ? await chosenLocale() : mapLanguageCodeToLocale.en,
  platform: phoneOS,
  appVersion: device.appVersion,
  target: Config.ENV ?? '',
});

/**
 * Downloads documents of one kind to where the customer finds them. `msisdn`, `fileId`, `orderId` and
 * `productInfoPath` say which one; each kind needs one or two of them, see `documentKinds`.
 */
export function useDownloadPdf(
  kind: DownloadKind,
  msisdn = '',
  errorMessage = '',
  fileId = '',
  orderId = '',
  tooManyRequestsMessage = '',
  productInfoPath = '',
) {
  const [isLoading, setLoading] = useState(false);
  const { address: addressOf, fileName, mimeType, log, savedMessage } = documentKinds[kind];
  const keys = { msisdn, fileId, orderId, productInfoPath };

  const tell = (failure: Failure, code: string | undefined) => {
    if (!code) return;
    const { TOO_MANY_REQUESTS } = ERROR_CODES;
    if (failure.kind === 'tooMany') tellFailure({ code: TOO_MANY_REQUESTS }, tooManyRequestsMessage);
    else tellFailure({ kind: failure.kind, code }, errorMessage);
  };

  const save = async (document: FetchedDocument, { format, name, errorCode }: Download) => {
    try {
      const type = mimeType?.(format) ?? 'application/pdf';
      // Nobody failed when the customer chose no folder.
      if (!(await saveDocument(name, document.base64(), type))) return;
      log(true);
      if (savedMessage && phoneOS === 'android') showToast(savedMessage());
    } catch {
      tell({}, errorCode);
      log(false);
    }
  };

  const download = async (address: string, wanted: Download) => {
    const isStillHere = noteCustomer();
    setLoading(true);
    try {
      const document = isAskedPlainly(kind)
        ? await fetchInTime(address)
        : await fetchInTime(new URL(address).href, await headersFor(kind));
      if (isStillHere()) void save(document, wanted);
    } catch (error) {
      const failure = error as Failure;
      if (isStillHere()) tell(failure, wanted.errorCode);
      if (failure.kind !== 'noAnswer') log(false);
    }
    setLoading(false);
  };

  /**
   * Answers at once; the download goes on. Only the usage history comes in formats. A document with a name of its own,
   * such as an invoice, never fails silently.
   */
  const permissionCheckDownloadPdf = async (
    format?: DownloadFormat,
    ownAddress?: string,
    ownName?: string,
  ) => {
    const address = addressOf(keys, format, ownAddress);
    const name = ownName?.replace(/[/\\]/g, '') || fileName(keys, format);
    const errorCode = documentKinds[kind].errorCode ?? (ownName && ERROR_TYPES.FILE_ERROR);
    if (address) void download(address, { format, name, errorCode });
    return true;
  };
  return { isLoading, permissionCheckDownloadPdf };
}
