import type { Feature } from '@sandbox/core/feature';

/** The targeting service. Its visitors are in the control group: they see every page as it was written. */
export const targeting: Feature = {
  services(app) {
    app.post('/targeting', async (context) => {
      const { execute } = await context.req.json<{
        execute: { mboxes: { name: string; index: number }[] };
      }>();
      const responseTokens = {
        'activity.id': '1001',
        'activity.name': 'Control group',
        'experience.id': '0',
        'experience.name': 'Original',
        'option.id': '1',
        'option.name': 'Original',
      };
      const mboxes = execute.mboxes.map((mbox) => ({ ...mbox, options: [{ content: {}, responseTokens }] }));
      return context.json({ execute: { mboxes } });
    });
  },
};
