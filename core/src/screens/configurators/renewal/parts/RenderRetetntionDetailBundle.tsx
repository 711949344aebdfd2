import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** The card of an offer under a band that names its promotion. */
export function RenderRetetntionDetailBundle({
  promotionLabel = '',
  children,
}: {
  promotionLabel?: string;
  children: ReactNode;
}) {
  const ground = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.iconLink,
    old: COLORS.tuvoraFuschiaDark,
  });
  return (
    <View style={[styles.frame, { backgroundColor: ground }]}>
      <View style={styles.band}>
        <Body bold size="small" numberOfLines={2} adjustsFontSizeToFit style={styles.label}>
          {promotionLabel}
        </Body>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Rounder than the card below, so that none of its colour shows beside the card's corners.
  frame: { borderRadius: 12, borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  band: { justifyContent: 'center', minHeight: 37, paddingHorizontal: 12, paddingVertical: 4 },
  label: { textAlign: 'center', color: COLORS.tuvoraWhite },
});
