import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useConsentScript } from '@/common/consent/useConsentScript';
import { onSiteOf } from '@/common/links/tokenScripts';
import { isUrl, openExternal } from '@/common/links/url';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { PageLoader } from '@/components/modal/PageLoader';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/platform/screen/WebPage';

interface ContentWebViewProps extends Omit<WebPageProps, 'html' | 'script' | 'origins' | 'hasOneWindow'> {
  /** A web address. `toAppForm` asks our own sites to leave out what the app draws around them. */
  address: string;
  /** What pages are told besides the customer's consent. Null while it is on its way: the first page waits for it. */
  script?: string | null;
  /** Asked before the view goes to another web address. Calls and mails go to their apps, and nothing else opens. */
  mayGo?(address: string): boolean;
}

/** One of our websites in the app. It knows what the customer agreed to, so it doesn't ask again. */
export function ContentWebView({ address, script = '', mayGo, onError, ...page }: ContentWebViewProps) {
  const consentScript = useConsentScript();
  const [hasFailed, setFailed] = useState(false);

  const mayLoad = (link: string) => {
    if (isUrl(link)) return mayGo?.(link) ?? true;
    void openExternal(link);
    return false;
  };

  if (hasFailed) return <BrokenPage onTryAgain={() => setFailed(false)} />;
  if (consentScript === undefined || script === null) return <PageLoader />;
  return (
    <WebPage
      loading={<PageLoader />}
      {...page}
      address={address}
      script={onSiteOf(address, consentScript) + script}
      origins={['*']}
      hasOneWindow
      mayGo={mayLoad}
      onError={(error) => {
        setFailed(true);
        onError?.(error);
      }}
    />
  );
}

/**
 * Back walks through the pages of a website before it leaves the screen. `page` is the view's `ref`; the header takes
 * `onBack={() => stepBack() || leave()}`. The phone's back key needs nothing more.
 */
export function useSiteHistory() {
  const page = useRef<WebPageHandle>(null);
  const stepBack = () => page.current?.goBack() ?? false;
  useHardwareBack(stepBack, useIsFocused());
  return { page, stepBack };
}
