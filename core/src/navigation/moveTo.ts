import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { slot } from '@/common/types/slot';
import { navigationRef } from './navigationRef';
import { ScreenMap, type ScreenName, TabMapping, type TabName } from './routes';

export type RouteName = ScreenName | TabName;

/** A page of a new history. Fields of its own reach the screen on its `route`, beside the parameters. */
export interface Entry {
  name: RouteName;
  params?: object;
  state?: PartialState<NavigationState>;
  [field: string]: unknown;
}

/** What a screen is given as `navigation`, or `navigationRef` in code that no screen calls. */
export interface Navigation {
  getState(): Pick<NavigationState, 'key' | 'index' | 'routes'> | undefined;
  dispatch(action: NavigationAction): void;
  isFocused?(): boolean;
}

type ScreenKey = keyof typeof ScreenMap;

/**
 * The parameters of each screen, under its key in `ScreenMap`. A screen adds its own line, in its own file:
 *
 *     declare module '@/navigation/moveTo' {
 *       interface RouteParams {
 *         WebViewScreen: { url: string };
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the screens fill it.
export interface RouteParams {}

/** What a screen is given. A link or a tab may open it without some of its parameters, or without any. */
export interface ScreenProps<Key extends ScreenKey> {
  navigation: Navigation & Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused' | 'setParams'>;
  route: { params?: Key extends keyof RouteParams ? Partial<RouteParams[Key]> : undefined };
}

type Declared = { [Key in keyof RouteParams & ScreenKey as (typeof ScreenMap)[Key]]: RouteParams[Key] };

/** What a page asks of whoever opens it. */
export type ParamsOf<Name> = Name extends keyof Declared
  ? Partial<Declared[Name]> extends Declared[Name]
    ? [params?: Declared[Name]]
    : [params: Declared[Name]]
  : [params?: object];

/** The last one is the page that shows. */
type Entries = [Entry, ...Entry[]];

interface Place {
  tab?: TabName;
  screen?: ScreenName;
}

/** Where a route is that no navigator around the asking page has. Filled by the module that knows the tabs. */
export const placeOf = slot<[name: RouteName], Place>({});

type Path = [innermost: NavigationState, ...around: NavigationState[]];

const stateIn = (route: NavigationState['routes'][number] | undefined) =>
  route?.state as NavigationState | undefined;

/** The navigators around the one with a key, from the inside out. */
function pathTo(key: string | undefined, around: NavigationState): Path | undefined {
  if (around.key === key) return [around];
  for (const route of around.routes) {
    const state = stateIn(route);
    const path = state && pathTo(key, state);
    if (path) return [...path, around];
  }
  return undefined;
}

/** The navigators around the page that the customer sees. */
function pathToOpenPage(around: NavigationState): Path {
  const state = stateIn(around.routes[around.index]);
  return state ? [...pathToOpenPage(state), around] : [around];
}

const has = (name: string) => (state: NavigationState | undefined) =>
  state?.routeNames.includes(name) ?? false;

/** What to ask of which navigator. */
type Move = [navigator: NavigationState, action: NavigationAction];

const goTo = (step: 'navigate' | 'push', name: string, params?: object) =>
  step === 'push' ? StackActions.push(name, params) : CommonActions.navigate(name, params);

const historyOf = (routes: Entry[]) => CommonActions.reset({ index: routes.length - 1, routes });

/** Both names open the tabs where no page has that name. */
const opensTabs = (name: string) => name === ScreenMap.HomeScreen || name === ScreenMap.DashboardScreen;

/** The first tab's own first page: one for guests, another for customers. */
const homePage = () => placeOf(ScreenMap.HomeScreen).screen ?? ScreenMap.HomeScreen;

/** The route of the root navigator that holds the tabs, once they are open. */
const tabsRoute = (root: NavigationState) => root.routes.findLast((route) => stateIn(route)?.type === 'tab');

function openFirstTab(tabs: NavigationState): Move[] {
  const [first] = tabs.routes;
  const pages = stateIn(first);
  const select: Move = [tabs, CommonActions.navigate(first?.name ?? TabMapping.RoVeririScreen)];
  return pages?.index ? [select, [pages, StackActions.popToTop()]] : [select];
}

