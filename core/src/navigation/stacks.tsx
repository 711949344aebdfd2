import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { LoadingFallback } from '@/components/layout/LoadingFallback';
import { ScreenMap, type ScreenName } from './routes';
import { type Place, routeTable } from './routeTable';

type ScreenKey = keyof typeof ScreenMap;

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

/** Loads a screen when it is first opened, and shows that it does. */
export function deferred<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Screen = lazy(async () => ({ default: await load() })) as unknown as ComponentType<Props>;
  return (props: Props) => (
    <Suspense fallback={<LoadingFallback />}>
      <Screen {...props} />
    </Suspense>
  );
}

const keys = Object.keys(routeTable) as ScreenKey[];

/** Every screen under its name in the route table. */
export const screens = Object.fromEntries(keys.map((key) => [key, deferred(routeTable[key].load)])) as Record<
  ScreenKey,
  ComponentType
>;

const keysIn = (place: Place) => keys.filter((key) => routeTable[key].places.includes(place));

/** The names of the pages that a navigator has. */
export const routesIn = (place: Place): ScreenName[] => keysIn(place).map((key) => ScreenMap[key]);

const pagesIn = (place: Place): ReactNode =>
  keysIn(place).map((key) => (
    <Stack.Screen
      key={key}
      name={ScreenMap[key]}
      component={screens[key]}
      options={routeTable[key].options}
    />
  ));

type Router = NonNullable<ComponentProps<typeof Stack.Navigator>['UNSTABLE_router']>;

/** Going to a page that is open already leads back to it; the library alone would open it a second time. */
const returnToOpenPages: Router = (router) => ({
  getStateForAction(state, action, options) {
    const isGoing = action.type === 'NAVIGATE' && action.payload;
    const returning = isGoing ? { ...action, payload: { pop: true, ...action.payload } } : action;
    return router.getStateForAction(state, returning, options);
  },
});

/** A navigator whose pages lie on each other. Each page draws its own header. */
const pages = (place: Place, first: ScreenName, more?: ReactNode) => (
  <Stack.Navigator
    initialRouteName={first}
    screenOptions={{ headerShown: false }}
    UNSTABLE_router={returnToOpenPages}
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
