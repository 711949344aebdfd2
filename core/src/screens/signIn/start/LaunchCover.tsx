import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brandBlue } from '@/components/icons/brandShapes';
import { BrandSign } from '@/components/icons/logo';
import { COLORS } from '@/theme/palette';

/** Most starts are over before anybody wonders. */
const UNTIL_NOTICED = 1000;

/** Looks as the picture that the phone shows before the app is there, and takes its place until the first page stands. */
export function LaunchCover() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), UNTIL_NOTICED);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.cover} role="progressbar" aria-busy accessible>
      <BrandSign size={128} color={COLORS.tuvoraWhite} />
      {isLong && <ActivityIndicator color={COLORS.tuvoraWhite} style={styles.wheel} />}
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
