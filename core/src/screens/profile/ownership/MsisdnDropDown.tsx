import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { DownArrowSvg } from '@/components/icons/arrows';
import { RadioOffSvg, RadioOnSvg } from '@/components/icons/choices';
import { Sheet } from '@/components/modal/Sheet';
import { nationalNumber } from '@/components/sims/simFacts';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { NumberDetails } from '@/gateway/graphql/documents/numbers';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface MsisdnDropDownProps {
  numbers: NumberDetails[];
  chosen: string | undefined;
  placeholder: string;
  onChoose(msisdn: string): void;
}

/** Shows the chosen number, and opens the list of all. One that isn't active is seen there, but can't be taken. */
export function MsisdnDropDown({ numbers, chosen, placeholder, onChoose }: MsisdnDropDownProps) {
  const [numberListVisible, setNumberListVisible] = useState(false);
  const color = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.iconLink,
    old: Theme.primaryColors.tuvoraChambray,
  });
  const close = () => setNumberListVisible(false);
  const choose = (msisdn: string) => {
    onChoose(msisdn);
    close();
  };
  return (
    <>
      <Touchable
        aria-expanded={numberListVisible}
        onPress={() => setNumberListVisible(true)}
        style={[styles.row, styles.box]}
      >
        <Body tone={chosen ? 'plain' : 'muted'} style={styles.text}>
          {chosen ? nationalNumber(chosen, Config.countryCode) : placeholder}
        </Body>
        <View testID={`${TEST_IDS.USERPROFILE_LABEL_HEADING}-${TEST_IDS.DOWN_ARROW_ICON}`}>
          <DownArrowSvg stroke={color} />
        </View>
      </Touchable>
      <Sheet isVisible={numberListVisible} title={placeholder} onClose={close}>
        <View role="radiogroup" aria-label={placeholder}>
          {numbers.map(({ msisdn, activation }) => (
            <Touchable
              key={msisdn}
              role="radio"
              aria-checked={msisdn === chosen}
              disabled={!activation?.isActive}
              onPress={() => choose(msisdn)}
              style={[styles.row, !activation?.isActive && styles.inactive]}
            >
              {msisdn === chosen ? <RadioOnSvg color={color} /> : <RadioOffSvg />}
              <Body style={styles.text}>{nationalNumber(msisdn, Config.countryCode)}</Body>
            </Touchable>
          ))}
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: TOUCH_SIZE },
  box: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 8, borderColor: Theme.monochromeColors.grey3 },
  text: { flex: 1 },
  inactive: { opacity: 0.4 },
});
