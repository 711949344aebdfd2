import { useState } from 'react';
import { View } from 'react-native';
import { GET_DASHBOARD_ATTACH_ACTIVATE_SIM, GET_DASHBOARD_SIM_SWITCH } from '@/common/constants/contentTypes';
import { Button } from '@/components/buttons/Button';
import { ExpandableSim } from '@/components/sims/ExpandableSim';
import { PostpaidMultiSimList } from '@/components/sims/PostpaidMultiSimList';
import { ActivateSimModal } from '@/screens/sims/attach/ActivateSimModal';
import { AttachSimModal } from '@/screens/sims/attach/AttachSimModal';
import type { NumberRow } from '@/state/contracts/usePostpaidMultiMsisdn';
import { store } from '@/store';
import { type CustomerProps, showCustomerGallery } from './customer';

const selected = () => [
  { id: 1, simStatus: true, mobileNumber: store.getState().oldReducer.userDetails?.phone, selected: true },
];

function Switcher({ data, navigation, isOpen = false }: CustomerProps & { isOpen?: boolean }) {
  return (
    <ExpandableSim
      data={selected()}
      dashboardAll={data}
      navigation={navigation}
      isDashboardLoading={!isOpen}
      toggleExpand={isOpen}
      onRefreshMsisdn={() => {}}
      onPressAddNewNumber={() => {}}
    />
  );
}

const contracts: NumberRow[] = [
  { msisdn: '4915510010001', contractStatus: 'active' },
  { msisdn: '4915510010002', contractStatus: 'dunning', isInDunning: true, repaymentAllowed: true },
  { msisdn: '4915510010003', contractStatus: 'inactive' },
  { msisdn: '4915510010004', contractStatus: 'active', isBlocked: true },
];

function Modals({ page }: CustomerProps) {
  const [shown, setShown] = useState('');
  const texts = page[GET_DASHBOARD_ATTACH_ACTIVATE_SIM];
  const close = () => setShown('');
  return (
    <View style={{ padding: 20, gap: 12 }}>
      <Button onPress={() => setShown('attach')}>Attach</Button>
      <Button onPress={() => setShown('failed')}>Attach, refused</Button>
      <Button onPress={() => setShown('activate')}>Activate</Button>
      {(shown === 'attach' || shown === 'failed') && (
        <AttachSimModal
          aemContent={texts?.attachSimModal}
          aemSimSwitch={page[GET_DASHBOARD_SIM_SWITCH]}
          showErrorText={
            shown === 'failed' ? 'This number is still moving to us. Please try again tomorrow.' : ''
          }
          resetError={() => setShown('attach')}
          onPressContinue={() => setShown('activate')}
          onPressBrowseContinue={close}
          onPressCancel={close}
        />
      )}
      {shown === 'activate' && (
        <ActivateSimModal
          aemContent={texts?.activateSimModal}
          mobileNumber="07700900109"
          onPressEdit={() => setShown('attach')}
          onPressActivate={close}
          onPressCancel={close}
        />
      )}
    </View>
  );
}

showCustomerGallery('Numbers', [
  ['The selected number', (customer) => <Switcher {...customer} />],
  ['Its list', (customer) => <Switcher {...customer} isOpen />],
  [
    'Contracts',
    ({ navigation }) => (
      <View style={{ margin: 20, borderRadius: 12, backgroundColor: '#fff' }}>
        <PostpaidMultiSimList
          multiMsisdnData={contracts}
          selectedData={{ mobileNumber: '4915510010002' }}
          blockedLabel="Gesperrt"
          blockedDescription="Verloren gemeldet"
          navigation={navigation}
        />
      </View>
    ),
  ],
  ['Modals', (customer) => <Modals {...customer} />],
]);
