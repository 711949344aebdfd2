import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { GET_MY_PROFILE_CONTENT } from '@/common/constants/contentTypes';
import { PDFType } from '@/common/constants/markers';
import { FileFormat } from '@/common/enums/display';
import { ERROR_TYPES } from '@/common/enums/errors';
import { addQuery, toContentUrl, toQuery } from '@/common/links/url';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';

export type DownloadKind = (typeof PDFType)[keyof typeof PDFType];
export type DownloadFormat = (typeof FileFormat)[keyof typeof FileFormat];

/** Which document of its kind it is. */
interface DocumentKeys {
  msisdn: string;
  fileId: string;
  orderId: string;
  /** On the content host. */
  productInfoPath: string;
}

interface DocumentKind {
  /** Kinds that take no format or address of the caller's ignore what they are given. */
  address(keys: DocumentKeys, format?: DownloadFormat, ownAddress?: string): string | null | undefined;
  fileName(keys: DocumentKeys, format?: DownloadFormat): string;
  mimeType?(format?: DownloadFormat): string;
  /** Reports how the download went. */
  log(isSaved: boolean): void;
  /** Of the message when it fails. A kind without one fails silently. */
  errorCode?: string;
  /** It comes in the customer's language; others have one only. */
  isTranslated?: boolean;
  /** Said on Android, where nothing opens once the document is in its folder. */
  savedMessage?(): string;
}

/** A number that no earlier download had. */
const stamp = () => Math.floor(Date.now() + new Date().getSeconds() / 2);

const logs = () => LogsManager.getInstance();

const extensions = { [FileFormat.PDF]: 'pdf', [FileFormat.XLXS]: 'xlsx' };
const spreadsheet = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';

const profileTexts = (): Dynamic => getState().aemUser?.profile?.data?.[GET_MY_PROFILE_CONTENT] ?? {};

/** The documents that customers can take with them, and where each comes from. */
export const documentKinds: Record<DownloadKind, DocumentKind> = {
  [PDFType.UsageHistory]: {
    address: ({ msisdn }, format, ownAddress) =>
      addQuery(
        ownAddress || `${Config.epcUrl}/api/usageHistory?${toQuery({ msisdn })}`,
        format ? toQuery({ format }) : '',
      ),
    fileName: (_, format = FileFormat.PDF) => `usageHistory_${stamp()}.${extensions[format]}`,
    mimeType: (format) => (format === FileFormat.XLXS ? spreadsheet : 'application/pdf'),
    log: (isSaved) => logs().logUsagesHistoryPDFAPI(isSaved),
    errorCode: ERROR_TYPES.USAGES_HISTORY_PDF_ERROR,
    isTranslated: true,
  },
  [PDFType.OrderHistory]: {
    address: ({ orderId }) =>
      `${Config.epcUrl}/api/orderHistory/${encodeURIComponent(orderId)}/downloadVatReport`,
    fileName: ({ fileId }) => `Tuvora${fileId.replace(/[/\\]/g, '')}.pdf`,
    log: (isSaved) => logs().logPaymentHistoryPDFAPI(isSaved),
    errorCode: ERROR_TYPES.ORDER_HISTORY_PDF_ERROR,
    isTranslated: true,
  },
  [PDFType.ProofOfOwnership]: {
    address: ({ msisdn }) => `${Config.epcUrl}/api/msisdn/${encodeURIComponent(msisdn)}/ownershipProof`,
    fileName: () => 'document.pdf',
    log(isSaved) {
      logs().logProofOfOwnerShip(isSaved);
      if (isSaved) logs().logDownloadProofOfOwnerShip();
    },
    errorCode: ERROR_TYPES.PROOF_OF_OWNERSHIP_ERROR,
    savedMessage: () => profileTexts().proofOfOwnershipDownloadSuccessMessage || 'Successfully Download',
  },
  [PDFType.ProductInformation]: {
    address: ({ productInfoPath }) => productInfoPath && toContentUrl(productInfoPath),
    fileName: () => 'ProductInformation.pdf',
    log: (isSaved) => logs().logProductInfoPDFAPI(isSaved),
    errorCode: ERROR_TYPES.PRODUCT_INFO_ERROR,
  },
  [PDFType.ContractSummary]: {
    address: (_, __, ownAddress) => ownAddress,
    fileName: () => 'Contract.pdf',
    log: (isSaved) => logs().logContractSummaryPDFDownloaded(isSaved),
  },
  [PDFType.ContractDownload]: {
    address: (_, __, ownAddress) => ownAddress,
    fileName: () => `UserContract_${stamp()}.pdf`,
    log: (isSaved) => isSaved && logs().logContractDownload(),
  },
};
