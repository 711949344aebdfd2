import { StyleSheet, View } from 'react-native';
import { PAGE_MARGIN } from '@/components/cards/cardStyles';
import { RetentionPromoIconSvg } from '@/components/icons/things';
import { Alert } from '@/components/kit/Alert';
import { Body } from '@/components/text/Body';
import { useConfigJs } from '@/content/configJs';
import { Theme } from '@/theme/palette';

export interface ActiveRetentionBannerProps {
  text?: string;
  /** Draws an alert where the content has chosen the refreshed look. */
  showBrfAlert?: boolean;
}

/** Says that the reward for a renewed contract runs. */
export function ActiveRetentionBanner({ text, showBrfAlert }: ActiveRetentionBannerProps) {
  const isRefreshed = useConfigJs((config) => config.applicationConfigs?.isReskinEnabled);
  if (!text) return null;
  if (showBrfAlert && isRefreshed) {
    return (
      <Alert title={text} variant="SUCCESS" icon={RetentionPromoIconSvg} additionalStyle={styles.place} />
    );
  }
  return (
    <View role="status" style={[styles.place, styles.banner]}>
      <RetentionPromoIconSvg />
      <Body size="small" bold tone="onDark" style={styles.text}>
        {text}
      </Body>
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
  text: { flex: 1 },
});
