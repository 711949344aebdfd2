import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { PAGE_MARGIN } from '@/components/cards/cardStyles';
import { ExpandableSim } from '@/components/sims/ExpandableSim';
import { MultiMsisdnSelectComponent } from '@/components/sims/MultiMsisdnSelectComponent';
import type { Navigation } from '@/navigation/moveTo';
import { getMultiMsisdnDetailsRequest } from '@/state/apiUser';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import type { useSelectedNumber } from '@/state/user/useSelectedNumber';

interface NumberPickerProps {
  number: ReturnType<typeof useSelectedNumber>;
  /** Whether a prepaid customer may pick another. */
  opensList: boolean;
  navigation: Navigation;
  onOtherContract(): void;
}

/** The number that the page is about, and the way to the others. */
export function NumberPicker({ number, opensList, navigation, onOtherContract }: NumberPickerProps) {
  const dispatch = useDispatch();
  const { phone, data, switchNumber } = number;
  const { isPostpaidMultiMsisdnEnabled, postpaidMultiMsisdnData } = usePostpaidMultiMsisdn();
  // Those of any number: after a switch that failed, this is the way back.
  const hadData = useSelector(({ apiUser }: RootState) => Boolean(apiUser.dashboard.data.getDashboardData));

  if (isPostpaidMultiMsisdnEnabled) {
    return (
      <View style={styles.contracts}>
        <MultiMsisdnSelectComponent
          multiMsisdnData={postpaidMultiMsisdnData}
          selectedMsisdn={phone}
          hideSimStatus
          navigation={navigation}
          onRefreshMsisdn={({ msisdn }) => {
            if (msisdn !== phone) onOtherContract();
            switchNumber(msisdn);
          }}
        />
      </View>
    );
  }
  if (!phone || !hadData) return null;
  const balance = data?.mainBalance?.[0]?.currentAmount ?? 0;
  return (
    <ExpandableSim
      data={[{ id: 1, simStatus: 'Active', balance, mobileNumber: phone, selected: true }]}
      dashboardAll={data}
      screenContainerStyle={styles.first}
      fromDashboard={false}
      hideExpandList={!opensList}
      navigation={navigation}
      onRefreshMsisdn={({ msisdn }) => switchNumber(msisdn)}
      onRefreshNickname={() => dispatch(getMultiMsisdnDetailsRequest())}
    />
  );
}

const styles = StyleSheet.create({
  first: { marginTop: 0 },
  contracts: { marginHorizontal: PAGE_MARGIN, marginBottom: 16 },
});
