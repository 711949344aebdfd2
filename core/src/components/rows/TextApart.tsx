/*
 * Lays out a row with a label on the left and a value on the right. `TextApart` builds the row and
 * the value, and spreads its whole props object into `TextApartMarks` for the boxes and radio
 * buttons, `TextColumn` for the words, and `ActivationRow` for the optional second row. Each part
 * asks for the reskin itself with the same `isReskinDisabled`, so one prop switches them together.
 * The promo text matters most to the layout: with it, `TextColumn` takes another branch for the
 * title line and for the description.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { HtmlText } from '@/components/html/HtmlText';
import { TEST_IDS } from '@/components/testIds';
import { type SemanticColor, SemanticColors, type TextStyleName, TextStyles } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Box } from './Box';
import { hasMarks, TextApartMarks, type TextApartMarksProps } from './TextApartMarks';
import { styles } from './textApartStyles';

interface TextLook {
  text?: TextStyleName;
  color?: SemanticColor;
}

export interface TextApartProps extends TextApartMarksProps {
  /**
   * Also read out as the label of a pressable right icon, which has no words of its own.
   */
  leftText?: string | null;
  /** Ready to show; the old price when there is a `rightTextDiscount`. */
  rightText?: ReactNode;
  /**
   * Takes precedence over `rightIcon`, which is not drawn when this is set.
   */
  rightTextDiscount?: string | null;
  /**
   * Replaces `rightText` when there is no discount.
   */
  rightIcon?: ReactNode;
  /**
   * Gives the right text the button role; without it the text is neither a button nor pressable.
   */
  onPressRight?(): void;
  /** In a coloured pill beside the left text. */
  promoText?: string | null;
  /**
   * Joined to the left text in a single `Text` when there is a promo pill, otherwise a text of its
   * own after it.
   */
  promotionalDataTitle?: string | null;
  titleBadge?: ReactNode;
  centerText?: string | null;
  description?: string | null;
  /**
   * Has an effect only without `promoText`; beside a pill the description is shown as plain text.
   */
  isDescriptionHtml?: boolean;
  /** Adds a second row for a fee that is paid once. */
  oneTimeActivationText?: string | null;
  /**
   * Shown only when `oneTimeActivationText` is set.
   */
  oneTimeActivationPrice?: ReactNode;
  /** Repeats the left text, and a pill, within that row. */
  fromOrderDetails?: boolean;
  promoActivationOrderDetailsText?: string | null;
  /** The left side holds no more than a radio button. */
  isOnlyRadioButtonVisible?: boolean;

  /**
   * Styles the first row only, not the box that also holds the activation row.
   */
  container?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  centerTextStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * Styles the old price, not the discounted one beside it.
   */
  discountStyle?: StyleProp<TextStyle>;
  /**
   * Replaces the default container style instead of adding to it. It is used for the line with the
   * promo pill and for the order details part of the activation row, not for a title line without
   * a pill.
   */
  leftTextContainerStyle?: StyleProp<ViewStyle>;
  promoViewStyle?: StyleProp<ViewStyle>;
  promoTextStyle?: StyleProp<TextStyle>;
  ontimeActivationStyle?: StyleProp<ViewStyle>;
  /** Of the left text in the refreshed look. */
  titleText?: TextLook | false | null;
  /** Of the right text in the refreshed look. */
  rightTextReskin?: TextLook | false | null;
  promoTextTestID?: string;
}

const { textStrong, textOnDark, buttonPrimaryText, bgBrand } = SemanticColors;
const { titleSection, titleSubsection, defaultBodyBase, buttonBrandCta } = TextStyles;

/**
 * Fills in what a look leaves out. False, null and undefined all become an empty object and so
 * give `titleSection` in `textStrong`; a look with only a colour keeps that colour and gets the
 * default text style.
 */
const lookOf = (look: TextLook | false | null | undefined) => {
  const { text = titleSection, color = textStrong } = look || {};
  return { text, color };
};

/** A label and a value at the two ends of a row, with what belongs to them. */
export function TextApart(props: TextApartProps) {
  const { rightText, rightTextDiscount, rightIcon, onPressRight, isReskinDisabled } = props;
  const { accessibilityID = '' } = props;
  const reskin = useReskinStyle(isReskinDisabled);
  // With a discount, the right side is one `Text` with the old price nested in it, so both flow as
  // a single line of text, and `rightTextReskin` is ignored. The label is set only when the right
  // side is pressable and has an icon; otherwise it is undefined and the visible text speaks for
  // itself.
  return (
    <Box>
      <Box style={[styles.row, props.container]}>
        <Box style={[styles.left, props.isOnlyRadioButtonVisible ? { width: 1 } : { flex: 1 }]}>
          <TextApartMarks {...props} />
          <TextColumn {...props} />
        </Box>
        <Text
          {...testIDForText(accessibilityID + TEST_IDS.TEXTAPART_LABEL_RIGHT)}
          role={onPressRight && 'button'}
          aria-label={(onPressRight && rightIcon && props.leftText) || undefined}
          onPress={onPressRight && (() => onPressRight())}
          style={[
            props.rightTextStyle,
            reskin(
              ReskinTypes.font,
              rightTextDiscount ? { text: titleSection } : lookOf(props.rightTextReskin),
            ),
          ]}
        >
          {rightTextDiscount ? (
            <>
              <Text style={[styles.oldPrice, props.discountStyle]}>{rightText}</Text> {rightTextDiscount}
            </>
          ) : (
            rightIcon || rightText
          )}
        </Text>
      </Box>
      {props.oneTimeActivationText ? <ActivationRow {...props} /> : null}
    </Box>
  );
}

