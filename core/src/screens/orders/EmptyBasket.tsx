/*
 * Tells the customer that the basket is empty and offers ways out of it. The country decides what
 * fills the screen: the basket page's own texts and buttons, its offer blocks, or the blocks of
 * the dashboard page. The title comes from the basket page in every case, so that page is fetched
 * whatever the country. The header's back button, the hardware back button and the buttons of the
 * page end either in a step back, a followed link or the home screen. A flag remembers that the
 * screen has lost focus, so that a return with plans in the basket moves on at once.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Config } from '@/common/config/config';
import { countryTable } from '@/common/config/countryTable';
import { GET_EMPTY_CART_TEXT, NL_BUTTONS } from '@/common/constants/contentTypes';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { getPreviousRouteFromState } from '@/common/nav/routes';
import { followLink } from '@/common/slots';
import { isUserLoggedIn } from '@/common/user/userState';
import { Button } from '@/components/buttons/Button';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { fetchCartContentRequest } from '@/content/aemPurchase';
import { useBlockCode } from '@/content/blocks/featureBlocks';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { useContentPage } from '@/content/useContentPage';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, moveTo, type ScreenProps } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { allowSecondPress } from '@/platform/screen/SecondPress';
import { plansInCart } from '@/state/cart/cartRules';

/**
 * The ':type' decides how an entry is drawn. Its link is followed only together with an
 * appNavigationLink, and only for a customer who is logged in.
 */
interface Entry {
  ':type'?: string;
  /** HTML, or a button's label. */
  text?: string;
  link?: string;
  appNavigationLink?: string;
}

/** What fills the screen: the texts and buttons of the basket's page, its offers, or those of the dashboard. */
const bodyIn = countryTable(
  { GB: 'texts', NL: 'texts', DE: 'offers', DK: 'offers', FR: 'dashboard' } as const,
  'offers' as const,
);

/** Shows in place of the checkout while the basket holds nothing. */
export function EmptyBasket({ navigation }: ScreenProps<'EmptyBasketScreen'>) {
  const dispatch = useDispatch();
  const body = bodyIn(Config.countryCode);
  const basket = useContentPage(fetchCartContentRequest, { always: true });
  // Fetched only where the dashboard fills the screen. The hook itself still runs on every render,
  // as React requires, so the condition is passed as an option.
  const dashboard = useContentPage(fetchRoVeririDashboardContentRequest, { when: body === 'dashboard' });
  const page = body === 'dashboard' ? dashboard : basket;
  const offerCards = useBlockCode('ShopBuyUpsellingCard');
  // The first element of the page supplies the title and the rest are the entries. Until data
  // arrives the array is empty, so head is undefined and nothing is drawn from it. A page with a
  // head but no entries shows no title either.
  const [head, ...entries] = basket.data?.array ?? [];

  // The current flow is set before the move home, and only for a logged-in customer; a guest goes
  // home with the flow as it was.
  const leave = () => {
    if (isUserLoggedIn()) dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
    goHome(navigation);
  };
  const handleGoBack = () => {
    // The checkout would only lead here again.
    const isOverCheckout = getPreviousRouteFromState(navigation)?.name === ScreenMap.OrderDetailScreen;
    // With no screen to go back to, a step back would do nothing, so home takes its place.
    if (isOverCheckout || !navigationRef.canGoBack()) leave();
    else moveTo(navigation, 'back');
  };
  // A button without an appNavigationLink leads home, even if it has a link. So does each button
  // for a guest.
  const handleEmptyCTA = ({ link, appNavigationLink }: Entry) => {
    if (appNavigationLink && isUserLoggedIn())
      followLink(link, { navigation, appNavigationLink, reset: true });
    else leave();
  };
  // Returning true follows React Native's convention for a back press that has been dealt with,
  // which keeps the default action from running as well.
  const handleBackButtonClick = () => {
    allowSecondPress();
    handleGoBack();
    return true;
  };
  const isFocused = useIsFocused();
  useHardwareBack(handleBackButtonClick, isFocused);

  // Whoever has bought something since passes through: the page would tell them that their basket is empty.
  const hasBeenAway = useRef(false);
  // On the first focus the flag is still false, so nothing happens even if the basket holds plans.
  // Losing focus sets it, and the next focus reads the basket afresh. The effect depends on focus
  // alone: a plan added while the screen stays in front does not move the customer. A ref is
  // enough because the flag never affects what is drawn.
  useEffect(() => {
    if (!isFocused) hasBeenAway.current = true;
    else if (hasBeenAway.current && plansInCart().length && navigationRef.canGoBack())
      moveTo(navigation, 'back');
  }, [isFocused]);

  // For the block layouts renderAEMUI receives the page with its status overwritten by 'success',
  // while Screen gets the real status through its page prop, along with that of the offer cards.
  return (
    <Screen
      title={entries.length ? head?.title : ''}
      header={{ showActionIcons: true, showSearch: true }}
      onBack={handleGoBack}
      page={body === 'texts' ? page : [page, offerCards]}
      ground={body === 'texts' ? 'white' : 'tinted'}
      contentStyle={body === 'texts' ? styles.texts : styles.blocks}
    >
      {body === 'texts'
        ? entries.map((entry, index) => <TextOrButton key={index} entry={entry} onPress={handleEmptyCTA} />)
        : renderAEMUI({ ...page, status: 'success' }, navigation, ScreenMap.EmptyBasketScreen)}
    </Screen>
  );
}

/**
 * An entry of any type other than these two draws nothing, so new content types on the page are
 * skipped without an error.
 */
function TextOrButton({ entry, onPress }: { entry: Entry; onPress(entry: Entry): void }) {
  if (entry[':type'] === GET_EMPTY_CART_TEXT) {
    return (
      <View>
        <AppHtmlRenderer
          isFlush
          source={{ html: entry.text }}
          contentWidth={200}
          baseStyle={styles.centred}
        />
      </View>
    );
  }
  return entry[':type'] === NL_BUTTONS ? (
    <Button
      capitalize
      accessibilityID={TEST_IDS.ORDERHISTORY_LABEL_EMPTYTEXT}
      clickEvent={ScreenMap.DashboardScreen}
      onPress={() => onPress(entry)}
    >
      {entry.text}
    </Button>
  ) : null;
}

const styles = StyleSheet.create({
  texts: { justifyContent: 'center', gap: 24 },
  centred: { textAlign: 'center' },
  // Blocks bring their own margins.
  blocks: { padding: 0, gap: 0 },
});
