import { Directory, File, Paths } from 'expo-file-system';
import { randomId } from '../device/device';
import { ownFolders } from './ownFolders';
import { safeFileName } from './safeFileName';

export const files = {
  /** A file's content; fails when it can't be read. */
  readBase64: (uri: string): Promise<string> => new File(uri).base64(),

  /**
   * Copies a file among the app's own documents, where its address stays good. Each copy has a folder to itself,
   * so that two files of one name don't meet.
   */
  async keepCopy(uri: string, name: string): Promise<string> {
    const folder = new Directory(ownFolders.picked(), randomId());
    folder.create({ intermediates: true });
    const copy = new File(folder, safeFileName(name));
    await new File(uri).copy(copy);
    return copy.uri;
  },

  /** Deletes what a customer leaves behind: documents that they picked, saved or looked at. */
  forgetAll(): void {
    // `react-native-pdf` keeps each document that it shows.
    const lookedAt = Paths.cache.list().filter(({ uri }) => /\.pdf(\.tmp)?$/.test(uri));
    for (const left of [ownFolders.picked(), ownFolders.saved(), ...lookedAt]) if (left.exists) left.delete();
  },

  /** Adds a picked document to a form. It is read when the form is sent. */
  attach(form: FormData, field: string, file: { uri: string; fileName: string; type?: string }): void {
    const { uri, fileName: name, type } = file;
    // React Native's `fetch` reads the address; Expo's asks for the bytes.
    const part = { uri, name, type, bytes: () => new File(uri).bytes() };
    form.append(field, part as unknown as Blob);
  },
};
