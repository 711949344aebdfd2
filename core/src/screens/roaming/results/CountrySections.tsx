import { StyleSheet, View } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { TravelSimBanner } from '../travelSim/TravelSimBanner';
import { TravelSimProductContainer } from '../travelSim/TravelSimProductContainer';
import type { TravelSimBannerContent } from '../travelSim/travelSimContent';
import { bundlePage } from './bundles';
import { CountryNotes } from './CountryNotes';
import { PayAsYouGoRate } from './PayAsYouGoRate';
import { RoamingAccordian } from './RoamingAccordian';
import { RoamingBundles } from './RoamingBundles';
import type { ResultParams } from './resultParams';
import type { ResultsContent } from './resultsContent';
import type { useDestination } from './useDestination';
import type { useSectionScroll } from './useSectionScroll';

interface CountrySectionsProps {
  country: ReturnType<typeof useDestination>;
  content: ResultsContent;
  banner: TravelSimBannerContent | undefined;
  params: ResultParams;
  navigation: Navigation;
  scroll: ReturnType<typeof useSectionScroll>;
  onShowCountries(): void;
}

/** All that the page says of the chosen country, and sells for it. */
export function CountrySections({
  country: { destination, countryData = {}, offersInApp, travelProducts },
  content,
  banner,
  params,
  navigation,
  scroll: { mark, scrollTo },
  onShowCountries,
}: CountrySectionsProps) {
  const { accordionTitle, accordionData, travelEsim, roamingAddOnsTitle, roamingAddOnsSubTitle } = content;
  const hasBundles = offersInApp.length > 0;
  const hasTravelESims = travelProducts.length > 0;

  const showTravelESims = () => {
    void LogsManager.getInstance().logGeneral(LogType.TRAVEL_ESIM_BANNER_CLICK);
    scrollTo('travelESims');
  };

  return (
    <View style={styles.sections}>
      <CountryNotes countryData={countryData} content={content} />
      {countryData.RLH && accordionTitle && accordionData?.length ? (
        <RoamingAccordian
          title={accordionTitle}
          data={accordionData}
          variant={content.variant}
          collapseAccordionIn={content.collapseAccordionIn}
          countryData={{ ...countryData, roamingCountry: destination.country }}
          aemContent={content}
          onPressCountryPopup={onShowCountries}
        />
      ) : null}
      {hasTravelESims && <TravelSimBanner aemContent={banner} onButtonPress={showTravelESims} />}
      {hasBundles && (
        <View style={styles.heading} onLayout={(event) => mark('bundles', event)}>
          {roamingAddOnsTitle ? <Heading level={2}>{roamingAddOnsTitle}</Heading> : null}
          {roamingAddOnsSubTitle ? <Body>{roamingAddOnsSubTitle}</Body> : null}
        </View>
      )}
      <RoamingBundles
        offers={offersInApp}
        content={content}
        onBuy={(id) =>
          moveTo(
            navigation,
            'navigate',
            ScreenMap.BestSimOnlyDealsDetail,
            bundlePage(id, countryData, params),
          )
        }
      />
      {hasTravelESims && travelEsim && (
        <View onLayout={(event) => mark('travelESims', event)}>
          <TravelSimProductContainer
            selectedCountry={destination}
            navigation={navigation}
            aemContent={travelEsim}
            travelProducts={travelProducts}
            previousParams={params}
          />
        </View>
      )}
      <View style={styles.heading}>
        {content.payGRatesTitle ? <Heading level={2}>{content.payGRatesTitle}</Heading> : null}
        <HTMLTextComponent isFlush text={content.payGRatesDescription} navigation={navigation} />
      </View>
      <PayAsYouGoRate paydata={countryData.paygRates} aemContent={content} countryData={countryData} />
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 20, padding: 20 },
  heading: { gap: 4 },
});
