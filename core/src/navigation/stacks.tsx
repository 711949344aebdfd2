import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, lazy, Suspense } from 'react';
import { LoadingFallback } from '@/components/layout/LoadingFallback';
import { ScreenMap, type ScreenName } from './routes';
import { type Place, type Route, routeTable } from './routeTable';

type ScreenKey = keyof typeof ScreenMap;

/** Loads a screen when it is first opened, and shows that it does. */
function deferred({ load }: Route): ComponentType {
  const Screen = lazy(async () => ({ default: await load() }));
  return (props) => (
    <Suspense fallback={<LoadingFallback />}>
      <Screen {...props} />
    </Suspense>
  );
}

const screens = Object.fromEntries(
  (Object.keys(routeTable) as ScreenKey[]).map((key) => [key, deferred(routeTable[key])]),
) as Record<ScreenKey, ComponentType>;

const keysIn = (place: Place) =>
  (Object.keys(routeTable) as ScreenKey[]).filter((key) => routeTable[key].places.includes(place));

/** The routes of a navigator, for links that have to find one which knows their screen. */
export const routesIn = (place: Place): ScreenName[] => keysIn(place).map((key) => ScreenMap[key]);

/** Makes the stack of a place: one page at a time, each with its own header. */
export function makeStack(place: Place) {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  const pages = keysIn(place).map((key) => (
    <Stack.Screen
      key={key}
      name={ScreenMap[key]}
      component={screens[key]}
      options={routeTable[key].options}
    />
  ));
  return { Stack, pages };
}
