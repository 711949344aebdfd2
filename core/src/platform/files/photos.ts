import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';

export interface PickedPhoto {
  uri: string;
  base64: string;
  /** In bytes. */
  fileSize: number;
  /** MIME type. */
  type: string;
  fileName: string;
}

const LONGEST_SIDE = 1080;
const QUALITY = 0.9;

async function shrink({ uri, width, height, fileName }: ImagePickerAsset): Promise<PickedPhoto> {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height, 1));
  const image = await ImageManipulator.manipulate(uri)
    .resize({ width: Math.round(width * scale) })
    .renderAsync();
  const saved = await image.saveAsync({ base64: true, compress: QUALITY, format: SaveFormat.JPEG });
  const base64 = saved.base64 ?? '';
  return {
    uri: saved.uri,
    base64,
    fileSize: Math.floor((base64.length * 3) / 4),
    type: 'image/jpeg',
    fileName: (fileName ?? 'photo').replace(/\.\w+$/, '').concat('.jpg'),
  };
}

/** Photos of the library, made small enough to send. Null means that the user chose none, or couldn't. */
export async function pickPhotos(limit: number): Promise<PickedPhoto[] | null> {
  try {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
    });
    return assets ? await Promise.all(assets.slice(0, limit).map(shrink)) : null;
  } catch {
    return null;
  }
}
