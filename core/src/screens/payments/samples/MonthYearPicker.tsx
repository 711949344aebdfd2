/*
 * Lets the customer pick a month and a year from one shared sheet. Pressing a field records which
 * kind is asked for and opens the sheet, which then lists that kind's values; pressing a value
 * stores it under the kind and closes the sheet. The table `kinds` holds what differs between the
 * two, so the markup is written once for both.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Theme } from '@/theme/palette';
import { paymentCardStyles } from '../methods/paymentCardStyles';

const TITLE = 'Expiry Date *';

/**
 * Counts upwards from `from`: `count(12, 1)` gives 1 to 12, and `count(5, 2030)` gives 2030 to
 * 2034.
 */
const count = (length: number, from: number) => Array.from({ length }, (_, step) => from + step);

const kinds = {
  month: {
    blank: 'XX',
    // A function, like the years below, so that both kinds are called in the same way.
    values: () => count(12, 1),
    // Months count from 0 in `Date`, hence the minus one: 3 becomes `new Date(2000, 2)`, which is
    // March. The day defaults to the 1st, so no month can spill into the next.
    nameOf: (month: number) => dayjs(new Date(2000, month - 1)).format('MMMM'),
    fieldID: TEST_IDS.DATEPICKER_TEXT_MONTH,
    entryID: TEST_IDS.DATEPICKER_LABEL_MONTH,
  },
  year: {
    blank: 'XXXX',
    // Worked out at render, so the list starts at the current year even if the app has stayed open
    // over New Year.
    values: () => count(5, dayjs().year()),
    nameOf: String,
    fieldID: TEST_IDS.DATEPICKER_TEXT_YEAR,
    entryID: TEST_IDS.DATEPICKER_LABEL_YEAR,
  },
};

type Kind = keyof typeof kinds;

/** When a card expires. What is chosen stays in here. */
export function MonthYearPicker({ container }: { container?: StyleProp<ViewStyle> }) {
  // A kind that is missing here has not been chosen yet, and its field shows the blank. The field
  // shows the stored number, so March appears as 3; the name is used in the list alone.
  const [chosen, setChosen] = useState<Partial<Record<Kind, number>>>({});
  const [list, setList] = useState({ kind: 'month' as Kind, isShown: false });
  // Keeps the kind, so the list does not change its contents while the sheet goes away.
  const close = () => setList({ ...list, isShown: false });
  const { values, nameOf, entryID } = kinds[list.kind];
  return (
    <View style={[styles.picker, container]}>
      <Body size="small" testID={TEST_IDS.DATEPICKER_LABEL_EXPIRYDATE}>
        {TITLE}
      </Body>
      <View style={paymentCardStyles.line}>
        {(['month', 'year'] as const).map((kind) => (
          <Touchable key={kind} onPress={() => setList({ kind, isShown: true })} style={styles.field}>
            <Body testID={kinds[kind].fieldID}>{chosen[kind] ?? kinds[kind].blank}</Body>
            {iconMapping.downArrow}
          </Touchable>
        ))}
      </View>
      <Sheet title={TITLE} isVisible={list.isShown} onClose={close}>
        <View>
          {values().map((value) => (
            <Touchable
              key={value}
              testID={entryID}
              onPress={() => {
                // The spread keeps the other half: choosing a year after month 3 leaves the 3 in
                // place.
                setChosen({ ...chosen, [list.kind]: value });
                close();
              }}
              style={styles.entry}
            >
              <Body>{nameOf(value)}</Body>
            </Touchable>
          ))}
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: 6 },
  field: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Theme.monochromeColors.grey2,
  },
  entry: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
