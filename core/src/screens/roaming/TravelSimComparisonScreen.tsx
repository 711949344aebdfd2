import { TravelSimComparisonPageButtonIDs } from '@/common/constants/contentMarkers';
import { onPressRenderHtml } from '@/common/html/pressLink';
import { removeHeaderFooterFromWebURL } from '@/common/links/linkParameters';
import { ContentWebView, useSiteHistory } from '@/components/browser/ContentWebView';
import { Screen } from '@/components/layout/Screen';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { ResultParams } from './results/resultParams';
import { buttonScript } from './travelSim/pageButtons';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    TravelSimComparisonScreen: {
      /** The whole address of the page. */
      url: string;
      headerTitle?: string;
      /** Where the page's own buttons lead. */
      buyPlanButtonLink?: string;
      /** Of the results, which the customer returns to. */
      previousParams?: ResultParams;
    };
  }
}

const { BUY_TRAVEL_PLAN, TRAVEL_LEARN_MORE_BUTTON, ROVERIRI_ADDONS } = TravelSimComparisonPageButtonIDs;

/** The website's page that compares travel eSIMs with bundles for the customer's own SIM. */
export function TravelSimComparisonScreen({ navigation, route }: ScreenProps<'TravelSimComparisonScreen'>) {
  const { url, headerTitle, buyPlanButtonLink = '', previousParams } = route.params ?? {};
  const { page, stepBack } = useSiteHistory();

  const returnToResults = () =>
    moveTo(navigation, 'navigate', ScreenMap.RoamingRateFinderResultScreen, {
      ...previousParams,
      fromTravelComparisonScreen: true,
    });
  const press = (button: string) => {
    if (button === BUY_TRAVEL_PLAN || button === TRAVEL_LEARN_MORE_BUTTON) {
      onPressRenderHtml(undefined, buyPlanButtonLink);
    }
    if (button === ROVERIRI_ADDONS) returnToResults();
  };

  return (
    <Screen title={headerTitle} onBack={() => stepBack() || returnToResults()} scrolls={false}>
      {url ? (
        <ContentWebView
          ref={page}
          address={removeHeaderFooterFromWebURL(url)}
          script={buttonScript}
          onMessage={press}
        />
      ) : null}
    </Screen>
  );
}
