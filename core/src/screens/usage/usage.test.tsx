/*
 * Renders the usage lists, the yearly chart, the next bill and the pop-up of a failed payment for
 * named test customers, and works them as a user would, by role and label. Results are read from
 * the number of rows on screen, from spies on fetch, toasts and links, and from the files saved on
 * the simulated phone. Tests of the filter follow one order: open it, choose, then confirm or
 * close, and wait for the answer before counting.
 */
import { phone } from '@test/device/_phone';
import { giveFault, unanswered } from '@test/phone';
import { showFor } from '@test/show';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { GET_DASHBOARD_NEXT_BILL, GET_DASHBOARD_USAGE_DETAILS } from '@/common/constants/contentTypes';
import { TEST_IDS } from '@/components/testIds';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { apiUserActions } from '@/state/apiUser';
import { NextBillChargeCard } from './bills/NextBillChargeCard';
import { UsageDetailChart } from './chart/UsageDetailChart';
import { UsageDetailTabView, type UsageDetailTabViewProps } from './details/UsageDetailTabView';
import { PaymentFailedPopup } from './orders/PaymentFailedPopup';

/**
 * Throws unless exactly one button matches, so each press also proves that the button is there.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
/**
 * Counts with a query that doesn't throw, so that an empty list gives 0.
 */
const rows = () => screen.queryAllByTestId(TEST_IDS.USAGEDETAILTAB_LABEL_LASTUPDATEITEM).length;

const showTabs = (name: string, props: UsageDetailTabViewProps) =>
  showFor(name, (page) => <UsageDetailTabView aemContent={page[GET_DASHBOARD_USAGE_DETAILS]} {...props} />);

