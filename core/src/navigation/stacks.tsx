import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement, ReactNode } from 'react';
import { BrandHeader } from '@/screens/signIn/BrandHeader';
import { Introduction } from '@/screens/signIn/Introduction';
import { Login } from '@/screens/signIn/login/Login';
import { CurrentTexts } from './CurrentTexts';
import { deferred } from './deferred';
import { InertWhileCovered } from './InertWhileCovered';
import { pageRouter } from './pageRouter';
import { ScreenMap, type ScreenName } from './routes';
import { type Place, type Route, routeTable } from './routeTable';

type ScreenKey = keyof typeof ScreenMap;

export const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

const keys = Object.keys(routeTable) as ScreenKey[];
const routes = keys.map((key): [ScreenName, Route] => [ScreenMap[key], routeTable[key]]);

/** A start begins with the one, and may lead to the other at once: their code comes with the app's. */
const firstScreens = { IntroductionScreen: Introduction, UserLogin: Login };

const isFirst = (key: ScreenKey): key is keyof typeof firstScreens => key in firstScreens;

async function loadScreen(key: ScreenKey) {
  if (isFirst(key)) return firstScreens[key];
  const { Dashboard, loadScreenCode } = await import('./laterCode');
  if (key === 'DashboardScreen') return Dashboard;
  const { screenCode } = await loadScreenCode();
  return screenCode[key]();
}

const tops = { logo: <BrandHeader backID="" />, nothing: null };

/** Every screen under its route name. */
export const screens = Object.fromEntries(
  keys.map((key) => {
    const { onAbandoned, top } = routeTable[key];
    return [ScreenMap[key], deferred(() => loadScreen(key), onAbandoned, top && tops[top])];
  }),
) as Record<ScreenName, ReturnType<typeof deferred<object>>>;

/** The names of the pages that a navigator has. */
export const routesIn = (place: Place): ScreenName[] =>
  routes.filter(([, { places }]) => places.includes(place)).map(([name]) => name);

const asPage = ({ children }: { children: ReactElement }) => (
  <InertWhileCovered>
    <CurrentTexts>{children}</CurrentTexts>
  </InertWhileCovered>
);

/** Screens may look for their parameters also when whoever opened them gave none. */
export const noParameters = {};

const pagesIn = (place: Place): ReactNode =>
  routes
    .filter(([, { places }]) => places.includes(place))
    .map(([name, { options }]) => (
      <Stack.Screen
        key={name}
        name={name}
        component={screens[name]}
        options={options}
        initialParams={noParameters}
        layout={asPage}
      />
    ));

/** A navigator whose pages lie on each other. Each page draws its own header. */
export const pages = (place: Place, first: ScreenName, more?: ReactNode) => (
  <Stack.Navigator
    initialRouteName={first}
    screenOptions={{ headerShown: false }}
    UNSTABLE_router={pageRouter(first)}
  >
    {pagesIn(place)}
    {more}
  </Stack.Navigator>
);

const dashboardPages = pages('D', ScreenMap.DashboardScreen);
const homePages = pages('H', ScreenMap.HomeScreen);
const morePages = pages('M', ScreenMap.FloatingMenuScreen);
const shopPages = pages('S', ScreenMap.QuickFloatingMenuScreen);

/** The first tab of a signed-in customer. */
export const DashboardStack1 = () => dashboardPages;
/** The first tab of a guest. */
export const HomeStack1 = () => homePages;
/** The More tab. */
export const MoreStack1 = () => morePages;
/** The shop tab. */
export const ShopStack1 = () => shopPages;
/** The second tab, which begins with what matters most to the customer. */
export const CommonStacks = ({ name }: { name: ScreenName }) => pages('C', name);
