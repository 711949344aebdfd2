import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { RadioOffSvg, RadioOnSvg } from '@/components/icons/choices';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useTint } from '../journey/Notice';
import { NumberLine } from '../journey/NumberLine';
import type { MigrationNumber } from './migrationNumbers';

interface NumberChoiceProps {
  title?: string;
  numbers: MigrationNumber[];
  chosen?: MigrationNumber;
  onChoose(msisdn: string): void;
}

/** The numbers of an account that has several: one at a time can move. */
export function NumberChoice({ title, numbers, chosen, onChoose }: NumberChoiceProps) {
  const reskin = useReskinStyle();
  const { backgroundColor } = useTint('highlight');
  return (
    <View role="radiogroup" aria-label={title} style={styles.list}>
      {numbers.map(({ msisdn, nickname }) => {
        const isChosen = msisdn === chosen?.msisdn;
        return (
          <Touchable
            key={msisdn}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(msisdn)}
            style={[styles.row, isChosen && { backgroundColor }]}
          >
            {isChosen ? (
              <RadioOnSvg color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })} />
            ) : (
              <RadioOffSvg />
            )}
            <NumberLine name={validateCountryCode(msisdn, Config.countryCode)} nickname={nickname} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderTopWidth: 1, borderColor: COLORS.tuvoraGrey5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: TOUCH_SIZE + 8,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: COLORS.tuvoraGrey5,
  },
});
