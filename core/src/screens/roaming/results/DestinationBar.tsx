import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ROAMINGRATESFINDER } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import { TextLink } from '@/components/buttons/TextLink';
import { EditIconSvg } from '@/components/icons/controls';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { SearchInput } from '../finder/SearchInput';
import type { RoamingDestination } from './resultParams';
import type { ResultsContent } from './resultsContent';

interface DestinationBarProps {
  destination: RoamingDestination;
  content: ResultsContent;
  onChoose(destination: RoamingDestination): void;
}

/** The rate finder, where the customer came from, has loaded both. */
const selectFinder = ({ aemUser }: RootState) => aemUser.roamingRateFinder.data;
const selectCountries = ({ aemUser }: RootState) => aemUser.roamingCounties.data;

/** Says where the trip goes, and takes another country. */
export function DestinationBar({ destination, content, onChoose }: DestinationBarProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const finder = useSelector(selectFinder);
  const countries = useSelector(selectCountries);
  const [isEditing, setEditing] = useState(false);
  const [search, setSearch] = useState('');
  // "Going to {0}?": the country stands after the first piece.
  const [before = '', ...after] = (content.travellingToCountryText ?? '').split(/\{\d+\}/);

  return (
    <View style={[styles.bar, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand })]}>
      {isEditing ? (
        <SearchInput
          list={countries}
          search={search}
          setSearch={setSearch}
          placeholderText={finder.object?.[ROAMINGRATESFINDER]?.dropdownLabel}
          accessibilityIDInput={TEST_IDS.ROAMING_INPUT_SEARCH_RESULT}
          onItemSelected={(chosen) => {
            setEditing(false);
            onChoose(chosen);
          }}
        />
      ) : (
        <View style={styles.row}>
          <Body style={styles.line}>
            {before}
            <Body bold>{destination.country}</Body>
            {after}
          </Body>
          <TextLink
            accessibilityID={TEST_IDS.ROAMING_SEARCH_RESULT_EDIT}
            renderLeftIcon={<EditIconSvg />}
            onPress={() => setEditing(true)}
          >
            {content.editCtaLabel || t('changeDestination')}
          </TextLink>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The countries that match lie over the page.
  bar: { zIndex: 1, paddingHorizontal: 20, paddingVertical: 16, backgroundColor: COLORS.tuvoraBlue },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    // That of the field that takes its place.
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: COLORS.tuvoraWhite,
  },
  line: { flex: 1 },
});
