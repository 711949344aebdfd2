import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConsentScript } from '@/common/consent/useConsentScript';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { appendUTMLinkParameter, removeHeaderFooterFromWebURL } from '@/common/links/linkParameters';
import { heightScript, readHeight } from '@/common/links/pageHeight';
import { getAuthInjectedScript, onContentSite } from '@/common/links/tokenScripts';
import { isSamePage, isUrl, openExternal, toContentUrl } from '@/common/links/url';
import { PAGE_MARGIN } from '@/components/cards/cardStyles';
import { AppLoader } from '@/components/modal/AppLoader';
import { usePublicAuthToken } from '@/gateway/rest/usePublicAuthToken';
import { urlConstants } from '@/gateway/urls';
import { useHardwareBack } from '@/platform/hardwareBack';
import { WebPage } from '@/platform/WebPage';

/** A page that the contact cards lead to, and what it is told. */
export interface LinkedPage {
  address: string;
  script: string;
}

/** A number to call or an address to write to is for the phone to open. */
function isForTheView(link: string): boolean {
  if (!link || isUrl(link)) return true;
  void openExternal(link);
  return false;
}

/** The website's ways to reach us, as high as they are. They take no room until they have said how much. */
export function ContactCards({ onOpenPage }: { onOpenPage(page: LinkedPage): void }) {
  const token = usePublicAuthToken();
  const consentScript = useConsentScript();
  const [height, setHeight] = useState(0);
  if (!token || !consentScript) return null;

  const { ORTokenPlaceHolder, orTokenCookieName } = APP_CONSTANTS;
  const script =
    onContentSite(consentScript) + getAuthInjectedScript(token, ORTokenPlaceHolder, orTokenCookieName);
  const address = appendUTMLinkParameter(
    removeHeaderFooterFromWebURL(toContentUrl(urlConstants.CONTACT_CARDS_FRAGMENT_URL)),
  );
  const mayGo = (link: string) => {
    if (!isUrl(link) || isSamePage(link, address)) return isForTheView(link);
    onOpenPage({ address: link, script });
    return false;
  };
  return (
    <View style={[styles.cards, height > 0 && styles.shown, { height }]}>
      <WebPage
        address={address}
        script={script + heightScript}
        origins={['*']}
        scrolls={false}
        hasOneWindow
        mayGo={mayGo}
        onMessage={(message) => setHeight(readHeight(message) ?? height)}
      />
    </View>
  );
}

/** Takes the whole screen, until the customer goes back. */
export function FullPage({ page, onClose }: { page: LinkedPage; onClose(): void }) {
  useHardwareBack(() => {
    onClose();
    return true;
  }, useIsFocused());
  return <WebPage {...page} origins={['*']} hasOneWindow mayGo={isForTheView} loading={<AppLoader />} />;
}

const styles = StyleSheet.create({
  cards: { marginHorizontal: PAGE_MARGIN, overflow: 'hidden', borderRadius: 12 },
  shown: { marginBottom: 16 },
});
