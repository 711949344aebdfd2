/** Between the names of an order's plans. A comma alone would also cut "5,00 €". */
export const BETWEEN_PLANS = ' , ';

/** A text in pieces: every second one, from the second on, is a plan's name. */
export function getDynamicContentText(text: string, planNames = '', takesTwo = false): string[] {
  if (!takesTwo) {
    const [before = '', ...after] = text.split('{0}');
    return after.length ? [before, planNames.replaceAll(BETWEEN_PLANS, ', '), after.join('')] : [text];
  }
  if (!text.includes('{0}') || !text.includes('{1}')) return [text];
  const [before = '', between = '', after = ''] = text.split(/\{\d\}/);
  const [first = '', second = ''] = planNames.split(BETWEEN_PLANS);
  return [before, first, between, second, after];
}
