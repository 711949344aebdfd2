import type * as phone from './downloads';
import { safeFileName } from './safeFileName';

export { fetchDocument } from './fetchDocument';

/** The browser puts it among the user's downloads. */
export const saveDocument: typeof phone.saveDocument = async (name, base64, mimeType) => {
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  const address = URL.createObjectURL(new Blob([bytes], { type: mimeType ?? 'application/octet-stream' }));
  Object.assign(document.createElement('a'), { href: address, download: safeFileName(name) }).click();
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return true;
};
