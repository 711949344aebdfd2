import { ScrollView, Text, View } from 'react-native';
import { testIDForTouchables } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { TEST_IDS } from '@/components/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { looks, styles } from '../usageStyles';

interface UsageTabBarProps {
  titles: string[];
  chosen: number;
  onChoose(tab: number): void;
  disabled?: boolean;
  /** In a white box of its own. */
  isBoxed?: boolean;
  /** Something else shares the row. */
  isNarrow?: boolean;
}

/** Calls, texts and data. */
export function UsageTabBar({ titles, chosen, onChoose, disabled, isBoxed, isNarrow }: UsageTabBarProps) {
  const reskin = useReskinStyle();
  return (
    <View
      style={[
        styles.tabBar,
        isBoxed && [styles.boxedTabBar, reskin(ReskinTypes.bg, looks.card)],
        disabled && styles.half,
      ]}
    >
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {titles.map((title, tab) => {
          const isChosen = tab === chosen;
          return (
            <Touchable
              key={tab}
              {...testIDForTouchables(TEST_IDS.DASHBOARD_USAGEDETAIL_TAB + title)}
              role="tab"
              aria-selected={isChosen}
              disabled={disabled}
              onPress={() => onChoose(tab)}
              style={[styles.tab, isNarrow && styles.narrowTab]}
              pressedStyle={styles.half}
            >
              <Text
                numberOfLines={1}
                style={[
                  styles.tabText,
                  isChosen && styles.chosenTabText,
                  reskin(ReskinTypes.font, isChosen ? looks.chosenTab : looks.tab),
                ]}
              >
                {title}
              </Text>
              <View
                style={[
                  styles.tabLine,
                  isChosen && [styles.chosenTabLine, reskin(ReskinTypes.bg, looks.tabLine)],
                ]}
              />
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}
