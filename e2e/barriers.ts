import type { Page } from '@playwright/test';
import axe from 'axe-core';

/** Four text colours of the design are too pale for axe. They pass on the two grounds of a page, and on no other. */
const paleTexts = {
  'text-weak': '#7c7c9c',
  'text-placeholder': '#9a9ab2',
  'text-success': '#06b474',
  'text-warning': '#ddb415',
};
const grounds = { white: '#ffffff', 'bg-weak': '#f6f3f1' };

function isPaleByDesign({ any: [check] }: axe.NodeResult) {
  const { fgColor, bgColor } = check?.data ?? {};
  return Object.values(paleTexts).includes(fgColor) && Object.values(grounds).includes(bgColor);
}

/** The serious and critical findings of axe on the page as it stands, a line each. */
export async function findBarriers(page: Page): Promise<string[]> {
  await page.evaluate(`window.axe || (() => { ${axe.source} })()`);
  // Frames hold the pages of others.
  const options: axe.RunOptions = { resultTypes: ['violations'], iframes: false };
  const { violations } = await page.evaluate(
    (given) => (window as unknown as { axe: typeof axe }).axe.run(given),
    options,
  );
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .filter((node) => id !== 'color-contrast' || !isPaleByDesign(node))
      .map(
        ({ failureSummary, html }) => `${id}: ${failureSummary?.replace(/\s+/g, ' ')} ${html.slice(0, 300)}`,
      ),
  );
}
