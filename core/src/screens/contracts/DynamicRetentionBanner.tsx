import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { smallDevieHorizontalScale as scale } from '@/common/screen/scale';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { PromotionTexts } from './promotionTexts';

interface DynamicRetentionBannerProps extends PromotionTexts {
  /** Address of the picture behind the texts. */
  url: string;
  aspectRatio: number;
}

/** A promotion written over a picture, as soon as the picture is there. */
export function DynamicRetentionBanner({
  url,
  aspectRatio,
  title,
  subtitle,
  isAtRight,
}: DynamicRetentionBannerProps) {
  const reskin = useReskinStyle();
  const [isReady, setReady] = useState(false);
  const font = reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textOnDark });
  // Without its picture, the promotion still stands on a ground of its own.
  const show = () => setReady(true);
  return (
    <View style={[styles.banner, { aspectRatio }, isReady && styles.ground]}>
      <Image
        source={{ uri: url }}
        alt=""
        resizeMode="cover"
        onLoad={show}
        onError={show}
        style={StyleSheet.absoluteFill}
      />
      {isReady && (
        <View style={[styles.texts, isAtRight && styles.atRight]}>
          <Text style={[styles.title, isAtRight && styles.smallTitle, font]}>{title}</Text>
          {subtitle ? <Text style={[styles.subtitle, font]}>{subtitle}</Text> : null}
        </View>
      )}
    </View>
  );
}

const words = { ...roboto('700'), color: Theme.monochromeColors.white };

const styles = StyleSheet.create({
  banner: { width: '100%', justifyContent: 'center' },
  ground: { backgroundColor: Theme.secondaryColors.purplePlum },
  texts: { width: '55%', gap: 4, paddingLeft: 16 },
  atRight: { width: '40%', alignSelf: 'flex-end', paddingLeft: 0, paddingRight: 16 },
  title: { ...words, fontSize: scale(21), lineHeight: scale(26) },
  smallTitle: { fontSize: scale(18), lineHeight: scale(23), textAlign: 'right' },
  subtitle: { ...words, fontSize: scale(12), lineHeight: scale(16) },
});
