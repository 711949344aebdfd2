import { phone } from '@test/device/_phone';
import { navigation, opened, show } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '@/platform/screen/toast';
import { MoreDatails } from './MoreDatails';

test('a link to a contract opens its page in the app, and closes the sheet', async () => {
  const onClose = jest.fn();
  const text = '<a href="/de/vertrag/flex-m.html?a=1">Flex M</a>';
  await show(<MoreDatails isVisible onClose={onClose} navigation={navigation} contentBody={text} />);
  await fireEvent.press(await screen.findByText('Flex M'));
  expect(JSON.stringify(opened)).toContain('"OfferUrl":"/en/vertrag/flex-m.html?a=1"');
  expect(onClose).toHaveBeenCalled();
});

test.each([200, 404])('a product sheet that is answered with %i is kept only if it came', async (status) => {
  const told = jest.spyOn(toast, 'show');
  jest.spyOn(global, 'fetch').mockImplementation(async () => new Response('%PDF', { status }));
  const sheet = { loadUrl: 'https://example.org/sheet.pdf', downloadLabel: 'Download' };
  await show(<MoreDatails isVisible onClose={() => {}} navigation={navigation} {...sheet} />);
  await fireEvent.press(await screen.findByText('Download'));
  await waitFor(() =>
    expect({
      files: [...phone.files.keys()].filter((file) => file.startsWith('file:///downloads/')).length,
      hasFailed: told.mock.calls.some(([{ text1 }]) => text1?.startsWith('The download failed')),
    }).toEqual(status === 200 ? { files: 1, hasFailed: false } : { files: 0, hasFailed: true }),
  );
});
