import { type Feature, GatewayError } from '@sandbox/core/feature';
import type { World } from '@sandbox/core/world';

const PREFIX = 'turnstile.';

/** The provider's script, with the two calls that the app makes. Each run gives another token. */
const script = `
let widget;
window.turnstile = {
  render(_, settings) {
    if (!settings.sitekey) throw new Error('The site key is missing.');
    widget = settings;
  },
  execute() {
    setTimeout(() => widget.callback('${PREFIX}' + Math.random().toString(36).slice(2)), 200);
  },
};`;

/** A token counts once. Forms that run no captcha send none, and pass. */
export function spendToken(world: World, token: string | null | undefined) {
  if (!token) return;
  const spent = world.part('spentCaptchaTokens', () => new Set<string>());
  if (!token.startsWith(PREFIX) || spent.has(token)) {
    throw new GatewayError('The captcha token is not valid.', { code: 'captcha_required' });
  }
  spent.add(token);
}

/** The challenge host of the captcha that asks the customer nothing. */
export const invisibleCaptcha: Feature = {
  services(app) {
    app.get('/challenges/turnstile/v0/api.js', (context) =>
      context.body(script, 200, { 'content-type': 'text/javascript' }),
    );
  },
};
