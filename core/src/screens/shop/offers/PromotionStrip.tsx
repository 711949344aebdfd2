import { type ColorValue, Text, View } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { TEST_IDS } from '@/components/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks, offerStyles as styles } from './offerStyles';

interface PromotionStripProps {
  text?: string | null;
  color?: ColorValue | null;
  /** In the dark colour of the brand. */
  isStrong?: boolean;
}

/** What an offer costs less or holds more, across the top of its card. */
export function PromotionStrip({ text, color, isStrong }: PromotionStripProps) {
  const reskin = useReskinStyle();
  if (!text) return null;
  return (
    <View
      style={[
        styles.strip,
        isStrong && styles.strongStrip,
        reskin(ReskinTypes.bg, offerLooks.strip),
        color ? { backgroundColor: color } : null,
      ]}
    >
      <Text
        {...testIDForText(TEST_IDS.BUYPLANCARDV_LABEL_BANNER)}
        style={[
          styles.stripText,
          isStrong && styles.strongStripText,
          reskin(ReskinTypes.font, offerLooks.onStrip),
        ]}
      >
        {text}
      </Text>
    </View>
  );
}
