import { useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { CustomCarousel } from '@/components/images/CustomCarousel';
import { HL } from '@/components/images/HL';
import { ImageComponent } from '@/components/images/ImageComponent';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { SnapCarousel, type SnapCarouselRef } from '@/components/images/SnapCarousel';
import { AppLoader } from '@/components/modal/AppLoader';
import { Modal } from '@/components/modal/Modal';
import { showGallery } from './gallery';

const plans = ['5 GB for £6', '12 GB for £10', '50 GB for £16', 'Unlimited for £25'];
const Card = ({ text, isActive }: { text: string; isActive: boolean }) => (
  <View
    style={{
      flex: 1,
      margin: 6,
      padding: 24,
      borderRadius: 16,
      backgroundColor: isActive ? '#DDF3FD' : '#F4F4F4',
    }}
  >
    <Text style={{ fontSize: 20 }}>{text}</Text>
  </View>
);

function Looping() {
  const carousel = useRef<SnapCarouselRef>(null);
  const [index, setIndex] = useState(0);
  return (
    <View style={{ gap: 8 }}>
      <SnapCarousel
        ref={carousel}
        data={plans}
        renderItem={({ item }, isActive) => <Card text={item} isActive={isActive} />}
        sliderWidth={358}
        itemWidth={290}
        loop
        inactiveSlideOpacity={0.6}
        onSettle={setIndex}
      />
      <View style={{ flexDirection: 'row', gap: 24 }}>
        <Text onPress={() => carousel.current?.prev()}>Back</Text>
        <Text>Card {index + 1}</Text>
        <Text onPress={() => carousel.current?.next()}>On</Text>
      </View>
    </View>
  );
}

function Sheet() {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <Pressable role="button" onPress={() => setIsVisible(true)}>
        <Text>Open a sheet</Text>
      </Pressable>
      <Modal
        name="Carousel"
        isVisible={isVisible}
        onClose={close}
        style={{ margin: 0, justifyContent: 'flex-end' }}
      >
        <View
          style={{
            padding: 24,
            gap: 16,
            backgroundColor: '#fff',
            borderTopLeftRadius: 24,
            borderTopRightRadius: 24,
          }}
        >
          <Text style={{ fontSize: 20 }}>From below</Text>
          <Pressable role="button" onPress={close}>
            <Text>Close</Text>
          </Pressable>
        </View>
      </Modal>
    </>
  );
}

showGallery('Carousel, pictures, layers', [
  ['SnapCarousel in a loop', Looping],
  [
    'CustomCarousel',
    () => (
      <CustomCarousel
        title="Plans you had"
        data={plans}
        renderItem={({ item }, isActive) => <Card text={item} isActive={isActive} />}
        sliderWidth={358}
        itemWidth={322}
        activeSlideAlignment="start"
      />
    ),
  ],
  ['HL', () => <HL />],
  [
    'ImageSvgUri',
    () => (
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <ImageSvgUri iconUri="/content/dam/tuvora/icons/sim.svg" svgStyle={{ width: 40, height: 40 }} />
        <ImageSvgUri iconUri="/content/dam/tuvora/missing.svg" />
        <ImageSvgUri iconUri="/content/dam/tuvora/missing.png" />
      </View>
    ),
  ],
  ['ImageComponent', () => <ImageComponent aemContent={{ src: '/content/dam/tuvora/pictures/sim.svg' }} />],
  ['Modal', Sheet],
  [
    'AppLoader',
    () => (
      <View style={{ height: 140 }}>
        <AppLoader isTextVisible />
      </View>
    ),
  ],
]);
