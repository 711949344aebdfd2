import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { useLater } from '@/common/hooks/timers';
import { useScreenWidth } from '@/common/screen/scale';
import { CustomCarousel } from '@/components/images/CustomCarousel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { TabRow } from '../TabRow';
import type { UpsellLayoutProps } from './layout';

/** Long enough to see that the cards are others now. */
const SWITCHING_MS = 200;

/** The upsell block as a dark panel, over which a tab's cards pass sideways. */
export function UpsellCarousel({
  content,
  tabs,
  selected,
  offers,
  drawCard,
  handleTabChange,
}: UpsellLayoutProps) {
  const reskin = useReskinStyle();
  const screenWidth = useScreenWidth();
  const [isSwitching, setSwitching] = useState(false);
  const { later } = useLater();
  const switchTo = (index: number) => {
    handleTabChange(index);
    setSwitching(true);
    later(SWITCHING_MS, () => setSwitching(false));
  };

  return (
    <View style={styles.block}>
      <View style={[styles.panel, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrandStrong })]}>
        {!reskin(ReskinTypes.isEnabled) && <Gradient />}
      </View>
      <View style={styles.head}>
        <Heading
          level={2}
          tone="onDark"
          testID={TEST_IDS.SHOPBUYUPSELLING_LABEL_SHOPBUY}
          style={styles.title}
        >
          {content.shopBuyLabel}
        </Heading>
        <Body tone="onDark" testID={TEST_IDS.SHOPBUYUPSELLING_LABEL_CARTDESC} style={styles.centred}>
          {content.cartDescription}
        </Body>
        <View style={styles.line} />
        <TabRow
          look="underlined"
          testID={TEST_IDS.DASHBOARD_SHOPUPSELL_TAB}
          tabs={tabs.map(({ title = '' }) => ({ title, testID: TEST_IDS.DASHBOARD_SHOPUPSELL_TAB + title }))}
          selected={selected}
          onSelect={switchTo}
        />
      </View>
      <View style={styles.cards}>
        {/* Unseen, the new cards already take their room: what follows on the page moves once, not twice. */}
        <CustomCarousel
          key={selected}
          data={offers}
          sliderWidth={screenWidth}
          itemWidth={Math.round(screenWidth * 0.83)}
          renderItem={({ item }) => drawCard(item)}
          container={[styles.carousel, isSwitching && styles.unseen]}
        />
        {isSwitching && <LoadingPlaceholder />}
      </View>
    </View>
  );
}

const stops = COLORS.gradientsDarkBackground;

const Gradient = () => (
  <Svg width="100%" height="100%">
    <LinearGradient id="upsell-panel">
      {stops.map((color, index) => (
        <Stop key={color} offset={index / (stops.length - 1)} stopColor={color} />
      ))}
    </LinearGradient>
    <Rect width="100%" height="100%" fill="url(#upsell-panel)" />
  </Svg>
);

const LoadingPlaceholder = () => (
  <View style={styles.placeholder}>
    <ActivityIndicator aria-hidden size="small" color={COLORS.tuvoraWhite} />
    <Body tone="onDark" testID={TEST_IDS.SHOPBUYUPSELLING_LABEL_LOADING}>
      Loading...
    </Body>
  </View>
);

const PANEL_MARGIN = 20;

const styles = StyleSheet.create({
  block: { marginVertical: 12, paddingVertical: 24 },
  panel: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: PANEL_MARGIN,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: stops[0],
  },
  head: { gap: 8, marginHorizontal: PANEL_MARGIN + 16 },
  title: { textAlign: 'center', fontSize: 21 },
  centred: { textAlign: 'center' },
  line: { height: StyleSheet.hairlineWidth, marginTop: 8, opacity: 0.4, backgroundColor: COLORS.tuvoraWhite },
  cards: { minHeight: 360 },
  carousel: { flex: 0, flexBasis: 'auto' },
  unseen: { opacity: 0, pointerEvents: 'none' },
  placeholder: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    margin: 30,
    borderRadius: 8,
    backgroundColor: COLORS.tuvoraGrey1,
  },
});
