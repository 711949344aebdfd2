import { findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { ScreenMap } from '@/navigation/routes';
import { frameAddress } from './GuideFrame';

const GUIDE = ScreenMap.SimRegistrationGuideScreen;
const url = '/en/roveriri/register-sim.html';
const follow = async (text: string) => fireEvent.press(await screen.findByText(text));

test('each kind of link opens where it can be read', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openScreen('emma', GUIDE, { url });
  await follow('Write to us');
  expect(openURL).toHaveBeenCalledWith('mailto:support@tuvora.example');

  await follow('The guide to keep (PDF)');
  expect(await findScreen(ScreenMap.PDFViewerScreen)).toEqual({
    item: `${Config.aemUrl}/content/dam/tuvora/legal-files/gb-en/register-your-sim.pdf`,
    isTerms: true,
  });
  await goBack();
  await follow('Our help pages');
  expect((await findScreen(ScreenMap.WebViewerScreen)).item).toBe('/en/help.html');
});

test('a frame shows secure pages and those of the content’s host only', async () => {
  await openScreen('emma', GUIDE, { url });
  expect((await screen.findByTestId('web-view')).props.source.html).toMatch(/sim-steps/);
  const { origin } = new URL(Config.aemUrl ?? '');
  const shown = ['https://films.example/1', `${origin}/services/any`];
  const refused = ['http://films.example/1', 'javascript:alert(1)', 'file:///etc/hosts', ''];
  expect([...shown, ...refused].flatMap((src) => frameAddress(src) ?? [])).toEqual(shown);
  expect(frameAddress('//films.example/1')).toBe(shown[0]);
  expect(frameAddress('/en/steps.html')).toBe(`${Config.aemUrl}/en/steps.html`);
});

test('every opening shows the page of its own link, and nothing without one', async () => {
  const before = () => giveFault({ match: 'register-sim', kind: 'error', times: 1 });
  await openScreen('emma', GUIDE, { url }, { before });
  await fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await screen.findByText('Make it yours');

  await goBack();
  await goTo(GUIDE, { url: '/en/Netzwechsel.html' });
  await screen.findByText('What you do');
  expect(screen.queryByText('Make it yours')).toBeNull();

  await goBack();
  await goTo(GUIDE);
  await untilAnswered();
  expect(screen.queryByText(/What you do|try again/i)).toBeNull();
});
