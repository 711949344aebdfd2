import { type Ref, useEffect, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  ref?: Ref<unknown>;
  source?: { uri?: string; html?: string };
  onLoad?(): void;
  onMessage?(event: { nativeEvent: { data: string } }): void;
}

/**
 * A view that has loaded its page. The page speaks when a test says so:
 * `await fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data: '…' } })`.
 */
export function WebView({ ref, onLoad, testID = 'web-view', ...props }: Props) {
  useImperativeHandle(ref, () => ({ reload: () => onLoad?.(), goBack() {} }));
  useEffect(() => onLoad?.(), [props.source?.uri, props.source?.html]);
  return <View testID={testID} {...props} />;
}

export default WebView;
