import { fireEvent, screen } from '@testing-library/react-native';
import { dayjs } from '@/common/dates/dayjs';
import { TEST_IDS } from '@/components/testIds';

/** Chooses the last day that the open calendar offers. That is today by universal time, maybe in another month. */
export async function pickToday() {
  const today = dayjs.utc();
  const month = today.format('MMMM YYYY');
  if (month !== dayjs().format('MMMM YYYY'))
    await fireEvent.press(await screen.findByRole('button', { name: month }));
  await fireEvent.press(await screen.findByRole('radio', { name: today.format('dddd, D MMMM YYYY') }));
  await fireEvent.press(screen.getByTestId(TEST_IDS.CALENDAR_BUTTON_CONTINUE));
  return today;
}
