import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface SectionHeadingProps {
  text?: string;
  testId: string;
  /** Beside the text. */
  children?: ReactNode;
}

export function SectionHeading({ text, testId, children }: SectionHeadingProps) {
  const reskin = useReskinStyle();
  return (
    <View style={styles.row}>
      {text?.trim() ? (
        <Text
          {...testIDForText(testId)}
          role="heading"
          style={[
            styles.text,
            reskin(ReskinTypes.font, { text: TextStyles.titleSection, color: SemanticColors.textHighlight }),
          ]}
        >
          {text}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 24,
    marginBottom: 12,
    marginHorizontal: 20,
  },
  text: {
    flexShrink: 1,
    fontFamily: FONTS.TuvoraSans,
    fontSize: 20,
    lineHeight: 26,
    color: Theme.primaryColors.tuvoraBlue,
  },
});
