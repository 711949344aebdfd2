import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Body } from '@/components/text/Body';

/** Takes the place of a part of a page that can't be shown. */
export function BrokenBox({ onTryAgain }: { onTryAgain(): void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Body style={styles.text}>{t('somethingWentWrong')}</Body>
      <Button onPress={onTryAgain}>{t('tryAgain')}</Button>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: 'center', gap: 16, padding: 20 },
  text: { textAlign: 'center' },
});
