import { chooseFiles } from '../browser/chooseFiles';
import { addressOf } from '../browser/pickedFiles';
import type * as phone from './documents';

export const pickDocuments: typeof phone.pickDocuments = async (types, { multiple = false } = {}) => {
  const chosen = await chooseFiles(types.join(','), multiple);
  return (
    chosen?.map((file) => ({
      uri: addressOf(file),
      name: file.name,
      size: file.size,
      type: file.type,
    })) ?? null
  );
};
