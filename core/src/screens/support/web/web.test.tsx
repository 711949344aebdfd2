import { phone } from '@test/device/_phone';
import { currentScreen, goBack, goTo, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { RewardsUrls } from '@/common/enums/rewards';
import { signOut } from '@/common/slots';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import * as links from '@/platform/links';

const { prodUrl, authUrl, updateProfileProd } = RewardsUrls;
const opened = jest.spyOn(links, 'openLink');

beforeEach(() => opened.mockReset().mockResolvedValue(true));

const view = () => screen.findByTestId('web-view');
const address = async (): Promise<string> => (await view()).props.source.uri;
const mayLoad = async (url: string): Promise<boolean> => (await view()).props.mayLoad(url);
const arrive = async (url: string) =>
  fireEvent(await view(), 'navigationStateChange', { url, loading: false });

/** Where the app has led the page since the last question. */
const ledTo = () =>
  phone.handedOver.splice(0).flatMap(({ to, what }) => (to === 'page' ? String(what).split('\n')[0] : []));

describe('the rewards site', () => {
  const offer = `${prodUrl}offers/coffee`;
  const openMessage = (url: string) =>
    openScreen('emma', ScreenMap.UKRewardsScreen, { url, isNotification: true });

  test('signs the customer in, and goes on to what a message names', async () => {
    await openMessage(offer);
    expect(await address()).toMatch(`${prodUrl.slice(0, -1)}${authUrl}`);
    expect(await address()).toMatch(/\?utm_source=Tuvora&utm_medium=mobile_app$/);

    await arrive(prodUrl);
    expect(ledTo()).toEqual([`location.replace("${prodUrl}?app");`]);
    await waitFor(() => expect(ledTo()).toEqual([`location.assign("${offer}");`]));

    // A new member fills in the profile first, and comes back to the home page.
    const signsIn = `${prodUrl}auth/token/2`;
    expect(await mayLoad(signsIn)).toBe(false);
    await arrive(updateProfileProd);
    expect(await mayLoad(signsIn)).toBe(true);
    await arrive(prodUrl);
    await waitFor(() => expect(ledTo()).toEqual([`location.assign("${offer}");`]));

    // So does who has lost the connection there.
    await fireEvent(await view(), 'error', { nativeEvent: { description: 'offline' } });
    await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
    expect(await mayLoad(await address())).toBe(true);
    await arrive(prodUrl);
    await waitFor(() => expect(ledTo()).toContain(`location.assign("${offer}");`));

    // The next message finds the site open.
    const next = `${prodUrl}offers/cinema`;
    await goTo(ScreenMap.UKRewardsScreen, { url: next, isNotification: true });
    await arrive(prodUrl);
    await waitFor(() => expect(ledTo()).toContain(`location.assign("${next}");`));
  });

  test('a message leads to no other site, and a page that knows the app is left alone', async () => {
    await openMessage('https://evil.example/rewards');
    await arrive(`${prodUrl}?app&a=1`);
    await arrive(prodUrl);
    await new Promise((done) => setTimeout(done, 150));
    expect(ledTo()).toEqual([`location.replace("${prodUrl}?app");`]);
    expect(await mayLoad('http://elsewhere.example/')).toBe(false);
    expect(opened).toHaveBeenCalledWith('http://elsewhere.example/');
  });

  test('without a way in the screen closes, and what failed can be tried again', async () => {
    const open = () => goTo(ScreenMap.UKRewardsScreen, { url: '/en/rewards.html' });
    const isClosed = () => waitFor(() => expect(currentScreen().name).not.toBe(ScreenMap.UKRewardsScreen));
    await openScreen('emma', ScreenMap.UKRewardsScreen, { url: ' ' });
    await isClosed();

    await giveFault({ match: 'redirectToRewards', kind: 'null', times: 1 });
    await open();
    await isClosed();

    await giveFault({ match: 'redirectToRewards', kind: 'error', status: 500, times: 1 });
    await open();
    await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
    expect(await address()).toContain(authUrl);
    expect(opened).not.toHaveBeenCalled();
  });
});

test('who is refused follows the link in the explanation, and comes back from there', async () => {
  const accessDenied = {
    title: 'No',
    description: '<a href="/en/prepaid.html">Our plans</a>',
    ctaLabel: 'OK',
  };
  const body = JSON.stringify({ rewardsredirector: { accessDenied } });
  await fetch('http://localhost:4400/services/configuration', { method: 'POST', body });
  await openScreen('grace', ScreenMap.UKRewardsScreen, { url: '/en/rewards.html' });
  await fireEvent.press(await screen.findByRole('link', { name: 'Our plans' }));
  await waitFor(() => expect(screen.queryByText('Our plans', { includeHiddenElements: true })).toBeNull());
  expect(currentScreen().name).not.toBe(ScreenMap.UKRewardsScreen);
  await goBack();
  expect(currentScreen().name).toBe(ScreenMap.DashboardScreen);
});

test('the landing page of the rewards stays, and its links open outside', async () => {
  await openScreen('emma', TabMapping.RewardsScreen);
  expect(await address()).toMatch(/\/gb\/en\/rewards\.html\?header=false.*&utm_source=/);
  expect(await mayLoad(`${await address()}#more`)).toBe(true);
  expect(await mayLoad(`${Config.aemUrl}/en/prepaid.html`)).toBe(false);
  expect(opened).toHaveBeenCalledWith(`${Config.aemUrl}/en/prepaid.html`);
});

const { sogTokenCookieName: session } = APP_CONSTANTS;

test.each([
  [
    'http://localhost:4400/services/community',
    'http://localhost:4400/services/community',
    `${session}=community.crm-101`,
  ],
  // An iPhone would find the host behind the "@".
  [
    'http://localhost:4400\\@other.example/',
    'http://localhost:4400/@other.example/',
    `${session}=community.crm-101`,
  ],
  [
    `${Config.aemUrl}/en/community.html`,
    `${Config.aemUrl}/en/community.html`,
    `${session}=community.crm-101`,
  ],
  [
    '/en/community.html',
    `${Config.aemUrl}/en/community.html?header=false&footer=false&downloadApp=false&utm_source=Tuvora&utm_medium=mobile_app`,
    `${session}=community.crm-101`,
  ],
])('the community at %s', async (offerUrl, uri, cookie) => {
  await openScreen('emma', ScreenMap.CommunityScreen, { offerUrl });
  expect((await view()).props.source).toEqual({ uri, headers: { Cookie: cookie } });
});

test('no web page brings back the session of who has logged out', async () => {
  await openScreen('emma', ScreenMap.CommunityScreen, { offerUrl: '/en/community.html' });
  await view();
  expect(phone.hasWebCookies).toBe(true);
  await act(() => signOut());
  expect(phone.hasWebCookies).toBe(false);
});

test('the feedback tab opens its address outside, and steps back', async () => {
  await openScreen('freja', TabMapping.FeedbackScreen1);
  await waitFor(() => expect(opened).toHaveBeenCalledWith(expect.stringContaining('/services/survey/app')));
  expect(currentScreen().name).toBe(ScreenMap.DashboardScreen);
});
