import { StyleSheet, View } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { scale } from '@/common/screen/scale';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Theme } from '@/theme/palette';

interface PromoSummaryContent {
  icon?: { mobileSrc?: string };
  title?: string;
  /** HTML. */
  promotionDescriptionforMobile?: string;
  promoColors?: {
    promoContainerBackgroundColor?: string;
    promoContainerBorderColor?: string;
    promoTitleTextColor?: string;
  };
}

const { lightChambray, tuvoraChambray, darkChambray } = Theme.primaryColors;

/** A promotion in a few words, in a box. */
export function PromoSummary({ promoSummaryData }: { promoSummaryData: PromoSummaryContent }) {
  const { icon, title, promotionDescriptionforMobile, promoColors = {} } = promoSummaryData;
  const backgroundColor = promoColors.promoContainerBackgroundColor || Theme.monochromeColors.whiteGhost;
  const borderColor = promoColors.promoContainerBorderColor || lightChambray;
  const color = promoColors.promoTitleTextColor || tuvoraChambray;
  return (
    <View
      testID={TEST_IDS.CONTAINER + TEST_IDS.PROMO_SUMMARY}
      style={[styles.box, { backgroundColor, borderColor }]}
    >
      {icon?.mobileSrc ? (
        <CachedSvgUri uri={toContentUrl(icon.mobileSrc) ?? undefined} width={40} height={40} />
      ) : null}
      <View style={styles.words}>
        <Body bold testID={TEST_IDS.PROMO_SUMMARY_TITLE} style={[styles.title, { color }]}>
          {title}
        </Body>
        <HTMLTextComponent isFlush text={promotionDescriptionforMobile} baseStyle={description} />
      </View>
    </View>
  );
}

const description = { fontSize: 14, lineHeight: 20, color: darkChambray };

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 20,
    marginVertical: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  words: { flex: 1, gap: 2 },
  title: { fontSize: scale(18), lineHeight: scale(24) },
});
