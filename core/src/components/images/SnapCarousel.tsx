import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useLater } from '@/common/hooks/timers';
import { inert } from '@/platform/screen/inert';
import { dragByMouse } from '@/platform/screen/mouseDrag';
import { glide } from './glide';

export interface SnapCarouselRef {
  prev(): void;
  next(): void;
  goTo(index: number): void;
}

export interface SnapCarouselProps<Item> {
  data: readonly Item[];
  renderItem(entry: { item: Item; index: number }, isActive: boolean): ReactNode;
  keyExtractor?(item: Item, index: number): string;
  /** What shows at once, and how much of it a card takes. */
  sliderWidth: number;
  itemWidth?: number;
  /** After the last card comes the first. */
  loop?: boolean;
  /** Turns the cards by itself while nobody holds them. */
  autoPlayMs?: number;
  /** How long a turn takes that no finger makes; else as long as the system likes. */
  moveMs?: number;
  /** Where the active card stands. */
  activeSlideAlignment?: 'start' | 'center' | 'end';
  inactiveSlideOpacity?: number;
  /** The carousel rests on a card. */
  onSettle?(index: number): void;
  /** The place between the cards while they move: 1.5 is halfway from the second to the third. */
  onProgress?(place: number): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<SnapCarouselRef>;
}

/** Copies of cards on both sides, so that a loop has no end to be seen. */
const COPIES = 2;
/** The cards have come to rest when nothing has moved for this long. */
const REST_MS = 120;

const sides = { start: 0, center: 0.5, end: 1 };

/**
 * A row of cards that comes to rest card by card. It is as high as its highest card. Fingers, a mouse, the keyboard
 * and its ref move it.
 */
export function SnapCarousel<Item>({
  data,
  renderItem,
  keyExtractor = (_, index) => String(index),
  sliderWidth,
  itemWidth = sliderWidth,
  loop = false,
  autoPlayMs,
  moveMs,
  activeSlideAlignment = 'center',
  inactiveSlideOpacity = 1,
  onSettle,
  onProgress,
  style,
  testID,
  ref,
}: SnapCarouselProps<Item>) {
  const count = data.length;
  const copies = loop && count > 1 ? COPIES : 0;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const [active, setActive] = useState(0);
  const place = useRef(0);
  const isHeld = useRef(false);
  const stopGlide = useRef<() => void>(undefined);
  const rest = useLater();

  const cards = Array.from({ length: count + copies * 2 }, (_, position) => ({
    index: (position - copies + count * COPIES) % count,
    isCopy: position < copies || position >= count + copies,
  }));

  const xOf = (position: number) => (position + copies) * itemWidth;
  const scrollTo = (position: number, animated: boolean) => {
    stopGlide.current?.();
    if (animated && moveMs) {
      stopGlide.current = glide(list.current, xOf(place.current), xOf(position), moveMs);
    } else {
      list.current?.scrollTo({ x: xOf(position), animated });
    }
  };

  const settle = () => {
    if (isHeld.current || !count) return;
    const position = Math.round(place.current);
    const index = (position + count * COPIES) % count;
    if (position !== index) scrollTo(index, false);
    if (index === active) return;
    setActive(index);
    onSettle?.(index);
  };

  const goTo = (position: number) => {
    const last = count - 1;
    scrollTo(copies ? position : Math.min(Math.max(position, 0), last), true);
  };
  useImperativeHandle(ref, () => ({
    prev: () => goTo(active - 1),
    next: () => goTo(active + 1),
    goTo,
  }));

  // The first card of a loop stands behind the copies.
  useEffect(() => {
    if (copies) scrollTo(active, false);
  }, [copies, itemWidth]);

  useEffect(() => {
    const stopDragging = dragByMouse(list.current, (held) => {
      if (held) stopGlide.current?.();
      isHeld.current = held;
    });
    return () => {
      stopDragging();
      stopGlide.current?.();
    };
  }, []);

  useEffect(() => {
    if (!autoPlayMs || count < 2) return;
    const timer = setInterval(() => {
      if (!isHeld.current) goTo(copies || active < count - 1 ? active + 1 : 0);
    }, autoPlayMs);
    return () => clearInterval(timer);
  }, [autoPlayMs, active, count, copies, itemWidth]);

  const moved = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.current = nativeEvent.contentOffset.x / itemWidth - copies;
    onProgress?.(place.current);
    rest.later(REST_MS, settle);
  };
  const hold = () => {
    stopGlide.current?.();
    isHeld.current = true;
  };
  const release = () => {
    isHeld.current = false;
    rest.later(REST_MS, settle);
  };

  const before = (sliderWidth - itemWidth) * sides[activeSlideAlignment];
  return (
    <ScrollView
      ref={list}
      horizontal
      tabIndex={0}
      testID={testID}
      style={[{ width: sliderWidth, flexGrow: 0 }, snap.row(before), style]}
      contentContainerStyle={{ paddingLeft: before, paddingRight: sliderWidth - itemWidth - before }}
      contentOffset={{ x: copies * itemWidth, y: 0 }}
      showsHorizontalScrollIndicator={false}
      snapToInterval={itemWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={moved}
      onTouchStart={hold}
      onTouchEnd={release}
      onTouchCancel={release}
    >
      {cards.map(({ index, isCopy }, position) => {
        const item = data[index] as Item;
        const isActive = index === active;
        return (
          <View
            key={`${keyExtractor(item, index)} ${isCopy ? position : ''}`}
            style={[{ width: itemWidth, opacity: isActive ? 1 : inactiveSlideOpacity }, snap.card]}
            aria-hidden={isCopy || undefined}
            {...inert(isCopy)}
          >
            {renderItem({ item, index }, isActive)}
          </View>
        );
      })}
    </ScrollView>
  );
}

/** A browser snaps by style; phones have `snapToInterval` and read none of these. */
const snap = {
  row: (before: number) => ({ scrollSnapType: 'x mandatory', scrollPaddingLeft: before }) as ViewStyle,
  card: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
};
