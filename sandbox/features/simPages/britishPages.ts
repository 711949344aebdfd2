/*
 * Holds the pages of three British journeys: ordering a SIM for the new network, moving to an
 * eSIM, and bringing a number from another operator. Each journey is a map from a page's path to a
 * function that builds the page, and the three maps are merged into britishPages. What joins the
 * pages into a journey is the links inside them, made by at, esim and portIn, so a page's path and
 * the links to it must change together. Failures and dead ends mostly share the block that ended
 * builds. Placeholders such as {0} stay in the texts and are filled in later.
 */
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { codeForm } from '../accountPages/codePages';
import { personalDetails } from '../checkout/checkoutPages';
import { orderSteps, steps } from '../journey';
import { icon, picture } from '../pictures/pictures';
import { sitemap } from '../sitemap';
import { phoneForm } from './phones';

// Britain alone moves numbers to another network and fetches them with a PAC, so these pages have English only.

const at = (path: string) => `/en/${path}.html`;
/**
 * Makes the address of an eSIM step: esim('phone') gives '/en/', then the first entry of
 * sitemap.esim, then '/phone.html'. The step pages below are registered under the written-out
 * prefix 'roveriri/esim-migration/', so the links meet them only as long as that sitemap entry is
 * the same prefix. The argument is the last part of such a key, as in 'phone-noted', without a
 * slash or an ending.
 */
const esim = (step: string) => at(`${sitemap.esim[0]}/${step}`);
/**
 * The same for bringing a number: portIn('pac') ends in '/pac.html'. It depends in the same way on
 * the first entry of sitemap.portIn matching the prefix 'roveriri/port-in/' of the keys in
 * numberTransfer.
 */
const portIn = (step: string) => at(`${sitemap.portIn[0]}/${step}`);

/**
 * Block for a page where a journey stops. It gives the same title, body and button text under
 * several property names, at the top level and again inside secondary and button, so that a change
 * of wording reaches them all at once. The body is wrapped in a paragraph here, so callers pass
 * bare text: the page 'not-possible' passes just '{0}', which becomes '<p>{0}</p>' and leaves the
 * whole message to be filled in later.
 */
const ended = (title: string, body: string, button = 'Go to My Tuvora', more: ContentNode = {}) =>
  component('failedorder', {
    errorMessage: title,
    errorBody: `<p>${body}</p>`,
    dashboardButtonLabel: button,
    migrationDashboardButtonLabel: button,
    customerSupportLink: at('hilfe/kontakt-kundenservice'),
    secondary: { icon: icon('info'), title, subTitle: `<p>${body}</p>` },
    button: { label: button, link: at('roveriri') },
    ...more,
  });

/** A SIM card for the new network, free of charge. */
const freeMigration: NonNullable<Feature['pages']> = {
  // The opening page takes its path from the sitemap, the later ones have theirs written out.
  // Pages that need the context take about, here for the bar of steps; the others ignore it, as
  // their texts are English only. The personal details page is the checkout's own function, passed
  // on uncalled, so a change to it in the checkout shows up here too. On the thank-you page,
  // plural[SIM, SIMs] stays in the text as it is, with the singular first, because an order can
  // cover several numbers.
  [sitemap.simMigration[0]]: () =>
    page('A better network', [
      component('image', { mobileImage: picture('network'), src: picture('network') }),
      component('text', {
        text: '<h2>We’re moving to a faster network</h2><p>Your number, plan and credit come along.</p>',
        showUserType: ['app_user'],
        backgroundColorHexCode: '#e7f9ae',
      }),
      component('selection', {
        heading: 'All you need is a new SIM',
        subheading: 'It’s free, and at your door in two days.',
        backgroundColorHexCode: '#ffffff',
        card: [
          {
            id: 'sim',
            heading: 'SIM card by post',
            subheading: 'For every phone',
            appNavigationLink: 'fmvno_personal_details',
            cardCtaText: 'Send me one',
          },
        ],
      }),
    ]),
  // The checkout of every country opens it to change where a further SIM goes.
  'sim-migration/personal-details-page': personalDetails,
  'sim-migration/order-details-secure': (about) =>
    page('Your order', [
      orderSteps(about, 1),
      component('orderdetails', {
        freeSimLabel: 'New SIM',
        freeSimPrice: 'Free',
        grandTotalLabel: 'Total',
        ctaContinueLabel: 'Order',
        fmvnoMultiMsisdnFields: {
          heading: 'Which numbers shall move?',
          subHeading: 'Each gets a SIM of its own.',
          showToolTip: true,
          toolTipDescription: 'Numbers that have moved already aren’t in the list.',
          multiSimFreeLabel: 'Free',
        },
      }),
    ]),
  'sim-migration/sim-order-submitted': () =>
    page('Thank you!', [
      component('confirmationmessage', {
        orderIdTitle: 'Your order number is',
        orderIdSubtitle: 'Your new plural[SIM, SIMs] will be with you in two days.',
      }),
      component('text', {
        text: '<p>Put the new SIM in, and switch your phone off and on again.</p>',
        boxBgColor: '#e7f9ae',
      }),
    ]),
  'sim-migration/sim-order-failed': () =>
    page('Not ordered', [ended('That didn’t work', 'Nothing was ordered. Please try again in a moment.')]),
  'sim-migration/already-migrated': () =>
    page('All done', [
      component('text', {
        text: '<h2>You’re on the new network</h2><p>There’s nothing left to do.</p>',
        backgroundColorHexCode: '#e7f9ae',
      }),
      component('button', { text: 'Go to My Tuvora' }),
    ]),
};

/**
 * Bar of steps for the four pages of the eSIM journey that ask for something. The active step
 * counts from 0: phone passes 0, number 1, code 2 and day 3. A step added between Number and Code
 * would therefore also mean passing 3 on the code page and 4 on the day page. The opening page and
 * the pages that report a result show no bar.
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
const esimMigration: NonNullable<Feature['pages']> = {
  // The main way runs from here through phone, number, code and day to ordered. The phone page has
  // two exits: sending in the details of a phone leads to phone-noted, while continuing leads to
  // number. The number page can turn off to arriving, done-already or not-possible, depending on
  // what stands in the way of the move; the day page can end in failed or done-already instead of
  // ordered. On the page ordered, {0} is the day and {1} the place the QR code went to, so their
  // order matters.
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

/** Bringing a number from another operator. */
const numberTransfer: NonNullable<Feature['pages']> = {
  // Two numbers play a part here. The reader first gives the one that came with the Tuvora SIM and
  // confirms it with a code, and only then the old number with its PAC and a day. The first two of
  // these steps use the same component, 'verifytempmobile', told apart by the texts and the link
  // they get. The component of the PAC page, 'portinpac', also serves the eSIM journey, which
  // fills in only the day. A transfer that is under way or finished leads from there to arriving
  // or here-already rather than to ordered.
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

/**
 * With spreads, a later map replaces an earlier page of the same path without a word. The
 * written-out keys have a different prefix in each journey, so none collide, and the order of the
 * three makes no difference as long as the sitemap's opening paths differ as well.
 */
export const britishPages = { ...freeMigration, ...esimMigration, ...numberTransfer };
