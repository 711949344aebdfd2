import { phone } from '@test/device/_phone';
import { findScreen, goBack, goTo, history, openScreen, startApp, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { i18n } from '@/common/locales/i18n';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import * as dialog from '@/platform/screen/dialog';
import { holdsNothing } from './deletionRule';

const press = async (name: string) =>
  fireEvent.press(
    (await screen.findAllByRole('button', { name })).at(-1) as ReturnType<typeof screen.getByText>,
  );

afterEach(() => jest.restoreAllMocks());

test('a German guest who chooses English reads English, and is still in Germany after a restart', async () => {
  // A page that lies below, whose address names the language.
  const plans = { OfferUrl: '/de/prepaid.html' };
  await openScreen({ guestIn: 'DE' }, ScreenMap.ProductsScreen, plans, { language: 'de' });
  await screen.findAllByText('Wählen Sie Ihren Tarif');
  await goTo(ScreenMap.Language);
  await screen.findByRole('radio', { name: 'Deutsch', checked: true });
  await untilAnswered();
  const asked = jest.spyOn(global, 'fetch');
  await fireEvent.press(screen.getByRole('radio', { name: 'English' }));
  await screen.findByRole('radio', { name: 'English', checked: true });
  screen.getByText('Good to know');
  await untilAnswered();
  const pages = asked.mock.calls.map(([address]) => String(address)).filter((each) => /\.model\./.test(each));
  expect(pages).toContainEqual(expect.stringContaining('/de/en/prepaid.model.json'));
  expect(pages).toEqual([...new Set(pages)]);
  await goBack();
  await screen.findAllByText('Choose your plan');

  await startApp();
  await findScreen(ScreenMap.WelcomeScreen);
  expect([i18n.language, Config.countryCode]).toEqual(['en', 'DE']);
});

describe('a legal page', () => {
  const terms = { item: 'Terms', url: '/en/ueber-tuvora/agb.html' };

  test('stays on the content host, and shows although its title fails', async () => {
    const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue();
    await giveFault({ match: 'agb.model.json', kind: 'error', status: 500 });
    await openScreen('emma', ScreenMap.TermsPrivacyScreen, terms);
    await untilAnswered();
    const { source, mayLoad } = screen.getByTestId('web-view').props;
    expect(source.uri).toBe(
      `${Config.aemUrl}${terms.url}?header=false&footer=false&downloadApp=false&utm_source=Tuvora&utm_medium=mobile_app`,
    );
    expect(mayLoad(`${Config.aemUrl}/en/help.html`)).toBe(true);
    expect(mayLoad('https://other.example/')).toBe(false);
    expect(opened).toHaveBeenLastCalledWith('https://other.example/');
  });

  test.each([undefined, 'https://other.example/terms.html'])(
    'is not shown for the address %s',
    async (url) => {
      await openScreen('emma', ScreenMap.TermsPrivacyScreen, { item: 'Privacy', url });
      screen.getByText('Something went wrong!');
      expect(screen.queryByTestId('web-view')).toBeNull();
    },
  );
});

describe('the choice of cookies', () => {
  const stored = () => phone.keyValues.get('preferenceData');

  test('keeps what the switches say, with the essentials on', async () => {
    await openScreen('emma', ScreenMap.CustomiseUiScreen);
    await press('CUSTOMISE');
    for (const name of ['Essential', 'Performance', 'Personalisation and marketing', 'Performance']) {
      await fireEvent.press(await screen.findByRole('switch', { name }));
    }
    screen.getByRole('switch', { name: 'Essential', checked: true });
    await press('SAVE PREFERENCES');
    await findScreen(ScreenMap.DashboardScreen);
    expect(history()).toEqual([ScreenMap.DashboardScreen]);
    expect(stored()).toBe('{"Essential":true,"Perfomance":false,"Personalisation":true}');
  });

  test('allows all, and goes on with the order of a contract', async () => {
    const store = await openScreen('mia', ScreenMap.CustomiseUiScreen);
    await act(async () => store.dispatch(updateCurrentFlow(LoginFlowIdentifier.POSTPAID)));
    await press('ALLOW ALL');
    await findScreen(ScreenMap.FilledPersonalDetailsScreen);
    expect(stored()).toBe('{"Essential":true,"Perfomance":true,"Personalisation":true}');
  });
});

describe('deleting the account', () => {
  const credit = (...amounts: number[]) =>
    amounts.map((currentAmount) => ({ currentAmount, description: null, expirationDate: null }));

  test.each([
    [[], true],
    [[{ hasPlan: false, balance: [] }], true],
    [[{ hasPlan: false, balance: credit(0, 5) }], true],
    [[{ hasPlan: false, balance: credit(0.01) }], false],
    [[{ hasPlan: false, balance: null }], false],
    [[{ balance: [] }], false],
    [
      [
        { hasPlan: false, balance: [] },
        { hasPlan: true, balance: [] },
      ],
      false,
    ],
    [undefined, false],
  ])('the numbers %j hold nothing: %s', (numbers, expected) => {
    expect(holdsNothing(numbers)).toBe(expected);
  });

  test('who has a plan is asked once, and may keep the account', async () => {
    await openScreen('emma', ScreenMap.DeleteYourAccount);
    await press('Delete your account');
    await screen.findByText('There’s still a plan or credit');
    await press('Keep my account');
    await findScreen(ScreenMap.DashboardScreen);
  });

  test('who has nothing is asked twice, and ends on the contact page', async () => {
    const asked = jest.spyOn(dialog, 'showDialog').mockReturnValue();
    await openScreen('isla', ScreenMap.DeleteYourAccount);
    await press('Delete your account');
    const [title, , [, destructive] = []] = asked.mock.lastCall ?? [];
    expect(title).toBe('Are you sure?');
    await act(async () => void destructive?.onPress?.());
    await screen.findByText('We’re sorry to see you go');
    await press('Ask our team');
    expect(await findScreen(ScreenMap.HelpScreen)).toEqual({
      offerUrl: '/en/hilfe/kontakt-kundenservice.html',
    });
  });
});
