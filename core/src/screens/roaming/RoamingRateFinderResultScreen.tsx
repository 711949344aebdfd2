import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ROAMINGRATESFINDERRESULT, TRAVELSIM_BANNER } from '@/common/constants/contentTypes';
import { ONE_SECOND_DELAY } from '@/common/constants/timings';
import { useLater } from '@/common/hooks/timers';
import { getScreenHeight } from '@/common/screen/scale';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { Screen } from '@/components/layout/Screen';
import { CountriesDisplayPopup } from '@/components/popups/CountriesDisplayPopup';
import { Body } from '@/components/text/Body';
import { fetchRoamingRateFinderResultContentRequest } from '@/content/aemUser';
import { useBlockCode } from '@/content/blocks/featureBlocks';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { useContentPage } from '@/content/useContentPage';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CountrySections } from './results/CountrySections';
import { DestinationBar } from './results/DestinationBar';
import type { ResultsContent } from './results/resultsContent';
import { useDestination } from './results/useDestination';
import { useResultEvents } from './results/useResultEvents';
import { useSectionScroll } from './results/useSectionScroll';

const selectIsSending = ({ apiUser }: RootState) => apiUser.faqUserFeedback.status === 'loading';

/** What a country costs, and what there is to buy for the trip. */
export function RoamingRateFinderResultScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'RoamingRateFinderResultScreen'>) {
  const { offerUrl } = params;
  const { t } = useTranslation();
  const { later } = useLater();
  const [showsCountries, setShowsCountries] = useState(false);
  const isSending = useSelector(selectIsSending);
  const blocks = useBlockCode('FAQs');
  const page = useContentPage(fetchRoamingRateFinderResultContentRequest, { input: offerUrl, always: true });
  const block: ResultsContent | undefined = page.data?.[ROAMINGRATESFINDERRESULT];
  const content = block ?? {};
  const title: string = page.data?.header?.title || t('pricesAbroad');
  const country = useDestination(params, block);
  const scroll = useSectionScroll(params, country.offersInApp.length > 0);
  useResultEvents(country, page.data && title, params);

  // The bar stays while a country loads, and takes another one when that has failed.
  const { isLoading, retry } = country;
  const prices = { status: isLoading ? 'loading' : 'success', data: true, retry() {} } as const;
  // What they have read before can be used while it is asked for again.
  const shown = page.data ? ({ ...page, status: 'success' } as const) : page;
  return (
    <Screen
      title={shown.status === 'loading' ? '' : title}
      page={[shown, blocks, prices]}
      isBusy={isSending}
      ground="tinted"
      scrollRef={scroll.scrollRef}
      contentStyle={styles.page}
      banner={<DestinationBar {...country} content={content} onChoose={country.choose} />}
    >
      {!isLoading && (
        <>
          {retry ? (
            <View style={styles.failure}>
              <Body style={styles.centred}>{t('somethingWentWrongPleaseTryAgain')}</Body>
              <Button outline onPress={retry}>
                {t('tryAgain')}
              </Button>
            </View>
          ) : null}
          {country.countryData && (
            <CountrySections
              country={country}
              content={content}
              banner={page.data?.[TRAVELSIM_BANNER]}
              params={params}
              navigation={navigation}
              scroll={scroll}
              onShowCountries={() => later(ONE_SECOND_DELAY, () => setShowsCountries(true))}
            />
          )}
          {renderAEMUI(
            { status: 'success', data: page.data },
            navigation,
            ScreenMap.RoamingRateFinderResultScreen,
            undefined,
            undefined,
            { offerUrl },
          )}
        </>
      )}
      <CountriesDisplayPopup
        visible={showsCountries}
        countryList={content.countryList}
        onClose={() => setShowsCountries(false)}
        flatListStyle={{ maxHeight: getScreenHeight() / 2 }}
      />
    </Screen>
  );
}

/** Blocks bring their own margins. */
const styles = StyleSheet.create({
  page: { gap: 0, padding: 0 },
  failure: { gap: 20, padding: 20, paddingBottom: 0 },
  centred: { textAlign: 'center' },
});
