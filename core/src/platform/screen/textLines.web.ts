import type { LayoutChangeEvent } from 'react-native';
import type * as phone from './textLines';

/** A browser reports no lines. What a limit of lines hides counts too. */
function countLines(text: HTMLElement): number {
  const { lineHeight, fontSize } = getComputedStyle(text);
  return Math.round(text.scrollHeight / (Number.parseFloat(lineHeight) || Number.parseFloat(fontSize) * 1.2));
}

export const onTextLines: typeof phone.onTextLines = (listener) => ({
  onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
    listener(countLines((nativeEvent as unknown as { target: HTMLElement }).target)),
});
