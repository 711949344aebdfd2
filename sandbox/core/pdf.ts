/** Characters beyond Latin-1 that the standard fonts of a PDF still have. */
const extras: Record<string, number> = { '€': 0x80, '–': 0x96, '’': 0x92, '\u202f': 0xa0 };

const byteOf = (letter: string) => {
  const code = letter.charCodeAt(0);
  return extras[letter] ?? (code > 0xff ? 0x3f : code);
};
const toBytes = (text: string) => Buffer.from(Array.from(text, byteOf));

/** A document of one page: a heading, and lines under it. */
export function pdfOf(heading: string, lines: string[]): Uint8Array<ArrayBuffer> {
  const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');
  const text = [
    'BT /F2 20 Tf 56 770 Td',
    `(${escaped(heading)}) Tj /F1 11 Tf 0 -18 Td`,
    ...lines.map((line) => `0 -18 Td (${escaped(line)}) Tj`),
    'ET',
  ].join('\n');
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${toBytes(text).length} >>\nstream\n${text}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = toBytes(file).length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  file += `${table}trailer << /Size ${size} /Root 1 0 R >>\nstartxref\n${toBytes(file).length}\n%%EOF\n`;
  return new Uint8Array(toBytes(file));
}
