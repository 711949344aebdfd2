import { StyleSheet, View } from 'react-native';
import { CountryListActionSheet } from '@/common/constants/sheetsAndEvents';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import type { SelectableCountry } from '@/components/sheets/CountrySelector';
import { showSheet } from '@/components/sheets/showSheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { styles as shared } from '@/theme/sharedStyles';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { CountryListItem } from './useRegisterContent';

interface CountryCodeTextProps {
  list: CountryListItem[];
  placeholderText: string;
  /** The place of the country that shows; -1 for none. The caller keeps it. */
  defaultSelectedIndex: number;
  onItemSelected(country: SelectableCountry, index: number): void;
  /** What a screen reader calls the field, before what it holds. */
  label: string;
  accessibilityID?: string;
}

/** The field for a country, which is chosen from a sheet. */
export function CountryCodeText({
  list,
  placeholderText,
  defaultSelectedIndex,
  onItemSelected,
  label,
  accessibilityID,
}: CountryCodeTextProps) {
  const reskin = useReskinStyle();
  const shown = list[defaultSelectedIndex];
  const choose = async () => {
    const chosen = await showSheet(CountryListActionSheet, {
      payload: { countryList: list, actionSheetHeading: placeholderText, showCountryCode: true },
    });
    if (chosen) onItemSelected(chosen.country, chosen.index);
  };

  return (
    <Touchable
      testID={accessibilityID}
      aria-label={`${label}: ${shown ? `+${shown.code} ${shown.displayname}` : placeholderText}`}
      onPress={() => void choose()}
      style={[shared.container, styles.box, reskin(ReskinTypes.border, shared.reskinBorder)]}
    >
      {shown ? (
        <>
          <View testID={TEST_IDS.CUSTOM_DROPDOWN_FLAG + shown.code} style={styles.flag}>
            <ImageSvgUri iconUri={shown.flag} imageStyle={flagSize} svgStyle={flagSize} />
          </View>
          <Body
            size="small"
            testID={TEST_IDS.CUSTOM_DROPDOWN + shown.code}
            tone="muted"
          >{`+${shown.code}`}</Body>
          <Body size="small" testID={TEST_IDS.CUSTOM_DROPDOWN + shown.displayname} style={styles.words}>
            {shown.displayname}
          </Body>
        </>
      ) : (
        <Body size="small" tone="muted" style={styles.words}>
          {placeholderText}
        </Body>
      )}
      {iconMapping.downArrow}
    </Touchable>
  );
}

const flagSize = { width: 30, height: 20 };

const styles = StyleSheet.create({
  box: { height: 'auto', minHeight: 45, alignItems: 'center', gap: 8, backgroundColor: COLORS.tuvoraWhite },
  flag: { ...flagSize, borderRadius: 3, overflow: 'hidden' },
  words: { flex: 1 },
});
