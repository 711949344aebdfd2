import { useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { CHANNEL, DE, NL } from '@/common/constants/countries';
import { mapLanguageCodeToLocale } from '@/common/constants/languages';
import { PDFType } from '@/common/constants/markers';
import type { FileFormat } from '@/common/enums/display';
import { device } from '@/platform/device';
import { fetchDocument, saveDocument } from '@/platform/downloads';
import { phoneOS } from '@/platform/os';

interface Kind {
  fileName(): string;
  /** Reports how the download went. */
  log(isSaved: boolean): void;
}

/** A number that no earlier download had. */
const stamp = () => Math.floor(Date.now() + new Date().getSeconds() / 2);

const kinds = {
  [PDFType.ContractSummary]: {
    fileName: () => 'Contract.pdf',
    log: (isSaved) => LogsManager.getInstance().logContractSummaryPDFDownloaded(isSaved),
  },
  [PDFType.ContractDownload]: {
    fileName: () => `UserContract_${stamp()}.pdf`,
    log: (isSaved) => isSaved && LogsManager.getInstance().logContractDownload(),
  },
} satisfies Record<string, Kind>;

export type DownloadKind = keyof typeof kinds;

/** Contracts of these countries lie where the app's headers mean nothing. */
const headers = (): Record<string, string> =>
  Config.countryCode === NL || Config.countryCode === DE
    ? {}
    : {
        country: Config.countryCode ?? '',
        channel: CHANNEL,
        locale: mapLanguageCodeToLocale.en,
        platform: phoneOS,
        appVersion: device.appVersion,
        target: Config.ENV ?? '',
      };

/** Downloads a document to where the customer finds it. A failure shows no message. */
export function useDownloadPdf(kind: DownloadKind) {
  const [isLoading, setLoading] = useState(false);
  const { fileName, log } = kinds[kind];

  const download = async (address: string) => {
    setLoading(true);
    const answer = await fetchDocument(new URL(address).href, headers()).catch(() => undefined);
    setLoading(false);
    if (!answer) return;
    if (answer.status !== 200) {
      log(false);
      return;
    }
    try {
      const isSaved = await saveDocument(fileName(), answer.base64(), 'application/pdf');
      // Nobody failed when the customer chose no folder.
      if (isSaved) log(true);
    } catch {
      log(false);
    }
  };

  /** Answers at once; the download goes on. */
  const permissionCheckDownloadPdf = async (
    _format?: (typeof FileFormat)[keyof typeof FileFormat],
    address?: string,
  ) => {
    if (address) void download(address);
    return true;
  };
  return { isLoading, permissionCheckDownloadPdf };
}
