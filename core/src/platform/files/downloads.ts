import { Directory, File } from 'expo-file-system';
import { Share } from 'react-native';
import { phoneOS } from '../device/os';
import { untilLayersStay } from '../screen/useStage';
import { ownFolders } from './ownFolders';
import { safeFileName } from './safeFileName';

export { type FetchedDocument, fetchDocument } from './fetchDocument';

/**
 * Saves a document where the user wants it: in a folder that they choose on Android, by the share sheet of an iPhone.
 * Answers false when they chose nothing; fails when it can't be written.
 */
export async function saveDocument(name: string, base64: string, mimeType?: string): Promise<boolean> {
  const fileName = safeFileName(name);
  if (phoneOS === 'ios') {
    const folder = ownFolders.saved();
    folder.create({ idempotent: true });
    const file = new File(folder, fileName);
    await file.write(base64, { encoding: 'base64' });
    await untilLayersStay();
    // A sign-out has taken it away meanwhile.
    if (!file.exists) return false;
    const { action } = await Share.share({ url: file.uri });
    return action === Share.sharedAction;
  }
  const folder = await Directory.pickDirectoryAsync().catch(() => undefined);
  if (!folder) return false;
  await folder.createFile(fileName, mimeType ?? null).write(base64, { encoding: 'base64' });
  return true;
}
