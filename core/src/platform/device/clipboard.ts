import { setStringAsync } from 'expo-clipboard';

/** Answers whether the text was taken. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
