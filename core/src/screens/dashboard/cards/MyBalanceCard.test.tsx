import { show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { i18n } from '@/common/locales/i18n';
import { MyBalanceCard, type MyBalanceCardProps } from './MyBalanceCard';

const texts = {
  description: '{0} is left',
  activeDesc: 'Below {0} we add {1}, at most {2}.',
  inactiveDesc: 'Never run dry.',
  editLabel: 'Change',
  maxLines: 3,
  readMoreLabel: 'More',
  readLessLabel: 'Less',
};
const autoTopUp = { status: 'ON', thresholdAmount: 500, topupAmount: 1000, cap: 5000 };
const money = (currentAmount: number) => [{ currentAmount, description: null, expirationDate: null }];

async function showCard(props: Partial<MyBalanceCardProps> = {}) {
  await i18n.changeLanguage('en');
  const pressed = { onPressTopUp: jest.fn(), onPressEdit: jest.fn(), infoIconPressCallback: jest.fn() };
  await show(<MyBalanceCard aemContent={texts} {...pressed} {...props} />);
  return pressed;
}

test('shows the credit, and how it tops itself up', async () => {
  inCountry('GB');
  const { onPressEdit } = await showCard({ mainBalance: money(5.55), autoTopUp: [autoTopUp] });
  screen.getByText('£5.55');
  screen.getByText('£5.55 is left');
  screen.getByText('Below £5 we add £10, at most £50.');
  expect(screen.queryByRole('switch')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Change' }));
  expect(onPressEdit).toHaveBeenCalledTimes(1);
});

test('a switch leads to the settings, and waits for them', async () => {
  inCountry('GB');
  const { onPressEdit } = await showCard({ mainBalance: [], autoTopUp: [] });
  screen.getByText('£0 is left');
  screen.getByText('Never run dry.');
  await fireEvent.press(screen.getByRole('switch'));
  expect(onPressEdit).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('stands without data and content, and in the Netherlands without automatic top-up', async () => {
  inCountry('GB');
  await showCard({ mainBalance: 0, autoTopUp: 0, aemContent: undefined });
  screen.getByText('My Balance');
  screen.getByText(/^Turn on your automatic top-up now/);
  expect(screen.queryByRole('switch')).toBeNull();
  await screen.unmount();

  inCountry('NL');
  const { onPressTopUp } = await showCard({ mainBalance: money(2), autoTopUp: [], disableTopUpButton: true });
  expect(screen.queryByText('Never run dry.')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Top Up' }));
  expect(onPressTopUp).not.toHaveBeenCalled();
});

test('a long description is cut, and opens', async () => {
  inCountry('GB');
  await showCard({ autoTopUp: [] });
  const description = () => screen.getByText('Never run dry.');
  const shownLines = () => description().props.numberOfLines;
  const lay = (lines: number) =>
    fireEvent(description(), 'textLayout', { nativeEvent: { lines: Array(lines).fill({}) } });

  await lay(2);
  expect(screen.queryByText('More')).toBeNull();
  expect(shownLines()).toBe(undefined);
  await lay(5);
  expect(shownLines()).toBe(3);
  await lay(3);
  await fireEvent.press(screen.getByText('More'));
  expect(shownLines()).toBe(undefined);
  await fireEvent.press(screen.getByText('Less'));
  expect(shownLines()).toBe(3);
});
