import { spawn } from 'node:child_process';
import { text } from 'node:stream/consumers';

/** Reads PDF files by a library that tests can't load, and answers them as it does. */
const program = `
import { text } from 'node:stream/consumers';
// Remove when the oldest Node.js that may run the tests is 22.
globalThis.Iterator ??= { prototype: Object.getPrototypeOf(Object.getPrototypeOf([].values())) };
const { extractText } = await import('unpdf');
const texts = [];
for (const file of JSON.parse(await text(process.stdin))) {
  const { text: pages } = await extractText(new Uint8Array(Buffer.from(file, 'base64')));
  texts.push(pages.join('\\n'));
}
console.log(JSON.stringify(texts));
`;

/** What documents say, a text each. */
export async function pdfTexts(files: (ArrayBuffer | Buffer)[]): Promise<string[]> {
  const reader = spawn(process.execPath, ['--input-type=module', '--eval', program]);
  reader.stdin.end(JSON.stringify(files.map((file) => Buffer.from(file as Buffer).toString('base64'))));
  const [said, failure] = await Promise.all([text(reader.stdout), text(reader.stderr)]);
  if (!said) throw new Error(failure);
  return JSON.parse(said);
}
