/* The brand's shapes: the app draws them live, and `scripts/draw.mjs` puts them into the phone's own pictures. */

/** The head of the v. */
export const lime = '#BCF034';
/** The blue of the refreshed look, which the brand's name has everywhere. */
export const brandBlue = '#242EE0';

/** The name in lines with round ends, 7 wide; the v throws up its arms. */
export const wordMark = {
  viewBox: '0 1 178.5 37',
  line: [
    'M10.5 5v20.5a8.5 8.5 0 0 0 8.5 8.5h1M4 14h15.5',
    'M33 14v10a10 10 0 0 0 20 0V14',
    'M65 14l11 20 11-20',
    'M98 24a10.25 10.25 0 1 0 20.5 0a10.25 10.25 0 1 0-20.5 0z',
    'M132 34V24a10 10 0 0 1 10-10h2',
    'M174.5 24a10.25 10.25 0 1 0-20.5 0a10.25 10.25 0 1 0 20.5 0zM174.5 14V34',
  ].join(''),
  head: { x: 76, y: 8 },
};

/** The v alone, for small squares. */
export const sign = {
  viewBox: '14 12 72 78',
  line: 'M25.5 43L50 78l24.5-35',
  width: 13,
  head: { x: 50, y: 28.5, radius: 9.5 },
};
