import { chooseFiles } from '../browser/chooseFiles';
import { toBase64 } from './files.web';
import type * as phone from './photos';

const LONGEST_SIDE = 1080;
const QUALITY = 0.9;

async function shrink(file: File): Promise<phone.PickedPhoto> {
  const picture = await createImageBitmap(file);
  const scale = Math.min(1, LONGEST_SIDE / Math.max(picture.width, picture.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const small = await new Promise<Blob>((done, fail) =>
    canvas.toBlob((blob) => (blob ? done(blob) : fail(new Error('No picture.'))), 'image/jpeg', QUALITY),
  );
  return {
    uri: URL.createObjectURL(small),
    base64: await toBase64(small),
    fileSize: small.size,
    type: small.type,
    fileName: file.name.replace(/\.\w+$/, '').concat('.jpg'),
  };
}

export const pickPhotos: typeof phone.pickPhotos = async (limit) => {
  try {
    const chosen = await chooseFiles('image/*', limit > 1);
    return chosen && (await Promise.all(chosen.slice(0, limit).map(shrink)));
  } catch {
    return null;
  }
};
