import { findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import { shopLoggers } from '@/analytics/shopLoggers';
import { ScreenMap } from '@/navigation/routes';

const CHANGE = ScreenMap.ChangePlanPrepaidScreen;
const params = { currentPlan: { offerId: 110030 }, planUrl: '/en/roveriri/manage/change-plan.html' };
const buyButton = (id: string) => screen.queryByTestId(new RegExp(`^buyPlanButtonBuyNow.*${id}`));

test('offers the other plans under the current one, and buys for the selected number without asking', async () => {
  const listed = jest.spyOn(shopLoggers, 'logViewItemList');
  const store = await openScreen('emma', CHANGE, params);
  await screen.findByText('Plans to change to');
  for (const text of ['Your plan now', 'Monthly 30GB', /7700900101/])
    expect(screen.getByText(text)).toBeVisible();
  expect(buyButton('110030')).toBeNull();
  expect(listed.mock.calls.filter(([list]) => list.entry_point === 'manage_change_plan')).toHaveLength(1);

  await fireEvent.press(buyButton('110060') as never);
  await findScreen(ScreenMap.OrderDetailScreen);
  await untilAnswered();
  expect(store.getState().apiPurchase.cart.data.items).toMatchObject([{ product: { sku: '110060' } }]);
});

test('does without the current plan’s card, but never shows the plans of another page', async () => {
  const before = () => giveFault({ match: 'offer.json', kind: 'error', status: 500 });
  await openScreen('emma', CHANGE, params, { before });
  await screen.findByText('Plans to change to');
  expect([screen.queryByText('Your plan now'), buyButton('110030')]).toEqual([null, null]);

  await goBack();
  await giveFault({ match: '12-month', kind: 'error', status: 500 });
  await goTo(CHANGE, { ...params, planUrl: '/en/roveriri/manage/change-plan/12-month.html' });
  await screen.findByRole('button', { name: /try again/i });
  expect(screen.queryByText('Plans to change to')).toBeNull();
});
