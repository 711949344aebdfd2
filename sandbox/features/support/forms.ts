import type { Feature } from '@sandbox/core/feature';

/** Takes the forms of content pages. Each names its own path below "/forms". */
export const forms: Feature = {
  rest(app) {
    app.post('/forms/:name', async (context) => {
      const fields = await context.req.parseBody();
      context
        .get('world')
        .part<unknown[]>('forms', () => [])
        .push({ form: context.req.param('name'), fields });
      return context.json({ received: true });
    });
  },
};
