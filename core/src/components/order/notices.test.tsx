/*
 * Checks three parts of the order flow through what the buyer sees and presses: the eSIM warning,
 * the question about switching contracts, and the card of personal details. Where a component
 * reads the store, the test fills a new one through actions before rendering, so no state carries
 * over between cases.
 */
import { navigation, opened, show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import {
  updateIsESIMSelected,
  updateTempAddressFmvno,
  updateTempAddressOrderNewSim,
} from '@/gateway/store/oldActions';
import { ContractSwitchPopup } from './ContractSwitchPopup';
import { ESimAlertBanner } from './ESimAlertBanner';
import { OrderDetailsPersonalDetails } from './OrderDetailsPersonalDetails';

it('names the buyer’s phone in the eSIM warning as plain text', async () => {
  const store = createAppStore();
  // The brand holds a link on purpose. It must appear letter for letter in the message, which
  // fails if the brand is put in unescaped.
  store.dispatch(updateIsESIMSelected(true, '<a href="https://x.example">Nimbus</a>', 'X2'));
  const onPress = jest.fn();
  await show(
    <ESimAlertBanner aemContent={{ title: 'eSIM', warningMessage: '<p>For {0}</p>' }} onPress={onPress} />,
    store,
  );
  expect(screen.getByText('For <a href="https://x.example">Nimbus</a> X2')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'eSIM' }));
  // The title lies inside a box with the same handler, so a single call also shows that one press
  // isn't handled twice.
  expect(onPress).toHaveBeenCalledTimes(1);
});

it.each([
  ['I agree', ['agreed', false]],
  ['Not now', [false]],
])('closes the question about a contract on "%s"', async (label, expected) => {
  // Records both callbacks in one list to check their order too: agreeing reports "agreed" first
  // and then closes, while declining just closes.
  const told: unknown[] = [];
  await show(
    <ContractSwitchPopup
      aemData={{ heading: 'Contract', primaryCtaClickLabel: 'I agree', secondaryCtaClickLabel: 'Not now' }}
      showContractSwitchPopup
      setShowContractSwitchPopup={(isVisible) => told.push(isVisible)}
      onPressAgree={() => told.push('agreed')}
    />,
  );
  await fireEvent.press(await screen.findByText(label));
  expect(told).toEqual(expected);
});

it.each([
  ['order-details', 'Nina New', 'order-details', false],
  [undefined, 'Max Moved', 'fmvno_personal_details_screen', true],
])('shows the details of %s, and leads back to their form', async (screenIdentifier, name, form, canFold) => {
  const store = createAppStore();
  // Both records are filled, with different names, so reading the wrong one shows the wrong
  // person.
  store.dispatch(updateTempAddressOrderNewSim({}, { txtFirstName: 'Nina', txtLastName: 'New' }));
  store.dispatch(updateTempAddressFmvno({}, { txtFirstName: 'Max', txtLastName: 'Moved' }));
  await show(
    <OrderDetailsPersonalDetails navigation={navigation} screenIdentifier={screenIdentifier} />,
    store,
  );
  expect(screen.getByText(name)).toBeOnTheScreen();
  // Only the fold arrow is an expanded button, so finding none means the card can't be folded.
  expect(screen.queryByRole('button', { expanded: true }) !== null).toBe(canFold);
  await fireEvent.press(screen.getByText('EDIT'));
  expect(opened).toMatchObject([{ name: 'FmvnoContactInformationPage', params: { screenIdentifier: form } }]);
});
