import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { testIDForText } from '@/common/screen/testIds';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { ScreenMap } from '@/navigation/routes';
import type { RoamingDestination } from '../results/resultParams';
import { findDestination } from './destinations';
import { SearchInput } from './SearchInput';

interface DestinationPanelProps {
  picture?: ReactNode;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  placeholder?: string;
  continueLabel?: string;
  /** Called once the field holds the name of a country that is on the list. */
  onContinue(destination: RoamingDestination): void;
  style?: StyleProp<ViewStyle>;
}

/** Asks where the customer is going. It knows the countries once the rate finder has been opened. */
export function DestinationPanel({
  picture,
  title,
  titleStyle,
  placeholder,
  continueLabel,
  onContinue,
  style,
}: DestinationPanelProps) {
  const { t } = useTranslation();
  const destinations = useSelector(({ aemUser }: RootState) => aemUser.roamingCounties.data);
  const [search, setSearch] = useState('');

  const goOn = () => {
    const destination = findDestination(destinations, search);
    if (destination) onContinue(destination);
  };

  return (
    <View style={[styles.panel, style]}>
      {picture}
      {title ? (
        <Heading
          level={1}
          {...testIDForText(TEST_IDS.ROAMING_SEARCHBOX_TITLE_TEXT)}
          style={[styles.title, titleStyle]}
        >
          {title}
        </Heading>
      ) : null}
      <SearchInput
        list={destinations}
        search={search}
        setSearch={setSearch}
        placeholderText={placeholder}
        accessibilityIDInput={TEST_IDS.ROAMING_INPUT_SEARCH}
      />
      <Button
        capitalize
        disabled={!search}
        clickEvent={ScreenMap.RoamingRateFinderResultScreen}
        accessibilityID={TEST_IDS.ROAMING_CONTINUE_CTA}
        onPress={goOn}
      >
        {continueLabel || t('continueLabel')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  // Over what follows, so that the open list covers it.
  panel: { zIndex: 1, gap: 20, padding: 20 },
  title: { textAlign: 'center' },
});
