/*
 * Reports a working sensor without asking anything, so `prompt` is the one step that can fail.
 * `phoneOS` fixes the kind when the module loads, and that kind also picks the dialog's title.
 */
import { cancel, say } from '../browser/say';
import { showSystemDialog } from '../browser/systemDialog';
import type * as phone from './biometrics';
import { phoneOS } from './os';

const kind = phoneOS === 'ios' ? 'FaceID' : 'Biometric';

const title = () =>
  kind === 'FaceID'
    ? 'Face ID'
    : say({
        en: 'Fingerprint',
        de: 'Fingerabdruck',
        nl: 'Vingerafdruk',
        fr: 'Empreinte digitale',
        da: 'Fingeraftryk',
      });

/** The browser plays a phone with a sensor: it asks whether the check passes. */
export const biometrics: typeof phone.biometrics = {
  sensor: async () => ({ available: true }),
  support: async () => ({ kind }),
  async prompt(message, cancelLabel = cancel()) {
    const accept = say({ en: 'Accept', de: 'Bestätigen', nl: 'Bevestigen', fr: 'Confirmer', da: 'Bekræft' });
    const choice = await showSystemDialog({
      title: title(),
      message,
      choices: [{ text: cancelLabel, style: 'cancel' }, { text: accept }],
    });
    // The choice is the position in `choices`: 1 is the accepting button, and whatever else comes
    // back counts as cancelled.
    return choice === 1 ? { success: true } : { success: false, error: 'user_cancel' };
  },
};
