/*
 * Describes the steps a customer takes to bring an old number to a new SIM, as functions that
 * build pages from named components. The main path goes from the start page to the temporary
 * number, its code and the PAC, and ends on one of two confirmation pages, for a card or an eSIM.
 * Two more pages stop the journey when the number is already moving or already here. The pages
 * hold only texts and links; the components decide which link is followed.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';
import { at, ended } from '../sims/britishPages';
import { steps } from '../site/journey';
import { sitemap } from '../site/sitemap';

/**
 * Links start from the same sitemap entry that keys the start page, while the later pages have
 * their keys written out in full. A step's name must therefore equal the last part of its key:
 * 'pac' here, 'roveriri/port-in/pac' there. Rename both together.
 */
const portIn = (step: string) => at(`${sitemap.portIn[0]}/${step}`);

/**
 * The active step counts from 0: the temporary number is 0, the code 1, the PAC 2 and the
 * confirmation 3. A step added in the middle shifts the numbers that the pages pass in.
 */
const portInSteps = (about: PageContext, active: number) =>
  steps(
    about,
    [
      ['SIM', 'SIM'],
      ['Code', 'Code'],
      ['Old number', 'Old number'],
      ['Done', 'Done'],
    ],
    active,
  );

/**
 * For journeys that can't go on: no progress steps, just the reason and a way to the team.
 */
const stopped = (title: string, body: string) =>
  page('Your old number', [
    ended(title, body, 'Ask our team', {
      variant: 'secondary',
      button: { label: 'Ask our team', link: at(sitemap.contact[0]) },
    }),
  ]);

/**
 * Called once per page with its warning, when the map below is built; the function it returns
 * makes the page when given the context. Only the advice for the day of the move differs between
 * card and eSIM. {0} and {1} stay in the text as placeholders, for the number and the day.
 */
const ordered = (warningMessage: string) => (about: PageContext) =>
  page('Thank you!', [
    portInSteps(about, 3),
    component('confirmationmessage', { dashboardButtonLabel: 'Go to My Tuvora' }),
    component('generic-card-block', {
      title: 'Your number is on its way',
      description: '<p>We’ll bring <b>{0}</b> over on <b>{1}</b>.</p>',
      image: { src: icon('check') },
    }),
    component('alert-banner', { warningMessage }),
  ]);

/** Bringing a number from another operator. */
export const portInPages: NonNullable<Feature['pages']> = {
  // Each ctaLink names the next page, so the order of the journey lies in the links and not in the
  // order of the keys. The component 'verifytempmobile' is used twice, first with the texts for
  // the number and then with those for the code. The PAC example, three letters and six digits,
  // has the form that validatePortInPac in sims.ts accepts.
  [sitemap.portIn[0]]: () =>
    page('Bring your number', [
      component('portinhome', {
        title: 'Keep the number everybody knows',
        description: '<p>It takes two minutes now, and one working day after that.</p>',
        isCardsView: true,
        cardItems: [
          {
            icon: icon('chat'),
            title: 'Ask for your PAC',
            description:
              '<p>Text PAC to 65075 from the number you’re bringing. The answer comes within a minute, and is good for 30 days.</p>',
          },
          {
            icon: icon('sim'),
            title: 'Have your Tuvora SIM ready',
            description: '<p>You use its number until yours is here.</p>',
          },
        ],
        ctaLabel: 'I have both',
        ctaLink: portIn('temporary-number'),
      }),
    ]),
  'roveriri/port-in/temporary-number': (about) =>
    page('Your Tuvora SIM', [
      portInSteps(about, 0),
      component('verifytempmobile', {
        headerText: 'Which number came with your SIM?',
        description: '<p>Your old number takes its place.</p>',
        frmPlaceholderTemporaryNumber: '07…',
        numberRequiredValidationMsg: 'Please enter the number.',
        errorNumberPatternMsg: 'A mobile number begins with 07 and has 11 digits.',
        enterValidNumberErrorMessage: 'We can’t find this number at Tuvora. Please check it, and try again.',
        frmBtnPrimaryLabel: 'Send it a code',
        ctaLabel: 'code',
        ctaLink: portIn('code'),
      }),
    ]),
  'roveriri/port-in/code': (about) =>
    page('Your code', [
      portInSteps(about, 1),
      component('verifytempmobile', {
        headerText: 'Enter the code',
        description: '<p>We’ve sent it to <b>{0}</b>.</p>',
        frmBtnContinueLabel: 'Continue',
        resendOtpMessage: 'Send it again in',
        resendCodePrompt: 'No code?',
        resendVerifyCodeInLabel: 'Send it again',
        enterValidOtpErrorMessage: 'This code isn’t right.',
        otpExpiredErrorMessage: 'This code has expired. Ask for a new one.',
        ctaLink: portIn('pac'),
      }),
    ]),
  'roveriri/port-in/pac': (about) =>
    page('Your old number', [
      portInSteps(about, 2),
      component('portinpac', {
        title: 'And now, the number you’re bringing',
        frmLabelMobileNumber: 'Your old number',
        frmPlaceholderMobileNumber: '07…',
        mobileNumberErrorMessage: 'Please check the number. It begins with 07 and has 11 digits.',
        frmLabelPacCode: 'Its PAC',
        frmPlaceholderPacCode: 'ABC123456',
        pacErrorMessage: 'This PAC doesn’t match the number.',
        frmLabelPortinDate: 'The day it moves',
        frmDescriptionPortinDate: 'Your old SIM works until then.',
        frmPlaceholderPortinDate: 'Choose a working day',
        ctaLinkLabel: 'Bring it over',
        endOfWorkDay: '17:00',
        restrictedPortinDates: [],
        journeyErrors: { portinInProgress: portIn('arriving'), portinIsActive: portIn('here-already') },
        ctaLink: portIn('ordered'),
        esimCtaLink: portIn('ordered-esim'),
      }),
    ]),
  'roveriri/port-in/arriving': () =>
    stopped('This number is on its way already', 'We’ll text you as soon as it’s here.'),
  'roveriri/port-in/here-already': () =>
    stopped('This number is with us already', 'There’s nothing left to do.'),
  'roveriri/port-in/ordered': ordered(
    '<p>On that day, switch your phone off and on again. Until then, keep your old SIM in use.</p>',
  ),
  'roveriri/port-in/ordered-esim': ordered(
    '<p>On that day your eSIM takes the number over automatically. Until then, keep your old SIM in use.</p>',
  ),
};
