import { View } from 'react-native';
import { TEST_IDS } from '@/components/testIds';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ContractInfoCard } from '@/screens/contracts/ContractInfoCard';
import { NextBillChargeCard } from '@/screens/usage/bills/NextBillChargeCard';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { SectionHeading } from './SectionHeading';

/** What the next bill comes to so far. */
export function NextBill() {
  const { navigation } = useDashboardModel();
  const view = useDashboard(({ blocks, dashboardSnapshot }) => ({
    aemContent: blocks.nextBill,
    billData: dashboardSnapshot?.currentBill,
    latestBill: dashboardSnapshot?.latestBill,
  }));
  return (
    <View>
      {view.aemContent?.heading ? (
        <SectionHeading text={view.aemContent.heading} testId={TEST_IDS.DASHBOARD_NEXTBILL_HEADING} />
      ) : null}
      <NextBillChargeCard
        {...view}
        showMoreDetails
        showMonthlyCharges
        showAdditionalCharges
        onPressMoreDetails={() => moveTo(navigation, 'navigate', ScreenMap.BillDetailsScreen)}
      />
    </View>
  );
}

/** How long the contract runs, and how it ends. */
export function Contract() {
  const { set, navigation } = useDashboardModel();
  const view = useDashboard((view) => ({
    aemContent: view.blocks.contractInfo,
    msisdn: view.phone,
    showTab: view.contractTabOpen,
    contractInfoOTPVerified: view.contractOtpVerified,
    contractDurationInfo: view.contractMonths,
  }));
  return (
    <ContractInfoCard
      {...view}
      navigation={navigation}
      setShowTab={(contractTabOpen) => set({ contractTabOpen })}
      showLoading={(busy) => set(busy ? { busy, contractOtpVerified: false } : { busy })}
    />
  );
}
