import { act, fireEvent, screen } from '@testing-library/react-native';

/** Ticks the box of the captcha, and lets the time pass that the form takes until it is sent. */
export async function solveCaptcha(meanwhile?: () => Promise<void>) {
  jest.useFakeTimers();
  await fireEvent(screen.getByTestId('web-view'), 'message', {
    nativeEvent: { data: '{"event":"verify","token":"captcha.1"}' },
  });
  await meanwhile?.();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  jest.useRealTimers();
}
