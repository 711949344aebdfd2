import { registerRootComponent } from 'expo';
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';

/**
 * Draws widgets in all their states on a page outside the app: `npm run dev`, then
 * http://localhost:4400/gallery/NAME shows `e2e/gallery/NAME.tsx`.
 */
export function showGallery(title: string, states: [name: string, draw: () => ReactNode][]) {
  registerRootComponent(() => (
    <Provider store={store}>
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
    </Provider>
  ));
}
