import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { Flag, type FlagCode } from '@/components/icons/flags';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import type { PlanCountry } from '@/components/popups/CountriesDisplayPopup';
import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks } from './offerStyles';

const names = {
  AU: 'Australia',
  CA: 'Canada',
  CZ: 'Czech Republic',
  FR: 'France',
  HU: 'Hungary',
  IS: 'Israel',
  LU: 'Luxembourg',
  NO: 'Norway',
  RO: 'Romania',
  SP: 'Spain',
  US: 'United States',
} as const satisfies Partial<Record<FlagCode, string>>;

/** Countries that offers name by a code alone. */
export const flagMapping = Object.fromEntries(
  Object.entries(names).map(([code, name]) => [code, { name, flag: <Flag code={code as FlagCode} /> }]),
);

interface CountryFlagProps {
  /** A country as the content has it; in the grid, a code. */
  flag: PlanCountry | string;
  horizontal?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const flagSize = { width: 30, height: 30 };

export function CountryFlag({ flag, horizontal, containerStyle }: CountryFlagProps) {
  const reskin = useReskinStyle();
  const look = [styles.name, reskin(ReskinTypes.font, offerLooks.small)];
  if (typeof flag !== 'string') {
    return (
      <View style={[horizontal && styles.column, containerStyle]}>
        <ImageSvgUri iconUri={flag.countryFlag} imageStyle={flagSize} svgStyle={flagSize} />
        <Text testID={TEST_IDS.COUNTRYFLAG_LABEL_NAME} style={[look, styles.centred]}>
          {flag.countryName}
        </Text>
      </View>
    );
  }
  const known = flagMapping[flag];
  return (
    <View style={[styles.row, containerStyle]}>
      {known?.flag}
      <Text testID={TEST_IDS.COUNTRYFLAG_LABEL_FLAG} style={look}>
        {known?.name ?? flag}
      </Text>
    </View>
  );
}

interface CountryFlagListProps {
  flagList?: readonly (PlanCountry | string)[] | null;
  /** Side by side in a row that scrolls; else two by two. */
  horizontalScroll?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The countries that an offer covers. */
export function CountryFlagList({ flagList, horizontalScroll, style }: CountryFlagListProps) {
  const flags = flagList ?? [];
  if (!horizontalScroll) {
    return (
      <View style={[styles.grid, style]}>
        {flags.map((flag, index) => (
          <CountryFlag key={index} flag={flag} containerStyle={styles.half} />
        ))}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={styles.line}
    >
      {flags.map((flag, index) => (
        <CountryFlag key={index} horizontal flag={flag} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // So close that a phone shows part of a fifth flag, which tells that the row goes on.
  line: { flexDirection: 'row', columnGap: 4, paddingVertical: 4 },
  column: { alignItems: 'center', minWidth: 72, rowGap: 6 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  half: { width: '50%', minHeight: 32 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 9 },
  name: { flexShrink: 1, fontSize: 12, color: Theme.primaryColors.darkChambray, ...roboto('400') },
  centred: { textAlign: 'center' },
});
