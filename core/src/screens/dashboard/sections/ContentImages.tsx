import { StyleSheet, View } from 'react-native';
import { openURL } from '@/common/links/outside';
import { toContentUrl } from '@/common/links/url';
import { ImageComponent } from '@/components/images/ImageComponent';
import { useDashboard } from '../model/DashboardModel';

/** Pictures of the content page; one with a link opens it in the browser. */
export function ContentImages() {
  const images = useDashboard(({ contentImages }) => contentImages);
  return (
    <View>
      {images.map((image, index) => (
        <ImageComponent
          key={index}
          aemContent={image}
          style={[styles.image, index === 0 && { marginTop: 17 }]}
          onPress={image.link ? () => openURL(toContentUrl(image.link)) : undefined}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ image: { borderRadius: 12, overflow: 'hidden' } });
