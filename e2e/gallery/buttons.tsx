import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { iconMapping } from '@/components/icons/iconMapping';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { store } from '@/store';
import { showGallery } from './gallery';

store.dispatch(fetchConfigContentRequest({}));

const buttons =
  (...list: ComponentProps<typeof Button>[]) =>
  () => (
    <View style={{ gap: 12 }}>
      {list.map((props, index) => (
        <Button key={index} onPress={() => {}} {...props} />
      ))}
    </View>
  );

showGallery('Buttons', [
  [
    'Filled',
    buttons(
      { children: 'Continue', accessibilityID: 'continue' },
      { children: 'Continue', disabled: true },
      { children: 'find my address', searchIcon: true, capitalize: true },
      { children: 'Download', rightIcon: iconMapping.IconDownload },
      { children: 'Vertragsverlängerung jetzt verbindlich und zahlungspflichtig bestellen' },
    ),
  ],
  [
    'Outlined',
    buttons(
      { children: 'Not now', outline: true },
      { children: 'Not now', outline: true, disabled: true },
      { children: 'Not now', outline: true, transparent: true, outlineColor: '#1A1F45' },
    ),
  ],
  [
    'Text and icons',
    () => (
      <View style={{ gap: 16, alignItems: 'flex-start' }}>
        <TextIconButton capitalizeText>forgot your password?</TextIconButton>
        <TextIconButton size={16} textColor="#FF3182" renderLeftIcon={iconMapping.iconEditPink}>
          Edit
        </TextIconButton>
        <TextIconButton size={16} disabled renderRightIcon={iconMapping.rightIconPink}>
          All your numbers
        </TextIconButton>
      </View>
    ),
  ],
]);
