import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/navigation/moveTo';
import { useSelectedNumber } from '@/state/user/useSelectedNumber';
import { styles } from '../history/historyStyles';
import { selectDashboardUsageBlock, useUsagePage } from '../usageContent';
import { UsageDetailTabView } from './UsageDetailTabView';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** `data` is the tab at first: 0 calls, 1 texts, 2 data. */
    UsageDetailsScreen: { data?: number };
  }
}

/** The selected number's recent usage, in tabs. Only the Netherlands have a page with texts of its own for it. */
export function UsageDetailsScreen({ route }: ScreenProps<'UsageDetailsScreen'>) {
  const { t } = useTranslation();
  const hasOwnPage = useSelector(() => Config.countryCode === NL);
  const ofDashboard = useSelector(selectDashboardUsageBlock);
  const { page, block } = useUsagePage(hasOwnPage);
  // The usage comes with the number's data, which are missing when another screen has just chosen it.
  const { data, isLoading, hasFailed, reload } = useSelectedNumber();
  const isMissing = !data && (isLoading || hasFailed);
  const usage = { status: hasFailed ? 'failure' : 'loading', data: undefined, retry: reload } as const;
  return (
    <Screen
      title={ofDashboard?.header?.title || t('usage')}
      header={{ showActionIcons: true, showSearch: true }}
      page={[hasOwnPage ? page : [], isMissing ? usage : []].flat()}
      ground="tinted"
      scrollProps={{ showsVerticalScrollIndicator: false }}
      contentStyle={styles.scrollView}
    >
      {(hasOwnPage || ofDashboard) && (
        <UsageDetailTabView
          aemContent={hasOwnPage ? block : ofDashboard}
          loadData={route.params?.data}
          showLoadMore
          initialLoad={5}
          style={styles.usageDetailContainerStyle}
        />
      )}
    </Screen>
  );
}
