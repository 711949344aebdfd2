import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GA4ToastManager } from '@/analytics/GA4ToastManager';
import { showToast } from '@/common/errors/toasts';
import { GA4FAB } from '@/components/toasts/GA4FAB';
import { SnackBar } from '@/components/toasts/SnackBar';
import { SnackBarHost } from '@/components/toasts/SnackBarHost';
import { toastConfig } from '@/components/toasts/toastConfig';
import { ToastHost } from '@/platform/screen/ToastHost';
import { COLORS } from '@/theme/palette';
import { showGallery } from './gallery';

const event = { click_text: 'Buy now', click_element: 'plan card', click_id: 'planCardButton' };

const toasts: [name: string, show: () => void][] = [
  [
    'Message',
    () =>
      showToast('Das hat leider nicht geklappt', 'Bitte versuchen Sie es in ein paar Minuten noch einmal.'),
  ],
  ['Title only', () => showToast('Your address is up to date.')],
  [
    'Snack bar',
    () =>
      SnackBar(
        'Das Extra „Europa-Telefonie 200“ für 4,99 € liegt in Ihrem Warenkorb.',
        () => showToast('The basket opens.'),
        'Warenkorb',
        COLORS.tuvoraSuccessGreen,
      ),
  ],
  [
    'Two events',
    () => {
      GA4ToastManager.add('GA4 Event: button_click', JSON.stringify(event, null, 2));
      GA4ToastManager.add('Screen: DASHBOARDSCREEN', JSON.stringify({ screen_class: 'DASHBOARDSCREEN' }));
    },
  ],
];

const Buttons = () =>
  toasts.map(([name, show]) => (
    <Pressable key={name} accessibilityRole="button" onPress={show} style={styles.button}>
      <Text>{name}</Text>
    </Pressable>
  ));

const Screen = () => (
  <View style={styles.screen}>
    <GA4FAB />
  </View>
);

const styles = StyleSheet.create({
  button: { padding: 14, borderWidth: 1, borderRadius: 8 },
  screen: { height: 300, backgroundColor: '#f4f7fd' },
});

showGallery('Toasts', [
  ['Show', Buttons],
  ['Switch of test builds', Screen],
  ['Toasts', () => <ToastHost config={toastConfig} />],
  ['Snack bar', SnackBarHost],
]);
