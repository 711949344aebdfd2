import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { FlatList, SheetManager, type SheetProps } from 'react-native-actions-sheet';
import { CountryListActionSheet } from '@/common/constants/sheetsAndEvents';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ActionSheetFrame } from './ActionSheetFrame';

/** A country to choose. */
export interface SelectableCountry {
  /** No two have the same. */
  name: string;
  /** The dialling code, without "+". */
  code?: string;
  /** The address of its picture. */
  flag?: string;
  displayname?: string;
}

export interface CountryListPayload {
  countryList?: SelectableCountry[];
  actionSheetHeading?: string;
  showCountryCode?: boolean;
}

export interface ChosenCountry {
  country: SelectableCountry;
  /** Its place in the list, from 0. */
  index: number;
}

/** Asks for a country. The sheet closes with the chosen one. */
export function CountrySelector({ payload }: SheetProps<typeof CountryListActionSheet>) {
  const reskin = useReskinStyle();
  const { height } = useWindowDimensions();
  const { countryList = [], actionSheetHeading, showCountryCode } = payload ?? {};
  const line = reskin(ReskinTypes.border, { color: SemanticColors.borderWeak });
  const rowText = reskin(ReskinTypes.font, {
    text: TextStyles.defaultBodyBase,
    color: SemanticColors.textBody,
  });
  return (
    <ActionSheetFrame name={actionSheetHeading} defaultOverlayOpacity={0.2}>
      <Text
        {...testIDForText(TEST_IDS.ON_BOR_PURCHASE_ACTION_SEL_COUNT_TEXT)}
        role="heading"
        style={[
          styles.title,
          reskin(ReskinTypes.font, { text: TextStyles.h3, color: SemanticColors.textHighlight }),
        ]}
      >
        {actionSheetHeading}
      </Text>
      <FlatList
        data={countryList}
        keyExtractor={({ name }) => name}
        style={{ maxHeight: height * 0.65 }}
        contentContainerStyle={styles.list}
        renderItem={({ item: country, index }) => {
          const { code = '', flag, displayname } = country;
          return (
            <Touchable
              testID={TEST_IDS.ON_BOR_COUNTRY_DROPDOWN_LIST + code}
              onPress={() => {
                SheetManager.hide(CountryListActionSheet, { payload: { country, index } });
              }}
              style={[styles.row, index < countryList.length - 1 && [styles.line, line]]}
            >
              <View
                {...testIDForContainer(TEST_IDS.CUSTOM_DROPDOWN_FLAG + code)}
                importantForAccessibility="no"
                style={styles.flag}
              >
                <ImageSvgUri iconUri={flag} imageStyle={flagSize} svgStyle={flagSize} />
              </View>
              {showCountryCode && (
                <Text testID={TEST_IDS.CUSTOM_DROPDOWN + code} style={[styles.code, rowText]}>
                  {`(+${code})`}
                </Text>
              )}
              <Text testID={TEST_IDS.ON_BOR_COUNTRY_LIST + code} style={[styles.name, rowText]}>
                {displayname}
              </Text>
            </Touchable>
          );
        }}
      />
    </ActionSheetFrame>
  );
}

const flagSize = { width: 32, height: 22 };
const rowText = { fontSize: 16, lineHeight: 22, color: Theme.primaryColors.darkChambray };

const styles = StyleSheet.create({
  title: {
    fontFamily: FontsManager('700', FontFamily.Roboto),
    fontSize: 18,
    lineHeight: 24,
    marginVertical: 8,
    color: Theme.primaryColors.tuvoraChambray,
  },
  list: { paddingBottom: 16 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center' },
  line: { borderBottomWidth: 1, borderColor: '#ddd' },
  flag: { ...flagSize, borderRadius: 3, overflow: 'hidden', marginRight: 12 },
  code: { ...rowText, marginRight: 8 },
  name: { ...rowText, flex: 1 },
});
