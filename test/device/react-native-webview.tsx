import { type Ref, useEffect, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';
import { phone } from './_phone';

interface Props extends ViewProps {
  ref?: Ref<unknown>;
  source?: { uri?: string; html?: string };
  onLoad?(): void;
  onMessage?(event: { nativeEvent: { data: string } }): void;
}

/**
 * A view that has loaded its page. The page speaks when a test says so:
 * `await fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data: '…' } })`. What the app does to the
 * page stands in `phone.handedOver`.
 */
export function WebView({ ref, onLoad, testID = 'web-view', ...props }: Props) {
  const record = (what: string) => phone.handedOver.push({ to: 'page', what });
  useImperativeHandle(ref, () => ({
    reload: () => onLoad?.(),
    goBack: () => record('back'),
    injectJavaScript: record,
  }));
  useEffect(() => onLoad?.(), [props.source?.uri, props.source?.html]);
  return <View testID={testID} {...props} />;
}

export default WebView;
