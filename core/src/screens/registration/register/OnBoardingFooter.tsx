import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getAEMBaseURL } from '@/common/config/countrySettings';
import { CountryListActionSheet } from '@/common/constants/sheetsAndEvents';
import { showToast } from '@/common/errors/toasts';
import { openExternal } from '@/common/links/url';
import { getLanguageCode } from '@/common/locales/language';
import { getNavigationUrl } from '@/common/nav/deepLinks';
import { isAndroid } from '@/common/screen/platform';
import { Touchable } from '@/components/buttons/Touchable';
import { DownIconSvg } from '@/components/icons/arrows';
import type { SelectableCountry } from '@/components/sheets/CountrySelector';
import { showSheet } from '@/components/sheets/showSheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { CountryListItem, OnBoardingContent } from './useRegisterContent';

/** Where a country's website takes orders for a SIM: its front page, unless the content knows the country. */
export function simOrderAddress({ countriesList }: OnBoardingContent, country: string, language: string) {
  const path = getNavigationUrl(countriesList, country, language);
  const isListed = countriesList?.some(({ code }) => code === country);
  if (!path) return isListed ? undefined : getAEMBaseURL(country);
  return `${getAEMBaseURL(country)}/${path.replace(/^\/+/, '')}`;
}

interface OnBoardingFooterProps {
  countryList: CountryListItem[];
  aemContent: OnBoardingContent;
}

/** Leads a visitor without a SIM to the website of a country. Its choice has nothing to do with the form's. */
export function OnBoardingFooter({ countryList, aemContent }: OnBoardingFooterProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const inset = useSafeAreaInsets().bottom;
  const [country, setCountry] = useState<SelectableCountry>();

  const choose = async () => {
    const actionSheetHeading = aemContent.dropdownPlaceholder || t('selectYourCountry');
    const chosen = await showSheet(CountryListActionSheet, {
      payload: { countryList, actionSheetHeading },
    });
    if (chosen) setCountry(chosen.country);
  };
  const order = async () => {
    const address = country && simOrderAddress(aemContent, country.name, await getLanguageCode());
    if (address && !(await openExternal(address))) showToast(t('somethingWentWrong'));
  };

  return (
    <View
      style={[
        styles.band,
        { paddingBottom: 24 + (isAndroid() ? 0 : inset) },
        reskin(ReskinTypes.bg, { color: SemanticColors.bgBrandStrong }),
      ]}
    >
      <Heading level={2} tone="onDark" testID={TEST_IDS.ON_BOARDING_TITLE_TEXT}>
        {aemContent.title}
      </Heading>
      <Body size="small" tone="onDark" testID={TEST_IDS.ON_BOR_DESCRIPTION_TITLE_TEXT}>
        {aemContent.description}
      </Body>
      <View style={styles.row}>
        <Touchable
          testID={TEST_IDS.ON_BOR_COUNTRY_SELECTION_BUTTON}
          onPress={() => void choose()}
          style={styles.button}
        >
          <Body
            size="small"
            tone={country ? 'strong' : 'muted'}
            testID={TEST_IDS.ON_BOR_COUNTRY_SELECTION_TEXT}
            style={styles.words}
          >
            {country?.displayname || aemContent.dropdownHeading || t('country')}
          </Body>
          <DownIconSvg width={11} height={15} />
        </Touchable>
        <Touchable
          testID={TEST_IDS.ON_BOR_MAKE_ORDER_BUTTON}
          disabled={!country}
          onPress={order}
          style={[styles.button, reskin(ReskinTypes.border, { borderRadius: 100 }), !country && styles.off]}
        >
          <Body
            size="small"
            bold
            tone="brand"
            testID={TEST_IDS.ON_BOR_MAKE_ORDER_TITLE_TEXT}
            style={[styles.words, styles.centred]}
          >
            {aemContent.planCTA || t('newSIM')}
          </Body>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 4, padding: 20, backgroundColor: Theme.primaryColors.tuvoraChambray },
  row: { flexDirection: 'row', gap: 10, marginTop: 12 },
  button: {
    flex: 1,
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: COLORS.tuvoraWhite,
  },
  off: { opacity: 0.5 },
  words: { flex: 1 },
  centred: { textAlign: 'center' },
});
