import { Text, View } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { UpArrowSvg } from '@/components/icons/arrows';
import { TEST_IDS } from '@/components/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useSimSwitchTexts } from './simFacts';
import { simLooks, simStyles as styles } from './simStyles';

/** What stands over the account's numbers; a press closes the list. */
export function SimListHeader({ onPress }: { onPress?(): void }) {
  const reskin = useReskinStyle();
  const texts = useSimSwitchTexts();
  return (
    <Touchable aria-expanded testID={TEST_IDS.UP_ICON} onPress={onPress} style={styles.listHeader}>
      <View style={styles.info}>
        <Text
          {...testIDForText(TEST_IDS.MULTISIMLIST_LABEL_HEADING)}
          style={[styles.listTitle, reskin(ReskinTypes.font, simLooks.strong)]}
        >
          {texts?.simSwitchTitle || 'Switch mobile number'}
        </Text>
        <Text
          {...testIDForText(TEST_IDS.MULTISIMLIST_LABEL_SUBTITLE)}
          style={[styles.listSubtitle, reskin(ReskinTypes.font, simLooks.body)]}
        >
          {texts?.simSwitchSubtitle || 'Choose a number to manage'}
        </Text>
      </View>
      <View style={styles.arrow}>
        <UpArrowSvg width={20} height={11} color={reskin(ReskinTypes.color, simLooks.icon)} />
      </View>
    </Touchable>
  );
}

export function SimSeparator() {
  const reskin = useReskinStyle();
  return <View style={[styles.separator, reskin(ReskinTypes.bg, simLooks.separator)]} />;
}
