import { giveFault } from '@test/phone';
import { navigation, opened, show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { updateQueuePlanModal } from '@/gateway/store/oldActions';
import { ConfirmationPopUp } from './ConfirmationPopUp';
import { summaryLinks } from './summaryLinks';

it('takes a queued plan’s name for no HTML, and its id for no path', async () => {
  inCountry('DE');
  const store = createAppStore();
  store.dispatch(updateQueuePlanModal({ queueProduct: { id: '../1?x', planName: '<b>M</b>' } }));
  await show(
    <ConfirmationPopUp
      showConfirmation
      discription="<p>Next: {1}</p>"
      queueDisclaimer='<p><a href="#">Summary</a></p>'
      contractSummaryPdfRootPath="/summaries"
      navigation={navigation}
    />,
    store,
  );
  expect(await screen.findByText('Next: <b>M</b>')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Summary'));
  expect(opened[0].params.item).toMatch(/\/summaries\/without-sim\/\.\.%2F1%3Fx\.pdf$/);
});

test.each(['about:blank', 'about:///blank#summary', 'about:///#', 'about:///en/blank.html'])(
  'a legal text’s link to %s opens the summary',
  (link) => {
    summaryLinks(navigation, { rootPath: '/summaries', offerId: '1' }).a.onPress({}, link);
    expect(opened[0].params.item).toMatch(/\/summaries\/without-sim\/1\.pdf$/);
  },
);

describe('queueing a plan', () => {
  async function confirm() {
    inCountry('DE');
    const store = createAppStore();
    store.dispatch(updateQueuePlanModal({ queueProduct: { id: '110015', planName: 'M' } }));
    const [onPressConfirm, onPressCancel] = [jest.fn(), jest.fn()];
    await show(
      <ConfirmationPopUp {...{ onPressConfirm, onPressCancel, navigation }} showConfirmation isQueue />,
      store,
    );
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
    await fireEvent.press(screen.getByRole('checkbox'));
    await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
    return { onPressConfirm, onPressCancel };
  }

  it('has failed after an answer that says nothing', async () => {
    await giveFault({ match: 'queuePlan', kind: 'null' });
    const { onPressConfirm } = await confirm();
    await waitFor(() => expect(onPressConfirm).toHaveBeenCalled());
    expect(opened).toEqual([]);
  });

  it('can’t be left before the answer, which would go unheard', async () => {
    await giveFault({ match: 'queuePlan', kind: 'silent' });
    const { onPressCancel } = await confirm();
    await fireEvent.press(screen.getByTestId('modalBackdrop'));
    expect(onPressCancel).not.toHaveBeenCalled();
  });
});
