import type { ComponentType } from 'react';
import { View } from 'react-native';
import * as backgrounds from '@/components/illustrations/backgrounds';
import * as pictures from '@/components/illustrations/pictures';
import { showGallery } from './gallery';

const OnScreen = ({ Picture }: { Picture: ComponentType }) => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    {[
      { width: 200, height: 433 },
      { width: 140, height: 210 },
    ].map((size) => (
      <View key={size.width} style={[size, { overflow: 'hidden' }]}>
        <Picture />
      </View>
    ))}
  </View>
);

showGallery('Pictures', [
  ...Object.entries(backgrounds).map(([name, Picture]): [string, ComponentType] => [
    name,
    () => <OnScreen Picture={Picture} />,
  ]),
  ...Object.entries(pictures).map(([name, Picture]): [string, ComponentType] => [name, () => <Picture />]),
]);
