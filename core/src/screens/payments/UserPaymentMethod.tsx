import { useTranslation } from 'react-i18next';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { Screen } from '@/components/layout/Screen';
import { AppLoader } from '@/components/modal/AppLoader';
import { CardComponentCart } from '@/components/order/result/CardComponentCart';
import { TitleDescInfoCard } from '@/components/rows/TitleDescInfoCard';
import type { ScreenProps } from '@/navigation/moveTo';
import { RefreshControl } from '@/platform/screen/RefreshControl';
import { ChangeAccountModal, ChangeAccountSection, LimitReachedModal } from './bankChange/AccountChangeParts';
import { useAccountChange } from './bankChange/useAccountChange';
import { MethodsSurvey, RemovalAlert } from './methods/MethodPopUps';
import { AddSection, DefaultSection, OtherSections } from './methods/MethodSections';
import { ListFailedCard, NoMethodsCard, PreferredPaymentCard, UserTypeAlert } from './methods/notices';
import { usePaymentCard } from './methods/paymentCardStyles';
import { useAddMethod } from './methods/useAddMethod';
import { useMethodActions } from './methods/useMethodActions';
import { useWallet } from './methods/useWallet';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** `openMenuByDefault` points a customer who has methods but no default to where they choose one. */
    UserPaymentMethodScreen: { openMenuByDefault?: boolean };
  }
}

/** The customer's cards and accounts: which one pays, and how to add, change or remove one. */
export function UserPaymentMethod({ navigation, route }: ScreenProps<'UserPaymentMethodScreen'>) {
  const { t } = useTranslation();
  const card = usePaymentCard();
  const page = useWallet();
  const actions = useMethodActions(navigation, page);
  const adding = useAddMethod(navigation, page);
  const change = useAccountChange(navigation, page);
  const { wallet, content, alert } = page;

  return (
    <>
      <Screen
        title={content.paymentMethodsLabel || t('paymentMethod')}
        header={{ showActionIcons: true, showSearch: true }}
        ground="tinted"
        page={page.isLoading ? { status: 'loading', data: undefined, retry: page.requestList } : []}
        isBusy={actions.isBusy}
        scrollProps={{
          refreshControl: <RefreshControl refreshing={false} onRefresh={page.refreshPaymentMethods} />,
        }}
      >
        {alert ? <UserTypeAlert html={alert} navigation={navigation} /> : null}
        {page.hasNoList && <ListFailedCard onTryAgain={page.requestList} />}
        {wallet.lacksPreferred && <PreferredPaymentCard aemData={content} />}
        {wallet.isEmpty && <NoMethodsCard />}
        <DefaultSection {...page} navigation={navigation} onDelete={actions.deleteDefault} />
        <ChangeAccountSection {...page} onChoose={change.askForNewAccount} />
        <OtherSections
          {...page}
          // Its purpose is served once there is a default.
          openMenuByDefault={route.params?.openMenuByDefault && !wallet.defaultMethod}
          onSetDefault={(method) => change.askForSavedAccount(method) || actions.actionSetDefault(method)}
          onDelete={actions.actionDelete}
        />
        <AddSection {...page} onAdd={adding.initiateAddPayment} />
        {wallet.showsHowItWorks && (
          <TitleDescInfoCard
            titleText={content.howItWorksLabel}
            descriptionText={content.howItWorksDesc}
            style={card}
          />
        )}
      </Screen>
      {(page.isRefreshing || change.isChanging) && <AppLoader isTextVisible />}
      <RemovalAlert content={content} actions={actions} />
      <ChangeAccountModal {...change.question} />
      <LimitReachedModal {...change.limit} navigation={navigation} />
      <CardComponentCart orderId={PAYMENT_UNSUCCESSFUL} bankPaymentDeclined {...adding.declineNotice} />
      <MethodsSurvey navigation={navigation} />
    </>
  );
}
