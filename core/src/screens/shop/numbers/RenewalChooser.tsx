import { useEffect, useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { followLink } from '@/common/slots';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { useRetentionDetails } from '@/state/contracts/useRetentionDetails';
import { selectNumber } from '@/state/user/selectedNumber';
import { useCustomer } from '@/state/user/useCustomer';
import { ChooserFrame } from './ChooserFrame';
import { renewableNumbers, selectedOf } from './numberChoices';
import { SimListComponent } from './SimListComponent';

/** Asks whose contract to renew, and opens the renewal. */
export function RenewalChooser(props: ScreenProps<'SimListScreen'>) {
  const { navigation, route } = props;
  const { renewalFlowData, renewalFlowItem, isNotification, analyticsData } = route.params ?? {};
  const current = useCustomer(({ number }) => number);
  const { dataMulti, loadingMulti, errorMulti, refetch } = useRetentionDetails();
  const [tapped, setTapped] = useState<string>();

  const numbers = renewableNumbers(dataMulti ?? []);
  const selected = selectedOf(numbers, tapped, current);
  const withoutList = errorMulti !== null && !loadingMulti ? 'failure' : 'loading';

  const openRenewal = (msisdn?: string) =>
    followLink(renewalFlowItem?.url, {
      navigation,
      appNavigationLink: renewalFlowItem?.appNavigationLink,
      selectedPromotionLog: renewalFlowData,
      currentSelectedMsisdn: msisdn,
      isNotification,
      analyticsData,
    });
  const renew = (msisdn: string) => {
    void selectNumber(msisdn, 'account');
    if (renewalFlowData) LogsManager.getInstance().logSelectPromotion(renewalFlowData);
    openRenewal(msisdn);
  };
  // A link leads here also those who can't renew yet. The renewal itself tells them.
  const hasNone = Boolean(dataMulti) && !numbers.length;
  useEffect(() => {
    if (!hasNone || !navigation.isFocused()) return;
    moveTo(navigation, 'back');
    openRenewal(current);
  }, [hasNone]);

  return (
    <ChooserFrame
      {...props}
      numbers={{ status: dataMulti ? 'success' : withoutList, data: dataMulti, retry: refetch }}
      onContinue={selected && (() => renew(selected.msisdn))}
    >
      {(texts) => (
        <SimListComponent
          isRenewalFlow
          planText={texts.simSwitchTitle}
          selectSimText={texts.simSwitchSubtitle}
          data={numbers}
          selectedMsisdn={selected?.msisdn}
          onPress={({ msisdn }) => setTapped(msisdn)}
        />
      )}
    </ChooserFrame>
  );
}
