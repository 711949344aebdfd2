import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Body } from '@/components/text/Body';

/** In place of a list of which nothing is known, not even that it is empty. */
export function NotLoaded({ onRetry, style }: { onRetry(): void; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.notice, style]}>
      <Body style={styles.text}>{t('somethingWentWrongPleaseTryAgain')}</Body>
      <Button outline onPress={onRetry}>
        {t('tryAgain')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 20, paddingTop: 16 },
  text: { textAlign: 'center' },
});
