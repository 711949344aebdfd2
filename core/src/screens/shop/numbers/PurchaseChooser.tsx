import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { OutlineInfoLinkAIcon } from '@/components/cards/OutlineInfoLinkAIcon';
import { images } from '@/components/kit/images';
import { isForNewCustomersOnly } from '@/components/purchase/explainRefusal';
import { useConfigJs } from '@/content/configJs';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useCustomer } from '@/state/user/useCustomer';
import { ChooserFrame } from './ChooserFrame';
import { areAllInDunningTrue, mergeWithDunning, selectedOf } from './numberChoices';
import { SimListComponent } from './SimListComponent';
import { useAccountNumbers } from './useAccountNumbers';
import { useBuyForNumber } from './useBuyForNumber';

/** Asks which number an offer or a top-up is for. */
export function PurchaseChooser(props: ScreenProps<'SimListScreen'>) {
  const { navigation, route } = props;
  const { plan } = route.params ?? {};
  const current = useCustomer(({ number }) => number);
  const contracts = useSelector(({ apiUser }: RootState) => apiUser.userPostpaidStatus.data?.contracts);
  const config = useConfigJs();
  const account = useAccountNumbers();
  const { buy, isAdding, isRefused, forgetRefusal } = useBuyForNumber(navigation, route.params ?? {});
  const [tapped, setTapped] = useState<string>();

  const numbers = mergeWithDunning(account.data ?? [], contracts);
  const selected = selectedOf(numbers, tapped, current);
  const isBlocked = isRefused || Boolean(selected?.isInDunning);
  const mayContinue = selected && !isBlocked && !areAllInDunningTrue(contracts);
  const isTopUp = plan?.planName === 'topUp';

  const openOtherPlans = () => {
    moveTo(navigation, 'push', ScreenMap.ProductsScreen, { OfferUrl: config.linkToExistingCustomerBundle });
    forgetRefusal();
  };

  return (
    <ChooserFrame
      {...props}
      numbers={account}
      isBusy={isAdding}
      onContinue={
        mayContinue ? () => buy(selected.msisdn, !tapped && selected.msisdn === current) : undefined
      }
    >
      {(texts) => (
        <>
          {isBlocked && isForNewCustomersOnly(plan) && (
            <Touchable role="link" onPress={openOtherPlans}>
              <OutlineInfoLinkAIcon
                text={config.alertMessageExistingCustomer}
                linkButton={config.generalLabels?.clickHereLabel}
                rightIcon={<images.icons.arrowExternalLink width={16} height={16} />}
                style={{ marginHorizontal: 0, marginVertical: 0 }}
              />
            </Touchable>
          )}
          <SimListComponent
            planText={isTopUp ? texts.topUpHeading || 'Top up Plan' : plan?.planName}
            selectSimText={
              isTopUp ? texts.topUpSubTitle : texts.updatePlanSubTitle || 'Select the sim for your plan'
            }
            currentBalText={isTopUp ? texts.currentBalanceText || 'Current Balance' : undefined}
            data={numbers}
            selectedMsisdn={selected?.msisdn}
            onPress={({ msisdn }) => {
              setTapped(msisdn);
              forgetRefusal();
            }}
          />
        </>
      )}
    </ChooserFrame>
  );
}
