import { Image, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { CachedSvgUri } from './CachedSvgUri';

export interface ImageSvgUriProps {
  /** The picture's path on the content host. */
  iconUri?: string | null;
  mainViewStyle?: StyleProp<ViewStyle>;
  /** Of a bitmap; else 34 by 34. */
  imageStyle?: StyleProp<ImageStyle>;
  svgMainViewStyle?: StyleProp<ViewStyle>;
  /** Gives a drawing its size when it has a height; else the file does. */
  svgStyle?: StyleProp<ImageStyle>;
  /** What a screen reader says. Without it the picture is decoration. */
  label?: string;
}

export const isSvgPath = (path?: string | null) => /\.svg([?#]|$)/.test(path ?? '');

/** A picture of the content: a drawing or a bitmap, as its path tells. */
export function ImageSvgUri({
  iconUri,
  mainViewStyle,
  imageStyle,
  svgMainViewStyle,
  svgStyle,
  label,
}: ImageSvgUriProps) {
  const address = (iconUri && toContentUrl(iconUri)) || undefined;
  const { height, width } = StyleSheet.flatten(svgStyle) ?? {};
  const size = height ? { height: height as number, width: width as number } : {};
  return (
    <View style={mainViewStyle}>
      {isSvgPath(iconUri) ? (
        <View style={svgMainViewStyle}>
          <CachedSvgUri uri={address} label={label} {...size} />
        </View>
      ) : (
        <Image
          source={address ? { uri: address } : undefined}
          resizeMode="contain"
          alt={label ?? ''}
          style={[styles.bitmap, imageStyle]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ bitmap: { width: 34, height: 34 } });
