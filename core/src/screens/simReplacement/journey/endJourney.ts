import {
  type Entry,
  goHome,
  moveTo,
  type Navigation,
  type ParamsOf,
  type RouteName,
} from '@/navigation/moveTo';

/** The pages that were open before a journey's `first`; without it, those below the asking page. */
function pagesBefore(navigation: Navigation, first: RouteName): Entry[] {
  const routes = navigation.getState()?.routes ?? [];
  const start = routes.findIndex((route) => route.name === first);
  return routes.slice(0, start) as Entry[];
}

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
  const [bottom, ...above] = pagesBefore(navigation, first);
  const last = { name, params };
  moveTo(navigation, 'reset', bottom ? [bottom, ...above, last] : [last]);
}

/** Returns to where the customer was before a journey, past the forms that are still open. */
export function leaveJourney(navigation: Navigation, first: RouteName) {
  const [bottom, ...above] = pagesBefore(navigation, first);
  if (bottom) moveTo(navigation, 'reset', [bottom, ...above]);
  else goHome(navigation);
}
