import { findScreen, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { CaptchaError } from '@/common/enums/errors';
import { urlConstants } from '@/gateway/urls';
import { ScreenMap, TabMapping } from '@/navigation/routes';

const IN_APP = /\?header=false&footer=false&downloadApp=false&utm_source=[^&]+&utm_medium=[^&]+$/;

const view = () => screen.findByTestId('web-view');
const shown = async (): Promise<string> => (await view()).props.source.uri;
const reach = async (url: string) => fireEvent(await view(), 'navigationStateChange', { url });
async function mayLoad(url: string): Promise<boolean> {
  const { props } = await view();
  return act(async () => props.mayLoad(url));
}

afterEach(() => jest.restoreAllMocks());

test('the site is shown in the form for the app, with consent and token', async () => {
  await openScreen({ guestIn: 'GB' }, ScreenMap.HelpScreen);
  expect(await shown()).toContain(`${Config.aemUrl}/en/help.html?`);
  expect(await shown()).toMatch(IN_APP);
  expect((await view()).props.injectedJavaScriptBeforeContentLoaded).toMatch(
    /window\.OTExternalConsent.*one-reach-app-token=\w/s,
  );
});

test('a token that stays away holds the page back for a moment only', async () => {
  const code = CaptchaError.THRESHOLD_NOT_MET;
  await openScreen('emma', ScreenMap.HelpScreen, undefined, {
    before: () => giveFault({ match: urlConstants.GET_PUBLIC_AUTH_TOKEN, kind: 'error', status: 400, code }),
  });
  expect((await view()).props.injectedJavaScriptBeforeContentLoaded).toContain('app-token=; max-age=0');
});

test('a plain page of the site is asked for in that form once, and a foreign one never', async () => {
  await openScreen('emma', TabMapping.HelpScreen);
  const start = await shown();
  await reach('https://elsewhere.example/a.html');
  expect(await shown()).toBe(start);

  for (const page of ['a', 'b', 'a']) await reach(`${Config.aemUrl}/en/${page}.html`);
  expect(await shown()).toContain('/en/b.html?header=false');

  await fireEvent.press(screen.getByRole('tab', { name: 'Help' }));
  expect(await shown()).toBe(start);
});

test.each([
  ['appRedirection=portIn&appRedirection=order_sim_replacement', ScreenMap.SimSwapScreen, 0, 'android'],
  ['appRedirection=esimMigration', ScreenMap.EsimMigrationLandingPage, 0, 'ios'],
  ['appRedirection=portIn', ScreenMap.PortInLandingScreen, 1, 'android'],
] as const)('a link with %s opens %s', async (query, journey, portInClicks, system) => {
  jest.replaceProperty(Platform, 'OS', system);
  const logged = jest.spyOn(LogsManager.getInstance(), 'logPortInClick');
  await openScreen('emma', ScreenMap.HelpScreen);
  expect(await mayLoad('javascript:alert(1)')).toBe(false);
  expect(await mayLoad(`${Config.aemUrl}/en/a.html`)).toBe(true);
  expect(await mayLoad(`${Config.aemUrl}/en/a.html?${query}`)).toBe(false);
  expect(await findScreen(journey)).toEqual({ offerUrl: `/en/a.html?${query}` });
  expect(logged).toHaveBeenCalledTimes(portInClicks);
});
