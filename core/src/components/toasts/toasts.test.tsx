import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { GA4ToastManager } from '@/analytics/GA4ToastManager';
import { showToast } from '@/common/errors/toasts';
import { ScreenLayer } from '@/components/modal/ScreenLayer';
import { ToastHost } from '@/platform/screen/ToastHost';
import { SnackBar } from './SnackBar';
import { SnackBarHost } from './SnackBarHost';
import { toastConfig } from './toastConfig';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

const close = () => fireEvent.press(screen.getByRole('button', { name: 'CLOSE' }));

test('testers see one event after another, also when a message comes between', async () => {
  await render(<ToastHost config={toastConfig} />);
  await act(async () => {
    for (const name of ['first', 'second', 'third']) GA4ToastManager.add(name, `{"${name}": 1}`);
    GA4ToastManager.toggleShouldShow(false);
    GA4ToastManager.add('refused', '{}');
  });
  await waitFor(() => expect(screen.getByText('first')).toBeVisible());
  expect(screen.getByText('{"first": 1}')).toBeVisible();
  await close();
  await waitFor(() => expect(screen.getByText('second')).toBeVisible());
  await act(async () => showToast('Your address is up to date.'));
  await waitFor(() => expect(screen.getByText('Your address is up to date.')).toBeVisible());
  await close();
  await waitFor(() => expect(screen.getByText('third')).toBeVisible());
  await close();
  GA4ToastManager.toggleShouldShow();
  expect(GA4ToastManager.canShow()).toBe(true);
});

test('a toast shows in the pop-up that would cover it, and outlasts it', async () => {
  const page = (isOpen: boolean) => (
    <>
      <ScreenLayer name="Sheet" visible={isOpen} />
      <ToastHost config={toastConfig} />
    </>
  );
  await render(page(true));
  await act(async () => showToast('That didn’t work.'));
  within(screen.getByLabelText('Sheet')).getByText('That didn’t work.');
  expect(screen.getAllByText('That didn’t work.', { includeHiddenElements: true })).toHaveLength(1);
  await screen.rerender(page(false));
  await waitFor(() => expect(screen.getByText('That didn’t work.')).toBeVisible());
  await close();
});

test('a snack bar goes with its action', async () => {
  await render(<SnackBarHost />);
  const open = jest.fn();
  await act(async () => SnackBar('In your basket', open, 'View basket'));
  await fireEvent.press(await screen.findByRole('button', { name: 'View basket' }));
  expect(open).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(screen.queryByText('In your basket')).toBeNull());
});
