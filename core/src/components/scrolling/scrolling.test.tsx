import { act, renderHook } from '@testing-library/react-native';
import { useScrollToTop } from './useScrollToTop';
import { useTextInputRefs } from './useTextInputRefs';

it('scrolls to the top, or to a height', async () => {
  const { result, rerender } = await renderHook(useScrollToTop);
  const { scrollRef, scrollToTop } = result.current;
  scrollToTop();
  const scrollTo = jest.fn();
  scrollRef.current = { scrollTo } as unknown as typeof scrollRef.current;
  scrollToTop();
  scrollToTop({ y: 300, animated: false });
  expect(scrollTo.mock.calls).toEqual([[{ y: 0, animated: true }], [{ y: 300, animated: false }]]);

  await rerender(undefined);
  expect(result.current.scrollToTop).toBe(scrollToTop);
});

it('puts the cursor into a field, at once or later, as long as the field is there', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useTextInputRefs(['name', 'street', 'city']));
  const { textInputRef, focusTextInput } = result.current;
  const focused: string[] = [];
  for (const name of ['name', 'street'] as const)
    textInputRef(name)({ customSetFocus: () => focused.push(name) });

  focusTextInput('city', 800);
  focusTextInput('name', 0);
  expect(focused).toEqual(['name']);
  focusTextInput('street', 800);
  await act(async () => jest.advanceTimersByTime(799));
  expect(focused).toEqual(['name']);
  await act(async () => jest.advanceTimersByTime(1));
  expect(focused).toEqual(['name', 'street']);

  focusTextInput('street', 800);
  textInputRef('street')(null);
  await act(async () => jest.advanceTimersByTime(800));
  expect(focused).toEqual(['name', 'street']);
  jest.useRealTimers();
});
