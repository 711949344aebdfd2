import { Directory, Paths } from 'expo-file-system';

/* Where a phone's app itself holds documents of its customer. */

export const ownFolders = {
  /** Copies of what was picked. */
  picked: () => new Directory(Paths.document, 'picked'),
  /** What an iPhone passed on. */
  saved: () => new Directory(Paths.cache, 'saved'),
};
