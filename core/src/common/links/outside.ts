import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { isAndroid } from '@/common/screen/platform';
import { type SharedText, shareText } from '@/platform/device/share';
import { canOpenLink, openLink } from '@/platform/links';
import { requiresUtmParams } from './linkParameters';
import { openExternal, toContentUrl, toQuery } from './url';

const reportClosedLink = (heading: string) =>
  showToast(
    heading,
    i18n.t('somethingWentWrongPleaseTryAgain'),
    ERROR_TYPES.USER_ERROR,
    ERROR_TYPES.LINK_ERROR,
  );

/** Opens an address outside the app, or says that it can't be opened. */
export async function openOutside(address: string | null): Promise<void> {
  const opened = address !== null && (await openExternal(address));
  if (!opened) reportClosedLink('Error');
}

/** Opens what the content links to outside the app; without a link, the country's website. */
export async function openURL(link?: string | null): Promise<void> {
  const address = toContentUrl(link);
  await openOutside(address && requiresUtmParams(address));
}

/** Opens the mail app with a new message: "mailto:?subject=…&body=…", as people write it. */
export function shareToEmail(link: string): Promise<boolean> {
  // Each by itself, or an "&" would end the text.
  const [, address, subject, body] = /^(mailto:[^?]*)\?subject=(.*?)&body=(.*)$/is.exec(link) ?? [];
  return openLink(address ? `${address}?${toQuery({ subject, body })}` : encodeURI(link));
}

export async function shareToWhatsApp(message: string): Promise<void> {
  const link = `whatsapp://send?${toQuery({ text: message })}`;
  await openLink((await canOpenLink(link)) ? link : 'https://web.whatsapp.com');
}

export async function shareToFaceBook(quote?: string, link?: string): Promise<void> {
  // The Android app shows no quote of its own, so it travels with the link.
  const inOne = isAndroid() && (await canOpenLink('fb://'));
  const query = inOne ? { u: [link, quote].filter(Boolean).join('\n') } : { u: link, quote };
  const opened = await openLink(`https://www.facebook.com/sharer/sharer.php?${toQuery(query)}`);
  if (!opened) reportClosedLink('Something went wrong');
}

/** Opens the system's share sheet. */
export const shareLink = (text: SharedText): Promise<boolean> => shareText(text);
