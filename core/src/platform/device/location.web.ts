import { askToGrant, granted } from '../browser/granted';
import type * as phone from './location';

const position = ({ coords }: GeolocationPosition): phone.Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

export const locationPermission: typeof phone.locationPermission = async () => {
  const answer = await granted('location');
  if (answer === undefined) return 'notDetermined';
  return answer ? 'authorizedAlways' : 'denied';
};

export const requestLocationAlways: typeof phone.requestLocationAlways = () => askToGrant('location');

export const currentPosition: typeof phone.currentPosition = async ({ timeoutMs = 60_000 } = {}) => {
  if (!(await askToGrant('location'))) throw new Error('The position may not be read.');
  return new Promise((done, fail) =>
    navigator.geolocation.getCurrentPosition((found) => done(position(found)), fail, {
      enableHighAccuracy: true,
      timeout: timeoutMs,
    }),
  );
};

let watch: number | undefined;

export const followSignificantMoves: typeof phone.followSignificantMoves = async (listener) => {
  await unfollowSignificantMoves();
  watch = navigator.geolocation.watchPosition(
    (found) => listener([position(found)]),
    () => undefined,
    { maximumAge: 60_000 },
  );
};

export const unfollowSignificantMoves: typeof phone.unfollowSignificantMoves = async () => {
  if (watch !== undefined) navigator.geolocation.clearWatch(watch);
  watch = undefined;
};
