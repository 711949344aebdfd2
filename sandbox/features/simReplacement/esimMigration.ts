/*
 * Builds the guided move of a number to an eSIM, from an opening page with common questions to a
 * confirmation with instructions for the day. The four form steps are phone, number, code and day,
 * joined only by the links given to their components. Refusals and failures end on pages made by
 * one helper, which adds a way to reach the support team. The texts are in English, and the page
 * context is passed on only where the step bar, a form or the questions need it.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon, picture } from '../pictures/pictures';
import { codeForm } from '../registration/codePages';
import { at, ended, movedAlready } from '../sims/britishPages';
import { steps } from '../site/journey';
import { sitemap } from '../site/sitemap';
import { answers } from '../support/help/article';
import { phoneForm } from './phones';

/**
 * Makes the link for one step of this journey, for example the sitemap's first eSIM path plus
 * `/ordered` for `esim('ordered')`, passed through `at`. A misspelt step still compiles, because
 * the parameter is any string, and the link would then match no key in the map below.
 */
const esim = (step: string) => at(`${sitemap.esim[0]}/${step}`);

/**
 * Keeps the labels of the step bar in one place for the four form pages. The position is a
 * zero-based index into this list, so the last step, Day, is 3 and not 4. Reordering the labels
 * means changing the numbers that the pages pass in as well.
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

/**
 * Worked out once, while the module loads, and shared by the popup on the number page and the
 * button that `stopped` adds. Unlike the step links, which wait until a page is built, this calls
 * `at` straight away, so an import cycle that leaves `at` uninitialised at that moment would throw
 * here.
 */
const contact = at('hilfe/kontakt-kundenservice');

/** The end of the journey, with a way to somebody who can help. */
const stopped = (title: string, body: string, refused = { title, subTitle: `<p>${body}</p>` }) =>
  ended(title, body, 'Ask our team', {
    secondary: refused,
    button: { label: 'Ask our team', link: contact },
  });

/** The pages that move a number to an eSIM, step by step. */
export const esimMigration: NonNullable<Feature['pages']> = {
  // Most closing pages give `stopped` two texts, and its default then reuses them: "That didn’t
  // work" becomes the title of `secondary` too, and the body becomes its subtitle, wrapped in a
  // paragraph. `not-possible` passes its own object instead, which replaces that default whole, so
  // it must bring both title and subtitle. Its subtitle is a bare `{0}` without a paragraph, while
  // the messages listed by code on the number page bring their own paragraph tags. `done-already`
  // puts `movedAlready()` ahead of the closing block, and is linked from the number step as well
  // as the day step.
  [sitemap.esim[0]]: (about) =>
    page('Switch to eSIM', [
      component('tuvorateaser', {
        image: { mobile: picture('esim') },
        title: { text: 'No card. No waiting.' },
        description: {
          text: '<p>Your number moves into your phone, and on to our new network, in five minutes.</p>',
        },
        cta: { text: 'Let’s go', link: esim('phone'), style: 'solid' },
      }),
      answers(
        about,
        ['Before you start'],
        [
          [['What does it cost?'], ['Nothing. Your plan, your credit and your number stay as they are.']],
          [['Will I lose signal?'], ['For a few minutes, on the working day that you choose.']],
          [['What about my old SIM?'], ['Keep it in until then. Afterwards it goes into the recycling.']],
        ],
      ),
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
          title: { text: 'This number can’t move now', icon: icon('info') },
          description: {
            text: '<p>{0} is on the new network already, or on its way to or from another network.</p>',
          },
          cta: { text: 'Ask our team', style: 'solid', link: contact },
        },
        exceptions: {
          portInAlreadyRequestedForMsisdn: { url: esim('arriving') },
          subscriptionAlreadyFmvno: { url: esim('done-already') },
          multiMsisdnMigrationFailed: {
            url: esim('not-possible'),
            errorMessagesByCode: {
              portInAlreadyRequestedForMsisdn: '<p>+{0} is moving already.</p>',
              subscriptionAlreadyFmvno: '<p>+{0} has moved already.</p>',
            },
          },
        },
      }),
    ]),
  'roveriri/esim-migration/arriving': () =>
    page('Not yet', [
      stopped('This number is moving already', 'We’ll text you on the day. There’s nothing left to do.'),
    ]),
  'roveriri/esim-migration/done-already': () =>
    page('All done', [
      movedAlready(),
      stopped('This number has moved already', 'You’re on our new network. There’s nothing left to do.'),
    ]),
  'roveriri/esim-migration/not-possible': () =>
    page('Not now', [
      stopped('Your numbers have moved already', 'You’re on our new network. There’s nothing left to do.', {
        title: 'Your numbers can’t move now',
        subTitle: '{0}',
      }),
    ]),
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
        frmDescriptionPortinDate: 'Your phone will have no signal for a few minutes that day.',
        frmLabelPortinDate: 'Day',
        portInDateInfoText: 'A working day, in the next 30 days',
        frmPlaceholderPortinDate: 'Choose a day',
        dateFormat: 'dd/MM/yyyy',
        ctaLinkLabel: 'Move my number that day',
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
          eSimReplacementDesc: '<p>You’ll switch on {0}. We’ve sent the QR code to {1}.</p>',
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
      stopped('That didn’t work', 'Your number stays as it is. Please try again in a moment.'),
    ]),
};
