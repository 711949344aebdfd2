/** Cents as a text in pounds, euros or kroner: 550 → "5.5", 500 → "5". */
export const costOptimize = (cents: number): string => String(Number((cents / 100).toFixed(2)));
