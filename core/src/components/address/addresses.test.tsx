/*
 * Tests the ways to an address: the record builders, the search with its picks, the lookup by
 * postcode and the form for typing. Most render a component for a named customer or a country, act
 * as a user would through labels and roles, and then check what the host's callbacks received.
 * Faults in the services are set with `giveFault` just before the request they should hit. The
 * mocks `onAddress`, `onStatus` and `toasts` are shared by all tests and emptied before each, so
 * counts of calls start from zero.
 */
import { addressTexts } from '@sandbox/features/checkout/addressTexts';
import { giveFault } from '@test/phone';
import { show, showFor } from '@test/show';
import { createAppStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { GET_PERSONAL_DETAILS } from '@/common/constants/contentTypes';
import { setAddressForGB } from '@/common/purchase/splitAddress';
import { updateAddress } from '@/gateway/store/oldActions';
import { toast } from '@/platform/screen/toast';
import { places } from '@/platform/vendors/places';
import { fromLookup, fromPlace, fromValues } from './addressRecords';
import { BillingAddressForm, type BillingAddressFormProps } from './BillingAddressForm';
import { FindAddress } from './FindAddress';
import { lacksPart } from './incompleteAddress';
import { SearchAddress } from './SearchAddress';

/**
 * The sandbox's content is built with a `say` that picks the first wording. The tests pass these
 * texts to the components and also look fields up by them, so a changed label doesn't break them.
 */
const texts = addressTexts({ say: ([english]: string[]) => english } as never);
const SOMETHING_WRONG = /^Something went wrong/;
const onAddress = jest.fn();
const onStatus = jest.fn();
/**
 * The spy only listens: without a replacement, the real `show` still runs.
 */
const toasts = jest.spyOn(toast, 'show');
// Clears the recorded calls and leaves the spy in place.
beforeEach(() => jest.clearAllMocks());

/**
 * It waits for the element to appear, so it can follow directly on a step that loads something;
 * `field` below looks once and throws.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));
const field = (label: string) => screen.getByLabelText(label);
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);

describe('records', () => {
  // The third row shows that an empty house leaves no stray comma. The last one shows that the
  // Dutch line ignores the order of a SIM and puts the postcode before the city.
  test.each([
    ['GB', false, '12', '12, Station Road, Northton, AB1 2CD'],
    ['GB', true, '12', 'Station Road, 12, Northton, AB1 2CD'],
    ['GB', true, '', 'Station Road, Northton, AB1 2CD'],
    ['NL', true, '12', 'Station Road 12 AB1 2CD Northton'],
  ] as const)('typed in %s (order of a SIM: %s), house "%s": %s', (country, isOrder, houseNumber, line) => {
    // The country has to be set before the call, as `fromValues` reads it from `Config` each time.
    inCountry(country);
    const values = { street: 'Station Road', houseNumber, postcode: 'AB1 2CD', city: 'Northton' };
    expect(fromValues(values, isOrder)).toMatchObject({ fullFormattedAddress: line, country });
  });

  // Each key lists the types of one component, parted by commas, and only the first type counts.
  // In the second row "political,locality" is filed under "political", so the city falls back to
  // the `postal_town`, "Mitte". The last row shows that a flat without a house number is left out
  // even when flats are kept.
  test.each([
    [{ locality: 'Berlin', postal_town: 'Mitte' }, false, { city: 'Berlin' }],
    [{ postal_town: 'Mitte', 'political,locality': 'Berlin' }, false, { city: 'Mitte' }],
    [{ street_number: '12', subpremise: 'Flat 3' }, true, { address2: '12, Flat 3' }],
    [{ street_number: '12', subpremise: 'Flat 3' }, false, { address2: '12' }],
    [{ subpremise: 'Flat 3' }, true, { address2: '' }],
  ])('the place %j (flat kept: %s) gives %j', (parts, keepsFlat, expected) => {
    // Builds the components of the places service from the short form used in the table.
    const address_components = Object.entries(parts).map(([types, name]) => ({
      types: types.split(','),
      long_name: name,
      short_name: '',
    }));
    expect(fromPlace({ address_components }, keepsFlat)).toMatchObject(expected);
  });

  test('a country written out becomes the code of the app', () => {
    inCountry('NL');
    // "BE" has two letters and is kept; "Netherlands" hasn't, so the country of the app, "NL",
    // takes its place.
    expect(['BE', 'Netherlands'].map((country) => fromLookup({ country }).country)).toEqual(['BE', 'NL']);
  });
});

describe('the search', () => {
  const showSearch = (name: string) =>
    showFor(name, () => <SearchAddress aemData={texts} onSelectedAddressChanged={onAddress} />);
  async function pick(text: string, line: RegExp) {
    // The field has to be opened first, since the search input and the rows are in the list. The
    // rows are radios, not buttons, hence the role in the last step.
    await press(/^New Address/);
    await fireEvent.changeText(screen.getByTestId('dropDownSearchTextInputSelectOption'), text);
    await press(line, 'radio');
  }

  test.each([
    ['emma', 'Baker', /^12 Baker Street/, { postcode: 'NW1 6XE', city: 'London', country: 'GB' }],
    ['mia', 'Hohe', /^Hohe Straße 12/, { address1: 'Hohe Straße', address2: '12', city: 'Köln' }],
  ])('%s finds "%s"', async (name, text, line, address) => {
    await showSearch(name);
    await pick(text, line);
    const fullFormattedAddress = expect.stringMatching(line);
    // Matching the whole list of calls also proves that there was just one: a second call would
    // make the arrays differ in length.
    await waitFor(() => expect(onAddress.mock.calls).toMatchObject([[{ ...address, fullFormattedAddress }]]));
  });

  // In each row the first pick succeeds and the second meets the fault. The `null` row covers an
  // answer that comes without an address rather than as an error.
  test.each([
    ['emma', 'error', 'splitAddress', 'Baker', /^12 Baker/, /^1 Baker/],
    ['emma', 'null', 'splitAddress', 'Baker', /^12 Baker/, /^1 Baker/],
    ['mia', 'error', 'place/details', 'Hohe', /^Hohe Straße 12/, /^Hohe Straße 1,/],
  ] as const)(
    'a failed pick of %s (%s) doesn’t bring an earlier one back',
    async (name, kind, match, text, good, bad) => {
      await showSearch(name);
      await pick(text, good);
      // The first address must be in before the fault is set, or the fault could hit the pick that
      // should succeed.
      await waitFor(() => expect(onAddress).toHaveBeenCalled());
      await giveFault({ match, kind });
      await pick(text, bad);
      await waitFor(() => expect(toasts).toHaveBeenCalledTimes(1));
      // The name goes on with "Postcode" again instead of an address, so the field no longer shows
      // the earlier pick.
      expect(screen.getByRole('button', { name: /^New Address: Postcode/ })).toBeVisible();
      // Still the one call from the good pick: the failed one handed the host nothing.
      expect(onAddress).toHaveBeenCalledTimes(1);
    },
  );

  test('after a failed pick the field says so, and the list opens without the old rows', async () => {
    await showSearch('mia');
    await giveFault({ match: 'place/details', kind: 'error' });
    await pick('Hohe', /^Hohe Straße 12/);
    await screen.findByText(SOMETHING_WRONG);
    await press(/^New Address/);
    // Waits until the list is open; without this, the check for no rows would pass on a closed
    // list as well.
    await screen.findByTestId('dropDownSearchTextInputSelectOption');
    expect(screen.queryAllByRole('radio')).toEqual([]);
  });

  test('an address that comes after the search was left goes to nobody', async () => {
    await showSearch('mia');
    // The spy keeps the promise that `details` returned, so that the test can wait for that very
    // answer later on.
    const details = jest.spyOn(places, 'details');
    await giveFault({ match: 'place/details', kind: 'slow', ms: 1000 });
    await pick('Hohe', /^Hohe Straße 12/);
    await screen.unmount();
    // The slow answer has to arrive before the check. Without this wait the test would pass simply
    // because nothing had come yet.
    await act(() => details.mock.results[0]?.value);
    expect(onAddress).not.toHaveBeenCalled();
  });

  // The first row has no gap although `address2` is null: the house stands in the first line, so a
  // missing second one isn't a fault.
  test.each([
    [{}, false],
    [{ postcode: null }, true],
    [{ address1: null }, true],
  ])('a British find with %j has a gap: %s', (gap, hasGap) => {
    const found = { address1: '12 Baker Street', address2: null, city: 'London', postcode: 'NW1 6XE' };
    expect(lacksPart(setAddressForGB({ ...found, ...gap }))).toBe(hasGap);
  });

  test('the late answer to an older text is dropped', async () => {
    await showSearch('emma');
    // With `times: 1` only the first request, for "Albion", is held up; the one for "Baker"
    // overtakes it.
    await giveFault({ match: 'findAddress', kind: 'slow', ms: 300, times: 1 });
    await press(/^New Address/);
    for (const text of ['Albion', 'Baker'])
      await fireEvent.changeText(screen.getByTestId('dropDownSearchTextInputSelectOption'), text);
    await screen.findAllByText(/Baker Street/);
    // The wait of 500 ms outlasts the delay of 300 ms, so the answer for "Albion" has had its
    // chance to replace the newer rows.
    await act(() => new Promise((done) => setTimeout(done, 500)));
    expect(screen.queryByText(/Albion/)).toBeNull();
  });
});

describe('the lookup by postcode', () => {
  // The flag chooses the service: false asks the Dutch post, true the gateway. The press finds an
  // enabled button only if both typed texts passed their checks.
  async function lookUp(postcode: string, enableExperianSearch = false) {
    const aemData = { ...texts, enableExperianSearch };
    await showFor('lotte', () => (
      <FindAddress aemData={aemData} onBillingAddressFormCompletion={onAddress} />
    ));
    await type(texts.postCodeLabel, postcode);
    await type(texts.houseNumberLabel, '101');
    await press(texts.searchAddressLabel);
  }
  // Both services are held to the same result, as the host shouldn't notice which of them was
  // asked.
  const found = [[{ street: 'Oudegracht', fullFormattedAddress: 'Oudegracht 101 3511 AE Utrecht' }]];

  test('the one address that the post knows is taken at once', async () => {
    // The postcode is typed in small letters and without a space, yet the address is expected with
    // "3511 AE".
    await lookUp('3511ae');
    await waitFor(() => expect(onAddress.mock.calls).toMatchObject(found));
  });

  test('the gateway offers a list', async () => {
    await lookUp('3511 AE', true);
    // With the gateway even a single match waits for a press, so `onAddress` gets the address only
    // after this row is chosen.
    await press(/^Oudegracht 101/);
    await waitFor(() => expect(onAddress.mock.calls).toMatchObject(found));
  });

  // The unknown address comes first so that its message is on screen, and the failing request
  // follows in the same component. That shows that the two outcomes are told apart even when one
  // comes after the other.
  test('a post that is away is not taken for an unknown house', async () => {
    await lookUp('9999 ZZ');
    await screen.findAllByText(texts.noAddressFoundMessage);
    await giveFault({ match: 'address/search', kind: 'error' });
    await type(texts.postCodeLabel, '3511 AE');
    await type(texts.houseNumberLabel, '1');
    await press(texts.searchAddressLabel);
    await screen.findByText(SOMETHING_WRONG);
    // An outage puts no fault on the fields, so the customer can press again with the same texts.
    expect(screen.getByRole('button', { name: texts.searchAddressLabel })).toBeEnabled();
  });

  test('an unknown house is said under both fields', async () => {
    await lookUp('9999 ZZ');
    // One message for each field. The faults also make `isGood` false for both, which is why the
    // button is disabled until something is changed.
    expect(await screen.findAllByText(texts.noAddressFoundMessage)).toHaveLength(2);
    expect(screen.getByRole('button', { name: texts.searchAddressLabel })).toBeDisabled();
  });
});

describe('the form', () => {
  // The props come last in the element, so a test can replace any of the defaults above them.
  const form = (props?: BillingAddressFormProps) => (
    <BillingAddressForm
      aemData={texts}
      billingAddressFormValidationStatusChange={onStatus}
      onBillingAddressFormCompletion={onAddress}
      {...props}
    />
  );
  const berlin = { address1: 'Lindenstraße', address2: '1', postcode: '10969', city: 'Berlin' };
  // Germany is the country for this group; a test that needs another one calls `inCountry` again
  // before it renders.
  beforeEach(() => inCountry('DE'));

  // `is` serves twice: as the expected status, and through `Number` as the count of addresses
  // handed over, 0 for an incomplete one and 1 for a complete one.
  test.each([
    [undefined, false],
    ['order-details', true],
  ])('on the screen %s an address without house number is complete: %s', async (screenIdentifier, is) => {
    await show(form({ screenIdentifier, missingAddressInfo: { ...berlin, address2: '' } }));
    expect(onStatus).toHaveBeenLastCalledWith(is);
    expect(onAddress).toHaveBeenCalledTimes(Number(is));
  });

  test('a fault keeps it incomplete until it is mended, or another address is filled in', async () => {
    const { rerender } = await show(form({ missingAddressInfo: berlin }));
    // Three digits are too few for a German postcode, so the pattern's message appears and the
    // status turns false.
    await type(texts.postCodeLabel, '109');
    expect(screen.getByText(texts.zipCodeErrorPattern)).toBeVisible();
    expect(onStatus).toHaveBeenLastCalledWith(false);

    // The new address from the host replaces the typed "109", and its fault goes with it.
    await rerender(form({ missingAddressInfo: { ...berlin, postcode: '50667', city: 'Köln' } }));
    expect(onStatus).toHaveBeenLastCalledWith(true);
    expect(onAddress.mock.lastCall).toMatchObject([{ city: 'Köln', postcode: '50667' }]);
  });

  test('it starts from the last order’s address, but never over one just found', async () => {
    const store = createAppStore();
    // The store is filled before the first render, so the form finds the address at once.
    store.dispatch(updateAddress(berlin));
    const { rerender } = await show(form(), store);
    expect(field(texts.streetLabel)).toHaveDisplayValue('Lindenstraße');
    // From here on the address comes from the host. The later change in the store must not
    // overwrite it, though it did fill the form at the start.
    await rerender(form({ missingAddressInfo: { address1: 'Hohe Straße' } }));
    await act(() => store.dispatch(updateAddress({ ...berlin, address1: 'Schillerstraße' })));
    expect(field(texts.streetLabel)).toHaveDisplayValue('Hohe Straße');
  });

  test('a stored address that comes late leaves alone what was typed', async () => {
    const store = createAppStore();
    await show(form(), store);
    await type(texts.streetLabel, 'Torstraße');
    // The store changes only after the typing, as it would when an answer takes its time.
    await act(() => store.dispatch(updateAddress(berlin)));
    expect(field(texts.streetLabel)).toHaveDisplayValue('Torstraße');
    // The rest of the other address would make it look whole.
    expect(field(texts.cityLabel)).toHaveDisplayValue('');
  });

  // In Britain the leading "12" is taken off the first line and becomes the house number. The
  // Dutch "2e" would fit the same pattern, a number with one letter, so the country decides and
  // the line stays whole with an empty house.
  test.each([
    ['GB', '12 Baker Street', 'Baker Street', '12'],
    ['NL', '2e Jan Steenstraat', '2e Jan Steenstraat', ''],
  ] as const)('in %s "%s" is found in the street %s, at house "%s"', async (country, line, street, house) => {
    inCountry(country);
    await show(form({ missingAddressInfo: { address1: line, address2: '', city: 'London' } }));
    expect(field(texts.streetLabel)).toHaveDisplayValue(street);
    expect(field(texts.houseNumberLabel)).toHaveDisplayValue(house);
  });

  test('where the content lists cities they are picked, unless the address lies in another', async () => {
    const store = createAppStore();
    const cities = ['Ulm', 'Berlin'].map((name) => ({ name, value: name }));
    const payload = { data: { [GET_PERSONAL_DETAILS]: { cities } } };
    // Puts the list of cities into the store through the action that a loaded content sends,
    // without a request.
    store.dispatch({ type: 'FETCH_PERSONAL_DETAILSE_CONTENT_SUCCESS', payload });
    const { rerender } = await show(form({ missingAddressInfo: berlin }), store);
    // With a list in the content the city is a button that opens the choice, not an input.
    await press(/Berlin$/);
    await fireEvent.press(screen.getByText('Ulm'));
    expect(onAddress.mock.lastCall).toMatchObject([{ city: 'Ulm' }]);
    // "Kiel" isn't in the list. The form must go back to a text input, or the city of the address
    // couldn't be shown.
    await rerender(form({ missingAddressInfo: { ...berlin, city: 'Kiel' } }));
    expect(field(texts.cityLabel)).toHaveDisplayValue('Kiel');
  });
});
