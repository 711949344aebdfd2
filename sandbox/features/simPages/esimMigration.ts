/*
 * Builds the pages that take a customer from a physical SIM to an eSIM, as a map from page path to
 * a function that returns the page. The forward path runs phone, number, code, day, ordered, and
 * control moves only through the links handed to the components, since no page calls another. The
 * number and day steps also carry links for refusals, which lead to short closing pages. Page
 * functions that draw the step bar or a shared form take the page context, while the others need
 * no argument.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { codeForm } from '../accountPages/codePages';
import { steps } from '../journey';
import { icon, picture } from '../pictures/pictures';
import { sitemap } from '../sitemap';
import { at, ended } from './britishPages';
import { phoneForm } from './phones';

/**
 * Turns a step name into a link by putting it after the first eSIM path of the sitemap, so
 * `esim('day')` hands `at` that path followed by `/day`. The map below spells its step paths out
 * as literals, so a step name here must equal the last segment of a key there. Both are plain
 * strings, so the compiler won't notice when only one of them is renamed.
 */
const esim = (step: string) => at(`${sitemap.esim[0]}/${step}`);

/**
 * Gives the four form pages one shared list of steps, so that their labels can't drift apart.
 * `active` counts from zero in list order: the phone page passes 0, number 1, code 2 and day 3. A
 * label put in between shifts those after it, so a new step between Number and Code would mean
 * passing 3 from the code page and 4 from the day page. The opening page and the closing pages
 * leave the bar out.
 */
const esimSteps = (about: PageContext, active: number) =>
  steps(
    about,
    [
      ['Phone', 'Phone'],
      ['Number', 'Number'],
      ['Code', 'Code'],
      ['Day', 'Day'],
    ],
    active,
  );

/** The same with an eSIM, step by step. */
export const esimMigration: NonNullable<Feature['pages']> = {
  // The opening page takes its key from the sitemap, which is read while this module loads,
  // whereas the links are built later, when a page function runs. On the phone page `phoneForm` is
  // spread after the title and description, so it could override those, but not the two buttons
  // that follow it. `done-already` is reached from two places, the number step and the day step,
  // so its words must suit both. Texts such as `{0}` are ordinary strings and leave here unfilled;
  // keep their numbers when rewording, as in `ordered`, where `{0}` is the day and `{1}` is where
  // the QR code went.
  [sitemap.esim[0]]: () =>
    page('Switch to eSIM', [
      component('tuvorateaser', {
        image: { mobile: picture('esim') },
        title: { text: 'No card. No waiting.' },
        description: {
          text: '<p>Your number moves into your phone, and on to our new network, in five minutes.</p>',
        },
        cta: { text: 'Let’s go', link: esim('phone'), style: 'solid' },
      }),
    ]),
  'roveriri/esim-migration/phone': (about) =>
    page('Your phone', [
      esimSteps(about, 0),
      component('esim/esim-compatible', {
        title: 'Which phone do you have?',
        description: '<p>Most phones since 2019 take an eSIM.</p>',
        ...phoneForm(about),
        submitCta: { text: 'Tell us', style: 'solid', deviceDetailsSubmittedUrl: esim('phone-noted') },
        continueCta: { text: 'Continue', style: 'solid', esimContinueUrl: esim('number') },
      }),
    ]),
  'roveriri/esim-migration/phone-noted': () =>
    page('Thank you!', [
      component('confirmationmessage', {
        deviceDetailsSubmit: {
          icon: icon('check'),
          title: 'Thank you!',
          description: '<p>We’ll check your phone, and write to you within two days.</p>',
        },
      }),
    ]),
  'roveriri/esim-migration/number': (about) =>
    page('Your number', [
      esimSteps(about, 1),
      component('fmvno-msisdn-selection', {
        title: 'Which number?',
        description: 'One at a time.',
        singleMsisdnTitle: 'This number moves',
        singleMsisdnDesc: 'We send it a code.',
        confirmButtonProps: { text: 'Send the code', link: esim('code'), style: 'solid' },
        pacErrorPopup: {
          title: { text: 'This number is leaving us', icon: icon('info') },
          description: { text: 'Somebody asked for a code to take {0} away. It can’t move until then.' },
          cta: { text: 'Close', style: 'solid', link: '' },
        },
        exceptions: {
          portInAlreadyRequestedForMsisdn: { url: esim('arriving') },
          subscriptionAlreadyFmvno: { url: esim('done-already') },
          multiMsisdnMigrationFailed: {
            url: esim('not-possible'),
            errorMessagesByCode: {
              portInAlreadyRequestedForMsisdn: '<p>{0} is still arriving.</p>',
              subscriptionAlreadyFmvno: '<p>{0} has moved already.</p>',
            },
          },
        },
      }),
    ]),
  'roveriri/esim-migration/arriving': () =>
    page('Not yet', [ended('This number is still arriving', 'Please try again tomorrow.')]),
  'roveriri/esim-migration/done-already': () =>
    page('All done', [
      component('confirmationmessage', {
        migrationAlreadyExist: {
          icon: icon('check'),
          title: 'This number has moved already',
          description: '<p>There’s nothing left to do.</p>',
          customerSupportCta: {
            text: 'Ask our team',
            style: 'outline',
            link: at('hilfe/kontakt-kundenservice'),
          },
        },
      }),
    ]),
  'roveriri/esim-migration/not-possible': () =>
    page('Not yet', [ended('These numbers can’t move now', '{0}')]),
  'roveriri/esim-migration/code': (about) =>
    page('Your code', [
      esimSteps(about, 2),
      codeForm(about, {
        resendCodePrompt: 'No code?',
        sendNewVerifyCodeLabel: 'Send it again',
        verifyCta: { text: 'Continue', style: 'solid', link: esim('day') },
      }),
    ]),
  'roveriri/esim-migration/day': (about) =>
    page('Your day', [
      esimSteps(about, 3),
      component('portinpac', {
        title: 'When suits you?',
        frmDescriptionPortinDate: 'Your phone is without network for a few minutes on that day.',
        frmLabelPortinDate: 'Day',
        portInDateInfoText: 'A working day, in the next 30 days',
        frmPlaceholderPortinDate: 'Choose a day',
        dateFormat: 'dd/MM/yyyy',
        ctaLinkLabel: 'Switch on that day',
        fmvnoESimFlow: {
          orderSuccess: esim('ordered'),
          orderFailed: esim('failed'),
          alreadyRequested: esim('done-already'),
        },
      }),
    ]),
  'roveriri/esim-migration/ordered': () =>
    page('Thank you!', [
      component('confirmationmessage', {
        eSimConfigs: {
          eSimReplacementTitle: 'Your eSIM is on its way',
          eSimReplacementDesc: '<p>You switch on {0}. We’ve sent the QR code to {1}.</p>',
        },
      }),
      component('static-cards/multistepinfocards', {
        title: 'On the day',
        items: [
          {
            icon: icon('mail'),
            title: 'Open our e-mail',
            description: '<p>On another screen, if you can.</p>',
          },
          {
            icon: icon('phone'),
            title: 'Scan the code',
            description: '<p>In your phone’s settings, under SIM.</p>',
          },
          { icon: icon('check'), title: 'Done', description: '<p>The old SIM has had its day.</p>' },
        ],
      }),
    ]),
  'roveriri/esim-migration/failed': () =>
    page('Not ordered', [
      ended('That didn’t work', 'Your number stays as it is. Please try again later.', 'Ask our team'),
    ]),
};
