import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { COLORS } from '@/theme/palette';
import type { RoamingDestination } from '../results/resultParams';
import { matchDestinations } from './destinations';

interface SearchInputProps {
  list?: readonly RoamingDestination[] | null;
  /** The text of the field. The caller keeps it. */
  search: string;
  setSearch(text: string): void;
  placeholderText?: string;
  onItemSelected?(destination: RoamingDestination, position: number): void;
  accessibilityIDInput?: string;
}

/**
 * A field for a country to travel to, with the countries that match over what follows it. The caller gives the row
 * that holds it a higher `zIndex` than the next ones have.
 */
export function SearchInput({
  list,
  search,
  setSearch,
  placeholderText,
  onItemSelected,
  accessibilityIDInput,
}: SearchInputProps) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const rows = matchDestinations(list, search);
  const isListShown = isOpen && (rows.length > 0 || !search);

  const type = (text: string) => {
    setSearch(text);
    // A field that is left tells its text once more, without the spaces at its end.
    if (text.trim() !== search.trim()) setOpen(true);
  };
  const clear = () => {
    setSearch('');
    setOpen(true);
  };
  const choose = (destination: RoamingDestination, position: number) => {
    Keyboard.dismiss();
    setSearch(destination.country ?? '');
    setOpen(false);
    onItemSelected?.(destination, position);
  };

  return (
    <View style={isListShown && styles.raised}>
      <InputField
        dontShowSucceessStyle
        accessibilityID={accessibilityIDInput}
        hint={placeholderText || t('selectYourCountry')}
        autoComplete="off"
        value={search}
        onChangeText={type}
        onSubmitEditing={() => setOpen(false)}
        renderRightIcon={search ? iconMapping.iconCircleCrossGray : iconMapping.downArrow}
        rightIconLabel={t(search ? 'clearText' : 'allCountries')}
        rightIconPress={search ? clear : () => setOpen(!isOpen)}
        inputFieldContainerStyle={[styles.field, isListShown && styles.joined]}
      />
      {isListShown && (
        <ScrollView
          role="radiogroup"
          aria-label={placeholderText}
          nestedScrollEnabled
          keyboardShouldPersistTaps="always"
          style={styles.list}
        >
          {rows.map((destination, position) => (
            <Touchable
              key={`${destination.country_code} ${destination.country}`}
              role="radio"
              aria-checked={destination.country === search}
              testID={TEST_IDS.ROAMING_LIST_CLICK + destination.country}
              onPress={() => choose(destination, position)}
              style={styles.row}
            >
              <Body>{destination.country}</Body>
            </Touchable>
          ))}
          {rows.length === 0 && <Body style={styles.row}>{t('noResultFound')}</Body>}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  raised: { zIndex: 1 },
  field: { borderRadius: 10, backgroundColor: COLORS.tuvoraWhite },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  list: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    maxHeight: 150,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: COLORS.tuvoraGrey3,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: COLORS.tuvoraWhite,
  },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14, paddingVertical: 10 },
});
