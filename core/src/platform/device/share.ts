import { Share } from 'react-native';

export interface SharedText {
  message: string;
  title?: string;
  url?: string;
}

/** Opens the system's share sheet. Answers whether the user passed the text on. */
export const shareText = ({ message, title, url }: SharedText): Promise<boolean> =>
  Share.share(url ? { message, title, url } : { message, title }).then(
    ({ action }) => action === Share.sharedAction,
    () => false,
  );