describe('recent usage', () => {
  // Fifty rows come first, and a single press brings the rest: at least 90, after which the button
  // is gone. The other tab is back at 50, so what was loaded in one tab doesn't carry over.
  it('adds rows where it stands, for the three months that it names, and begins anew in another tab', async () => {
    await showTabs('emma', { showLoadMore: true, initialLoad: 50, loadData: 2 });
    screen.getByText(/last 3 months/);
    expect(rows()).toBe(50);
    await press('Load more');
    // Some data each day.
    expect(rows()).toBeGreaterThanOrEqual(90);
    expect(screen.queryByRole('button', { name: 'Load more' })).toBeNull();
    await fireEvent.press(screen.getByRole('tab', { name: 'Texts' }));
    expect(rows()).toBe(50);
  });

  it('leads to more on the dashboard, and shows nothing of another number', async () => {
    const onPressViewMoreNavigation = jest.fn();
    const { store } = await showTabs('emma', {
      onPressViewMoreNavigation,
      screenIdentifier: ScreenMap.DashboardScreen,
    });
    await fireEvent.press(screen.getByRole('tab', { name: 'Texts' }));
    await press('See more');
    // 1 is the position of the Texts tab, counted from 0, which tells the next screen where to
    // start.
    expect(onPressViewMoreNavigation).toHaveBeenCalledWith(1);
    const user = store.getState().oldReducer.userDetails;
    // Selects the account's second number while the usage on screen belongs to the first. Those
    // rows have to vanish at once rather than pass for the new number's.
    await act(async () => store.dispatch(updateUser({ ...user, phone: user?.msisdns?.[1] })));
    expect(rows()).toBe(0);
  });

  it('says that the history is off, where customers may switch it', async () => {
    const { store } = await showTabs('emma', { enableUsageSetting: true });
    // Puts the answer about the setting straight into the store, after the list has been shown, so
    // the rows have to give way to the message.
    await act(async () =>
      store.dispatch(apiUserActions.getUsageHistorySettingsSuccess({ data: { setting: 'OFF' } })),
    );
    screen.getByText('Your usage history is off.');
    expect(rows()).toBe(0);
    expect(screen.queryByRole('button', { name: 'See more' })).toBeNull();
  });

  it('filters, and downloads what the filter shows', async () => {
    const { msisdn } = await showTabs('emma', { showUsageFilter: true, showLoadMore: true });
    await press('Filter');
    await press('Everything');
    await fireEvent.press(screen.getByRole('radio', { name: 'Texts' }));
    await press('Show');
    // The filter also moves the tabs: having asked for texts, the customer lands on that tab.
    await waitFor(() => expect(screen.getByRole('tab', { name: 'Texts' })).toBeSelected());
    expect(rows()).toBe(5);

    // Set up only after the filter's own request, so the calls it records begin with the download.
    const asked = jest.spyOn(global, 'fetch');
    await press('Download these');
    await press('EXCEL');
    await waitFor(() => expect([...phone.files.keys()].join()).toMatch(/usageHistory_\d+\.xlsx/));
    const address = asked.mock.calls
      .map(([input]) => String(input))
      .find((url) => url.includes('usageHistory'));
    // Number, both dates and type are all in the address, so the file is held to what the filter
    // shows. The closing $ allows nothing after the format.
    expect(address).toMatch(
      new RegExp(
        `/api/usageHistory\\?msisdn=${msisdn}&startDate=[\\d-]+&endDate=[\\d-]+&types=2&format=XLXS$`,
      ),
    );
  });

  it('filters by nothing but another number, and downloads that, whatever a closed filter says', async () => {
    const { store } = await showTabs('emma', { showUsageFilter: true, showLoadMore: true });
    const other = store.getState().oldReducer.userDetails?.msisdns?.[1];
    await press('Filter');
    // The button bears the number that is chosen now. Matching its last digits leaves the way it
    // is formatted open.
    await press(/900101$/);
    const chooseOther = () => fireEvent.press(screen.getByRole('radio', { name: /900102$/ }));
    await chooseOther();
    // Clear has to bring back the first number: the next press looks for a button that ends in
    // 900101 and would throw if the other one were still chosen.
    await press('Clear');
    await press(/900101$/);
    await chooseOther();
    await press('Show');
    await screen.findByText('Download these');
    await press('Load more');
    // Five rows at first and five more after the press.
    expect(rows()).toBe(10);

    await press('Filter');
    await press('Everything');
    await fireEvent.press(screen.getByRole('radio', { name: 'Texts' }));
    // Closes without Show, so the choice of texts must not reach the download below.
    await press('CLOSE');
    // If fetch is already spied on, spyOn returns that same spy with its earlier calls; clearing
    // it leaves those of the download.
    const asked = jest.spyOn(global, 'fetch').mockClear();
    await press('Download these');
    await press('EXCEL');
    // The format follows the number directly, so the pattern fails if dates or the type of the
    // closed filter slip in between.
    const address = expect.stringMatching(new RegExp(`usageHistory\\?msisdn=${other}&format`));
    await waitFor(() => expect(asked.mock.calls.map(([input]) => String(input))).toContainEqual(address));
  });

  it('drops the answer to a filter that another has followed', async () => {
    await showTabs('emma', { showUsageFilter: true, showLoadMore: true });
    // Only the first request is slowed down, so the answer for texts arrives after the later one
    // for data.
    await giveFault({ match: 'getActivityHistory', kind: 'slow', ms: 300, times: 1 });
    await press('Filter');
    await press('Everything');
    await fireEvent.press(screen.getByRole('radio', { name: 'Texts' }));
    await press('Show');
    // The filter is still open, and its type button now reads Texts, the choice made before.
    await press('Texts');
    await fireEvent.press(screen.getByRole('radio', { name: 'Data' }));
    await press('Show');
    await waitFor(() => expect(screen.getByRole('tab', { name: 'Data' })).toBeSelected());
    // Waits for the late answer as well. Without this the test could end before that answer had a
    // chance to replace the newer rows.
    await waitFor(() => expect(unanswered()).toEqual([]));
    expect(rows()).toBe(5);
  });

  // One failure gives exactly one toast. The filter stays, so the customer can try again, and the
  // five rows from before remain.
  it('keeps the filter open when it fails', async () => {
    const show = jest.spyOn(toast, 'show').mockReturnValue(undefined);
    await showTabs('emma', { showUsageFilter: true });
    await giveFault({ match: 'getActivityHistory', kind: 'error', status: 500 });
    await press('Filter');
    await press('Show');
    await waitFor(() => expect(show).toHaveBeenCalledTimes(1));
    expect(button('Show')).toBeVisible();
    expect(rows()).toBe(5);
  });
});

