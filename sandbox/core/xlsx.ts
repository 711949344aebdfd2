/*
 * Turns rows of text and numbers into the bytes of an .xlsx file without a spreadsheet library.
 * Such a file is a ZIP archive of XML parts: the exported function writes five parts as strings,
 * and the packer lays them out uncompressed, followed by the directory that lists them.
 */
import { crc32 } from 'node:zlib';

const escaped = (text: string) =>
  text.replace(/[&<>]/g, (letter) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;' })[letter] ?? letter);

const HEAD = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const FORMATS = 'http://schemas.openxmlformats.org';

/**
 * Text is written inside the cell, so the workbook needs no table of shared strings, and "007"
 * keeps its zeros. Cells carry no position of their own: an empty string still writes one, which
 * keeps later columns in place.
 */
const cellOf = (value: string | number) =>
  typeof value === 'number'
    ? `<c><v>${value}</v></c>`
    : `<c t="inlineStr"><is><t xml:space="preserve">${escaped(value)}</t></is></c>`;

/** Packs files into a ZIP archive as they are, without making them smaller. */
function pack(files: Record<string, string>): Buffer {
  const bodies: Buffer[] = [];
  const entries: Buffer[] = [];
  // Bytes written so far, which is where the next file starts. A 19 byte name with 100 bytes of
  // content takes 4 + 26 + 19 + 100, so the next one starts at 149.
  let place = 0;
  for (const [path, text] of Object.entries(files)) {
    const [name, content] = [Buffer.from(path), Buffer.from(text)];
    // The 26 bytes that a file's own header and its directory entry have in common. What is not
    // written stays zero, and method zero means stored without compression, hence the two equal
    // sizes below.
    const facts = Buffer.alloc(26);
    facts.writeUInt16LE(20, 0);
    // 1 January 1980: the archive's first day.
    facts.writeUInt16LE(0x21, 8);
    facts.writeUInt32LE(crc32(content), 10);
    facts.writeUInt32LE(content.length, 14);
    facts.writeUInt32LE(content.length, 18);
    facts.writeUInt16LE(name.length, 22);
    const body = Buffer.concat([Buffer.from('PK\x03\x04'), facts, name, content]);
    const rest = Buffer.alloc(14);
    rest.writeUInt32LE(place, 10);
    entries.push(Buffer.concat([Buffer.from('PK\x01\x02\x14\x00'), facts, rest, name]));
    bodies.push(body);
    // Moves on after the entry has noted its own start. After the loop this is where the directory
    // begins, as the end record needs it.
    place += body.length;
  }
  const directory = Buffer.concat(entries);
  const end = Buffer.alloc(18);
  end.writeUInt16LE(entries.length, 4);
  end.writeUInt16LE(entries.length, 6);
  end.writeUInt32LE(directory.length, 8);
  end.writeUInt32LE(place, 12);
  return Buffer.concat([...bodies, directory, Buffer.from('PK\x05\x06'), end]);
}

/** A workbook of one sheet, for spreadsheet programs. */
export function xlsxOf(title: string, rows: (string | number)[][]): Uint8Array<ArrayBuffer> {
  const part = (name: string, type: string) =>
    `<Override PartName="/xl/${name}.xml" ContentType="application/vnd.openxmlformats-officedocument.spreadsheetml.${type}+xml"/>`;
  // Targets are relative to the folder of the part that they belong to. The workbook names its
  // sheet by the same `rId1`, so the two must change together.
  const relation = (target: string, type: string) =>
    `${HEAD}<Relationships xmlns="${FORMATS}/package/2006/relationships"><Relationship Id="rId1" Type="${FORMATS}/officeDocument/2006/relationships/${type}" Target="${target}"/></Relationships>`;
  const main = `xmlns="${FORMATS}/spreadsheetml/2006/main"`;
  return new Uint8Array(
    pack({
      '[Content_Types].xml': `${HEAD}<Types xmlns="${FORMATS}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>${part('workbook', 'sheet.main')}${part('worksheets/sheet1', 'worksheet')}</Types>`,
      '_rels/.rels': relation('xl/workbook.xml', 'officeDocument'),
      'xl/_rels/workbook.xml.rels': relation('worksheets/sheet1.xml', 'worksheet'),
      'xl/workbook.xml': `${HEAD}<workbook ${main} xmlns:r="${FORMATS}/officeDocument/2006/relationships"><sheets><sheet name="${escaped(title)}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
      'xl/worksheets/sheet1.xml': `${HEAD}<worksheet ${main}><cols><col min="1" max="4" width="20" customWidth="1"/></cols><sheetData>${rows.map((cells) => `<row>${cells.map(cellOf).join('')}</row>`).join('')}</sheetData></worksheet>`,
    }),
  );
}
