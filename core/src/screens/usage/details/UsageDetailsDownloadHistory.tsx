import { useFocusEffect } from '@react-navigation/native';
import { Fragment, type RefObject, useCallback, useState } from 'react';
import { Text, View } from 'react-native';
import { PDFType } from '@/common/constants/markers';
import { useLater } from '@/common/hooks/timers';
import type { Dynamic } from '@/common/types/dynamic';
import { Touchable } from '@/components/buttons/Touchable';
import { useDownloadPdf } from '@/components/documents/useDownloadPdf';
import { DownloadSvg } from '@/components/icons/controls';
import { useCustomer } from '@/state/user/useCustomer';
import { useTheme } from '@/theme/ThemeProvider';
import { downloadFormats } from '../bills/FormatChooser';

/** A page that can be scrolled to its end. */
export type PageScroll = RefObject<{ scrollToEnd(options?: { animated?: boolean }): void } | null>;

interface UsageDetailsDownloadHistoryProps {
  /** The usage block of the page. */
  aemContent?: Dynamic;
  /** The page around it: the formats unfold at its end. */
  scrollRef?: PageScroll;
}

const UNTIL_UNFOLDED = 100;

/** Takes the whole usage history of the number along, as a document or a spreadsheet. */
export function UsageDetailsDownloadHistory({ aemContent, scrollRef }: UsageDetailsDownloadHistoryProps) {
  const { usageDetailsDownloadHistory: looks } = useTheme().components;
  const phone = useCustomer(({ number }) => number);
  const { downloadUsageHistoryLabel: label, downloadUsageHistoryErrorMessage } = aemContent ?? {};
  const { permissionCheckDownloadPdf } = useDownloadPdf(
    PDFType.UsageHistory,
    phone,
    downloadUsageHistoryErrorMessage,
  );
  const { later } = useLater();
  const [isOpen, setOpen] = useState(false);
  // The navigation runs it again whenever it changes.
  useFocusEffect(useCallback(() => setOpen(false), []));

  if (!label) return null;
  const press = () => {
    setOpen(!isOpen);
    if (!isOpen) later(UNTIL_UNFOLDED, () => scrollRef?.current?.scrollToEnd({ animated: true }));
  };
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={press} style={looks.mainVieweDownloadHistoryStyle}>
        <DownloadSvg width={22} height={22} stroke={looks.iconButton.color} />
        <Text style={looks.textDownloadHistoryStyle}>{label}</Text>
      </Touchable>
      {isOpen && (
        <View style={looks.downloadHistoryList}>
          {downloadFormats.map(([name, format], index) => (
            <Fragment key={name}>
              {index > 0 && <View style={looks.separatorStyle} />}
              <Touchable
                onPress={() => {
                  setOpen(false);
                  void permissionCheckDownloadPdf(format);
                }}
                style={looks.downloadButton}
              >
                <Text style={looks.downloadButtonText}>{name}</Text>
              </Touchable>
            </Fragment>
          ))}
        </View>
      )}
    </>
  );
}
