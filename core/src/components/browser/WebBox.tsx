import { useState } from 'react';
import { BrokenBox } from '@/components/layout/BrokenBox';
import { PAGE_LOST } from '@/platform/screen/framingPage';
import { WebPage, type WebPageProps } from '@/platform/screen/WebPage';

/** A web page in a part of the screen. One that can't be reached can be tried again. */
export function WebBox({ onMessage, ...page }: Omit<WebPageProps, 'onError'>) {
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return <BrokenBox onTryAgain={() => setFailed(false)} />;
  return (
    <WebPage
      {...page}
      onMessage={(text) => (text === PAGE_LOST ? setFailed(true) : onMessage?.(text))}
      onError={() => setFailed(true)}
    />
  );
}
