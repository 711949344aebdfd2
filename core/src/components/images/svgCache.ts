import { isInternetAvailable, untilOnline } from '@/common/device/retries';
import { afterPress } from '@/platform/screen/afterPress';
import { keyValueStore } from '@/platform/storage/keyValueStore';

const KEY = 'svg-cache';

/** In characters. A phone may be unable to read an entry of 2 MB again. */
const LIMIT = 1_000_000;

interface Cache {
  svgs: Record<string, string>;
}

async function read(): Promise<Cache> {
  try {
    const stored = JSON.parse((await keyValueStore.getItem(KEY)) ?? '{}');
    return { ...stored, svgs: { ...stored.svgs } };
  } catch {
    return { svgs: {} };
  }
}

let reading: Promise<Cache> | undefined;
let memory: Cache | undefined;

/** Everything that asks while the record is being read waits for the same reading. */
async function cache(): Promise<Cache> {
  reading ??= read();
  memory ??= await reading;
  return memory;
}

/** The oldest drawings make room for the others. */
function makeRoom({ svgs }: Cache) {
  const sizes = Object.entries(svgs).map(([address, xml]) => [address, address.length + xml.length] as const);
  let total = sizes.reduce((sum, [, size]) => sum + size, 0);
  for (const [address, size] of sizes) {
    if (total <= LIMIT) return;
    delete svgs[address];
    total -= size;
  }
}

let writing: Promise<void> | undefined;
let nextWriting: Promise<void> | undefined;

/** Drawings that arrive while the record is being written go in together with the next writing. */
function write(record: Cache): Promise<void> {
  nextWriting ??= (writing ?? Promise.resolve()).then(() => {
    nextWriting = undefined;
    makeRoom(record);
    writing = keyValueStore.setItem(KEY, JSON.stringify(record)).catch(() => undefined);
    return writing;
  });
  return nextWriting;
}

/** The drawings that the content host has sent, by their address, so that each is downloaded once. */
export const SVGCacheService = {
  /** What is known without waiting. */
  peek: (address: string | undefined): string | undefined => (address ? memory?.svgs[address] : undefined),

  getSvg: async (address: string): Promise<string | undefined> => (await cache()).svgs[address],

  async setSvg(address: string, xml: string): Promise<void> {
    if (address.length + xml.length > LIMIT) return;
    const record = await cache();
    delete record.svgs[address];
    record.svgs[address] = xml;
    await write(record);
  },
};

const downloads = new Map<string, Promise<string>>();

/** Waits for a connection where there is none. */
async function fetchOnline(address: string): Promise<Response> {
  try {
    return await fetch(address);
  } catch (error) {
    if (await isInternetAvailable()) throw error;
    await untilOnline();
    return fetch(address);
  }
}

/** A proxy answers with a page of HTML, which may hold drawings of its own. */
const isDrawing = (text: string) => text.includes('<svg') && !/^\s*<(!doctype )?html/i.test(text);

async function download(address: string): Promise<string> {
  await afterPress();
  const response = await fetchOnline(address);
  const text = await response.text();
  if (!response.ok || !isDrawing(text)) throw new Error(`No drawing at ${address}`);
  SVGCacheService.setSvg(address, text);
  return text;
}

/** The drawing at an address. Fails when there is none, and asks again the next time. */
export async function fetchCached(address: string): Promise<string> {
  const known = await SVGCacheService.getSvg(address);
  if (known) return known;
  const running = downloads.get(address) ?? download(address).finally(() => downloads.delete(address));
  downloads.set(address, running);
  return running;
}
