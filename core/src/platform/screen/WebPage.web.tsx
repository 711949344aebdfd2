import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { frameAddress, siteAddress } from '../browser/framedPages';
import { say } from '../browser/say';
import { openLink } from '../links.web';
import type * as phone from './WebPage';

const messenger = 'window.ReactNativeWebView={postMessage:text=>parent.postMessage(text,"*")};';

const scriptElement = (script: string) => `<script>${script.replace(/<\/script/gi, '<\\/script')}</script>`;

const runIn = (page: Document | null, script: string) =>
  page?.head?.append(Object.assign(page.createElement('script'), { textContent: script }));

const isSamePage = (link: string, { location }: Document) =>
  link.includes('#') && link.split('#')[0] === location.href.split('#')[0];

export function WebPage({
  address,
  html,
  cookie,
  script,
  onMessage,
  onLoadStart,
  onLoad,
  mayGo,
  onAddress,
  loading,
  style,
  testID,
  ref,
}: phone.WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** The way back. The browser's own history has to stay the app's. */
  const trail = useRef<string[]>([]);
  const [isLoading, setLoading] = useState(true);
  /** Null for a page of another origin: those keep their document to themselves. */
  const [page, setPage] = useState<Document | null>(null);
  const isOwnPage = html !== undefined;

  const start = () => {
    setLoading(true);
    onLoadStart?.();
  };
  const goTo: phone.WebPageHandle['goTo'] = (link, { replaces } = {}) => {
    const shown = frame.current?.contentDocument;
    if (!shown) return;
    start();
    if (!replaces) trail.current.push(shown.location.href);
    shown.location.replace(frameAddress(link));
  };
  useImperativeHandle(ref, () => ({
    reload() {
      start();
      if (page) page.location.reload();
      else if (frame.current) frame.current.src = `${frame.current.src}`;
    },
    goBack() {
      const shown = frame.current?.contentDocument;
      const last = shown && trail.current.pop();
      if (!last) return false;
      start();
      shown.location.replace(last);
      return true;
    },
    run: (text) => runIn(page, text),
    goTo,
  }));

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  /** Links of a page lead where a phone's view would go, and only if the caller lets them. */
  const follow = useEffectEvent((event: MouseEvent) => {
    const link = (event.target as Element).closest('a')?.href;
    if (!page || !link || event.defaultPrevented || isSamePage(link, page)) return;
    event.preventDefault();
    if (mayGo?.(siteAddress(link)) === false) return;
    if (!/^https?:/.test(link)) return void openLink(link);
    goTo(link);
  });
  useEffect(() => {
    const listener = (event: MouseEvent) => follow(event);
    page?.addEventListener('click', listener);
    return () => page?.removeEventListener('click', listener);
  }, [page]);

  const settle = () => {
    const shown = isOwnPage ? null : (frame.current?.contentDocument ?? null);
    setLoading(false);
    setPage(shown);
    if (shown) onAddress?.(siteAddress(shown.location.href), false);
    runIn(shown, messenger + (script ?? ''));
    onLoad?.();
  };

  const framed = frameAddress(address);
  const [sentCookie, setSentCookie] = useState<string>();
  useEffect(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: the other way is missing in some browsers.
    if (cookie && framed.startsWith('/')) document.cookie = `${cookie}; path=/services`;
    setSentCookie(cookie);
  }, [cookie, framed]);

  const source = isOwnPage ? { srcDoc: scriptElement(messenger + (script ?? '')) + html } : { src: framed };
  return (
    <View style={[styles.page, style]} testID={testID}>
      {sentCookie === cookie ? (
        <iframe
          key={framed}
          ref={frame}
          title={say({ en: 'Web page', de: 'Webseite', nl: 'Webpagina', fr: 'Page web', da: 'Webside' })}
          {...source}
          sandbox={`allow-scripts allow-forms allow-popups${isOwnPage ? '' : ' allow-same-origin'}`}
          style={{ border: 0, width: '100%', height: '100%' }}
          onLoad={settle}
        />
      ) : null}
      {isLoading && loading ? <View style={StyleSheet.absoluteFill}>{loading}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
