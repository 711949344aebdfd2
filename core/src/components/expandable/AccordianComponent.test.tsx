import { show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AccordianComponent } from './AccordianComponent';

let told: boolean[];
beforeEach(() => {
  told = [];
});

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
  const { rerender } = await show(section({ expended: true }));
  await tap();
  await rerender(section({ expended: true }));
  expect([isOpen(), told]).toEqual([false, [false]]);
  await rerender(section({ expended: false }));
  await rerender(section({ expended: true }));
  expect(isOpen()).toBe(true);
});

it.each([
  ['leaves it to its caller', { isDisableMultipleExpand: true }, [true, true]],
  ['stays closed', { disableAccordian: true }, []],
])('a section %s', async (_, inputs, reports) => {
  await show(section(inputs));
  await tap();
  await tap();
  expect([isOpen(), told]).toEqual([false, reports]);
});
