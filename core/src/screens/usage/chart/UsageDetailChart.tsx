import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { useTargetingConsent } from '@/common/consent/useTargetingConsent';
import { GB } from '@/common/constants/countries';
import { USAGE_HISTORY_VIEW_MODES } from '@/common/constants/markers';
import { UsageDesignFlow } from '@/common/enums/content';
import { testIDForText } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { Touchable } from '@/components/buttons/Touchable';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { useTheme } from '@/theme/ThemeProvider';
import { type PageScroll, UsageDetailsDownloadHistory } from '../details/UsageDetailsDownloadHistory';
import { UsageDetailTabView } from '../details/UsageDetailTabView';
import { useMonthlyUsage } from '../details/useMonthlyUsage';
import { isLogarithmic, isUsageHistoryTab, seriesOf, usageHistoryTabs } from './chartPoints';
import { ListChartToggle, type UsageViewMode } from './ListChartToggle';
import { UsageDetailsChartInfo } from './UsageDetailsChartInfo';
import { UsageHistoryChart } from './UsageHistoryChart';

export interface UsageDetailChartProps {
  /** The usage block of the page. */
  aemContent?: Dynamic;
  /** The customer pulled the page to refresh it. */
  refreshing?: boolean;
  /** The page that holds the card. */
  scrollRef?: PageScroll;
  /** "listChartToggle" offers the list of single calls, texts and data beside the chart. */
  designFlow?: string;
  onPressFeedback?(): void;
  /* For the list. */
  onPressViewMoreNavigation?(tab: number): void;
  screenIdentifier?: string;
  settingsIcon?: ReactNode;
  onPressSettingsIcon?(): void;
  enableUsageSetting?: boolean;
  /** The tile with rewards, which stands over the card where there is one. */
  aemRewardsContent?: Dynamic;
}

/** Where the list has what a tab of the chart counts. */
const listTabs = { Data: 2, Text: 1, Minutes: 0 } as const;

/** A year of usage: a bar for each month, or the single calls, texts and data behind it. */
export function UsageDetailChart({
  aemContent,
  refreshing = false,
  scrollRef,
  designFlow,
  onPressFeedback,
  aemRewardsContent,
  ...list
}: UsageDetailChartProps) {
  const { usageDetailChart: looks } = useTheme().components;
  const isBritish = useSelector(() => Config.countryCode === GB);
  const mayAsk = useTargetingConsent();
  const usage = useMonthlyUsage(refreshing);
  const [tab, setTab] = useState<string>(usageHistoryTabs.DATA);
  const [viewMode, setViewMode] = useState<UsageViewMode>(USAGE_HISTORY_VIEW_MODES.list);

  const { title, description, activityLasts, tabs = [], listChartToggleConfigs } = aemContent ?? {};
  const { surveyMonkeyTriggerLabel, chartInfoDisclaimer } = aemContent ?? {};
  const isEmpty = !Object.values(seriesOf).some((name) => usage[name]?.length);
  const hasList = designFlow === UsageDesignFlow.withChartListing;
  const showsList = hasList && viewMode === USAGE_HISTORY_VIEW_MODES.list;
  const tabInfo = tabs.find(({ tabsName }: Dynamic) => tabsName === tab);
  const dataType = isUsageHistoryTab(tab) ? tab : undefined;
  const series = (dataType && usage[seriesOf[dataType]]) ?? [];

  const changeMode = (mode: UsageViewMode) => {
    setViewMode(mode);
    LogsManager.getInstance().logUsageHistoryToggleClickStatus(mode);
  };

  return (
    <View
      style={[
        looks.containerChart,
        { paddingHorizontal: 0 },
        hasList && looks.usageDetailContainerStyleWithListChart,
        isBritish && !aemRewardsContent && looks.usageDetailContainerStyleGB,
      ]}
    >
      <Text role="heading" style={looks.title}>
        {title}
      </Text>
      <Text style={looks.description}>{getDynamicValues(description, [activityLasts])}</Text>
      <View style={[looks.viewToggleContainer, { alignSelf: 'stretch', paddingHorizontal: 16 }]}>
        <View role="tablist" style={[looks.tabs, { flexShrink: 1, flexWrap: 'wrap' }]}>
          {tabs.map(({ tabsName }: Dynamic) => (
            <Touchable
              key={tabsName}
              role="tab"
              aria-selected={tabsName === tab}
              onPress={() => setTab(tabsName)}
              style={[looks.tab, tabsName === tab && looks.activeTab]}
            >
              <Text style={[looks.tabText, tabsName === tab && looks.activeTabText]}>{tabsName}</Text>
            </Touchable>
          ))}
        </View>
        {hasList && listChartToggleConfigs?.enabled && !isEmpty && (
          <ListChartToggle aemConfig={listChartToggleConfigs} viewMode={viewMode} onChange={changeMode} />
        )}
      </View>
      {showsList ? (
        <UsageDetailTabView
          {...list}
          aemContent={aemContent}
          designFlowWithChartListing
          isEmptyTabsData={isEmpty}
          onPressFeedback={onPressFeedback}
          newUsageChartIndex={dataType && listTabs[dataType]}
          style={{ alignSelf: 'stretch' }}
        />
      ) : (
        <View style={{ alignSelf: 'stretch', alignItems: 'center', paddingHorizontal: 20 }}>
          <View style={looks.chartCard}>
            {tabInfo && series.length > 0 && <UsageDetailsChartInfo currentTabInfo={tabInfo} />}
            {dataType && (
              <UsageHistoryChart
                data={series}
                dataType={dataType}
                isLogarithmicScale={isLogarithmic(series, dataType)}
                aemContent={aemContent}
              />
            )}
          </View>
          {surveyMonkeyTriggerLabel && mayAsk && !isEmpty && onPressFeedback ? (
            <Text
              {...testIDForText(TEST_IDS.SURVEY_MONKEY_TRIGGER_USAGE_HISTORY)}
              role="link"
              onPress={onPressFeedback}
              style={looks.surveyMonkeyFeedback}
            >
              {surveyMonkeyTriggerLabel}
            </Text>
          ) : null}
          <Text style={looks.disclaimer}>{chartInfoDisclaimer}</Text>
          {!isEmpty && <UsageDetailsDownloadHistory aemContent={aemContent} scrollRef={scrollRef} />}
        </View>
      )}
    </View>
  );
}
