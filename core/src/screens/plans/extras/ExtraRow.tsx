import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/common/dates/dayjs';
import { EExtraBoltonsStatusId } from '@/common/enums/plans';
import { removeSpacesFromString } from '@/common/format/texts';
import { removeHtmlTags } from '@/common/html/clean';
import type { Dynamic } from '@/common/types/dynamic';
import { ArrowLink } from '@/components/cards/ArrowLink';
import { CardText } from '@/components/cards/CardText';
import { cardStyles, textLooks } from '@/components/cards/cardStyles';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { COLORS, Theme } from '@/theme/palette';
import { ExtraPrice } from './ExtraPrice';
import { isRunning, isStuck, type ShownExtra } from './shownExtras';

/** What keeps the extras of a contract as they are. */
export interface ExtraLocks {
  /** The plan is too small for extras. */
  hideExtras?: boolean;
  /** Set while a promotion keeps the plan as it is. */
  cantChangePlanMessage?: string | false;
  cantChangePlanActivePromo?: boolean;
  /** The customer changes to a plan that has no extras. */
  losesExtras: boolean;
}

interface ExtraRowProps extends ExtraLocks {
  extra: ShownExtra;
  /** The block of the extras, or that of the data cap. */
  texts: Dynamic;
  isDataCap: boolean;
  /** Asks whether to switch it on or off. */
  onChange(extra: ShownExtra): void;
}

const { ACTIVE, PENDING_END } = EExtraBoltonsStatusId;

/** An extra with its switch, and when it ends. */
export function ExtraRow({ extra, texts, isDataCap, onChange, ...locks }: ExtraRowProps) {
  const { t } = useTranslation();
  const { name, statusId, error } = extra;
  const { hideExtras, cantChangePlanMessage, cantChangePlanActivePromo, losesExtras } = locks;
  const isLocked = Boolean(cantChangePlanMessage && cantChangePlanActivePromo);
  const isEnding = statusId === PENDING_END;
  const hasFailed = error || isStuck(extra);
  const isOn = hasFailed || isRunning(extra);
  const failure = texts?.somethingWentWrongMessage || (isDataCap ? undefined : t('extraBoltOnsNote'));

  return (
    <View style={[styles.extra, hideExtras && styles.faded]}>
      <View style={cardStyles.row}>
        <View style={cardStyles.column}>
          <HTMLTextComponent
            isFlush
            text={name}
            baseStyle={{ ...textLooks.text.classic, ...(isLocked && styles.locked) }}
          />
          <ExtraPrice {...extra} />
        </View>
        <TVToggleSwitch
          overrideToggleFlag
          size={10}
          switchColor={COLORS.tuvoraWhite}
          label={removeHtmlTags(name)}
          defaultOn={isOn}
          disabled={isEnding || isStuck(extra) || cantChangePlanActivePromo || hideExtras}
          disabledOn={isOn}
          onChangeState={() => onChange(extra)}
          accessibilityID={
            TEST_IDS.EXTRA_BOLTON +
            removeSpacesFromString(extra.dataTestId) +
            (isOn ? TEST_IDS.ENABLED : TEST_IDS.DISABLED)
          }
        />
      </View>
      {(isEnding || (losesExtras && !isDataCap && statusId === ACTIVE)) && (
        <View style={styles.ending}>
          <CardText look="quiet" testID={TEST_IDS.EXTRABOLTON_LABEL_LEFT}>
            {getDynamicValues(texts?.deactivationPeriodLabel || t('extraBoltDeactivateDays'), [
              isEnding ? dayjs(extra.endDate).diff(dayjs(), 'day') : daysLeftInMonth(),
            ])}
          </CardText>
          {isEnding && !hideExtras && !isLocked && (isDataCap || !losesExtras) && (
            <ArrowLink
              label={texts?.undoCancellationLabel || t('undoCancellation')}
              onPress={() => onChange(extra)}
              testID={TEST_IDS.EXTRABOLTONS_TEXTBUTTON_UNDO}
            />
          )}
        </View>
      )}
      {hasFailed && failure && <OutlineInfo text={failure} />}
    </View>
  );
}

function daysLeftInMonth(): number {
  const today = dayjs();
  return today.daysInMonth() - today.date();
}

const styles = StyleSheet.create({
  extra: { gap: 8 },
  faded: { opacity: 0.5 },
  locked: { color: Theme.monochromeColors.grey1 },
  ending: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
});
