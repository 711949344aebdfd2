import { StyleSheet, View } from 'react-native';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { TextApart } from '@/components/rows/TextApart';
import { TEST_IDS } from '@/components/testIds';
import { TextStyles } from '@/theme/designTokens';
import type { ResetTexts } from './passwordContent';
import { ResetMethod } from './resetMethod';

interface MethodChoiceProps {
  texts: ResetTexts;
  chosen: ResetMethod;
  onChoose(method: ResetMethod): void;
}

/** By e-mail, or by text message. */
export function MethodChoice({ texts, chosen, onChoose }: MethodChoiceProps) {
  const rows = [
    [ResetMethod.EMAIL, texts.resetPwdEmailLabel, TEST_IDS.RESETPWDRADIOBUTTONEMAIL],
    [ResetMethod.MOBILE, texts.resetPwdMobileLabel, TEST_IDS.RESETPWDRADIOBUTTONMOBILE],
  ] as const;
  return (
    <View role="radiogroup">
      {rows.map(([method, label, id]) => (
        <Touchable
          key={method}
          role="radio"
          aria-checked={method === chosen}
          aria-label={label || method}
          testID={id + (method === chosen ? TEST_IDS.SELECTED : TEST_IDS.NOTSELECTED)}
          onPress={() => onChoose(method)}
          style={styles.row}
        >
          <TextApart
            radioButtonOutline
            radioOutlineButtonEnable={method === chosen}
            leftText={label || method}
            titleText={{ text: TextStyles.defaultBodyBase }}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: TOUCH_SIZE },
});
