import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brandBlue } from '@/components/icons/brandShapes';
import { BrandSign } from '@/components/icons/logo';
import { hideLaunchScreen } from '@/platform/screen/launchScreen';
import { COLORS } from '@/theme/palette';

/** Most starts are over before anybody wonders. */
const UNTIL_NOTICED = 1000;

/**
 * The picture that the phone shows before the app is there stays until the first page stands. When that takes long,
 * this one takes its place, and shows that something happens.
 */
export function LaunchCover() {
  const { t } = useTranslation();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      setLong(true);
      hideLaunchScreen();
    }, UNTIL_NOTICED);
    return () => clearTimeout(timer);
  }, []);
  if (!isLong) return null;
  return (
    <View style={styles.cover} role="progressbar" aria-label={t('pleaseWait')} aria-busy accessible>
      <BrandSign size={128} color={COLORS.tuvoraWhite} />
      <ActivityIndicator aria-hidden color={COLORS.tuvoraWhite} style={styles.wheel} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brandBlue,
  },
  wheel: { position: 'absolute', bottom: '22%' },
});
