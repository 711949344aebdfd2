import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { iconMapping } from '@/components/icons/iconMapping';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';

interface StartLiveChatCardProps {
  /** Without it a press is only reported. */
  onPressStartLiveChat?(): void;
  style?: StyleProp<ViewStyle>;
}

export function StartLiveChatCard({ onPressStartLiveChat, style }: StartLiveChatCardProps) {
  return (
    <FormPanel style={[styles.card, style]}>
      <View style={styles.head}>
        {iconMapping.IconChat_small_black}
        <Heading level={3} numberOfLines={1} testID={TEST_IDS.STARTLIVECHAT_LABEL_TITLE}>
          While you are here !
        </Heading>
      </View>
      <Body numberOfLines={1} testID={TEST_IDS.STARTLIVECHAT_LABEL_DESC}>
        Why not try talking to our Live Chat ?
      </Body>
      <Button outline onPress={onPressStartLiveChat} accessibilityID={TEST_IDS.START_LIVECHAT_BUTTON_START}>
        START LIVE CHAT
      </Button>
    </FormPanel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
