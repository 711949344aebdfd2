import { phone } from '@test/device/_phone';
import { currentScreen, goTo, openScreen } from '@test/openScreen';
import { navigation, opened, showFor } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { clearSessionSurveyState } from '@/common/user/sessionSurveys';
import { ScreenMap } from '@/navigation/routes';
import { SurveyPromptOverlay } from './SurveyPromptOverlay';
import { isSurveyDue, markSurveyCompleted } from './surveyStorage';
import { useSurveyPrompt } from './useSurveyPrompt';

const log = jest.spyOn(LogsManager.getInstance(), 'logSurveyStatus');
const logged = () => log.mock.calls.map(([status]) => status);
const prompt = () => screen.queryByRole('heading', { name: 'Do you have a minute?' });

function Host() {
  const survey = useSurveyPrompt({ flow: 'AppPaymentHistory', navigation });
  return <SurveyPromptOverlay {...survey} />;
}

beforeEach(() => {
  log.mockClear();
  clearSessionSurveyState();
});

test('invites once in a visit, and only those who let us', async () => {
  await showFor('emma', () => <Host />);
  await new Promise((done) => setTimeout(done, 50));
  expect(prompt()).toBeNull();
  await screen.unmount();

  phone.keyValues.set('Targeting', 'true');
  await showFor('emma', () => <Host />);
  await waitFor(() => expect(prompt()).toBeVisible());
  await fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
  expect(logged()).toEqual(['survey_closed_without_feedback']);
  await screen.unmount();

  await showFor('emma', () => <Host />);
  await new Promise((done) => setTimeout(done, 50));
  expect(prompt()).toBeNull();
});

test('leads to the survey, and thanks for it', async () => {
  phone.keyValues.set('Targeting', 'true');
  await showFor('emma', () => <Host />);
  await waitFor(() => expect(prompt()).toBeVisible());
  await fireEvent.press(screen.getByRole('button', { name: 'Yes, sure' }));
  const [{ name, params }] = opened;
  expect([name, params.flow]).toEqual([ScreenMap.SurveyScreen, 'AppPaymentHistory']);
  await waitFor(() => params.onSurveyCompleted());
  await waitFor(() => screen.getByText('Thank you!'));
});

test('a survey ends once, with the page that says thank you', async () => {
  const onSurveyCompleted = jest.fn();
  const params = { surveyURL: 'https://surveys.example/1', flow: 'AppDashboard', onSurveyCompleted };
  const opener = ScreenMap.CallSupportScreen;
  await openScreen('emma', ScreenMap.SurveyScreen, params, { before: () => goTo(opener) });
  const page = screen.getByTestId('web-view');
  const report = (url: string) => page.props.onNavigationStateChange({ url, canGoBack: false });
  await act(async () => report('https://surveys.example/1?page=2'));
  expect(currentScreen().name).toBe(ScreenMap.SurveyScreen);
  // Both come before the page is gone.
  await act(async () => {
    report('https://surveys.example/thank-you');
    report('https://surveys.example/thank-you');
  });
  expect([currentScreen().name, onSurveyCompleted.mock.calls.length]).toEqual([opener, 1]);
  expect(logged()).toEqual(['survey_opened', 'survey_completed']);
});

test.each([
  [undefined, 400, false],
  [30, 29.9, false],
  [30, 30, true],
  [0, 0, true],
])('with a frequency of %p it is due %p days later: %p', async (frequency, daysLater, isDue) => {
  const entry = { surveyURL: 'https://surveys.example/1', frequency };
  expect(await isSurveyDue(entry)).toBe(true);
  await markSurveyCompleted(entry.surveyURL);
  expect(await isSurveyDue(entry)).toBe(false);
  clearSessionSurveyState();
  const now = Date.now() + daysLater * 86_400_000 + 1000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(await isSurveyDue(entry)).toBe(isDue);
  jest.restoreAllMocks();
});
