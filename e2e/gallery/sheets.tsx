import { SheetManager } from 'react-native-actions-sheet';
import {
  CountryListActionSheet,
  CustomAlertActionSheet,
  SoftUpdateActionSheet,
} from '@/common/constants/sheetsAndEvents';
import { Button } from '@/components/buttons/Button';
import '@/components/sheets/globalActionSheets';
import { useState } from 'react';
import { showGallery } from './gallery';

const askToDelete = () =>
  SheetManager.show(CustomAlertActionSheet, {
    payload: {
      aemData: {
        title: 'Delete your account?',
        description: 'Your number keeps working until the end of the contract.',
        confirmButtonLabel: 'Contact us',
        cancelButtonLabel: 'Keep my account',
      },
      onCancelPress: () => SheetManager.hide(CustomAlertActionSheet),
    },
  });

const offerUpdate = () =>
  SheetManager.show(SoftUpdateActionSheet, {
    payload: {
      aemData: { icon: '/content/dam/tuvora/pictures/update.png' },
      onSkipPress: () => SheetManager.hide(SoftUpdateActionSheet),
    },
  });

const countryList = [
  'Denmark',
  'France',
  'Germany',
  'Netherlands',
  'United Kingdom',
  'Spain',
  'Portugal',
].map((name, index) => ({
  name,
  displayname: name,
  code: ['45', '33', '49', '31', '44', '34', '351'][index],
  flag: `/content/dam/tuvora/flags/${['DK', 'FR', 'DE', 'NL', 'GB', 'ES', 'PT'][index]}.png`,
}));

function ChooseCountry() {
  const [name, setName] = useState('Choose a country');
  const ask = async () => {
    const payload = { countryList, actionSheetHeading: 'Where do you live?', showCountryCode: true };
    const chosen = await SheetManager.show(CountryListActionSheet, { payload });
    setName(chosen ? `${chosen.index}: ${chosen.country.name}` : 'Nothing chosen');
  };
  return <Button onPress={ask}>{name}</Button>;
}

showGallery('Action sheets', [
  ['Alert', () => <Button onPress={askToDelete}>Alert</Button>],
  ['Update', () => <Button onPress={offerUpdate}>Update</Button>],
  ['Country', ChooseCountry],
]);
