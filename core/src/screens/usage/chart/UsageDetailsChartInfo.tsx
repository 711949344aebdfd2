import { Text, View } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Tooltip } from '@/components/kit/Tooltip';
import { useTheme } from '@/theme/ThemeProvider';

interface UsageDetailsChartInfoProps {
  /** The content's entry of the tab: `icon`, `title`, `tooltipText`. */
  currentTabInfo: Dynamic;
}

/** What the bars below it count. */
export function UsageDetailsChartInfo({ currentTabInfo }: UsageDetailsChartInfoProps) {
  const { usageDetailsChartInfo: looks } = useTheme().components;
  const { icon, title, tooltipText } = currentTabInfo;
  return (
    <View style={looks.container}>
      <ImageSvgUri iconUri={icon} imageStyle={looks.icon} svgStyle={looks.icon} />
      <Text role="heading" style={looks.title}>
        {title}
      </Text>
      {tooltipText ? <Tooltip description={tooltipText} placement="top" /> : null}
    </View>
  );
}
