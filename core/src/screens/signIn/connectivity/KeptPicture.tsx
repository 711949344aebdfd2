import { type ReactNode, useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { ImageSvgUri, isSvgPath } from '@/components/images/ImageSvgUri';
import { fetchCached } from '@/components/images/svgCache';

/** Gets a picture of the content ready to be drawn without a connection. Fails when it isn't on the phone by then. */
export async function keepPicture(path: string): Promise<void> {
  const address = toContentUrl(path) ?? '';
  if (isSvgPath(path)) await fetchCached(address);
  else await Image.prefetch(address);
}

interface KeptPictureProps {
  /** Of the content. */
  path: string | undefined;
  size: { width: number; height: number };
  /** The app's own, for a phone that hasn't the other. */
  children: ReactNode;
}

/** A picture that has to show while the phone is offline. */
export function KeptPicture({ path, size, children }: KeptPictureProps) {
  const [isHere, setHere] = useState(path ? undefined : false);
  useEffect(() => {
    if (!path) return;
    keepPicture(path).then(
      () => setHere(true),
      () => setHere(false),
    );
  }, [path]);
  if (isHere === undefined) return <View style={size} />;
  return isHere ? <ImageSvgUri iconUri={path} svgStyle={size} imageStyle={size} /> : children;
}
