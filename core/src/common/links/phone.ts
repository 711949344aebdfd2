import { isAndroid } from '@/common/screen/platform';
import { canOpenLink, openLink, openSettings, sendIntent } from '@/platform/links';
import { showDialog } from '@/platform/screen/dialog';

/* What the app hands over to the phone. */

export async function callPhoneNumber(number: string) {
  const link = `${isAndroid() ? 'tel' : 'telprompt'}:${number}`;
  if (await canOpenLink(link)) openLink(link);
  else showDialog('Unable to make call');
}

/** Opens the place in the system's settings where a fingerprint, a face or a passcode is set up. */
export function openBiometricSettings() {
  if (isAndroid()) sendIntent('android.settings.BIOMETRIC_ENROLL');
  else openLink('App-Prefs:PASSCODE');
}

/** Opens the app's own page in the system's settings. */
export const redirectedToSettings = openSettings;
