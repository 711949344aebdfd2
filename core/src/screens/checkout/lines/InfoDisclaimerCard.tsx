import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { COLORS } from '@/theme/palette';
import { lineStyles } from './LineCard';

interface InfoDisclaimerCardProps {
  messageText?: string;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/** A warning that leads to where it can be put right. */
export function InfoDisclaimerCard({ messageText, onPress, style }: InfoDisclaimerCardProps) {
  const press = () => {
    onPress?.();
    const clickId = TEST_IDS.INFODISCLAIMER_TEXTBUTTON_CLOSE;
    reportPress({ text: messageText, element: CLICK_EVENTS.INFO_DISCLAIMER_CLOSED, clickId });
  };
  return (
    <Touchable
      testID={TEST_IDS.ORDERDETAILS_DISCLAIMER}
      onPress={press}
      style={[lineStyles.row, styles.card, style]}
    >
      <View testID={TEST_IDS.ICON_TRIANGLE_ERROR_YELLOW}>{iconMapping.iconTriangleErrorYellow}</View>
      <Body size="small" testID={TEST_IDS.DISCLAIMER_LABEL_MESSAGE} style={lineStyles.wide}>
        {messageText}
      </Body>
      <View testID={TEST_IDS.INFODISCLAIMER_TEXTBUTTON_CLOSE}>{iconMapping.iconNavYellow}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLORS.tuvoraWarningYellow,
    backgroundColor: COLORS.tuvoraWhite,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)',
  },
});
