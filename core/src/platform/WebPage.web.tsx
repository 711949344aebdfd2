/*
 * Shows a web page, or markup handed over as text, in a sandboxed frame with the same props as on
 * the phone. An address becomes the frame's src; markup becomes its srcDoc, with the message
 * bridge and the caller's script put in front. Texts that the framed page posts arrive at a
 * listener on the window and go on to onMessage. Each load of the frame ends the loading view and,
 * where the frame's document can be reached, reports its address and adds the script.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentPage } from './browser/contentPage';
import type * as phone from './WebPage';

/**
 * Here the address of a content page opens the app itself, so the frame takes the same page as the sandbox draws
 * it. Only web pages are shown: anything else would run inside the app's own.
 */
function frameAddress(address: string): string {
  try {
    const { protocol, origin, pathname, href } = new URL(address, window.location.href);
    if (protocol !== 'https:' && protocol !== 'http:') return 'about:blank';
    const isContent = origin === window.location.origin && contentPage.test(pathname);
    // On the app's own origin, "/de/de/hilfe/kontakt.html" becomes
    // "/services/pages/de/de/hilfe/kontakt.html".
    return isContent ? `/services/pages${pathname}` : href;
  } catch {
    return 'about:blank';
  }
}

const messenger = 'window.ReactNativeWebView={postMessage:text=>parent.postMessage(text,"*")};';

/**
 * A closing script tag inside the script would end the element early; within a JavaScript string
 * the added backslash changes nothing.
 */
const scriptElement = (script: string) => `<script>${script.replace(/<\/script/gi, '<\\/script')}</script>`;

export function WebPage({
  address,
  html,
  script,
  onMessage,
  onLoad,
  onNavigate,
  loading,
  style,
  testID,
  ref,
}: phone.WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loaded, setLoaded] = useState(false);

  useImperativeHandle(ref, () => ({
    reload() {
      const current = frame.current;
      if (current) current.src = `${current.src}`;
    },
    goBack: () => false,
  }));

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    // The window hears messages from every frame and from other windows, so the source has to be
    // this very frame.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const settle = () => {
    setLoaded(true);
    onLoad?.();
    // A page of another origin keeps its address and its document to itself.
    const page = frame.current?.contentDocument;
    // Markup already carries its script in srcDoc, so it must not get it a second time here.
    if (!page || html !== undefined) return;
    onNavigate?.(page.location.href);
    if (script) page.head?.append(Object.assign(page.createElement('script'), { textContent: script }));
  };

  // The bridge comes first because the script, and then the page, may call it as soon as they run.
  const source =
    html === undefined
      ? { src: frameAddress(address ?? 'about:blank') }
      : { srcDoc: scriptElement(messenger + (script ?? '')) + html };
  return (
    <View style={[styles.page, style]} testID={testID}>
      <iframe
        ref={frame}
        title="Web page"
        {...source}
        sandbox={`allow-scripts allow-forms allow-popups${html === undefined ? ' allow-same-origin' : ''}`}
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={settle}
      />
      {!loaded && loading ? <View style={StyleSheet.absoluteFill}>{loading}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
