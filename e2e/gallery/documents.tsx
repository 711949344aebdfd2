import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button, Text, View } from 'react-native';
import { PDFViewerScreen } from '@/components/documents/PDFViewerScreen';
import { type PickedAttachment, useFilePicker } from '@/components/documents/useFilePicker';
import { toastConfig } from '@/components/toasts/toastConfig';
import { ToastHost } from '@/platform/screen/ToastHost';
import { showGallery } from './gallery';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

const documents = {
  Summary: {
    item: `${window.location.origin}/gateway/documents/contract-summary/122025.pdf`,
    isFromOrderDetails: true,
    buttons: true,
    pdfDownloadTile: 'Herunterladen',
    pdfCloseTile: 'Schließen',
  },
  Missing: { item: `${window.location.origin}/gateway/documents/contract-summary/0.pdf`, header: 'Missing' },
};

const Home = ({ navigation }: { navigation: { navigate(name: string, params: object): void } }) => (
  <View style={{ gap: 12, padding: 20 }}>
    {Object.entries(documents).map(([name, params]) => (
      <Button key={name} title={name} onPress={() => navigation.navigate('PDFViewerScreen', params)} />
    ))}
  </View>
);

function Files() {
  const { pickFiles, wasCancelled } = useFilePicker();
  const [picked, setPicked] = useState<PickedAttachment[]>([]);
  return (
    <View style={{ gap: 8 }}>
      <Button title="Attach" onPress={async () => setPicked(await pickFiles({ limit: 3 }))} />
      <Text>{wasCancelled ? 'Cancelled' : picked.map(({ fileName }) => fileName).join(', ')}</Text>
    </View>
  );
}

showGallery('Documents', [
  [
    'The PDF viewer',
    () => (
      <View style={{ height: 700, marginHorizontal: -16 }}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Home" component={Home as never} />
            <Stack.Screen name="PDFViewerScreen" component={PDFViewerScreen as never} />
          </Stack.Navigator>
        </NavigationContainer>
        <ToastHost config={toastConfig} />
      </View>
    ),
  ],
  ['Files to attach', Files],
]);
