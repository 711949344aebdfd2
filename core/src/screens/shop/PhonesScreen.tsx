import { appendUTMLinkParameter } from '@/common/links/linkParameters';
import { isUrl, toContentUrl } from '@/common/links/url';
import { ContentWebView, useSiteHistory } from '@/components/browser/ContentWebView';
import { Screen } from '@/components/layout/Screen';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    PhonesScreen: { url?: string };
  }
}

/** The web shop for phones. Back walks through its pages before it leaves. */
export function PhonesScreen({ navigation, route }: ScreenProps<'PhonesScreen'>) {
  const { page, stepBack } = useSiteHistory();
  const address = (route.params?.url && toContentUrl(route.params.url)) || '';
  return (
    <Screen title={null} scrolls={false} onBack={() => stepBack() || moveTo(navigation, 'back')}>
      {isUrl(address) && <ContentWebView ref={page} address={appendUTMLinkParameter(address)} />}
    </Screen>
  );
}
