import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** Covers its parent while a request runs; with `isTextVisible` it says what the content has to say meanwhile. */
export function AppLoader({ isTextVisible = false }: { isTextVisible?: boolean }) {
  const reskin = useReskinStyle();
  const appLoaderText = useConfigJs((config) => config.appLoaderText);
  const text = isTextVisible && appLoaderText;
  return (
    <View style={styles.layer} role="progressbar" aria-busy accessible aria-label={text || undefined}>
      <View style={[styles.box, Boolean(text) && styles.boxWithText]}>
        <ActivityIndicator
          size="large"
          color={reskin(ReskinTypes.color, { color: SemanticColors.bgBrand, old: COLORS.tuvoraBlue })}
          style={Boolean(text) && styles.spinnerOverText}
        />
        {text && (
          <Text
            style={[
              styles.text,
              reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody }),
            ]}
          >
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  box: {
    minWidth: 70,
    minHeight: 70,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.tuvoraWhite,
  },
  boxWithText: { minWidth: 80, minHeight: 80 },
  spinnerOverText: { marginTop: 5 },
  text: { marginTop: 2, marginHorizontal: 3, fontSize: 11, textAlign: 'center' },
});
