/*
 * Covers the progress steps, the price rules, the price table and the support card. The step and
 * price rules are called directly with tables of cases. The price table is rendered with a filled
 * store and read back as one line of text, so a case checks wording, amounts, order and dividers
 * together. Prices depend on the country, which therefore has to be set before a price is worked
 * out or rendered.
 */
import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { inCountry } from '@/common/config/fixtures';
import {
  GET_AUTOFILLED_PERSONAL_LABEL,
  GET_ORDER_DETAILS_CONTENT,
  PURCHASE_SUMMARY_NL,
} from '@/common/constants/contentTypes';
import type { Country } from '@/common/constants/countries';
import { aemOffersActions } from '@/content/aemOffers';
import { aemPurchaseActions } from '@/content/aemPurchase';
import { ScreenMap } from '@/navigation/routes';
import { OrderProgressStep } from './OrderProgressStep';
import { PurchaseSummary, type PurchaseSummaryProps, type PurchaseSummaryRow } from './PurchaseSummary';
import { shownSteps } from './progressSteps';
import { SimPurchaseSupport } from './SimPurchaseSupport';
import { pricesOf } from './summary/summaryPrices';

describe('the steps of a journey', () => {
  // "You" appears in none of the expected results, and "Address" drops out for the ESim tag. The
  // steps that remain are numbered anew.
  const links = [
    { label: 'Plan', stepNumberText: 'one' },
    { label: 'You', link: '/personal-details' },
    { label: 'Address', hideFor: ['ESim'], stepNumberText: 'two' },
    { label: 'Done', stepNumberText: 'three' },
  ];

  // The active index applies after hiding, so 1 means Address without a tag and Done with ESim. In
  // the last case two steps remain and index 2 lies past them, so both are completed.
  test.each([
    [0, undefined, '1 Plan active, 2 Address inactive, 3 Done inactive'],
    [1, '', '1 Plan completed, 2 Address active, 3 Done inactive'],
    [1, 'ESim', '1 Plan completed, 2 Done active'],
    [2, ['ESim'], '1 Plan completed, 2 Done completed'],
  ])('at %i, hidden for %j: %s', (active, tags, expected) => {
    const steps = shownSteps(links, active, tags);
    expect(steps.map(({ number, label, state }) => `${number} ${label} ${state}`).join(', ')).toBe(expected);
  });

  test('pills show a tick for what is done, and stay while their page loads again', async () => {
    await show(<OrderProgressStep dataArray={links} activeIndex={1} variant="secondary" />);
    await screen.rerender(<OrderProgressStep activeIndex={1} variant="secondary" />);
    // The markers sit in a row that is hidden from assistive technology, and these queries skip
    // such elements unless told otherwise.
    const hidden = { includeHiddenElements: true };
    expect(screen.getAllByTestId('successTickIcon', hidden)).toHaveLength(1);
    const pills = screen.getAllByTestId('orderProgressStepLabelItem', hidden);
    // Plan is completed and shows a tick in place of its "one", so two texts are left. They come
    // from the first render, as the second passes no links.
    expect(pills.map(({ children }) => children.join(''))).toEqual(['two', 'three']);
  });
});

// A numeric amount is in hundredths, so 599 is £5.99, but a top-up of 10 is £10. Texts count as
// whole units: a priceAfterDiscount of '10' gives €10, and "gratis" passes through. The old price
// appears only beside a discounted one, and a euro credit promotion gives no price.
test.each<[Country, PurchaseSummaryRow, object]>([
  ['GB', { amount: 599 }, { price: '£5.99' }],
  ['GB', { amount: 10, isTopUp: true }, { price: '£10' }],
  ['DE', { amount: 'gratis' }, { price: 'gratis' }],
  ['DE', { amount: 1499, discount: 3, priceAfterDiscount: 1199 }, { old: '14,99€', price: '11,99€' }],
  ['NL', { amount: 1500, discount: true, priceAfterDiscount: '10' }, { old: '€15', price: '€10' }],
  ['NL', { amount: 1500, discount: true, showFullPriceOnly: true }, { price: '€15' }],
  ['NL', { amount: 1500, discount: true, isEuroCreditPromotion: true }, {}],
])('in %s, %j costs %j', (country, row, prices) => {
  inCountry(country);
  expect(pricesOf(row)).toEqual(prices);
});

