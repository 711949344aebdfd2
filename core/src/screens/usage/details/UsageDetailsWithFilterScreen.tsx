import { useTranslation } from 'react-i18next';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/navigation/moveTo';
import { styles } from '../history/historyStyles';
import { UsageDetailWithFilterView } from '../history/UsageDetailWithFilterView';
import { useUsagePage } from '../usageContent';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    UsageDetailsWithFilterScreen: {
      /** "listChartToggle" gives it the look of the list beside the dashboard's chart. */
      designFlow?: string;
      /** The tab that was open on the dashboard. This list has none. */
      data?: number;
    };
  }
}

/** The whole usage history of the account's numbers, in one list. */
export function UsageDetailsWithFilterScreen({
  navigation,
  route,
}: ScreenProps<'UsageDetailsWithFilterScreen'>) {
  const { t } = useTranslation();
  const { page, block } = useUsagePage();
  return (
    <Screen
      title={block?.appHeaderTitle || t('usage')}
      header={{ showActionIcons: true }}
      // Texts that are here already serve until the new ones have come.
      page={page.data ? [] : page}
      ground="tinted"
      scrolls={false}
    >
      <UsageDetailWithFilterView
        navigation={navigation}
        aemContent={block}
        designFlow={route.params?.designFlow}
        style={styles.usageDetailContainerStyle}
      />
    </Screen>
  );
}
