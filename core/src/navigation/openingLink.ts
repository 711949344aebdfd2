import { canOpenLink, openingLink } from '@/platform/links';

/** Kept outside the store, which a sign-out empties: the next customer must not follow the last one's link. */
let isTaken = false;

/** The address that opened the app, at the first call; later ones get none. */
export async function takeOpeningLink(): Promise<string | null> {
  if (isTaken) return null;
  isTaken = true;
  const address = await openingLink();
  return address && (await canOpenLink(address)) ? address : null;
}
