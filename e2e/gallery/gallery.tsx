import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { SheetProvider } from 'react-native-actions-sheet';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { bindStore } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import '@/platform/screen/controlKeys';
import { store } from '@/store';
import { loadFonts } from '@/theme/fonts';
import { ThemeProvider } from '@/theme/ThemeProvider';

const isRefreshed = new URLSearchParams(window.location.search).get('look') === 'refreshed';

/** The app's store, in which the content has chosen the look that the address asks for. */
const galleryStore = { ...store, getState: withLook(store.getState) };
bindStore(galleryStore);

function withLook(getState: () => Dynamic) {
  let last: Dynamic;
  let lastWithLook: Dynamic;
  return () => {
    const state = getState();
    if (state !== last) {
      const content = state.aemOffers?.configJs?.data;
      const reskinConfigs = { isEnabled: isRefreshed, variant: 'default' };
      const data = { ...content, applicationConfigs: { ...content?.applicationConfigs, reskinConfigs } };
      const configJs = { ...state.aemOffers?.configJs, data };
      last = state;
      lastWithLook = { ...state, aemOffers: { ...state.aemOffers, configJs } };
    }
    return lastWithLook;
  };
}

/**
 * Draws widgets in all their states on a page outside the app: `npm run dev`, then
 * http://localhost:4400/gallery/NAME shows `e2e/gallery/NAME.tsx` in the classic look, and with `?look=refreshed`
 * in the refreshed one.
 */
export function showGallery(title: string, states: [name: string, draw: ComponentType][]) {
  loadFonts();
  registerRootComponent(() => (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ThemeProvider>
        <SafeAreaProvider>
          <Provider store={galleryStore}>
            <SheetProvider>
              <ScrollView contentContainerStyle={{ padding: 16, gap: 24, backgroundColor: '#fff' }}>
                <Text accessibilityRole="header" style={{ fontSize: 20, fontWeight: '700' }}>
                  {title}
                </Text>
                {states.map(([name, Draw]) => (
                  <View key={name} style={{ gap: 8 }}>
                    <Text style={{ fontSize: 12, color: '#667085' }}>{name}</Text>
                    <Draw />
                  </View>
                ))}
              </ScrollView>
            </SheetProvider>
          </Provider>
        </SafeAreaProvider>
      </ThemeProvider>
    </GestureHandlerRootView>
  ));
}
