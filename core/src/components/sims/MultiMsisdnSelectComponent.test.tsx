import { show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { MultiMsisdnSelectComponent } from './MultiMsisdnSelectComponent';

it('opens to choose another number, tells the page, and folds', async () => {
  inCountry('DE');
  const numbers = ['4915510010001', '4915510010002'].map((msisdn) => ({
    msisdn,
    contractStatus: 'active' as const,
  }));
  const told: string[] = [];
  await show(
    <MultiMsisdnSelectComponent
      multiMsisdnData={numbers}
      selectedMsisdn="4915510010002"
      onRefreshMsisdn={({ msisdn }) => told.push(msisdn)}
    />,
  );
  const open = () => fireEvent.press(screen.getByRole('button', { expanded: false }));

  await open();
  expect(screen.getByRole('radio', { name: /015510010002/ })).toBeChecked();
  await fireEvent.press(screen.getByRole('radio', { name: /015510010001/ }));
  expect([told, screen.queryByRole('radio')]).toEqual([['4915510010001'], null]);

  // The page decides what is selected.
  await open();
  expect(screen.getByRole('radio', { name: /015510010002/ })).toBeChecked();
  await fireEvent.press(screen.getByRole('button', { expanded: true }));
  expect([told.length, screen.queryByRole('radio')]).toEqual([1, null]);
});