describe('the summary', () => {
  // Amounts in hundredths again: 1000 reads as £10 or 10€, and 700 as £7 or 7€. promoText marks
  // the row that may carry a badge.
  const plan = { title: 'Plan', amount: 1000, discount: 3, priceAfterDiscount: 700, promoText: true };
  const credit = { title: 'Credit', amount: 500 };
  // Here the prices are texts in whole units, so '10' reads as 10€.
  const promoted = [{ title: 'Plan', cost: '10', appPromotionPrice: '6' }];
  const monthly = { specialOfferMonthlyText: 'Now', regularPriceMonthlyText: 'Later' };
  const fee = { oneTimeActivationText: 'Fee', oneTimeActivationPrice: '5€', grandTotalAmount: '15€' };
  const labels = { yourOrderOneTimeActivationFeeLabel: 'Fee', yourOrderDataLabel: 'Data' };
  // "Deal" is the page's badge. A discountLabel passed to the summary wins over it, as the case
  // with "Own" shows.
  const postPaidPageDetails = {
    data: { [PURCHASE_SUMMARY_NL]: { discountLabel: 'Deal' }, [GET_AUTOFILLED_PERSONAL_LABEL]: labels },
  };
  const products = { showProduct: true, productList: [plan, credit], postPaidPageDetails };

  /** What it says from top to bottom, with "|" for a divider. */
  function read(node = screen.root): string {
    if (node?.props.testID === 'purchaseSummaryDivider') return '|';
    // Goes through the tree depth first, which matches the order on the screen. Without a node the
    // result is an empty string.
    const parts = node?.children.map((child) => (typeof child === 'string' ? child : read(child))) ?? [];
    // Elements without text leave extra spaces when joined; collapsing them lets the expected
    // strings use single spaces.
    return parts.join(' ').replace(/\s+/g, ' ').trim();
  }

  // Some amounts are derived. A voucher of 2.999 is cut to £2.99 and not rounded to £3.00. In the
  // German contract, the promotion's 20 GB and the extra 5 GB make 25 GB, while the later months
  // get 10 + 5 = 15 GB. The fee of 5€ stands beside the full 20€ from the page content. The grand
  // total of 15€ is passed but not expected, because orderTotal is set.
  test.each<[string, Country, PurchaseSummaryProps, string]>([
    ['only the total', 'GB', { productList: [plan, credit], grandTotalAmount: '£12' }, 'Grand Total £12'],
    [
      'the products with a voucher, which is cut',
      'GB',
      { productList: [plan, credit], voucherDiscountAmount: 2.999 },
      'Plan £10 £7 | Credit £5 Voucher -£2.99 |',
    ],
    ['no single product', 'DE', { productList: [plan], voucherDiscountAmount: 3 }, 'Off -3€ |'],
    [
      'no voucher for a text',
      'GB',
      { voucherDiscountAmount: '-£3', creditPaymentAmount: '£2' },
      'Credit Payment £2 |',
    ],
    ['the months of a promotion', 'DE', { ...monthly, productList: promoted }, 'Now 10€ 6€ Later 10€'],
    [
      'no promotion that a voucher has emptied',
      'DE',
      { ...monthly, productList: promoted, voucherDiscount: true, voucherDiscountAmount: 0 },
      'Later 10€',
    ],
    [
      'the checkout’s fee above the total',
      'DE',
      { ...fee, screenIdentifier: 'order-details', isActivationDiscount: true },
      'Fee Off 20€ 5€ | Grand Total 15€',
    ],
    ['the fee below it elsewhere', 'DE', fee, 'Grand Total 15€ Fee 5€'],
    ['the page’s badge', 'DE', { ...products, hideSeparator: true }, 'Plan Deal 10€ 7€ Credit 5€'],
    [
      'no divider below the last row',
      'DE',
      { ...products, productList: [credit, plan], lastItemSeparator: true, discountLabel: 'Own' },
      'Credit 5€ Plan Own 10€ 7€',
    ],
    [
      'months and no badge on a German renewal',
      'DE',
      { ...products, screenIdentifier: ScreenMap.PostPaidScreen, perMonthLabel: 'a month' },
      'Plan 10€ 7€ | Credit 5€ a month',
    ],
    [
      'a German contract with its promotions',
      'DE',
      {
        orderTotal: true,
        grandTotalAmount: '15€',
        isActivationDiscount: true,
        postPaidPageDetails,
        postpaidOfferDetails: {
          appPromotionData: '20 GB',
          appPromotionPrice: '6',
          extraData: { extraDataInGb: 5 },
        },
        productList: [
          { title: 'Data', amount: '10 GB', promotion: true },
          { title: 'First months', amount: '10€', promotion: true },
          { title: 'Later', amount: '10 GB', checkExtras: true },
          { title: 'Fee', amount: '5€' },
        ],
      },
      'Data 10 GB 25 GB First months 10€ 6€ Later 15 GB Fee Off 20€ 5€',
    ],
  ])('shows %s', async (_, country, summary, expected) => {
    inCountry(country);
    const store = createAppStore();
    const fullFee = { yourOrderOneTimeActivationFeeValue: '20,00 €' };
    // The two discount labels differ so that a case shows which was used: the voucher row reads
    // "Voucher" in GB and "Off" in DE.
    const checkout = { ...fullFee, voucherCodeDiscountLabel: 'Voucher', discountLabel: 'Off' };
    // "First months" is also the title of a product in the contract case, as "Fee" and "Data" are
    // in the page's labels.
    const prefilled = { ...fullFee, yourOrderPromotionFeeLabel: 'First months' };
    store.dispatch(
      aemPurchaseActions.fetchOrderDetailContentSuccess({ data: { [GET_ORDER_DETAILS_CONTENT]: checkout } }),
    );
    store.dispatch(
      aemOffersActions.fetchPersonalFilledDataContentSuccess({
        data: { [GET_AUTOFILLED_PERSONAL_LABEL]: prefilled },
      }),
    );
    // The country and both contents are in place by now, so the first render already has its
    // labels.
    await show(<PurchaseSummary {...summary} />, store);
    expect(read()).toBe(expected);
  });
});

test('the support card has texts of its own, and calls the number that it shows', async () => {
  // Replaces the real call, so nothing leaves the test and the address can be checked.
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
  // The empty number makes the card use the build's default, here 333.
  await show(<SimPurchaseSupport helplineNumber="" />);
  expect(screen.getByRole('heading', { name: 'Questions About Order?' })).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('link', { name: '333' }));
  // Waits, since the link may be opened some time after the press has returned.
  await waitFor(() => expect(opened).toHaveBeenCalledWith('tel:333'));
});
