import { StyleSheet } from 'react-native';
import { TextIconButton, type TextIconButtonProps } from '@/components/buttons/TextIconButton';
import { tones } from '@/components/text/tones';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** A way out of a step, or back into one, that is less than a button. */
export function TextLink({ style, ...props }: TextIconButtonProps) {
  const color = useReskinStyle()(ReskinTypes.color, { color: tones.link.refreshed, old: tones.link.classic });
  return (
    <TextIconButton size={14} {...props} style={[styles.link, style]} textStyle={[styles.words, { color }]} />
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, paddingHorizontal: 0 },
  words: { flexShrink: 1, textDecorationLine: 'underline' },
});
