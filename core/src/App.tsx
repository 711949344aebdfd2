import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { lazy, useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { afterFirstPage, useAfterFirstPage } from '@/common/device/firstPage';
import { loadCode } from '@/common/device/loadCode';
import { isAndroid } from '@/common/screen/platform';
import { clearSessionSurveyState } from '@/common/user/sessionSurveys';
import { Guard } from '@/components/layout/Guard';
import { countryCodeFromStorage } from '@/gateway/graphql/countryCodeFromStorage';
import { MainStack } from '@/navigation/MainStack';
import { navigationRef } from '@/navigation/navigationRef';
import { reportUncaughtError } from '@/navigation/reportUncaughtError';
import { useBackKey } from '@/navigation/useBackKey';
import { useScreenReports } from '@/navigation/useScreenReports';
import { onAppStateChange } from '@/platform/device/appState';
import { GestureRoot } from '@/platform/screen/GestureRoot';
import { KeyboardRoot } from '@/platform/screen/keyboard';
import { keepSecondPressAway, SecondPressArea } from '@/platform/screen/SecondPress';
import { onUncaughtError } from '@/platform/uncaughtErrors';
import { ConsentHost } from '@/platform/vendors/ConsentHost';
import { startLocationService } from '@/state/location/startLocationService';
import { store as appStore } from '@/store';
import { areFontsKnown, loadFonts } from '@/theme/fonts';
import { Theme } from '@/theme/palette';
import { ThemeProvider } from '@/theme/ThemeProvider';

const fonts = loadFonts();

function useFonts() {
  const [areKnown, setKnown] = useState(areFontsKnown);
  useEffect(() => {
    fonts.then(() => setKnown(true));
  }, []);
  return areKnown;
}

function useAppLife() {
  useEffect(() => {
    onUncaughtError(reportUncaughtError);
    countryCodeFromStorage();
    afterFirstPage().then(startLocationService).catch(reportUncaughtError);
    return onAppStateChange((state) => {
      if (state === 'background') clearSessionSurveyState();
    });
  }, []);
}

/** Call the answer at every move. */
function usePageGuard() {
  const last = useRef<string | undefined>(undefined);
  return () => {
    const page = navigationRef.getCurrentRoute()?.key;
    if (page !== last.current) keepSecondPressAway();
    last.current = page;
  };
}

const LaterHosts = lazy(async () => {
  const { loadLaterHosts } = await loadCode(() => import('@/navigation/laterCode'));
  return { default: (await loadCode(loadLaterHosts)).LaterHosts };
});

/** Pages draw their own colours; this one shows until they do. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: Theme.monochromeColors.white },
};

function AfterFirstPage() {
  if (!useAfterFirstPage()) return null;
  return (
    <Guard what="later hosts">
      <LaterHosts />
    </Guard>
  );
}

/**
 * Everything that the screens stand in: state, clients, look, navigation, and the hosts of what lies over them. Tests
 * start it many times, each time with a new store.
 */
export function App({ store = appStore }: { store?: typeof appStore }) {
  const reports = useScreenReports();
  const countSteps = useBackKey();
  const guardPage = usePageGuard();
  useAppLife();
  if (!useFonts()) return null;
  return (
    <GestureRoot style={styles.flex}>
      <Provider store={store}>
        <ThemeProvider>
          <SafeAreaProvider>
            <KeyboardRoot>
              <SafeAreaView style={[styles.flex, styles.safeArea]} edges={isAndroid() ? ['bottom'] : []}>
                <StatusBar animated barStyle="dark-content" />
                <SecondPressArea>
                  <NavigationContainer
                    ref={navigationRef}
                    navigationInChildEnabled
                    theme={theme}
                    documentTitle={{ formatter: () => 'Tuvora' }}
                    onReady={() => {
                      reports.onReady();
                      countSteps();
                    }}
                    onStateChange={() => {
                      reports.onStateChange();
                      countSteps();
                      guardPage();
                    }}
                  >
                    <MainStack />
                    <AfterFirstPage />
                  </NavigationContainer>
                </SecondPressArea>
                <ConsentHost />
              </SafeAreaView>
            </KeyboardRoot>
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  flex: { flex: 1 },
  safeArea: { backgroundColor: Theme.monochromeColors.blacktransparent },
});
