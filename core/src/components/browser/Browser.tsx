import { useRef, useState } from 'react';
import { useConsentScript } from '@/common/consent/useConsentScript';
import { returnUrls } from '@/common/constants/payments';
import { openOtherApp } from '@/common/links/otherApps';
import { isUrl } from '@/common/links/url';
import { isSafePaymentPage, type PaymentReturn, readPaymentReturn } from '@/common/purchase/paymentReturn';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { AppLoader } from '@/components/modal/AppLoader';
import { WebPage, type WebPageHandle } from '@/platform/screen/WebPage';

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
  const page = useRef<WebPageHandle>(null);
  const hasReturned = useRef(false);
  const [hasFailed, setFailed] = useState(false);
  const isAllowed = (address: string) => !isPaymentView || isSafePaymentPage(address);

  /** Banks let their customers agree in an app of their own. */
  async function openBankApp(address: string) {
    const standIn = await openOtherApp(address);
    if (standIn && isAllowed(standIn)) page.current?.goTo(standIn);
  }

  const mayGo = (address: string) => {
    const paymentReturn = readPaymentReturn(address);
    if (paymentReturn && !hasReturned.current) {
      hasReturned.current = true;
      onReturn(paymentReturn);
    }
    if (paymentReturn) return false;
    if (isUrl(address)) return isAllowed(address);
    if (!isPaymentView || address === 'about:blank') return true;
    void openBankApp(address);
    return false;
  };

  if (hasFailed || !isAllowed(webURL)) return <BrokenPage onTryAgain={() => setFailed(false)} />;
  if (script === undefined) return <AppLoader />;
  return (
    <WebPage
      ref={page}
      address={webURL}
      script={script}
      // The phone's own way to other apps knows none but those that this app declares.
      origins={isPaymentView ? [...origins, '*'] : origins}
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
