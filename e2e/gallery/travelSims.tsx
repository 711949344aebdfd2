import { View } from 'react-native';
import { TravelSimBanner } from '@/screens/roaming/travelSim/TravelSimBanner';
import { TravelSimProduct } from '@/screens/roaming/travelSim/TravelSimProduct';
import { showGallery } from './gallery';

const product = { title: 'Holiday', dataText: '5GB', actualPrice: '£12.99', buttonTitle: 'Take a look' };

showGallery('Travel eSIMs', [
  [
    'Banner',
    () => (
      <TravelSimBanner
        aemContent={{ discountMessage: 'Land with data', button: { text: 'Show them', bgColor: '#0d1167' } }}
        onButtonPress={() => {}}
      />
    ),
  ],
  [
    'Products',
    () => (
      <View style={{ gap: 16 }}>
        <TravelSimProduct {...product} descriptions={['Lasts 30 days']} otherInfoText="For any phone" />
        <TravelSimProduct
          {...product}
          promotionPrice="£9.99"
          descriptions={['Lasts 30 days', 'Works in 40 countries']}
        />
      </View>
    ),
  ],
]);
