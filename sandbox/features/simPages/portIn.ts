/*
 * Builds the pages for bringing a number over from another operator, in English only. The customer
 * proves the number that came with the new SIM by a code, then enters the old number with its PAC
 * and a day, and ends on a confirmation. The order lives in the links between the pages, not in
 * the order of the map. The PAC page can also lead to two closing pages, for a number that is
 * still on its way or has already arrived.
 */
import type { Feature } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';
import { sitemap } from '../sitemap';
import { at, ended } from './britishPages';

/**
 * Joins a step name to the first port-in path of the sitemap, so `portIn('pac')` passes `at` that
 * path plus `/pac`. The name must match the end of a key in the map below, where the step paths
 * are written out in full. `at` runs only once a page function is called, not while this module
 * loads.
 */
const portIn = (step: string) => at(`${sitemap.portIn[0]}/${step}`);

/** Bringing a number from another operator. */
export const portInPages: NonNullable<Feature['pages']> = {
  // The same component, `verifytempmobile`, serves two pages and is told apart by its texts:
  // `temporary-number` supplies the wording for entering a number, `code` that for entering and
  // resending a code. On the PAC page the ordinary link and the eSIM link both go to `ordered`, so
  // a change to that ending has to be made in both.
  [sitemap.portIn[0]]: () =>
    page('Bring your number', [
      component('portinhome', {
        title: 'Keep the number everybody knows',
        description: '<p>It takes two minutes, and one working day.</p>',
        isCardsView: true,
        cardItems: [
          {
            icon: icon('chat'),
            title: '1. Ask for your PAC',
            description: '<p>Text PAC to 65075 from the number you’re bringing.</p>',
          },
          {
            icon: icon('sim'),
            title: '2. Have your Tuvora SIM',
            description: '<p>You use its number until yours is here.</p>',
          },
        ],
        ctaLabel: 'I have both',
        ctaLink: portIn('temporary-number'),
      }),
    ]),
  'roveriri/port-in/temporary-number': () =>
    page('Your Tuvora number', [
      component('verifytempmobile', {
        headerText: 'Which number came with your SIM?',
        description: '<p>Your old number replaces it.</p>',
        frmPlaceholderTemporaryNumber: '07…',
        numberRequiredValidationMsg: 'Please enter the number.',
        errorNumberPatternMsg: 'A mobile number begins with 07 and has 11 digits.',
        enterValidNumberErrorMessage: 'This isn’t a Tuvora number.',
        frmBtnPrimaryLabel: 'Send it a code',
        ctaLabel: 'code',
        ctaLink: portIn('code'),
      }),
    ]),
  'roveriri/port-in/code': () =>
    page('Your code', [
      component('verifytempmobile', {
        headerText: 'Enter the code',
        description: '<p>We’ve sent it to {0}.</p>',
        frmBtnContinueLabel: 'Continue',
        resendOtpMessage: 'Send it again in',
        resendCodePrompt: 'No code?',
        resendVerifyCodeInLabel: 'Send it again',
        enterValidOtpErrorMessage: 'This code isn’t right.',
        otpExpiredErrorMessage: 'This code has run out. Ask for a new one.',
        ctaLink: portIn('pac'),
      }),
    ]),
  'roveriri/port-in/pac': () =>
    page('Your old number', [
      component('portinpac', {
        title: 'And now, the number you’re bringing',
        frmLabelMobileNumber: 'Number',
        frmPlaceholderMobileNumber: '07…',
        mobileNumberErrorMessage: 'Please check the number.',
        frmLabelPacCode: 'PAC',
        frmPlaceholderPacCode: 'ABC123456',
        pacErrorMessage: 'This PAC doesn’t belong to the number.',
        frmLabelPortinDate: 'Day',
        frmDescriptionPortinDate: 'When shall it arrive?',
        frmPlaceholderPortinDate: 'Choose a working day',
        ctaLinkLabel: 'Bring it over',
        endOfWorkDay: '17:00',
        restrictedPortinDates: [],
        journeyErrors: { portinInProgress: portIn('arriving'), portinIsActive: portIn('here-already') },
        ctaLink: portIn('ordered'),
        esimCtaLink: portIn('ordered'),
      }),
    ]),
  'roveriri/port-in/arriving': () =>
    page('On its way', [ended('Your number is on its way', 'We’ll text you when it’s here.')]),
  'roveriri/port-in/here-already': () =>
    page('All done', [ended('Your number is here already', 'There’s nothing left to do.')]),
  'roveriri/port-in/ordered': () =>
    page('Thank you!', [
      component('confirmationmessage', { dashboardButtonLabel: 'Go to My Tuvora' }),
      component('generic-card-block', {
        title: 'Your number is on its way',
        description: '<p>We bring <b>{0}</b> over on <b>{1}</b>.</p>',
      }),
      component('alert-banner', {
        warningMessage:
          '<p>On that day, switch your phone off and on again. Until then, keep your old SIM.</p>',
      }),
    ]),
};
