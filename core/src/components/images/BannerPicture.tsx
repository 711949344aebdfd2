import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { toContentUrl } from '@/common/links/url';
import { FontsManager } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface BannerPictureProps {
  /** The picture's path on the content host. */
  src?: string;
  alt?: string;
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle & ImageStyle>;
}

/** A banner's picture. Where it can't be had, its description stands in its place: the banner still leads somewhere. */
export function BannerPicture({ src, alt, fit = 'contain', style }: BannerPictureProps) {
  const reskin = useReskinStyle();
  const address = (src && toContentUrl(src)) || undefined;
  const [missing, setMissing] = useState<string>();
  if (address && address !== missing) {
    return (
      <Image
        source={{ uri: address }}
        resizeMode={fit}
        alt={alt ?? ''}
        onError={() => setMissing(address)}
        style={style}
      />
    );
  }
  if (!alt) return null;
  return (
    <View style={[styles.place, reskin(ReskinTypes.bg, { color: SemanticColors.surfaceAccentWeak }), style]}>
      <Text
        numberOfLines={4}
        style={[
          styles.words,
          reskin(ReskinTypes.font, { text: TextStyles.titleBody, color: SemanticColors.textHighlight }),
        ]}
      >
        {alt}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    justifyContent: 'center',
    paddingHorizontal: 24,
    backgroundColor: Theme.monochromeColors.lightDesaturatedBlue,
  },
  words: {
    fontSize: 16,
    lineHeight: 22,
    fontFamily: FontsManager('700', FontFamily.Roboto),
    color: Theme.primaryColors.tuvoraChambray,
  },
});
