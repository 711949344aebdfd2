import { navigation, opened, show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { Body } from '@/components/text/Body';
import { ScreenMap } from '@/navigation/routes';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { Screen } from './Screen';

const page = (status: RequestStatus, data?: object) => ({ status, data, retry: jest.fn() });
const open = (...pages: ReturnType<typeof page>[]) =>
  show(
    <Screen page={pages} footer={<Body>footer</Body>}>
      <Body>content</Body>
    </Screen>,
  );

const seen = () => [
  ...['content', 'footer', 'Try again'].filter((text) => screen.queryByText(text)),
  ...(screen.queryAllByRole('progressbar', { includeHiddenElements: true }).length ? ['loader'] : []),
];

it.each([
  ['needs no page', [], ['content', 'footer']],
  ['waits for one of two pages', [page('success', {}), page('loading')], ['loader']],
  ['fetches its page anew', [page('loading', {})], ['content', 'footer', 'loader']],
  ['could not fetch its page anew', [page('failure', {})], ['content', 'footer']],
  ['got a page without what it needs', [page('success')], ['Try again']],
])('a screen that %s', async (_, pages, shown) => {
  await open(...pages);
  expect(seen()).toEqual(shown);
});

it('asks again only for what is missing', async () => {
  const [here, failed] = [page('success', {}), page('failure')];
  await open(here, failed);
  await fireEvent.press(screen.getByText('Try again'));
  expect([here.retry.mock.calls.length, failed.retry.mock.calls.length]).toEqual([0, 1]);
});

it('leads back, or home where there is no way back', async () => {
  await open();
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  jest.spyOn(navigation, 'canGoBack').mockReturnValueOnce(false);
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(opened).toEqual(['back', { name: ScreenMap.HomeScreen }]);
});
