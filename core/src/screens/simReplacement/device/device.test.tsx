import { findScreen, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { choose, press } from '@test/replacement';
import { fireEvent, screen } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { API } from '@/gateway/graphql/API';
import { ScreenMap } from '@/navigation/routes';

const checked = () => jest.spyOn(LogsManager.getInstance(), 'logEsimOrderCompatibilityCheck');
const describeAs = (text: string) => fireEvent.changeText(screen.getByLabelText('Brand and model'), text);

afterEach(() => jest.restoreAllMocks());

describe('before a move to an eSIM', () => {
  const offerUrl = '/en/roveriri/esim-migration/phone.html';
  const open = () => openScreen('amelia', ScreenMap.EsimMigrationCompatibility, { offerUrl });

  it('a phone that takes one goes on to the number', async () => {
    const events = checked();
    await open();
    await choose('Brand', 'Apple');
    await choose('Which one?', 'iPhone SE');
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await fireEvent.press(screen.getByRole('checkbox'));
    // Another brand has other models; the tick stays.
    await choose('Apple', 'Google');
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await choose('Which one?', 'Pixel 4');
    await press('Continue');
    const { offerUrl: next } = await findScreen(ScreenMap.EsimMigrationSimSelection);
    expect(next).toBe('/en/roveriri/esim-migration/number.html');
    expect(events.mock.calls).toEqual([['google', 'pixel-4', 'true', undefined]]);
  });

  it('any other is described to the team', async () => {
    const sent = jest.spyOn(API, 'post');
    await open();
    await choose('Brand', 'Another brand');
    expect(screen.queryByText('Model')).toBeNull();
    await describeAs('Acme One');
    await giveFault({ match: 'analyticsFAQUserFeedback', kind: 'error', status: 500, times: 1 });
    await press('Tell us');
    expect(screen.getByDisplayValue('Acme One')).toBeOnTheScreen();
    await press('Tell us');
    expect(await findScreen(ScreenMap.EsimMigrationOrderFailed)).toEqual({
      offerUrl: '/en/roveriri/esim-migration/phone-noted.html',
      isDeviceDetailSubmitted: true,
    });
    expect(sent).toHaveBeenCalledWith(expect.anything(), {
      feedbackDto: {
        page: expect.stringMatching(/^http.*\/phone\.html$/),
        isHelpful: false,
        channel: 'esimmigration',
        question: 'N/A | N/A | amelia@tuvora.example',
        description: 'Acme One',
      },
    });
  });
});

describe('the order of a further SIM', () => {
  const offerUrl = '/en/mobile-app/sim-type.html';
  const open = async (customer: string) => {
    const store = await openScreen(customer, ScreenMap.OrderNewSimLandingPage, { offerUrl });
    return () => store.getState().oldReducer.eSIMConfigs;
  };

  it('remembers the phone of an eSIM', async () => {
    const kept = await open('emma');
    await press(/^eSIM/, 'radio');
    await choose('Brand', 'Apple');
    await choose('Which one?', 'iPhone 16');
    await press('Continue');
    await findScreen(ScreenMap.OrderNewSim);
    expect(kept()).toEqual({ isESIMSelected: true, phoneBrand: 'Apple', phoneModal: 'iPhone 16' });
  });

  it('offers a SIM card for a phone that isn’t listed', async () => {
    const events = checked();
    const kept = await open('emma');
    await press(/^eSIM/, 'radio');
    await choose('Brand', 'Apple');
    await choose('Which one?', 'Another model');
    await describeAs('iPhone 3');
    await press('Continue');
    await press('Send me a SIM card');
    await findScreen(ScreenMap.OrderNewSim);
    expect(kept().isESIMSelected).toBe(false);
    expect(events.mock.calls).toEqual([['apple', 'model-not-listed', undefined, 'iPhone 3']]);
  });

  it('is refused to a full account', async () => {
    const kept = await open('olivia');
    const before = kept();
    await press(/^SIM card/, 'radio');
    await press('Continue');
    await press('Got it');
    expect(screen.getByRole('radio', { name: /^SIM card/ })).toBeChecked();
    expect(kept()).toBe(before);
  });
});
