import type { Fault } from '@sandbox/core/faults';
import { currentScreen, findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { customer } from '@/state/user/customer';

const { PostPaidScreenNL, RetentionContractSummaryScreen, RetentionOrderSubmittedScreen } = ScreenMap;
const FAILED = 'Something went wrong!';

const control = async (name: string | RegExp) => (await screen.findAllByRole('button', { name })).at(-1)!;
async function press(name: string | RegExp) {
  await waitFor(async () => expect(await control(name)).toBeEnabled());
  await fireEvent.press(await control(name));
}
const tick = async (text: RegExp) => fireEvent.press(await screen.findByText(text));

describe('in the Netherlands', () => {
  async function openSummary() {
    const url = '/en/retention/retention-configurator.html';
    await openScreen('bram', PostPaidScreenNL, { isRetentionConfigurator: true, url });
    await press('Order');
    await findScreen(RetentionContractSummaryScreen);
    await untilAnswered();
    expect(await control('Order')).toBeDisabled();
    await tick(/I agree/);
  }

  test('a refused renewal thanks nobody; the next try does', async () => {
    const sent = jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
    const outcomes = () =>
      sent.mock.calls
        .filter(([name]) => name === 'retention_complete')
        .map(([, told]) => told?.action_status);
    await openSummary();
    await giveFault({ match: 'activateRetention', kind: 'error', times: 1 });
    await press('Order');
    await screen.findByText(FAILED);
    expect(currentScreen().name).toBe(RetentionContractSummaryScreen);

    const hideToast = jest.spyOn(toast, 'hide');
    await press('Order');
    await screen.findByText(/your earbuds are on their way/);
    expect(hideToast).toHaveBeenCalled();
    await waitFor(() => expect(outcomes()).toEqual(['Fail', 'Success']));
  });

  test('the summary names the number whose contract is renewed, whichever is selected meanwhile', async () => {
    await openSummary();
    await act(async () => customer.numberSelected('31612345005'));
    expect(screen.getByText('0612345004')).toBeVisible();
  });

  test.each<[string, Fault]>([
    ['an answer without words', { match: 'activateRetention', kind: 'null' }],
    ['a lost reply', { match: 'activateRetention', kind: 'lost', isDone: true }],
  ])('%s is a renewal', async (_, fault) => {
    await openSummary();
    await giveFault(fault);
    await press('Order');
    await screen.findByText(/your earbuds are on their way/);
  });

  test('a summary that comes without an address opens no viewer', async () => {
    await openSummary();
    await giveFault({ match: 'generateContractSummaryPDF', kind: 'null' });
    await press(/^Contract summary$/i);
    await screen.findByText(/Something went wrong/i);
    expect(currentScreen().name).toBe(RetentionContractSummaryScreen);
  });

  test('the way home stays when the page of thanks fails', async () => {
    await openSummary();
    await giveFault({ match: 'submitted', kind: 'error' });
    await press('Order');
    await findScreen(RetentionOrderSubmittedScreen);
    await press(/go to dashboard/i);
    await findScreen(ScreenMap.DashboardScreen);
  });
});

describe('in Germany', () => {
  const cartData = { isDERetention: true, offerDetails: [{ offerId: '122025' }], productList: [] };
  const boxes = () => screen.getAllByRole('checkbox');

  test('both legal boxes enable the button, whatever is said to advertising', async () => {
    const before = () => giveFault({ match: 'getPersonalDetails', kind: 'error' });
    await openScreen('jonas', RetentionContractSummaryScreen, { cartData }, { before });
    await tick(/I agree/);
    expect(boxes()).toHaveLength(5);
    const button = () => screen.getByTestId(/renewPackageNow/);
    expect(button()).toBeDisabled();
    await tick(/I have read/);
    expect(button()).toBeEnabled();
    await tick(/I agree/);
    expect(button()).toBeDisabled();
  });

  test('who has agreed to advertising isn’t asked again, and the summary’s link opens its document', async () => {
    await openScreen('jonas', RetentionContractSummaryScreen, { cartData });
    await waitFor(() => expect(boxes()).toHaveLength(2));
    await fireEvent.press(screen.getByText('contract summary'));
    expect((await findScreen(ScreenMap.PDFViewerScreen)).item).toMatch(/\/without-sim\/122025\.pdf$/);
  });
});
