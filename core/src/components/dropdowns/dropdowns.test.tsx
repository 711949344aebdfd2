import { show } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { DropDownSearchList } from './DropDownSearchList';
import { ListDropDown } from './ListDropDown';
import { RadioButtonList } from './RadioButtonList';
import { SimpleDropDown } from './SimpleDropDown';

/** What the widgets told their callers. */
let told: unknown[];
const tell = (...facts: unknown[]) => void told.push(facts.length > 1 ? facts : facts[0]);

beforeEach(() => {
  told = [];
  inCountry('GB');
});

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const choose = (name: string | RegExp) => fireEvent.press(screen.getByRole('radio', { name }));
const isGone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

describe('the field with a sheet', () => {
  const titles = [{ name: 'Ms' }, { name: 'Mr' }, { name: 'Mx' }];
  const field = (more = {}) => (
    <SimpleDropDown
      list={titles}
      placeholderText="Title"
      validationReq="Choose one"
      onItemSelected={tell}
      {...more}
    />
  );

  it('marks itself when it is left without a choice, until one is made', async () => {
    await show(field());
    await press('Title');
    await fireEvent.press(screen.getByTestId('modalBackdrop'));
    screen.getByText('Choose one');
    await press('Title');
    await choose('Mr');
    expect(told).toEqual([[titles[1], 1]]);
    expect(screen.queryByText('Choose one')).toBeNull();

    await press('Title: Mr');
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Mr');
    await fireEvent.press(screen.getByTestId('modalBackdrop'));
    expect(screen.queryByText('Choose one')).toBeNull();
  });

  it('follows its caller’s choice, and keeps the customer’s where there is none', async () => {
    const { rerender } = await show(field({ defaultSelectedIndex: 0 }));
    screen.getByText('Ms');
    await rerender(field({ defaultSelectedIndex: 5 }));
    screen.getByText('Title');
    await rerender(field({ defaultSelectedIndex: 2 }));
    await rerender(field({ list: [{ name: 'Dr' }] }));
    screen.getByText('Mx');
  });

  it.each([
    [
      'a Dutch amount with its cap',
      { list: [{ name: '€10', value: 10 }], isAmountListNl: true, userType: 'prepaid' },
      /^€10 = €\s?30/,
    ],
    ['a country with its code', { list: [{ displayname: 'Netherlands', code: 31 }], country: true }, /^31$/],
  ])('lists %s', async (_, inputs, text) => {
    inCountry('NL');
    await show(field(inputs));
    await press('Title');
    screen.getByText(text);
  });

  it('does not open while it can’t be edited', async () => {
    await show(field({ editable: false }));
    await press('Title');
    expect(screen.queryByText('Mr')).toBeNull();
  });
});

describe('the search list', () => {
  const networks = ['Bluewave', 'Parasol', 'Oranje Net'].map((name) => ({ key: name, value: name, name }));
  const input = () => screen.getByTestId('dropDownSearchTextInputSelectOption');
  const list = (more = {}) => (
    <DropDownSearchList
      headerTitleText="Network"
      showSearchBar
      originalDataListArray={networks}
      onItemSelected={({ id }) => tell(id)}
      onChangeModelInputText={(text) => tell('search', text)}
      onDropDownCancelled={() => tell('cancelled')}
      {...more}
    />
  );

  it('finds entries by a part of their name, and shows the one that is picked', async () => {
    await show(list());
    await press('Network: Select an option');
    await fireEvent.changeText(input(), 'RA');
    expect(screen.queryByText('Bluewave')).toBeNull();
    screen.getByText('Oranje Net');
    await choose('Parasol');
    expect(told).toEqual([['search', 'RA'], 'Parasol']);
    await isGone('Oranje Net');
    await press('Network: Parasol');
    expect(input().props.value).toBe('Parasol');
    await fireEvent.changeText(input(), 'x');
    screen.getByText('No results found');
    await press('Back');
    await waitFor(() => expect(told.at(-1)).toBe('cancelled'));
    screen.getByRole('button', { name: 'Network: Parasol' });
  });

  it('leaves searching for addresses to their service', async () => {
    const addresses = [{ moniker: 7, partialAddress: '1 Mill Lane' }];
    await show(list({ identifierString: 'address_search', originalDataListArray: addresses }));
    await press('Network: Select an option');
    await fireEvent.changeText(input(), 'CB1');
    await choose('1 Mill Lane');
    await press('Network: 1 Mill Lane');
    expect(told).toEqual([['search', 'CB1'], '7', ['search', '1 Mill Lane']]);
  });

  it('starts with what its caller chose, unless there was a choice before', async () => {
    await show(list({ defaultSelectedString: 'Parasol' }));
    screen.getByRole('button', { name: 'Network: Parasol' });
    await show(list({ defaultSelectedString: 'Parasol', previousSelectedObject: {} }));
    screen.getByRole('button', { name: 'Network: Select an option' });
  });
});

describe('the list in the page', () => {
  const phones = [{ name: 'Alpha 24' }, { name: 'Beta 15', otherName: 'Phable' }, { name: 'Gamma' }];
  const list = (more = {}) => (
    <ListDropDown
      options={phones}
      placeHolderText="Phone"
      onSelect={tell}
      accessibilityID="phone"
      {...more}
    />
  );

  it.each([
    ['PHA', ['Alpha 24', 'Beta 15']],
    ['  ', ['Alpha 24', 'Beta 15', 'Gamma']],
    ['24 ', []],
  ])('searches for "%s"', async (text, found) => {
    await show(list({ isSearchable: true }));
    await press('Phone');
    await fireEvent.changeText(screen.getByLabelText('Phone'), text);
    expect(phones.map(({ name }) => name).filter((name) => screen.queryByText(name))).toEqual(found);
    expect(Boolean(screen.queryByText('No results found'))).toBe(found.length === 0);
  });

  it('follows its caller back to nothing only when told to', async () => {
    const { rerender } = await show(list({ currentSelectedItem: phones[0], isEnableItemNull: true }));
    await press('Alpha 24');
    await fireEvent.press(screen.getByTestId('phone-2'));
    screen.getByText('Gamma');
    expect(told).toEqual([phones[2]]);
    await rerender(list({ currentSelectedItem: null, isEnableItemNull: true }));
    screen.getByText('Phone');
    await rerender(list({ currentSelectedItem: phones[1] }));
    screen.getByText('Phone');
  });

  it('scrolls its page also when it is disabled', async () => {
    jest.useFakeTimers();
    await show(list({ isDisable: true, scrollRef: { current: { scrollTo: tell } } }));
    await press('Phone');
    await act(async () => jest.advanceTimersByTime(500));
    jest.useRealTimers();
    expect(screen.queryByText('Gamma')).toBeNull();
    expect(told).toEqual([{ x: 0, y: 200, animated: true }]);
  });
});

it('offers one choice among a few, and tells texts from numbers', async () => {
  const rows = [{ value: 1, label: '<p>Post</p>' }, null, { value: '2', label: '<p>eSIM</p>' }];
  await show(<RadioButtonList<string | number> isHtml data={rows} selectedValue="1" onSelect={tell} />);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  await fireEvent.press(screen.getByRole('radio', { name: 'Post' }));
  expect(told).toEqual([1]);
});
