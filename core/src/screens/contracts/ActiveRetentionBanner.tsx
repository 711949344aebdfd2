import { StyleSheet, Text, View } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { PAGE_MARGIN } from '@/components/cards/cardStyles';
import { RetentionPromoIconSvg } from '@/components/icons/things';
import { Alert } from '@/components/kit/Alert';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export interface ActiveRetentionBannerProps {
  text?: string;
  /** Draws an alert where the content has chosen the refreshed look. */
  showBrfAlert?: boolean;
}

/** Says that the reward for a renewed contract runs. */
export function ActiveRetentionBanner({ text, showBrfAlert }: ActiveRetentionBannerProps) {
  const isRefreshed = useConfigJs((config) => config.applicationConfigs?.isReskinEnabled);
  const reskin = useReskinStyle();
  if (!text) return null;
  if (showBrfAlert && isRefreshed) {
    return (
      <Alert title={text} variant="SUCCESS" icon={RetentionPromoIconSvg} additionalStyle={styles.place} />
    );
  }
  return (
    <View role="status" style={[styles.place, styles.banner]}>
      <RetentionPromoIconSvg />
      <Text
        style={[
          styles.text,
          reskin(ReskinTypes.font, { text: TextStyles.largeBody, color: SemanticColors.textOnDark }),
        ]}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: PAGE_MARGIN, marginBottom: 16 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    // The lighter blue of the brand is too pale for white words.
    backgroundColor: Theme.primaryColors.darkBlue,
  },
  text: {
    ...roboto('700'),
    flex: 1,
    fontSize: 14,
    lineHeight: 20,
    color: Theme.monochromeColors.white,
  },
});
