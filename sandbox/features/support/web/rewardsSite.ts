/*
 * Lets customers with a plan into the rewards site and draws its pages. The mutation
 * redirectToRewards makes a random token, files a Member under it and answers with an address that
 * holds the token; opening it turns the token into a cookie and goes on to the start page. From
 * then on requests find their Member through the cookie, and show draws the page for those it
 * finds and asks the others to log in. The chosen taste is kept on the Member.
 */
import type { Customer } from '@sandbox/core/customers';
import { type Env, type Feature, signedIn } from '@sandbox/core/feature';
import { linesOf } from '@sandbox/core/lines';
import type { World } from '@sandbox/core/world';
import { picture } from '@sandbox/features/pictures/pictures';
import { escapeHtml } from '@sandbox/features/services/servicePage';
import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { card, clubPage } from './clubPage';

/**
 * Ends with a slash because the other paths are joined straight onto it. It's also the path of the
 * cookie, which so covers everything below.
 */
const HOME = '/services/rewards/';
const PROFILE = `${HOME}account/update-profile`;
const MEMBER = 'rewards_member';

/**
 * There is one for each token, not for each customer: a second pass through the gateway starts
 * without a taste.
 */
interface Member {
  customer: Customer;
  /** Told by the app, which draws the head itself. */
  isInApp?: boolean;
  taste?: string;
}

/** Who may come in, by the token that the gateway gave them. */
const membersOf = (world: World) => world.part('rewards members', () => new Map<string, Member>());

const offers: Record<string, { title: string; text: string; how: string }> = {
  coffee: {
    title: 'A coffee on Fridays',
    text: 'On us, at more than 900 cafés.',
    how: 'Show this page at the till before noon. One cup a week, in any size.',
  },
  cinema: {
    title: 'Two for one at the cinema',
    text: 'Every Tuesday and Wednesday.',
    how: 'Book for two with the code TUVORA2 and pay for one. Good in every partner cinema.',
  },
  data: {
    title: '2 GB on top',
    text: 'A thank-you for each half year with us.',
    how: 'We add the data automatically, on the day your next plan starts.',
  },
};

/**
 * Each word is both the label of a card and the last part of its address, so it must fit into a
 * path as it stands.
 */
const tastes = ['Coffee', 'Films', 'Sport', 'Music'];

const member = (context: Context<Env>): Member | undefined =>
  membersOf(context.get('world')).get(getCookie(context, MEMBER) ?? '');

function show(context: Context<Env>, title: string, body: string) {
  const known = member(context);
  if (!known) {
    context.status(403);
    const text = '<p>Open Rewards from the Tuvora app, and we’ll know who you are.</p>';
    return clubPage(context, { title: 'Please log in', body: text });
  }
  // Sticks once set, as the links within the site don't carry the parameter on. Its mere presence
  // counts, so ?app= is enough.
  known.isInApp ||= context.req.query('app') !== undefined;
  const head = known.isInApp ? '' : `<b>Tuvora Rewards</b><a href="/">Get the app</a>`;
  return clubPage(context, { title, body, head });
}

/** The site of the rewards programme. The gateway lets in whoever has a plan. */
export const rewardsSite: Feature = {
  schema: /* GraphQL */ `
    extend type Mutation {
      redirectToRewards(paymentCheckEnabled: Boolean): RewardsDoor!
    }
    type RewardsDoor {
      loginUrl: String
      accessDenied: Boolean!
    }
  `,
  resolvers: {
    redirectToRewards(_, call) {
      const customer = signedIn(call);
      // One line with a plan is enough. Without any, no token is made.
      if (!linesOf(call.world, customer).some(({ plans }) => plans.length))
        return { loginUrl: null, accessDenied: true };
      const token = crypto.randomUUID();
      membersOf(call.world).set(token, { customer });
      return { loginUrl: `${call.origin}${HOME}auth/token/${token}`, accessDenied: false };
    },
  },
  services(app) {
    app.get('/rewards/auth/token/:token', (context) => {
      setCookie(context, MEMBER, context.req.param('token'), { path: HOME, httpOnly: true });
      return context.redirect(HOME);
    });

    app.get('/rewards/', (context) => {
      // Without a member the greeting below would read “Hello undefined”, but show looks the
      // member up again and draws its own page instead.
      const { customer, taste } = member(context) ?? {};
      const cards = Object.entries(offers).map(([name, { title, text }]) =>
        card(`${HOME}offers/${name}`, title, text),
      );
      const ownTaste = taste ? `You like ${escapeHtml(taste.toLowerCase())}. ` : '';
      return show(
        context,
        `Hello ${customer?.firstName}`,
        `<img src="/gb${picture('rewards')}" alt=""><p>Pick what you like. It’s all yours.</p>
${cards.join('')}<p>${ownTaste}<a href="${PROFILE}">Update my profile</a></p>`,
      );
    });

    app.get('/rewards/offers/:name', (context) => {
      const offer = offers[context.req.param('name')];
      if (!offer) return context.notFound();
      const back = `<p><a href="${HOME}">All rewards</a> · <a href="${PROFILE}">Update my profile</a></p>`;
      return show(context, offer.title, `<p>${offer.text}</p><p>${offer.how}</p>${back}`);
    });

    app.get('/rewards/account/update-profile', (context) =>
      show(
        context,
        'What do you like most?',
        tastes.map((taste) => card(`${HOME}account/likes/${taste}`, taste, '')).join(''),
      ),
    );
    app.get('/rewards/account/likes/:taste', (context) => {
      const known = member(context);
      const taste = context.req.param('taste');
      // Only a word from the list is saved, spelled alike: Coffee counts, coffee doesn't. A
      // stranger's choice is dropped, and the start page then asks them to log in.
      if (known && tastes.includes(taste)) known.taste = taste;
      return context.redirect(HOME);
    });
  },
};
