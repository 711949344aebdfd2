import { cancel, say } from '../browser/say';
import { showSystemDialog } from '../browser/systemDialog';
import { copyText } from './clipboard';
import type * as phone from './share';

/** The browser's share sheet where it has one, else a dialog that copies the text. */
export const shareText: typeof phone.shareText = async ({ message, title, url }) => {
  if (navigator.share) {
    return navigator.share({ text: message, title, url }).then(
      () => true,
      () => false,
    );
  }
  const text = [message, url].filter(Boolean).join(' ');
  const copy = say({ en: 'Copy', de: 'Kopieren', nl: 'Kopiëren', fr: 'Copier', da: 'Kopiér' });
  const choice = await showSystemDialog({
    title,
    message: text,
    choices: [{ text: cancel(), style: 'cancel' }, { text: copy }],
    cancelable: true,
  });
  return choice === 1 && copyText(text);
};
