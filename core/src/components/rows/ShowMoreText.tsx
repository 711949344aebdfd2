/*
 * Shows a text cut to a number of lines, with a toggle only when something is missing. The text is
 * laid out twice while closed: once limited and visible, once whole and invisible. Each layout
 * reports its height to state, and the toggle appears when the whole height is the greater.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { Touchable } from '@/components/buttons/Touchable';
import { TEST_IDS } from '@/components/testIds';
import { TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface ShowMoreTextProps {
  children?: string | null;
  /** Shown while the text is closed. */
  numberOfLines?: number;
  /** Label of what opens the text. */
  ShowMore?: string;
  /**
   * Gets the state that the press leads to, not the one it leaves.
   */
  onShowMoreStatusChange?(isOpen: boolean): void;
  textAlign?: TextStyle['textAlign'];
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textTestID?: string;
  toggleTestID?: string;
}

/**
 * Rounds so that fractions of a pixel do not count as a missing line: 59.8 and 60.3 both become
 * 60.
 */
const heightOf = ({ nativeEvent }: LayoutChangeEvent) => Math.round(nativeEvent.layout.height);

/** A long text cut to a few lines, which opens and closes. A text that fits has nothing to open. */
export function ShowMoreText({
  children,
  numberOfLines = 3,
  ShowMore,
  onShowMoreStatusChange,
  textAlign = 'left',
  style,
  textStyle,
  textTestID = TEST_IDS.SHOWMORE_LABEL_CHILDREN,
  toggleTestID,
}: ShowMoreTextProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const [isOpen, setOpen] = useState(false);
  // Both heights start at 0, so no toggle is shown until the layouts have been measured.
  const [shownHeight, setShownHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  // Shared by the visible and the measuring text; if their fonts differed, their heights could not
  // be compared.
  const look = [
    styles.text,
    { textAlign },
    textStyle,
    reskin(ReskinTypes.font, { text: TextStyles.smallBody }),
  ];
  // Three lines of 20 against a whole text of 100 gives 100 > 60, so it is cut. Once open, the
  // visible text is 100 high too and this turns false, which is why the toggle is also kept by
  // `isOpen`.
  const isCut = wholeHeight > shownHeight;

  const press = () => {
    onShowMoreStatusChange?.(!isOpen);
    setOpen(!isOpen);
  };

  return (
    <View style={[styles.block, style]}>
      <View>
        <Text
          testID={textTestID}
          numberOfLines={isOpen ? undefined : numberOfLines}
          onLayout={(event) => setShownHeight(heightOf(event))}
          style={look}
        >
          {children ?? ''}
        </Text>
        {!isOpen && (
          // The whole text, unseen, tells whether lines are missing.
          <Text
            aria-hidden
            importantForAccessibility="no-hide-descendants"
            onLayout={(event) => setWholeHeight(heightOf(event))}
            style={[look, styles.measure]}
          >
            {children ?? ''}
          </Text>
        )}
      </View>
      {(isOpen || isCut) && (
        <Touchable testID={toggleTestID} aria-expanded={isOpen} onPress={press} style={styles.toggle}>
          <Text
            testID={isOpen ? TEST_IDS.SHOWMORE_LABEL_SHOWLESS : TEST_IDS.SHOWMORE_LABEL_SHOWMORE}
            style={[styles.toggleText, reskin(ReskinTypes.font, { text: TextStyles.largeBody })]}
          >
            {isOpen ? t('showLessText') : ShowMore || t('showMoreText')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const small = { fontSize: 12, fontFamily: FontsManager('400', FontFamily.Roboto) };

/**
 * `measure` is absolute, so it adds no height to the block, and is pinned left and right so that
 * it wraps at the same width as the visible text. It is hidden by opacity because it must still be
 * laid out.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 3 },
  text: { ...small, fontStyle: 'normal', color: COLORS.tuvoraBlack },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  toggle: { alignSelf: 'flex-start', paddingVertical: 6 },
  toggleText: { ...small, color: COLORS.tuvoraFuschia },
});
