import { StyleSheet } from 'react-native';
import { followLink } from '@/common/slots';
import { Button } from '@/components/buttons/Button';
import type { Navigation } from '@/navigation/moveTo';
import { COLORS } from '@/theme/palette';

interface StickyCircleButtonProps {
  navigation: Navigation;
  aemContent: { linkLabel?: string; linkPath?: string };
}

/** The way from the dashboard to an offer. Back leads to the dashboard, wherever the customer had been before. */
export const StickyCircleButton = ({ navigation, aemContent }: StickyCircleButtonProps) => (
  <Button
    capitalize
    clickEvent={aemContent.linkPath}
    onPress={() => followLink(aemContent.linkPath, { navigation, reset: true })}
    style={styles.button}
  >
    {aemContent.linkLabel}
  </Button>
);

const styles = StyleSheet.create({
  button: { width: '90%', alignSelf: 'center', marginVertical: 20, backgroundColor: COLORS.tuvoraFuschia },
});
