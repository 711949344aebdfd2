import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { testIDForText } from '@/common/screen/testIds';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { TextBlocks } from '@/components/html/TextBlocks';
import type { PlanCountry } from '@/components/popups/CountriesDisplayPopup';
import { TEST_IDS } from '@/components/testIds';
import { TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CountryFlagList } from './CountryFlagList';
import { offerLooks, offerStyles as styles } from './offerStyles';
import { useProductSheet } from './useProductSheet';

interface PlanCardBandProps {
  text: string;
  /** In the dark colour of the brand. */
  isStrong?: boolean;
  /** Lies half over the card. Else the card lies over its foot. */
  isOverEdge?: boolean;
  onHeight(height: number): void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Says something about the card under it. */
export function PlanCardBand({ text, isStrong, isOverEdge, onHeight, style, textStyle }: PlanCardBandProps) {
  const reskin = useReskinStyle();
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[
        styles.band,
        isOverEdge && styles.bandOverEdge,
        style,
        (isStrong || !style) && reskin(ReskinTypes.bg, offerLooks.strip),
        isStrong && styles.strongStrip,
      ]}
    >
      <Text
        {...testIDForText(TEST_IDS.BUYPLANCARDV_LABEL_BANNER)}
        style={[
          styles.stripText,
          textStyle,
          isStrong && styles.strongStripText,
          reskin(ReskinTypes.font, { text: TextStyles.largeBody }),
        ]}
      >
        {text}
      </Text>
    </View>
  );
}

interface ProductInformationProps {
  label: string;
  /** Of the document on the content host. */
  path: string;
  suffix: string;
}

/** Takes the offer's product information along. */
export function ProductInformation({ label, path, suffix }: ProductInformationProps) {
  const reskin = useReskinStyle();
  const download = useProductSheet(path);
  return (
    <TextIconButton
      accessibilityID={TEST_IDS.BUYPLANV_TEXTBUTTON_INFO + suffix}
      clickEvent={CLICK_EVENTS.PLANDETAILS_POPUP}
      onPress={download}
      style={styles.document}
      textStyle={[styles.documentText, reskin(ReskinTypes.font, offerLooks.link)]}
    >
      {label}
    </TextIconButton>
  );
}

interface ExpandedDetailsProps {
  title?: string;
  list?: string[] | null;
  countries?: readonly (PlanCountry | string)[] | null;
}

/** More about an offer, below its card. */
export function ExpandedDetails({ title, list, countries }: ExpandedDetailsProps) {
  const reskin = useReskinStyle();
  return (
    <View style={styles.body}>
      <TextBlocks
        title={title}
        list={list}
        color={Theme.primaryColors.darkChambray}
        titleTextStyle={styles.listTitle}
        sectionStyle={styles.list}
        listStyle={styles.expandedRows}
      />
      {countries?.length ? (
        <>
          <Text
            {...testIDForText(TEST_IDS.BUYPLANCARDV_LABEL_COUNTRIES)}
            style={[styles.text, reskin(ReskinTypes.font, offerLooks.text)]}
          >
            {`Talk to ${countries.length} countries`}
          </Text>
          <CountryFlagList flagList={countries} />
        </>
      ) : null}
    </View>
  );
}
