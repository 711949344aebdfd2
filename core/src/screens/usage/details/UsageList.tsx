import { Text, View } from 'react-native';
import { scale } from '@/common/screen/scale';
import type { Dynamic } from '@/common/types/dynamic';
import { NoHistoryPicture } from '@/components/illustrations/pictures';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useTheme } from '@/theme/ThemeProvider';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { looks, styles } from '../usageStyles';
import { ItemTile } from './ItemTile';
import { tileOf, type UsageKind, type UsageRow } from './usageRows';

interface UsageListProps {
  kind: UsageKind;
  rows: UsageRow[];
  /** The usage block of the page. */
  aemContent?: Dynamic;
  /** The customer has switched the history off. */
  isOff: boolean;
  isBesideChart: boolean;
}

/** The entries of one tab, or why there are none. */
export function UsageList({ kind, rows, aemContent, isOff, isBesideChart }: UsageListProps) {
  const reskin = useReskinStyle();
  const { usageDetailsTabView: refreshed } = useTheme().components;
  const { settings, noRecords } = aemContent ?? {};
  const text = [styles.offText, reskin(ReskinTypes.font, looks.body)];
  if (isOff) {
    return (
      <View style={[styles.offPanel, { minHeight: scale(200) }]}>
        <View style={styles.half}>
          <NoHistoryPicture width={scale(120)} height={scale(117)} />
        </View>
        <Text style={text}>{settings?.editUsageViewLabel}</Text>
      </View>
    );
  }
  if (!rows.length && isBesideChart) {
    return (
      <View style={refreshed.chartEmptyContainer}>
        {noRecords?.image ? (
          <ImageSvgUri
            iconUri={noRecords.image}
            imageStyle={refreshed.imageStyle}
            svgStyle={refreshed.imageStyle}
          />
        ) : null}
        <Text style={refreshed.textNothingToShow}>{noRecords?.title}</Text>
      </View>
    );
  }
  if (!rows.length && noRecords?.title) return <Text style={[text, styles.empty]}>{noRecords.title}</Text>;
  return rows.map((row, index) => <ItemTile key={index} {...tileOf(kind, row, aemContent)} />);
}
