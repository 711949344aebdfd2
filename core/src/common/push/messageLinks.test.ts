import { inCountry, withState } from '@/common/config/fixtures';
import { followLink } from '@/common/slots';
import { followMessage } from './messageLinks';

test('messages lead to a page in the customer’s language, or to the very address that they name', async () => {
  inCountry('GB');
  withState({});
  const followed: unknown[] = [];
  followLink.fill((link, details) => void followed.push([link, details?.appNavigationLink]));
  await followMessage({ link: '/help.html', type: 'help' });
  await followMessage({ link: 'https://a.example/x', type: 'web_view' });
  await followMessage({ type: 'dashboard' });
  await followMessage(null);
  expect(followed).toEqual([
    ['/en/help.html', 'help'],
    ['https://a.example/x', 'web_view'],
    ['', 'dashboard'],
    ['', ''],
  ]);
});
