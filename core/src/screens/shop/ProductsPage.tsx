import { Fragment, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { logTabViewItemListFromAEM } from '@/analytics/productLists';
import { ABOUT_SCHEME } from '@/common/constants/contentMarkers';
import { FREEBOLTON } from '@/common/constants/orderResults';
import { PlanType } from '@/common/enums/plans';
import { getCurrentNavigationRoute } from '@/common/nav/routes';
import type { RootState } from '@/common/store/stateAccess';
import { Screen } from '@/components/layout/Screen';
import { mapMboxesToPayload } from '@/content/adobeTargetUtils';
import { fetchPrepaidDetailsFormContentRequest } from '@/content/aemOffers';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { urlConstants } from '@/gateway/urls';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { selectIsCartBusy } from '@/state/cart/selectIsCartBusy';
import { useCustomer } from '@/state/user/useCustomer';
import { FreeAddOnRefusal } from './pages/FreeAddOnRefusal';
import { useFreeAddOn } from './pages/useFreeAddOn';
import { edgeToEdge, useShopPage } from './pages/useShopPage';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    ProductsScreen: {
      /** The page's path. */
      OfferUrl?: string;
      /** The tab of the British plans that opens: 0 for 30 days, 1 for 12 months. */
      planState?: number;
      floatingMenuType?: string;
      analyticsData?: object;
      isInboxNotification?: boolean;
      productType?: string;
      /** Places on the page whose offers may be chosen for the customer. */
      targetMboxName?: string[];
      /** What is bought there is for the free SIM in the basket. */
      isOrderFreeSimFlow?: boolean;
    };
  }
}

const selectIsSending = (state: RootState) =>
  selectIsCartBusy(state) || state.apiUser.faqUserFeedback.status === 'loading';

/** Any page of offers: plans, free add-ons, and whatever a link of the content leads to. */
export function ProductsPage({ navigation, route }: ScreenProps<'ProductsScreen'>) {
  const { planState, floatingMenuType, analyticsData, productType, isOrderFreeSimFlow, ...params } =
    route.params ?? {};
  const offerUrl = params.OfferUrl ?? (route as { OfferUrl?: string }).OfferUrl;
  const url = offerUrl?.replace(ABOUT_SCHEME, '') || urlConstants.FETCH_ALL_SIM_OFFERS_CONTENT_URL;
  const { record, needed, opening } = useShopPage(fetchPrepaidDetailsFormContentRequest, {
    input: { url, mboxes: mapMboxesToPayload(params.targetMboxName ?? []) },
  });
  const isPrepaid = useCustomer(({ isPrepaid }) => isPrepaid);
  const isSending = useSelector(selectIsSending);
  const { buy, isChecking, ...refused } = useFreeAddOn(navigation);
  const title: string | undefined = record.data?.object?.header?.title;

  useEffect(() => {
    if (record.data) void LogsManager.getInstance().logScreen(getCurrentNavigationRoute().toUpperCase());
  }, [record.data]);
  useEffect(() => {
    logTabViewItemListFromAEM(record, floatingMenuType, planState, planState);
  }, [floatingMenuType, planState, title]);

  return (
    <Screen
      title={title}
      header={{ showActionIcons: true, isInboxNotification: params.isInboxNotification }}
      page={needed}
      isBusy={isChecking || isSending}
      ground="tinted"
      contentStyle={edgeToEdge}
    >
      <Fragment key={opening}>
        {renderAEMUI(
          record,
          navigation,
          ScreenMap.ProductsScreen,
          undefined,
          undefined,
          { planState, offerUrl, analyticsData, floatingMenuType, isOrderFreeSimFlow },
          undefined,
          isPrepaid,
          // Links and the shop's submenu have a name each for the page of free add-ons.
          productType === FREEBOLTON ? PlanType.FREE_BOLTON : productType,
          buy,
        )}
      </Fragment>
      <FreeAddOnRefusal {...refused} />
    </Screen>
  );
}
