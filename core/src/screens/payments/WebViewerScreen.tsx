import { useEffect, useEffectEvent, useRef } from 'react';
import { Config } from '@/common/config/config';
import { isUrl } from '@/common/links/url';
import type { PaymentReturn } from '@/common/purchase/paymentReturn';
import { Browser } from '@/components/browser/Browser';
import { Screen } from '@/components/layout/Screen';
import { AppLoader } from '@/components/modal/AppLoader';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { LinkedDocument } from './browser/LinkedDocument';
import { useMethodUpdate } from './browser/useMethodUpdate';

/** What is no whole address is a path on the content host, and can name no other. */
const addressOf = (item: string) => (isUrl(item) ? item : `${Config.aemUrl}/${item.replace(/^\/+/, '')}`);

const isDocument = (address: string) => /^[^?#]*\.pdf($|[?#])/i.test(address);

/** The app's own browser: for pages and documents that a text links to, and for the pages of banks. */
export function WebViewerScreen(props: ScreenProps<'WebViewerScreen'>) {
  const { navigation, route } = props;
  const { item, isPaymentView, isPaymentMethodUpdate, scrollEnable, paymentCallback } = route.params ?? {};
  const { update, isUpdating } = useMethodUpdate(props);
  const result = useRef<string>(undefined);

  // The caller hears once the browser has gone, however that came: by a return, the header, a key or a gesture.
  const answer = useEffectEvent(() => !isPaymentMethodUpdate && paymentCallback?.(result.current));
  useEffect(() => () => void answer(), []);

  const onReturn = ({ isCancelled, redirectResult }: PaymentReturn) => {
    result.current = redirectResult;
    if (isPaymentMethodUpdate && !isCancelled) update(redirectResult);
    else if (isPaymentMethodUpdate || paymentCallback) moveTo(navigation, 'back');
  };

  const address = item ? addressOf(item) : '';
  const showsDocument = !isPaymentView && isDocument(address);
  return (
    <Screen title={isPaymentView ? ' ' : 'IAP Browser'} ground="tinted" scrolls={false}>
      {showsDocument && <LinkedDocument address={address} />}
      {!showsDocument && (
        <Browser
          webURL={address}
          isPaymentView={isPaymentView}
          scrollEnable={scrollEnable}
          onReturn={onReturn}
        />
      )}
      {isUpdating && <AppLoader isTextVisible />}
    </Screen>
  );
}
