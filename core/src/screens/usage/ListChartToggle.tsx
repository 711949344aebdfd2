import { Pressable, View } from 'react-native';
import { USAGE_HISTORY_VIEW_MODES } from '@/common/constants/markers';
import type { Dynamic } from '@/common/types/dynamic';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { useTheme } from '@/theme/ThemeProvider';

export type UsageViewMode = (typeof USAGE_HISTORY_VIEW_MODES)[keyof typeof USAGE_HISTORY_VIEW_MODES];

interface ListChartToggleProps {
  /** `listChartToggleConfigs` of the usage block. */
  aemConfig?: Dynamic;
  viewMode: UsageViewMode;
  onChange(mode: UsageViewMode): void;
}

const icon = { width: 18, height: 18 };

/** Chooses between every single use and a bar a month. */
export function ListChartToggle({ aemConfig, viewMode, onChange }: ListChartToggleProps) {
  const { usageDetailChart: looks } = useTheme().components;
  return (
    <View style={looks.viewToggle}>
      {Object.values(USAGE_HISTORY_VIEW_MODES).map((mode) => (
        <Pressable
          key={mode}
          role="button"
          aria-label={aemConfig?.[`${mode}ViewLabel`]}
          aria-selected={mode === viewMode}
          onPress={() => onChange(mode)}
          style={({ pressed }) => [
            { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
            pressed && { opacity: 0.6 },
          ]}
        >
          <View style={[looks.viewToggleBtn, mode === viewMode && looks.viewToggleBtnActive]}>
            <ImageSvgUri iconUri={aemConfig?.[`${mode}ViewIcon`]} imageStyle={icon} svgStyle={icon} />
          </View>
        </Pressable>
      ))}
    </View>
  );
}
