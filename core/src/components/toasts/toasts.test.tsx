import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { GA4ToastManager } from '@/analytics/GA4ToastManager';
import { showToast } from '@/common/errors/toasts';
import { ScreenLayer } from '@/components/modal/ScreenLayer';
import { navigationRef } from '@/navigation/navigationRef';
import { ToastHost } from '@/platform/screen/ToastHost';
import { toast } from '@/platform/screen/toast';
import { AppToasts } from './AppToasts';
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
  await waitFor(() => expect(screen.queryByRole('button', { name: 'CLOSE' })).toBeNull());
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

const Page = () => null;

test('a toast goes with the page that it is read on, which may be the next one', async () => {
  const { Navigator, Screen } = createNativeStackNavigator();
  await render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Navigator>
          <Screen name="Number" component={Page} />
          <Screen name="Code" component={Page} />
          <Screen name="Done" component={Page} />
        </Navigator>
      </NavigationContainer>
      <AppToasts />
    </>,
  );
  const open = (page: string) => act(async () => navigationRef.navigate(page, undefined));
  await act(async () => showToast('Your code is on its way.'));
  await open('Code');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Your code is on its way.')).toBeVisible();
  await open('Done');
  // The host keeps the text where nobody sees it.
  expect(toast.current()).toBeUndefined();
});

test('a snack bar goes with its action', async () => {
  await render(<SnackBarHost />);
  const open = jest.fn();
  await act(async () => SnackBar('In your basket', open, 'View basket'));
  await fireEvent.press(await screen.findByRole('button', { name: 'View basket' }));
  expect(open).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(screen.queryByText('In your basket')).toBeNull());
});
