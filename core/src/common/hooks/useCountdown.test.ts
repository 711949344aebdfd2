import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useCountdown } from './useCountdown';

afterEach(() => jest.useRealTimers());

it('counts down to its end, and knows the time that passed while the app slept', async () => {
  jest.useFakeTimers({ now: 0 });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result, rerender } = await renderHook(useCountdown, { initialProps: 60_000 });
  await act(async () => jest.advanceTimersByTime(2000));
  expect(result.current).toBe(58);

  jest.setSystemTime(50_500);
  await act(async () => listen.mock.lastCall?.[1]('active'));
  expect(result.current).toBe(10);
  await act(async () => jest.advanceTimersByTime(20_000));
  expect(result.current).toBe(0);

  await rerender(Date.now() + 30_000);
  expect(result.current).toBe(30);
});
