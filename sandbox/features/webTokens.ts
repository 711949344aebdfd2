import type { Feature } from '../core/feature';

/** The tokens that pages of the web site take as a cookie when the app shows them. */
export const webTokens: Feature = {
  rest(app) {
    app.get('/get-public-auth-token', (context) => context.text(`public.${context.get('world').id}`));
    app.get('/integrations/sog/get-auth-token', (context) => {
      const customer = context.get('customer');
      return context.json(customer ? { token: `community.${customer.crmId}` } : {});
    });
  },
};
