import { hash } from 'node:crypto';
import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { phone } from './_phone';

interface Props extends ViewProps {
  source: { uri?: string };
  onLoadComplete?(pages: number): void;
  onError?(error: Error): void;
}

/** Fetches the document into the cache, where it stays, and draws none of it. */
export default function Pdf({ source, onLoadComplete, onError, testID = 'pdf' }: Props) {
  useEffect(() => {
    const load = async () => {
      const response = await fetch(source.uri ?? '');
      const content = Buffer.from(await response.arrayBuffer());
      if (!response.ok || !content.toString().startsWith('%PDF'))
        throw new Error(`There is no document at ${source.uri}.`);
      phone.files.set(`file:///cache/${hash('sha1', source.uri ?? '')}.pdf`, content);
      onLoadComplete?.(1);
    };
    load().catch((error) => onError?.(error));
  }, [source.uri]);
  return <View testID={testID} />;
}
