import { join } from 'node:path';
import { brandBlue, lime, wordMark } from '@/components/icons/brandShapes';
import type { Language } from './customers';
import { type Texts, textIn } from './texts';

/* Documents to keep. They are read on a phone: an A5 page fills its width, with letters as large as the app's. */

const fonts = join(__dirname, '../../core/src/assets/fonts');
const faces = { regular: 'Regular', strong: 'SemiBold', bold: 'Bold' } as const;

const ink = '#0f1133';
const looks = {
  text: { face: 'regular', color: ink, size: 13 },
  strong: { face: 'strong', color: ink, size: 13 },
  muted: { face: 'regular', color: '#55587a', size: 13 },
  title: { face: 'strong', color: ink, size: 15 },
  heading: { face: 'bold', color: ink, size: 22 },
} as const satisfies Record<string, { face: keyof typeof faces; color: string; size: number }>;
type Look = keyof typeof looks;

const MARGIN = 30;
/** What stays free at the end of a page, for who wrote it. */
const FOOT = 50;
/** Where the text of the pages begins that follow the first. */
const TOP = MARGIN + 28;
const GAP = 12;

const pageOf = (page: number, pages: number): Texts => [
  `Page ${page} of ${pages}`,
  `Seite ${page} von ${pages}`,
  `Pagina ${page} van ${pages}`,
  `Page ${page} sur ${pages}`,
  `Side ${page} af ${pages}`,
];

export interface Column {
  title?: string;
  /** In points. A column without one shares what is left. */
  width?: number;
  /** Numbers stand below each other. */
  isNumber?: boolean;
}

interface Table {
  columns: Column[];
  rows: string[][];
  /** Below a line, in bold letters. */
  total?: string[];
}

/** The fonts lack the narrow blank that some languages put before a sign. */
const withKnownBlanks = (text: string) => text.replaceAll('\u202f', '\u00a0');

/** Writes a document from top to bottom, and turns the page where one is full. */
export class Pen {
  private readonly width: number;

  constructor(private readonly pdf: PDFKit.PDFDocument) {
    this.width = pdf.page.width - 2 * MARGIN;
  }

  /** The brand, and what the document is. */
  head(heading: string) {
    this.pdf.save().translate(MARGIN, MARGIN).scale(0.5);
    this.pdf.path(wordMark.line).lineWidth(7).lineCap('round').lineJoin('round').stroke(brandBlue);
    this.pdf.circle(wordMark.head.x, wordMark.head.y, 4.3).fill(lime);
    this.pdf.restore();
    this.pdf.y = MARGIN + 36;
    this.row([{}], [heading], ['heading']);
    this.space();
  }

  title(text: string) {
    // None is left alone at the end of a page.
    this.makeRoom(70);
    this.row([{}], [text], ['title'], 4);
  }

  /** Each line begins anew. */
  text(...lines: string[]) {
    for (const line of lines) this.row([{}], [line], ['text'], 1);
    this.space();
  }

  note(text: string) {
    this.row([{}], [text], ['muted']);
    this.space();
  }

  list(items: string[]) {
    for (const item of items) this.row([{ width: GAP }, {}], ['•', item], ['text'], 2);
    this.space();
  }

  /** What things are called, and what they are. */
  facts(facts: (readonly [name: string, value: string])[]) {
    const names = facts.map(([name]) => this.take('muted').widthOfString(withKnownBlanks(name)));
    const columns = [{ width: Math.min(Math.max(...names) + GAP, this.width / 2) }, {}];
    for (const fact of facts) this.row(columns, fact, ['muted', 'strong'], 1);
    this.space();
  }

  table({ columns, rows, total }: Table) {
    const titles = columns.map(({ title = '' }) => title);
    const head = () => {
      this.row(columns, titles, ['muted'], 4);
      this.line();
    };
    if (titles.some(Boolean)) head();
    for (const cells of rows) this.row(columns, cells, ['text'], 4, head);
    if (total) {
      this.makeRoom(40);
      this.line();
      this.row(columns, total, ['strong'], 6);
    }
    this.space();
  }

  private take(look: Look) {
    const { face, color, size } = looks[look];
    return this.pdf.font(face).fontSize(size).fillColor(color);
  }

  private space() {
    this.pdf.y += GAP;
  }

  private line() {
    const { y } = this.pdf;
    this.pdf
      .moveTo(MARGIN, y)
      .lineTo(MARGIN + this.width, y)
      .lineWidth(0.75)
      .stroke('#d8dae8');
  }

  private makeRoom(height: number): boolean {
    if (this.pdf.y + height <= this.pdf.page.height - FOOT) return false;
    this.pdf.addPage();
    this.pdf.y = TOP;
    return true;
  }

  /** Cells side by side. The last look holds for those that follow. `onNewPage` writes what heads each page. */
  private row(
    columns: Column[],
    texts: readonly string[],
    cellLooks: Look[],
    padding = 0,
    onNewPage?: () => void,
  ) {
    const { pdf } = this;
    const fixed = columns.reduce((sum, { width = 0 }) => sum + width, 0);
    const shared = (this.width - fixed) / columns.filter(({ width }) => !width).length;
    let left = MARGIN;
    const cells = columns.map(({ width = shared, isNumber }, index) => {
      const x = left;
      left += width;
      return {
        x,
        text: withKnownBlanks(texts[index] ?? ''),
        look: cellLooks[index] ?? cellLooks.at(-1) ?? 'text',
        // Texts keep away from what follows them.
        options: isNumber
          ? ({ width, align: 'right' } as const)
          : { width: width - (width < GAP * 2 ? 0 : 6) },
      };
    });
    const heights = cells.map(({ text, look, options }) => this.take(look).heightOfString(text, options));
    const height = Math.max(...heights) + 2 * padding;
    if (this.makeRoom(height)) onNewPage?.();
    const top = pdf.y;
    for (const { x, text, look, options } of cells) this.take(look).text(text, x, top + padding, options);
    pdf.y = top + height;
  }

  /** Once all is written: who wrote it, and on each of several pages which it is. */
  finish(language: Language, sender: string) {
    const { pdf, width } = this;
    const { count } = pdf.bufferedPageRange();
    for (let page = 0; page < count; page += 1) {
      pdf.switchToPage(page);
      this.take('muted').text(sender, MARGIN, pdf.page.height - FOOT + 14, { width });
      if (count > 1)
        pdf.text(textIn(language, pageOf(page + 1, count)), MARGIN, MARGIN, { width, align: 'right' });
    }
  }
}

export interface Paper {
  language: Language;
  heading: string;
  /** Stands at the foot of each page. */
  sender: string;
}

/** A document with a heading, and whatever `write` puts below it. */
export async function pdfOf({ language, heading, sender }: Paper, write: (pen: Pen) => void) {
  // Loaded when somebody wants a document: the sandbox starts without it.
  const { default: Pdf } = await import('pdfkit');
  const pdf = new Pdf({
    size: 'A5',
    margins: { top: MARGIN, left: MARGIN, right: MARGIN, bottom: 0 },
    bufferPages: true,
    lang: language,
    displayTitle: true,
    info: { Title: heading, Author: 'Tuvora' },
    // Each text names its own.
    font: '',
  });
  for (const [name, weight] of Object.entries(faces))
    pdf.registerFont(name, join(fonts, `VidododEzez-${weight}.ttf`));
  const pen = new Pen(pdf);
  pen.head(heading);
  write(pen);
  pen.finish(language, sender);
  pdf.end();
  const parts: Buffer[] = [];
  for await (const part of pdf) parts.push(part as Buffer);
  return new Uint8Array(Buffer.concat(parts));
}
