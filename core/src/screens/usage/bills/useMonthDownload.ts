import { useState } from 'react';
import { useSelector } from 'react-redux';
import { PDFType } from '@/common/constants/markers';
import type { DownloadFormat } from '@/components/documents/documentKinds';
import { useDownloadPdf } from '@/components/documents/useDownloadPdf';
import type { Bill } from '@/gateway/graphql/documents/dashboard';
import { isUsageHistoryOff } from '@/state/user/usageSetting';
import { selectDashboardUsageBlock } from '../usageContent';
import { monthAddress } from './billRules';
import type { MonthDownloadProps } from './PreviousBillCard';

/** Saves what a number used in the month of a bill: the link on each invoice, and the pop-ups behind it. */
export function useMonthDownload(msisdn: string | undefined) {
  const block = useSelector(selectDashboardUsageBlock);
  const downloadDisabled = useSelector(isUsageHistoryOff);
  const [chosenBill, setChosenBill] = useState<Bill>();
  const [isExplaining, setExplaining] = useState(false);
  const { permissionCheckDownloadPdf } = useDownloadPdf(
    PDFType.UsageHistory,
    msisdn,
    block?.downloadUsageHistoryErrorMessage,
  );

  const link: MonthDownloadProps = {
    showDownloadButton: block?.settings?.enabled,
    downloadDisabled,
    onPressDownload: setChosenBill,
    onPressInfo: () => setExplaining(true),
  };
  const formats = {
    isVisible: Boolean(chosenBill),
    onClose: () => setChosenBill(undefined),
    onChoose(format: DownloadFormat) {
      setChosenBill(undefined);
      const address = chosenBill && monthAddress(chosenBill, msisdn);
      if (address) void permissionCheckDownloadPdf(format, address);
    },
  };
  return { link, formats, explanation: { Visible: isExplaining, onClose: () => setExplaining(false) } };
}
