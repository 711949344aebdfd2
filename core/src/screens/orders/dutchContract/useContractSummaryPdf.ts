import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getGenerateContractSummaryPdfIdle, getGenerateContractSummaryPdfRequest } from '@/state/apiMinor';
import { useSubmit } from '@/state/requests/useSubmit';
import type { OrderedContract } from './contractOrder';

export interface SummaryPdfTexts {
  contractSummaryLabel?: string;
  pdfDownloadLabel?: string;
  pdfCloseLabel?: string;
}

/** Has the legal summary of a Dutch contract written, and shows it. */
export function useContractSummaryPdf(navigation: Navigation, texts: SummaryPdfTexts = {}) {
  const { submit, isSending } = useSubmit(({ apiMinor }) => apiMinor.contractSummaryPdf, {
    onSuccess: ({ data }) =>
      moveTo(navigation, 'navigate', ScreenMap.PDFViewerScreen, {
        item: data.generateContractSummaryPDF ?? '',
        header: texts.contractSummaryLabel,
        isFromOrderDetails: true,
        buttons: true,
        pdfDownloadTile: texts.pdfDownloadLabel,
        pdfCloseTile: texts.pdfCloseLabel,
      }),
    onFailure: ({ message, code }) =>
      showToast(message && JSON.stringify(message), undefined, ERROR_TYPES.SYSTEM_ERROR, code),
    idle: getGenerateContractSummaryPdfIdle,
  });
  const open = ({ bundleId, addons }: OrderedContract['orderItems']) =>
    submit(
      getGenerateContractSummaryPdfRequest({
        bundleId: Number.parseInt(bundleId, 10),
        addons: addons.map(Number),
      }),
    );
  return { open, isLoading: isSending };
}
