import { giveFault } from '@test/phone';
import { navigation, opened, show } from '@test/show';
import { createAppStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GET_ADDRESS_VERIFICATION_CONTENT, VERIFY_TEMP_MOBILE } from '@/common/constants/contentTypes';
import { RATE_LIMIT } from '@/common/constants/fallbackTexts';
import { API } from '@/gateway/graphql/API';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { verifyOTPGeneralRequest } from '@/state/apiUser';
import { sendSMSOTPReq } from '@/state/user/sendSMSOTPReq';
import { VerifyEmail } from './VerifyEmail';

const aemContent = {
  data: {
    [GET_ADDRESS_VERIFICATION_CONTENT]: {
      enterCodeLabel: 'Sent to {0}',
      resendVerifyCodeLabel: 'Again',
      verifyCta: { text: 'Go on', link: '/day.html' },
    },
    [VERIFY_TEMP_MOBILE]: {
      description: '<p>Sent to {0}</p>',
      resendVerifyCodeInLabel: 'Again',
      frmBtnContinueLabel: 'Go on',
      ctaLink: '/pac.html',
    },
  },
};
const msisdn = '447700900106';
const migration = { screenIdentifier: ScreenMap.EsimMigrationVerifyNumber, esimMigrationData: { msisdn } };
const portIn = {
  screenIdentifier: ScreenMap.PortInVerifyNumberScreen,
  portInVerifyTemporaryNumber: '07700900106',
};

const showCode = (mode: object, store?: ReturnType<typeof createAppStore>) =>
  show(<VerifyEmail navigation={navigation} aemContent={aemContent} {...mode} />, store);
const firstBox = () => screen.getByLabelText('Digit 1 of 5');

afterEach(() => jest.restoreAllMocks());

it.each([
  {
    mode: migration,
    sending: { msisdn, flow: 'fmvnoMigrationESim' },
    check: { msisdn, flow: 'fmvnoMigrationESim' },
    next: {
      name: ScreenMap.EsimMigrationDate,
      params: { offerUrl: '/day.html', esimMigrationData: { msisdn } },
    },
  },
  {
    mode: portIn,
    sending: { msisdn: '07700900106', flow: 'standAlonePortIn' },
    check: { msisdn: '07700900106' },
    next: {
      name: ScreenMap.PortInVerifyPacScreen,
      params: { offerUrl: '/pac.html', portInVerifyTemporaryNumber: '07700900106' },
    },
  },
])('sends and checks a code for $next.name', async ({ mode, sending, check, next }) => {
  const post = jest.spyOn(API, 'post');
  await showCode(mode);
  await fireEvent.changeText(firstBox(), '9');
  await fireEvent.press(screen.getByText('Again'));
  await waitFor(() => expect(firstBox()).toHaveDisplayValue(''));
  await fireEvent.changeText(firstBox(), '12345');
  await fireEvent.press(screen.getByRole('button', { name: 'Go on' }));

  await waitFor(() => expect(opened).toEqual([next]));
  // Back on this page, the code needn't be checked again.
  await fireEvent.press(screen.getByRole('button', { name: 'Go on' }));
  expect(opened).toEqual([next, next]);
  expect(post.mock.calls.map(([, sent]) => sent)).toEqual([
    expect.objectContaining(sending),
    { otpCode: '12345', ...check },
  ]);
});

it('does not pass on the code of another journey', async () => {
  const store = createAppStore();
  await showCode(portIn, store);
  await sendSMSOTPReq(msisdn, 'GB');
  await act(async () => store.dispatch(verifyOTPGeneralRequest({ otpCode: '12345', msisdn })));
  await waitFor(() => expect(store.getState().apiUser.verifyOTPGeneral.status).toBe('success'));
  expect(opened).toEqual([]);
});

it('has words for too many codes where the configuration has none', async () => {
  const shown = jest.spyOn(toast, 'show');
  await giveFault({ match: 'sendSMSOTP', kind: 'error', status: 200, message: 'too many requests' });
  await showCode(migration);
  await fireEvent.press(screen.getByText('Again'));
  await waitFor(() => expect(shown).toHaveBeenCalledWith(expect.objectContaining({ text1: RATE_LIMIT })));
});
