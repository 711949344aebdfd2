import { show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Switch } from './Switch';
import { TVCheckBox } from './TVCheckBox';
import { TVToggleSwitch, type TVToggleSwitchProps } from './TVToggleSwitch';

const isShownOn = () => Boolean(screen.queryByRole('switch', { checked: true }));

it.each([
  ['a text', {}, 'News by e-mail'],
  ['an element of the caller', { isHtml: true }, <Text key="label">News by e-mail</Text>],
])('a check box with %s tells every change, and follows its caller', async (_, inputs, label) => {
  const told: boolean[] = [];
  const box = (defaultChecked?: boolean, disabled?: boolean) => (
    <TVCheckBox
      {...inputs}
      defaultChecked={defaultChecked}
      disabled={disabled}
      onCheckChanged={(isChecked) => told.push(isChecked)}
    >
      {label}
    </TVCheckBox>
  );
  const isChecked = () => Boolean(screen.queryByRole('checkbox', { checked: true }));
  const { rerender } = await show(box());
  expect(isChecked()).toBe(false);
  await fireEvent.press(screen.getByText('News by e-mail'));
  expect([isChecked(), told]).toEqual([true, [true]]);

  await rerender(box(true));
  await rerender(box(false));
  expect(isChecked()).toBe(false);
  await fireEvent.press(screen.getByRole('checkbox'));
  await rerender(box(false, true));
  await fireEvent.press(screen.getByRole('checkbox'));
  expect([isChecked(), told]).toEqual([true, [true, true]]);
});

it.each<[string, Partial<TVToggleSwitchProps>, boolean[], boolean]>([
  ['by itself', {}, [true, false, true], true],
  ['by its caller', { overrideToggleFlag: true, defaultOn: true }, [false, false, false], true],
  ['with a caller that wants it on', { defaultOn: true }, [false, false, false], true],
  ['only on', { blockToggle: true }, [true, false, false], true],
  ['not at all', { disabled: true }, [], false],
])('a switch that turns %s', async (_, inputs, reports, isOn) => {
  const told: boolean[] = [];
  const draw = (more = {}) => (
    <TVToggleSwitch {...inputs} {...more} onChangeState={(next) => told.push(next)} />
  );
  const { rerender } = await show(draw());
  for (let press = 0; press < 3; press++) await fireEvent.press(screen.getByRole('switch'));
  expect(told).toEqual(reports);
  expect(isShownOn()).toBe(isOn);

  await rerender(draw({ defaultOn: !isOn }));
  expect(isShownOn()).toBe(!isOn);
  await rerender(draw({ defaultOn: undefined }));
  expect(isShownOn()).toBe(!isOn);
});

it('the switch of the refreshed look shows what it is told', async () => {
  const told: boolean[] = [];
  await show(<Switch onValueChange={(next) => told.push(next)} />);
  await fireEvent.press(screen.getByRole('switch'));
  expect([told, isShownOn()]).toEqual([[true], false]);
});
