import { currentScreen, findScreen, history, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { ScreenMap } from '@/navigation/routes';
import { smsCodes } from '@/platform/device/smsCodes';
import { toast } from '@/platform/screen/toast';
import { solveCaptcha } from '@/screens/signIn/fixtures';
import { loginRequest } from '@/state/apiUser';

const { ResetPasswordScreen, CreateNewPasswordScreen, ChangePasswordScreen, UserLogin } = ScreenMap;
const EMMA = 'emma@tuvora.example';
const NEW_PASSWORD = 'Sandbox2!';

const type = async (id: string, text: string) => fireEvent.changeText(await screen.findByTestId(id), text);
const control = (id: string) => screen.getByTestId(id);

async function press(id: string) {
  await fireEvent.press(control(id));
  await untilAnswered();
}

afterEach(() => jest.restoreAllMocks());

describe('a reset', () => {
  const { VERIFYPHONE_TEXTINPUT_MOBILENUMBER: ENTRY, RESET_PWD_BUTTON_RESET: RESET } = TEST_IDS;
  const { CREATEPASSWORD_TEXTINPUT_PIN: PIN, CREATENEWPWD_BUTTON_CONTINUE: CONTINUE } = TEST_IDS;

  async function open({ isDoubted = false } = {}) {
    const store = await openScreen({ guestIn: 'GB' }, ResetPasswordScreen, undefined, {
      async before({ dispatch }) {
        for (let wrong = 0; isDoubted && wrong < 3; wrong += 1) {
          dispatch(loginRequest({ email: EMMA, password: 'wrong', captcha: '' }));
          await untilAnswered();
        }
      },
    });
    await untilAnswered();
    return store;
  }

  async function askByEmail(email = EMMA) {
    await fireEvent.press(screen.getByRole('radio', { name: 'E-mail address' }));
    await type(ENTRY, email);
    await press(RESET);
  }

  async function fillIn(pin = '12345', password = NEW_PASSWORD, again = password) {
    await type(PIN, pin);
    await type(TEST_IDS.CREATEPASSWORD_TEXTINPUT_PASSWORD, password);
    await type(TEST_IDS.CREATEPASSWORD_TEXTINPUT_REENTERPASSWORD, again);
  }

  async function letCountdownEnd() {
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
    await screen.findByText('Send it again');
  }

  async function resend() {
    await fireEvent.press(screen.getByText('Send it again'));
    await untilAnswered();
  }

  test('by number needs a country, which becomes the app’s, and takes the PIN of a message', async () => {
    const listen = jest.spyOn(smsCodes, 'listen');
    await open();
    await type(ENTRY, '07700900101');
    expect(control(RESET)).toBeDisabled();
    await fireEvent.press(screen.getByText('Your country'));
    await fireEvent.press(await screen.findByText('Germany'));
    expect(Config.countryCode).toBe('DE');
    await type(ENTRY, '0155');
    expect(control(RESET)).toBeDisabled();
    await type(ENTRY, '015510010003');
    await press(RESET);
    expect(await findScreen(CreateNewPasswordScreen)).toEqual({
      resetType: 'Mobile Number',
      msisdn: '015510010003',
      email: '',
      countrycode: 'DE',
    });

    await fillIn('');
    await act(async () => listen.mock.lastCall?.[0]('12345'));
    await press(CONTINUE);
    await findScreen(UserLogin);
    expect(history()).toEqual([UserLogin]);
  });

  test('a number that was typed before its country was chosen is judged anew', async () => {
    await open();
    await type(ENTRY, '20123499');
    await fireEvent.press(screen.getByText('Your country'));
    await fireEvent.press(await screen.findByText('Denmark'));
    expect(control(RESET)).toBeEnabled();
  });

  test('a refused request for the PIN stays on the form', async () => {
    await open();
    await askByEmail('nobody@example.org');
    await screen.findByText('We don’t know this customer.');
    expect(currentScreen().name).toBe(ResetPasswordScreen);
    expect(control(RESET)).toBeEnabled();
  });

  test('the second step waits for a whole PIN and two good passwords, and no refusal passes for a reset', async () => {
    await open();
    await askByEmail();
    for (const entries of [['1234'], ['1234a'], ['12345', 'weak'], ['12345', NEW_PASSWORD, 'Sandbox3!']]) {
      await fillIn(...entries);
      expect(control(CONTINUE)).toBeDisabled();
    }
    await fillIn('11111');
    await press(CONTINUE);
    screen.getByText('This code is not right.');
    expect(currentScreen().name).toBe(CreateNewPasswordScreen);
  });

  test('answers that say nothing are no refusals', async () => {
    await open();
    await giveFault({ match: 'sendSMSResetPin', kind: 'null' });
    await giveFault({ match: 'resetPassword', kind: 'null' });
    await askByEmail();
    await fillIn();
    await press(CONTINUE);
    await findScreen(UserLogin);
  });

  test('another PIN starts the wait anew, and only the second step hears of it', async () => {
    const { getState } = await open();
    await askByEmail();
    await fillIn('11111');
    await letCountdownEnd();
    await giveFault({ match: 'sendSMSResetPin', kind: 'error', status: 200, message: 'No way', times: 1 });
    await resend();
    screen.getByText('Something went wrong!');
    expect(screen.queryByText('No way')).toBeNull();

    await resend();
    screen.getByText('Resend Pin after 0:30');
    expect(getState().apiUser.resetPin.status).toBe('idle');
    expect(control(CONTINUE)).toBeDisabled();
    await type(PIN, '12345');
    expect(control(CONTINUE)).toBeEnabled();
  });

  test('after three wrong passwords each request waits for a captcha, and a closed one sends nothing', async () => {
    await open({ isDoubted: true });
    const post = jest.spyOn(API, 'post');
    await askByEmail();
    await fireEvent(control('web-view'), 'message', { nativeEvent: { data: '{"event":"close"}' } });
    await waitFor(() => expect(screen.queryByTestId('web-view')).toBeNull());
    expect(post).not.toHaveBeenCalled();

    await press(RESET);
    await solveCaptcha();
    await findScreen(CreateNewPasswordScreen);
    await fillIn();
    await untilAnswered();
    await press(CONTINUE);
    await solveCaptcha();
    await findScreen(UserLogin);
    expect(post.mock.calls.map(([, sent]) => sent)).toMatchObject([
      { notificationType: 'EMAIL_ADDRESS', captcha: 'captcha.1' },
      { email: EMMA, resetPin: '12345', captcha: 'captcha.1' },
    ]);
  });

  test('a refusal for want of a captcha brings it at the next press', async () => {
    await open();
    await askByEmail();
    await fillIn();
    await giveFault({
      match: 'resetPassword',
      kind: 'error',
      status: 200,
      message: 'Empty captcha',
      times: 1,
    });
    await press(CONTINUE);
    await press(CONTINUE);
    await solveCaptcha();
    await findScreen(UserLogin);
  });
});

describe('a change', () => {
  const SAVE = TEST_IDS.PROFILE_BUTTON_PASSWORD_CHANGE_SAVE;
  const AGAIN = TEST_IDS.PROFILE_TEXTINPUT_CONFIRM_NEW_PASSWORD_CHANGE;

  async function fillIn(present: string, password = NEW_PASSWORD) {
    await type(TEST_IDS.PROFILE_TEXTINPUT_OLDPASSWORD_CHANGE, present);
    await type(TEST_IDS.PROFILE_TEXTINPUT_NEW_PASSWORD_CHANGE, password);
    await type(AGAIN, password);
  }

  test('takes the present password and a good new one, and leaves no way back', async () => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logChangePassword');
    const { getState } = await openScreen('emma', ChangePasswordScreen);
    await fillIn('Sandbox1!', 'weak');
    await fireEvent(control(AGAIN), 'submitEditing');
    expect(control(SAVE)).toBeDisabled();
    await fillIn('wrong');
    await press(SAVE);
    await screen.findByText('Your current password isn’t right.');

    const hide = jest.spyOn(toast, 'hide');
    await fillIn('Sandbox1!');
    await fireEvent(control(AGAIN), 'submitEditing');
    await screen.findByText('Password Successfully Updated');
    expect(hide).toHaveBeenCalled();
    expect(log.mock.calls).toEqual([[false], [true]]);
    expect(JSON.stringify(getState().apiUser.changePassword)).not.toContain('Sandbox');
    await press(TEST_IDS.SUCCESSCARD_TEXTBUTTON_CLOSE);
    await waitFor(() => expect(history()).not.toContain(ChangePasswordScreen));
  });

  test('that the back end doesn’t confirm is a failure', async () => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logChangePassword');
    await openScreen('emma', ChangePasswordScreen);
    await giveFault({ match: 'changePassword', kind: 'null' });
    await fillIn('Sandbox1!');
    await press(SAVE);
    await screen.findByText('Something went wrong!');
    expect(log.mock.calls).toEqual([[false]]);
  });
});
