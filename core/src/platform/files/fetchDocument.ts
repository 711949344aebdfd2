export interface FetchedDocument {
  status: number;
  /** The body as text, for answers that say what went wrong. */
  text(): string;
  base64(): string;
}

/** Fetches a file whole; a refusal is an answer too. Fails when none comes. */
export async function fetchDocument(
  address: string,
  headers: Record<string, string> = {},
): Promise<FetchedDocument> {
  const response = await fetch(address, { headers, credentials: 'include' });
  const bytes = new Uint8Array(await response.arrayBuffer());
  return {
    status: response.status,
    text: () => new TextDecoder().decode(bytes),
    base64: () => encodeBase64(bytes),
  };
}

function encodeBase64(bytes: Uint8Array): string {
  let text = '';
  for (let start = 0; start < bytes.length; start += 0x8000) {
    text += String.fromCharCode(...bytes.subarray(start, start + 0x8000));
  }
  return btoa(text);
}
