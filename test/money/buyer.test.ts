import { add, addFirstSim, offers, openCheckout, pay, press } from '@test/checkout';
import { findScreen, goBack, goTo, untilAnswered } from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { act, screen } from '@testing-library/react-native';
import { updateTempAddressOrderNewSim } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';

/* Who buys, and where it goes: the basket and the payment say the same, and what the customer said last. */

const { OrderDetailScreen, PaymentsScreen, PaymentConfirmationScreen } = ScreenMap;

async function lookAgain() {
  await goBack();
  await goTo(OrderDetailScreen);
  await untilAnswered();
}

test('a SIM goes to the new address of a customer who has moved, unless one was given for it', async () => {
  const store = await openCheckout('emma', [], async () => {
    await add(generateFreeSimPlanObject('Free SIM'), true);
    await add(offers.britishPlan, true);
  });
  await screen.findByText('Albion Street, 12, London, SE16 7JQ');
  await giveFault({ match: 'getPersonalDetails', kind: 'changed', values: { street: 'Stonegate' } });
  await lookAgain();
  await pay();
  expect((await findScreen(PaymentsScreen)).addresses).toMatchObject([{ address1: 'Stonegate' }]);

  await goBack();
  world().faults.length = 0;
  await giveFault({ match: 'getPersonalDetails', kind: 'null', fields: ['addresses'] });
  await lookAgain();
  await screen.findByText(/Stonegate/);
  const { address, name } = store.getState().oldReducer.tempAddressOrderNewSim;
  const given = { ...address, fullFormattedAddress: 'Baker Street' };
  await act(async () => store.dispatch(updateTempAddressOrderNewSim(given, name, true, true)));
  await lookAgain();
  await screen.findByText('Baker Street');
});

test('a guest reads the name and address that were given last for their SIM', async () => {
  const [home, other] = ['12 Baker Street', '1 Stonegate'].map((street) => ({
    address1: street,
    city: 'York',
    postcode: 'YO1 8AS',
    fullFormattedAddress: `${street}, York`,
  }));
  const buyer = { type: 'newUser', firstName: 'Alex', lastName: 'Morgan' } as const;
  const store = await openCheckout({ guestIn: 'GB' }, [offers.britishPlan], addFirstSim(buyer, home!));
  await screen.findByText('Alex Morgan');
  const bea = { txtFirstName: 'Bea', txtLastName: 'Stone' };
  await act(async () => store.dispatch(updateTempAddressOrderNewSim(other, bea, true, true)));
  screen.getByText('Bea Stone');
  screen.getByText('1 Stonegate, York');
});

describe('a contract, when the profile', () => {
  const open = (fault: object) =>
    openCheckout('mia', [offers.contract], () =>
      giveFault({ match: 'getPersonalDetails', kind: 'error', status: 500, ...fault }),
    );
  const order = async () => {
    await pay();
    await press('Yes, switch');
  };

  test('has failed to come once, is paid all the same', async () => {
    await open({ times: 1 });
    await order();
    expect(await findScreen(PaymentsScreen)).toMatchObject({
      pre2postMsisdn: '4915510010003',
      addresses: [{ city: 'Berlin' }],
    });
  });

  test('lacks the date of birth, is not', async () => {
    await open({ kind: 'null', fields: ['dateOfBirth'] });
    await order();
    expect((await findScreen(PaymentConfirmationScreen)).orderId).toBe('INCOMPLETE_USER_DETAILS');
  });
});
