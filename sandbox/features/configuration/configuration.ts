import { merge } from '@sandbox/core/content';
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import type { GlobalConfiguration } from '@/content/configJs';
import { messages, surveys } from './messages';
import { modals } from './modals';
import { payments } from './payments';
import { formats, links, switches } from './rules';

const whole = (page: PageContext): GlobalConfiguration => ({
  ...formats(page),
  ...switches(page),
  ...links(page),
  ...messages(page),
  ...surveys(page),
  ...modals(page),
  ...payments(page),
});

/**
 * The country's configuration for the whole app. To try a switch, send the part that shall be different:
 *
 *     POST /services/configuration   {"applicationConfigs": {"reskinConfigs": {"isEnabled": false}}}
 */
export const configuration: Feature = {
  configuration: (page) =>
    merge(
      { ...whole(page) },
      page.world.part<ContentNode>('configuration', () => ({})),
    ),
  services(app) {
    app.post('/configuration', async (context) => {
      const wishes = context.get('world').part<ContentNode>('configuration', () => ({}));
      return context.json(merge(wishes, await context.req.json<ContentNode>()));
    });
  },
};
