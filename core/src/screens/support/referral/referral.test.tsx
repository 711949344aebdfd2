import { phone } from '@test/device/_phone';
import { currentScreen, goBack, goTo, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { showFor } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { RAF } from '@/common/constants/contentTypes';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { buildValues } from '@/platform/buildValues';
import { ReferAndEarnCard } from './ReferAndEarnCard';

const link = 'https://friends.tuvora.example/gb/crm-101';
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => fireEvent.press(await button(name));

afterEach(() => jest.restoreAllMocks());

test('whoever joins gets their link, also when the page has failed', async () => {
  const logs = LogsManager.getInstance();
  const joined = jest.spyOn(logs, 'logRafEnrollComplet');
  const left = jest.spyOn(logs, 'logBackButtonPress');
  const from = { isNotification: true };
  const store = await openScreen('emma', ScreenMap.ReferAndEarnScreen, from, {
    before: () => giveFault({ match: 'app-notification', kind: 'error', status: 500 }),
  });
  await giveFault({ match: 'updateCustomerRAF', kind: 'error', status: 500, times: 1 });
  await press('Earn now');
  await waitFor(() => expect(joined.mock.calls).toEqual([[false]]));
  await press('Earn now');
  await screen.findByText(link);
  expect(joined.mock.calls).toEqual([[false], [true]]);
  const { getCustomerRafDetails } = store.getState().apiMinor;
  expect(getCustomerRafDetails.payload).toEqual({ eventSource: 'notification_app_android' });

  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(left).toHaveBeenCalledWith('NotificationInboxScreen');
  expect(currentScreen().name).toBe(ScreenMap.DashboardScreen);
});

test('in France everybody has the tab, and a guest joins by signing in', async () => {
  await openScreen({ guestIn: 'FR' }, TabMapping.REFERANDEARN);
  await press('Count me in');
  await waitFor(() => expect(currentScreen().name).toBe(ScreenMap.UserLogin));
  await goBack();
  await button('Count me in');
});

test('whoever leaves the tab while they join finds their link there', async () => {
  await openScreen('louis', TabMapping.REFERANDEARN);
  await giveFault({ match: 'updateCustomerRAF', kind: 'slow', ms: 6000, times: 1 });
  await press('Count me in');
  await goTo(TabMapping.MoreScreen);
  await goTo(TabMapping.REFERANDEARN);
  await button('Count me in');
  await screen.findByText(/friends\.tuvora\.example/);
});

test('a press on the tab opens its own page, not that of a message which has opened it', async () => {
  const message = { offerUrl: '/fr/invite.html', isNotification: true };
  await openScreen('louis', TabMapping.REFERANDEARN, message);
  await goTo(TabMapping.MoreScreen);
  await fireEvent.press(screen.getAllByRole('tab').at(-2)!);
  expect(currentScreen()).toEqual({ name: TabMapping.REFERANDEARN, params: {} });
});

test('the link is copied and shared whole, and not before it is there', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const ways = ['Copy', 'E-mail', 'Facebook', 'WhatsApp', 'Share'];
  const card = (details?: object) => (
    <ReferAndEarnCard
      aemData={texts}
      getCustomerRaf={{ data: { getCustomerRAF: true } }}
      getCustomerRafDetails={details}
      earnNowCTA={() => {}}
    />
  );
  let texts = {};
  await showFor('emma', (page) => {
    texts = { ...page[RAF], emailShareMessage: undefined };
    return card();
  });
  for (const way of ways) expect(await button(way)).toBeDisabled();

  const share = { link, email: `${link}?from=mail&to=you` };
  await screen.rerender(card({ data: { getCustomerRAFDetails: { share } } }));
  await press('Copy');
  await button('Copied');
  expect(phone.handedOver).toEqual([{ to: 'clipboard', what: link }]);

  await press('E-mail');
  await press('Facebook');
  const [mail = '', facebook = ''] = open.mock.calls.map(([address]) => String(address));
  const { subject, body } = Object.fromEntries(new URL(mail).searchParams);
  expect(subject).toBe('50% discount with Tuvora');
  expect(body).toMatch(/^Hi, \r\nYou can.*from=mail&to=you$/s);
  expect(decodeURIComponent(facebook)).toMatch(/Hi, \r\nYou can.*crm-101$/s);
});

test('without words of the page, the invitation names the partner of this build', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await showFor('emma', () => <ReferAndEarnCard earnNowCTA={() => {}} />);
  await screen.findByText(/of Passalong, our referral partner/);
  await fireEvent.press(screen.getByRole('link', { name: 'terms & conditions' }));
  expect(open).toHaveBeenCalledWith(buildValues.referralPartnerTermsUrl);
});
