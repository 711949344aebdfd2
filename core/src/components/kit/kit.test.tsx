import { show } from '@test/show';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import type { OfferDetail } from '@/content/offerDetails';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { Alert } from './Alert';
import { BottomSheetModalBrf } from './BottomSheetModalBrf';
import { Button } from './Button';
import { Card } from './Card';
import { getHeadline, getOfferPrices, getPromotion } from './offerDetail';

let events: unknown[];

beforeEach(() => {
  inCountry('GB');
  events = [];
  jest.spyOn(analyticsSink, 'logEvent').mockImplementation(async (...event) => void events.push(event));
});

describe('an offer', () => {
  const data = (formatedValue: string, more: OfferDetail = {}): OfferDetail => ({
    planName: 'Plus',
    allowanceList: [
      { name: 'Calls', unit: 'mins', formatedValue: '500' },
      { name: 'Data', unit: 'GB', formatedValue },
    ],
    ...more,
  });

  it.each([
    [data('30GB'), '30', 'GB'],
    [data('1.5 GB'), '1.5', 'GB'],
    [data('∞ GB'), '∞', 'GB'],
    [data('30GB', { isUnlimited: true, unlimitedLabel: 'Unlimited' }), 'Plus', undefined],
    [data('30GB', { allowanceType: 'dataAndMins' }), 'Plus', undefined],
    [{ planName: 'Plus' }, 'Plus', undefined],
  ])('has what it holds for a headline, or its name', (offer, amount, unit) => {
    expect(getHeadline(offer)).toEqual({ amount, unit });
  });

  it('says what it costs, what it cost, and for how long', () => {
    const offer = { cost: '15.00', promotionPrice: '12.00', validity: '30 days' };
    expect(getOfferPrices(offer)).toEqual({ price: '£12.00', oldPrice: '£15.00', duration: '/ 30 days' });
    expect(getOfferPrices({ ...offer, promotionPrice: 0 })).toMatchObject({
      price: '£15.00',
      oldPrice: undefined,
    });
    for (const hidden of [
      { offerType: 'BOLTON' },
      { hideValidity: true },
      { hideValidityInProductCards: true },
    ]) {
      expect(getOfferPrices({ ...offer, ...hidden }).duration).toBeUndefined();
    }
  });

  it('has a strip for its promotion, which the content may empty', () => {
    const offer = { promotionMessage: 'Save', overriddenPromotionMessage: '' };
    expect(getPromotion(offer)).toBe('Save');
    expect(getPromotion({ ...offer, overridePromotionMessage: true })).toBeUndefined();
    expect(getPromotion({ ...offer, promotionalBanner: { message: 'Save £3' } })).toBe('Save £3');
  });
});

it('buys and explains an offer, and shows one line of a closed one', async () => {
  const done: unknown[] = [];
  const offer = {
    id: '12',
    planName: 'Plus',
    descriptionItemsTitle: 'What you get',
    descriptionItems: [
      { text: 'Calls', tooltip: { content: '' } },
      { text: 'Data', tooltip: { content: 'In the EU' } },
    ],
    collapsedConfig: { descriptionForCollapedMode: 'In short' },
  };
  const ctas = [{ button: { label: 'Details' }, mode: 'popup' }, {}, { button: { label: 'Buy now' } }];
  const card = (isCollapsed: boolean) => (
    <Card
      offer={offer}
      ctas={ctas}
      isCollapsed={isCollapsed}
      onBuyPress={() => done.push('buy')}
      onShowDetailsPress={(id) => done.push(id)}
    />
  );
  const { rerender } = await show(card(false));
  expect(screen.getAllByTestId('tooltip-trigger')).toHaveLength(1);
  await fireEvent.press(screen.getByText('Details'));
  await fireEvent.press(screen.getByText('Buy now'));
  expect(done).toEqual(['12', 'buy']);

  await rerender(card(true));
  expect(screen.getByText('In short')).toBeTruthy();
  expect(screen.queryByText('Buy now')).toBeNull();
});

it('reports a press by its label, also of a button that does nothing', async () => {
  await show(
    <Button variant="button-link" accessibilityID="more" clickEvent="MORE">
      Read more
    </Button>,
  );
  await fireEvent.press(screen.getByRole('button'));
  expect(events).toEqual([
    [
      'link_click',
      expect.objectContaining({ click_text: 'Read more', click_element: 'MORE', click_id: 'more' }),
    ],
  ]);
});

it('draws an alert of a tone, and a button of a look, that there are not', async () => {
  const variant = 'LOUD' as 'ERROR';
  const look = 'button-loud' as 'button-link';
  await show(
    <Alert variant={variant} title="Paused" ctas={{ secondary: { children: 'Why', variant: look } }} />,
  );
  expect(screen.getByTestId('outlineInfo')).toBeTruthy();
  expect(screen.getByText('Why')).toBeTruthy();
});

it('tells once that a sheet closes, however it does', async () => {
  jest.useFakeTimers();
  const closed = jest.fn();
  const sheet = (isVisible: boolean) => (
    <BottomSheetModalBrf isVisible={isVisible} onClose={closed} title="Remove this number?" />
  );
  const { rerender } = await show(sheet(true));
  const turn = async (isVisible: boolean) => {
    await rerender(sheet(isVisible));
    await act(async () => jest.advanceTimersByTime(2000));
  };

  await fireEvent.press(screen.getByTestId('modalBackdrop'));
  await turn(false);
  expect(screen.queryByText('Remove this number?')).toBeNull();
  expect(closed).toHaveBeenCalledTimes(1);

  await turn(true);
  expect(closed).toHaveBeenCalledTimes(1);
  await turn(false);
  expect(closed).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
