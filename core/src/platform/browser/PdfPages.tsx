import { useEffect, useEffectEvent, useRef } from 'react';

interface PdfPagesProps {
  /** A document that this page could read. */
  content: Blob;
  /** Called once the first page can be read; the others follow below it. */
  onLoad(): void;
  onError(): void;
}

const GAP = 12;
/** The shop's round button stands out of the tab bar, over the end of the last page. */
const END = 36;

/** An iPhone's Safari leaves canvases blank once a page's hold some 60 million pixels together. */
const MOST_PIXELS = 40_000_000;

/** In milliseconds. The code that draws is larger than most documents, and a browser's own viewer needs none of it. */
const CODE_LIMIT = 10_000;

const loadDrawing = () =>
  Promise.race([
    import('unpdf/pdfjs'),
    new Promise<never>((_, fail) => {
      if (navigator.pdfViewerEnabled) setTimeout(() => fail(new Error('The line is slow.')), CODE_LIMIT);
    }),
  ]);

/** Draws each page of a document as wide as the box, sharp also when zoomed, with its text for a screen reader. */
async function draw(content: Blob, box: HTMLElement, isWanted: () => boolean, onFirst: () => void) {
  const [{ getDocument }, bytes] = await Promise.all([loadDrawing(), content.arrayBuffer()]);
  const loading = getDocument({ data: new Uint8Array(bytes), verbosity: 0 });
  try {
    const document = await loading.promise;
    for (let number = 1; number <= document.numPages && isWanted(); number++) {
      const page = await document.getPage(number);
      const canvas = window.document.createElement('canvas');
      const whole = page.getViewport({ scale: 1 });
      const sharp = ((box.clientWidth - 2 * GAP) * Math.max(window.devicePixelRatio, 2)) / whole.width;
      const largest = Math.sqrt(MOST_PIXELS / document.numPages / (whole.width * whole.height));
      const viewport = page.getViewport({ scale: Math.min(sharp, largest) });
      Object.assign(canvas, { width: viewport.width, height: viewport.height });
      canvas.style.cssText = `display: block; width: calc(100% - ${2 * GAP}px); margin: ${GAP}px`;
      const { items } = await page.getTextContent();
      canvas.role = 'img';
      canvas.ariaLabel = items.map((item) => ('str' in item ? item.str : '')).join(' ');
      await page.render({ canvas, viewport }).promise;
      if (!isWanted()) return;
      box.append(canvas);
      if (number === 1) onFirst();
    }
  } finally {
    void loading.destroy();
  }
}

/** A PDF document as this page draws it, alike in every browser. */
export function PdfPages({ content, onLoad, onError }: PdfPagesProps) {
  const box = useRef<HTMLDivElement>(null);
  const shown = useEffectEvent(onLoad);
  const failed = useEffectEvent(onError);
  useEffect(() => {
    let isWanted = true;
    const place = box.current!;
    draw(content, place, () => isWanted, shown).catch(() => isWanted && failed());
    return () => {
      isWanted = false;
      place.replaceChildren();
    };
  }, [content]);
  // A keyboard scrolls what has the focus.
  return (
    <div
      ref={box}
      tabIndex={0}
      style={{ height: '100%', overflowY: 'auto', boxSizing: 'border-box', paddingBottom: END - GAP }}
    />
  );
}
