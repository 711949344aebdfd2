import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';
import { phoneOS } from '../device/os';

export interface PdfPageProps {
  address: string;
  /** Called at most once for each address. */
  onError?(error: Error): void;
  onLoad?(): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A PDF document, fetched anew each time. */
export function PdfPage({ address, onError, onLoad, style, testID }: PdfPageProps) {
  const failed = useRef<string>(undefined);
  return (
    <Pdf
      source={{ uri: address, cache: false }}
      scale={1}
      enableRTL={phoneOS === 'ios'}
      trustAllCerts={false}
      onLoadComplete={() => onLoad?.()}
      onError={(error) => {
        if (failed.current === address) return;
        failed.current = address;
        onError?.(error);
      }}
      style={[{ flex: 1 }, style]}
      {...{ testID }}
    />
  );
}
