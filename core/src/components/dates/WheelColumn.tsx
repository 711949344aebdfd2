import { type ComponentRef, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useLater } from '@/common/hooks/timers';
import { Touchable } from '@/components/buttons/Touchable';
import { dragByMouse } from '@/platform/screen/mouseDrag';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export const ROW = 46;
const ROWS_SHOWN = 5;
export const WHEEL_HEIGHT = ROW * ROWS_SHOWN;
/** The wheel has come to rest when nothing has moved for this long. */
const REST_MS = 120;

export interface WheelColumnRef {
  /** Ends a turn at once. Answers which entry shows. */
  stop(): number;
}

interface WheelColumnProps {
  /** What a screen reader calls it. */
  label: string;
  items: string[];
  selected: number;
  /** The wheel rests on another entry, or was sent to one. */
  onSelect(index: number): void;
  /** Changes whenever the wheel has to return to `selected`. */
  turn: number;
  wide?: boolean;
  ref?: Ref<WheelColumnRef>;
}

/** One wheel of entries. Fingers, a mouse, the arrow keys and a screen reader turn it. */
export function WheelColumn({ label, items, selected, onSelect, turn, wide = false, ref }: WheelColumnProps) {
  const reskin = useReskinStyle();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const isHeld = useRef(false);
  /** By the customer, from the first touch until it has come to rest. */
  const isTurned = useRef(false);
  const { later, cancelLater } = useLater();

  const scrollToSelected = (animated: boolean) => {
    const y = selected * ROW;
    if (Math.abs(offset.current - y) > 1) list.current?.scrollTo({ y, animated });
  };
  useEffect(() => {
    if (!isTurned.current) scrollToSelected(true);
  }, [selected, turn]);

  const endTurn = () => {
    isTurned.current = false;
    cancelLater();
  };
  const inMiddle = () => Math.min(Math.max(Math.round(offset.current / ROW), 0), items.length - 1);
  useImperativeHandle(ref, () => ({
    stop() {
      const shown = isTurned.current ? inMiddle() : selected;
      endTurn();
      return shown;
    },
  }));

  const settle = () => {
    if (isHeld.current) return;
    isTurned.current = false;
    if (inMiddle() !== selected) onSelect(inMiddle());
  };
  const hold = () => {
    isHeld.current = true;
    isTurned.current = true;
  };
  const release = () => {
    isHeld.current = false;
    // A press on an entry has sent it there.
    if (isTurned.current) later(REST_MS, settle);
  };
  const holdByMouse = useEffectEvent((held: boolean) => (held ? hold() : release()));
  useEffect(() => {
    return dragByMouse(list.current, (held) => holdByMouse(held), 'y');
  }, []);

  const select = (index: number) => {
    endTurn();
    onSelect(index);
  };
  const step = (by: number) => {
    if (items[selected + by] !== undefined) select(selected + by);
  };
  /** Known to browsers only. */
  const forBrowsers: object = {
    tabIndex: 0,
    'aria-valuenow': selected + 1,
    'aria-valuemin': 1,
    'aria-valuemax': items.length,
    onKeyDown: (event: KeyboardEvent) => {
      const by = { ArrowUp: -1, ArrowDown: 1 }[event.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
    onWheel: () => {
      isTurned.current = true;
      later(REST_MS, settle);
    },
  };

  return (
    <View
      {...forBrowsers}
      accessible
      role="spinbutton"
      aria-label={label}
      aria-valuetext={items[selected]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={{ flex: wide ? 2 : 1 }}
    >
      <ScrollView
        ref={list}
        style={[styles.wheel, snap.wheel]}
        contentContainerStyle={styles.ends}
        contentOffset={{ x: 0, y: selected * ROW }}
        onLayout={() => {
          scrollToSelected(false);
          offset.current = selected * ROW;
        }}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          later(REST_MS, settle);
        }}
        onTouchStart={hold}
        onTouchEnd={release}
        onTouchCancel={release}
        onScrollBeginDrag={hold}
        onScrollEndDrag={release}
      >
        {items.map((item, index) => (
          <Touchable
            key={item}
            accessible={false}
            onPress={() => select(index)}
            style={[styles.row, snap.row]}
          >
            <Text
              style={[
                styles.text,
                reskin(ReskinTypes.font, { text: TextStyles.largeBody, color: SemanticColors.textStrong }),
                index !== selected && styles.other,
              ]}
            >
              {item}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/** A browser snaps by style; phones have `snapToInterval` and read none of these. The room kept below pages isn't here. */
const snap = {
  wheel: { scrollSnapType: 'y mandatory', scrollPaddingBottom: 0 } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};

const styles = StyleSheet.create({
  wheel: { height: WHEEL_HEIGHT, flexGrow: 0 },
  ends: { paddingVertical: (WHEEL_HEIGHT - ROW) / 2 },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, color: COLORS.tuvoraNavy },
  other: { opacity: 0.4 },
});
