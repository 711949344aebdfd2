import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Width by height of a remote picture; `initial` until it is known, and when it can't be. */
export function useImageAspectRatio(address: string | undefined, initial?: number): number {
  const [known, setKnown] = useState<{ address: string; ratio: number }>();
  useEffect(() => {
    if (!address) return;
    let isCurrent = true;
    Image.getSize(
      address,
      (width, height) => isCurrent && width > 0 && height > 0 && setKnown({ address, ratio: width / height }),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return (known?.address === address && known?.ratio) || initial || 1;
}
