import { useEffect, useEffectEvent, useRef } from 'react';

interface PdfPagesProps {
  /** Of a document that this page may read. */
  address: string;
  onLoad(): void;
  onError(): void;
}

const GAP = 12;

/** Draws each page of a document as wide as the box, sharp on this screen, with its text for a screen reader. */
async function draw(address: string, box: HTMLElement, isWanted: () => boolean) {
  const [{ getDocument }, content] = await Promise.all([import('unpdf/pdfjs'), fetch(address)]);
  const data = new Uint8Array(await content.arrayBuffer());
  const document = await getDocument({ data, verbosity: 0 }).promise;
  for (let number = 1; number <= document.numPages && isWanted(); number++) {
    const page = await document.getPage(number);
    const canvas = window.document.createElement('canvas');
    const width = (box.clientWidth - 2 * GAP) * window.devicePixelRatio;
    const viewport = page.getViewport({ scale: width / page.getViewport({ scale: 1 }).width });
    Object.assign(canvas, { width: viewport.width, height: viewport.height });
    canvas.style.cssText = `display: block; width: calc(100% - ${2 * GAP}px); margin: ${GAP}px`;
    const { items } = await page.getTextContent();
    canvas.role = 'img';
    canvas.ariaLabel = items.map((item) => ('str' in item ? item.str : '')).join(' ');
    await page.render({ canvas, viewport }).promise;
    if (isWanted()) box.append(canvas);
  }
}

/** A PDF document for browsers that show none by themselves, such as those of phones. */
export function PdfPages({ address, onLoad, onError }: PdfPagesProps) {
  const box = useRef<HTMLDivElement>(null);
  const done = useEffectEvent(onLoad);
  const failed = useEffectEvent(onError);
  useEffect(() => {
    let isWanted = true;
    draw(address, box.current!, () => isWanted).then(
      () => isWanted && done(),
      () => isWanted && failed(),
    );
    return () => {
      isWanted = false;
      box.current?.replaceChildren();
    };
  }, [address]);
  // A keyboard scrolls what has the focus.
  return <div ref={box} tabIndex={0} style={{ height: '100%', overflowY: 'auto' }} />;
}
