const picked = new Map<string, File>();

/** Gives a picked file an address, as a phone's files have one. It is good for as long as the page. */
export function addressOf(file: File): string {
  const address = URL.createObjectURL(file);
  picked.set(address, file);
  return address;
}

export const fileAt = (address: string): File | undefined => picked.get(address);