test('a year of usage, with the list behind it', async () => {
  await showFor('emma', (page) => (
    <UsageDetailChart aemContent={page[GET_DASHBOARD_USAGE_DETAILS]} designFlow="listChartToggle" />
  ));
  // The list has what the chart's tab counts.
  await waitFor(() => expect(rows()).toBe(5));
  await fireEvent.press(screen.getByRole('tab', { name: 'Minutes' }));
  expect(screen.getAllByText(/^Duration/)).toHaveLength(5);
  // Asks for a radio that isn't checked, which proves that the list was showing until now.
  await fireEvent.press(await screen.findByRole('radio', { name: 'Chart', checked: false }));
  const bars = within(screen.getByTestId(TEST_IDS.USAGE_HISTORY_CHART)).getAllByRole('img');
  // One bar for each month. The last, at index 11, is the running month, so index 10 is the latest
  // that is complete.
  expect(bars).toHaveLength(12);
  // The running month may have just begun.
  expect(bars[10]).toHaveAccessibleName(/^\w+ \d{4}: \d+$/);
});

test('marked words of a failed payment keep the blank between them', async () => {
  const nothing = () => {};
  // The blank stands alone between two tags. A parser that drops texts made only of whitespace
  // would give "failed.Try". The first paragraph holds nothing but a hard space and must not
  // disturb the match.
  const descMessage = '<p>&nbsp;</p>\r\n<p><b>Payment failed.</b> <i>Try again</i></p>';
  const calls = { onRetry: nothing, onPressClose: nothing, onDismiss: nothing };
  await showFor('jonas', () => <PaymentFailedPopup isVisible descMessage={descMessage} {...calls} />);
  screen.getByText('Payment failed. Try again');
});

describe('the next bill', () => {
  // Joins the pieces in which the amount may be rendered; undefined when there is none.
  const amount = () => screen.queryByTestId(TEST_IDS.NEXTBILLCHARGE_LABEL_AMOUNT)?.children.join('');
  // Both bills are given to each customer, so the one that appears depends on the customer and not
  // on the data.
  const bills = {
    // By then it is the 6th in London.
    billData: {
      nextBill: { amount: 20, period: '2024-07-05T23:30:00Z', paymentLink: 'https://pay.example/1' },
    },
    latestBill: { totalBillAmount: 18, period: '2024-02-05' },
    showMonthlyCharges: true,
    showAdditionalCharges: true,
  };

  it.each([
    ['jonas', '20€', /5, Jul 2024/, 2],
    // Dutch customers see the last one, and no parts of it.
    ['sanne', '€18', /5, Feb 2024/, 0],
  ])('of %s is %s', async (name, shown, date, charges) => {
    await showFor(name, (page) => (
      <NextBillChargeCard {...bills} aemContent={page[GET_DASHBOARD_NEXT_BILL]} />
    ));
    // Takes out blanks, hard ones included, so the check covers the figure and the side on which
    // the currency stands.
    expect(amount()?.replace(/\s/g, '')).toBe(shown);
    screen.getByText(date);
    // The two labels belong to the parts of the bill: both appear for the first customer, neither
    // for the second, though the flags are on for both.
    expect(screen.queryAllByText(/^(In all|Including one-off charges)$/)).toHaveLength(charges);
  });

  it('can be paid, and opens no address but those of the web', async () => {
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    const billData = (paymentLink: string) => ({ nextBill: { amount: 20, paymentLink } });
    await showFor('jonas', (page) => (
      <>
        {['javascript:alert(1)', 'https://pay.example/1'].map((link) => (
          <NextBillChargeCard
            key={link}
            billData={billData(link)}
            aemContent={page[GET_DASHBOARD_NEXT_BILL]}
          />
        ))}
      </>
    ));
    // Holds whether the first card shows a button or not: what counts is that, after every button
    // has been pressed, the https address is the only one opened.
    for (const pay of screen.getAllByRole('button', { name: 'Pay now' })) await fireEvent.press(pay);
    expect(open.mock.calls).toEqual([['https://pay.example/1']]);
  });
});
