import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Width by height of a remote picture; `initial` until it is known, and when it can't be. */
export function useImageAspectRatio(address: string | undefined, initial?: number): number {
  const [ratio, setRatio] = useState(initial || 1);
  useEffect(() => {
    if (!address) return;
    let isCurrent = true;
    Image.getSize(
      address,
      (width, height) => isCurrent && width > 0 && height > 0 && setRatio(width / height),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return ratio;
}
