import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Header } from '@/components/header/Header';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { updateStickyBannerState } from '@/state/minor';
import { store } from '@/store';
import { showGallery } from './gallery';

store.dispatch(fetchConfigContentRequest({}));
store.dispatch(updateStickyBannerState({ show: true, text: '3 months at half price' }));

const bars =
  (...list: ComponentProps<typeof Header>[]) =>
  () => (
    <View style={{ gap: 12, marginHorizontal: -16 }}>
      {list.map((props, index) => (
        <View key={index}>
          <Header onBackPress={() => {}} {...props} />
        </View>
      ))}
    </View>
  );

showGallery('Header', [
  [
    'Titles',
    bars(
      { title: 'Help', showBack: true },
      { title: 'Persönliche Angaben', showBack: true, showActionIcons: true, showSearch: true },
      { title: 'Vertragsverlängerung und Gerät bestellen', showBack: true, showActionIcons: true },
      { title: 'SIM', showBack: true, onPressDownLoad: () => {} },
    ),
  ],
  [
    'The brand',
    bars(
      {},
      { showBack: true, showActionIcons: true },
      {
        showActionIcons: true,
        showHelpIcon: true,
        showNotification: true,
        unReadNotification: 12,
        playNotificationBellAnimation: true,
      },
    ),
  ],
]);
