import type { ContentNode } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';

// Britain alone moves numbers to another network and fetches them with a PAC, so these pages have English only.

export const at = (path: string) => `/en/${path}.html`;

/** The end of a journey that didn't lead to its aim. */
export const ended = (title: string, body: string, button = 'Go to My Tuvora', more: ContentNode = {}) =>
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

/** For whoever asks twice for a number to be moved. */
export const movedAlready = () =>
  component('confirmationmessage', {
    migrationAlreadyExist: {
      icon: icon('check'),
      title: 'You’ve asked for this already',
      description:
        '<p>There’s an order for plural[your number, one of your numbers:] {0}. We’ll text you on the day.</p>',
      customerSupportCta: { text: 'Ask our team', style: 'outline', link: at('hilfe/kontakt-kundenservice') },
    },
  });
