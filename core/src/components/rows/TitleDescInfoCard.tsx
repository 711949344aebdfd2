/*
 * Draws a card with a title, an optional list, a description and an optional strip of flags. The
 * title and the plain description fall back to built-in English texts when they are empty. The
 * description goes either through the HTML renderer or into a plain `Text`, never both, while the
 * list and the flags are independent of that choice.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import type { Dynamic } from '@/common/types/dynamic';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { TextBlocks } from '@/components/html/TextBlocks';
import { Flag } from '@/components/icons/flags';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface TitleDescInfoCardProps {
  titleText?: string;
  /** At the right end of the title. */
  rightIconWithTitle?: ReactNode;
  /**
   * Null or undefined leaves the list out; an empty array still renders `TextBlocks`.
   */
  listData?: { title?: string | null }[] | null;
  /**
   * An empty value brings up the default text in the plain branch only; the HTML branch passes the
   * value on as it is.
   */
  descriptionText?: string;
  isHtmlTextDescription?: boolean;
  /** Adds the flags of the countries where a plan holds. */
  flaglist?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes before the reskin result in the style array, so the reskin wins where both set the same
   * property.
   */
  titleTextStyle?: StyleProp<TextStyle>;
  /**
   * Used as a style array entry for plain text, but flattened into one object for the HTML
   * renderer's base style.
   */
  descriptionTextStyle?: StyleProp<TextStyle>;
}

const defaultDescription =
  'You are now setting up your preferred payment method and enabling a continuous payment authority for Tuvora. ' +
  'This is a highly convenient payment set-up that means you no longer need to enter payment method info for ' +
  'each and every different Tuvora purchase or payment you make. One payment method for all purchases and ' +
  'recurring payments, set-up one time only, simple!';

/**
 * `as const` keeps the codes as literal types, so that `Flag` receives exact codes rather than any
 * string.
 */
const firstFlags = ['US', 'AU', 'CA', 'CZ', 'HU', 'IS', 'LU', 'NO', 'RO', 'SP'] as const;
/**
 * The first run has 10 codes, the second 11: the same ones with 'FR' put in after 'CZ', since
 * `slice(4)` continues from 'HU'. That makes 21 flags with repeated codes, so the list is keyed by
 * position; keys made from the codes would clash.
 */
const expandedFlagList = [...firstFlags, 'US', 'AU', 'CA', 'CZ', 'FR', ...firstFlags.slice(4)] as const;

/** A card that explains something. Without texts of its own it tells how paying works. */
export function TitleDescInfoCard({
  titleText,
  rightIconWithTitle,
  listData,
  descriptionText,
  isHtmlTextDescription,
  flaglist,
  style,
  titleTextStyle,
  descriptionTextStyle,
}: TitleDescInfoCardProps) {
  const reskin = useReskinStyle();
  // The flag strip scrolls sideways with its indicator hidden, and `tabIndex` lets the keyboard
  // focus reach it.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.titleRow}>
        <Text
          testID={TEST_IDS.TITLEDESCINFO_LABEL_TITLE}
          role="heading"
          style={[
            styles.title,
            titleTextStyle,
            reskin(ReskinTypes.font, { text: TextStyles.h3, color: SemanticColors.textHighlight }),
          ]}
        >
          {titleText || 'How it works'}
        </Text>
        {rightIconWithTitle}
      </View>
      {listData && (
        <TextBlocks
          list={listData}
          sectionStyle={styles.listSection}
          listStyle={{ marginTop: 2 }}
          listTitleTextStyle={{ color: COLORS.tuvoraBlack }}
        />
      )}
      {isHtmlTextDescription ? (
        <AppHtmlRenderer
          source={{ html: descriptionText }}
          baseStyle={StyleSheet.flatten(descriptionTextStyle) as Dynamic}
        />
      ) : (
        <Text
          testID={TEST_IDS.TITLEDESCINFO_LABEL_DESC}
          style={[
            styles.description,
            descriptionTextStyle,
            reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase }),
          ]}
        >
          {descriptionText || defaultDescription}
        </Text>
      )}
      {flaglist && (
        <ScrollView
          horizontal
          tabIndex={0}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.flags}
        >
          {expandedFlagList.map((code, place) => (
            <Flag key={place} code={code} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the content to the card's rounded corners. The title may shrink, so a
 * long one wraps and leaves room for the icon at its right.
 */
const styles = StyleSheet.create({
  card: { padding: 15, borderRadius: 8, overflow: 'hidden', backgroundColor: COLORS.tuvoraWhite },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between' },
  title: {
    flexShrink: 1,
    fontSize: 16,
    marginBottom: 5,
    color: COLORS.tuvoraChambray,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
  },
  listSection: { marginTop: 0, marginHorizontal: 5 },
  description: {
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.tuvoraBlack,
    fontFamily: FontsManager('500', FontFamily.Roboto),
  },
  flags: { gap: 8, marginHorizontal: 1, paddingTop: 10 },
});
