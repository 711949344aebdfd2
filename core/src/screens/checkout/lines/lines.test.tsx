/*
 * Tests the lines of the checkout and the voucher row as a customer meets them, by role and
 * visible text. inCheckout draws a widget for a named customer and loads the page's content first,
 * since labels are looked up in the texts it returns. press and choose then act on the screen, and
 * reportsOf shortens what a callback received so that whole sequences can be compared. The last
 * block calls planBehindBoltOn directly, without a screen.
 */
import { showFor } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { APP_CONFIG } from '@/common/config/config';
import { GET_ORDER_DETAILS_CONTENT } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import { toast } from '@/platform/screen/toast';
import { AddVoucher } from '../vouchers/AddVoucher';
import { planBehindBoltOn } from './boltOnExpiry';
import { ExpandablePlanCheckout } from './ExpandablePlanCheckout';
import type { LineTexts } from './lineTexts';
import { NlPlan } from './NlPlan';
import { SelectedCredit } from './SelectedCredit';
import { TopupSelectionCard } from './TopupSelectionCard';

/** Draws a widget with the texts of the customer's checkout. */
async function inCheckout(name: string, widget: ReactElement) {
  const { store } = await showFor(name, () => widget);
  // A function rather than a value, so that waitFor reads the current state on each try.
  const page = () => store.getState().aemPurchase.orderDetails;
  await act(async () => void store.dispatch(fetchOrderDetailContentRequest()));
  await waitFor(() => expect(page().status).toBe('success'));
  // Required only spares the tests the checks for undefined; a text that the content lacks would
  // still be undefined at run time.
  return { store, texts: page().data[GET_ORDER_DETAILS_CONTENT] as Required<LineTexts> };
}

