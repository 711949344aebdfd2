import { View } from 'react-native';
import { InternetConnectivityScreen } from '@/screens/signIn/connectivity/InternetConnectivityScreen';
import { ServerConnectivityScreen } from '@/screens/signIn/connectivity/ServerConnectivityScreen';
import { showGallery } from './gallery';

const phone = { height: 780, borderWidth: 1, borderColor: '#ddd' } as const;

showGallery('What covers a screen when nothing works', [
  [
    'No connection',
    () => (
      <View style={phone}>
        <InternetConnectivityScreen onTryAgainPress={() => undefined} />
      </View>
    ),
  ],
  [
    'No answer from the server',
    () => (
      <View style={phone}>
        <ServerConnectivityScreen onTryAgain={() => undefined} />
      </View>
    ),
  ],
]);
