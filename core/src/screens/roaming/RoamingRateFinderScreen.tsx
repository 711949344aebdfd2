import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { MessageCounts } from '@/analytics/journeyFields';
import { ROAMINGRATESFINDER } from '@/common/constants/contentTypes';
import { Screen } from '@/components/layout/Screen';
import { useBlockCode } from '@/content/blocks/featureBlocks';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { DestinationPanel } from './finder/DestinationPanel';
import type { FinderContent } from './finder/finderContent';
import { TravelIcon } from './finder/TravelIcon';
import { useFinderPage } from './finder/useFinderPage';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    RoamingRateFinderScreen: {
      /** The address of the page. A tab says it in the store. */
      offerUrl?: string;
      /** Where a message led here: what it counts. */
      analyticsData?: MessageCounts;
      isInboxNotification?: boolean;
      startJourneyTouchPoint?: string;
      relevantJourneyType?: string;
    };
  }
}

/** Asks for the country that a customer travels to, before it shows what that costs. */
export function RoamingRateFinderScreen({ navigation, route }: ScreenProps<'RoamingRateFinderScreen'>) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { offerUrl, analyticsData, isInboxNotification, ...journey } = route.params ?? {};
  const { address, page, countries } = useFinderPage(offerUrl);
  const code = useBlockCode('RoamingRateFinderComp', 'SelectCountry', 'FAQs');
  const finder: FinderContent = page.data?.object?.[ROAMINGRATESFINDER] ?? {};
  const isWholePage = finder.variant === 'secondary';
  const strong = reskin(ReskinTypes.color, { color: SemanticColors.textStrong, old: COLORS.tuvoraWhite });
  const { bgWeak, bgHighlight } = SemanticColors;
  const ground = reskin(ReskinTypes.isGBReskinEnabled) ? bgWeak : bgHighlight;

  return (
    <Screen
      title={page.data?.object?.header?.title || t('roamingRateFinder')}
      header={{ isInboxNotification }}
      page={[page, countries, code]}
      ground="tinted"
      contentStyle={
        isWholePage ? styles.blocks : [styles.question, reskin(ReskinTypes.bg, { color: ground })]
      }
    >
      {isWholePage ? (
        renderAEMUI(
          { status: 'success', data: page.data },
          navigation,
          ScreenMap.RoamingRateFinderScreen,
          undefined,
          undefined,
          { ...journey, offerUrl: address },
        )
      ) : (
        <DestinationPanel
          picture={<TravelIcon color={strong} style={styles.picture} />}
          title={finder.title || t('whereTravelling')}
          titleStyle={[styles.title, { color: strong }]}
          placeholder={finder.dropdownLabel}
          continueLabel={finder.continueCtaLabel}
          onContinue={(selectedCountry) =>
            moveTo(navigation, 'navigate', ScreenMap.RoamingRateFinderResultScreen, {
              selectedCountry,
              offerUrl: finder.continueCtaLink,
              analyticsData,
            })
          }
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 0, padding: 0 },
  question: { padding: 0, backgroundColor: COLORS.tuvoraBlue },
  picture: { alignSelf: 'center' },
  title: { fontSize: 26, lineHeight: 39 },
});
