/*
 * Draws the head of a section from top to bottom: a band, the title line, a subtitle, a
 * description and a link, each left out when its text is empty. The whole props object is spread
 * into the inner components, so they read the same values as the parent. The link has one of two
 * places: in the title line when `isDERetention` or `showLinkTextInRow` is set, otherwise at the
 * bottom. Those two conditions are opposites and must change together, or the link would appear
 * twice or not at all.
 */
import { defaultSystemFonts } from '@native-html/render';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager, roboto } from '@/common/screen/fonts';
import { testIDForContainer } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { InfoFillIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface ProductInfoHeaderProps {
  /** In a band of its own above the title. */
  headerText?: string;
  /**
   * The info icon and an in-row link are drawn inside the title line, so without a title they are
   * not drawn either.
   */
  title?: string;
  subtitle?: string;
  description?: string;
  /** The description is content whose links lead on. */
  isProductsPage?: boolean;
  /**
   * Handed to the HTML description only; the plain description makes no use of it.
   */
  navigation?: Navigation;
  /**
   * Shown only together with `onLinkPress`; either one alone draws no link.
   */
  linkText?: string;
  /** Also what the info icon does. */
  onLinkPress?(): void;
  iconInfo?: boolean;
  /**
   * Ends the icon's test ID; the title takes its place when this is empty.
   */
  infoIconID?: string;
  /** The link stands beside the title, which is smaller. */
  showLinkTextInRow?: boolean;
  /**
   * Moves the link up into the title row and pushes title and link to opposite ends.
   */
  isDERetention?: boolean;
  /**
   * Comes after the `isDERetention` style in the row's style array, so centring wins when both are
   * set.
   */
  isTitleCentred?: boolean;
  /**
   * Gives the title the brand colour, even over `textStrong`, but has no effect with
   * `showLinkTextInRow`.
   */
  lightColor?: boolean;
  textStrong?: boolean;
  capitalizeText?: boolean;

  style?: StyleProp<ViewStyle>;
  /**
   * Styles the band around `headerText`, not the row that holds the title.
   */
  titleContainer?: StyleProp<ViewStyle>;
  /**
   * Stands before the reskin result in the style array, so whatever the reskin sets overrides it,
   * whereas `titleStyle` comes last and wins.
   */
  headerTextStyle?: StyleProp<TextStyle>;
  /** Of the text in the band, not of the title. */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Applies to the large title only; with `showLinkTextInRow` the small title style is used
   * instead of it.
   */
  titleTextStyle?: StyleProp<TextStyle>;
  /**
   * Reaches the link's text as well, so a change made for the subtitle also shows there.
   */
  subtitleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * Last in the link's style array, so it can override the bottom margin and the negative left
   * margin.
   */
  linkStyle?: StyleProp<ViewStyle>;

  /**
   * Belongs to the link; the title, subtitle and band have IDs of their own below, each with a
   * default.
   */
  accessibilityID?: string;
  accessibilityIDHeader?: string;
  accessibilityIDTitle?: string;
  accessibilityIDSubTitle?: string;
}

/**
 * Built once at module level so that each render passes the same array, and spread into a new one
 * so that the library's own list stays unchanged.
 */
const systemFonts = [...defaultSystemFonts, FONTS.ChiswickBold, FONTS.RobotoRegular];

/** Heads a section of a page: title, subtitle, description, and a way to learn more. */
export function ProductInfoHeader(props: ProductInfoHeaderProps) {
  const { headerText, title, subtitle, description, isDERetention, showLinkTextInRow } = props;
  const reskin = useReskinStyle();
  // Colours the band's text only. `TitleLine` works out its colour again, because `lightColor` can
  // change it there.
  const headingColor = props.textStrong ? SemanticColors.textStrong : SemanticColors.textHighlight;
  const strong = { color: SemanticColors.textStrong };

  // The texts are tested with a ternary ending in null rather than with `&&`: an empty string
  // would otherwise become a child of the `View`, and React Native accepts strings only inside a
  // `Text`.
  return (
    <View style={props.style}>
      {headerText ? (
        <View
          style={[
            styles.band,
            reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak }),
            props.titleContainer,
          ]}
        >
          <Text
            testID={props.accessibilityIDHeader || TEST_IDS.PRODUCTINFO_LABEL_HEADER}
            style={[
              props.headerTextStyle,
              reskin(ReskinTypes.font, { text: TextStyles.h3, color: headingColor }),
              props.titleStyle,
            ]}
          >
            {headerText}
          </Text>
        </View>
      ) : null}
      {title ? <TitleLine {...props} title={title} /> : null}
      {subtitle ? (
        <Text
          testID={props.accessibilityIDSubTitle || TEST_IDS.PRODUCTINFO_LABEL_SUBTITILE}
          style={[
            styles.subtitle,
            props.subtitleStyle,
            reskin(ReskinTypes.font, { text: TextStyles.titleSection, ...strong }),
          ]}
        >
          {subtitle}
        </Text>
      ) : null}
      {description && props.isProductsPage ? (
        <HTMLTextComponent
          text={description}
          navigation={props.navigation}
          baseStyle={StyleSheet.flatten(props.descriptionStyle) as Dynamic}
          systemFonts={systemFonts}
        />
      ) : null}
      {description && !props.isProductsPage ? (
        <Text
          testID={TEST_IDS.PRODUCTINFO_LABEL_DESC}
          style={[
            styles.description,
            props.descriptionStyle,
            reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, ...strong }),
          ]}
        >
          {description}
        </Text>
      ) : null}
      {!isDERetention && !showLinkTextInRow && <Link {...props} />}
    </View>
  );
}

