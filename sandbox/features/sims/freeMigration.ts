/*
 * Holds the pages of one journey, from the offer of a new SIM through the personal details and the
 * order to its outcome: submitted, failed or already moved. Each entry ties a path to a function
 * that builds the page when it is called. The texts written here are plain English strings and
 * don't go through a page context; only the personal details come from the checkout, which builds
 * them itself. The failed and already-moved endings take their blocks from the British pages.
 */
import type { Feature } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { personalDetails } from '../checkout/checkoutPages';
import { picture } from '../pictures/pictures';
import { questions } from '../shop/blocks/blocks';
import { sitemap } from '../site/sitemap';
import { ended, movedAlready } from './britishPages';

/**
 * Spread into the text blocks of the submitted and already-migrated pages, so both name the same
 * kinds of user. The spread copies the two fields but not the lists in them: changing a list in
 * place would change it for both pages. The text on the first page names app_user instead and
 * doesn't use this.
 */
const forCustomers = { showUserType: ['prepaid', 'postpaid'], hideUserType: [] };

/** A SIM card for the new network, free of charge. */
export const freeMigration: NonNullable<Feature['pages']> = {
  // The path comes from the sitemap, while the later steps have theirs written out, so a change in
  // the sitemap moves this page alone. The one card leads on through its appNavigationLink, an app
  // target rather than one of the paths below.
  [sitemap.simMigration[0]]: () =>
    page('A better network', [
      component('image', { mobileImage: picture('network'), src: picture('network') }),
      component('text', {
        text: '<h2>We’re moving to a faster network</h2><p>Your number, plan and credit come with you.</p>',
        showUserType: ['app_user'],
        backgroundColorHexCode: '#e7f9ae',
      }),
      component('selection', {
        heading: 'All you need is a new SIM',
        subheading: 'It’s free, and at your door in two working days.',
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
      questions('Good questions', [
        ['Does my number change?', 'No. Your plan and your credit stay as well.'],
        ['When do I put the new SIM in?', 'As soon as it’s there. Your old one stops a day later.'],
      ]),
    ]),
  // The checkout of every country opens it to change where a further SIM goes.
  'sim-migration/personal-details-page': personalDetails,
  'sim-migration/order-details-secure': () =>
    page('Your order', [
      component('orderdetails', {
        freeSimLabel: 'New SIM',
        freeSimPrice: 'Free',
        grandTotalLabel: 'Total',
        ctaContinueLabel: 'Order',
        fmvnoMultiMsisdnFields: {
          heading: 'Which numbers should move?',
          subHeading: 'Each gets a SIM of its own.',
          showToolTip: true,
          toolTipDescription: 'Numbers that have moved already aren’t in the list.',
          multiSimFreeLabel: 'New SIMs',
        },
      }),
    ]),
  'sim-migration/sim-order-submitted': () =>
    page('Thank you!', [
      component('confirmationmessage', {
        orderIdTitle: 'Your order number is',
        orderIdSubtitle: 'Your new plural[SIM, SIMs] will be with you in two working days.',
      }),
      component('text', {
        text: '<p>Put the new SIM in, and switch your phone off and on again.</p>',
        boxBgColor: '#e7f9ae',
        ...forCustomers,
      }),
    ]),
  'sim-migration/sim-order-failed': () =>
    page('Not ordered', [
      ended('That didn’t work', 'We couldn’t take your order. Please try again in a moment.'),
    ]),
  'sim-migration/already-migrated': () =>
    page('All done', [
      component('text', {
        text: '<h2>You’re all set</h2><p>Your new SIM is on its way, or your number has moved already. There’s nothing left to do.</p>',
        ...forCustomers,
        backgroundColorHexCode: '#e7f9ae',
      }),
      component('button', { text: 'Go to My Tuvora' }),
      // The move to an eSIM ends here too.
      movedAlready(),
    ]),
};
