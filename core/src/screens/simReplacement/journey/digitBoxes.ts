export interface BoxChange {
  /** One digit each, or nothing. */
  boxes: string[];
  /** The box that the cursor goes to. */
  focus?: number;
}

/** What was typed or pasted: a box that holds a digit reports it along with the new ones. */
function withoutOld(digits: string, old: string, isCursorInFront: boolean) {
  if (!old || digits.length < 2) return digits;
  if (digits.endsWith(old) && (isCursorInFront || !digits.startsWith(old))) return digits.slice(0, -1);
  return digits.startsWith(old) ? digits.slice(1) : digits;
}

/** A part of a code fills the gaps from the first one on. Without a gap it overwrites. */
function spread(boxes: string[], index: number, digits: string): BoxChange {
  const gap = boxes.indexOf('');
  const start = gap < 0 ? index : gap;
  const takes = (place: number) => Boolean(digits[place - start]) && (gap < 0 || !boxes[place]);
  return {
    boxes: boxes.map((old, place) => (takes(place) ? digits.charAt(place - start) : old)),
    focus: boxes.findLastIndex((_, place) => takes(place)),
  };
}

/** The boxes of a code after the text of one of them has changed. */
export function changeBox(boxes: string[], index: number, text: string, isCursorInFront = false): BoxChange {
  const put = (digit: string) => boxes.map((old, place) => (place === index ? digit : old));
  if (!text) return { boxes: put('') };

  const old = boxes[index] ?? '';
  const all = text.replace(/\D/g, '');
  if (!all || all === old) return { boxes };
  // The phone's autofill, and a paste over a marked digit, bring the code alone.
  const digits = all.length === boxes.length ? all : withoutOld(all, old, isCursorInFront);
  const last = boxes.length - 1;
  if (digits.length === 1) return { boxes: put(digits), focus: Math.min(index + 1, last) };
  if (digits.length > last) return { boxes: [...digits.slice(0, boxes.length)], focus: last };
  return spread(boxes, index, digits);
}
