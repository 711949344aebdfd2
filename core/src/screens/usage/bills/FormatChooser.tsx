import { Fragment } from 'react';
import { View } from 'react-native';
import { FileFormat, UsageHistoryDownloadType } from '@/common/enums/display';
import { Touchable } from '@/components/buttons/Touchable';
import type { DownloadFormat } from '@/components/documents/documentKinds';
import { DownloadSvgNotCut } from '@/components/icons/controls';
import { HL } from '@/components/images/HL';
import { Sheet } from '@/components/modal/Sheet';
import { Body } from '@/components/text/Body';
import { styles } from '../usageStyles';

/** What the usage history can be saved as, by the words that customers see. */
export const downloadFormats = [
  [UsageHistoryDownloadType.EXCEL, FileFormat.XLXS],
  [UsageHistoryDownloadType.PDF, FileFormat.PDF],
] as const;

interface FormatChooserProps {
  isVisible: boolean;
  title?: string;
  /** The content's own words for the formats. */
  labels?: Partial<Record<(typeof downloadFormats)[number][0], { label?: string }>>;
  onChoose(format: DownloadFormat): void;
  onClose(): void;
}

export function FormatChooser({ isVisible, title, labels, onChoose, onClose }: FormatChooserProps) {
  return (
    <Sheet isVisible={isVisible} title={title || 'Choose a format'} onClose={onClose}>
      <View>
        {downloadFormats.map(([name, format], index) => (
          <Fragment key={name}>
            {index > 0 && <HL style={styles.line} />}
            <Touchable onPress={() => onChoose(format)} style={styles.format} pressedStyle={styles.half}>
              <Body>{labels?.[name]?.label || name}</Body>
              <DownloadSvgNotCut />
            </Touchable>
          </Fragment>
        ))}
      </View>
    </Sheet>
  );
}
