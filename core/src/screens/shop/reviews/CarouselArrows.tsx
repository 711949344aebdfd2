import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { images } from '@/components/kit/images';
import { TEST_IDS } from '@/components/testIds';
import type { CarouselVariants } from '@/theme/designSystemVariants';
import { useTheme } from '@/theme/ThemeProvider';

interface CarouselArrowsProps {
  /** The ground that they stand on. */
  variant: CarouselVariants;
  variantSize?: 'big' | 'small';
  /** The number of pages. */
  length: number;
  currentIndex: number;
  onIndexChange(index: number): void;
  containerStyle?: StyleProp<ViewStyle>;
}

const arrows = [
  { step: -1, label: 'back', Icon: images.icons.carouselArrowLeft, testID: TEST_IDS.CAROUSEL_ARROW_LEFT },
  { step: 1, label: 'Next', Icon: images.icons.carouselArrowRight, testID: TEST_IDS.CAROUSEL_ARROW_RIGHT },
] as const;

/** Two round buttons that turn a carousel by one page. */
export function CarouselArrows({
  variant,
  variantSize = 'big',
  length,
  currentIndex,
  onIndexChange,
  containerStyle,
}: CarouselArrowsProps) {
  const { t } = useTranslation();
  const looks = useTheme().components.carouselArrows;
  const { buttonSizeStyle, iconSizeStyle } = looks.sizes[variantSize];
  const { button, buttonDisabled, icon, iconDisabled } = looks[variant];
  return (
    <View testID={TEST_IDS.CAROUSEL_ARROWS} style={[looks.container, containerStyle]}>
      {arrows.map(({ step, label, Icon, testID }) => {
        const isOff = step < 0 ? currentIndex <= 0 : currentIndex >= length - 1;
        return (
          <Touchable
            key={step}
            testID={testID}
            aria-label={t(label)}
            disabled={isOff}
            onPress={() => onIndexChange(currentIndex + step)}
            style={[looks.button, buttonSizeStyle, isOff ? buttonDisabled : button]}
            pressedStyle={styles.pressed}
          >
            <Icon {...iconSizeStyle} pathColor={(isOff ? iconDisabled : icon).color} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.8 } });
