import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Config } from '@/common/config/config';
import { DK } from '@/common/constants/countries';
import { testIDForContainer } from '@/common/screen/testIds';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { iconMapping } from '@/components/icons/iconMapping';
import { RoamingDisabledInfoIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { getDynamicValues } from '@/content/contentTexts';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { UsageBar } from '../UsageBar';
import type { AllowanceEntry } from './allowanceEntries';
import { type AllowanceText, getAllowanceText } from './allowanceText';
import { refreshed, styles } from './planCardStyles';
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
  const reskin = useReskinStyle();
  const notice = list.aemContent?.esimConfigs?.roamingBlockingDisclaimer;
  if (!blocking?.blockingRemainingDays || !notice) return null;
  return (
    <View style={styles.blocked}>
      <RoamingDisabledInfoIconSVG />
      <Text style={[styles.blockedText, reskin(ReskinTypes.font, refreshed.body)]}>
        {getDynamicValues(notice, [blocking.blockingRemainingDays])}
      </Text>
    </View>
  );
}

function AllowanceRow({ entry, plan, list }: AllowanceListProps & { entry: AllowanceEntry }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const content = list.aemContent;
  const currency = useConfigJs((config) => config.currencySymbol) || Config.countryCurrencySymbol || '';
  const isBlocked = Boolean(entry.roamingBlockingDetails?.isRoamingBlocked);
  const { offerId } = plan;
  const { planTabName, leftQuantity, isUnlimitedPlan } = entry;
  const id = `${offerId}${planTabName.replaceAll(' ', '')}`;
  const body = reskin(ReskinTypes.font, refreshed.body);

  const unlimited = Config.countryCode === DK ? content?.freeSmsLabel : content?.usedLabel;
  const text: AllowanceText = isUnlimitedPlan
    ? ['', unlimited, '']
    : getAllowanceText(entry, content, { currency, leftOf: t('leftOfLabel') });

  return (
    <View {...testIDForContainer(TEST_IDS.CONTAINER)} style={styles.allowance}>
      <View style={styles.allowanceLine}>
        <View testID={TEST_IDS.ACTIVEPLANSTATSICON + id} style={styles.allowanceIcon}>
          {iconMapping[entry.icon]}
        </View>
        <Text
          testID={TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_TABNAME + id}
          style={[styles.allowanceName, body, isBlocked && styles.disabled]}
        >
          {planTabName}
        </Text>
        <LeftText
          text={text}
          isHtml={Boolean(!isUnlimitedPlan && content?.usageBundleValue)}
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

/** What is left stands out, for a glance. */
function LeftText({ text, isHtml, testID }: { text: AllowanceText; isHtml: boolean; testID: string }) {
  const reskin = useReskinStyle();
  const [before, left, after] = text;
  if (isHtml) {
    return (
      <View testID={testID} style={{ flex: 1 }}>
        <AppHtmlRenderer isFlush source={{ html: text.join('') }} baseStyle={styles.allowanceText} />
      </View>
    );
  }
  return (
    <Text testID={testID} style={[styles.allowanceText, reskin(ReskinTypes.font, refreshed.body)]}>
      {before}
      <Text style={[styles.amount, reskin(ReskinTypes.font, refreshed.strong)]}>{left}</Text>
      {after}
    </Text>
  );
}
