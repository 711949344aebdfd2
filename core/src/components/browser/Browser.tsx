import { useRef, useState } from 'react';
import { useConsentScript } from '@/common/consent/useConsentScript';
import { returnUrls } from '@/common/constants/payments';
import { isUrl } from '@/common/links/url';
import { isSafePaymentPage, type PaymentReturn, readPaymentReturn } from '@/common/purchase/paymentReturn';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { AppLoader } from '@/components/modal/AppLoader';
import { WebPage } from '@/platform/screen/WebPage';

interface BrowserProps {
  webURL: string;
  /** A page of a bank or a payment provider: it is told nothing of the customer's consent, and must be https. */
  isPaymentView?: boolean;
  scrollEnable?: boolean;
  /** The page has come back to the app. Called once. */
  onReturn(paymentReturn: PaymentReturn): void;
}

const origins = ['https://', 'http://', ...Object.values(returnUrls)];

/** A web page that may lead back to the app, as those of banks do. */
export function Browser({ webURL, isPaymentView = false, scrollEnable = false, onReturn }: BrowserProps) {
  const script = useConsentScript(!isPaymentView);
  const hasReturned = useRef(false);
  const [hasFailed, setFailed] = useState(false);
  const isAllowed = (address: string) => !isPaymentView || isSafePaymentPage(address);

  const mayGo = (address: string) => {
    const paymentReturn = readPaymentReturn(address);
    if (!paymentReturn) return !isUrl(address) || isAllowed(address);
    if (!hasReturned.current) {
      hasReturned.current = true;
      onReturn(paymentReturn);
    }
    return false;
  };

  if (hasFailed || !isAllowed(webURL)) return <BrokenPage onTryAgain={() => setFailed(false)} />;
  if (script === undefined) return <AppLoader />;
  return (
    <WebPage
      address={webURL}
      script={script}
      origins={origins}
      isCached={false}
      scrolls={scrollEnable}
      opensWindows
      mayGo={mayGo}
      // A phone calls it an error when the way back to the app is stopped.
      onError={() => setFailed(!hasReturned.current)}
      loading={<AppLoader />}
    />
  );
}
