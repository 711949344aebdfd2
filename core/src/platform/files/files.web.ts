import { fileAt } from '../browser/pickedFiles';
import type * as phone from './files';

/** A picked file's address is good for as long as the page, so it needs no copy, and nothing is left behind. */
export const files: typeof phone.files = {
  readBase64: async (uri) => toBase64(await (await fetch(uri)).blob()),
  keepCopy: async (uri) => uri,
  forgetAll: () => undefined,
  attach(form, field, { uri, fileName }) {
    const file = fileAt(uri);
    if (!file) throw new Error('Only a picked document can be attached.');
    form.append(field, file, fileName);
  },
};

export const toBase64 = (content: Blob): Promise<string> =>
  new Promise((done, fail) => {
    const reader = new FileReader();
    reader.onload = () => done(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => fail(reader.error);
    reader.readAsDataURL(content);
  });
