import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { Screen } from '@/components/layout/Screen';
import { fetchHomeContentRequest, fetchPersonalDetailsContentRequest } from '@/content/aemOffers';
import { useBlockCode } from '@/content/blocks/featureBlocks';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { ofThisCountry } from '@/content/pageOrigin';
import { useContentPage } from '@/content/useContentPage';
import type { ScreenProps } from '@/navigation/moveTo';
import { hideLaunchScreen } from '@/platform/screen/launchScreen';
import { selectIsCartBusy } from '@/state/cart/selectIsCartBusy';

/** The front page of the shop, and the first tab of whoever isn't signed in. */
export function Home({ navigation }: ScreenProps<'HomeScreen'>) {
  const session = useSelector(({ apiUser }: RootState) => apiUser.userSession);
  const isAdding = useSelector(selectIsCartBusy);
  const page = ofThisCountry(useContentPage(fetchHomeContentRequest, { always: true }));
  const code = useBlockCode('HeroProductBanner', 'OfferPlanListComponent', 'trustPilotRatings');
  // Fetched ahead for the checkout.
  useContentPage(fetchPersonalDetailsContentRequest, { always: true });

  useEffect(() => {
    hideLaunchScreen();
  }, []);

  return (
    <Screen
      title={null}
      header={{ showBack: false, showActionIcons: true }}
      page={[page, code]}
      isBusy={isAdding}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      contentStyle={styles.blocks}
    >
      {renderAEMUI({ status: 'success', data: page.data }, navigation, '', undefined, session)}
    </Screen>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 0, padding: 0 } });
