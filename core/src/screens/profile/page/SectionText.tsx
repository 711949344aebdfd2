import { linksOutside } from '@/components/cards/linksOutside';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';

/** A text of the content inside a section. Its links open outside the app, so that the ticks stay. */
export const SectionText = ({ html }: { html: string | undefined }) =>
  html ? <AppHtmlRenderer source={{ html }} isFlush renderersProps={linksOutside} /> : null;
