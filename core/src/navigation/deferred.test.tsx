import { show } from '@test/show';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { COLORS } from '@/theme/palette';
import { deferred } from './deferred';
import { routeTable } from './routeTable';

const never = () => new Promise<never>(() => {});

test.each([
  ['PaymentsScreen', 'onError', ['Incomplete', '', undefined, 'Incomplete']],
  ['WebViewerScreen', 'paymentCallback', []],
] as const)(
  '%s answers its caller when it is left before its code has come',
  async (key, callback, answer) => {
    const heard = jest.fn();
    const Page = deferred<object>(never, routeTable[key].onAbandoned);
    const { unmount } = await show(<Page {...{ route: { params: { [callback]: heard } } }} />);
    expect(heard).not.toHaveBeenCalled();
    await unmount();
    expect(heard.mock.calls).toEqual([answer]);
  },
);

test("a page that is still to come has its header's colour already, unless it has none", async () => {
  const Page = deferred<object>(never);
  const { unmount } = await show(<Page />);
  expect(screen.root).toHaveStyle({ backgroundColor: COLORS.tuvoraBlue });
  await unmount();
  const Bare = deferred<object>(never, undefined, null);
  await show(<Bare />);
  expect(screen.root).not.toHaveStyle({ backgroundColor: COLORS.tuvoraBlue });
});

test('a screen whose code has come answers for itself', async () => {
  const onAbandoned = jest.fn();
  const Page = deferred<object>(async () => () => <Text>Here</Text>, onAbandoned);
  const { unmount } = await show(<Page />);
  await screen.findByText('Here');
  await unmount();
  expect(onAbandoned).not.toHaveBeenCalled();
});
