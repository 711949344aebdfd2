import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { FailurePicture } from '@/components/illustrations/pictures';
import { COLORS } from '@/theme/palette';

/** Takes the place of a page that can't be drawn. The rest of the app goes on. */
export function BrokenPage({ onTryAgain }: { onTryAgain(): void }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <FailurePicture width={200} height={160} />
      <Text role="heading" style={styles.title}>
        {t('somethingWentWrong')}
      </Text>
      <View style={styles.buttons}>
        <Button onPress={onTryAgain}>{t('tryAgain')}</Button>
        {navigation.canGoBack() && (
          <Button outline onPress={navigation.goBack}>
            {t('back')}
          </Button>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: COLORS.tuvoraWhite,
  },
  title: {
    fontFamily: FontsManager('700', FontFamily.TuvoraSans),
    fontSize: 24,
    lineHeight: 30,
    color: COLORS.tuvoraNavy,
    textAlign: 'center',
  },
  buttons: { alignSelf: 'stretch', gap: 12 },
});
