import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import type { SnapCarouselRef } from '@/components/images/SnapCarousel';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface CarouselPagesProps {
  /** What a screen reader calls each card. */
  names: string[];
  active: number;
  carousel: RefObject<SnapCarouselRef | null>;
}

/** Which card of a carousel shows: a dot each, and arrows that turn them. */
export function CarouselPages({ names, active, carousel }: CarouselPagesProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const dotColor = reskin(ReskinTypes.color, {
    color: SemanticColors.bgBrand,
    old: COLORS.tuvoraChambray,
  });
  const arrow = (name: 'chevronLeft' | 'chevronRight', turn: 'prev' | 'next') => {
    const target = names[active + (turn === 'next' ? 1 : -1)];
    return (
      <Touchable
        aria-label={target || t(turn === 'next' ? 'Next' : 'back')}
        disabled={!target}
        onPress={() => carousel.current?.[turn]()}
        style={[styles.arrow, !target && { opacity: 0.3 }]}
        pressedStyle={{ opacity: 0.3 }}
      >
        <Icon
          name={name}
          size={18}
          color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old: COLORS.tuvoraChambray })}
        />
      </Touchable>
    );
  };
  const isTurnable = names.length > 1;

  return (
    <View style={styles.pages}>
      {isTurnable && arrow('chevronLeft', 'prev')}
      {names.map((name, index) => (
        <Touchable
          key={index}
          aria-label={name}
          aria-current={index === active}
          onPress={() => carousel.current?.goTo(index)}
          style={styles.page}
        >
          <View style={[styles.dot, index === active ? { backgroundColor: dotColor } : styles.inactive]} />
        </Touchable>
      ))}
      {isTurnable && arrow('chevronRight', 'next')}
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { flexDirection: 'row', alignItems: 'center', marginVertical: -9 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // Cut off, or a press on one dot would reach the next.
  page: { width: 13, height: 44, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  dot: { width: 9, height: 9, borderRadius: 5 },
  inactive: { opacity: 0.4, transform: [{ scale: 0.4 }], backgroundColor: Theme.monochromeColors.grey0 },
});
