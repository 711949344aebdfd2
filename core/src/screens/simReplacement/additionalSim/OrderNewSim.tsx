import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getExcomEntryPoint, logTabViewItemListFromAEM } from '@/analytics/productLists';
import { Config } from '@/common/config/config';
import { GET_IMAGE_TYPE, GET_TEXT_DATA } from '@/common/constants/contentTypes';
import { JourneyName, StartJourneyTouchPoint } from '@/common/enums/journeys';
import { toContentUrl } from '@/common/links/url';
import { isAllowedTouchpointAnalytics } from '@/common/purchase/addOnEntryPoints';
import { isUserLoggedIn } from '@/common/user/userState';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { fetchOrderFreeSimContentRequest } from '@/content/aemPurchase';
import { useBlockCode } from '@/content/blocks/featureBlocks';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { pageTags } from '@/content/blocks/textStyles';
import { ofThisCountry } from '@/content/pageOrigin';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { FieldScrollView } from '@/platform/screen/keyboard';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { selectIsCartBusy } from '@/state/cart/selectIsCartBusy';
import { useCustomer } from '@/state/user/useCustomer';
import { COLORS } from '@/theme/palette';

interface OrderNewSimParams {
  /** The path of the content page. */
  offerUrl?: string;
  /** One of `StartJourneyTouchPoint`. */
  startJourneyTouchPoint?: string;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    OrderNewSim: OrderNewSimParams;
  }
}

const entryPointOf = (touchPoint?: string) =>
  getExcomEntryPoint(
    touchPoint,
    touchPoint === StartJourneyTouchPoint.ShopNow
      ? JourneyName.shopNowAddSim
      : JourneyName.dashboardAddSimBanner,
  );

/** Offers plans for a new SIM. Where none is in the basket yet, it comes with the plan. */
export function OrderNewSim({ navigation, route }: ScreenProps<'OrderNewSim'>) {
  const { startJourneyTouchPoint } = route.params ?? {};
  const offerUrl = route.params?.offerUrl || urlConstants.FETCH_ORDER_FREESIM_URL;
  const dispatch = useDispatch();
  const isAdding = useSelector(selectIsCartBusy);
  const isPrepaid = useCustomer(({ isPrepaid }) => isPrepaid);
  const page = ofThisCountry(
    useContentPage(fetchOrderFreeSimContentRequest, { input: offerUrl, always: true }),
  );
  const blocks = useBlockCode('TabsOfferPlansList', 'OfferPlanListComponent');
  const title = page.data?.object?.header?.title;
  const lastOf = (type: string) => page.data?.array?.findLast((block) => block[':type'] === type);
  const picture: string | undefined = lastOf(GET_IMAGE_TYPE)?.mobileImage;

  // Buying a plan asks for name and address unless the profile has them. A guest has no profile.
  useEffect(() => {
    if (isUserLoggedIn()) dispatch(getFullUserDetailsRequest({ country: Config.countryCode }));
  }, [offerUrl]);

  useEffect(() => {
    const entryPoint = entryPointOf(startJourneyTouchPoint);
    const skip = !isAllowedTouchpointAnalytics(startJourneyTouchPoint);
    logTabViewItemListFromAEM(page, '', 0, 0, entryPoint, entryPoint, skip);
  }, [title]);

  const params = { offerUrl, startJourneyTouchPoint };
  return (
    <Screen
      title={title}
      ground="tinted"
      header={{ showActionIcons: true }}
      page={[page, blocks]}
      isBusy={isAdding}
      scrolls={false}
    >
      <View testID={TEST_IDS.CONTAINER} style={styles.body}>
        <View testID={TEST_IDS.CONTAINER} style={styles.intro}>
          {picture ? (
            <View style={styles.picture}>
              <CachedSvgUri uri={toContentUrl(picture) ?? undefined} width="100%" height={PICTURE_HEIGHT} />
            </View>
          ) : null}
          <HTMLTextComponent
            isFlush
            text={lastOf(GET_TEXT_DATA)?.text}
            tagsStyles={pageTags}
            baseStyle={styles.words}
            navigation={navigation}
          />
        </View>
        <FieldScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.offers}>
          {renderAEMUI(
            { status: 'success', data: page.data },
            navigation,
            ScreenMap.OrderNewSim,
            undefined,
            '',
            params,
            undefined,
            isPrepaid,
          )}
        </FieldScrollView>
      </View>
    </Screen>
  );
}

const PICTURE_HEIGHT = 100;

const styles = StyleSheet.create({
  body: { flex: 1 },
  intro: { gap: 8, paddingHorizontal: 20, paddingVertical: 12, backgroundColor: COLORS.tuvoraWhite },
  picture: { height: PICTURE_HEIGHT },
  words: { textAlign: 'center' },
  offers: { paddingBottom: 48 },
});
