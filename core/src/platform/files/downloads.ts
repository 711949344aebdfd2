import { Directory, File, Paths } from 'expo-file-system';
import { phoneOS } from '../device/os';
import { safeFileName } from './safeFileName';

export { type FetchedDocument, fetchDocument } from './fetchDocument';

/**
 * Saves a document where the user finds it: an iPhone keeps it among the app's documents and shows it, on Android
 * the user chooses a folder. Answers false when they chose none; fails when it can't be written.
 */
export async function saveDocument(name: string, base64: string, mimeType?: string): Promise<boolean> {
  const fileName = safeFileName(name);
  if (phoneOS === 'ios') {
    const file = new File(Paths.document, fileName);
    if (file.exists) file.delete();
    await file.write(base64, { encoding: 'base64' });
    await file.preview();
    return true;
  }
  const folder = await Directory.pickDirectoryAsync().catch(() => undefined);
  if (!folder) return false;
  await folder.createFile(fileName, mimeType ?? null).write(base64, { encoding: 'base64' });
  return true;
}
