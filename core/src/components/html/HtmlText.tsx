import RenderHTML, { type MixedStyleRecord, type RenderHTMLProps } from '@native-html/render';
import { useState } from 'react';
import { View } from 'react-native';
import { systemFonts as familiarFonts } from '@/common/html/rendererSettings';
import { openExternal, toContentUrl } from '@/common/links/url';
import { useScreenWidth } from '@/common/screen/scale';
import { FONTS } from '@/theme/fontTable';
import { cleanElements, leavesOut } from './allowedHtml';
import { HtmlPicture } from './HtmlPicture';
import { withLineHeights } from './lineHeights';

export interface HtmlTextProps extends Omit<Partial<RenderHTMLProps>, 'source'> {
  html?: string | null;
  /** Without the space that a first and a last paragraph keep around them, for a text in a box with its own. */
  isFlush?: boolean;
}

const knownFonts = [...familiarFonts, ...Object.values(FONTS)];

/** Editors mark old prices with it. */
const struck = { strikeThrough: { textDecorationLine: 'line-through' } } as const;
const flushClasses = { firstBlock: { marginTop: 0 }, lastBlock: { marginBottom: 0 } };

const noTags = {};

/** Where nobody says what a press on a link does: the content's own pages open on the website. */
const linksOpenOutside: RenderHTMLProps['renderersProps'] = {
  a: { onPress: (_event, link) => void openExternal(toContentUrl(link) ?? '') },
};

/** Makes a link to the content arrive as "about:///en/…". */
const baseUrl = 'about:///';

/** Draws HTML with the app's own elements, and nothing that a text doesn't need. */
export function HtmlText({
  html,
  contentWidth,
  baseStyle,
  tagsStyles,
  systemFonts = [],
  customHTMLElementModels = noTags,
  classesStyles,
  renderers,
  renderersProps,
  isFlush,
  ...inputs
}: HtmlTextProps) {
  const screenWidth = useScreenWidth();
  const [ownWidth, setOwnWidth] = useState<number>();
  if (!html) return null;
  const text = (
    <RenderHTML
      {...inputs}
      {...withLineHeights(baseStyle, tagsStyles as MixedStyleRecord)}
      source={{ html, baseUrl }}
      contentWidth={contentWidth ?? ownWidth ?? screenWidth}
      systemFonts={[...systemFonts, ...knownFonts]}
      classesStyles={{ ...struck, ...classesStyles, ...(isFlush && flushClasses) }}
      customHTMLElementModels={customHTMLElementModels}
      renderers={{ img: HtmlPicture, ...renderers }}
      renderersProps={{ ...linksOpenOutside, ...renderersProps }}
      enableCSSInlineProcessing
      enableUserAgentStyles
      enableExperimentalMarginCollapsing
      enableExperimentalGhostLinesPrevention
      ignoreDomNode={leavesOut(customHTMLElementModels)}
      domVisitors={cleanElements}
    />
  );
  // Pictures may be as wide as the text, which its place decides.
  if (contentWidth || !/<img/i.test(html)) return text;
  return <View onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}>{text}</View>;
}
