import { View } from 'react-native';
import { escapeHtml } from '@/common/html/build';
import { youtubeUrlParser } from '@/common/links/contentAddress';
import { isUrl, openExternal, toContentUrl } from '@/common/links/url';
import { WebPage } from '@/platform/screen/WebPage';

const playerFor = (address: string) =>
  `<meta name="viewport" content="width=device-width"><body style="margin:0;background:#000">` +
  `<video controls playsinline src="${escapeHtml(address)}" style="width:100%;height:100vh"></video>`;

/** A video that waits to be started. What its player links to opens outside the app. */
export function FaqVideo({ link }: { link?: string }) {
  const address = link && toContentUrl(link);
  if (!address || !isUrl(address)) return null;
  const id = youtubeUrlParser(address);
  const embedded = id && `https://www.youtube.com/embed/${encodeURIComponent(id)}`;
  const mayGo = (target: string) => {
    const isPlayer = target.startsWith(embedded || 'about:');
    if (!isPlayer) void openExternal(target);
    return isPlayer;
  };
  return (
    <View style={{ height: embedded ? 150 : 300 }}>
      <WebPage
        {...(embedded ? { address: embedded } : { html: playerFor(address) })}
        origins={['*']}
        mayGo={mayGo}
      />
    </View>
  );
}
