/*
 * Lets a tester send a push message from one browser page to the app open in another. The app
 * first reports its token through the mutation, and the latest report decides whose phone this is.
 * Sending the form then stores the message in that customer’s inbox and returns the push itself,
 * which the page passes on to the app over a BroadcastChannel. The reports live in the world,
 * shared by the mutation and the routes.
 */
import type { Customer } from '@sandbox/core/customers';
import { type Feature, signedIn } from '@sandbox/core/feature';
import { sendTo } from '@sandbox/core/inbox';
import type { World } from '@sandbox/core/world';
import { servicePage } from './servicePage';

const style = `form{display:grid;gap:16px;max-width:480px}label{display:grid;gap:4px;font-weight:600}
input,textarea{font:inherit;padding:10px;border:1px solid #c3c9d5;border-radius:8px}
fieldset{display:flex;gap:12px;border:0;padding:0;margin:0}`;

/**
 * The server only prepares the message; the script delivers it on the channel “push” and waits for
 * a reply on “push answers”. The listener is set in the same turn as the sending, so a quick reply
 * isn’t lost. After 1.5 seconds the timer settles the promise with undefined, which has its own
 * text in faults, as false has; true has none and shows the time. FormData leaves out the pressed
 * button, so tapped goes to the app but not to the server.
 */
const body = `<h1>Send a push message</h1>
<p>It reaches every page of this browser that has the app open, and the inbox of whoever signed in there last.</p>
<form>
<label>Title<input name="title" value="Your data is running low"></label>
<label>Text<textarea name="body">80% of your data is used. Add more in a minute.</textarea></label>
<label>Opens (link value)<input name="type" value="bolt_on"></label>
<label>Page path, if the link needs one<input name="link" value=""></label>
<fieldset><button name="tapped" value="">Deliver</button><button name="tapped" value="yes">Tap on it</button></fieldset>
</form><p role="status"></p>
<p><a href="/services/push/reports">What the app reported about this phone</a></p>
<script>
const answers = new BroadcastChannel('push answers');
/** Whether the app may show messages; undefined where no page has it open. */
const isAllowed = () => new Promise((tell) => {
  answers.onmessage = ({ data }) => tell(data.isAllowed);
  setTimeout(tell, 1500);
});
const faults = new Map([
  [undefined, 'Nothing showed: no page of this browser has the app open.'],
  [false, 'Nothing arrived: the app may not send messages in this browser. Sign in, and say yes when the dashboard offers them. If you’ve refused them, start afresh in a private window.'],
]);
document.querySelector('form').onsubmit = async (event) => {
  event.preventDefault();
  const tapped = Boolean(event.submitter?.value);
  const body = JSON.stringify(Object.fromEntries(new FormData(event.target)));
  const message = await fetch('/services/push', { method: 'POST', body }).then((answer) => answer.json());
  new BroadcastChannel('push').postMessage({ message, tapped });
  const fault = faults.get(await isAllowed());
  document.querySelector('[role=status]').textContent = fault ?? 'Sent at ' + new Date().toLocaleTimeString();
};
</script>`;

/** Where messages reach a customer: the app tells at each visit, and from abroad. */
interface TokenReport {
  crmId: string;
  /** "clearToken" ends the messages. */
  token: string;
  country: string;
  roamingCountry?: string;
  userAgent?: string;
}

const reportsIn = (world: World) => world.part('push token reports', (): TokenReport[] => []);

/** Whose messages the phone shows. */
function ownerOfPhone(world: World): Customer | undefined {
  // Only the last report counts, since a phone has one user at a time. Before the first report
  // both values are undefined, and no customer is found.
  const { crmId, token } = reportsIn(world).at(-1) ?? {};
  // A cleared token ends it: earlier reports aren’t consulted, even if they hold a usable one.
  return token === 'clearToken' ? undefined : world.customers.find((customer) => customer.crmId === crmId);
}

/** A page from which push messages are sent to the app in the same browser, and what the app reported for them. */
export const push: Feature = {
  schema: /* GraphQL */ `
    extend type Mutation {
      updateUserNotificationToken(token: String!, country: String!, roamingCountry: String): TokenAnswer!
    }
    type TokenAnswer {
      message: String!
    }
  `,
  resolvers: {
    updateUserNotificationToken(report: Pick<TokenReport, 'token' | 'country' | 'roamingCountry'>, call) {
      const { crmId } = signedIn(call);
      // Appends to the world’s own list, so the reports page shows the whole sequence and not just
      // the latest.
      reportsIn(call.world).push({ crmId, ...report, userAgent: call.header('user-agent') });
      return { message: 'Token updated successfully' };
    },
  },
  services(app) {
    app.get('/push', (context) => servicePage(context, { title: 'Push messages', body, style }));
    app.get('/push/reports', (context) => context.json(reportsIn(context.get('world'))));
    app.post('/push', async (context) => {
      const { title = '', body: text = '', type, link } = await context.req.json<Record<string, string>>();
      const world = context.get('world');
      const owner = ownerOfPhone(world);
      // An empty form field arrives as an empty string, which ?? would keep; || turns it into null
      // for the inbox. The push data below keeps type and link as they were sent.
      const action = { type: type || null, product: null, link: link || null };
      // With no owner nothing reaches an inbox, but the push is still returned, without a
      // messageId.
      const message = owner && sendTo(world, owner, { title, message: text, action });
      return context.json({
        notification: { title, body: text },
        data: { type, link, ...(message?.messageId && { messageId: message.messageId }) },
      });
    });
  },
};
