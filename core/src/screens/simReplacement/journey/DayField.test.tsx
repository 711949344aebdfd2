import { show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { markDays } from '@/common/dates/calendars';
import { DayField } from './DayField';

afterEach(() => jest.useRealTimers());

it('offers the working days from tomorrow to the thirtieth, but no closed one', async () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 2, 9) });
  const chosen = jest.fn();
  await show(<DayField title="Day" onChange={chosen} closedDays={markDays(['2027-03-04'])} />);
  const day = (name: string) => screen.getByRole('radio', { name: new RegExp(`, ${name} 2027`) });
  const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

  await press(/^Day/);
  for (const closed of ['2 March', '4 March', '6 March', '7 March']) expect(day(closed)).toBeDisabled();
  expect(day('3 March')).toBeEnabled();
  await press('April 2027');
  expect(day('2 April')).toBeDisabled();
  await fireEvent.press(day('1 April'));
  await press('Continue');
  expect(chosen.mock.calls).toEqual([['2027-04-01T00:00:00.000Z']]);
  expect(screen.queryByRole('radio')).toBeNull();
});
