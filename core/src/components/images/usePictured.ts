import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { wait } from '@/common/device/retries';
import { toContentUrl } from '@/common/links/url';
import { isSvgPath } from './ImageSvgUri';
import { fetchCached } from './svgCache';

const LONGEST_WAIT = 1000;

/**
 * Whether a picture of the content is here, or won't be soon. A pop-up that grew when its picture came would move its
 * buttons away from under a finger.
 */
export function usePictured(path: string | undefined): boolean {
  const address = path && toContentUrl(path);
  const [isReady, setReady] = useState(!address);
  useEffect(() => {
    if (!address) return;
    const loading = isSvgPath(address) ? fetchCached(address) : Image.prefetch(address);
    const show = () => setReady(true);
    Promise.race([loading, wait(LONGEST_WAIT)]).then(show, show);
  }, [address]);
  return isReady;
}
