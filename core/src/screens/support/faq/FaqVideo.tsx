import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { escapeHtml } from '@/common/html/build';
import { youtubeUrlParser } from '@/common/links/contentAddress';
import { isUrl, openExternal, toContentUrl } from '@/common/links/url';
import { WebBox } from '@/components/browser/WebBox';
import { PAGE_LOST } from '@/platform/screen/framingPage';

const playerFor = (address: string) =>
  `<meta name="viewport" content="width=device-width"><body style="margin:0;background:#000">` +
  `<video controls playsinline src="${escapeHtml(address)}" style="width:100%;height:100vh" ` +
  `onerror="window.ReactNativeWebView?.postMessage('${PAGE_LOST}')"></video>`;

/** A video that waits to be started. What its player links to opens outside the app. */
export function FaqVideo({ link }: { link?: string }) {
  const address = link && toContentUrl(link);
  if (!address || !isUrl(address)) return null;
  const id = youtubeUrlParser(address);
  const mayGo = (target: string) => {
    void openExternal(target);
    return false;
  };
  return (
    <View style={{ height: id ? 150 : 300 }}>
      <WebBox
        {...(id
          ? { address: `https://www.youtube.com/embed/${encodeURIComponent(id)}`, framedBy: Config.aemUrl }
          : { html: playerFor(address) })}
        origins={['*']}
        mayGo={mayGo}
      />
    </View>
  );
}