function open(path: Path, step: 'navigate' | 'push', name: RouteName, params?: object): Move[] {
  const root = path.at(-1) as NavigationState;
  const tabs = stateIn(tabsRoute(root));
  const holder = path.find(has(name));
  if (holder === root && tabs && opensTabs(name)) return openFirstTab(tabs);
  if (holder) return [[holder, goTo(holder.type === 'tab' ? 'navigate' : step, name, params)]];
  // Going to a tab also closes what covers the tabs.
  if (tabs && has(name)(tabs)) return [[tabs, CommonActions.navigate(name, params)]];

  const { tab, screen } = placeOf(name);
  if (!tab) return screen ? open(path, step, screen, params) : [];
  const nested = screen ? { screen, params, initial: false } : params;
  if (!tabs)
    return [[root, CommonActions.navigate(ScreenMap.DashboardScreen, { screen: tab, params: nested })]];
  const selected = tabs.routes[tabs.index];
  const isHere = selected && has(name)(stateIn(selected));
  return [[tabs, CommonActions.navigate(isHere ? selected.name : tab, nested)]];
}

/** Whether a history begins at home, by either name. One that keeps the open pages of a tab stays in that tab. */
const isFromHome = ([first]: Entries) => opensTabs(first.name) && !first.key;

/** Home with pages over it. Who asks from over the tabs may just have signed in or out, and gets new ones. */
function homeWith([{ params }, ...over]: Entries, path: Path): Entries {
  const name = homePage();
  const state = over.length ? { routes: [{ name }, ...over] } : undefined;
  const firstTab = { name: TabMapping.RoVeririScreen, params, state };
  return [path.length > 1 ? firstTab : { name, state: { routes: [firstTab] } }];
}

function reset(path: Path, pages: Entries): Move[] {
  const root = path.at(-1) as NavigationState;
  const around = tabsRoute(root);
  const tabs = stateIn(around);
  const routes = isFromHome(pages) ? homeWith(pages, path) : pages;
  const holder = [...path, tabs && stateIn(tabs.routes[tabs.index]), tabs].find((state) =>
    routes.every(({ name }) => has(name)(state)),
  );
  if (!holder) {
    const { name, params } = routes.at(-1) ?? routes[0];
    return open(path, 'navigate', name, params);
  }
  const move: Move = [holder, historyOf(routes)];
  return around && holder !== root ? [move, [root, StackActions.popTo(around.name)]] : [move];
}

/** By then the new page has covered what was pressed. */
const UNTIL_COVERED = 500;

let lastPush: { name?: string; at: number } = { at: 0 };

/** Whether a page is asked for by the second of two quick presses that meant one. */
function isPressedTwice(root: NavigationState, page: RouteName): boolean {
  const name = `${root.key} ${page}`;
  const { name: last, at } = lastPush;
  lastPush = { name, at: Date.now() };
  return name === last && lastPush.at - at < UNTIL_COVERED;
}

/** The navigator of a page that another one covers. Told to go back, it leaves that page alone and no other. */
const coveredIn = (navigation: Navigation) =>
  navigation.isFocused?.() === false ? navigation.getState()?.key : undefined;

/**
 * Opens a page from any other, wherever it is:
 *
 * - `navigate` goes to a page. One that is open already is as it was left, and starts anew for other parameters
 * - `push` opens it once more
 * - `reset` makes it, or the given pages, the whole history
 * - `back` leaves the asking page
 *
 * The page opens in the asking page's own tab when that has it, else over the tabs, else in the tab that has it.
 */
export function moveTo(navigation: Navigation, step: 'back'): void;
export function moveTo(navigation: Navigation, step: 'reset', pages: Entries): void;
export function moveTo<Name extends RouteName>(
  navigation: Navigation,
  step: 'navigate' | 'push' | 'reset',
  name: Name,
  ...params: ParamsOf<Name>
): void;
export function moveTo(
  navigation: Navigation,
  step: 'navigate' | 'push' | 'reset' | 'back',
  target?: RouteName | Entries,
  params?: object,
): void {
  if (step === 'back' || !target) {
    navigation.dispatch({ ...CommonActions.goBack(), target: coveredIn(navigation) });
    return;
  }
  const routes: Entries = typeof target === 'string' ? [{ name: target, params }] : target;
  const [{ name }] = routes;
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) {
    // A page outside the app, such as one in a test.
    navigation.dispatch(step === 'reset' ? historyOf(routes) : goTo(step, name, params));
    return;
  }
  if (step === 'push' && isPressedTwice(root, name)) return;
  const isScreen = navigation !== navigationRef && navigation !== navigationRef.current;
  // A screen that was left in the meantime asks from the page that is open now.
  const path = (isScreen && pathTo(navigation.getState()?.key, root)) || pathToOpenPage(root);
  const moves = step === 'reset' ? reset(path, routes) : open(path, step, name, params);
  for (const [{ key }, action] of moves) navigationRef.dispatch({ ...action, target: key });
}

/** Leaves everything for the first page of the first tab, a guest's or a customer's, and opens pages over that. */
export const goHome = (navigation: Navigation, ...over: Entry[]) =>
  moveTo(navigation, 'reset', [{ name: ScreenMap.HomeScreen }, ...over]);
