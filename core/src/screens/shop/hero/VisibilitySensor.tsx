import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { getScreenHeight, getScreenWidth, scale } from '@/common/screen/scale';

/** What lies higher than this is behind the header. */
const HEADER = scale(65);

/** Whether a box of the window can be seen whole. */
function isInSight(x: number, y: number, width: number, height: number): boolean {
  const right = x + width;
  return y >= HEADER && y + height <= getScreenHeight() && right > 0 && right <= getScreenWidth();
}

interface VisibilitySensorProps extends ViewProps {
  /** Hears the first measurement after each start, and then every change. */
  onChange(isVisible: boolean): void;
  disabled?: boolean;
  /** Milliseconds between two measurements. */
  delay?: number;
  ref?: Ref<ViewInstance>;
}

/** A view that tells whether it is in sight. It measures by the clock, as a block doesn't hear its page scroll. */
export function VisibilitySensor({
  onChange,
  disabled = false,
  delay = 100,
  ref,
  ...props
}: VisibilitySensorProps) {
  const view = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => view.current as ViewInstance, []);
  const report = useEffectEvent(onChange);

  useEffect(() => {
    if (disabled) return;
    let isRunning = true;
    let last: boolean | undefined;
    const timer = setInterval(() => {
      view.current?.measureInWindow((x, y, width, height) => {
        const isVisible = isInSight(x, y, width, height);
        if (isRunning && isVisible !== last) report(isVisible);
        last = isVisible;
      });
    }, delay);
    return () => {
      isRunning = false;
      clearInterval(timer);
    };
  }, [disabled, delay]);

  return <View {...props} ref={view} collapsable={false} />;
}
