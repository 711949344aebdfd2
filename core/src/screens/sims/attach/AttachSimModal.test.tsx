import { showFor } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { GET_DASHBOARD_ATTACH_ACTIVATE_SIM, GET_DASHBOARD_SIM_SWITCH } from '@/common/constants/contentTypes';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { AttachSimModal } from './AttachSimModal';

test('a number to add is checked here, and then by the caller', async () => {
  const onPressContinue = jest.fn();
  const resetError = jest.fn();
  const modal = (page: Dynamic, showErrorText?: string) => (
    <AttachSimModal
      aemContent={page[GET_DASHBOARD_ATTACH_ACTIVATE_SIM].attachSimModal}
      aemSimSwitch={page[GET_DASHBOARD_SIM_SWITCH]}
      showErrorText={showErrorText}
      resetError={resetError}
      onPressContinue={onPressContinue}
      onPressCancel={() => {}}
    />
  );
  await showFor('emma', (page) => modal(page, 'This number is still moving to us.'));
  const next = () => screen.getByRole('button', { name: 'Continue' });
  const type = (text: string) =>
    fireEvent.changeText(screen.getByTestId(TEST_IDS.ATTACH_SIMMODAL_TEXTINPUT_MOBILENUMBER), text);
  screen.getByText('This number is still moving to us.');
  expect(next()).toBeDisabled();
  await type('0770');
  screen.getByText('This isn’t a complete mobile number.');
  expect([next().props.accessibilityState?.disabled, resetError.mock.calls.length]).toEqual([true, 1]);
  await type('07700900109');
  await fireEvent.press(next());
  expect(onPressContinue).toHaveBeenCalledWith('07700900109');
});
