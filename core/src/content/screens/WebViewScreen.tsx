import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appendUTMLinkParameter, removeHeaderFooterFromWebURL } from '@/common/links/linkParameters';
import { isUrl } from '@/common/links/url';
import { Header } from '@/components/header/Header';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { AppLoader } from '@/components/modal/AppLoader';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { WebPage } from '@/platform/WebPage';
import { Theme } from '@/theme/palette';

interface WebViewScreenProps {
  navigation: Navigation;
  /** `url` is a whole web address. */
  route: { params?: { url?: string } };
}

/** The page without what the app draws around it. Other addresses than a website's would run inside the app. */
function addressOf(url = ''): string | undefined {
  return isUrl(url) ? appendUTMLinkParameter(removeHeaderFooterFromWebURL(url)) : undefined;
}

/** A page of the website, in the app. */
export function WebViewScreen({ navigation, route }: WebViewScreenProps) {
  const [hasFailed, setFailed] = useState(false);
  const address = addressOf(route.params?.url);
  return (
    <View style={styles.screen}>
      <Header showBack navigation={navigation} onBackPress={() => moveTo(navigation, 'back')} />
      {hasFailed && <BrokenPage onTryAgain={() => setFailed(false)} />}
      {!hasFailed && address && (
        <WebPage
          address={address}
          loading={<AppLoader />}
          onError={() => setFailed(true)}
          style={styles.page}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.monochromeColors.white },
  page: { flex: 1 },
});
