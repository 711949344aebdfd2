/*
 * Judges the typed password by the rules from the content and shows the outcome as rows under the
 * field. The judging happens at each render, and the caller is told whenever the overall verdict
 * changes, even while nothing is drawn. Focus and error then decide whether the list shows, which
 * rules are in it and how an unmet one looks. Once all rules are met, a single line of praise
 * replaces the rows.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { isStringNotEmpty } from '@/common/format/values';
import { FontsManager } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import { testIDForContainer } from '@/common/screen/testIds';
import { BulletPointIconSvg, ErrorIconSvg, TickSmallIconSvg } from '@/components/icons/signs';
import { START_TEST_IDS } from '@/components/startTestIds';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { getValidationsData, getValidationsRules, type JudgedRule } from './passwordRules';

interface PasswordValidationListProps {
  /** Undefined until the customer was in the field. */
  isFocused?: boolean;
  /**
   * Judged as it stands, blanks included.
   */
  inputText: string;
  /**
   * A text that is empty or blank counts as no error.
   */
  errorText?: string;
  /**
   * Called after the first render and then when the verdict flips, not at every key.
   */
  onValidationChange(areAllMet: boolean): void;
}

const { secondaryColors, monochromeColors } = Theme;

/**
 * The look of a row by its state. `pending` and `failed` share a word, since a screen reader hears
 * the same of both: the rule is unmet. They differ in icon and colour. `classicColor` is handed to
 * the reskin helper as the old colour.
 */
const looks = {
  met: {
    Icon: TickSmallIconSvg,
    color: SemanticColors.textSuccess,
    classicColor: secondaryColors.green,
    word: 'ruleMet',
  },
  pending: {
    Icon: BulletPointIconSvg,
    color: SemanticColors.textWeak,
    classicColor: monochromeColors.black,
    word: 'ruleUnmet',
  },
  failed: {
    Icon: ErrorIconSvg,
    color: SemanticColors.textError,
    classicColor: secondaryColors.red,
    word: 'ruleUnmet',
  },
} as const;

/** The rules for a new password, under its field: what it keeps to, and what is missing. */
export function PasswordValidationList({
  isFocused,
  inputText,
  errorText,
  onValidationChange,
}: PasswordValidationListProps) {
  const reskin = useReskinStyle();
  const validations = useConfigJs((config) => config.passwordValidations);
  const rules = getValidationsRules(inputText, validations);
  // True for an empty list as well, so content without rules blocks nobody.
  const areAllMet = rules.every(({ status }) => status);
  const hasError = isStringNotEmpty(errorText);

  // Lets the effect call the newest callback without depending on it. As a dependency, a callback
  // written inline would be new at each render and would set off a report every time.
  const report = useEffectEvent(onValidationChange);
  // Has to stay above the early return: hooks must run in every render, and a hidden list still
  // owes its verdict. With rules for eight characters and a digit, typing "abc1" and then
  // "abcdefg1" reports false once and then true.
  useEffect(() => {
    report(areAllMet);
  }, [areAllMet]);

  // Without an error it stays when the field is left, or the form's button would move from under the finger.
  const isShown = hasError ? isFocused && !areAllMet : isFocused !== undefined;
  // With an error the list shows while the field has focus and a rule is unmet, and then it holds
  // the broken rules alone. Before the first focus it is hidden in either case.
  if (!isShown) return null;
  return (
    <View
      {...testIDForContainer(START_TEST_IDS.CONTAINER)}
      importantForAccessibility="no"
      style={styles.list}
    >
      {areAllMet ? (
        <View
          {...testIDForContainer(START_TEST_IDS.VALIDATION_ITEM_FULFILLED_CONTAINER)}
          importantForAccessibility="no"
          style={styles.row}
        >
          <TickSmallIconSvg testID={START_TEST_IDS.VALIDATION_ITEM_ICON} />
          <Text
            testID={START_TEST_IDS.VALIDATION_ITEM_DESCRIPTION}
            aria-live="polite"
            style={[
              styles.text,
              { color: secondaryColors.green },
              reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase }),
            ]}
          >
            {validations?.messages?.allValidationsFulfilled}
          </Text>
        </View>
      ) : (
        getValidationsData(rules, isFocused, hasError).map((rule, index) => (
          <RuleRow key={rule.key ?? index} rule={rule} isPending={Boolean(isFocused) && !hasError} />
        ))
      )}
    </View>
  );
}

/**
 * One rule with its icon. The label for screen readers adds the state in words, such as "Eight
 * characters: Still missing", because the visible text leaves that to icon and colour.
 */
function RuleRow({ rule, isPending }: { rule: JudgedRule; isPending: boolean }) {
  const reskin = useReskinStyle();
  const { t } = useTranslation();
  // A met rule looks met whatever else is going on. An unmet one is pending during typing without
  // an error, and failed once the field is left or has an error.
  const { Icon, color, classicColor, word } = looks[rule.status ? 'met' : isPending ? 'pending' : 'failed'];
  return (
    <View
      {...testIDForContainer(`${START_TEST_IDS.VALIDATION_ITEM_CONTAINER}-${rule.key ?? ''}`)}
      importantForAccessibility="no"
      style={styles.row}
    >
      <Icon testID={START_TEST_IDS.VALIDATION_ITEM_ICON} color={reskin(ReskinTypes.color, { color })} />
      <Text
        testID={START_TEST_IDS.VALIDATION_ITEM_DESCRIPTION}
        aria-label={`${rule.description}: ${t(word)}`}
        style={[
          styles.text,
          { color: reskin(ReskinTypes.color, { color, old: classicColor }) },
          reskin(ReskinTypes.font, { text: TextStyles.smallBody }),
        ]}
      >
        {` ${rule.description ?? ''}`}
      </Text>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width beside the icon, so a long rule wraps within its row.
 */
const styles = StyleSheet.create({
  list: { marginVertical: scale(12), gap: scale(6) },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, fontSize: scale(14), fontFamily: FontsManager('400', FontFamily.Roboto) },
});
