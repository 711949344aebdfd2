import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { FocusHoldProps } from './FocusHold';

const withoutRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;

export function FocusHold({ name, children, onEscape }: FocusHoldProps) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const pressEscape = useEffectEvent(() => onEscape?.());
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const before = document.activeElement as HTMLElement | null;
    const takeFocus = () => element.focus({ preventScroll: true });
    const bringBack = ({ target }: FocusEvent) => {
      if (!element.contains(target as Node)) takeFocus();
    };
    const press = ({ key }: KeyboardEvent) => {
      if (key === 'Escape') pressEscape();
    };
    takeFocus();
    document.addEventListener('focusin', bringBack);
    document.addEventListener('keydown', press);
    return () => {
      document.removeEventListener('focusin', bringBack);
      document.removeEventListener('keydown', press);
      before?.focus({ preventScroll: true });
    };
  }, []);
  return (
    <View ref={box} role="dialog" aria-modal aria-label={name ?? undefined} tabIndex={-1} style={withoutRing}>
      {children}
    </View>
  );
}
