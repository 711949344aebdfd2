import { View } from 'react-native';
import { LoginScreen } from '@/screens/signIn/LoginScreen';
import { showGallery } from './gallery';

const navigation = { getState: () => undefined, dispatch: () => undefined };

showGallery('Signing in on the way through a purchase', [
  [
    'With an account or as a guest',
    () => (
      <View style={{ height: 780, borderWidth: 1, borderColor: '#ddd' }}>
        <LoginScreen navigation={navigation} route={{}} />
      </View>
    ),
  ],
]);
