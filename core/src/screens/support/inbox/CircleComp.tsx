import { StyleSheet, Text, View } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface CircleCompProps {
  /** A plain dot without it. */
  circleValue?: number;
  size: number;
}

const { grey0, white } = Theme.monochromeColors;

/** How many messages are unread, or that this one is. */
export function CircleComp({ circleValue = -1, size }: CircleCompProps) {
  const reskin = useReskinStyle();
  const isEmpty = circleValue === 0;
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2 },
        !isEmpty && reskin(ReskinTypes.bg, { color: SemanticColors.buttonPrimaryBg }),
        isEmpty && styles.empty,
      ]}
    >
      {circleValue >= 0 && (
        <Text
          style={[
            styles.count,
            reskin(ReskinTypes.font, { text: TextStyles.captionLarge, color: SemanticColors.textOnDark }),
            isEmpty && styles.noCount,
          ]}
        >
          {circleValue}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.secondaryColors.fuschia,
  },
  empty: { backgroundColor: white },
  count: { fontSize: 12, ...roboto('700'), color: white },
  noCount: { color: grey0 },
});
