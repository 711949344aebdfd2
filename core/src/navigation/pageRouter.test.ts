import { CommonActions, StackRouter } from '@react-navigation/native';
import { pageRouter } from './pageRouter';
import { ScreenMap, type ScreenName } from './routes';

const { DashboardScreen, PostPaidScreen, ManageYourSimScreen, HelpScreen } = ScreenMap;

/** Goes to a page that lies open under another one. */
function returnTo(name: ScreenName, params: object, asked: object | undefined) {
  const original = StackRouter({});
  const routeNames = [DashboardScreen, name, HelpScreen];
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  const routes = [
    { name: DashboardScreen },
    { name, key: 'open', params, buyer: 'Emma' },
    { name: HelpScreen },
  ];
  const state = original.getRehydratedState({ routes }, options);
  const router = { ...original, ...pageRouter(DashboardScreen)(original) };
  return router.getStateForAction(state, CommonActions.navigate(name, asked), options)?.routes ?? [];
}

const callback = (number: number) => ({ offerId: 1, contract: { months: 12 }, onDone: () => number });

test.each<[string, ScreenName, open: object, asked: object | undefined, shown?: object]>([
  ['nothing', PostPaidScreen, { offerId: 1 }, undefined, { offerId: 1 }],
  ['the same', PostPaidScreen, callback(1), { ...callback(2), title: undefined }],
  ['what it is told', ManageYourSimScreen, {}, { pukMsisdn: '447700900101', pukCode: '12345678' }],
])('a page that is asked for %s is as it was left', (_, name, open, asked, shown = asked) => {
  const routes = returnTo(name, open, asked);
  expect(routes).toHaveLength(2);
  expect(routes[1]).toMatchObject({ key: 'open', params: shown });
});

test.each<[open: object, asked: object]>([
  [{ offerId: 1 }, { offerId: 2 }],
  [{ contract: { months: 12 } }, { contract: { months: 24 } }],
  [{}, { isRetentionConfigurator: true }],
  [{ isRetentionConfigurator: true }, {}],
])('a page about %j starts anew for %j, and keeps who buys', (open, asked) => {
  const routes = returnTo(PostPaidScreen, open, asked);
  expect(routes).toHaveLength(2);
  expect(routes[1]).toMatchObject({ params: asked, buyer: 'Emma' });
  expect(routes[1]?.key).not.toBe('open');
});
