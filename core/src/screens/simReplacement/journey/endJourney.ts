import { type Entry, moveTo, type Navigation, type ParamsOf, type RouteName } from '@/navigation/moveTo';

/**
 * Shows the last page of a journey in place of all its pages from `first` on. Going back then leads to where the
 * customer came from, and not to a form that would order again.
 */
export function endJourney<Name extends RouteName>(
  navigation: Navigation,
  first: RouteName,
  name: Name,
  ...[params]: ParamsOf<Name>
) {
  const routes = navigation.getState()?.routes ?? [];
  const start = routes.findIndex((route) => route.name === first);
  const [bottom, ...above] = routes.slice(0, start) as Entry[];
  const last = { name, params };
  moveTo(navigation, 'reset', bottom ? [bottom, ...above, last] : [last]);
}
