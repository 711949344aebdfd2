import { navigation, opened, show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { updateQueuePlanModal } from '@/gateway/store/oldActions';
import { ConfirmationPopUp } from './ConfirmationPopUp';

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
