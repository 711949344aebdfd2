import { type UsageSettingsReply, usageSettingOf } from './usageSetting';

const list = [
  null,
  { setting: 'FULL' },
  { msisdn: 491, setting: 'OFF' },
  { msisdn: '492', setting: 'SHORTEN' },
];

test.each<[UsageSettingsReply | null, string | undefined, string | undefined]>([
  [{ setting: 'OFF' }, '491', 'OFF'],
  [{ setting: 'SOME' }, '491', undefined],
  [null, '491', undefined],
  [list, '491', 'OFF'],
  [list, '492', 'SHORTEN'],
  [list, '493', undefined],
  [list, undefined, undefined],
])('%j says of %s: %s', (reply, msisdn, setting) => {
  expect(usageSettingOf(reply, msisdn)).toBe(setting);
});
