import { type ColorValue, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { removeHtmlTags } from '@/common/html/clean';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { iconMapping } from '@/components/icons/iconMapping';
import { BlueCheckMarkSvg, BlueCheckPink } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { AppHtmlRenderer } from './AppHtmlRenderer';
import { styles } from './listItemStyles';
import { routeHtmlLink } from './routeHtmlLink';

export interface ListItemComponentProps {
  /** May hold HTML, which shows as plain text unless `isListPlanItemRichText`. */
  title?: string | null;
  description?: string | null;
  /** White without one: give a colour on light grounds. */
  color?: ColorValue;
  boldTitle?: boolean;
  /** "Homepage" has a tick in white. */
  iconChange?: string;
  isListPlanItemRichText?: boolean;
  /** Shows the countries of an offer, for links that ask for them. */
  onPressHtmlLink?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
}

function Tick({ iconChange }: Pick<ListItemComponentProps, 'iconChange'>) {
  const reskin = useReskinStyle();
  if (iconChange === 'Homepage') return iconMapping.IconCircleCheckWhite;
  if (reskin(ReskinTypes.isGBReskinEnabled)) {
    return <BlueCheckMarkSvg width={18} height={18} color={reskin('color', styles.reskinLinkColor)} />;
  }
  const color = reskin('color', styles.reskinLinkHighlightColor);
  return <BlueCheckPink width={18} height={18} circleColor={color} checkColor={color} />;
}

function RichTitle({ title, onPressHtmlLink }: Pick<ListItemComponentProps, 'title' | 'onPressHtmlLink'>) {
  const reskin = useReskinStyle();
  const underline = reskin(ReskinTypes.isEnabled) && {
    ...styles.underline,
    textDecorationColor: reskin('color', styles.reskinLinkColor),
  };
  return (
    <AppHtmlRenderer
      source={{ html: title }}
      contentWidth={200}
      isReskinDisabled
      isFlush
      baseStyle={{ ...styles.benefitLabel, ...reskin('font', styles.reskinList) }}
      tagsStyles={{
        a: { ...styles.aStyle, ...reskin('font', styles.reskinLink), ...underline },
        p: { ...styles.pStyle, ...reskin('font', styles.reskinParagraph) },
      }}
      renderersProps={{
        a: {
          onPress: (event, link, attributes) =>
            routeHtmlLink(event, link, attributes, { onPressHtmlLink, pagesOpen: 'onWebsite' }),
        },
      }}
    />
  );
}

/** One line of a list, with a tick before it. */
export function ListItemComponent({
  title,
  description,
  color,
  boldTitle,
  iconChange,
  isListPlanItemRichText,
  onPressHtmlLink,
  testID = '',
  style,
  iconStyle,
  titleTextStyle,
  descriptionTextStyle,
}: ListItemComponentProps) {
  const font = useReskinStyle()('font', iconChange === 'Homepage' ? styles.reskinOnDark : styles.reskinList);
  return (
    <View {...testIDForContainer(TEST_IDS.CONTAINER + testID)} style={[styles.container, style]}>
      <View testID={TEST_IDS.PDP_DESC_CHECK} style={[iconStyle, styles.iconStyle]}>
        <Tick iconChange={iconChange} />
      </View>
      <View style={styles.descContainer}>
        {isListPlanItemRichText ? (
          <RichTitle title={title} onPressHtmlLink={onPressHtmlLink} />
        ) : (
          <Text
            {...testIDForText(TEST_IDS.LISTITEM_LABEL_TITLE + testID)}
            style={[
              color ? { color } : styles.titleStyle,
              boldTitle && styles.boldTitle,
              titleTextStyle,
              font,
            ]}
          >
            {removeHtmlTags(title).trim()}
          </Text>
        )}
        {description ? (
          <Text
            {...testIDForText(TEST_IDS.LISTITEM_LABEL_DESC + testID)}
            style={[{ color: color ?? COLORS.greyText }, descriptionTextStyle, font]}
          >
            {description}
          </Text>
        ) : null}
      </View>
    </View>
  );
}
