import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  source: { uri?: string };
  onLoadComplete?(pages: number): void;
  onError?(error: Error): void;
}

/** Fetches the document, and draws none of it. */
export default function Pdf({ source, onLoadComplete, onError, testID = 'pdf' }: Props) {
  useEffect(() => {
    const load = async () => {
      const response = await fetch(source.uri ?? '');
      const start = new TextDecoder().decode((await response.arrayBuffer()).slice(0, 4));
      if (!response.ok || start !== '%PDF') throw new Error(`There is no document at ${source.uri}.`);
      onLoadComplete?.(1);
    };
    load().catch((error) => onError?.(error));
  }, [source.uri]);
  return <View testID={testID} />;
}
