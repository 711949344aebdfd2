import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { startSessionCapture, stopSessionCapture } from '@/common/slots';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { consentManager } from '@/platform/vendors/consentManager';
import {
  checkCookieConsent,
  declineCookiesConsent,
  getConsentStatusForCategory,
  isTargetingCookiesAccepted,
} from './consentFlags';

const collection = jest.spyOn(analyticsSink, 'setCollectionEnabled');
const capture = jest.fn();
startSessionCapture.fill(() => capture('start'));
stopSessionCapture.fill(() => capture('stop'));
beforeEach(() => jest.clearAllMocks());

const { Performance, Functional, Targeting } = STORAGE_KEYS;
const settled = () => new Promise((done) => setTimeout(done));
const flags = async () =>
  (await keyValueStore.multiGet([Performance, Functional, Targeting])).map(([, value]) => value);

type Status = number | null;
const groups = (performance: Status, functional: Status, targeting: Status) => [
  { OptanonGroupId: 'C0002', status: performance },
  { OptanonGroupId: 'C0003', status: functional },
  { OptanonGroupId: 'C0004', status: targeting },
];

test.each<[answers: [Status, Status, Status], kept: unknown[], captured: string, collects: boolean]>([
  [[1, 0, 0], ['true', 'false', 'false'], 'start', true],
  [[0, 1, 0], ['false', 'true', 'false'], 'stop', false],
  [[0, 0, 1], ['false', 'false', 'true'], 'stop', true],
  [[0, -1, null], ['false', null, null], 'stop', false],
])('the answers %j are kept as %j', async (answers, kept, captured, collects) => {
  checkCookieConsent(groups(...answers));
  await settled();
  expect(await flags()).toEqual(kept);
  expect(capture.mock.calls).toEqual([[captured]]);
  expect(collection.mock.calls).toEqual(collects ? [] : [[false]]);
  expect(await isTargetingCookiesAccepted()).toBe(answers[2] === 1);
});

test('what was given can be taken back; no answer changes nothing', async () => {
  checkCookieConsent(groups(1, 1, 1));
  await settled();
  checkCookieConsent(groups(0, -1, null));
  await settled();
  expect(await flags()).toEqual(['false', 'true', 'true']);
  declineCookiesConsent('restricted');
  await settled();
  expect(await flags()).toEqual(['false', 'false', 'false']);
  expect(await keyValueStore.getItem(STORAGE_KEYS.TRACKING_STATUS)).toBe('restricted');
});

test('a group that can’t be asked about counts as not given, and a missing list as nothing', async () => {
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(consentManager, 'getConsentStatusForCategory').mockImplementation(async (group) => {
    if (group === 'C0002') throw new Error('Offline');
    return 1;
  });
  await getConsentStatusForCategory([{ OptanonGroupId: 'C0002' }, { OptanonGroupId: 'C0004' }, {}]);
  await settled();
  expect(await flags()).toEqual([null, null, 'true']);
  await getConsentStatusForCategory(undefined as never);
  expect(complain).toHaveBeenCalledWith('Error fetching consent statuses:', expect.any(TypeError));
});
