import { PDFType } from '@/common/constants/markers';
import { FileFormat } from '@/common/enums/display';
import { useDownloadPdf } from '@/components/documents/useDownloadPdf';
import { useConfigJs } from '@/content/configJs';

/** Answers the download of an offer's product information, which lies at `path` on the content host. */
export function useProductSheet(path?: string) {
  const tooManyRequests = useConfigJs((config) => config.tooManyRequestsErrorMessage);
  const pdf = useDownloadPdf(PDFType.ProductInformation, '', '', '', '', tooManyRequests, path);
  return () => void pdf.permissionCheckDownloadPdf(FileFormat.PDF);
}
