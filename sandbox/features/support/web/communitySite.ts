/*
 * Serves the community's pages, a list of topics and one page for each, together with the token by
 * which they know a customer. The rest route hands out a token made of the customer's crmId; the
 * list reads it back from a cookie and looks for the customer whose token would be the same. That
 * changes the greeting alone, as the topics are fixed in the code and open to guests too.
 */
import type { Env, Feature, PageContext } from '@sandbox/core/feature';
import { picture } from '@sandbox/features/pictures/pictures';
import { escapeHtml } from '@sandbox/features/services/servicePage';
import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { card, clubPage } from './clubPage';

/**
 * With the /services prefix, which the routes below leave out.
 */
const HOME = '/services/community';

/** The whole address: the community lies on a host of its own. */
export const communityAddress = ({ origin }: Pick<PageContext, 'origin'>) => origin + HOME;

/**
 * The key is the last part of the topic's address, so esim is found at /services/community/esim.
 * The cards follow the order of this record.
 */
const topics: Record<string, { title: string; question: string; answers: [name: string, text: string][] }> = {
  esim: {
    title: 'eSIM on a new phone?',
    question: 'I’m getting a new phone on Saturday. How does my eSIM move over?',
    answers: [
      ['Maya', 'Order a new QR code in the app. Mine worked in two minutes.'],
      ['Ben', 'Keep the old phone on until the new one has signal.'],
    ],
  },
  switzerland: {
    title: 'Data in Switzerland',
    question: 'We’re driving to Italy through Switzerland. Does my plan work there?',
    answers: [
      ['Tom', 'It isn’t in the EU. Take the travel add-on before the border.'],
      ['Aisha', 'Or switch data off for the two hours, that’s what we did.'],
    ],
  },
  number: {
    title: 'How long does it take to bring a number?',
    question: 'I’ve got my PAC code. When will my old number work on the new SIM?',
    answers: [['Priya', 'One working day for me. You get a text when it starts.']],
  },
};

/** The customer whom the app's cookie names. */
function visitor(context: Context<Env>) {
  const token = getCookie(context, 'ukcsession');
  // Without the cookie the token is undefined and equals no string, so nobody is found.
  return context.get('world').customers.find(({ crmId }) => token === `community.${crmId}`);
}

/** The site of the community, where customers help each other. It greets those who come from the app. */
export const communitySite: Feature = {
  rest(app) {
    app.get('/integrations/sog/get-auth-token', (context) => {
      const customer = context.get('customer');
      if (!customer) return context.json({ code: 'NOT_SIGNED_IN', message: 'Nobody is signed in.' }, 403);
      return context.json({ token: `community.${customer.crmId}` });
    });
  },
  services(app) {
    app.get('/community', (context) => {
      const name = visitor(context)?.firstName;
      // One answer takes the singular: the card of number says “1 answer”, that of esim “2
      // answers”.
      const cards = Object.entries(topics).map(([id, { title, answers }]) =>
        card(`${HOME}/${id}`, title, answers.length === 1 ? '1 answer' : `${answers.length} answers`),
      );
      // The name goes in as it is, because clubPage escapes the title. It doesn't escape the body,
      // so texts put there have to be escaped before.
      return clubPage(context, {
        title: name ? `Welcome back, ${name}` : 'The Tuvora community',
        body: `<img src="/gb${picture('refer')}" alt=""><p>${
          name ? 'What do you want to know today?' : 'Read what others ask. To answer, log in to the app.'
        }</p>${cards.join('')}`,
      });
    });
    app.get('/community/:topic', (context) => {
      const topic = topics[context.req.param('topic')];
      if (!topic) return context.notFound();
      const answers = topic.answers.map(
        ([name, text]) => `<div class="card">${escapeHtml(name)}<p>${escapeHtml(text)}</p></div>`,
      );
      const body = `<p>${escapeHtml(topic.question)}</p>${answers.join('')}<p><a href="${HOME}">All questions</a></p>`;
      return clubPage(context, { title: topic.title, body });
    });
  },
};
