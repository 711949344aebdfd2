import { phone } from '@test/device/_phone';
import { runTask } from '@test/device/expo-task-manager';
import { forgetSession, giveFault, signInAs } from '@test/phone';
import { waitFor } from '@testing-library/react-native';
import { setAEMURL } from '@/common/config/countrySettings';
import * as os from '@/platform/device/os';
import { BackgroundLocationTask, runIOSService } from './locationService';
import { getDistanceKm } from './roamingCountry';

const london = { latitude: 51.5072, longitude: -0.1276 };
const berlin = { latitude: 52.52, longitude: 13.405 };

/** The reports that the back end got, by the country in them. */
function watchReports() {
  const reports: string[] = [];
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const { roamingCountry } = JSON.parse(String(init?.body ?? '{}')).variables ?? {};
    if (roamingCountry) reports.push(roamingCountry);
    return fetch(input, init);
  };
  return reports;
}

test('the way between two places', () => {
  const [from, to] = [london, berlin].map(({ latitude: lat, longitude: lng }) => ({ lat, lng }));
  expect(from && to && Math.round(getDistanceKm(from, to))).toBe(932);
});

async function signInAdmitted() {
  await signInAs('emma');
  setAEMURL('GB');
  phone.keyValues.set('IS_LOCATION_SERVICE_ALLOWED', 'true');
  phone.keyValues.set('IS_LOCATION_SERVICE_DISTANCE_CHECK_ALLOWED', 'true');
  phone.keyValues.set('FCM_TOKEN', phone.pushToken);
  phone.granted.location = true;
}

afterEach(() => jest.restoreAllMocks());

test('a phone that is abroad tells the back end, once it has a place to compare with', async () => {
  await signInAdmitted();
  const reports = watchReports();

  phone.position = london;
  await BackgroundLocationTask();
  await BackgroundLocationTask();
  expect(reports).toEqual([]);

  phone.position = berlin;
  await BackgroundLocationTask();
  expect(reports).toEqual(['DE']);

  // Nobody is looked for whom the configuration doesn't admit, or who has signed out.
  phone.keyValues.set('IS_LOCATION_SERVICE_ALLOWED', 'false');
  await BackgroundLocationTask();
  phone.keyValues.set('IS_LOCATION_SERVICE_ALLOWED', 'true');
  forgetSession();
  await BackgroundLocationTask();
  expect(reports).toEqual(['DE']);
});

const MOVES = 'SignificantMoves';
const moveTo = (...places: object[]) =>
  Promise.all(places.map((place) => runTask(MOVES, { positions: [place] })));

test('an iPhone reports a country once, however quickly it moves, and again after a lookup that failed', async () => {
  jest.replaceProperty(os, 'phoneOS', 'ios');
  await signInAdmitted();
  const reports = watchReports();
  const reference = () => JSON.parse(phone.keyValues.get('SAVED_LOCATION') ?? '{}').lat;

  // The move has started the app.
  await moveTo(london);
  await runIOSService();
  await waitFor(() => expect(reference()).toBe(london.latitude));
  await giveFault({ match: 'geocode', kind: 'error', status: 500, times: 1 });
  await moveTo(berlin, berlin, berlin);
  await waitFor(() => expect(reference()).toBe(berlin.latitude));
  expect(reports).toEqual(['DE']);

  forgetSession();
  await moveTo(london, berlin);
  await new Promise((done) => setTimeout(done, 50));
  expect([reports, reference()]).toEqual([['DE'], berlin.latitude]);
});

test('an iPhone follows far moves only, and nobody who has signed out while the app was closed', async () => {
  jest.replaceProperty(os, 'phoneOS', 'ios');
  await signInAdmitted();
  await runIOSService();
  expect([...phone.tasks]).toEqual([MOVES]);
  forgetSession();
  for (const _ of ['this start', 'the next']) await runIOSService();
  expect([...phone.tasks]).toEqual([]);
});
