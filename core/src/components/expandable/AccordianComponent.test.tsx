import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { AccordianComponent } from './AccordianComponent';

let told: boolean[];
beforeEach(() => {
  told = [];
});
const inApp = (section: ReactElement) => <ThemeProvider>{section}</ThemeProvider>;

const section = (more = {}) => (
  <AccordianComponent
    renderHeader={() => <Text>Question</Text>}
    onPressData={(isOpen) => told.push(isOpen)}
    {...more}
  >
    <Text>Answer</Text>
  </AccordianComponent>
);
const tap = () => fireEvent.press(screen.getByText('Question'));
const isOpen = () => Boolean(screen.queryByText('Answer'));

it('a section opens and closes itself, and follows its caller when that changes', async () => {
  const { rerender } = await render(inApp(section({ expended: true })));
  await tap();
  await rerender(inApp(section({ expended: true })));
  expect([isOpen(), told]).toEqual([false, [false]]);
  await rerender(inApp(section({ expended: false })));
  await rerender(inApp(section({ expended: true })));
  expect(isOpen()).toBe(true);
});

it.each([
  ['leaves it to its caller', { isDisableMultipleExpand: true }, [true, true]],
  ['stays closed', { disableAccordian: true }, []],
])('a section %s', async (_, inputs, reports) => {
  await render(inApp(section(inputs)));
  await tap();
  await tap();
  expect([isOpen(), told]).toEqual([false, reports]);
});
