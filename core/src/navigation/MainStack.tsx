import { useEffect } from 'react';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { wait } from '@/common/device/retries';
import { inKeyValueStore } from '@/common/storage/stored';
import { deferred } from './deferred';
import { InertWhileCovered } from './InertWhileCovered';
import { GlobalModals } from './modals/GlobalModals';
import { ScreenMap } from './routes';
import { pages, Stack, screens } from './stacks';
import { useStartUp } from './useStartUp';

const BottomTabRouter = deferred(() =>
  import('./tabs/BottomTabRouter').then((module) => module.BottomTabRouter),
);

/** Both names open the tabs: pages inside a tab have screens of their own under them. */
const tabs = [ScreenMap.HomeScreen, ScreenMap.DashboardScreen].map((name) => (
  <Stack.Screen
    key={name}
    name={name}
    component={BottomTabRouter}
    layout={({ children }) => <InertWhileCovered>{children}</InertWhileCovered>}
  />
));

const rootPages = pages('R', ScreenMap.IntroductionScreen, tabs);

/** They come together with the app's own code, and show at once. */
const firstPages = [ScreenMap.IntroductionScreen, ScreenMap.UserLogin].map((name) => screens[name].preload());

/** By then the first page has asked for the session; what loads before would delay that. */
const UNTIL_ASKED = 200;

/** Fetches the code of what follows the first page, while that waits for the session. */
async function preloadNextPages() {
  await Promise.all(firstPages);
  await wait(UNTIL_ASKED);
  const isCustomer = (await inKeyValueStore.read(STORAGE_KEYS.IS_USER_LOGIN)) === 'true';
  if (!isCustomer) await screens[ScreenMap.WelcomeScreen].preload();
  const firstInTabs = isCustomer ? ScreenMap.DashboardScreen : ScreenMap.HomeScreen;
  await Promise.all([BottomTabRouter.preload(), screens[firstInTabs].preload()]);
}

/** Start-up, sign-in, the tabs, and every page that opens over them. */
export function MainStack() {
  useStartUp();
  useEffect(() => {
    // Without a network the page itself says so, when it is opened.
    preloadNextPages().catch(() => undefined);
  }, []);
  return (
    <>
      <GlobalModals />
      {rootPages}
    </>
  );
}
