import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { notePressBeside, SecondPressArea } from './SecondPress';

const press = { nativeEvent: { pageX: 100, pageY: 100 } };
const hasGuard = () => screen.root!.queryAll(({ props }) => props['aria-hidden'] === true).length > 0;

test('a double click beside a pop-up keeps presses away for no longer than a single one', async () => {
  jest.useFakeTimers();
  const page = (popUp: boolean) => (
    <View>
      <SecondPressArea>{null}</SecondPressArea>
      {popUp && (
        <SecondPressArea>
          <View testID="popUp" />
        </SecondPressArea>
      )}
    </View>
  );
  const { rerender } = await render(page(true));
  const area = screen.getByTestId('popUp').parent!;
  await fireEvent(area, 'startShouldSetResponderCapture', press);
  notePressBeside();
  await act(async () => jest.advanceTimersByTime(150));
  // The pop-up is on its way out.
  await fireEvent(area, 'startShouldSetResponderCapture', press);
  await rerender(page(false));
  expect(hasGuard()).toBe(true);
  await act(async () => jest.advanceTimersByTime(350));
  expect(hasGuard()).toBe(false);
  jest.useRealTimers();
});
