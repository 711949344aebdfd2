import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Config } from '@/common/config/config';
import * as types from '@/common/constants/contentTypes';
import { dayjs } from '@/common/dates/dayjs';
import { EExtraBoltonsStatusId, EPostpaidAddonType } from '@/common/enums/plans';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import type { DashboardPlan, ExtraBolton } from '@/gateway/graphql/documents/dashboard';
import { ActivePlanVerticalStatsNew } from '@/screens/plans/ActivePlanVerticalStatsNew';
import { ExtraBoltOns } from '@/screens/plans/extras/ExtraBoltOns';
import type { PlanListProps } from '@/screens/plans/planCard/usePlanList';
import { AutoRenewConfirmationModal } from '@/screens/plans/renewal/AutoRenewConfirmationModal';
import { RenewSuccessConfirmationModal } from '@/screens/plans/renewal/RenewSuccessConfirmationModal';
import { AutoTopUpModal } from '@/screens/plans/topUp/AutoTopUpModal';
import { getTopUpDataRequest } from '@/state/apiMinor';
import { store } from '@/store';
import { type CustomerProps, showCustomerGallery } from './customer';

const tell =
  (what: string) =>
  (...told: unknown[]) =>
    console.info(what, ...told);
const inDays = (days: number) => dayjs().add(days, 'day').toISOString();

/** The customer's plans, after `change` has made something of the first one. */
const plans =
  (change: Partial<DashboardPlan> = {}, more: Partial<PlanListProps> = {}) =>
  ({ data, page }: CustomerProps) => {
    const [first, ...others] = data.plans;
    const plansList = Object.keys(change).length ? [{ ...first, ...change }] : [first, ...others];
    return (
      <ActivePlanVerticalStatsNew
        planType="plans"
        plansList={plansList}
        dashboardData={data}
        aemContent={page[types.GET_DASHBOARD_PLANS]}
        fromDashboard={data.userBillingType === 'PREPAID'}
        buttonText={page[types.GET_DASHBOARD_PLANS].manageLabel}
        onButtonPress={tell('another plan')}
        infoIconPressCallback={tell('details')}
        autoRenewSwitchCallback={tell('renewal')}
        {...more}
      />
    );
  };

/** Unknown to the content, so that the back end's name shows. */
const ownName = { offerId: '1', name: 'Familien-Datenvorratspaket mit Auslandstelefonie' };

const recurring = {
  isAutoRenew: false,
  isForbiddenTurnOff: false,
  expiryDate: inDays(3),
  price: 10,
  discountedPrice: null,
  discountExpiryDate: null,
  isRecurringAllowed: true,
};

const extra = (addonType: string, statusId: number, more: Partial<ExtraBolton> = {}): ExtraBolton => ({
  offerId: `2${statusId}${addonType.length}`,
  name: addonType.toLowerCase().replaceAll('_', ' '),
  cost: 550,
  statusId,
  endDate: null,
  addonType,
  ...more,
});
const { ACTIVE, PENDING_END, ACTIVATION_FAILED } = EExtraBoltonsStatusId;
const extraBoltons = [
  extra(EPostpaidAddonType.INTERNATIONAL_MINUTES_AND_TEXTS, ACTIVE, { endDate: inDays(12) }),
  extra(EPostpaidAddonType.UNLIMITED_MINUTES_AND_TEXTS, PENDING_END, { endDate: inDays(12.5) }),
  extra(EPostpaidAddonType.INTERNET_SPEED150_MBPS, 3),
  extra(EPostpaidAddonType.INTERNET_SPEED150_MBPS, ACTIVATION_FAILED),
];
const cap = extra(EPostpaidAddonType.OOB_PROTECTION, ACTIVE, { offerId: '319937' });

const extras =
  (more: Dynamic = {}) =>
  ({ data }: CustomerProps) => (
    <ExtraBoltOns
      extraBoltons={extraBoltons}
      dashboardAll={{ ...data, planVersion: 4 }}
      infoIconPressCallback={tell('explanation')}
      onChangeSwitch={tell('changed')}
      {...more}
    />
  );

function Opened({
  name,
  children,
}: {
  name: string;
  children(isOpen: boolean, close: () => void): ReactNode;
}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ marginHorizontal: 20 }}>
      <Button outline onPress={() => setOpen(true)}>
        {name}
      </Button>
      {children(isOpen, () => setOpen(false))}
    </View>
  );
}

function Dialogs({ page }: CustomerProps) {
  useEffect(() => {
    store.dispatch(getTopUpDataRequest({ channelName: 'App', countryCode: Config.countryCode ?? '' }));
  }, []);
  const aemContent = page[types.GET_DASHBOARD_PLANS];
  const topUp = (show: boolean, onPressCancel: () => void) => ({
    show,
    onPressCancel,
    onPressSaveAutoTopUp: tell('save'),
    showPayments: tell('pay'),
    aemContent: page[types.GET_DASHBOARD_MY_BALANCE_CARD],
  });
  return (
    <View style={{ gap: 12 }}>
      <Opened name="End a renewal">
        {(show, close) => (
          <AutoRenewConfirmationModal
            show={show}
            onPressConfirm={close}
            onPressCancel={close}
            aemContent={aemContent}
          />
        )}
      </Opened>
      <Opened name="Renewal changed">
        {(show, close) => (
          <RenewSuccessConfirmationModal show={show} onPressClose={close} aemContent={aemContent} />
        )}
      </Opened>
      <Opened name="Set up automatic top-up">
        {(show, close) => (
          <AutoTopUpModal
            {...topUp(show, close)}
            defaultTopUValue={0}
            defaultCapValue={0}
            defaultAutoTopUpFlag={false}
          />
        )}
      </Opened>
      <Opened name="Change automatic top-up">
        {(show, close) => (
          <AutoTopUpModal
            {...topUp(show, close)}
            defaultTopUValue={10}
            defaultCapValue={50}
            defaultAutoTopUpFlag
          />
        )}
      </Opened>
    </View>
  );
}

showCustomerGallery('Plans and extras', [
  ['The customer’s own', plans()],
  [
    'Nothing left, and it ends soon',
    plans({
      ...ownName,
      expiration: inDays(0.1),
      data_left: 0,
      isUnlimitedCalls: false,
      total_call: 300,
      call_left: 0,
      isUnlimitedSms: false,
      total_sms: 100,
      sms_left: 1,
      recurring,
    }),
  ],
  [
    'Expired',
    plans({ expiration: inDays(-2), data_left: 0, recurring: { ...recurring, isAutoRenew: true } }),
  ],
  ['Unlimited', plans({ isUnlimitedData: true, isUnlimitedIntCalls: true })],
  [
    'No data abroad for some days, and the plan can’t be changed',
    plans(
      {
        roamingDataExists: true,
        roamingBlockingDetails: { isRoamingBlocked: true, blockingRemainingDays: 5 },
      },
      { cantChangePlanMessage: 'Your discount starts soon. Until then, your plan stays as it is.' },
    ),
  ],
  ['No add-ons', plans({}, { planType: 'addOns', plansList: [] })],
  ['Extras of a contract', extras()],
  ['Extras, a promotion runs', extras({ cantChangePlanMessage: 'So', cantChangePlanActivePromo: true })],
  ['Extras, the plan is too small', extras({ hideExtras: true })],
  ['Data cap', extras({ extraBoltons: [cap], dataCap: true })],
  ['Extras side by side', extras({ horizontal: true })],
  ['Dialogs', Dialogs],
]);