/**
 * Lays out the title with its optional info icon on the left and, in the two in-row modes, the
 * link on the right. `title` is required here because the parent has already checked that it is
 * not empty.
 */
function TitleLine(props: ProductInfoHeaderProps & { title: string }) {
  const { title, lightColor, textStrong, isDERetention, showLinkTextInRow } = props;
  const reskin = useReskinStyle();
  const color = textStrong ? SemanticColors.textStrong : SemanticColors.textHighlight;
  const ownColor = lightColor ? SemanticColors.textBrand : color;
  // The in-row layout skips `ownColor`. With `lightColor` and `textStrong` both set, a normal
  // title gets `textBrand`, while one with `showLinkTextInRow` gets `textStrong`.
  const look = reskin(ReskinTypes.font, { text: TextStyles.h3, color: showLinkTextInRow ? color : ownColor });
  const heading = (
    <>
      <Text
        {...testIDForContainer(props.accessibilityIDTitle || TEST_IDS.PRODUCTINFO_LABEL_TITLE)}
        role="heading"
        style={[
          styles.shrinking,
          showLinkTextInRow ? styles.smallTitle : [styles.title, props.titleTextStyle],
          look,
        ]}
      >
        {title}
      </Text>
      {props.iconInfo && <InfoButton {...props} />}
    </>
  );

  // Later entries in the style array win, so the order decides between the modes. The title's box
  // may shrink in the normal layout, letting a long title wrap, and takes all the free width when
  // the link stands in the row.
  return (
    <View
      style={[
        styles.row,
        isDERetention && styles.apart,
        props.isTitleCentred && { justifyContent: 'center' },
        showLinkTextInRow && { alignItems: 'center', width: '100%' },
      ]}
    >
      <View style={showLinkTextInRow ? styles.freeWidth : styles.heading}>{heading}</View>
      {(isDERetention || showLinkTextInRow) && (
        <View
          style={[
            { marginTop: isDERetention ? 10 : 5 },
            showLinkTextInRow && { marginTop: 10, alignItems: 'flex-end' },
          ]}
        >
          <Link {...props} isInRow />
        </View>
      )}
    </View>
  );
}

const infoIcon = { width: 17, height: 17 };

function InfoButton({ infoIconID, title = '', onLinkPress }: ProductInfoHeaderProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const fill = reskin(ReskinTypes.color, {
    color: SemanticColors.iconHighlight,
    old: Theme.primaryColors.tuvoraBlue,
  });
  // The press is wrapped so that the callback receives no event and a missing callback does
  // nothing. As the button holds just a drawing, its translated label is what a screen reader has
  // to read out.
  return (
    <Touchable
      {...testIDForContainer(TEST_IDS.PRODUCTINFO_ICON + (infoIconID || title))}
      accessible
      aria-label={t('moreInformation')}
      onPress={() => onLinkPress?.()}
      style={styles.info}
    >
      <InfoFillIconSVG {...infoIcon} fill={fill} />
    </Touchable>
  );
}

/**
 * Serves both places of the link. `isInRow` adds a suffix to the test ID, drops the negative left
 * margin and adds the reskin font to the text.
 */
function Link({
  linkText,
  onLinkPress,
  capitalizeText,
  linkStyle,
  subtitleStyle,
  accessibilityID = '',
  isInRow = false,
}: ProductInfoHeaderProps & { isInRow?: boolean }) {
  const reskin = useReskinStyle();
  // Covers an undefined and an empty `linkText` alike, so callers can render the component without
  // checking first.
  if (!linkText || !onLinkPress) return null;
  const look = reskin(ReskinTypes.font, { text: TextStyles.largeBody, color: SemanticColors.textHighlight });
  return (
    <TextIconButton
      textColor={COLORS.tuvoraFuschia}
      capitalizeText={capitalizeText}
      onPress={onLinkPress}
      clickEvent={ScreenMap.OrderDetailScreen}
      accessibilityID={isInRow ? accessibilityID + TEST_IDS.TEXT_LINKTEXT : accessibilityID}
      style={[styles.link, !isInRow && styles.linkBelow, linkStyle]}
      textStyle={isInRow ? [subtitleStyle, look] : subtitleStyle}
    >
      {linkText}
    </TextIconButton>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: COLORS.tuvoraLightBlue },
  row: { flexDirection: 'row', justifyContent: 'flex-start' },
  apart: { justifyContent: 'space-between', alignItems: 'center', padding: 6 },
  heading: { flexDirection: 'row', flexShrink: 1 },
  freeWidth: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  shrinking: { flexShrink: 1 },
  title: {
    fontSize: 32,
    marginBottom: 7,
    color: COLORS.tuvoraChambray,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
  },
  smallTitle: { fontSize: 21 },
  info: { marginLeft: 5, marginTop: 5 },
  subtitle: { fontSize: 16, marginBottom: 20, color: COLORS.tuvoraNavy, ...roboto('700') },
  description: { fontSize: 16, marginBottom: 9, color: COLORS.tuvoraNavy, ...roboto('400') },
  link: { marginBottom: 15 },
  /** In line with the texts above it. */
  linkBelow: { marginLeft: -10 },
});
