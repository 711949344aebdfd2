import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CrossCircleSvg } from '@/components/icons/signs';
import { type ToastConfig, type ToastConfigParams, toast } from '@/platform/toast';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';

function TuvoraToast({ text1, props }: ToastConfigParams<{ description?: string }>) {
  const { t } = useTranslation();
  return (
    <View accessibilityRole="alert" style={styles.container}>
      <View style={styles.texts}>
        {text1 ? <Text style={styles.title}>{text1}</Text> : null}
        {props?.description ? <Text style={styles.description}>{props.description}</Text> : null}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        hitSlop={8}
        onPress={toast.hide}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <CrossCircleSvg width={25} height={25} />
      </Pressable>
    </View>
  );
}

export const styles = StyleSheet.create({
  container: {
    width: '90%',
    flexDirection: 'row',
    padding: 10,
    borderRadius: 10,
    backgroundColor: Theme.monochromeColors.black,
    opacity: 0.85,
  },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  title: {
    color: Theme.monochromeColors.white,
    fontFamily: FONTS.VidododEzezSemiBold,
    fontSize: 16,
    textAlign: 'center',
  },
  description: {
    color: Theme.monochromeColors.white,
    fontFamily: FONTS.VidododEzezRegular,
    textAlign: 'center',
  },
  close: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -5,
    marginRight: -5,
  },
  pressed: { opacity: 0.5 },
});

/** The app's own type of toast, for messages to customers and for those to testers. */
export const toastConfig = {
  // The host calls this as a function, so it may use no hook itself.
  tuvoraToast: (params: ToastConfigParams<{ description?: string }>) => <TuvoraToast {...params} />,
} satisfies ToastConfig;
