/*
 * Serves one page with a form whose script posts a made-up push message to a BroadcastChannel
 * named push. The server takes no part in the delivery: the message goes from page to page in the
 * browser, and just to pages of the same origin that listen on that channel.
 */
import type { Feature } from '../core/feature';
import { servicePage } from './servicePage';

const style = `form{display:grid;gap:16px;max-width:480px}label{display:grid;gap:4px;font-weight:600}
input,textarea{font:inherit;padding:10px;border:1px solid #c3c9d5;border-radius:8px}
fieldset{display:flex;gap:12px;border:0;padding:0;margin:0}`;

/**
 * The clicked button decides tapped: Deliver has an empty value and gives false, "yes" gives true.
 * FormData is built without the button, so it carries the four fields alone.
 */
const body = `<h1>Send a push message</h1>
<p>It reaches every page of this browser that has the app open.</p>
<form>
<label>Title<input name="title" value="Your data is running low"></label>
<label>Text<textarea name="body">80 % of your data is used. Add more in a minute.</textarea></label>
<label>Opens (link value)<input name="type" value="bolt_on"></label>
<label>Page path, if the link needs one<input name="link" value=""></label>
<fieldset><button name="tapped" value="">Deliver</button><button name="tapped" value="yes">Tap on it</button></fieldset>
</form><p role="status"></p>
<script>
document.querySelector('form').onsubmit = (event) => {
  event.preventDefault();
  const { title, body, type, link } = Object.fromEntries(new FormData(event.target));
  const message = { notification: { title, body }, data: { type, link } };
  new BroadcastChannel('push').postMessage({ message, tapped: Boolean(event.submitter?.value) });
  document.querySelector('[role=status]').textContent = 'Sent at ' + new Date().toLocaleTimeString();
};
</script>`;

/** A page from which push messages are sent to the app in the same browser. */
export const push: Feature = {
  services(app) {
    app.get('/push', (context) => servicePage(context, { title: 'Push messages', body, style }));
  },
};
