import { HtmlText, type HtmlTextProps } from './HtmlText';
import { type TextLook, useTextLook } from './textLook';

export interface AppHtmlRendererProps
  extends TextLook,
    Omit<HtmlTextProps, 'html' | 'classesStyles' | keyof TextLook> {
  source?: { html?: string | null };
}

/** A text of the content. Its links open outside the app, unless `renderersProps` says what a press on one does. */
export function AppHtmlRenderer({
  source,
  tagsStyles,
  reskinTags,
  baseStyle,
  isReskinDisabled,
  ...inputs
}: AppHtmlRendererProps) {
  const look = useTextLook(
    { tagsStyles, reskinTags, baseStyle, isReskinDisabled },
    { paddingHorizontal: 20 },
  );
  return <HtmlText {...inputs} {...look} html={source?.html} />;
}
