import { heldMemory, layoutShift, timePress, watchPage } from './meters.mjs';

/** What customers open most: the presses that lead there, the first of its content to show, and the answer that brings it. */
export const pages = {
  dashboard: {
    title: 'The dashboard',
    way: [['tab', 'My Tuvora']],
    selector: '[data-testid^="dashboardMyPlans"]',
    answer: 'getDashboardData',
  },
  shopHome: {
    title: 'The shop’s home',
    way: [['button', 'No, just looking']],
    selector: '[data-testid^="homePageBanner"]',
    answer: 'home.model',
  },
  planList: {
    title: 'The plan list',
    way: [
      ['tab', 'Shop'],
      ['button', '30-day plans'],
    ],
    selector: '[data-testid^="buyPlanCardVLabelPlanHeader"]',
    answer: 'best-sim-only-deals.model',
  },
  checkout: {
    title: 'The checkout',
    way: [
      ['tab', 'My Tuvora'],
      ['button', 'Basket: 1'],
    ],
    selector: '[data-testid="orderDetailsPayNowButton"]',
    answer: 'getCart',
  },
  orderHistory: {
    title: 'The order history',
    way: [
      ['tab', 'More'],
      ['button', 'Orders and payments'],
    ],
    selector: '[data-testid="orderHistoryLabelProductName"]',
    answer: 'getOrderHistory',
  },
};

/** A guest's first tab asks them to sign in. Whoever goes back from there is in the shop again. */
const shopHomeAgain = {
  ...pages.shopHome,
  way: [
    ['tab', 'My Tuvora'],
    ['button', 'Back'],
  ],
};

export const rounds = {
  customer: [pages.dashboard, pages.planList, pages.checkout, pages.orderHistory],
  guest: [pages.planList, shopHomeAgain],
};

/** Of several it is the last: pages open on top. */
const control = (page, [role, name]) => page.getByRole(role, { name, exact: true }).last();

/**
 * Opens a page for the first time. Tells how long after its answer it showed, how far it jumped, and the longest time
 * from a press to its paint.
 */
export async function visit(page, { way, selector, answer }) {
  const presses = [];
  for (const step of way.slice(0, -1)) presses.push(await timePress(control(page, step)));
  await page.evaluate(watchPage, { selector, answer });
  presses.push(await timePress(control(page, way.at(-1))));
  await page.waitForFunction(() => window.marks.shown);
  await page.waitForTimeout(500);
  const { shown, answered } = await page.evaluate(() => window.marks);
  return { wait: shown - answered, shift: await layoutShift(page), press: Math.max(...presses) };
}

/** By then each page has been open, and the last one is the same as after 50. */
const EARLY = 6;

/** Opens the pages of a round in turn, and tells how many times as much the browser holds after 50 visits as early on. */
export async function wander(page, round) {
  let early;
  for (let count = 1; count <= 50; count += 1) {
    const { way, selector } = round[count % round.length];
    for (const step of way) await control(page, step).click();
    await page.locator(selector).filter({ visible: true }).first().waitFor();
    if (count === EARLY) early = await heldMemory(page);
  }
  const late = await heldMemory(page);
  return { bytes: late.bytes / early.bytes, objects: late.objects / early.objects };
}
