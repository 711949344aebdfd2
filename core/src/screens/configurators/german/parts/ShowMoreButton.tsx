import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DownArrowSvg, UpArrowSvg } from '@/components/icons/arrows';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { COLORS } from '@/theme/palette';

interface ShowMoreButtonProps {
  isOpen?: boolean;
  moreText?: string;
  lessText?: string;
  onShowMoreStatusChange?(isOpen: boolean): void;
  accessibilityID?: string;
}

/** Switches a list between the recommended offers and all. */
export function ShowMoreButton({ isOpen = false, accessibilityID = '', ...button }: ShowMoreButtonProps) {
  const Chevron = isOpen ? UpArrowSvg : DownArrowSvg;
  const testID = isOpen ? TEST_IDS.SHOWMORE_LABEL_SHOWLESS : TEST_IDS.SHOWMORE_LABEL_SHOWMORE;
  return (
    <Touchable
      aria-expanded={isOpen}
      onPress={() => button.onShowMoreStatusChange?.(!isOpen)}
      style={styles.row}
    >
      <Body tone="link" testID={accessibilityID + testID} style={styles.words}>
        {isOpen ? button.lessText : button.moreText}
      </Body>
      <Chevron viewBox="0 0 22 13" width={20} height={8} color={COLORS.tuvoraBlack} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, paddingVertical: 6 },
  words: { textDecorationLine: 'underline' },
});
