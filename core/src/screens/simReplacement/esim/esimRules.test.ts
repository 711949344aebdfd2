import { ScreenMap } from '@/navigation/routes';
import { type EndedJourney, type FailedOrderBlock, failureNotice } from './failureNotice';
import { type MigrationExceptions, refusalOf } from './migrationNumbers';

describe('refusalOf', () => {
  const exceptions: MigrationExceptions = {
    portInAlreadyRequestedForMsisdn: { url: '/moving' },
    subscriptionAlreadyFmvno: { url: '/moved' },
    multiMsisdnMigrationFailed: {
      url: '/none',
      errorMessagesByCode: {
        portInAlreadyRequestedForMsisdn: '{0} is moving. ',
        subscriptionAlreadyFmvno: '{0} has moved. ',
      },
    },
  };
  const moving = 'PORTIN_ALREADY_REQUESTED_FOR_MSISDN';
  const moved = 'SUBSCRIPTION_ALREADY_FMVNO';
  const none = { offerUrl: '/none', isMigrationAlreadyExist: false };

  it.each([
    { reasons: [], end: undefined },
    { reasons: [moved, null], isLastValid: true, end: undefined },
    {
      reasons: [moving, moved, 'PAC_REQUESTED', moving],
      end: { ...none, texts: '1 is moving. 4 is moving. ' },
    },
    { reasons: [moved, moved], end: { ...none, texts: '' } },
    { reasons: [moved], end: { offerUrl: '/moved', isMigrationAlreadyExist: false, texts: '1' } },
    { reasons: ['PAC_REQUESTED'], end: { isMigrationAlreadyExist: false, texts: '1' } },
    { reasons: [null], end: { offerUrl: '/known', isMigrationAlreadyExist: true } },
  ])('ends with $end for $reasons', ({ reasons, isLastValid = false, end }) => {
    const checks = reasons.map((reasonCode, index) => ({
      msisdn: `${index + 1}`,
      isValid: isLastValid && index === reasons.length - 1,
      reasonCode,
      reason: null,
    }));
    const { texts, ...page } = end ?? {};
    expect(refusalOf(checks, exceptions, '/known')).toEqual(
      end && { ...page, multiMsisdnErrorsDetails: texts },
    );
  });
});

describe('failureNotice', () => {
  const confirmation = {
    deviceDetailsSubmit: { title: 'Noted' },
    migrationAlreadyExist: {
      title: 'Ordered',
      description: 'Your plural[number, numbers] {0}',
      customerSupportCta: { text: 'Ask', style: 'outline', link: '/help' },
    },
  };
  const failed: FailedOrderBlock = {
    secondary: { icon: 'i.svg', title: 'Refused', subTitle: 'Because: {0}' },
    button: { label: 'Next', link: '/next' },
    migrationDashboardButtonLabel: 'Home',
    errorMessage: 'Failed',
    errorBody: 'Sorry',
    dashboardButtonLabel: 'Back',
    customerSupportLink: '/support',
  };
  const general = { title: 'Failed', description: 'Sorry', button: { label: 'Back', link: '/support' } };
  const arriving = {
    icon: 'i.svg',
    title: 'Refused',
    description: 'Because: {0}',
    button: { label: 'Next', link: '/next' },
  };
  const portIn = { journey: ScreenMap.PortInVerifyPacScreen };
  const already = (description: string) => ({
    title: 'Ordered',
    description,
    button: { label: 'Ask', link: '/help', isOutlined: true },
  });

  it.each<[EndedJourney, object, { variant?: string; numbers?: string }?]>([
    [portIn, arriving, { variant: 'secondary' }],
    [portIn, general, { variant: 'primary' }],
    [{ isDeviceDetailSubmitted: true, isMigrationAlreadyExist: true }, { title: 'Noted' }],
    [{ isMigrationAlreadyExist: true }, already('Your number 07'), { numbers: '07' }],
    [{ isMigrationAlreadyExist: true }, already('Your numbers 07,08'), { numbers: '07,08' }],
    [
      { multiMsisdnErrorsDetails: 'moving' },
      { title: 'Refused', description: 'Because: moving', button: { label: 'Home', link: '/next' } },
    ],
    [{ multiMsisdnErrorsDetails: '' }, general],
  ])('shows for %j %j', (ended, notice, { variant, numbers } = {}) => {
    expect(failureNotice(ended, confirmation, { ...failed, variant }, numbers)).toEqual(notice);
  });
});
