import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { extractPromoFromLink } from '@/common/links/contentAddress';
import { isUserLoggedIn } from '@/common/user/userState';
import { Guard } from '@/components/layout/Guard';
import { Screen } from '@/components/layout/Screen';
import { cartOperation } from '@/components/purchase/cartOperation';
import { goHome, moveTo, type Navigation, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { CartPlan } from '@/state/cart/cartPlans';
import { selectIsCartBusy } from '@/state/cart/selectIsCartBusy';
import { DetailItem } from './detail/DetailItem';
import type { DetailParams } from './detail/detailParams';
import { useDetailLinks } from './detail/useDetailLinks';
import { useDetailPage } from './detail/useDetailPage';
import { useViewEvents } from './detail/useViewEvents';
import { useOfferGates } from './offers/useOfferGates';

/** The page of one offer: a plan, an add-on or a bundle for abroad. */
export function BestSimOnlyDealsDetail({ navigation, route }: ScreenProps<'BestSimOnlyDealsDetail'>) {
  const params = route.params ?? {};
  const { OfferUrl, day8RoamingUrl, index, selectedIndex } = params;
  // A link may bring another offer to the page that is open: it begins anew.
  const opening = [OfferUrl, day8RoamingUrl, index, selectedIndex].join();
  return <OfferPage key={opening} navigation={navigation} params={params} />;
}

function OfferPage({ navigation, params }: { navigation: Navigation; params: DetailParams }) {
  const { detailedViewPlans, isNotification, analyticsData, isInboxNotification, isOrderFreeSimFlow } =
    params;
  const { mode, offer, address, title, page, selectedTab, selectTab } = useDetailPage(params);
  const isAdding = useSelector(selectIsCartBusy);
  const gates = useOfferGates({ navigation });
  const links = useDetailLinks(offer);
  const promoCode = extractPromoFromLink(address) ?? undefined;
  useViewEvents(offer, params);

  const putInCart = () => {
    void cartOperation(
      offer as CartPlan,
      navigation,
      detailedViewPlans,
      params.screenName,
      promoCode,
      isNotification,
      analyticsData,
      isOrderFreeSimFlow,
      address,
      params.analyticsJourneyName,
      { simoPlanDataEntryPoints: params.simoPlanData },
    );
    if (isNotification || analyticsData) {
      LogsManager.getInstance().logInboxRetentionStart(isNotification, analyticsData, offer?.planName);
    }
  };

  const buy = () => {
    if (!offer) return;
    const hasNoNumber = params.userSessionResponse?.data?.getSessionStatus?.msisdn === null;
    if (isUserLoggedIn() && hasNoNumber) goHome(navigation);
    else gates.ifRegistered(putInCart);
  };

  const backToMessage = () => {
    moveTo(navigation, 'back');
    LogsManager.getInstance().logBackButtonPress(ScreenMap.NotificationInboxScreen);
  };

  return (
    <Screen
      title={title || (page.status === 'loading' ? '' : null)}
      header={{ isInboxNotification }}
      onBack={isInboxNotification ? backToMessage : undefined}
      page={page}
      isBusy={isAdding}
      ground="tinted"
    >
      {page.data?.map((item, position) => (
        <Guard what="content block" key={position}>
          <DetailItem
            item={item}
            selectedTab={selectedTab}
            promoCode={promoCode}
            hideValidity={detailedViewPlans?.hideValidity}
            hasOneBuyButton={mode === 'list'}
            isOrderFreeSimFlow={isOrderFreeSimFlow}
            onTab={selectTab}
            onBuy={buy}
            onLink={links.onLink}
          />
        </Guard>
      ))}
      {gates.popups}
      {links.popups}
    </Screen>
  );
}
