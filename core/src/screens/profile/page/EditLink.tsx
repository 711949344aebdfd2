import { StyleSheet } from 'react-native';
import { TextIconButton, type TextIconButtonProps } from '@/components/buttons/TextIconButton';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { EditIconNewSvg } from '@/components/icons/controls';
import { tones } from '@/components/text/tones';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** Below a section's rows: begins to change them, or with `goesOn` goes on with a change that has begun. */
export function EditLink({ goesOn, ...props }: TextIconButtonProps & { goesOn?: boolean }) {
  const color = useReskinStyle()(ReskinTypes.color, { color: tones.link.refreshed, old: tones.link.classic });
  return (
    <TextIconButton
      {...props}
      capitalizeText
      size={14}
      renderLeftIcon={goesOn ? undefined : <EditIconNewSvg width={18} height={18} stroke={color} />}
      renderRightIcon={goesOn ? <RightArrowBoldSvg width={14} height={14} stroke={color} /> : undefined}
      textStyle={[styles.words, { color }]}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', minHeight: 44, marginVertical: -8, paddingHorizontal: 0 },
  words: { flexShrink: 1, marginRight: 6 },
});
