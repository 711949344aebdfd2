/*
 * Shows a PDF document in the browser. An effect passes each new address to the loader, which
 * answers either an object URL of the fetched bytes or, for another origin, the address itself.
 * That answer goes into state, and the drawing then picks a frame where the browser can show PDFs
 * inline and a link to open where it cannot.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openLink } from './links.web';
import type * as phone from './PdfPage';

/** The document as an address of this page, so that a refusal is noticed; one of another host is shown unseen. */
async function load(address: string): Promise<string> {
  // A text that is no address throws here; as the function is async, that too reaches onError as a
  // rejection.
  const { origin, protocol, href } = new URL(address, window.location.href);
  if (protocol !== 'https:' && protocol !== 'http:') throw new Error('This is no document.');
  if (origin !== window.location.origin) return href;
  const response = await fetch(href, { cache: 'no-store' });
  const content = await response.blob();
  // The type comes from the response's header, so an HTML page answered with status 200 is refused
  // as well.
  if (!response.ok || !content.type.includes('pdf')) throw new Error('The document could not be loaded.');
  return URL.createObjectURL(content);
}

export function PdfPage({ address, onError, onLoad, style, testID }: phone.PdfPageProps) {
  const [shown, setShown] = useState<string>();
  const failed = useEffectEvent((error: unknown) => onError?.(error as Error));
  useEffect(() => {
    // Cleared when the address changes, so a slow answer for the old address cannot replace the
    // newer document.
    let current = true;
    let found: string | undefined;
    load(address).then(
      (loaded) => {
        found = loaded;
        if (current) setShown(loaded);
      },
      (error) => current && failed(error),
    );
    return () => {
      current = false;
      if (found?.startsWith('blob:')) URL.revokeObjectURL(found);
    };
  }, [address]);

  return (
    <View style={[styles.page, style]} testID={testID}>
      {shown && navigator.pdfViewerEnabled ? (
        <iframe
          title="Document"
          src={`${shown}#toolbar=0&view=FitH`}
          style={{ border: 0, width: '100%', height: '100%' }}
          onLoad={onLoad}
        />
      ) : null}
      {shown && !navigator.pdfViewerEnabled ? (
        <Text accessibilityRole="link" style={styles.link} onPress={() => openLink(shown)}>
          PDF
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  link: { padding: 24, textAlign: 'center', textDecorationLine: 'underline' },
});
