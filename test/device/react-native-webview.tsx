import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, View } from 'react-native';
import type { WebView as RealView } from 'react-native-webview';
import {
  defaultOriginWhitelist,
  defaultRenderError,
  useWebViewLogic,
} from 'react-native-webview/lib/WebViewShared';
import { phone } from './_phone';

interface Props extends Omit<ComponentProps<typeof RealView>, 'ref' | 'source'> {
  ref?: Ref<unknown>;
  source?: { uri?: string; html?: string; baseUrl?: string };
  onLoad?(): void;
}

/**
 * A view that has loaded its page: what the systems send, and above that the library's own logic. The page speaks
 * when a test says so: `await fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data: '…' } })`, and
 * goes to an address where `screen.getByTestId('page').props.mayLoad(address)` answers true. What the app does to the
 * page stands in `phone.handedOver`.
 */
export function WebView({
  ref,
  testID = 'web-view',
  source,
  originWhitelist = [...defaultOriginWhitelist],
  onLoad,
  onError,
  renderError = defaultRenderError,
  onShouldStartLoadWithRequest,
  ...props
}: Props) {
  const record = (what: string) => phone.handedOver.push({ to: 'page', what });
  const decisions = useRef<boolean[]>([]).current;
  const { viewState, lastErrorEvent, ...library } = useWebViewLogic({
    onError,
    originWhitelist,
    onShouldStartLoadWithRequestProp: onShouldStartLoadWithRequest,
    onShouldStartLoadWithRequestCallback: (isAllowed) => decisions.push(isAllowed),
  });

  function mayLoad(url: string, { isInFrame = false } = {}): boolean {
    const isIPhone = Platform.OS === 'ios';
    // Android asks about the page alone, and doesn't say so.
    if (isInFrame && !isIPhone) return true;
    const event = {
      url,
      title: '',
      loading: false,
      canGoBack: false,
      canGoForward: false,
      lockIdentifier: 1,
    };
    const more = { navigationType: 'click', isTopFrame: !isInFrame, hasTargetFrame: true };
    library.onShouldStartLoadWithRequest({ nativeEvent: isIPhone ? { ...event, ...more } : event } as never);
    return decisions.at(-1) ?? true;
  }

  useImperativeHandle(ref, () => ({
    reload() {
      record('reload');
      onLoad?.();
    },
    goBack: () => record('back'),
    injectJavaScript: record,
  }));
  const { uri, html, baseUrl = 'about:blank' } = source ?? {};
  useEffect(() => {
    if (props.sharedCookiesEnabled) phone.hasWebCookies = true;
    // An iPhone asks about the first page too.
    if (Platform.OS !== 'ios' || mayLoad(html === undefined ? (uri ?? '') : baseUrl)) onLoad?.();
  }, [uri, html]);

  const fail = (event: object) =>
    library.onLoadingError({ persist() {}, isDefaultPrevented: () => false, ...event } as never);
  const view = { ...props, source, originWhitelist, mayLoad, onError: fail };
  return (
    <>
      <View testID={testID} {...view} />
      {viewState === 'ERROR' &&
        renderError(lastErrorEvent?.domain, lastErrorEvent?.code ?? 0, lastErrorEvent?.description ?? '')}
    </>
  );
}

/** The app's own module in `modules/`. */
Object.assign(globalThis.expo.modules, {
  WebCookies: {
    async clearAsync() {
      phone.hasWebCookies = false;
    },
  },
});

export default WebView;
