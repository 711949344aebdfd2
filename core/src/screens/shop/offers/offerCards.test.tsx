import { showFor } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { PopupCard } from '../popups/PopupCard';
import { BuyPlanCardVertical, type BuyPlanCardVerticalProps } from './BuyPlanCardVertical';

const buttons = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);

describe('the card of an offer', () => {
  const labels = { buttonLabel: 'buy', addToCartLabel: 'add', showLabel: 'details' };

  it.each<[string, BuyPlanCardVerticalProps, string[]]>([
    ['can be bought', {}, ['details', 'buy']],
    ['can be put into the cart', { onAddToCart: () => {} }, ['details', 'add']],
    ['can be bought only', { isFullBuyButton: true, onAddToCart: () => {} }, ['buy']],
    ['is only shown', { hideBuyButton: true, isFullBuyButton: true }, []],
    ['has its details alone', { hideBuyButton: true, showDetailsLabel: true }, ['details']],
    ['needs a document for a link to it', { hideBuyButton: true, productInfo: 'Info' }, []],
  ])('%s', async (_, props, expected) => {
    await showFor('emma', () => <BuyPlanCardVertical planId="1" {...labels} {...props} />);
    expect(buttons()).toEqual(expected);
  });

  it('has a price even where the name beside it is hidden', async () => {
    await showFor('emma', () => <BuyPlanCardVertical cardType="data" amount="£5" />);
    screen.getByText('£5');
  });

  it('opens and closes its details', async () => {
    const calls: unknown[] = [];
    await showFor('emma', () => (
      <>
        {['1', '2'].map((planId) => (
          <BuyPlanCardVertical
            key={planId}
            planId={planId}
            expandedPlanId="2"
            expandedFlagList={['US', 'XX']}
            {...labels}
            onShowDetailsPress={(id) => calls.push(id)}
            onHideDetailsPress={() => calls.push('closed')}
          />
        ))}
      </>
    ));
    for (const details of screen.getAllByRole('button', { name: 'details' })) await fireEvent.press(details);
    expect(calls).toEqual(['1', 'closed']);
    screen.getByText('Talk to 2 countries');
  });
});

test.each([
  ['jonas', 0],
  ['emma', 1],
])('%s, who holds the plan, gets %p buttons to buy it', async (name, count) => {
  await showFor(name, (_, { plans }) => (
    <PopupCard planId={plans[0].offerId} cardType="offer_plan" buyButtonTitle="buy" />
  ));
  expect(screen.queryAllByRole('button', { name: 'buy' })).toHaveLength(count);
});
