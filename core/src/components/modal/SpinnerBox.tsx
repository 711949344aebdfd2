import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Body } from '@/components/text/Body';
import { COLORS } from '@/theme/palette';

interface SpinnerBoxProps {
  color: string;
  /** What the customer reads meanwhile. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Dims its parent under a box with a turning wheel, and keeps touches from what is behind. */
export function SpinnerBox({ color, text, textStyle }: SpinnerBoxProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.layer} role="progressbar" aria-busy accessible aria-label={text || t('pleaseWait')}>
      <View style={[styles.box, text && styles.boxWithText]}>
        <ActivityIndicator aria-hidden size="large" color={color} style={text && styles.spinnerOverText} />
        {text && (
          <Body size="tiny" style={[styles.text, textStyle]}>
            {text}
          </Body>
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
  boxWithText: { minWidth: 80, minHeight: 80, maxWidth: 240, padding: 6 },
  spinnerOverText: { marginTop: 5 },
  text: { marginTop: 2, marginHorizontal: 3, fontSize: 11, textAlign: 'center' },
});
