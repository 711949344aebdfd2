import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useConsentScript } from '@/common/consent/useConsentScript';
import { appendUTMLinkParameter } from '@/common/links/linkParameters';
import { isUrl, openExternal, toContentUrl } from '@/common/links/url';
import { Screen } from '@/components/layout/Screen';
import { AppLoader } from '@/components/modal/AppLoader';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { useHardwareBack } from '@/platform/hardwareBack';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    PhonesScreen: { url?: string };
  }
}

/** Only web pages load here. Calls and messages go to their apps, and `openExternal` refuses the rest. */
function mayGo(address: string): boolean {
  if (isUrl(address)) return true;
  void openExternal(address);
  return false;
}

/** The web shop for phones. Back walks through its pages before it leaves. */
export function PhonesScreen({ navigation, route }: ScreenProps<'PhonesScreen'>) {
  const page = useRef<WebPageHandle>(null);
  const consentScript = useConsentScript();
  const address = (route.params?.url && toContentUrl(route.params.url)) || '';

  const stepBack = () => page.current?.goBack() ?? false;
  useHardwareBack(stepBack, useIsFocused());

  return (
    <Screen title={null} scrolls={false} onBack={() => stepBack() || moveTo(navigation, 'back')}>
      {consentScript === undefined && <AppLoader />}
      {consentScript !== undefined && isUrl(address) && (
        <WebPage
          ref={page}
          address={appendUTMLinkParameter(address)}
          script={consentScript}
          hasOneWindow
          origins={['*']}
          mayGo={mayGo}
          loading={<AppLoader />}
        />
      )}
    </Screen>
  );
}
