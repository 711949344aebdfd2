import { findScreen, goBack, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault, signInAs } from '@test/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { API } from '@/gateway/graphql/API';
import { DELETE_PAYMENT_METHOD } from '@/gateway/graphql/documents/paying';
import { ScreenMap } from '@/navigation/routes';

/** A customer whose card is stored, but not for renewals, leaves one to let the plan renew. */
async function leaveCard(
  page: 'DashboardScreen' | 'ActivePlansScreen',
  fault: Parameters<typeof giveFault>[0],
) {
  const { crmId } = await signInAs('louis');
  await API.post(DELETE_PAYMENT_METHOD, { paymentDetailId: `${crmId}-card`, keepInSaved: true });
  await openScreen('louis', ScreenMap[page]);
  await fireEvent.press(await screen.findByRole('switch', { name: /^Renew automatically/ }));
  await findScreen(ScreenMap.PaymentsScreen);
  await untilAnswered();
  await giveFault(fault);
  await fireEvent.press(await screen.findByRole('button', { name: 'Pay' }));
}

describe.each(['DashboardScreen', 'ActivePlansScreen'] as const)(
  'a plan that was switched on in %s renews',
  (page) => {
    test.each([
      ['the list of methods fails once', { match: 'payment-methods', kind: 'error', status: 500, times: 1 }],
      ['the list lacks the new method at first', { match: 'payment-methods', kind: 'null', times: 1 }],
      [
        'the method can’t be made the default at once',
        { match: 'changeDefaultPayment', kind: 'error', times: 1 },
      ],
    ] as const)('although %s', async (_, fault) => {
      await leaveCard(page, fault);
      await screen.findByText('Your plan is up to date.', undefined, { timeout: 5000 });
    });
  },
);

test('a renewal whose method comes late is sent when the customer is back on the dashboard', async () => {
  await leaveCard('ActivePlansScreen', { match: 'changeDefaultPayment', kind: 'error', times: 2 });
  await findScreen(ScreenMap.ActivePlansScreen);
  await waitFor(() => expect(screen.queryAllByRole('progressbar')).toHaveLength(0), { timeout: 5000 });
  expect(screen.queryByText('Your plan is up to date.')).toBeNull();
  await goBack();
  await screen.findByText(/^Renews on/, undefined, { timeout: 5000 });
});
