import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ListItemComponent, type ListItemComponentProps } from './ListItemComponent';

interface ListRecord {
  title?: string | null;
  description?: string | null;
}

export interface TextBlocksProps
  extends Pick<ListItemComponentProps, 'color' | 'isListPlanItemRichText' | 'onPressHtmlLink' | 'iconStyle'> {
  /** Small, over the title. */
  header?: string | null;
  title?: string | null;
  description?: string | null;
  list?: readonly (string | ListRecord | null | undefined)[] | null;
  buttonText?: string;
  /** Shows the button. */
  onPress?: () => void;
  /** "Homepage" gives the list white ticks. */
  screenName?: string;
  /* How the refreshed look shows the title. */
  primaryTitle?: boolean;
  smallBody?: boolean;
  testID?: string;
  noList?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  sectionStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  listStyle?: StyleProp<ViewStyle>;
  listItemRowStyle?: StyleProp<ViewStyle>;
  listTitleTextStyle?: StyleProp<TextStyle>;
  listDescriptionTextStyle?: StyleProp<TextStyle>;
}

/** The lines that say something. Content ends some lists with a lone sign. */
const linesOf = (list: NonNullable<TextBlocksProps['list']>): ListRecord[] =>
  list.flatMap((entry) => {
    if (!entry) return [];
    if (typeof entry === 'string') return entry.length > 1 ? [{ title: entry }] : [];
    return entry.title || entry.description ? [entry] : [];
  });

/** What a plan or a page is about: a title, a text, a list with ticks, and perhaps a button. */
export function TextBlocks({
  header,
  title,
  description,
  list,
  color,
  buttonText,
  onPress,
  screenName,
  primaryTitle,
  smallBody,
  isListPlanItemRichText,
  onPressHtmlLink,
  testID = '',
  noList,
  containerStyle,
  sectionStyle,
  headerTextStyle,
  titleTextStyle,
  descriptionStyle,
  listStyle,
  listItemRowStyle,
  listTitleTextStyle,
  listDescriptionTextStyle,
  iconStyle,
}: TextBlocksProps) {
  const reskin = useReskinStyle();
  const ink = { color: color ?? COLORS.tuvoraWhite };
  const titleLook = {
    text: smallBody ? TextStyles.smallBody : TextStyles.h3,
    color: primaryTitle ? SemanticColors.textBrand : SemanticColors.textStrong,
  };

  return (
    <View style={containerStyle}>
      <View style={[styles.section, sectionStyle]}>
        {header ? (
          <Text
            {...testIDForText(TEST_IDS.TEXTBLOCK_LABEL_HEADING + testID)}
            style={[
              styles.header,
              ink,
              headerTextStyle,
              reskin('font', { text: TextStyles.h3, color: SemanticColors.textStrong }),
            ]}
          >
            {header}
          </Text>
        ) : null}
        {title ? (
          <Text
            role="heading"
            {...testIDForText(TEST_IDS.TEXTBLOCK_LABEL_TITLE + testID)}
            style={[
              description ? styles.titleOverText : styles.title,
              ink,
              titleTextStyle,
              reskin('font', titleLook),
            ]}
          >
            {title}
          </Text>
        ) : null}
        {description ? (
          <Text
            {...testIDForText(TEST_IDS.TEXTBLOCK_LABEL_SUBTITLE + testID)}
            style={[
              title ? styles.description : styles.loneDescription,
              ink,
              !list && styles.withoutList,
              noList,
              descriptionStyle,
              reskin('font', { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody }),
            ]}
          >
            {description}
          </Text>
        ) : null}
        {list && (
          <View style={[styles.list, listStyle]}>
            {linesOf(list).map((line, index) => (
              <ListItemComponent
                key={index}
                {...line}
                color={color}
                iconChange={screenName}
                isListPlanItemRichText={isListPlanItemRichText}
                onPressHtmlLink={onPressHtmlLink}
                testID={testID}
                style={listItemRowStyle}
                iconStyle={iconStyle}
                titleTextStyle={listTitleTextStyle}
                descriptionTextStyle={listDescriptionTextStyle}
              />
            ))}
          </View>
        )}
      </View>
      {onPress && (
        <Button style={styles.button} capitalize onPress={onPress}>
          {buttonText}
        </Button>
      )}
    </View>
  );
}

const bold = FontsManager('700', FontFamily.Roboto);
const title = { fontFamily: FontsManager('700', FontFamily.Chiswick) };

const styles = StyleSheet.create({
  section: { marginHorizontal: 21, marginTop: 33 },
  header: { fontFamily: bold, fontSize: 14, marginBottom: 9 },
  title: { ...title, fontSize: 32 },
  titleOverText: { ...title, fontSize: 38 },
  description: { fontSize: 16, marginTop: 15 },
  loneDescription: { fontFamily: bold, fontSize: 22, marginTop: 15 },
  withoutList: { marginBottom: 27 },
  list: { marginTop: 27 },
  button: { marginHorizontal: 32, marginTop: 28, marginBottom: 30 },
});
