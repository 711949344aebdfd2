import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

/** How far the sign comes down with the finger, and from where letting go counts. */
const FARTHEST = 84;
const FAR_ENOUGH = 60;
const SIGN = 40;

const heightOf = (event: TouchEvent | MouseEvent) =>
  'touches' in event ? (event.touches[0]?.clientY ?? 0) : event.clientY;

const isField = ({ target }: Event) =>
  target instanceof Element && Boolean(target.closest('input, textarea'));

/** Follows a finger or a mouse that pulls the scroll view in `box` down from its top. Answers how to stop. */
function followPull(box: HTMLElement, tell: (way: number) => void, letGo: () => void): () => void {
  const page = box.firstElementChild as HTMLElement;
  let start: number | undefined;
  page.style.overscrollBehaviorY = 'contain';

  const down = (event: TouchEvent | MouseEvent) => {
    start = page.scrollTop <= 0 && !isField(event) ? heightOf(event) : undefined;
  };
  const move = (event: TouchEvent | MouseEvent) => {
    if (start === undefined) return;
    const way = heightOf(event) - start;
    if (way > 0 && page.scrollTop <= 0) event.preventDefault();
    // A mouse would select the texts that it is pulled over.
    if (way > SIGN && page.scrollTop <= 0) getSelection()?.removeAllRanges();
    tell(page.scrollTop <= 0 ? Math.max(0, way) : 0);
  };
  const up = () => {
    if (start !== undefined) letGo();
    start = undefined;
  };

  const stopping = new AbortController();
  const options = { signal: stopping.signal, passive: false };
  box.addEventListener('touchstart', down, options);
  box.addEventListener('touchmove', move, options);
  box.addEventListener('mousedown', down, options);
  window.addEventListener('mousemove', move, options);
  for (const end of ['touchend', 'touchcancel', 'mouseup']) window.addEventListener(end, up, options);
  return () => stopping.abort();
}

/** react-native-web draws the element without its function. Remove when it has both. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  colors,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const [pull, setPull] = useState(0);

  const letGo = useEffectEvent(() => {
    if (pull >= FAR_ENOUGH && !refreshing) onRefresh?.();
    setPull(0);
  });
  useEffect(() => {
    if (!enabled) return undefined;
    const tell = (way: number) => setPull(Math.min(FARTHEST, way / 2));
    return followPull(box.current as unknown as HTMLElement, tell, () => letGo());
  }, [enabled]);

  const top = (refreshing ? FAR_ENOUGH : pull) - SIGN + progressViewOffset;
  return (
    <View ref={box} style={[style, styles.box]}>
      {children}
      {refreshing || pull > 0 ? (
        <View style={[styles.sign, { top, opacity: refreshing ? 1 : pull / FAR_ENOUGH }]}>
          <ActivityIndicator
            aria-hidden
            animating={refreshing}
            hidesWhenStopped={false}
            color={tintColor ?? colors?.[0]}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  sign: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIGN,
    height: SIGN,
    borderRadius: SIGN / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(20, 23, 31, 0.2)',
    pointerEvents: 'none',
  },
});
