import { findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { show } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { Config } from '@/common/config/config';
import { followLink } from '@/common/slots';
import { ScreenMap } from '@/navigation/routes';
import { PAGE_LOST } from '@/platform/screen/framingPage';
import { toast } from '@/platform/screen/toast';
import { Faqs } from './FaqList';
import { FaqVideo } from './FaqVideo';

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

afterEach(() => jest.restoreAllMocks());

describe('questions with feedback', () => {
  const url = '/en/mobile-app/top-up.html';
  const FIRST = 'When does my credit arrive?';
  const THANKS = 'Thank you. We read every comment.';
  const comment = () => screen.findByPlaceholderText('What was missing?');

  async function openFirst() {
    const store = await openScreen('emma', ScreenMap.TopUpCreditScreen, { url });
    await press(FIRST);
    return store;
  }
  async function typeComment() {
    await press('No');
    await fireEvent.changeText(await comment(), 'A picture');
    await untilAnswered();
  }

  test('open one at a time, and their links lead to the web view', async () => {
    await openFirst();
    await press('What can I use it for?');
    expect(screen.getByRole('button', { name: FIRST })).toBeCollapsed();
    await fireEvent.press(screen.getByText('More in Help'));
    expect((await findScreen(ScreenMap.WebViewerScreen)).item).toBe(
      '/en/help.html?header=false&footer=false&downloadApp=false',
    );
  });

  test('thank for a recorded comment, and not for a thumb that follows a failed one', async () => {
    const said = jest.spyOn(toast, 'show').mockImplementation(() => {});
    await openFirst();
    await typeComment();
    await giveFault({ match: 'analyticsFAQUserFeedback', kind: 'error', status: 500, times: 1 });
    await press('Send');
    await waitFor(() => expect(said).toHaveBeenCalledTimes(1));
    await press('No');
    await untilAnswered();
    expect(screen.queryByText(THANKS)).toBeNull();
    await press('Send');
    await screen.findByText(THANKS);
  });

  test('are found again as they were left, and leave the stored page alone', async () => {
    const store = await openFirst();
    await typeComment();
    await goBack();
    await waitFor(() =>
      expect(JSON.stringify(store.getState().oldReducer.faqCacheData)).toContain('A picture'),
    );
    expect(JSON.stringify(store.getState().aemOffers.topUpDetails)).not.toContain('A picture');
    await goTo(ScreenMap.TopUpCreditScreen, { url });
    await untilAnswered();
    expect(await comment()).toHaveDisplayValue('A picture');
  });

  test('show another page in a pop-up, which closes with a toast when the page doesn’t come', async () => {
    const said = jest.spyOn(toast, 'show').mockImplementation(() => {});
    await openFirst();
    await fireEvent.press(screen.getByText('See how it works'));
    await press('Got it');
    await waitFor(() => expect(screen.queryByRole('heading', { name: FIRST })).toBeNull());

    await giveFault({ match: 'how-to-top-up', kind: 'error', status: 500 });
    await fireEvent.press(screen.getByText('See how it works'));
    expect(screen.queryByText('Got it')).toBeNull();
    await waitFor(() => expect(said).toHaveBeenCalledTimes(1));
    await waitFor(() => expect(screen.queryByRole('heading', { name: FIRST })).toBeNull());
  });
});

test.each([
  // YouTube plays nothing for a page without a referrer.
  ['https://youtu.be/abcdefghijk', { html: /src="\S+\/embed\/abcdefghijk"/, baseUrl: Config.aemUrl }],
  ['https://films.example/a.mp4?"onerror', { html: /a\.mp4\?&quot;onerror"/, baseUrl: 'about:blank' }],
  ['javascript:alert(1)', undefined],
  [undefined, undefined],
])('the video %s', async (link, source) => {
  await show(<FaqVideo link={link} />);
  const shown = screen.queryByTestId('web-view')?.props.source;
  expect(shown).toEqual(source && { ...source, html: expect.stringMatching(source.html) });
});

test('a film that can’t be reached can be tried again, and its links open outside', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await show(<FaqVideo link="https://youtu.be/abcdefghijk" />);
  const page = () => screen.getByTestId('web-view');
  expect(page().props.mayLoad('https://www.youtube.com/embed/abcdefghijk', { isInFrame: true })).toBe(true);
  expect(opened).not.toHaveBeenCalled();
  expect(page().props.mayLoad('https://www.youtube.com/watch?v=abcdefghijk')).toBe(false);
  expect(opened).toHaveBeenCalledTimes(1);
  await fireEvent(page(), 'message', { nativeEvent: { data: PAGE_LOST } });
  await press(/try again/i);
  await fireEvent(page(), 'error', { nativeEvent: { description: 'Offline' } });
  expect(screen.queryByText(/Offline/)).toBeNull();
  await press(/try again/i);
  page();
});

test('the refreshed list opens one answer at a time, and follows only buttons that name a page of the app', async () => {
  const followed = jest.fn();
  followLink.fill(followed);
  const ctas = [
    { label: 'Nowhere', link: '/en/a.html' },
    { label: 'Help', link: '/en/help.html', appNavigationLink: 'help' },
  ];
  const faqsList = [
    { question: 'One?', answer: '<p>First</p>' },
    { question: 'Two?', answer: 'Second', ctas },
  ];
  await show(<Faqs data={{ faqsList, cta: { label: 'All', link: '/en/all.html' } }} />);
  expect(screen.getByRole('heading', { name: 'FAQs' })).toBeVisible();
  await press('One?');
  expect(screen.getByText('First')).toBeVisible();
  for (const name of ['Two?', 'Nowhere', 'All', 'Help']) await press(name);
  expect(screen.queryByText('First')).toBeNull();
  expect(followed.mock.calls).toMatchObject([['/en/help.html', { appNavigationLink: 'help' }]]);
});