function TextColumn(props: TextApartProps) {
  const { leftText, promoText, promotionalDataTitle, titleBadge, centerText, description } = props;
  const { accessibilityID = '', promoTextTestID = '' } = props;
  const reskin = useReskinStyle(props.isReskinDisabled);
  // Differs from `font` below by its fixed colour. The centre text uses this one beside a pill and
  // `font` without one, leaving the colour to `centerTextStyle`.
  const body = reskin(ReskinTypes.font, { text: defaultBodyBase, color: textStrong });
  const font = reskin(ReskinTypes.font, { text: defaultBodyBase });
  // The HTML part takes a base style rather than a style array, so the font family is passed only
  // while the reskin is enabled.
  const htmlFont = reskin(ReskinTypes.isEnabled) ? { fontFamily: FONTS.VidododEzezRegular } : undefined;
  // False when no mark is drawn, which a style array ignores, so the title then starts at the left
  // edge.
  const besideMarks = hasMarks(props) && styles.indent;
  const descriptionId = testIDForText(accessibilityID + TEST_IDS.TEXTAPART_LABEL_DESC);
  // A function because both branches below draw the title with the same ID and styles but
  // different words. With a pill, 'Plan' and 'Extra' become 'Plan Extra'; `filter(Boolean)` drops
  // a missing part, so no stray space is left.
  const title = (words: string | null | undefined) => (
    <Text
      {...testIDForText(accessibilityID + TEST_IDS.TEXTAPART_LABEL_LEFT)}
      style={[styles.leftText, props.leftTextStyle, reskin(ReskinTypes.font, lookOf(props.titleText))]}
    >
      {words}
    </Text>
  );

  // The vertical padding of 5 applies only without a description. The two description blocks have
  // opposite conditions, so exactly one of them is drawn when there is a description.
  return (
    <Box style={[styles.column, { paddingVertical: description ? 0 : 5 }]}>
      {promoText ? (
        <Box style={[besideMarks, props.leftTextContainerStyle ?? styles.firstLine, styles.besidePill]}>
          {title([leftText, promotionalDataTitle].filter(Boolean).join(' '))}
          {titleBadge}
          <Pill
            text={promoText}
            id={TEST_IDS.CONTAINER + promoTextTestID}
            style={[props.promoViewStyle, reskin(ReskinTypes.bg, { color: bgBrand })]}
            textStyle={[
              props.promoTextStyle,
              reskin(ReskinTypes.font, { text: buttonBrandCta, color: buttonPrimaryText }),
            ]}
          />
        </Box>
      ) : (
        <Box style={[besideMarks, styles.firstLine]}>
          {title(leftText)}
          {promotionalDataTitle ? (
            <Box>
              <Text style={body}>{promotionalDataTitle}</Text>
            </Box>
          ) : null}
          {titleBadge}
        </Box>
      )}
      {centerText ? (
        <Text {...descriptionId} style={[styles.indent, props.centerTextStyle, promoText ? body : font]}>
          {centerText}
        </Text>
      ) : null}
      {description && props.isDescriptionHtml && !promoText ? (
        <Box style={[styles.indent, props.descriptionStyle as StyleProp<ViewStyle>]}>
          <HtmlText html={description} baseStyle={htmlFont} />
        </Box>
      ) : null}
      {description && !(props.isDescriptionHtml && !promoText) ? (
        <Text
          {...descriptionId}
          style={[
            styles.indent,
            props.descriptionStyle,
            promoText ? body : reskin(ReskinTypes.font, { text: titleSubsection, color: textStrong }),
          ]}
        >
          {description}
        </Text>
      ) : null}
    </Box>
  );
}

/**
 * Drawn by `TextApart` only when `oneTimeActivationText` is not empty. Its text and price share
 * one look, and the order details part stands between them.
 */
function ActivationRow(props: TextApartProps) {
  const { accessibilityID = '' } = props;
  const reskin = useReskinStyle(props.isReskinDisabled);
  const look = reskin(ReskinTypes.font, { text: titleSubsection, color: textStrong });
  return (
    <Box style={[styles.activation, props.ontimeActivationStyle]}>
      <Text
        {...testIDForText(accessibilityID + TEST_IDS.TEXTAPART_LABEL_ACTIVATIONTEXT)}
        style={[styles.activationText, look]}
      >
        {props.oneTimeActivationText}
      </Text>
      {props.fromOrderDetails && (
        <Box style={[props.leftTextContainerStyle ?? styles.left, styles.besidePill]}>
          <Text style={[props.leftTextStyle, reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase })]}>
            {props.leftText}
          </Text>
          <Pill
            text={props.promoActivationOrderDetailsText}
            style={reskin(ReskinTypes.bg, { color: bgBrand })}
            textStyle={reskin(ReskinTypes.font, { text: buttonBrandCta, color: textOnDark })}
          />
        </Box>
      )}
      <Text
        {...testIDForText(accessibilityID + TEST_IDS.TEXTAPART_LABEL_ACTIVATIONPRICE)}
        style={[styles.activationPrice, look]}
      >
        {props.oneTimeActivationPrice}
      </Text>
    </Box>
  );
}

interface PillProps {
  text: string | null | undefined;
  /**
   * Also the start of the inner text's test ID, so one value names both the box and its words.
   */
  id?: string;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/**
 * A `const` is not hoisted the way the functions above are. Using it there works because they run
 * only on rendering, after the module has been evaluated.
 */
const Pill = ({ text, id = TEST_IDS.CONTAINER, style, textStyle }: PillProps) => (
  <Box id={id} style={[styles.pill, style]}>
    <Text {...testIDForText(id + TEST_IDS.PROMO_TEXT_ID)} style={[styles.pillText, textStyle]}>
      {text}
    </Text>
  </Box>
);
