import { withLineHeights } from './lineHeights';

test('lines of a text keep apart, also where only a size is given, and a line height that is given stays', () => {
  const { baseStyle, tagsStyles } = withLineHeights(
    { fontSize: 20 },
    { h1: { fontSize: 24 }, h2: { lineHeight: 50 }, p: { fontSize: 10 } },
  );
  expect(baseStyle).toEqual({ fontSize: 20, lineHeight: 28 });
  expect(tagsStyles).toMatchObject({ h1: { lineHeight: 30 }, h2: { lineHeight: 50 }, p: { lineHeight: 14 } });

  expect(withLineHeights().baseStyle.lineHeight).toBe(20);
  expect(withLineHeights({ lineHeight: 16 }).baseStyle.lineHeight).toBe(16);
});
