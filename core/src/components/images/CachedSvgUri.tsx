import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { SvgMarkup, type SvgMarkupProps } from './SvgMarkup';
import { fetchCached, SVGCacheService } from './svgCache';

export interface CachedSvgUriProps extends Omit<SvgMarkupProps, 'xml'> {
  uri?: string;
  iconColor?: string;
  /** What a screen reader says. Without it the picture is decoration. */
  label?: string;
  /** Draws also what speaks of HTML somewhere, as in the name of a namespace. */
  drawsAll?: boolean;
}

/** A picture whose size is known keeps its room free, so that nothing moves when it arrives. */
const roomOf = ({ width, height }: Pick<SvgMarkupProps, 'width' | 'height'>) =>
  typeof width === 'number' && typeof height === 'number' ? { width, height } : undefined;

/** Draws the SVG of an address once it is here. Until then, and when there is none, its box is empty. */
export function CachedSvgUri({
  uri,
  iconColor,
  color = iconColor,
  label,
  drawsAll,
  ...root
}: CachedSvgUriProps) {
  const [xml, setXml] = useState(() => SVGCacheService.peek(uri));

  useEffect(() => {
    let isCurrent = true;
    const show = (text: string | undefined) => isCurrent && setXml(text);
    if (uri) fetchCached(uri).then(show, () => undefined);
    else show(undefined);
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return (
    <View
      collapsable={false}
      style={root.isFitted ? { flexShrink: 1 } : !xml && roomOf(root)}
      testID={uri && `${uri.replace(Config.aemUrl ?? '', '')}-icon`}
      {...(label && { accessible: true, role: 'img', 'aria-label': label })}
    >
      {xml && (drawsAll || !xml.includes('html')) ? <SvgMarkup xml={xml} color={color} {...root} /> : null}
    </View>
  );
}
