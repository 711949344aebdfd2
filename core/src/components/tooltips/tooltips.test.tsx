import { show } from '@test/show';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CustomTooltip } from './CustomTooltip';
import { FieldLabel } from './FieldLabel';

it.each([
  [{ label: 'Reason * ' }, ['Reason', '*']],
  [{ label: 'Reason *', isRequired: false }, ['Reason']],
  [{ label: 'Reason', isRequired: true }, ['Reason', '*']],
  [{ label: 'Reason **' }, ['Reason *', '*']],
  [{ label: ' * ' }, []],
])('the label %p reads %p', async (inputs, shown) => {
  await show(<FieldLabel {...inputs} />);
  expect(screen.queryAllByText(/./).map((text) => text.children.join(''))).toEqual(shown);
});

it('a press opens the explanation, and one beside it closes it', async () => {
  const closed = jest.fn();
  await show(<CustomTooltip showDefaultInfoIcon tooltipText="19 digits" onPressClose={closed} />);
  expect(screen.queryByText('19 digits')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'More information' }));
  expect(screen.getByText('19 digits')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: /close/i }));
  expect(screen.queryByText('19 digits')).toBeNull();
  expect(closed).toHaveBeenCalledTimes(1);
});

it('an icon without an explanation is not there', async () => {
  await show(<CustomTooltip showDefaultInfoIcon tooltipText={null} />);
  expect(screen.queryByRole('button')).toBeNull();
});

it('Android darkens the screen for two seconds before the first explanation', async () => {
  jest.useFakeTimers();
  await show(<CustomTooltip fmvnoFlow showDefaultInfoIcon tooltipText="19 digits" />);
  const hidden = { includeHiddenElements: true };
  expect([screen.queryByText('19 digits'), screen.queryByText('19 digits', hidden)]).toEqual([
    null,
    expect.anything(),
  ]);
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('19 digits', hidden)).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'More information' }));
  expect(screen.getByText('19 digits')).toBeOnTheScreen();
  jest.useRealTimers();
});
