import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { WhereToCall } from './callRatesContent';

interface SelectCountryProps {
  data: WhereToCall;
  navigation: Navigation;
}

/** The way from a content page to what calls to a country cost. */
export function SelectCountry({ data, navigation }: SelectCountryProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  return (
    <View style={[styles.block, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}>
      <Heading level={1} {...testIDForText(TEST_IDS.SELECTCOUNTRY_LABEL_TITLE)} style={styles.title}>
        {data.title}
      </Heading>
      <SimpleDropDown
        list={data.countries}
        placeholderText={t('selectYourCountry')}
        onItemSelected={(item) => moveTo(navigation, 'navigate', ScreenMap.CallCountryScreen, { item, data })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, padding: 20, backgroundColor: COLORS.tuvoraGrey4 },
  title: { fontSize: 32, lineHeight: 40, textAlign: 'center' },
});
