import { View } from 'react-native';
import { USAGE_HISTORY_VIEW_MODES } from '@/common/constants/markers';
import type { Dynamic } from '@/common/types/dynamic';
import { Touchable } from '@/components/buttons/Touchable';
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
    <View role="radiogroup" style={looks.viewToggle}>
      {Object.values(USAGE_HISTORY_VIEW_MODES).map((mode) => (
        <Touchable
          key={mode}
          aria-label={aemConfig?.[`${mode}ViewLabel`]}
          role="radio"
          aria-checked={mode === viewMode}
          onPress={() => onChange(mode)}
          style={{ flex: 1, alignSelf: 'stretch', justifyContent: 'center' }}
        >
          <View style={[looks.viewToggleBtn, mode === viewMode && looks.viewToggleBtnActive]}>
            <ImageSvgUri iconUri={aemConfig?.[`${mode}ViewIcon`]} imageStyle={icon} svgStyle={icon} />
          </View>
        </Touchable>
      ))}
    </View>
  );
}
