import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { getBiometricKeyValueFromKeyChain } from '@/common/storage/movedValues';
import { inKeyValueStore, isRecord, storedJson } from '@/common/storage/stored';
import { API } from '@/gateway/graphql/API';
import { UPDATE_USER_NOTIFICATION_TOKEN } from '@/gateway/graphql/documents/engagement';
import { userAgent } from '@/platform/device/device';
import type { Position } from '@/platform/device/location';

interface Point {
  lat: number;
  lng: number;
}

const EARTH_DIAMETER_KM = 12_742;
const NEAR_KM = 10;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the crow flies. */
export function getDistanceKm(from: Point, to: Point): number {
  const [north, east] = [radians(to.lat - from.lat), radians(to.lng - from.lng)];
  const half =
    Math.sin(north / 2) ** 2 +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * Math.sin(east / 2) ** 2;
  return EARTH_DIAMETER_KM * Math.asin(Math.sqrt(half));
}

/** Where the phone was when it was looked at first; on an iPhone, when its country was last looked up. */
const reference = storedJson<Point | null>(inKeyValueStore, STORAGE_KEYS.SAVED_LOCATION, null, isRecord);

/** Later positions are compared with this one. */
export const keepAsReference = ({ latitude, longitude }: Position): Promise<void> =>
  reference.write({ lat: latitude, lng: longitude });

/** Whether the country of a position is worth asking for. The first position of all is only kept. */
export async function isWorthAsking(position: Position): Promise<boolean> {
  const before = await reference.read();
  if (!before) {
    await keepAsReference(position);
    return false;
  }
  const isChecked = await inKeyValueStore.read(STORAGE_KEYS.IS_LOCATION_SERVICE_DISTANCE_CHECK_ALLOWED);
  const here = { lat: position.latitude, lng: position.longitude };
  return isChecked !== 'true' || getDistanceKm(before, here) > NEAR_KM;
}

interface Geocoding {
  results?: { address_components?: { types: string[]; short_name?: string }[] }[];
}

async function countryOf({ latitude, longitude }: Position): Promise<string | undefined> {
  const key = encodeURIComponent(Config.googlePlacesAPIKey ?? '');
  const answer = await fetch(`${Config.googleReverseGeoCodeBaseUrl}${latitude},${longitude}&key=${key}`);
  if (!answer.ok) throw new Error(`No country was found: ${answer.status}`);
  const { results }: Geocoding = await answer.json();
  return results?.[0]?.address_components?.find(({ types }) => types.includes('country'))?.short_name;
}

/** Tells the back end that the phone is abroad, so that it can send word about roaming. */
export async function reportCountry(position: Position): Promise<void> {
  const roamingCountry = await countryOf(position);
  const token = await getBiometricKeyValueFromKeyChain(STORAGE_KEYS.FCM_TOKEN);
  const country = await inKeyValueStore.read(STORAGE_KEYS.COUNTRY_CODE);
  if (!token || !country || !roamingCountry || country === roamingCountry) return;
  await API.post(UPDATE_USER_NOTIFICATION_TOKEN, {
    token,
    country,
    roamingCountry,
    userAgent: await userAgent(),
  });
}
