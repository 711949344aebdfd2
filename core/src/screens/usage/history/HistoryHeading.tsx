import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { roboto } from '@/common/screen/fonts';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { TextBlocks } from '@/components/html/TextBlocks';
import { tones } from '@/components/text/tones';
import { getDynamicValues } from '@/content/contentTexts';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { FONTS } from '@/theme/fontTable';
import { useTheme } from '@/theme/ThemeProvider';
import { RECENT_MONTHS } from '../details/UsageHeading';
import type { UsageBlock } from '../usageContent';

interface HistoryHeadingProps {
  aemContent?: UsageBlock;
  /** Whose usage is listed. */
  msisdn?: string;
  isChartListing: boolean;
}

/** Says how far back the list goes and, where an account has several contracts, whose it is. */
export function HistoryHeading({ aemContent, msisdn, isChartListing }: HistoryHeadingProps) {
  const { usageDetailsTabView: looks } = useTheme().components;
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const country = useSelector(() => Config.countryCode);
  const { title, description = '', activityLasts = RECENT_MONTHS } = aemContent ?? {};

  if (isChartListing) {
    return (
      <View style={styles.block}>
        <Text role="heading" style={looks.usageDetailsListChartTitle}>
          {title}
        </Text>
        <Text style={looks.usageDetailsListChartDescription}>
          {getDynamicValues(description, [activityLasts])}
        </Text>
      </View>
    );
  }
  return (
    <TextBlocks
      header={title}
      title={isPostpaidMultiMsisdnEnabled && msisdn ? validateCountryCode(msisdn, country) : undefined}
      description={getDynamicValues(description, [RECENT_MONTHS])}
      color={tones.strong.classic}
      sectionStyle={styles.block}
      headerTextStyle={styles.header}
      titleTextStyle={styles.number}
      descriptionStyle={styles.description}
    />
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 20, marginTop: 34 },
  header: {
    fontFamily: FONTS.TuvoraSans,
    fontSize: 28,
    lineHeight: 34,
    marginBottom: 0,
    color: tones.brand.classic,
  },
  number: { ...roboto('700'), fontSize: 20, lineHeight: 26, marginTop: 4 },
  description: { ...roboto('400'), fontSize: 14, lineHeight: 20, marginTop: 4, marginBottom: 0 },
});
