import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import type { RootState } from '@/common/store/stateAccess';
import { TEST_IDS } from '@/components/testIds';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import { updateProductAsRecurringRequest } from '@/state/apiPurchase';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';
import { Note, SwitchRow } from './LineCard';
import { useLineTexts } from './lineTexts';

interface RenewalSwitchProps {
  item?: CartItem;
  onChange?(isRecurring: boolean): void;
}

/** Lets the buyer say whether a plan renews. It turns at once, and back if the gateway refuses. */
export function RenewalSwitch({ item, onChange }: RenewalSwitchProps) {
  const { autoRenewLabel, prepaidAutoRenewDesc } = useLineTexts();
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone ?? '');
  const isRecurring = item ? Boolean(item.recurring) : true;
  const [isOn, setOn] = useFollowedState(isRecurring);
  const send = useRequestOutcome(({ apiPurchase }) => apiPurchase.cart, {
    onFailure: () => setOn(isRecurring),
  });

  const turn = (recurring: boolean) => {
    setOn(recurring);
    onChange?.(recurring);
    send(updateProductAsRecurringRequest({ msisdn, item_id: item?.id ?? '', recurring, topUpCap: 0 }));
  };

  return (
    <View style={styles.block}>
      <SwitchRow
        label={autoRenewLabel}
        isOn={isOn}
        onChange={turn}
        labelTestID={TEST_IDS.AUTORENEW_LABEL_TITLE}
        switchTestID={TEST_IDS.TOGGLE_PLANCHECKOUTCARD}
      />
      <Note hasIcon={false} testID={TEST_IDS.AUTORENEW_LABEL_DESC}>
        {prepaidAutoRenewDesc}
      </Note>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
