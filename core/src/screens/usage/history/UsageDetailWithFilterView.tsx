import { useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { PDFType } from '@/common/constants/markers';
import { UsageDesignFlow } from '@/common/enums/content';
import { UsageHistorySettings } from '@/common/enums/journeys';
import { useDownloadPdf } from '@/components/documents/useDownloadPdf';
import { SettingsIconSvg } from '@/components/icons/controls';
import { PageLoader } from '@/components/modal/PageLoader';
import { Body } from '@/components/text/Body';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { isUsageHistoryOff } from '@/state/user/usageSetting';
import { useCustomer } from '@/state/user/useCustomer';
import { verifyByCode } from '@/state/user/verifyByCode';
import { FormatChooser } from '../bills/FormatChooser';
import { ItemTile } from '../details/ItemTile';
import { UsageFooter } from '../details/UsageFooter';
import { UsageOffNotice } from '../details/UsageHeading';
import { downloadAddress, isNarrowed } from '../details/usageQuery';
import { tileOfEntry } from '../details/usageRows';
import { FilterAndSortModal } from '../filter/FilterAndSortModal';
import { UsageFilterBar } from '../filter/UsageFilterBar';
import { useFilterFields } from '../filter/useFilterFields';
import { NotLoaded } from '../NotLoaded';
import { SettingsWithBadge } from '../SettingsWithBadge';
import { selectDashboardUsageBlock, type UsageBlock } from '../usageContent';
import { HistoryHeading } from './HistoryHeading';
import { usePagedUsage } from './usePagedUsage';

interface UsageDetailWithFilterViewProps {
  navigation: Navigation;
  aemContent?: UsageBlock;
  designFlow?: string;
  style?: StyleProp<ViewStyle>;
}

/** The profile has the setting, for those who have proved by a code that the number is theirs. */
const onPressSettingsIcon = (navigation: Navigation) =>
  verifyByCode(navigation, {
    flowType: UsageHistorySettings.FlowType,
    callBackAddressOptVerified: () =>
      moveTo(navigation, 'navigate', ScreenMap.UserProfileScreen, { openUsageHistory: true }),
  });

/** Calls, texts and data in one list, which can be filtered, read page by page, and downloaded. */
export function UsageDetailWithFilterView({
  navigation,
  aemContent,
  designFlow,
  style,
}: UsageDetailWithFilterViewProps) {
  const { shown, isLoading, apply, loadMore } = usePagedUsage(aemContent?.pageSize);
  const fields = useFilterFields(aemContent?.filterModal);
  const settings = useSelector(selectDashboardUsageBlock)?.settings;
  const isOff = useSelector(isUsageHistoryOff) && settings?.enabled;
  const [popUp, setPopUp] = useState<'filter' | 'format'>();
  const close = () => setPopUp(undefined);

  const { filter = {}, rows = [] } = shown ?? {};
  const hasFilter = isNarrowed(filter);
  const isChartListing = designFlow === UsageDesignFlow.withChartListing;
  const { permissionCheckDownloadPdf } = useDownloadPdf(
    PDFType.UsageHistory,
    useCustomer(({ number }) => number),
    aemContent?.downloadUsageHistoryErrorMessage,
  );

  const head = (
    <View style={styles.head}>
      <HistoryHeading
        aemContent={aemContent}
        msisdn={filter.msisdn ?? fields.msisdn}
        isChartListing={isChartListing}
      />
      {isOff && settings?.alert?.text ? <UsageOffNotice text={settings.alert.text} /> : null}
      <UsageFilterBar
        aemContent={aemContent}
        title={aemContent?.title ?? ''}
        label={aemContent?.filterAndSortLabel}
        hasFilter={hasFilter}
        onPress={() => setPopUp('filter')}
      >
        {settings?.enabled && (
          <SettingsWithBadge
            settingsIcon={<SettingsIconSvg />}
            onPressSettingsIcon={() => onPressSettingsIcon(navigation)}
            badge={isOff ? settings.badge?.label : undefined}
          />
        )}
      </UsageFilterBar>
    </View>
  );
  const noRows = shown ? (
    <Body style={styles.empty}>
      {hasFilter ? aemContent?.noRecords?.title : aemContent?.filterModal?.noRecordFoundMessage}
    </Body>
  ) : (
    <NotLoaded onRetry={() => void apply()} style={styles.notLoaded} />
  );

  return (
    <>
      <FlatList
        data={rows}
        renderItem={({ item }) => <ItemTile {...tileOfEntry(item, aemContent)} />}
        ListHeaderComponent={head}
        ListEmptyComponent={shown || !isLoading ? noRows : undefined}
        ListFooterComponent={
          <UsageFooter
            aemContent={aemContent}
            isBesideChart={isChartListing}
            addsRows
            isPaged
            onShowMore={aemContent?.ctaLoadMoreLabel ? loadMore : undefined}
            onDownload={rows.length ? () => setPopUp('format') : undefined}
            hasFilter={hasFilter}
          />
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={style}
      />
      {popUp === 'filter' && (
        <FilterAndSortModal
          aemContent={aemContent?.filterModal}
          fields={fields}
          isBusy={isLoading}
          designFlowWithChartListing={isChartListing}
          onConfirmFilters={(chosen) => void apply(chosen).then(close)}
          onCancelModal={close}
        />
      )}
      <FormatChooser
        isVisible={popUp === 'format'}
        title={aemContent?.chooseFormatOverlay}
        onClose={close}
        onChoose={(format) => {
          close();
          // Without a filter it holds all that the selected number has used, whichever number the list shows.
          void permissionCheckDownloadPdf(format, hasFilter ? downloadAddress(filter) : undefined);
        }}
      />
      {isLoading && <PageLoader />}
    </>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: 16 },
  empty: { marginHorizontal: 20, marginVertical: 24, textAlign: 'center' },
  notLoaded: { marginHorizontal: 20 },
});
