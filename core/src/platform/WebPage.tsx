import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebPageHandle {
  reload(): void;
  /** Goes back inside the page. Answers false when it has nowhere to go. */
  goBack(): boolean;
}

export interface WebPageProps {
  /** The page to show: its address, or the page itself. */
  address?: string;
  html?: string;
  /** Runs in every page that loads here, before its content; it has to check for itself where it is. */
  script?: string;
  /** A text that the page sent by `ReactNativeWebView.postMessage`. */
  onMessage?(text: string): void;
  onLoad?(): void;
  onError?(error: Error): void;
  /** Tells each address that the view goes to. Answering false keeps it where it is. */
  onNavigate?(address: string): boolean | undefined;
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
  script,
  onMessage,
  onLoad,
  onError,
  onNavigate,
  loading,
  style,
  testID,
  ref,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));
  return (
    <WebView<object>
      ref={view}
      source={html === undefined ? { uri: address ?? '' } : { html }}
      injectedJavaScriptBeforeContentLoaded={script}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={onLoad}
      onError={({ nativeEvent }) => onError?.(new Error(nativeEvent.description))}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => !isTopFrame || onNavigate?.(url) !== false}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      startInLoadingState={Boolean(loading)}
      renderLoading={() => <>{loading}</>}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      style={style}
      testID={testID}
    />
  );
}
