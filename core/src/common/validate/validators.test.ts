import { inCountry, withConfigJs } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { changeLanguage } from '@/common/locales/language';
import { validateCity, validateStreetName, validateZipCode } from './addresses';
import { isUserEligibleByAge, validateDay, validateMonth, validateYear } from './birthDates';
import { validateEmptyInput, validateOTP } from './fields';
import { validateConfirmMobile, validateMobile, validateTemporaryNumber } from './mobileNumbers';
import { validatePassword, validateRuledConfirmPassword, validateRuledPassword } from './passwords';
import {
  getNameCharLimit,
  validateEmail,
  validateFirstName,
  validateName,
  validateNewAndConfirmNewEmail,
} from './personalDetails';
import { validateCountryCode } from './phoneNumbers';

beforeEach(() => withConfigJs({}));

const invalid = 'Please enter a valid mobile number';
const invalidHere = 'Please enter a valid  mobile number';

test.each<[Country | undefined, string, string]>([
  ['GB', '07700900123', ''],
  ['GB', '+447700900123', ''],
  ['GB', '7700900123', invalidHere],
  ['GB', '4407700900123', invalidHere],
  ['GB', 'abcdefghijk', ''],
  ['NL', '0612345678', ''],
  ['NL', '31612345678', ''],
  ['NL', '6123456789', 'Please enter a valid NL mobile number'],
  ['FR', '0612345678', ''],
  ['FR', '612345678', invalidHere],
  ['DE', '015112345678', ''],
  ['DE', '0151123', invalidHere],
  ['DK', '28123456', ''],
  ['DK', '08123456', invalid],
  ['DK', '4528123456', invalid],
  [undefined, '015112345678', ''],
  [undefined, '0491511234567', invalid],
])('%s: the mobile number %s gives "%s"', (country, number, message) => {
  expect(validateMobile(number, '', '', country)).toBe(message);
});

test('a caller may word the messages and allow digits only', () => {
  expect(validateMobile('', 'Missing')).toBe('Missing');
  expect(validateMobile('+447700900123', '', 'Wrong', 'GB', true)).toBe('Wrong');
  expect(validateTemporaryNumber('07700900123')).toBe('');
  expect(validateTemporaryNumber('0770')).toBeUndefined();
  expect([' ', 'a'].map((value) => validateEmptyInput(value, 'Missing', ''))).toEqual(['Missing', '']);
});

test('a number is confirmed by the same number', () => {
  const number = '015112345678';
  expect(
    [number, '', '015112345679'].map((confirmation) => validateConfirmMobile(number, confirmation)),
  ).toEqual(['', 'Please enter confirm mobile number', 'Confirm mobile number does not match']);
});

test.each<[Country, string, string]>([
  ['GB', '447700900123', '07700900123'],
  ['DE', '4915112345678', '015112345678'],
  ['FR', '33612345678', '0612345678'],
  ['NL', '31612345678', '0612345678'],
  ['DK', '4528123456', '28123456'],
  ['DK', '45123456', '45123456'],
  ['DE', '447700900123', '447700900123'],
])('%s: %s is %s at home', (country, international, national) => {
  expect(validateCountryCode(international, country)).toBe(national);
});

const { UK_FMVNO_FLOW, SIM_SWAPE_FORM } = ScreenIdentifierEnum;
const invalidPostcode = expect.stringMatching(/^Invalid zip code/);

