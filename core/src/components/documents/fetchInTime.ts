import { isProxyPage } from '@/common/errors/failureKind';
import { type FetchedDocument, fetchDocument } from '@/platform/files/downloads';

const TIME_LIMIT = 30_000;

/** Answers nothing where the file can't be had in time, or a web page has come in its place. */
export const fetchInTime = (address: string, headers?: Record<string, string>) =>
  new Promise<FetchedDocument | undefined>((answer) => {
    const timer = setTimeout(() => answer(undefined), TIME_LIMIT);
    fetchDocument(address, headers)
      .then((file) => (file.status === 200 && isProxyPage(file.text()) ? undefined : file))
      .then(answer, () => answer(undefined))
      .finally(() => clearTimeout(timer));
  });
