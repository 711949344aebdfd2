import { inCountry, withConfigJs } from '@/common/config/fixtures';
import {
  formatPhoneNumberByCountry,
  formatPhoneNumberForUsageHistory,
  normalizeMsisdnComma,
} from './phoneNumbers';
import {
  capitalizeFirstLetterInWords,
  formatCommaSpacing,
  formatIbanMasked,
  getMaskedEmailAddress,
  normalizeString,
  trimMoreSpaces,
  truncateAndReplace,
} from './texts';
import { checkToArray, filterByValue, isObjEmpty, isStringNotEmpty, yesNoToBoolean } from './values';

test('personal data is masked', () => {
  expect(getMaskedEmailAddress('marie@mail.fr')).toBe('ma*******@mail.fr');
  expect(getMaskedEmailAddress('ab')).toBe('ab');
  expect(formatIbanMasked('NL91ABNA0417164300')).toBe('NL91ABNA04xxxxx300');
  expect(formatIbanMasked('1234567890123')).toBe('1234567890123');
});

test('typed text is tidied', () => {
  expect(capitalizeFirstLetterInWords('  anna  MARIA')).toBe(' Anna Maria');
  expect(formatCommaSpacing('London,Leeds, York')).toBe('London, Leeds, York');
  expect(truncateAndReplace('/mbox?sessionId=old', 'sessionId=', 'new')).toBe('/mbox?sessionId=new');
  expect(['a\\nb', null].map(normalizeString)).toEqual(['a\nb', '']);
  withConfigJs({});
  expect(trimMoreSpaces(' a  b ')).toBe(' a  b ');
  withConfigJs({ trimInputFieldSpaces: true });
  expect(trimMoreSpaces('  a  b ')).toBe(' a b');
});

test('phone numbers are shown as the country knows them', () => {
  inCountry('DK');
  expect(formatPhoneNumberByCountry('4528123456', 'DK')).toBe('28123456');
  expect(formatPhoneNumberForUsageHistory('+4528123456')).toBe('28123456');
  inCountry('GB');
  expect(formatPhoneNumberByCountry('447700900123', 'GB')).toBe('447700900123');
  expect(formatPhoneNumberForUsageHistory('+447700900123')).toBe('+447700900123');
  expect(formatPhoneNumberForUsageHistory('+447700900123', true)).toBe('447700900123');
  expect(normalizeMsisdnComma([{ msisdn: '447700900123' }, {}, { msisdn: '447700900456' }])).toBe(
    '07700900123,07700900456',
  );
  expect(normalizeMsisdnComma(null)).toBe('');
});

test('values are told apart', () => {
  expect([' ', 'a', 0, null].map(isStringNotEmpty)).toEqual([false, true, false, false]);
  expect([{}, undefined, [], { a: 1 }].map(isObjEmpty)).toEqual([true, true, true, false]);
  expect([['a'], { a: 1 }, 'a', null].map(checkToArray)).toEqual([['a'], [{ a: 1 }], [], []]);
  const towns = [{ title_text: 'Leeds' }, { title_text: 'York' }, { title_text: null }];
  expect(filterByValue(towns, 'EE')).toEqual([towns[0]]);
  expect([filterByValue(towns, null).length, filterByValue(null, 'a')]).toEqual([2, []]);
  expect(['YES', 'no', 'y'].map(yesNoToBoolean)).toEqual([true, false, null]);
});
