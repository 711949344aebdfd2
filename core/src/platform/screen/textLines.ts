import type { TextProps } from 'react-native';

/** For a text that is told how many lines it takes: `<Text {...onTextLines(setCount)}>`. */
export const onTextLines = (listener: (count: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => listener(nativeEvent.lines.length),
});
