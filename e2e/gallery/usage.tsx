import { useState } from 'react';
import { View } from 'react-native';
import { GET_DASHBOARD_NEXT_BILL, GET_DASHBOARD_USAGE_DETAILS } from '@/common/constants/contentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { Button } from '@/components/buttons/Button';
import { FilterAndSortIconSvg } from '@/components/icons/controls';
import { ScreenMap } from '@/navigation/routes';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { NextBillChargeCard } from '@/screens/usage/bills/NextBillChargeCard';
import { UsageDetailChart } from '@/screens/usage/chart/UsageDetailChart';
import { UsageDetailTabView } from '@/screens/usage/details/UsageDetailTabView';
import { apiUserActions } from '@/state/apiUser';
import { store } from '@/store';
import { type CustomerProps, showCustomerGallery } from './customer';

keyValueStore.setItem(STORAGE_KEYS.Targeting, 'true');

const { search } = window.location;
const settings = {
  enableUsageSetting: true,
  settingsIcon: <FilterAndSortIconSvg width={22} height={22} />,
  onPressSettingsIcon: () => {},
};

function History({ page }: CustomerProps) {
  const [isOff, setOff] = useState(false);
  const turn = () => {
    store.dispatch(
      apiUserActions.getUsageHistorySettingsSuccess({ data: { setting: isOff ? 'FULL' : 'OFF' } }),
    );
    setOff(!isOff);
  };
  return (
    <>
      <UsageDetailTabView
        {...settings}
        aemContent={page[GET_DASHBOARD_USAGE_DETAILS]}
        screenIdentifier={ScreenMap.DashboardScreen}
        onPressViewMoreNavigation={() => {}}
      />
      <View style={{ margin: 20 }}>
        <Button onPress={turn}>Turn the history on or off</Button>
      </View>
    </>
  );
}

/* `&only=Chart` shows one of them. */
const states = Object.entries({
  'Next bill': ({ data, page }: CustomerProps) => (
    <NextBillChargeCard
      billData={data.currentBill}
      latestBill={data.latestBill}
      aemContent={page[GET_DASHBOARD_NEXT_BILL]}
      showMoreDetails
      showMonthlyCharges
      showAdditionalCharges
    />
  ),
  Chart: ({ page }: CustomerProps) => (
    <UsageDetailChart aemContent={page[GET_DASHBOARD_USAGE_DETAILS]} onPressFeedback={() => {}} />
  ),
  'Chart and list': ({ page }: CustomerProps) => (
    <UsageDetailChart
      {...settings}
      aemContent={page[GET_DASHBOARD_USAGE_DETAILS]}
      designFlow="listChartToggle"
      screenIdentifier={ScreenMap.DashboardScreen}
      onPressFeedback={() => {}}
    />
  ),
  Recent: History,
  'On its own page, with a filter': ({ page }: CustomerProps) => (
    <UsageDetailTabView aemContent={page[GET_DASHBOARD_USAGE_DETAILS]} showUsageFilter showLoadMore />
  ),
});
const only = new URLSearchParams(search).get('only');
showCustomerGallery(
  'Usage',
  states.filter(([name]) => !only || name === only),
);
