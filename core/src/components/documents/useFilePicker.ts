import { useCallback, useState } from 'react';
import { DEFAULT_ATTACHMENT_NAME } from '@/common/constants/limits';
import { TakePictureFromType } from '@/common/enums/display';
import { takePictureFrom } from '@/common/files/attachments';
import { type PickedFile, pickDocuments } from '@/platform/files/documents';
import { files } from '@/platform/files/files';

export const FilePickerMode = {
  /** PDF documents and images. */
  DOCUMENTS: 'DOCUMENTS',
  IMAGES: 'IMAGES',
  /** Photos, made small enough to send. */
  PHOTO_LIBRARY: 'PHOTO_LIBRARY',
} as const;

interface PickOptions {
  mode?: (typeof FilePickerMode)[keyof typeof FilePickerMode];
  /** The most files that count. */
  limit?: number;
  /** Brings the content of documents along; photos always do. */
  includeBase64?: boolean;
}

export interface PickedAttachment {
  /** Good for as long as the app keeps it. */
  uri: string;
  fileName: string;
  /** In bytes. */
  fileSize?: number;
  /** MIME type. */
  type?: string;
  base64?: string;
}

/** The file as a copy of the app's own, or where the picker left it if that fails. */
async function toStableFile({ uri, name }: PickedFile) {
  const fileName = name || DEFAULT_ATTACHMENT_NAME;
  const copy = await files.keepCopy(uri, fileName).catch(() => uri);
  return { uri: copy, fileName };
}

const readAsBase64 = (uri: string) => files.readBase64(uri).catch(() => undefined);

async function pickStableFiles({ mode, limit = 1, includeBase64 }: PickOptions) {
  const types = mode === FilePickerMode.IMAGES ? ['image/*'] : ['application/pdf', 'image/*'];
  const picked = await pickDocuments(types, { multiple: limit > 1 });
  return (
    picked &&
    Promise.all(
      picked.slice(0, limit).map(async (file): Promise<PickedAttachment> => {
        const stable = await toStableFile(file);
        const base64 = includeBase64 ? await readAsBase64(stable.uri) : undefined;
        return { ...stable, fileSize: file.size, type: file.type, ...(base64 && { base64 }) };
      }),
    )
  );
}

/** Asks the customer for files to attach. */
export function useFilePicker() {
  const [isPicking, setPicking] = useState(false);
  const [wasCancelled, setCancelled] = useState(false);

  // Screens name it as a reason to run an effect again, so it has to stay the same.
  const pickFiles = useCallback(async (options: PickOptions = {}): Promise<PickedAttachment[]> => {
    const { mode, limit = 1 } = options;
    if (limit <= 0) return [];
    setCancelled(false);
    setPicking(true);
    try {
      if (mode === FilePickerMode.PHOTO_LIBRARY) {
        const photos = await takePictureFrom(TakePictureFromType.PHOTO_LIBRARY, limit);
        return photos?.slice(0, limit) ?? [];
      }
      const picked = await pickStableFiles(options);
      setCancelled(!picked);
      return picked ?? [];
    } finally {
      setPicking(false);
    }
  }, []);

  return { pickFiles, isPicking, wasCancelled };
}
