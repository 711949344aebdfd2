import type { ComponentType } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { Header } from '@/components/header/Header';
import { AppLoader } from '@/components/modal/AppLoader';
import { TEST_IDS } from '@/components/testIds';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { refreshDashboard } from './actions/requests';
import { dashboardModals } from './modals/modalTable';
import { DashboardProvider, useDashboard, useDashboardModel } from './model/DashboardModel';
import type { DashboardView } from './model/view';
import { dashboardSections } from './sections/sectionTable';
import { DashboardSteps } from './steps/DashboardSteps';

/** The home of a signed-in customer: the selected number, what it holds, and what can be done about it. */
export function Dashboard({ navigation }: { navigation: Navigation }) {
  return (
    <DashboardProvider navigation={navigation}>
      <DashboardSteps />
      <View style={styles.screen} {...testIDForContainer(TEST_IDS.CONTAINER)}>
        <DashboardHeader />
        <Sections />
        <Loader />
        {dashboardModals.map((modal) => (
          <Shown key={modal.id} {...modal} />
        ))}
      </View>
    </DashboardProvider>
  );
}

function DashboardHeader() {
  const { navigation } = useDashboardModel();
  const { unreadCount, isOverlayOpen } = useDashboard(({ unreadCount, paymentOverlayVisible }) => ({
    unreadCount,
    isOverlayOpen: paymentOverlayVisible,
  }));
  return (
    <Header
      navigation={navigation}
      showActionIcons
      showHelpIcon
      showSearch
      showNotification
      unReadNotification={unreadCount ?? undefined}
      playNotificationBellAnimation={!isOverlayOpen}
      screenType={ScreenMap.DashboardScreen}
    />
  );
}

function Sections() {
  const reskin = useReskinStyle();
  const model = useDashboardModel();
  const refreshing = useDashboard(({ pullRefreshing }) => pullRefreshing);
  // The loader shows that the page refreshes, so the system's sign stays out of sight.
  const refreshControl = (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={() => refreshDashboard(model)}
      tintColor="transparent"
      colors={['transparent']}
      progressBackgroundColor="transparent"
      progressViewOffset={10_000}
    />
  );
  return (
    <ScrollView
      ref={model.scrollRef}
      style={[styles.page, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}
      contentContainerStyle={styles.sections}
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      refreshControl={refreshControl}
    >
      {dashboardSections.map((section) => (
        <Shown key={section.id} {...section} />
      ))}
    </ScrollView>
  );
}

interface ShownProps {
  when(view: DashboardView): boolean;
  Content: ComponentType;
}

/** Draws a section or a pop-up while it is due. Each follows its own condition, so none draws another again. */
function Shown({ when, Content }: ShownProps) {
  return useDashboard(when) ? <Content /> : null;
}

function Loader() {
  return useDashboard(({ loaderVisible }) => loaderVisible) ? <AppLoader isTextVisible /> : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.tuvoraWhite },
  page: { flex: 1, backgroundColor: COLORS.lightGrey },
  sections: { paddingBottom: 24 },
});
