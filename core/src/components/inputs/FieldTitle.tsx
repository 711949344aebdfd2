/*
 * Draws up to three texts above a field: a heading, a title row with an optional star and info
 * button, and a description. Each appears only when its text is given, and they come in a
 * fragment, so the parent's layout places them directly. Every text stacks its styles in the same
 * order, shared look, then the caller's, then the refreshed one, and the later entry wins where
 * two set the same property.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { InfoIconSVG } from '@/components/icons/signs';
import { START_TEST_IDS } from '@/components/startTestIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { styles as shared } from '@/theme/sharedStyles';
import { useReskinStyle } from '@/theme/useReskinStyle';

/**
 * `InputField` extends these props and passes on whatever it doesn't take out by name, so a prop
 * added here reaches the title without a change there.
 */
export interface FieldTitleProps {
  headingText?: string;
  headingTextStyle?: StyleProp<TextStyle>;
  title?: string;
  /**
   * Yields to the refreshed look wherever both set the same property.
   */
  titleTextStyle?: StyleProp<TextStyle>;
  /** Marks the title with a star. */
  required?: boolean;
  requiredAsterikStyle?: StyleProp<TextStyle>;
  /** Names the title for tests. */
  accessibilityIDLabel?: string;
  /**
   * The star stands inside the title's text, so neither this nor `required` has an effect without
   * a `title`.
   */
  asteriskID?: string;
  /** Puts an info button behind the title. */
  onInfoPress?(): void;
  description?: string;
  descriptionTextStyle?: StyleProp<TextStyle>;
  /** Holds over the refreshed look of the description as well. */
  reskinDesc?: StyleProp<TextStyle>;
  /**
   * Goes to the one `reskin` that all the texts, the star and the info icon share, so it can't be
   * set for one of them alone.
   */
  isReskinDisabled?: boolean;
}

/** What stands above a text field. */
export function FieldTitle({
  headingText,
  headingTextStyle,
  title,
  titleTextStyle,
  required,
  requiredAsterikStyle,
  accessibilityIDLabel,
  asteriskID = START_TEST_IDS.INPUT_LABEL_ASTERISK,
  onInfoPress,
  description,
  descriptionTextStyle,
  reskinDesc,
  isReskinDisabled,
}: FieldTitleProps) {
  const reskin = useReskinStyle(isReskinDisabled);
  const { t } = useTranslation();
  // Nested in the title, the star would inherit its font and colour; these set its own.
  const star = { text: TextStyles.labelDefault, color: SemanticColors.buttonPrimaryBg };
  return (
    <>
      {headingText && (
        <Text
          role="heading"
          testID={START_TEST_IDS.INPUT_LABEL_HEADING}
          style={[
            shared.headingTextStyle,
            headingTextStyle,
            reskin(ReskinTypes.font, { text: TextStyles.titleSection }),
          ]}
        >
          {headingText}
        </Text>
      )}
      {title && (
        <View style={styles.row}>
          <Text
            testID={accessibilityIDLabel ?? START_TEST_IDS.INPUT_LABEL_TITLE}
            style={[
              shared.titleTextStyle,
              styles.title,
              titleTextStyle,
              reskin(ReskinTypes.font, shared.reskinInputTitle),
            ]}
          >
            {title}
            {required && (
              <Text
                testID={asteriskID}
                style={[shared.asteriskTitleTextStyle, requiredAsterikStyle, reskin(ReskinTypes.font, star)]}
              >
                *
              </Text>
            )}
          </Text>
          {onInfoPress && (
            <Touchable
              aria-label={`${t('moreInformation')}: ${title}`}
              onPress={onInfoPress}
              style={styles.info}
            >
              <InfoIconSVG stroke={reskin(ReskinTypes.color, shared.reskinInfoIcon)} />
            </Touchable>
          )}
        </View>
      )}
      {description && (
        <Text
          testID={START_TEST_IDS.INPUT_LABEL_DESC}
          style={[
            shared.descTextStyle,
            descriptionTextStyle,
            reskin(ReskinTypes.font, shared.reskinDescWeak),
            reskinDesc,
          ]}
        >
          {description}
        </Text>
      )}
    </>
  );
}

/**
 * A long title shrinks and wraps instead of pushing the info button out of the row. `top` and
 * `left` only shift the button from its place and reserve no room for it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  info: { top: 2, left: 5 },
});
