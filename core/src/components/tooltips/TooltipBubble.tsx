import { type ComponentRef, type ReactNode, type RefObject, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { placeTooltip } from '@/components/kit/tooltipPlacement';
import { ScreenLayer } from '@/components/modal/ScreenLayer';
import { notePressBeside } from '@/platform/screen/SecondPress';
import { Theme } from '@/theme/palette';

interface TooltipBubbleProps {
  /** What it stands above; below it where there is no room. */
  anchor: RefObject<ComponentRef<typeof View> | null>;
  children: ReactNode;
  /** A press beside the bubble, or the back button. */
  onClose(): void;
  backdropColor: ColorValue;
  maxWidth?: number;
  /** Draws the backdrop alone. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

const arrowSize = 14;

/** A speech bubble over the screen, for as long as it is drawn. */
export function TooltipBubble({
  anchor,
  children,
  onClose,
  backdropColor,
  maxWidth,
  isHidden = false,
  style,
}: TooltipBubbleProps) {
  const { t } = useTranslation();
  const { width: windowWidth } = useWindowDimensions();
  const [place, setPlace] = useState<{ x: number; y: number; width: number; height: number }>();
  const [size, setSize] = useState({ width: 0, height: 0 });

  // What moves on the screen has to stand still first.
  useEffect(() => {
    const frame = requestAnimationFrame(() =>
      anchor.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height })),
    );
    return () => cancelAnimationFrame(frame);
  }, []);

  const isPlaced = place !== undefined && size.height > 0 && !isHidden;
  const { left, top, arrowLeft, isTop } = placeTooltip(place ?? { x: 0, y: 0, width: 0, height: 0 }, size, {
    windowWidth,
    arrowSize,
    above: true,
  });
  const { backgroundColor } = StyleSheet.flatten([styles.bubble, style]) as ViewStyle;

  return (
    <ScreenLayer name={t('popUp')} animationType="fade" onClose={onClose} onBack={onClose}>
      <Touchable
        aria-label={t('close')}
        onPress={() => {
          notePressBeside();
          onClose();
        }}
        pressedStyle={null}
        style={[StyleSheet.absoluteFill, styles.outside, { backgroundColor: backdropColor }]}
      />
      <View style={[styles.line, { top }]}>
        <View
          aria-hidden={isHidden}
          style={{
            maxWidth: maxWidth ?? windowWidth - 16,
            opacity: isPlaced ? 1 : 0,
            transform: [{ translateX: left }],
          }}
          onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
        >
          <View
            style={[
              styles.arrow,
              { left: arrowLeft, backgroundColor },
              isTop ? { bottom: -arrowSize / 2 + 1 } : { top: -arrowSize / 2 + 1 },
            ]}
          />
          <View style={[styles.bubble, style]}>{children}</View>
        </View>
      </View>
    </ScreenLayer>
  );
}

const shadow = { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)' };

const styles = StyleSheet.create({
  // A browser gives it the focus first. No ring around the whole screen.
  outside: { outlineStyle: 'solid', outlineWidth: 0 },
  line: { position: 'absolute', left: 0, right: 0, alignItems: 'flex-start', pointerEvents: 'box-none' },
  bubble: { padding: 8, borderRadius: 8, backgroundColor: Theme.monochromeColors.white, ...shadow },
  arrow: {
    position: 'absolute',
    width: arrowSize,
    height: arrowSize,
    transform: [{ rotate: '45deg' }],
    ...shadow,
  },
});
