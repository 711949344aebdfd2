/*
 * Chooses how a picture in a text is drawn: an SVG goes to the app's own cached component,
 * anything else to the library's renderer for `img`.
 */
import { type CustomBlockRenderer, useInternalRenderer } from '@native-html/render';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { isSvgPath } from '@/components/images/ImageSvgUri';

/** A picture of a text. Phones know no drawings of their own. */
export const HtmlPicture: CustomBlockRenderer = (props) => {
  const { Renderer, rendererProps } = useInternalRenderer('img', props);
  const { src, alt, width, height } = props.tnode.attributes;
  if (!isSvgPath(src)) return <Renderer {...rendererProps} />;
  // "120px" by "80" gives 120 by 80. With either one missing, the drawing is fitted instead.
  const size = width && height ? { width: Number.parseFloat(width), height: Number.parseFloat(height) } : {};
  return <CachedSvgUri uri={src} label={alt} isFitted={!size.width} {...size} />;
};
