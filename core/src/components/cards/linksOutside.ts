import { onPressRenderHtml } from '@/common/html/pressLink';

/** For texts that stand over a screen: their links open outside the app, which stays as it is. */
export const linksOutside = { a: { onPress: onPressRenderHtml } };
