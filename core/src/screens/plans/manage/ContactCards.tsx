import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toAppForm } from '@/common/links/linkParameters';
import { heightScript, readHeight } from '@/common/links/pageHeight';
import { isSamePage, toContentUrl } from '@/common/links/url';
import { ContentWebView } from '@/components/browser/ContentWebView';
import { useSiteTokenScript } from '@/components/browser/siteTokens';
import { PAGE_MARGIN } from '@/components/cards/cardStyles';
import { urlConstants } from '@/gateway/urls';
import { useHardwareBack } from '@/platform/screen/hardwareBack';

/** A page that the contact cards lead to, and what it is told. */
export interface LinkedPage {
  address: string;
  script: string | null;
}

/** The website's ways to reach us, as high as they are. They take no room until they have said how much. */
export function ContactCards({ onOpenPage }: { onOpenPage(page: LinkedPage): void }) {
  const script = useSiteTokenScript();
  const [height, setHeight] = useState(0);

  const address = toAppForm(toContentUrl(urlConstants.CONTACT_CARDS_FRAGMENT_URL));
  const mayGo = (link: string) => {
    if (isSamePage(link, address)) return true;
    onOpenPage({ address: link, script });
    return false;
  };
  return (
    <View style={[styles.cards, height > 0 && styles.shown, { height }]}>
      <ContentWebView
        address={address}
        script={script && script + heightScript}
        scrolls={false}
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
  return <ContentWebView {...page} />;
}

const styles = StyleSheet.create({
  cards: { marginHorizontal: PAGE_MARGIN, overflow: 'hidden', borderRadius: 12 },
  shown: { marginBottom: 16 },
});
