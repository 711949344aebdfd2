import RenderHTML, { type RenderHTMLProps } from '@native-html/render';
import { useScreenWidth } from '@/common/screen/scale';
import { reskinFonts } from '@/theme/useReskinStyle';
import { cleanElements, leavesOut } from './allowedHtml';

export interface HtmlTextProps extends Omit<Partial<RenderHTMLProps>, 'source'> {
  html?: string | null;
}

const noTags = {};

/** Makes a link to the content arrive as "about:///en/…". */
const baseUrl = 'about:///';

/** Draws HTML with the app's own elements, and nothing that a text doesn't need. */
export function HtmlText({
  html,
  contentWidth,
  systemFonts = [],
  customHTMLElementModels = noTags,
  ...inputs
}: HtmlTextProps) {
  const screenWidth = useScreenWidth();
  if (!html) return null;
  return (
    <RenderHTML
      {...inputs}
      source={{ html, baseUrl }}
      contentWidth={contentWidth ?? screenWidth}
      systemFonts={[...systemFonts, ...reskinFonts]}
      customHTMLElementModels={customHTMLElementModels}
      enableCSSInlineProcessing
      enableUserAgentStyles
      enableExperimentalMarginCollapsing
      enableExperimentalGhostLinesPrevention
      ignoreDomNode={leavesOut(customHTMLElementModels)}
      domVisitors={cleanElements}
    />
  );
}
