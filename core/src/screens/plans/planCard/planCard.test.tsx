/*
 * Checks the plan card from two sides. The first tests call the helpers for allowances, bars,
 * renewal lines and notices with small hand-made entries, setting the country through `inCountry`
 * where the result hangs on it. The later ones render `ActivePlanVerticalStatsNew` through
 * `showPlans` for a test customer and press what that customer would press. Callbacks are mocks,
 * so a test sees what the card asks for; the last test also follows a change request through the
 * API and the store.
 */
import { untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { showFor } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import type { Country } from '@/common/constants/countries';
import { dayjs } from '@/common/dates/dayjs';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { CHANGE_PLAN, GET_CHANGE_PLAN_REQUEST } from '@/gateway/graphql/documents/plans';
import { updateChangeRequest } from '@/gateway/store/oldActions';
import { ActivePlanVerticalStatsNew } from '../ActivePlanVerticalStatsNew';
import { calculatePercentage, getColorFromAEM } from '../usageBarRules';
import { type AllowanceEntry, allowancesOf } from './allowanceEntries';
import { getAllowanceText } from './allowanceText';
import { getDiscountedRenewalNotice } from './planNotices';
import { getFormattedPlans } from './planRow';
import { getAutoRenewControl, getAutoRenewText, getRenewalLine } from './renewal';
import type { PlanListProps } from './usePlanList';

/**
 * Amounts of data go in as megabytes even where the unit reads GB: `2.5 * GB_MB` is 2560 and comes
 * out as 2.5 GB. Minutes, messages and money go in as they are.
 */
const GB_MB = 1024;
const data = (left: number, total: number, unit = 'GB') => ({ left, total, unit });

describe('what is left', () => {
  // `{0}` takes the total and `{1}` what is left, so a label is free to name them in either order.
  const leftOfLabel = '{1} left of {0}';
  // The rows pin rounding and notation: 2.125 GB becomes 2.13, Danish data and Dutch money get a
  // decimal comma, and 150 of 270 minutes become 2 h 30 and 4 h 30. Without a `leftOfLabel` the
  // plain `{1} of {0}` is used, and there neither the Danish comma nor the formatted hours apply.
  test.each<[Country, ReturnType<typeof data>, Dynamic, string]>([
    ['GB', data(2.5 * GB_MB, 10 * GB_MB), { hideRemainingAllowancesType: true }, '2.5 left of 10 GB'],
    ['GB', data(300, 512, 'MB'), { hideRemainingAllowancesType: true }, '300 MB left of 512 MB'],
    ['NL', data(2.125 * GB_MB, 10 * GB_MB), {}, '2.13 GB left of 10 GB'],
    ['NL', data(2.125 * GB_MB, 10 * GB_MB), { removeSpaceFromUsageValue: true }, '2.13GB left of 10GB'],
    ['DK', data(2.5 * GB_MB, 10 * GB_MB), {}, '2,50 GB left of 10 GB'],
    ['FR', data(150, 270, 'Min'), { showFormattedHours: true }, '2 h 30 Min left of 4 h 30 Min'],
    ['NL', data(3.5, 50, 'OutOfBundle'), { usedOfLabel: '{1} of {0} spent' }, '€3,50 of €50 spent'],
    ['GB', data(7, 20, 'SMS'), { leftOfLabel: undefined, smsValue: 'texts' }, '7 texts of 20 texts'],
    ['DK', data(2.5 * GB_MB, 10 * GB_MB), { leftOfLabel: undefined }, '2.5 GB of 10 GB'],
    [
      'NL',
      data(150, 270, 'Min'),
      { leftOfLabel: undefined, usageBundleValue: '{1} over', showFormattedHours: true },
      '150 Min of 270 Min',
    ],
  ])('in %s: %j, %j', (country, { left, total, unit }, content, expected) => {
    inCountry(country);
    const entry = { dataType: unit, leftDataType: unit, leftQuantity: left, totalQuantity: total };
    // `content` is spread last, so a row with `leftOfLabel: undefined` really takes the default
    // label away.
    const text = getAllowanceText(entry as AllowanceEntry, { leftOfLabel, ...content }, '{1} of {0}');
    // The text comes in pieces, and no-break spaces become plain ones to let the expected strings
    // be typed normally.
    expect(text.join('').replaceAll('\u00a0', ' ')).toBe(expected);
  });

  // The length is a percentage with edges: 3 of 1000 is 0.3 but shows as 1, and 1200 of 1000 stops
  // at 100. An unlimited bar is full even with 0 left. 20.4 still takes the colour of the range
  // from 0 to 20, while its length stays 20.4.
  test.each([
    [{ value: 0, total: 500 }, 0, 'red'],
    [{ value: 0, total: 500, isUnlimited: true }, 100, 'blue'],
    [{ value: 3, total: 1000 }, 1, 'red'],
    [{ value: 1200, total: 1000 }, 100, 'success'],
    [{ value: 20.4, total: 100 }, 20.4, 'red'],
    [{ value: 21, total: 100 }, 21, 'green'],
    [{ value: 60, total: 100, dataType: 'OutOfBundle' }, 60, 'warning'],
    [{ value: 61, total: 100, dataType: 'OutOfBundle' }, 61, 'error'],
    [{ value: 61, total: 100, isRoamingDataDisabled: true }, 61, 'blocked'],
  ])('a bar of %j', (bar, length, color) => {
    // Two entries must be passed over: the one with three numbers in its range, though 21 would
    // fit it, and the one without a colour, which leaves a full bar to the default `success`. The
    // empty `progressBarColorsForOOB` sends the OutOfBundle bars to the defaults too: `warning` at
    // 60, `error` at 61.
    const content = {
      progressBarColors: [
        { progressBarRange: [0, 20], progressBarColor: 'red' },
        { progressBarRange: [21, 50, 90], progressBarColor: 'never' },
        { progressBarRange: [21, 90], progressBarColor: 'green' },
        { progressBarRange: [91, 100] },
      ],
      progressBarColorsForOOB: [],
      unlimitedProgressBarColor: 'blue',
    };
    const defaults = { blocked: 'blocked', success: 'success', warning: 'warning', error: 'error' };
    // The percentage has to be worked out first, because the colour is chosen by it.
    const percentage = calculatePercentage(bar);
    expect([percentage, getColorFromAEM({ ...bar, percentage }, content, defaults)]).toEqual([length, color]);
  });

  test('data count what add-ons bring; data abroad stand first, but not for British plans at home', () => {
    // The plan counts in megabytes and its add-ons in gigabytes: 100 + 0.25 × 1024 makes 356 left,
    // and 200 + 0.5 × 1024 makes 712 in all.
    const plan = {
      offerId: '1',
      name: 'Plan',
      total_data: 200,
      data_left: 100,
      roamingDataExists: true,
      addonsData: { left: 0.25, total: 0.5, leftUnit: 'GB', totalUnit: 'GB' },
    };
    // The country must be set before `allowancesOf` runs, as the order of its entries depends on
    // it.
    const shown = (country: Country) => {
      inCountry(country);
      return allowancesOf(plan, { showRoaming: true } as Dynamic, {}).filter(({ exists }) => exists);
    };
    expect(shown('GB').map(({ icon }) => icon)).toEqual(['dataIcon', 'roamingIcon']);
    expect(shown('DE').map(({ icon }) => icon)).toEqual(['roamingIcon', 'dataIcon']);
    expect(shown('GB')[0]).toMatchObject({ leftQuantity: 356, totalQuantity: 712, dataType: 'MB' });
  });
});

describe('until when a plan runs', () => {
  const labels = {
    renewalLabel: 'Renews',
    validLabel: 'Valid until',
    expiresLabel: 'Ends',
    expiredRenewalLabel: 'Ended',
  };
  // One second before midnight in UTC, so the last day is 7 March and a renewal falls on the 8th.
  // In a zone ahead of UTC the same moment is already the 8th, which is why `getRenewalLine`
  // formats it in UTC.
  const expiration = '2026-03-07T23:59:59.000Z';
  // Billed as a contract whatever the `type`, so for a POSTPAID number a BUNDLE counts as its plan
  // and a BOLTON as an extra.
  const offer = (type: string, renewablePurchaseAllowed = false) =>
    ({ type, billingType: 'POSTPAID', boltonSetting: { renewablePurchaseAllowed } }) as Dynamic;
  const renews = (isAutoRenew: boolean, isRecurringAllowed = true) =>
    ({ isAutoRenew, isRecurringAllowed }) as Dynamic;
  // The date follows the label: `Renews` goes with the day after the end, the other labels with
  // the last day itself. For a contract's add-on `renewablePurchaseAllowed` decides between the
  // two. Without an `expiration` no label is left standing alone.
  test.each([
    ['PREPAID', { recurring: renews(true) }, 'Renews 08 Mar 2026'],
    ['PREPAID', { recurring: renews(false) }, 'Ends 07 Mar 2026'],
    ['PREPAID', { recurring: renews(false, false) }, 'Valid until 07 Mar 2026'],
    ['POSTPAID', { recurring: renews(true), offer: offer('BUNDLE') }, 'Renews 08 Mar 2026'],
    ['POSTPAID', { recurring: renews(false), offer: offer('BOLTON') }, 'Ended 07 Mar 2026'],
    ['POSTPAID', { recurring: renews(true), offer: offer('BOLTON', true) }, 'Renews 08 Mar 2026'],
    ['PREPAID', { recurring: renews(false, false), expiration: null }, ''],
  ])('%s %j', (billing, plan, expected) => {
    expect(getRenewalLine({ expiration, ...plan } as Dynamic, labels, billing, undefined)).toBe(expected);
  });

  // On the dashboard the switch is offered while renewal is off. Elsewhere a British prepaid plan
  // gets it in its last month, so 10 days give a switch and 70 none, whereas a German one gets it
  // at 70 days too.
  test.each<[Country, Dynamic, Dynamic, string]>([
    ['GB', {}, { fromDashboard: true }, 'switch'],
    ['GB', { isAutoRenew: true }, { fromDashboard: true }, 'none'],
    ['GB', { isForbiddenTurnOff: true }, { fromDashboard: true }, 'none'],
    ['GB', { isAutoRenew: true, days: 10 }, {}, 'switch'],
    ['GB', { isAutoRenew: true, days: 70 }, {}, 'none'],
    ['GB', { isAutoRenew: true, days: 10, expiryDate: null }, {}, 'switch'],
    ['GB', { isAutoRenew: true, days: 70, expiryDate: null }, {}, 'none'],
    ['DE', { isAutoRenew: true, days: 70 }, {}, 'switch'],
    ['DE', { isAutoRenew: true }, { userBillingType: 'POSTPAID' }, 'none'],
    ['NL', {}, { fromDashboard: true }, 'none'],
  ])('the switch for its renewal in %s: %j, %j', (country, { days = 20, ...more }, place, expected) => {
    inCountry(country);
    const expiryDate = dayjs().add(days, 'day').toISOString();
    // A null day from `more` replaces the one given here, while the plan's `expiration` still
    // holds it and has to step in.
    const recurring = { isRecurringAllowed: true, expiryDate, ...more };
    const plan = { recurring, expiration: expiryDate } as Dynamic;
    expect(getAutoRenewControl(plan, { userBillingType: 'PREPAID', isQueuing: false, ...place })).toBe(
      expected,
    );
  });

  test.each([
    [13, 'Runs for 12 more days'],
    [undefined, ''],
  ])('how long a plan that ends in %s days still runs: "%s"', (days, expected) => {
    inCountry('DE');
    // The minute taken off makes the 13 days incomplete, and the difference is cut down to 12
    // whole ones. Without a number there is no date, and the text must be empty rather than name
    // an invalid day.
    const expiration = days ? dayjs().add(days, 'day').subtract(1, 'minute').toISOString() : null;
    const plan = { expiration, recurring: { isAutoRenew: true, expiryDate: null } } as Dynamic;
    expect(getAutoRenewText(plan, { autoRenewDesc: 'Runs for {0} more days' })).toBe(expected);
  });

  test.each([
    [1, 'Renews at £5.00 for 1 month.'],
    [0, 'Over.'],
    [-3, 'Over.'],
  ])('what a renewal costs whose discount ends in %d months and some days', (months, expected) => {
    inCountry('GB');
    // Whole months are counted, cut towards zero. The extra 10 days keep the row for 1 from
    // slipping to 0 through the moments that pass before the call; the row for 0 has no whole
    // month left, and -3 becomes -2.
    const recurring = {
      isAutoRenew: true,
      isRecurringAllowed: true,
      discountedPrice: 5,
      price: 10,
      discountExpiryDate: dayjs().add(months, 'month').add(10, 'day').toISOString(),
    };
    // `standardPriceRenewMessage` is filled with a date and then a price, so `{1}` picks the
    // price. In `discountedRenewMessage` `{0}` is the reduced price and `{1}` the months.
    const aemContent = {
      discountedRenewMessage: 'Renews at {0} for {1} month.',
      promotionEndWarningMessage: 'Over.',
      standardPriceRenewMessage: 'Then {1}.',
    };
    expect(getDiscountedRenewalNotice({ recurring } as Dynamic, { aemContent } as Dynamic)).toBe(
      `${expected} Then £10.00.`,
    );
  });
});

/**
 * What `more` returns is spread last and so replaces any prop above it. It is given the loaded
 * data, because an override such as `plansList` is built from them.
 */
const showPlans = (name: string, more: (data: Dynamic) => Partial<PlanListProps> = () => ({})) =>
  showFor(name, (page, data) => (
    <ActivePlanVerticalStatsNew
      planType="plans"
      plansList={data.plans}
      dashboardData={data}
      aemContent={page[GET_DASHBOARD_PLANS]}
      buttonText="Change plan"
      onButtonPress={() => {}}
      {...more(data)}
    />
  ));

test('the switch asks for a renewal, and waits for the data to say so', async () => {
  const asked = jest.fn();
  await showPlans('emma', ({ plans: [plan] }) => ({
    fromDashboard: true,
    plansList: [{ ...plan, recurring: { ...plan.recurring, isAutoRenew: false } }],
    autoRenewSwitchCallback: asked,
  }));
  const renewal = screen.getByRole('switch', { name: /^Renew automatically/ });
  await fireEvent.press(renewal);
  expect(asked).toHaveBeenCalledWith(true, expect.objectContaining({ name: 'Monthly 30GB' }));
  // The switch shows what the data say. The props haven't changed, so it stays off although the
  // callback has run.
  expect(renewal).not.toBeChecked();
});

test('a plan that waits is told of, and what the running one holds, also without the content’s offers', async () => {
  // Set before the cards are shown, so that their first request for offers already fails.
  await giveFault({ match: 'roveriri.offer', kind: 'error', status: 500 });
  const explained = jest.fn();
  const queuedPlan = { offerId: '110060', queuedUntil: dayjs().add(9, 'day').toISOString() };
  await showPlans('emma', (number) => {
    const [plan] = number.plans;
    // With `null` for the offers, the amount must come from the `userOffers` in the dashboard's
    // data.
    expect(getFormattedPlans([plan], number, {}, null)).toMatchObject([{ data: '30 GB' }]);
    return { plansList: [{ ...plan, queuedPlan }], infoIconPressCallback: explained };
  });
  await fireEvent.press(await screen.findByText(/your next plan/));
  // No offer gives the queued plan a name, so the callback gets the fallback that the card shows.
  expect(explained).toHaveBeenCalledWith({ ...queuedPlan, name: 'Your next plan' });
});

test('an add-on of a contract is ended once the customer agrees', async () => {
  const changed = jest.fn();
  await showPlans('jonas', () => ({ onAddonStatusChanged: changed }));
  const [end] = screen.getAllByRole('button', { name: 'End it' });
  await fireEvent.press(end as Dynamic);
  await screen.findByText('End this add-on?');
  // The cards' own buttons bear the same words; the last match is taken as the one in the dialog
  // just opened.
  await fireEvent.press(screen.getAllByText('End it').at(-1) as Dynamic);
  await waitFor(() => expect(changed).toHaveBeenCalledTimes(1));
});

test('a change of plan that waits is taken back, also after a failure', async () => {
  const changed = jest.fn();
  const { store, msisdn } = await showPlans('jonas', () => ({ onAddonStatusChanged: changed }));
  // The change is made at the API, then read back and put into the store, so both sides hold the
  // same request when it is undone.
  await API.post(CHANGE_PLAN, { msisdn, existingPlan: 122025, newPlan: 122050 });
  const { getPlanChangeRequest } = await API.get(GET_CHANGE_PLAN_REQUEST, { msisdn });
  await act(() => store.dispatch(updateChangeRequest(getPlanChangeRequest)));

  await fireEvent.press(await screen.findByText('Undo it'));
  for (const id of [
    TEST_IDS.PLANCHANGE_LABEL_HEADING,
    TEST_IDS.PLANCHANGE_LABEL_DESCRIPTION,
    TEST_IDS.PLANCHANGE_OVERLAY_TEXTBUTTON_CLOSE,
    `${TEST_IDS.DASHBOARD_MYPLANS_CHECKBOX_CHANGEPLAN_CONFIRM}false`,
    `${TEST_IDS.DASHBOARD_MYPLANS_CHECKBOX_CHANGEPLAN_CONTRACTCONFIRM}false`,
  ])
    expect(screen.getByTestId(id)).toBeVisible();
  const confirm = screen.getByTestId(TEST_IDS.DASHBOARD_MYPLANS_BUTTON_CHANGEPLAN_CONFIRM);
  expect(confirm).toBeDisabled();
  // The boxes are pressed one after another, each press being rendered before the next; together
  // they unlock the button.
  for (const box of screen.getAllByRole('checkbox')) await fireEvent.press(box);

  const send = global.fetch;
  // Two ways to fail: the server breaks down, or it answers properly that nothing was cancelled.
  // Both must keep the request in the store and the dialog open for another try.
  for (const answer of [
    () => new Response('{}', { status: 500 }),
    () => Response.json({ data: { cancelPlanChangeRequest: false } }),
  ]) {
    const asked = jest.fn(answer);
    // The cancelling request is known by its name in the body and gets the failing answer; other
    // requests go through to `send`.
    global.fetch = async (to, init) =>
      String(init?.body).includes('cancelPlanChangeRequest') ? asked() : send(to, init);
    await fireEvent.press(confirm);
    // First the request has to go out, then its answer has to be dealt with. A look at the store
    // before that would pass without proving anything.
    await waitFor(() => expect(asked).toHaveBeenCalled());
    await untilAnswered();
    expect(store.getState().oldReducer.changePlanRequested).toHaveLength(1);
  }
  expect(changed).not.toHaveBeenCalled();
  // With the earlier `fetch` back, the same dialog and its ticked boxes serve for the try that
  // succeeds.
  global.fetch = send;
  await fireEvent.press(confirm);
  await waitFor(() => expect(store.getState().oldReducer.changePlanRequested).toEqual([]));
  // The API is asked as well, since an emptied store doesn't prove that the request is gone there.
  expect((await API.get(GET_CHANGE_PLAN_REQUEST, { msisdn })).getPlanChangeRequest).toEqual([]);
  expect(screen.queryByRole('dialog')).toBeNull();
  // The next bill has its old price again.
  expect(changed).toHaveBeenCalledTimes(1);
});
