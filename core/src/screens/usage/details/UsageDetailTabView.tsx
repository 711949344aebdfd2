import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { LogUsageDetail } from '@/analytics/logTypes';
import { PDFType } from '@/common/constants/markers';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { Dynamic } from '@/common/types/dynamic';
import { useDownloadPdf } from '@/components/documents/useDownloadPdf';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { isUsageHistoryOff } from '@/state/user/usageSetting';
import { useCustomer } from '@/state/user/useCustomer';
import { FormatChooser } from '../bills/FormatChooser';
import { FilterAndSortModal } from '../filter/FilterAndSortModal';
import { UsageFilterBar } from '../filter/UsageFilterBar';
import { useFilteredUsage } from '../filter/useFilteredUsage';
import { SettingsWithBadge } from '../SettingsWithBadge';
import { styles } from '../usageStyles';
import { UsageFooter } from './UsageFooter';
import { UsageHeading } from './UsageHeading';
import { UsageList } from './UsageList';
import { UsageTabBar } from './UsageTabBar';
import { usageKinds } from './usageRows';

export interface UsageDetailTabViewProps {
  /** The usage block of the page. */
  aemContent?: Dynamic;
  style?: StyleProp<ViewStyle>;
  /** The page that shows it: the dashboard has a look of its own. */
  screenIdentifier?: string;
  /** The tab at first: 0 calls, 1 texts, 2 data. */
  loadData?: number;
  /** Rows at first, and rows that each press on "load more" adds. */
  initialLoad?: number;
  /** Adds rows in place; else the button hands the tab to `onPressViewMoreNavigation`. */
  showLoadMore?: boolean;
  onPressViewMoreNavigation?(tab: number): void;
  /** Lets customers choose whose usage they see, of which kind and time. */
  showUsageFilter?: boolean;
  /** Whether customers may switch their usage history off. */
  enableUsageSetting?: boolean;
  settingsIcon?: ReactNode;
  onPressSettingsIcon?(): void;
  /** The list beside the monthly chart, which has the tabs. */
  designFlowWithChartListing?: boolean;
  /** The tab that is chosen there. */
  newUsageChartIndex?: number;
  /** The chart has nothing to show either. */
  isEmptyTabsData?: boolean;
  onPressFeedback?(): void;
}

/** What the number was used for of late: calls, texts and data, in tabs. */
export function UsageDetailTabView({
  aemContent,
  style,
  screenIdentifier,
  loadData = 0,
  initialLoad = 5,
  showLoadMore = false,
  onPressViewMoreNavigation,
  showUsageFilter = false,
  enableUsageSetting = false,
  settingsIcon,
  onPressSettingsIcon,
  designFlowWithChartListing = false,
  newUsageChartIndex = -1,
  isEmptyTabsData = false,
  onPressFeedback,
}: UsageDetailTabViewProps) {
  const phone = useCustomer(({ number }) => number);
  const isOff = useSelector(isUsageHistoryOff) && enableUsageSetting;
  const isDashboard = screenIdentifier === ScreenMap.DashboardScreen;
  const isBesideChart = designFlowWithChartListing;

  const recent = useSelector(dashboardSnapshot)?.activityHistory;
  const filtered = useFilteredUsage(aemContent?.filterModal);
  const lists = filtered.found ?? recent;
  const [tab, setTab] = useFollowedState(
    isBesideChart && newUsageChartIndex >= 0 ? newUsageChartIndex : loadData,
  );
  const kind = usageKinds[tab] ?? 'calls';
  const rows = lists?.[kind] ?? [];

  // Fresh usage, and another tab, begin with the first rows again.
  const [extended, setExtended] = useState<{ of: unknown; count: number }>();
  const count = showLoadMore && extended?.of === rows ? extended.count : initialLoad;
  const chooseTab = (chosen: number) => {
    setTab(chosen);
    setExtended(undefined);
    const title = aemContent?.tabsName?.[chosen];
    if (title) {
      LogsManager.getInstance().logLinkClick(
        title,
        LogUsageDetail.usageDetails,
        TEST_IDS.DASHBOARD_USAGE_DETAILS,
      );
    }
  };
  const showMore = () => {
    if (showLoadMore) setExtended({ of: rows, count: count + initialLoad });
    else onPressViewMoreNavigation?.(tab);
  };

  const [isChoosingFormat, setChoosingFormat] = useState(false);
  const { permissionCheckDownloadPdf } = useDownloadPdf(
    PDFType.UsageHistory,
    phone,
    aemContent?.downloadUsageHistoryErrorMessage,
  );

  return (
    <View style={[styles.block, style]}>
      <UsageHeading
        aemContent={aemContent}
        isDashboard={isDashboard}
        isBesideChart={isBesideChart}
        isOff={isOff}
        hasLine={isDashboard && !enableUsageSetting}
      />
      {showUsageFilter && (
        <UsageFilterBar
          aemContent={aemContent}
          hasFilter={filtered.hasFilter}
          onPress={() => filtered.setOpen(true)}
        />
      )}
      {filtered.isOpen && (
        <FilterAndSortModal
          aemContent={aemContent?.filterModal}
          fields={filtered.fields}
          designFlowWithChartListing={isBesideChart}
          onConfirmFilters={async (filter) => {
            const about = await filtered.apply(filter);
            if (about !== undefined) setTab(about);
          }}
          onCancelModal={() => filtered.setOpen(false)}
        />
      )}
      {(!isBesideChart || enableUsageSetting) && (
        <View style={[styles.tabRow, isBesideChart && styles.settingsRow]}>
          {isBesideChart ? (
            <View style={styles.tabBar} />
          ) : (
            <UsageTabBar
              titles={aemContent?.tabsName ?? []}
              chosen={tab}
              onChoose={chooseTab}
              disabled={isOff}
              isBoxed={!isDashboard}
              isNarrow={enableUsageSetting}
            />
          )}
          {enableUsageSetting && (
            <SettingsWithBadge
              settingsIcon={settingsIcon}
              onPressSettingsIcon={onPressSettingsIcon}
              badge={isOff ? aemContent?.settings?.badge?.label : undefined}
              style={styles.besideTabs}
            />
          )}
        </View>
      )}
      <UsageList
        kind={kind}
        rows={rows.slice(0, count)}
        aemContent={aemContent}
        isOff={isOff}
        isBesideChart={isBesideChart}
      />
      <UsageFooter
        aemContent={aemContent}
        isBesideChart={isBesideChart}
        addsRows={showLoadMore}
        onShowMore={!isOff && rows.length > count ? showMore : undefined}
        onPressFeedback={isEmptyTabsData ? undefined : onPressFeedback}
        hasFilter={filtered.hasFilter}
        onDownload={phone && !isEmptyTabsData ? () => setChoosingFormat(true) : undefined}
      />
      <FormatChooser
        isVisible={isChoosingFormat}
        title={aemContent?.chooseFormatOverlay}
        onClose={() => setChoosingFormat(false)}
        onChoose={(format) => {
          setChoosingFormat(false);
          void permissionCheckDownloadPdf(format, filtered.address);
        }}
      />
    </View>
  );
}
