import { Fragment } from 'react';
import { Pressable, Text, View } from 'react-native';
import { FileFormat, UsageHistoryDownloadType } from '@/common/enums/display';
import type { DownloadFormat } from '@/components/documents/documentKinds';
import { DownloadSvgNotCut } from '@/components/icons/controls';
import { iconMapping } from '@/components/icons/iconMapping';
import { HL } from '@/components/images/HL';
import { Modal, sheetProps } from '@/components/modal/Modal';
import { CloseControl } from '@/components/popups/CloseControl';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { looks, styles } from './usageStyles';

/** What the usage history can be saved as, by the words that customers see. */
export const downloadFormats = [
  [UsageHistoryDownloadType.EXCEL, FileFormat.XLXS],
  [UsageHistoryDownloadType.PDF, FileFormat.PDF],
] as const;

interface FormatChooserProps {
  isVisible: boolean;
  title?: string;
  onChoose(format: DownloadFormat): void;
  onClose(): void;
}

export function FormatChooser({ isVisible, title, onChoose, onClose }: FormatChooserProps) {
  const reskin = useReskinStyle();
  return (
    <Modal {...sheetProps(isVisible, onClose)}>
      <View style={[styles.sheet, reskin(ReskinTypes.bg, looks.card)]}>
        <CloseControl onPress={onClose} style={styles.sheetClose}>
          {iconMapping.iconCrossGray}
        </CloseControl>
        <Text role="heading" style={[styles.title, styles.sheetTitle, reskin(ReskinTypes.font, looks.title)]}>
          {title || 'Choose a format'}
        </Text>
        {downloadFormats.map(([name, format], index) => (
          <Fragment key={name}>
            {index > 0 && <HL style={styles.line} />}
            <Pressable
              role="button"
              onPress={() => onChoose(format)}
              style={({ pressed }) => [styles.format, pressed && styles.half]}
            >
              <Text style={[styles.formatText, reskin(ReskinTypes.font, looks.body)]}>{name}</Text>
              <DownloadSvgNotCut />
            </Pressable>
          </Fragment>
        ))}
      </View>
    </Modal>
  );
}
