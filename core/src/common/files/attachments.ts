import {
  ALLOWED_ATTACHMENT_EXTENSIONS,
  DEFAULT_ATTACHMENT_NAME,
  MAX_ATTACHMENT_SIZE_BYTES,
} from '@/common/constants/limits';
import { TakePictureFromType } from '@/common/enums/display';
import { type PickedPhoto, pickPhotos } from '@/platform/files/photos';

export type PickedImage = PickedPhoto;

/** "Scan.PDF" → "pdf"; a name without a point is all extension. */
export const getExtension = (name?: string | null): string =>
  (name ?? '').split('.').at(-1)?.toLowerCase() ?? '';

/** "a.b.HTML" → "HTML"; a name without a point has none. */
export const getFileExtension = (name: string): string => /\.([^.]*)$/.exec(name)?.[1] ?? '';

interface Attachment {
  fileName?: string | null;
  /** MIME type: it decides for a file that the phone hands over without a name. */
  type?: string | null;
}

export const isAllowedAttachment = ({ fileName, type }: Attachment): boolean => {
  const isNamed = fileName && fileName !== DEFAULT_ATTACHMENT_NAME;
  return ALLOWED_ATTACHMENT_EXTENSIONS.includes(
    isNamed ? getExtension(fileName) : (type ?? '').replace(/^.*\//, ''),
  );
};

export const isWithinSizeLimit = ({ fileSize }: { fileSize?: number | null }): boolean =>
  (fileSize ?? 0) <= MAX_ATTACHMENT_SIZE_BYTES;

/** Lets the customer pick pictures; null when they picked none. */
export const takePictureFrom = async (
  source: (typeof TakePictureFromType)[keyof typeof TakePictureFromType],
  limit: number,
): Promise<PickedImage[] | null> => (source === TakePictureFromType.PHOTO_LIBRARY ? pickPhotos(limit) : null);
