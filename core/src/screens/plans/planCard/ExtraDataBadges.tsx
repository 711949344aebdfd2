import { StyleSheet, View } from 'react-native';
import { BADGE_SUCCESS_STRONG } from '@/common/constants/styling';
import { scale } from '@/common/screen/scale';
import { Badge } from '@/components/kit/Badge';
import { TEST_IDS } from '@/components/testIds';

interface ExtraDataBadgesProps {
  /** "+5GB". */
  labels?: string[];
  accessibilityID?: string;
}

/** The extra data that comes with a plan or an offer, a badge each. */
export function ExtraDataBadges({ labels, accessibilityID = '' }: ExtraDataBadgesProps) {
  if (!labels?.length) return null;
  return (
    <View testID={accessibilityID + TEST_IDS.EXTRA_DATA_BADGE} style={styles.row}>
      {labels.map((label, index) => (
        <Badge
          key={index}
          isRounded
          size="medium"
          variant={BADGE_SUCCESS_STRONG}
          text={label}
          containerStyle={styles.badge}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  badge: { marginLeft: scale(8) },
});
