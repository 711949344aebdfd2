import { ALLOWED_ATTACHMENT_EXTENSIONS, MAX_ATTACHMENT_SIZE_BYTES } from '@/common/constants/limits';
import { TakePictureFromType } from '@/common/enums/display';
import { type PickedPhoto, pickPhotos } from '@/platform/files/photos';

export type PickedImage = PickedPhoto;

/** "Scan.PDF" → "pdf"; a name without a point is all extension. */
export const getExtension = (name?: string | null): string =>
  (name ?? '').split('.').at(-1)?.toLowerCase() ?? '';

/** "a.b.HTML" → "HTML"; a name without a point has none. */
export const getFileExtension = (name: string): string => /\.([^.]*)$/.exec(name)?.[1] ?? '';

export const isAllowedAttachment = ({ fileName }: { fileName?: string | null }): boolean =>
  ALLOWED_ATTACHMENT_EXTENSIONS.includes(getExtension(fileName));

export const isWithinSizeLimit = ({ fileSize }: { fileSize?: number | null }): boolean =>
  (fileSize ?? 0) <= MAX_ATTACHMENT_SIZE_BYTES;

/** Lets the customer pick pictures; null when they picked none. */
export const takePictureFrom = async (
  source: (typeof TakePictureFromType)[keyof typeof TakePictureFromType],
  limit: number,
): Promise<PickedImage[] | null> => (source === TakePictureFromType.PHOTO_LIBRARY ? pickPhotos(limit) : null);