const press = async (role: 'button' | 'radio' | 'switch', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

/**
 * Opens the drop-down, picks an entry and waits until no radio is left, so that the next step
 * doesn't meet a list that is still open. The button is matched by the start of its name, as its
 * value follows the label, as in "…: £60".
 */
async function choose(field: string, entry: string) {
  await press('button', new RegExp(`^${field}`));
  await press('radio', entry);
  await waitFor(() => expect(screen.queryAllByRole('radio')).toHaveLength(0));
}

/**
 * Four amounts also make four caps, so three times the amount is always among them.
 */
const amountList = [5, 10, 20, 30].map((amount) => ({ id: amount, amount }));
/**
 * Keeps amount, flag and cap of each call, in that order, and leaves out the chosen entry.
 */
const reportsOf = ({ mock }: jest.Mock) =>
  mock.calls.map(([{ topUpValue, autoTopUpFlag, topUpCapValue }]) => [
    topUpValue,
    autoTopUpFlag,
    topUpCapValue,
  ]);

describe('a top-up', () => {
  const draw = (onChange: jest.Mock, amount = 10) => (
    <SelectedCredit
      amountList={amountList}
      defaultSelectedAmount={amount}
      defaultSelectedCapAmount={amount}
      autoTopup
      onSelectedAutoTopupChange={onChange}
      onRemovePress={jest.fn()}
    />
  );

  // Auto top-up starts off, so £20 is reported with a cap of 0. Switching on proposes 3 × 20 = 60,
  // the third of the caps 20, 40, 60 and 80; the last of these is then chosen, and switching off
  // reports 0 again.
  it('reports each change once, and shows the cap that it reported', async () => {
    const onChange = jest.fn();
    const { texts } = await inCheckout('emma', draw(onChange));
    await choose(texts.topUpCreditLabel, '£20');
    await press('switch', texts.topupAutoRenewLabel);
    expect(screen.getByRole('button', { name: `${texts.topUpCapLabel}: £60` })).toBeOnTheScreen();
    await choose(texts.topUpCapLabel, '£80');
    await press('switch', texts.topupAutoRenewLabel);
    expect(reportsOf(onChange)).toEqual([
      [20, false, 0],
      [20, true, 60],
      [20, true, 80],
      [20, false, 0],
    ]);
  });

  // The list has no 12, so no entry is selected and the drop-down falls back on its placeholder.
  // The switch is absent although draw sets autoTopup, because the country rules it out.
  it('shows its own amount where that is not on offer, and never repeats in the Netherlands', async () => {
    await inCheckout('lotte', draw(jest.fn(), 12));
    expect(screen.getByText('€12')).toBeOnTheScreen();
    expect(screen.queryByRole('switch')).toBeNull();
  });
});

describe('the first credit of a free SIM', () => {
  it('repeats up to three times its amount, whatever cap the line had', async () => {
    // Without this flag the card leaves out AutoRenew, and there would be no switch to press.
    jest.replaceProperty(APP_CONFIG, 'autoRenewToggleShow', true);
    const onChange = jest.fn();
    const { texts } = await inCheckout(
      'emma',
      <TopupSelectionCard
        amountList={amountList}
        defaultSelectedCapAmount={40}
        onSelectedItem={onChange}
        onTopUpRemoved={jest.fn()}
      />,
    );
    // No amount is chosen yet, which keeps the switch away; the press on £20 brings it. That press
    // also replaces the cap of 40 by 60.
    expect(screen.queryByRole('switch')).toBeNull();
    await press('radio', '£20');
    await press('switch', texts.topupAutoRenewLabel);
    expect(reportsOf(onChange)).toEqual([
      [20, false, 0],
      [20, true, 60],
    ]);
    // This card writes the sign behind the cap, unlike the drop-down in the test above.
    expect(screen.getByText('60£')).toBeOnTheScreen();
  });

  it('is one of the content’s offers in the Netherlands', async () => {
    const onChange = jest.fn();
    await inCheckout(
      'lotte',
      <NlPlan defaultSelectedAmount={10} onSelectedItem={onChange} onTopUpRemoved={jest.fn()} />,
    );
    expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent(/€10/);
    await press('radio', /€20/);
    // Here the callback gets the content's offer itself, with its amount as a string, and not a
    // selection with a cap.
    expect(onChange.mock.calls).toEqual([
      [{ id: 'PAYG_20', sku: 'PAYG_20', planName: '20', amount: '20', offerType: 'PAY_AS_YOU_GO' }],
    ]);
  });
});

// Each row gives the order's total, the expected calls of onVoucherApplied and the number of
// toasts: a total of 0 hands nothing on and shows one toast instead.
it.each([
  [10, [['save10']], 0],
  [0, [], 1],
])('hands on a voucher code only for an order with a price (%d)', async (total, applied, toasts) => {
  const onApplied = jest.fn();
  const show = jest.spyOn(toast, 'show');
  const { texts } = await inCheckout(
    'emma',
    <AddVoucher grandTotalAmount={total} onVoucherApplied={onApplied} />,
  );
  await press('button', texts.addVoucherCodeLabel);
  // With an empty field the code can't be applied; the button is pressed only after a code has
  // been typed.
  expect(screen.getByRole('button', { name: texts.applyVoucherLabel })).toBeDisabled();
  await fireEvent.changeText(screen.getByPlaceholderText(texts.enterVoucherCodeLabel), 'save10');
  await press('button', texts.applyVoucherLabel);
  expect(onApplied.mock.calls).toEqual(applied);
  expect(show).toHaveBeenCalledTimes(toasts);
  // A refused code can be put right.
  await press('button', texts.addVoucherCodeLabel);
  expect(screen.getByDisplayValue('save10')).toBeOnTheScreen();
});

/**
 * The renewal flag is the string 'true', the form that the French switch is tested against. As all
 * three customers get this same offer, only the country can make the difference below.
 */
const offer = {
  id: '140030',
  planName: 'Prepaid 30',
  offerType: 'prepaid',
  cost: 9,
  autoRenew: 'true',
  allowanceList: [{ name: 'Data', formatedValue: '30 GB' }],
  planInfo: {
    listPlanItemRichText: [
      '<p>Unlimited calls</p>',
      '<p><a href="/en/countryList" target="_popup">40 countries</a></p>',
    ],
  },
};
/**
 * Takes the cart's items from the store, so the plan is drawn with the cart of the customer that
 * the test names.
 */
function Line({ onRemove }: { onRemove?(): void }) {
  const items = useSelector(({ apiPurchase }: RootState) => apiPurchase.cart.data.items);
  return (
    <ExpandablePlanCheckout
      isPlan
      planDetail={offer}
      title="Prepaid 30"
      planType="prepaid"
      amount={9}
      cartItems={items}
      onRemove={onRemove}
    />
  );
}

describe('a plan', () => {
  it.each([
    ['emma', { allowance: false, renewalSwitch: false }],
    ['mia', { allowance: true, renewalSwitch: false }],
    ['louis', { allowance: false, renewalSwitch: true }],
  ])('shows %s what the country asks for', async (name, expected) => {
    await inCheckout(name, <Line />);
    expect({
      allowance: !!screen.queryByText('30 GB'),
      renewalSwitch: !!screen.queryByRole('switch'),
    }).toEqual(expected);
  });

  it('has its removal and its details in a menu, and the countries behind those', async () => {
    const onRemove = jest.fn();
    const { texts } = await inCheckout('emma', <Line onRemove={onRemove} />);
    await press('button', /Prepaid 30/);
    await press('button', texts.removeLabel);
    await waitFor(() => expect(onRemove).toHaveBeenCalled());
    await press('button', /Prepaid 30/);
    await press('button', texts.showDetailsLabel);
    expect(await screen.findByText('Unlimited calls')).toBeOnTheScreen();
    expect(screen.queryByTestId(TEST_IDS.POPUPCARD_BUTTON_BUY)).toBeNull();

    // The link's list takes the place of the details, and closing it must bring them back rather
    // than end at the checkout.
    await fireEvent.press(screen.getByText('40 countries'));
    await waitFor(() => expect(screen.queryByText('Unlimited calls')).toBeNull());
    await press('button', /^close$/i);
    expect(await screen.findByText('Unlimited calls')).toBeOnTheScreen();
  });
});

describe('a bolt-on ends with', () => {
  const renewing = { recurring: { isAutoRenew: true, isRecurringAllowed: true } };
  const [march, april] = [{ effectiveDate: '2026-03-01' }, { effectiveDate: '2026-04-01' }];
  // The number is the place of the expected plan in the list. In the first row the March plan wins
  // over the later April one because it renews; in the third the dates are equal, so the cost of 9
  // beats 5.
  it.each<[string, Dynamic[], number]>([
    ['the plan that renews', [april, { ...march, ...renewing }], 1],
    ['else the latest', [march, april], 1],
    [
      'the dearer of two such',
      [
        { ...april, cost: 5 },
        { ...april, cost: 9 },
      ],
      1,
    ],
    [
      'no roaming pass, extra or bolt-on',
      [{ isRoaming: true }, { isNonBundle: true }, { offer: { type: 'BOLTON' } }],
      -1,
    ],
  ])('%s', (_, plans, place) => {
    // For -1 the lookup gives undefined, which is what is expected when no main plan is left. toBe
    // asks for the very same object, not for an equal one.
    expect(planBehindBoltOn(plans)).toBe(plans[place]);
  });
});
