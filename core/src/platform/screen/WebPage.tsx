import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { framingPage } from './framingPage';

export interface WebPageHandle {
  reload(): void;
  /** Goes back inside the page. Answers false when it has nowhere to go. */
  goBack(): boolean;
  /** Runs a script in the page that is shown. */
  run(script: string): void;
  /** Leads on to a web address, as a link of the page would; `replaces` leaves no way back to the page. */
  goTo(address: string, options?: { replaces?: boolean }): void;
}

export interface WebPageProps {
  /** The page to show: its address, or the page itself. */
  address?: string;
  html?: string;
  /** The website that shows the address in a frame. Players of films refuse a page that nobody refers to. */
  framedBy?: string;
  /** Sent with the request for the address: "name=value". */
  cookie?: string;
  /** Runs in every page that loads here, before its content; it has to check for itself where it is. */
  script?: string;
  /** A text that the page sent by `ReactNativeWebView.postMessage`. */
  onMessage?(text: string): void;
  onLoadStart?(): void;
  onLoad?(): void;
  onError?(error: Error): void;
  /** Asked before the page goes to an address, not before its frames do; false keeps it where it is. */
  mayGo?(address: string): boolean;
  /** How the addresses begin that `mayGo` is asked about; a phone hands others to the system. Else http and https. */
  origins?: string[];
  isCached?: boolean;
  /** Only an iPhone can keep a page from scrolling. */
  scrolls?: boolean;
  /** Its scripts may open windows without a press. */
  opensWindows?: boolean;
  /** Links that ask for a new window load here. Else Android hands them to the browser, without asking `mayGo`. */
  hasOneWindow?: boolean;
  /** Swipes from the edges go back and forward inside the page, on an iPhone. */
  swipesBack?: boolean;
  /** Tells where the view is, each time that changes; a page that `isLoading` is not there yet. */
  onAddress?(address: string, isLoading: boolean): void;
  /** Drawn while the page loads. */
  loading?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebPageHandle>;
}

/** A web page inside the app. */
export function WebPage({
  address,
  html,
  framedBy,
  cookie,
  script,
  onMessage,
  onLoadStart,
  onLoad,
  onError,
  mayGo,
  origins,
  isCached = true,
  scrolls = true,
  opensWindows = false,
  hasOneWindow,
  swipesBack,
  onAddress,
  loading,
  style,
  testID,
  ref,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const canGoBack = useRef(false);
  const here = useRef(address);
  /** Where the view that shows `of` has begun. */
  const [start, setStart] = useState({ count: 0, of: address, at: address });
  // The view wants a script to end in a value.
  const run = (text: string) => view.current?.injectJavaScript(`${text}\ntrue;`);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
    run,
    goTo: (link, { replaces } = {}) =>
      run(`location.${replaces ? 'replace' : 'assign'}(${JSON.stringify(link)});`),
  }));
  const ownPage = framedBy && address ? framingPage(address) : html;
  // As an iPhone writes it when it asks about the first page.
  const baseUrl = framedBy ? new URL(framedBy).href : 'about:blank';
  const first = start.of === address ? start.at : address;
  const page = { uri: first ?? '', headers: cookie && first === address ? { Cookie: cookie } : undefined };
  /** With a new view, which begins where the last one was. */
  const startAnew = () => setStart(({ count }) => ({ count: count + 1, of: address, at: here.current }));
  const mayLoad = (url: string) => (ownPage !== undefined && url === baseUrl) || mayGo?.(url) !== false;
  return (
    <WebView<object>
      key={start.count}
      ref={view}
      source={ownPage === undefined ? page : { html: ownPage, baseUrl }}
      injectedJavaScriptBeforeContentLoaded={script}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoadStart={onLoadStart}
      onLoad={onLoad}
      onError={({ nativeEvent }) => onError?.(new Error(nativeEvent.description))}
      // Android asks about the page alone, and leaves `isTopFrame` out.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url)}
      originWhitelist={origins}
      cacheEnabled={isCached}
      cacheMode={isCached ? 'LOAD_DEFAULT' : 'LOAD_NO_CACHE'}
      scrollEnabled={scrolls}
      setSupportMultipleWindows={!hasOneWindow}
      allowsBackForwardNavigationGestures={swipesBack}
      javaScriptCanOpenWindowsAutomatically={opensWindows}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        here.current = state.url;
        onAddress?.(state.url, state.loading);
      }}
      // A page that draws its own next one changes nothing else.
      onLoadProgress={({ nativeEvent }) => {
        canGoBack.current = nativeEvent.canGoBack;
      }}
      // The system may end a page while another app is in front, such as the customer's bank. Android's view ends with it.
      onRenderProcessGone={startAnew}
      onContentProcessDidTerminate={() => (ownPage === undefined ? view.current?.reload() : startAnew())}
      startInLoadingState={Boolean(loading)}
      renderLoading={() => <>{loading}</>}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      style={style}
      testID={testID}
    />
  );
}
