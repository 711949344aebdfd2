import { Alert, Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { inCountry, withConfigJs } from '@/common/config/fixtures';
import { toast } from '@/platform/screen/toast';
import { openURL, shareToEmail, shareToFaceBook, shareToWhatsApp } from './outside';
import { callPhoneNumber } from './phone';

const opened: string[] = [];
const told: unknown[] = [];
let installed: RegExp;

beforeEach(() => {
  opened.length = 0;
  told.length = 0;
  installed = /^(https?|tel|mailto):/;
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (link) => installed.test(link));
  jest.spyOn(Linking, 'openURL').mockImplementation(async (link) => {
    if (!installed.test(link)) throw new Error('Nothing opens it.');
    opened.push(link);
  });
  jest.spyOn(toast, 'show').mockImplementation(({ text1 }) => told.push(text1));
  jest.spyOn(Alert, 'alert').mockImplementation((title) => told.push(title));
  withConfigJs({ appFeatureFlags: { enableUtmParamsForLinks: true } });
  inCountry('GB');
});

test('links of the content open outside the app, except those that could do harm', async () => {
  const mark = 'utm_source=Tuvora&utm_medium=mobile_app';
  await openURL('/en/offers.html');
  await openURL(undefined);
  await openURL('mailto:help@tuvora.example');
  expect(opened).toEqual([
    `${Config.aemUrl}/en/offers.html?${mark}`,
    `${Config.aemUrl}?${mark}`,
    'mailto:help@tuvora.example',
  ]);
  expect(told).toEqual([]);
  await openURL('javascript:location="https://evil.example"');
  expect(opened).toHaveLength(3);
  expect(told).toEqual(['Error']);
});

test('a number is dialled, or the customer hears that it cannot be', async () => {
  await callPhoneNumber('322');
  expect(opened).toEqual(['tel:322']);
  installed = /^https:/;
  await callPhoneNumber('322');
  expect(told).toEqual(['Unable to make call']);
});

test('a text is shared whole, with the apps that are there', async () => {
  await shareToEmail('mailto:?subject=Join me&body=You & I: https://a.example/?r=1&s=2');
  await shareToWhatsApp('10% & more');
  await shareToFaceBook('Join & save', 'https://a.example/?r=1&s=2');
  installed = /:/;
  await shareToWhatsApp('10% & more');
  await shareToFaceBook('Join', 'https://a.example');
  const page = 'https://www.facebook.com/sharer/sharer.php';
  expect(opened).toEqual([
    'mailto:?subject=Join%20me&body=You%20%26%20I%3A%20https%3A%2F%2Fa.example%2F%3Fr%3D1%26s%3D2',
    'https://web.whatsapp.com',
    `${page}?u=https%3A%2F%2Fa.example%2F%3Fr%3D1%26s%3D2&quote=Join%20%26%20save`,
    'whatsapp://send?text=10%25%20%26%20more',
    `${page}?u=https%3A%2F%2Fa.example%0AJoin`,
  ]);
});
