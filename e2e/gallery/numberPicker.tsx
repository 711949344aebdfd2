import { useState } from 'react';
import { View } from 'react-native';
import { GET_DASHBOARD_SIM_SWITCH } from '@/common/constants/contentTypes';
import { MultiMsisdnSelectComponent } from '@/components/sims/MultiMsisdnSelectComponent';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { type CustomerProps, showCustomerGallery } from './customer';

function Picker({ page, navigation }: CustomerProps) {
  const { postpaidMultiMsisdnData: numbers = [] } = usePostpaidMultiMsisdn();
  const [chosen, setChosen] = useState(numbers[0]?.msisdn);
  return (
    <View style={{ padding: 20, gap: 20 }}>
      <MultiMsisdnSelectComponent
        multiMsisdnData={numbers}
        selectedMsisdn={chosen ?? numbers[0]?.msisdn}
        onRefreshMsisdn={({ msisdn }) => setChosen(msisdn)}
        aemContent={page[GET_DASHBOARD_SIM_SWITCH]}
        navigation={navigation}
      />
      <MultiMsisdnSelectComponent selectedMsisdn={numbers[1]?.msisdn} hideSimStatus />
    </View>
  );
}

showCustomerGallery('Choice of a number', [
  ['Of a contract account', (customer) => <Picker {...customer} />],
]);
