import type { Feature } from '@sandbox/core/feature';

/** The token that pages of the website take as a cookie when the app shows them. */
export const webTokens: Feature = {
  rest(app) {
    app.get('/get-public-auth-token', (context) => context.text(`public.${context.get('world').id}`));
  },
};
