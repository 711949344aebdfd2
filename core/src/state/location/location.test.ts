import { phone } from '@test/device/_phone';
import { signInAs } from '@test/phone';
import { setAEMURL } from '@/common/config/countrySettings';
import { BackgroundLocationTask } from './locationService';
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

test('a phone that is abroad tells the back end, once it has a place to compare with', async () => {
  await signInAs('emma');
  setAEMURL('GB');
  phone.keyValues.set('IS_LOCATION_SERVICE_ALLOWED', 'true');
  phone.keyValues.set('IS_LOCATION_SERVICE_DISTANCE_CHECK_ALLOWED', 'true');
  phone.keyValues.set('FCM_TOKEN', phone.pushToken);
  const reports = watchReports();

  phone.position = london;
  await BackgroundLocationTask();
  await BackgroundLocationTask();
  expect(reports).toEqual([]);

  phone.position = berlin;
  await BackgroundLocationTask();
  expect(reports).toEqual(['DE']);

  // Nobody is looked for whom the configuration doesn't admit.
  phone.keyValues.set('IS_LOCATION_SERVICE_ALLOWED', 'false');
  await BackgroundLocationTask();
  expect(reports).toEqual(['DE']);
});
