import { useRef, useState } from 'react';

/** What a laid-out text reports: one entry a line. */
export interface TextLayoutReport {
  nativeEvent: { lines: readonly unknown[] };
}

const unmeasured = { showReadMore: false, isMoreTextMeasured: false, hideReadMore: false };

/** Watches one text and tells whether it is longer than some lines. */
export function useTextLayout(maxLines = 2) {
  const [measured, setMeasured] = useState(unmeasured);
  const lastCount = useRef(0);

  const handleTextLayout = ({ nativeEvent: { lines } }: TextLayoutReport) => {
    const count = lines.length;
    const hasGrown = lastCount.current < count;
    lastCount.current = count;
    setMeasured((before) => {
      if (!count) return unmeasured;
      if (hasGrown && count <= maxLines) return { ...before, hideReadMore: true };
      // Only the first report counts: once the text is cut, it reports the lines that are left of it.
      const isLong = !before.isMoreTextMeasured && count > maxLines;
      return {
        hideReadMore: false,
        isMoreTextMeasured: true,
        showReadMore: before.showReadMore || isLong,
      };
    });
  };

  return { ...measured, handleTextLayout };
}
