import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ConfigManager } from '@/common/remote/ConfigManager';
import * as os from '@/platform/device/os';
import * as tracking from '@/platform/device/trackingPermission';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { consentManager, consentQuestion } from '@/platform/vendors/consentManager';
import { ClarityManager } from './ClarityManager';
import { startConsent } from './consentStart';
import { reported, reportedEvents } from './fixtures';
import { LogsManager } from './LogsManager';

const logs = LogsManager.getInstance();
const consentOf = (...groups: string[]) =>
  Promise.all(groups.map((group) => consentManager.getConsentStatusForCategory(group)));

test('customers are asked once, and events arrive only while they agree', async () => {
  await startConsent();
  expect(consentQuestion.current()?.Groups).toHaveLength(4);
  const [first] = JSON.parse((await keyValueStore.getItem(STORAGE_KEYS.COOKIES)) ?? '');
  expect(first).toEqual({ OptanonGroupId: 'C0001', GroupName: 'Strictly necessary' });
  expect(await keyValueStore.getItem(STORAGE_KEYS.TRACKING_STATUS)).toBeNull();

  await logs.logContractRenew();
  consentManager.saveConsent('bannerRejectAll');
  await logs.logChangePassword(true);
  await logs.logScreen('MORE');
  consentManager.saveConsent('bannerAcceptAll');
  await logs.logFreeBolton();
  expect(await reportedEvents()).toEqual([
    ['contract_renew', {}],
    ['free_topup', {}],
  ]);
  expect(await reported('screen')).toEqual([]);

  await startConsent();
  expect(consentQuestion.current()).toBeUndefined();
});

test('an iPhone’s user who refuses to be tracked has refused everything, until they say otherwise', async () => {
  const phone = jest.replaceProperty(os, 'phoneOS', 'ios');
  const asked = jest.spyOn(tracking, 'requestTrackingPermission').mockResolvedValue('denied');
  await startConsent();
  expect(await consentOf('C0001', 'C0002', 'C0003', 'C0004')).toEqual([1, 0, 0, 0]);
  expect(await keyValueStore.getItem(STORAGE_KEYS.TRACKING_STATUS)).toBe('denied');
  consentManager.saveConsent('bannerAcceptAll');
  await startConsent();
  expect(await consentOf('C0002')).toEqual([1]);
  asked.mockRestore();
  phone.restore();
});

test('a visit is recorded only for customers who are signed in and agree, where the country has it', async () => {
  const capture = ClarityManager.getInstance();
  const steps = async () => (await reported('session')).map(({ name }) => name);
  const live = (country: string) => keyValueStore.setItem(STORAGE_KEYS.COUNTRY_CODE, country);
  ConfigManager.getInstance().setContent({ 'app-meta': { SANDBOX: { clarity: ['GB', 'DE'] } } });
  await live('DE');
  capture.stop();
  jest.spyOn(consentManager, 'onChange').mockImplementationOnce(() => {
    throw new Error('The consent manager is not there yet.');
  });
  // Nobody waits for the second decision, ten seconds later.
  jest.useFakeTimers();
  await capture.start();
  await capture.start();
  jest.useRealTimers();
  expect(await steps()).toEqual([]);

  await keyValueStore.setItem(STORAGE_KEYS.IS_USER_LOGIN, 'true');
  await capture.syncCapture();
  const [started, tagged] = await reported('session');
  expect(started).toMatchObject({ name: 'start', projectId: 'sandbox-de' });
  expect(tagged).toMatchObject({ name: 'tag', tags: { country: 'DE' } });

  await live('GB');
  await capture.syncCapture();
  await live('DE');
  await capture.syncCapture();
  expect((await steps()).slice(2)).toEqual(['pause', 'resume']);

  const overtaken = capture.syncCapture();
  capture.stop();
  await overtaken;
  expect((await steps()).slice(4)).toEqual(['pause']);

  await capture.syncCapture();
  consentManager.saveConsent('bannerRejectAll');
  expect((await steps()).slice(5)).toEqual(['resume', 'pause']);
  expect(await keyValueStore.getItem(STORAGE_KEYS.Performance)).toBe('false');
});
