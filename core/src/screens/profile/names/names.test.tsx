import { untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { openProfile, press } from '@test/profile';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/common/dates/dayjs';
import { maxDate } from '@/components/dates/birthDates';
import { TEST_IDS } from '@/components/testIds';

const row = (label: string) => screen.getByLabelText(label);
const expectFirstName = (name: string) =>
  waitFor(() =>
    expect(screen.getByTestId(TEST_IDS.USERPROFILE_TEXTINPUT_FIRSTNAME)).toHaveDisplayValue(name),
  );

async function open(customer: string) {
  await openProfile(customer);
  await press('Your name');
}

async function enterNames(...names: [string, string]) {
  const fields = await screen.findAllByTestId(TEST_IDS.PROFILE_TEXTINPUT_CHANGE_NAME);
  const inputs = fields.filter(({ type }) => String(type) === 'TextInput');
  for (const [index, input] of inputs.entries()) await fireEvent.changeText(input, names[index]!);
}

async function save() {
  await press('Save');
  await untilAnswered();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
}

test.each([
  ['freja', true, []],
  ['louis', false, []],
  ['mia', false, []],
  ['lotte', true, ['Date of birth']],
  ['sanne', false, ['Title', 'Date of birth']],
  ['noor', false, ['Company', 'VAT number', 'Title', 'Date of birth']],
])('%s may change the names: %s, and also sees %j', async (customer, mayChange, rows) => {
  await open(customer);
  const all = ['Company', 'VAT number', 'Title', 'Date of birth'];
  expect(all.filter((label) => screen.queryByLabelText(label))).toEqual(rows);
  expect(Boolean(screen.queryByRole('button', { name: 'Change' }))).toBe(mayChange);
});

test('both names are needed, and are stored tidily; after a failure the old ones stand', async () => {
  await open('emma');
  await giveFault({ match: 'updateCustomerName', kind: 'error', times: 1 });
  await press('Change');
  await enterNames('Em', '  ');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await enterNames('Em', 'Stone');
  await save();
  await expectFirstName('Emma');

  await press('Change');
  expect(await screen.findByRole('button', { name: 'Save' })).toBeDisabled();
  await enterNames('  Emma   Rose ', 'Stone');
  await save();
  await expectFirstName('Emma Rose');
});

test('a Dutch date of birth changes only when one is picked', async () => {
  await open('lotte');
  await press('Change');
  await enterNames('Lot', 'Visser');
  expect(screen.queryByText('You have to be 18 or older.')).toBeNull();
  await save();
  await expectFirstName('Lot');
  expect(row('Date of birth')).toHaveDisplayValue('11/04/1991');

  await press('Change');
  await enterNames('Lotje', 'Visser');
  await press(/^Date of birth/);
  await press(/^confirm$/i);
  await save();
  await expectFirstName('Lotje');
  expect(row('Date of birth')).toHaveDisplayValue(dayjs(maxDate).format('DD/MM/YYYY'));
});
