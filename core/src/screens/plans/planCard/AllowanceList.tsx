import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Config } from '@/common/config/config';
import { DK } from '@/common/constants/countries';
import { OutOfBundle } from '@/common/constants/markers';
import { testIDForContainer } from '@/common/screen/testIds';
import { CardText } from '@/components/cards/CardText';
import { textLooks } from '@/components/cards/cardStyles';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { iconMapping } from '@/components/icons/iconMapping';
import { RoamingDisabledInfoIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { UsageBar } from '../UsageBar';
import type { AllowanceEntry } from './allowanceEntries';
import { type AllowanceText, getAllowanceText } from './allowanceText';
import { styles } from './planCardStyles';
import { isPostpaidBundle, type PlanRow } from './planRow';
import type { PlanList } from './usePlanList';

interface AllowanceListProps {
  plan: PlanRow;
  list: PlanList;
}

/** What a plan holds, and how much of it is left. */
export function AllowanceList({ plan, list }: AllowanceListProps) {
  const shown = plan.allowances.filter(({ exists }) => exists);
  if (!shown.length) return null;
  return (
    <View style={styles.allowances}>
      <RoamingBlocked plan={plan} list={list} />
      {shown.map((entry, index) => (
        <AllowanceRow key={index} entry={entry} plan={plan} list={list} />
      ))}
    </View>
  );
}

/** New SIMs can't use data abroad for some days. */
function RoamingBlocked({ plan, list }: AllowanceListProps) {
  const blocking = plan.allowances.find(
    ({ roamingBlockingDetails: details }) => details?.isRoamingBlocked,
  )?.roamingBlockingDetails;
  const notice = list.aemContent?.esimConfigs?.roamingBlockingDisclaimer;
  if (!blocking?.blockingRemainingDays || !notice) return null;
  return (
    <View style={styles.blocked}>
      <RoamingDisabledInfoIconSVG />
      <CardText look="text" style={styles.blockedText}>
        {getDynamicValues(notice, [blocking.blockingRemainingDays])}
      </CardText>
    </View>
  );
}

function AllowanceRow({ entry, plan, list }: AllowanceListProps & { entry: AllowanceEntry }) {
  const { t } = useTranslation();
  const content = list.aemContent;
  const isBlocked = Boolean(entry.roamingBlockingDetails?.isRoamingBlocked);
  const { offerId } = plan;
  const { planTabName, leftQuantity, isUnlimitedPlan } = entry;
  const id = `${offerId}${planTabName.replaceAll(' ', '')}`;

  const unlimited = Config.countryCode === DK ? content?.freeSmsLabel : content?.usedLabel;
  const text: AllowanceText = isUnlimitedPlan
    ? ['', unlimited, '']
    : getAllowanceText(entry, content, t('leftOfLabel'));

  return (
    <View {...testIDForContainer(TEST_IDS.CONTAINER)} style={styles.allowance}>
      <View style={styles.allowanceLine}>
        <View testID={TEST_IDS.ACTIVEPLANSTATSICON + id} style={styles.allowanceIcon}>
          {iconMapping[entry.icon]}
        </View>
        <CardText
          look="text"
          testID={TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_TABNAME + id}
          style={[styles.allowanceName, isBlocked && styles.disabled]}
        >
          {planTabName.trim()}
        </CardText>
        <LeftText
          text={text}
          isHtml={Boolean(!isUnlimitedPlan && content?.usageBundleValue)}
          isSpent={!isUnlimitedPlan && !leftQuantity && entry.dataType !== OutOfBundle}
          testID={
            isUnlimitedPlan
              ? TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_SIMLABEL + offerId
              : `${TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_TOTALQUANTITY}${offerId}${leftQuantity}`
          }
        />
      </View>
      <UsageBar
        aemContent={content}
        dataType={entry.dataType}
        value={leftQuantity}
        total={entry.totalQuantity}
        isUnlimited={isUnlimitedPlan}
        isPostpaidBundle={isPostpaidBundle(plan)}
        isUsageAnimationShownForMonth={list.isUsageAnimationShown}
        isRoamingDataDisabled={isBlocked}
        accessibilityID={`${planTabName}${offerId}${TEST_IDS.USAGEBAR}`}
      />
    </View>
  );
}

/** Where the text needs a second line, it breaks beside the amount. */
const together = (words: string) => words.trim().replaceAll(' ', '\u00a0');

interface LeftTextProps {
  text: AllowanceText;
  isHtml: boolean;
  /** Nothing is left. */
  isSpent: boolean;
  testID: string;
}

/** What is left stands out, for a glance. */
function LeftText({ text, isHtml, isSpent, testID }: LeftTextProps) {
  const reskin = useReskinStyle();
  const [before, left, after] = text;
  if (isHtml) {
    return (
      <View testID={testID} style={{ flex: 1 }}>
        <AppHtmlRenderer
          isFlush
          source={{ html: text.join('') }}
          baseStyle={{ ...textLooks.text.classic, textAlign: 'right' }}
        />
      </View>
    );
  }
  return (
    <CardText look="text" testID={testID} style={styles.allowanceText}>
      {before && `${together(before)}\u00a0`}
      <Text
        style={[
          styles.amount,
          reskin(ReskinTypes.font, textLooks.strong.refreshed),
          isSpent && {
            color: reskin(ReskinTypes.color, {
              color: SemanticColors.textError,
              old: Theme.secondaryColors.red,
            }),
          },
        ]}
      >
        {left}
      </Text>
      {after && ` ${together(after)}`}
    </CardText>
  );
}
