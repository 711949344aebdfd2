import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';

/** Headings with their paragraphs. */
export const article = (
  { say }: Pick<PageContext, 'say'>,
  sections: [heading: Texts, text: Texts][],
): ContentNode =>
  component('text', {
    text: sections.map(([heading, text]) => `<h2>${say(heading)}</h2><p>${say(text)}</p>`).join(''),
  });

/** Questions that open to their answers, with the older look. */
export const answers = (
  { say }: Pick<PageContext, 'say'>,
  title: Texts,
  entries: [question: Texts, answer: Texts][],
) =>
  component('faq', {
    title: say(title),
    enableMultipleExpand: true,
    options: entries.map(([question, answer]) => ({
      question: say(question),
      answer: `<p>${say(answer)}</p>`,
      expandByDefault: false,
    })),
  });