test.each<[Country, string, string | undefined, unknown]>([
  ['NL', '3511AE', undefined, ''],
  ['NL', '3511 ae', undefined, ''],
  ['NL', '3511-AE', undefined, 'Please enter valid Postcode'],
  ['NL', '3511.AE', undefined, expect.stringMatching(/^Invalid postcode/)],
  ['GB', 'SE16 7JQ', undefined, ''],
  ['GB', 'SE16', UK_FMVNO_FLOW, 'Zip code should be of minimum 5 characters'],
  ['GB', 'SE16 7JQ AB', UK_FMVNO_FLOW, invalidPostcode],
  ['GB', ' se16 7jq ', SIM_SWAPE_FORM, ''],
  ['GB', '12 High Street SE16 7JQ', SIM_SWAPE_FORM, ''],
  ['DE', '10969', undefined, ''],
  ['FR', '6900', undefined, invalidPostcode],
  ['DK', '8000', undefined, ''],
  ['DK', '80000', undefined, invalidPostcode],
  ['DK', '', undefined, 'Please enter your zip code. This field is mandatory'],
])('%s: the postcode "%s" on the screen %s', (country, postcode, screen, message) => {
  inCountry(country);
  expect(validateZipCode(postcode, '', '', undefined, screen)).toEqual(message);
});

test('streets and towns of every country', () => {
  inCountry('DK');
  expect(validateStreetName('Øster Allé')).toBe('');
  inCountry('GB');
  expect(['St. John*', 'Mill_Lane'].map((street) => validateStreetName(street))).toEqual([
    '',
    'Please enter a valid Street Name',
  ]);
  expect(['Köln', 'Ry', 'X'].map((city) => validateCity(city))).toEqual([
    '',
    '',
    'city should be of minimum 2 characters',
  ]);
});

test('names', () => {
  expect(['Søren', 'Zoë-Anne', "O'Neill"].map((name) => validateName(name))).toEqual(['', '', '']);
  expect(validateFirstName(' Anna')).toMatch('the first character cannot be a space');
  expect(validateFirstName('a'.repeat(51))).toBe('Please enter a valid First Name');
  expect([getNameCharLimit(50, 30), getNameCharLimit(50, '30')]).toEqual([30, 50]);
});

test('passwords are strict where they are new', () => {
  expect(validatePassword('abc', '', '', ScreenIdentifierEnum.LOGIN_FORM)).toBe('');
  expect(['abc', 'Sandbox1!'].map((password) => !validatePassword(password))).toEqual([false, true]);
  expect(validateRuledPassword('')).toBe('Password is required');
  withConfigJs({
    passwordValidations: { messages: { passwordsDoNotMatch: '', passwordIsRequired: 'Needed' } },
  });
  expect(validateRuledPassword('')).toBe('Needed');
  expect(validateRuledConfirmPassword('a', 'b')).toMatch(/^Oops!/);
  expect(validateRuledConfirmPassword('a', 'a')).toBe('');
});

test('e-mail addresses and codes', () => {
  expect(['a.b+c@mail.co.uk', 'a@mail', 'a@-mail.com'].map((email) => !validateEmail(email))).toEqual([
    true,
    false,
    false,
  ]);
  expect(validateNewAndConfirmNewEmail('anna', 'anna@mail.com')).toMatch(/should be same$/);
  expect(validateNewAndConfirmNewEmail('anna', 'anna')).toBe('Please enter a valid email address');
  expect(validateNewAndConfirmNewEmail('anna@mail.com', '')).toBe('');
  expect(['1234', '12345'].map((code) => validateOTP(code))).toEqual(['Please enter a valid PIN', '']);
});

test('dates of birth', () => {
  expect([validateDay('32'), validateMonth('09'), validateYear('85')]).toEqual([
    'Please enter a valid day',
    '',
    'Year should be 4 numeric characters',
  ]);
  jest.useFakeTimers({ now: new Date('2025-06-15T00:30:00Z') });
  expect(['2007-06-15', '2007-06-16', '', 'soon'].map((date) => isUserEligibleByAge(date, 0))).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(isUserEligibleByAge('2007-06-15', 21)).toBe(false);
  jest.useRealTimers();
});

test('messages speak the language of the app', async () => {
  await changeLanguage('da');
  expect(validateEmail('')).toBe('Skriv din e-mailadresse');
  await changeLanguage('en');
});
