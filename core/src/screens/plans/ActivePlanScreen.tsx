import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UserPlanType } from '@/common/enums/users';
import { PAGE_MARGIN } from '@/components/cards/cardStyles';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/navigation/moveTo';
import { contractMonthsOf } from '@/screens/contracts/contractMonths';
import { useFetchPurchaseEligibility } from '@/state/purchase/useFetchPurchaseEligibility';
import { useSelectedNumber } from '@/state/user/useSelectedNumber';
import { ChangePlanCard } from './manage/ChangePlanCard';
import { ContactCards, FullPage, type LinkedPage } from './manage/ContactCards';
import { ContractCard } from './manage/ContractCard';
import { ManagedPlans } from './manage/ManagedPlans';
import { useManageContent } from './manage/manageContent';
import { NoNumber } from './manage/NoNumber';
import { NumberPicker } from './manage/NumberPicker';
import { OptionsCard } from './manage/OptionsCard';
import { textsFor } from './manage/planRules';
import { usePlanLock } from './planCard/usePlanLock';
import { RenewalDialogs } from './renewal/RenewalDialogs';
import { useAutoRenew } from './renewal/useAutoRenew';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    ActivePlansScreen: {
      /** Anything but "plans" lists the add-ons; nothing, or 0, lists the plans too. */
      productType?: string | 0;
      /** Why the plan of the selected number can't be changed now, as far as the opening page knows. */
      cantChangePlanMessage?: string | false;
      /** Links send it. No number can be added here either way. */
      hidenewSim?: boolean;
      startJourneyTouchPoint?: string;
    };
  }
}

/** The plans of the selected number: whether they renew, what they hold, and the ways to another. */
export function ActivePlanScreen({ navigation, route }: ScreenProps<'ActivePlansScreen'>) {
  const { t } = useTranslation();
  const { productType, cantChangePlanMessage, startJourneyTouchPoint } = route.params ?? {};
  useFetchPurchaseEligibility();
  const content = useManageContent();
  const number = useSelectedNumber();
  const planLock = usePlanLock(cantChangePlanMessage);
  const renewal = useAutoRenew(navigation, number.reload);
  const [isContractOpen, setContractOpen] = useState(true);
  const [isContractLoading, setContractLoading] = useState(false);
  const [linkedPage, setLinkedPage] = useState<LinkedPage>();
  const closePage = () => setLinkedPage(undefined);

  const { data, isPrepaid } = number;
  const hasContract = data?.userBillingType?.toUpperCase() === 'POSTPAID' && Boolean(content.contract);
  const options = textsFor(content.textGroups, isPrepaid ? UserPlanType.PREPAID : UserPlanType.POSTPAID);

  return (
    <Screen
      title={content.title || t('activePlans')}
      header={{ showActionIcons: true }}
      onBack={linkedPage && closePage}
      isBusy={number.isLoading || renewal.isBusy || isContractLoading}
      ground="tinted"
      scrolls={false}
    >
      {linkedPage && <FullPage page={linkedPage} onClose={closePage} />}
      {/* The cards keep what they know while a page takes their place. */}
      <ScrollView style={linkedPage && styles.hidden} contentContainerStyle={styles.cards}>
        <NumberPicker
          number={number}
          opensList={content.opensNumberList}
          navigation={navigation}
          onOtherContract={() => setContractOpen(false)}
        />
        {!number.phone && (
          <View style={styles.notice}>
            <NoNumber navigation={navigation} />
          </View>
        )}
        {number.hasFailed && (
          <View style={styles.notice}>
            <BrokenPage onTryAgain={number.reload} />
          </View>
        )}
        {data && (
          <ManagedPlans
            data={data}
            content={content}
            renewal={renewal}
            productType={productType}
            {...planLock}
            navigation={navigation}
            onAddonStatusChanged={number.reload}
          />
        )}
        {hasContract && (
          <ContractCard
            msisdn={number.phone}
            aemContent={content.contract}
            contractDurationInfo={contractMonthsOf(data)}
            showCancelButton={Boolean(content.dashboardPlans?.enablePostpaidContractOptions)}
            showTab={isContractOpen}
            setShowTab={setContractOpen}
            showLoading={setContractLoading}
            navigation={navigation}
          />
        )}
        {data && <OptionsCard texts={options} isPrepaid={isPrepaid} navigation={navigation} />}
        {hasContract && <ContactCards onOpenPage={setLinkedPage} />}
        {data && content.changePlan && (
          <ChangePlanCard
            texts={content.changePlan}
            data={data}
            navigation={navigation}
            startJourneyTouchPoint={startJourneyTouchPoint}
          />
        )}
      </ScrollView>
      <RenewalDialogs renewal={renewal} content={content} navigation={navigation} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  cards: { flexGrow: 1, paddingTop: 20, paddingBottom: 48 },
  notice: { flexGrow: 1, marginHorizontal: PAGE_MARGIN, overflow: 'hidden', borderRadius: 12 },
  hidden: { display: 'none' },
});
