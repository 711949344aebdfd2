import { phone } from '@test/device/_phone';
import { openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { ScreenMap } from '@/navigation/routes';
import { contactAddress } from './contactLinks';

const button = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.press(await button(name));

afterEach(() => jest.restoreAllMocks());

test.each([
  ['https://forum.example/a', true, 'https://forum.example/a'],
  ['mailto:help@tuvora.de', true, 'mailto:help@tuvora.de?subject=&body='],
  ['mailto:help@tuvora.de?subject=SIM', true, 'mailto:help@tuvora.de?subject=SIM'],
  ['tel:333', true, 'tel:333'],
  ['javascript:go("https://a.com")', true, null],
  ['https://forum.example/a', 'true', null],
  ['/en/help.html?tab=2', false, '{site}/en/help.html?tab=2'],
  ['javascript:a.html', false, null],
  [undefined, true, null],
])('a card with %s, external %j, opens %s', (link, isExternal, address) => {
  expect(contactAddress(link, isExternal)).toBe(address?.replace('{site}', Config.aemUrl ?? '') ?? null);
});

test('Contact us can be tried again, and its cards open a call, a mail and a page', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
  await openScreen('emma', ScreenMap.ContactUsScreen, undefined, {
    before: () => giveFault({ match: 'kontakt-kundenservice', kind: 'error', status: 500, times: 1 }),
  });
  await press(/try again/i);
  for (const name of ['Call 333', 'Write an e-mail', 'Open help']) await press(name);
  expect(opened.mock.calls.flat()).toEqual([
    'tel:333',
    'mailto:support@tuvora.example?subject=&body=',
    `${Config.aemUrl}/en/help.html`,
  ]);
});

describe('the request form', () => {
  const SENT = /^Your Request has been successfully sent/;
  async function fill(label: string, text: string) {
    const field = await screen.findByLabelText(label);
    await fireEvent.changeText(field, text);
    await fireEvent(field, 'endEditing');
  }

  test('names each bad field, and takes three photos', async () => {
    await openScreen('emma', ScreenMap.CallSupportScreen);
    await fill('First Name', '');
    await fill('Last Name', 'a'.repeat(51));
    await fill('Email', 'emma@');
    await fill('How can we help?', ' ');
    screen.getByText('We need your First name to contact you');
    screen.getByText('Please enter a valid Last Name');
    screen.getByText('Please enter a valid email address');
    expect(await button('SUBMIT')).toBeDisabled();

    phone.user.picks = ['a', 'b', 'c', 'd'].map((name) => ({
      uri: `file:///${name}.jpg`,
      name: `${name}.jpg`,
      mimeType: 'image/jpeg',
      size: 4,
    }));
    for (const { uri } of phone.user.picks) phone.files.set(uri, Buffer.from('jpeg'));
    await press('Add files');
    await waitFor(() => expect(screen.getAllByText('Delete')).toHaveLength(3));
    expect(await button('Add files')).toBeDisabled();
    await press(/^Delete b/);
    expect(await button('Add files')).toBeEnabled();
  });

  test('counts as sent only once the mail app has it', async () => {
    const said = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
    const opened = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No mail app'));
    await openScreen('emma', ScreenMap.EmailSupportScreen);
    await fill('First Name', 'Emma');
    await fill('Email', 'emma@example.com');
    await fill('How can we help?', 'Calls &bcc=x');
    await press('SUBMIT');
    await waitFor(() => expect(said.mock.lastCall?.[0]).toBe('Email not supported'));
    expect(screen.queryByText(SENT)).toBeNull();

    opened.mockResolvedValue(undefined);
    await press('SUBMIT');
    await screen.findByText(SENT);
    expect(Object.fromEntries(new URL(opened.mock.lastCall?.[0] ?? '').searchParams)).toEqual({
      subject: 'Prepaid',
      body: 'Calls &bcc=x\r\n\r\nEmma\r\nemma@example.com',
    });
  });
});
