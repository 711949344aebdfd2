import { lazy, Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { applyStoredConsent } from '@/analytics/consentStart';
import { APP_CONFIG } from '@/common/config/config';
import { loadCode } from '@/common/device/loadCode';
import { isInternetAvailable } from '@/common/device/retries';
import { Statusbar } from '@/components/header/Statusbar';
import { brandBlue } from '@/components/icons/brandShapes';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { hideLaunchScreen } from '@/platform/screen/launchScreen';
import { LogoutManager } from './LogoutManager';
import { LaunchCover } from './start/LaunchCover';
import { endLeftSession } from './start/leftSession';
import { useStart } from './start/useStart';
import { markExistingUser, recogniseVisitor } from './start/visitor';

/* Most starts show none of these. */
const loadSlides = () => loadCode(() => import('./start/Slides'));
const loadOffline = () => loadCode(() => import('./connectivity/InternetConnectivityScreen'));
const loadUnreachable = () => loadCode(() => import('./connectivity/ServerConnectivityScreen'));
const Slides = lazy(async () => ({ default: (await loadSlides()).Slides }));
const InternetConnectivityScreen = lazy(async () => ({
  default: (await loadOffline()).InternetConnectivityScreen,
}));
const ServerConnectivityScreen = lazy(async () => ({
  default: (await loadUnreachable()).ServerConnectivityScreen,
}));

/** For a customer whom the start can't let in. Whoever comes next finds nothing of them. */
async function logIn() {
  await LogoutManager.getInstance().leave();
  await endLeftSession();
}

/** The slides come first, and what only some visitors need after them. */
const UNTIL_READING = 1000;

/** The first page of each start: the launch picture until it is known where the visitor belongs, else the slides. */
export function Introduction({ navigation }: { navigation: Navigation }) {
  const { standing, tryAgain, goOffline } = useStart(navigation);

  useEffect(() => {
    recogniseVisitor().then(({ isKnown }) => {
      if (!isKnown) loadSlides();
    });
    // Another page has taken this one's place.
    return hideLaunchScreen;
  }, []);
  // A browser couldn't load it once the connection is lost.
  useEffect(() => {
    if (standing !== 'slides') return;
    const timer = setTimeout(loadOffline, UNTIL_READING);
    return () => clearTimeout(timer);
  }, [standing]);

  const getStarted = async () => {
    if (!(await isInternetAvailable())) return goOffline();
    markExistingUser();
    moveTo(navigation, 'navigate', APP_CONFIG.forceLogin ? ScreenMap.UserLogin : ScreenMap.WelcomeScreen);
    if (APP_CONFIG.forceLogin) applyStoredConsent();
  };

  return (
    <View style={styles.screen}>
      <Statusbar translucent barStyle="light-content" />
      <Suspense fallback={<LaunchCover />}>
        {standing === 'starting' ? <LaunchCover /> : <LaunchEnds />}
        {standing === 'slides' && <Slides onPressGetStarted={getStarted} />}
        {standing === 'offline' && <InternetConnectivityScreen onTryAgainPress={tryAgain} />}
        {standing === 'unreachable' && <ServerConnectivityScreen onTryAgain={tryAgain} onLogIn={logIn} />}
      </Suspense>
    </View>
  );
}

/** Beside the page that the visitor stays on: shows it as soon as its code is here. */
function LaunchEnds() {
  useEffect(hideLaunchScreen, []);
  return null;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: brandBlue } });
