import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardLink } from '@/components/cards/CardLink';
import { CardText } from '@/components/cards/CardText';
import { textLooks } from '@/components/cards/cardStyles';
import { DownIconSvg, UpArrowSvg } from '@/components/icons/arrows';
import { reportsLines } from './textLines';
import { useTextLayout } from './useTextLayout';

interface LongTextProps {
  children?: string;
  /** Lines that show until the text is opened. */
  maxLines?: number;
  /* Without both labels nothing opens the text. */
  moreLabel?: string;
  lessLabel?: string;
  /** Shows no label for a text that fits, even if it was longer before. */
  staysClosed?: boolean;
  isExpanded: boolean;
  onToggle(): void;
  /** At the end of the text's row. */
  beside?: ReactNode;
  testID: string;
}

/** A text cut to a few lines, which opens and closes. */
export function LongText({
  children,
  maxLines,
  moreLabel,
  lessLabel,
  staysClosed,
  isExpanded,
  onToggle,
  beside,
  testID,
}: LongTextProps) {
  const { showReadMore, hideReadMore, isMoreTextMeasured, handleTextLayout } = useTextLayout(maxLines);
  const canOpen = Boolean(moreLabel && lessLabel);
  const shownLines = canOpen ? (maxLines ?? 2) : maxLines;

  return (
    <>
      <View style={styles.row}>
        <CardText
          look="text"
          testID={testID}
          numberOfLines={isMoreTextMeasured && !isExpanded ? shownLines : undefined}
          {...reportsLines(handleTextLayout, textLooks.text.classic.lineHeight)}
          style={styles.text}
        >
          {children}
        </CardText>
        {beside}
      </View>
      {canOpen && showReadMore && !(staysClosed && hideReadMore) && (
        <CardLink
          label={isExpanded ? lessLabel : moreLabel}
          isExpanded={isExpanded}
          onPress={onToggle}
          style={styles.toggle}
          icon={(color) =>
            isExpanded ? (
              <UpArrowSvg width={12} height={12} color={color} stokeWidth={3} />
            ) : (
              <DownIconSvg width={12} height={12} color={color} />
            )
          }
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  text: { width: '70%' },
  toggle: { alignSelf: 'flex-start' },
});
