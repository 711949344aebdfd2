import { getDocumentAsync } from 'expo-document-picker';

export interface PickedFile {
  uri: string;
  name?: string;
  /** In bytes. */
  size?: number;
  /** MIME type. */
  type?: string;
}

/** Lets the user choose files of the given MIME types. Null means that they chose none. */
export async function pickDocuments(
  types: string[],
  { multiple = false } = {},
): Promise<PickedFile[] | null> {
  const { assets } = await getDocumentAsync({ type: types, multiple, copyToCacheDirectory: true });
  return assets ? assets.map(({ uri, name, size, mimeType }) => ({ uri, name, size, type: mimeType })) : null;
}
