import { untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { openProfile, press } from '@test/profile';
import { act, screen } from '@testing-library/react-native';
import { getMultiMsisdnDetailsRequest } from '@/state/apiUser';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['louis', 'ready'],
  ['chloe', 'dimmed'],
  ['camille', 'dimmed'],
  ['emma', 'absent'],
])('for %s the download is at first %s', async (customer, state) => {
  await openProfile(customer);
  const [ready, dimmed] = [false, true].map((disabled) =>
    screen.queryByRole('button', { name: 'Download', disabled }),
  );
  expect((ready && 'ready') || (dimmed && 'dimmed') || 'absent').toBe(state);
});

test('the chosen number stays chosen when the list comes again in another order', async () => {
  const store = await openProfile('camille');
  await press('Choose a number');
  expect(await screen.findByRole('radio', { name: '0639980042' })).toBeDisabled();
  await press('0639980041', 'radio');

  const details = store.getState().apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails;
  const msisdnDetails = details?.msisdnDetails.toReversed();
  await giveFault({ match: 'getMultiMsisdnDetails', kind: 'changed', values: { msisdnDetails } });
  await act(async () => store.dispatch(getMultiMsisdnDetailsRequest()));
  await untilAnswered();

  const fetch = jest.spyOn(global, 'fetch');
  await press('Download');
  await untilAnswered();
  expect(String(fetch.mock.calls.map(([address]) => address))).toContain(
    '/api/msisdn/33639980041/ownershipProof',
  );
});
