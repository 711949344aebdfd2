import { View } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { VerifyMobileConfirmationScreen } from '@/screens/registration/VerifyMobileConfirmationScreen';
import { showGallery } from './gallery';

const phone = { height: 780, borderWidth: 1, borderColor: '#ddd' } as const;

showGallery('The page that no other opens', [
  [
    'A number is linked',
    () => (
      <View style={phone}>
        <VerifyMobileConfirmationScreen navigation={navigationRef} />
      </View>
    ),
  ],
]);
