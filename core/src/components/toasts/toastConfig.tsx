import { useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CrossCircleSvg } from '@/components/icons/signs';
import { inert } from '@/platform/screen/inert';
import type { ToastConfig, ToastConfigParams } from '@/platform/screen/ToastHost';
import { toast } from '@/platform/screen/toast';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { useIsAnyLayerOpen, useIsTopLayer } from './openLayers';

interface TuvoraToastProps {
  text1?: string;
  props?: { description?: string };
  isVisible: boolean;
}

function TuvoraToast({ text1, props, isVisible }: TuvoraToastProps) {
  const { t } = useTranslation();
  return (
    // The host keeps one that has gone, out of sight.
    <View {...inert(!isVisible)} aria-hidden={!isVisible} accessibilityRole="alert" style={styles.container}>
      <View style={styles.texts}>
        {text1 ? <Text style={styles.title}>{text1}</Text> : null}
        {props?.description ? <Text style={styles.description}>{props.description}</Text> : null}
      </View>
      <Touchable
        aria-label={t('close')}
        onPress={toast.hide}
        style={styles.close}
        pressedStyle={styles.pressed}
      >
        <CrossCircleSvg width={25} height={25} />
      </Touchable>
    </View>
  );
}

const AppToast = (props: TuvoraToastProps) => (useIsAnyLayerOpen() ? null : <TuvoraToast {...props} />);

/** The toast as a pop-up shows it. The app's host goes on counting its time. */
export function LayerToast() {
  const isOnTop = useIsTopLayer();
  const shown = useSyncExternalStore(toast.watch, toast.current);
  if (!isOnTop || !shown) return null;
  return (
    <View style={styles.inLayer}>
      <TuvoraToast {...shown} isVisible />
    </View>
  );
}

export const styles = StyleSheet.create({
  inLayer: {
    position: 'absolute',
    top: 40,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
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
  // What the host holds until the first toast; the library's own would be an invisible tab stop.
  success: () => null,
  // The host calls this as a function, so it may use no hook itself.
  tuvoraToast: (params: ToastConfigParams<{ description?: string }>) => <AppToast {...params} />,
} satisfies ToastConfig;
