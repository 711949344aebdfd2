import { show, showFor } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { followLink } from '@/common/slots';
import { TEST_IDS } from '@/components/testIds';
import { DlinkPopUp } from './DelinkPopups';
import { ExpandableSim, type ExpandableSimProps } from './ExpandableSim';
import { PostpaidMultiSimList } from './PostpaidMultiSimList';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function showSwitcher(name: string, props: Partial<ExpandableSimProps> = {}) {
  const told = { onRefreshMsisdn: jest.fn(), onRefreshNickname: jest.fn(), onPressAddNewNumber: jest.fn() };
  const shown = await showFor(name, (_, data) => (
    <ExpandableSim data={[{ id: 1, simStatus: true }]} dashboardAll={data} {...told} {...props} />
  ));
  return { ...shown, ...told };
}

describe('the numbers of a prepaid account', () => {
  it('opens to choose another, and folds', async () => {
    const { onRefreshMsisdn } = await showSwitcher('emma', {
      data: [{ id: 1, simStatus: true, mobileNumber: '447700900101' }],
    });
    screen.getByText('07700900101');
    await press('Your numbers');
    await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(2));
    expect(screen.getByRole('radio', { name: /07700900101/ })).toBeChecked();
    await fireEvent.press(screen.getByRole('radio', { name: /07700900102/ }));
    expect(onRefreshMsisdn).toHaveBeenCalledWith(expect.objectContaining({ msisdn: '447700900102' }));
    expect(screen.queryByRole('radio')).toBeNull();
  });

  it('gives a number another name', async () => {
    const { onRefreshNickname } = await showSwitcher('emma', { toggleExpand: true });
    await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(2));
    await fireEvent.press(screen.getAllByRole('button', { name: 'More information' })[1]!);
    await fireEvent.press(screen.getByRole('button', { name: 'Change the name' }));
    const field = screen.getByTestId(TEST_IDS.NICKNAME_TEXTINPUT);
    await fireEvent.changeText(field, 'Work !2');
    expect(field).toHaveDisplayValue('Work 2');
    // One letter too many changes nothing.
    await fireEvent.changeText(field, 'x'.repeat(16));
    expect(field).toHaveDisplayValue('Work 2');
    await press('Save');
    await waitFor(() =>
      expect(onRefreshNickname).toHaveBeenCalledWith(expect.objectContaining({ msisdn: '447700900102' })),
    );
    expect(screen.queryByTestId(TEST_IDS.NICKNAME_TEXTINPUT)).toBeNull();
  });
});

test('an open bill can be paid from the list of contracts', async () => {
  const follow = jest.fn();
  followLink.fill(follow);
  const onRefreshMsisdn = jest.fn();
  const contracts = [
    { msisdn: '4915510010001', contractStatus: 'active' as const },
    {
      msisdn: '4915510010002',
      contractStatus: 'dunning' as const,
      isInDunning: true,
      repaymentAllowed: true,
    },
  ];
  await showFor('jonas', () => (
    <PostpaidMultiSimList multiMsisdnData={contracts} onRefreshMsisdn={onRefreshMsisdn} />
  ));
  await press('Pay');
  expect(onRefreshMsisdn).toHaveBeenCalledWith(contracts[1]);
  expect(follow).toHaveBeenCalledWith(
    expect.any(String),
    expect.objectContaining({ selectedMsisdn: '4915510010002' }),
  );
});

it('the classic question about removing a number closes by its cross alone', async () => {
  const closed = jest.fn();
  await show(
    <DlinkPopUp modalVisible simNumber="07700900101" onPressDelink={closed} onPressClose={closed} />,
  );
  screen.getByText('Are you sure you want to Delink 07700900101 from your account');
  await fireEvent.press(screen.getByTestId('modalBackdrop', { includeHiddenElements: true }));
  await fireEvent(screen.container.queryAll(({ type }) => type === 'Modal')[0]!, 'requestClose');
  expect(closed).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId(TEST_IDS.DELINKPOPUP_BUTTON_CLOSE));
  expect(closed).toHaveBeenCalledTimes(1);
});
