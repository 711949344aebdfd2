/*
 * Pays with two cards that the bank turns down and checks what the customer reads. The steps run
 * from the checkout through the card form to the refusal, and Try again must lead back to the
 * payment page.
 */
import { offers, openCheckout, pay } from '@test/checkout';
import { findScreen } from '@test/openScreen';
import { screen } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { fill, payPress, press } from './steps';

/* A card that the bank refuses: whoever paid reads that nothing was charged, and what helps. */

const REFUSED = '4000000000000002';
const EXPIRED = '4000000000000069';

test.each([
  ['mia', offers.germanPlan, REFUSED],
  ['freja', offers.danishPlan, EXPIRED],
])('%s learns what the bank said', async (customer, offer, number) => {
  await openCheckout(customer, [offer]);
  await pay();
  await press('Card');
  const card = { 'Card number': number, 'Expiry date': '0399', 'Security code': '737' };
  await fill({ ...card, 'Name on card': 'A B' });
  await (await payPress())();
  await screen.findByText('Your bank said no');
  // A refusal is an answer, so nothing may speak of a missing one.
  expect(screen.queryByText(/no confirmation/)).toBeNull();
  await press('Try again');
  await findScreen(ScreenMap.PaymentsScreen);
});
