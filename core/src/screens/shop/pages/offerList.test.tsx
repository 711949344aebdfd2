import { showFor } from '@test/show';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import type { OfferDetail } from '@/content/offerDetails';
import { OfferPlanListComponent } from './OfferPlanListComponent';
import type { OfferListContent } from './offerContent';

const offer = (id: string, facts?: OfferDetail): OfferDetail => ({
  id,
  planName: id,
  channels: [],
  ...facts,
});
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const cards = () => screen.queryAllByRole('heading').map(({ props }) => props.children);

async function showList(list: OfferListContent) {
  const calls: string[] = [];
  await showFor('emma', () => (
    <OfferPlanListComponent
      dataObject={{ buttonLabel: 'Buy', showLabel: 'Details', ...list }}
      onBuyPress={({ id }) => calls.push(`buy ${id}`)}
      onShowPress={({ id }, place) => calls.push(`show ${id} at ${place}`)}
    />
  ));
  return calls;
}

test('offers of the website take a place without a card', async () => {
  const calls = await showList({
    offers: [
      offer('web', { channels: ['web'] }),
      offer('first', { detailsLink: '/first.html' }),
      offer('second'),
    ],
    initialPlanCardsToDisplay: 2,
    viewAllCtaLabel: 'All',
  });
  expect(cards()).toEqual(['first']);
  await press('Details');
  expect(calls).toEqual(['show first at 1']);
  await press('All');
  expect(cards()).toEqual(['first', 'second']);
  expect(screen.queryByText('All')).toBeNull();
});

describe('an offer with a better one', () => {
  const alternateOfferFragmentBean = {
    alternateProduct: offer('large'),
    originalPlanCtaLabel: 'Keep',
    alternatePlanCtaLabel: 'Upgrade',
  };
  const offers = [offer('small', { alternateOfferFragmentBean })];

  test.each([
    [['Keep'], ['buy small']],
    [['Upgrade', 'Upgrade'], ['buy large']],
    [['CLOSE'], []],
  ])('after %j has bought %j', async (presses, expected) => {
    const calls = await showList({ offers });
    await press('Buy');
    await screen.findByText('Keep');
    const buttons = presses.flatMap((name) => screen.getAllByRole('button', { name }).slice(0, 1));
    for (const button of buttons) await fireEvent.press(button);
    await waitFor(() => expect(screen.queryByText('Keep')).toBeNull());
    await waitFor(() => expect(calls).toEqual(expected));
  });

  test('is bought from its pop-up without a proposal', async () => {
    const calls = await showList({ offers });
    await press('Details');
    const buy = await screen.findByTestId(TEST_IDS.POPUPCARD_BUTTON_BUY);
    await fireEvent.press(within(buy).getByText('Buy'));
    await waitFor(() => expect(calls).toEqual(['buy small']));
  });
});
